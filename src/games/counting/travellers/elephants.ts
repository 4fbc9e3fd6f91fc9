// The drawings of elephants in the savanna, and of the melon that they smell.
import { box, C, disc, drawing, inOneColour, stroke } from '../../../../drawing/kit';
import { fade, ground } from '../../../../drawing/shared/grounds';
import { bank, eyeAt, type Face, food, HORIZON, inCoat, leading, missing } from './parts';

/** The elephants' skin, its shade, the cloth that carries a number with its hem, and the creases of a trunk. */
const herds = {
  grey: ['#93ADD6', '#6F8CBB', '#FFF8E6', '#E5508F', '#5875A3'],
  rosy: ['#D3A2C4', '#B07C9F', '#FFF8E6', '#2E9E68', '#956585'],
} as const;
type Herd = keyof typeof herds;

const outline =
  'M-56 4Q-54-34-4-34Q50-34 54 4V52H28V36H-30V52H-56Z' +
  'M62-40a24 24 0 1 1-48 0a24 24 0 1 1 48 0Z' +
  'M52-54Q66-54 60-75L73-77Q86-36 54-32Z';
const ear = 'M32-62Q38-32 24-22Q6-18 2-38Q-4-72 32-62Z';

/** Draws an elephant that walks to the right, with its trunk in the air. Its rim sets it off from the others. */
const calf = (herd: Herd, rim: string = herds[herd][1], width = 5) => {
  const [skin, shade, cloth, hem] = herds[herd];
  return (
    stroke(`${outline}${ear}`, rim, width) +
    `<path d="${outline}" fill="${skin}"/>` +
    stroke('M-38 51V50M38 51V50', shade, 5) +
    `<path d="${ear}" fill="${shade}"/>` +
    eyeAt(46, -47) +
    box(-2, 4, 94, 60, 22, cloth, hem, 6)
  );
};

const matriarch = (herd: Herd, look: Face) => {
  const [skin, shade, , hem, crease] = herds[herd];
  return drawing(
    212,
    212,
    `<path d="M-96-4Q-94-58-20-58Q58-58 60-4V62H26V34H-56V62H-96Z" fill="${skin}"/>` +
      stroke('M-94-20Q-104-6-100 14', shade, 6) +
      stroke('M-84 61V60M-68 61V60M38 61V60M52 61V60', shade, 6) +
      `<path d="M-62-56Q-20-62 18-54V4Q-20 16-62 4Z" fill="${hem}"/>${stroke('M-62-4Q-20 8 18-4', C.sun, 6)}` +
      `<g transform="translate(30 -42) scale(1.1)">${leading('elephant', look).replaceAll('#A9BAD2', skin).replaceAll('#8FA2BF', shade).replaceAll('#7D90AC', crease)}</g>`,
  );
};

const drawHerd = <H extends Herd>(herd: H) =>
  inCoat(herd, look => matriarch(herd, look), {
    body: drawing(164, 164, calf(herd)),
    bead: drawing(164, 164, calf(herd, '#5B3A12', 10)),
    gap: drawing(164, 164, missing(outline + ear, '#C48D46', '#FFF8E6')),
  });

const acacia = (x: number, size: number) =>
  `<g transform="translate(${x} ${HORIZON + 2}) scale(${size})">${stroke('M0 0Q4-40-4-70M0-40L26-72', '#333', 8)}<path d="M-70-66Q-60-96 0-98T74-66Q0-78-70-66Z" fill="#777"/></g>`;
const savanna =
  bank(
    fade('#FFE3A8', '#FFF3D0', 960, 260) +
      disc(690, 108, 40, '#FFF9E4') +
      inOneColour(acacia(70, 0.9) + acacia(250, 0.6) + acacia(500, 0.95) + acacia(800, 0.7), '#D48A3A', '#FBD79A'),
    '#F6CB73',
    '#EDB757',
  ) +
  // Flat stones.
  [60, 190, 430, 650, 760]
    .map((x, i) => `<ellipse cx="${x}" cy="${i % 3 ? 516 : 312}" rx="${24 + 6 * (i % 2)}" ry="8" fill="#DDA548"/>`)
    .join('');

export const elephants = {
  ...drawHerd('grey'),
  ...drawHerd('rosy'),
  savanna: ground(savanna),
  ...food('melon', 'watermelon', [
    [6, -48],
    [22, -28],
    [42, -14],
  ]),
};
