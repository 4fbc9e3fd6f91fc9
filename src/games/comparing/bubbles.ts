// Place value: the child counts coins on the ground of the sea, and bursts the bubble with their number.
import { burstOne, comeAlive, layBubbles } from '../../widgets/answers/bubbles';
import { Friend } from '../../widgets/friends/friend';
import type { Activity } from '../activity';
import { type Random, shuffle, some } from '../chance';
import { COUNT, countCoins, layCoins } from './coins';

interface Bubbles {
  asked: number;
  /** The numbers in the bubbles, with the asked one among them. */
  numbers: readonly number[];
}

const SPOTS = [
  { x: 170, y: 150 },
  { x: 400, y: 132 },
  { x: 640, y: 156 },
  { x: 850, y: 178 },
  { x: 262, y: 280 },
  { x: 540, y: 304 },
];
const SHELL = { y: 458, height: 136 };

/**
 * Draws numbers in which no digit comes twice at the same place. The wrong bubbles show the number with its digits exchanged, the
 * sum of its digits, and close numbers.
 */
function draw(random: Random, rounds: number): Bubbles[] {
  const tens = some(random, [1, 2, 3, 4, 5, 6, 7, 8, 9], rounds);
  const ones = shuffle(random, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
  return tens.sort().map(ten => {
    const one = ones.splice(
      ones.findIndex(one => one !== ten),
      1,
    )[0];
    const asked = 10 * ten + one;
    const others = [10 * one + ten, ten + one, asked + (ten < 9 ? 10 : -10), asked + (one < 9 ? 1 : -1), 10 * ten];
    return { asked, numbers: shuffle(random, [...new Set([asked, ...others])]) };
  });
}

export const bubbles: Activity<'comparing', Bubbles> = {
  family: 'comparing',
  questions: draw,
  fitting: ({ asked, numbers }) => numbers.filter(number => number === asked),

  async play(stage, { asked, numbers }) {
    stage.ground('sea');
    const octopus = new Friend(stage, 'octopus', { x: 770, y: 450 }, 230);
    octopus.party = { x: 690, y: 328, size: 300 };
    octopus.holdOn(stage.picture('shell', 480, SHELL.y + 14));
    const lay = (value: 10 | 1, count: number, x: number) => {
      const coins = layCoins(stage, value, count, { x, y: SHELL.y - 2, width: 320, height: SHELL.height - 12 });
      return { value, coins };
    };
    const coins = [lay(10, Math.floor(asked / 10), 314), lay(1, asked % 10, 660)];
    const all = layBubbles(stage, numbers, SPOTS);
    const right = all[numbers.indexOf(asked)];
    stage.star = { x: right.x, y: right.y };
    stage.ask('burstCoins');
    const solved = await burstOne(stage, all, right);
    if (solved) void comeAlive(stage, all, right, { x: 400, y: 196 }, 2.6);
    const total = stage.card(400, 344, '', COUNT);
    void countCoins(stage, coins, total).then(() => {
      total.mood = 'right';
    });
  },
};
