// The common parts of all travellers: a leader with three faces, followers with a number, and gaps.
import { eyes } from '../../../../drawing/friends/parts';
import { box, type Drawing, disc, drawing, type PicOptions, pic, stroke } from '../../../../drawing/kit';

const open = eyes(0, -6, 18, 14);
/** Functions that draw a face from the front. */
export const faces = {
  neutral: (ink: string) => open + stroke('M-9 20Q0 25 9 20', ink, 5),
  happy: (ink: string) =>
    stroke('M-26 0Q-17-13-8 0M8 0Q17-13 26 0', '#1C1C1C', 6) +
    `<path d="M-17 13H17Q15 34 0 34T-17 13Z" fill="${ink}"/><path d="M-9 29Q0 20 9 29Q5 34 0 34T-9 29Z" fill="#FF8687"/>`,
  sad: (ink: string) => open + stroke('M-9 28Q0 20 9 28', ink, 5) + stroke('M-32-20L-14-27M32-20L14-27', ink, 4.5),
};

const eyeAt = (x: number, y: number) =>
  disc(x, y, 12, '#fff') + disc(x + 3, y + 1, 7.5, '#1C1C1C') + disc(x + 5, y - 2, 2.4, '#fff');
/** Faces from the side, with one eye. */
export const looks = {
  neutral: eyeAt(58, -72),
  happy: stroke('M50-70Q58-80 66-70', '#1C1C1C', 5),
  sad: eyeAt(58, -70) + stroke('M45-84L64-89', '#1C1C1C', 4.5),
};
export type Face = keyof typeof faces;

/** The height of the leader in pixels when it comes near for joy. */
const LARGE = 300;
const enlarged = ({ width, height, svg }: Drawing) => {
  const times = LARGE / height;
  return drawing(Math.ceil(width * times), LARGE, `<g transform="scale(${times})">${svg}</g>`);
};

/** Names the pictures of a coat: three faces, of which the happy one is large, a follower, the same with a rim, and a gap. */
export const inCoat = <Coat extends string>(
  coat: Coat,
  leader: (face: Face) => Drawing,
  parts: Record<'body' | 'bead' | 'gap', Drawing>,
) => {
  const all = { neutral: leader('neutral'), happy: enlarged(leader('happy')), sad: leader('sad'), ...parts };
  return Object.fromEntries(Object.entries(all).map(([name, picture]) => [`${coat}-${name}`, picture])) as Record<
    `${Coat}-${keyof typeof all}`,
    Drawing
  >;
};

/** Draws the outline of a missing follower, a little smaller, so that neighbours stay apart. */
export const missing = (outline: string, fill: string, rim: string) =>
  `<g transform="scale(.84)"><path d="${outline}" fill="none" stroke="${rim}" stroke-width="10" stroke-linejoin="round"/><path d="${outline}" fill="${fill}"/></g>`;

/** Draws food, whole and with bites in it. */
export const food = <Key extends string>(key: Key, name: string, teeth: readonly (readonly [x: number, y: number])[]) =>
  ({
    [key]: drawing(110, 110, pic(name, 0, 0, 110)),
    [`${key}-reached`]: drawing(
      150,
      150,
      `<defs><mask id="${key}">${box(0, 0, 150, 150, 0, '#fff')}${teeth.map(([x, y]) => disc(x, y, 17, '#000')).join('')}</mask></defs>` +
        `<g mask="url(#${key})">${pic(name, 0, 0, 150)}</g>`,
    ),
  }) as Record<Key | `${Key}-reached`, Drawing>;

/** Draws a thing several times, from small on the left to big on the right. */
export const smallToBig = (name: string, look?: PicOptions) =>
  drawing(760, 96, [30, 42, 56, 73, 92].map((size, i) => pic(name, -330 + i * 156, 0, size, look)).join(''));

/** The height of the horizon. No feet are above it. */
export const HORIZON = 156;

/** Draws a sky over two hills. */
export const bank = (sky: string, far: string, near: string) =>
  `${sky}<path d="M0 ${HORIZON}q240-16 480 2t480-4V540H0Z" fill="${far}"/><path d="M0 350Q300 318 620 346T960 340V540H0Z" fill="${near}"/>`;
