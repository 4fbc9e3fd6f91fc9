// Numerals: burst the bubble that shows the asked number.
import type * as Phaser from 'phaser';
import { play as sound } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import type { Activity } from '../activity';
import { shuffle } from '../chance';
import { numbered } from './numbered';

interface Bubbles {
  asked: number;
  /** What the bubbles show, the asked number among them. */
  numbers: readonly number[];
}

/** For each numeral the one that children take it for. */
const LIKE = [0, 7, 5, 8, 9, 2, 9, 1, 3, 6];
const NUMERALS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const SPOTS = [
  { x: 180, y: 190 },
  { x: 480, y: 150 },
  { x: 780, y: 200 },
  { x: 290, y: 390 },
  { x: 560, y: 350 },
  { x: 810, y: 420 },
];

export const bubbles: Activity<'counting', Bubbles> = {
  family: 'counting',
  questions: (random, rounds) =>
    shuffle([...NUMERALS], random)
      .slice(0, rounds)
      .map(asked => {
        const others = shuffle([...NUMERALS], random);
        const numbers = [...new Set([asked, LIKE[asked], ...others])].slice(0, SPOTS.length);
        return { asked, numbers: shuffle(numbers, random) };
      }),

  async play(stage, { asked, numbers }) {
    stage.ground('sea');
    const all = numbers.map((number, i) => numbered(stage, 'bubble', SPOTS[i], number, 124));
    for (const [i, bubble] of all.entries()) void float(stage, bubble, SPOTS[i], 900 + 170 * i);
    const right = all[numbers.indexOf(asked)];
    stage.ask('burst', { asked });
    await stage.solve(async () => ({ right: (await stage.touch(all, () => right)) === right }), {
      act: given => (given.right ? burst(stage, right) : undefined),
    });
  },
};

async function float(stage: Stage<'counting'>, bubble: Thing, { y }: Spot, ms: number) {
  for (let up = true; ; up = !up) await stage.tween(bubble, { y: up ? y - 12 : y + 12 }, ms);
}

/** The skin is gone at once, and the number falls out of the picture. */
async function burst(stage: Stage<'counting'>, bubble: Phaser.GameObjects.Container) {
  const [skin, number] = bubble.list as Phaser.GameObjects.Image[];
  sound('pop');
  await stage.tween(skin, { scale: skin.scale * 1.4, alpha: 0 }, 180);
  await stage.pause(320);
  await stage.tween(number, { y: 600, angle: 40 }, 900, 'Quad.easeIn');
}
