// Dice that roll together when one of them is touched.
import { coloursOf, css, PALETTE } from '../../colours';
import { signed } from '../../maths/signed';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

const FACES = { sign: ['+', '−'], number: ['1', '5', '3', '6', '2', '4'] };
const SIZE = 92;

interface Die {
  at: Spot;
  kind: keyof typeof FACES;
  /** What the die shows at the end. */
  shows: string;
  color?: number;
}

async function touched(stage: Stage<'frog'>, dice: readonly Thing[]) {
  // The hand points at the last die, which is the farthest from the snake.
  stage.point(dice.at(-1)!);
  await stage.touch(dice, () => dice[0]);
}

/** Lays dice and rolls them when `wait` ends: by default with the first touch. Returns the dice. */
export async function roll(stage: Stage<'frog'>, dice: readonly Die[], wait = touched): Promise<Thing[]> {
  const all = dice.map(({ at, kind, shows, color = PALETTE.ink }) => {
    const part = stage.part(at.x, at.y);
    part.picture('thrown', 0, 0);
    const face = part.text(0, 0, kind === 'sign' ? '±' : '?', 58);
    return { box: part.box.setSize(SIZE, SIZE).setName(`${kind} die`), face, kind, shows, color };
  });
  const boxes = all.map(({ box }) => box);
  await wait(stage, boxes);
  sound('spin');
  const turning = boxes.map(box => stage.tween(box, { angle: 360 }, 750, 'Cubic.easeOut'));
  for (let i = 0; i < 8; i++) {
    for (const { face, kind } of all) face.setText(FACES[kind][i % FACES[kind].length]);
    await stage.pause(85);
  }
  await Promise.all(turning);
  for (const { face, shows, color } of all) face.setText(shows).setColor(css(color));
  sound('snap');
  return boxes;
}

/** Rolls a sign and a number, which together make a whole number. */
export const rollNumber = (stage: Stage<'frog'>, number: number, { x, y }: Spot, wait?: typeof touched) => {
  const color = coloursOf(number).ink;
  const dice: Die[] = [
    { at: { x: x - 52, y }, kind: 'sign', shows: signed(number)[0], color },
    { at: { x: x + 52, y }, kind: 'number', shows: String(Math.abs(number)), color },
  ];
  return roll(stage, dice, wait);
};
