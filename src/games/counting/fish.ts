// Counting: fish swim through the sea, and the child presses the number that says how many.
import { numbered } from '../../widgets/amounts/numbered';
import { comeAlive } from '../../widgets/answers/bubbles';
import { pick } from '../../widgets/answers/choose';
import { Friend } from '../../widgets/friends/friend';
import type { Activity } from '../activity';
import { shuffle, some } from '../chance';
import { Shoal } from './shoal';

interface Fish {
  /** The speed of each fish, in pixels a second. */
  speeds: readonly number[];
  /** The keys of the numbers, in a different order each time. */
  keys: readonly number[];
}

/** The speed for one to nine fish, in pixels a second, and how much faster some of them may be. */
const SPEEDS = [
  [60, 0],
  [15, 50],
  [15, 50],
  [15, 40],
  [15, 40],
  [10, 30],
  [15, 50],
  [15, 40],
  [15, 40],
];
const DIGITS = SPEEDS.map((_, i) => i + 1);
const COATS = ['fish', 'fish-pink', 'fish-yellow'] as const;
const MIDDLE = { x: 560, y: 254 };

export const fish: Activity<'counting', Fish> = {
  family: 'counting',
  questions: (random, rounds) =>
    some(random, DIGITS, rounds).map(count => {
      const [slow, more] = SPEEDS[count - 1];
      return {
        speeds: Array.from({ length: count }, () => slow + Math.round(more * random.frac())),
        keys: shuffle(random, DIGITS),
      };
    }),

  async play(stage, { speeds, keys }) {
    stage.ground('sea');
    const count = speeds.length;
    new Friend(stage, 'octopus', { x: 106, y: 458 }, 240);
    const coat = COATS[Math.floor((count - 1) / 3)];
    // The fish get slower with each turn: the longer a child counts, the easier it gets.
    const shoal = new Shoal(stage, coat, speeds, { left: 190, right: 950, top: 56, bottom: 450 }, speed => speed * 0.8);
    stage.picture('shelf', 480, 498);
    const cards = keys.map((key, i) => stage.card(480 + (i - 4) * 96, 494, key, { width: 84, height: 72, size: 46 }));
    const right = cards[keys.indexOf(count)];
    stage.ask('howManyFish');

    const tellTheNumber = () => {
      shoal.gather(MIDDLE, 140);
      const bubble = numbered(stage, 'bubble', MIDDLE, count, 270, { reach: 0.63 });
      void stage.tween(bubble.setScale(0), { scale: 1 }, 500, 'Back.easeOut');
      return bubble;
    };
    const { right: solved } = await stage.solve(
      async () => {
        const { picked, right: isRight } = await pick(stage, cards, right);
        return { picked, right: isRight, things: [isRight ? picked : shoal.group] };
      },
      {
        // The fish tremble, and the pressed key is locked.
        act({ picked, right }) {
          if (!right) picked.mood = 'locked';
        },
        reveal: () => void tellTheNumber(),
      },
    );
    if (!solved) return;
    void comeAlive(stage, [], tellTheNumber(), MIDDLE, 1.2);
    void stage.say('count', { number: count });
  },
};
