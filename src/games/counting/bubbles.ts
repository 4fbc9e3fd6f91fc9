// Numerals: burst the bubble that shows the asked number.
import type * as Phaser from 'phaser';
import { pick } from '../../widgets/choose';
import { enliven } from '../../widgets/life';
import { play as sound } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';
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
  { x: 180, y: 170 },
  { x: 480, y: 146 },
  { x: 780, y: 174 },
  { x: 290, y: 346 },
  { x: 560, y: 330 },
  { x: 800, y: 372 },
];
/** Where the crab waits on the sand. */
const SAND = { x: 110, y: 470 };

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
    const crab = enliven(stage.picture('crab', SAND.x, SAND.y), 'sways');
    const all = numbers.map((number, i) => enliven(numbered(stage, 'bubble', SPOTS[i], number, 150), 'bobs', 400 * i));
    const right = all[numbers.indexOf(asked)];
    stage.ask('burst', { asked });
    const { right: solved } = await stage.solve(
      async () => {
        const { picked, right: isRight } = await pick(stage, all, right);
        // What bursts cannot grow.
        return { right: isRight, things: isRight ? [] : [picked] };
      },
      { act: given => (given.right ? burst(stage, right) : undefined) },
    );
    if (solved) void catchNumber(stage, right, crab);
  },
};

/** The skin is gone at once; little bubbles rise from it. */
async function burst(stage: Stage<'counting'>, bubble: Phaser.GameObjects.Container) {
  const [skin] = bubble.list as Phaser.GameObjects.Image[];
  sound('pop');
  for (const x of [-46, -18, 12, 44]) {
    const small = stage.picture('bubble', bubble.x + x, bubble.y + (x % 4) * 8, 26);
    void stage.tween(small, { y: small.y - 130, alpha: 0 }, 800 + 6 * Math.abs(x));
  }
  await stage.tween(skin, { scale: skin.scale * 1.4, alpha: 0 }, 180);
}

/** The number falls out of the picture, together with the crab that catches it. */
async function catchNumber(stage: Stage<'counting'>, number: Thing, crab: Thing) {
  stage.scene.tweens.killTweensOf(number);
  await stage.glide(crab, { x: number.x, y: SAND.y }, 500);
  await stage.tween(number, { y: SAND.y - 62 }, 450, 'Quad.easeIn');
  sound('snap');
  await stage.pause(250);
  void stage.tween(number, { y: 560 }, 500, 'Back.easeIn');
  void stage.tween(crab, { y: 622 }, 500, 'Back.easeIn');
}
