// Numerals: the child bursts the bubble that shows the asked number.
import { inRows } from '../../widgets/amounts/crowd';
import { burstOne, comeAlive, layBubbles } from '../../widgets/answers/bubbles';
import { Friend } from '../../widgets/friends/friend';
import { popUp } from '../../widgets/stage/joy';
import type { Activity } from '../activity';
import { shuffle, some } from '../chance';

interface Bubbles {
  asked: number;
  /** The numbers in the bubbles, with the asked one among them. */
  numbers: readonly number[];
}

/** For each numeral from 0 on, the one that children confuse it with. */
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
/** The rooms of the fish that come to see the number. As many fish come as it says, half of them from each side. */
const SHOALS = [
  { x: 196, y: 256, width: 280, height: 300 },
  { x: 764, y: 256, width: 280, height: 300 },
];

export const bubbles: Activity<'counting', Bubbles> = {
  family: 'counting',
  questions: (random, rounds) =>
    some(random, NUMERALS, rounds).map(asked => {
      const others = shuffle(random, NUMERALS);
      const numbers = [...new Set([asked, LIKE[asked], ...others])].slice(0, SPOTS.length);
      return { asked, numbers: shuffle(random, numbers) };
    }),
  fitting: ({ asked, numbers }) => numbers.filter(number => number === asked),

  async play(stage, { asked, numbers }) {
    stage.ground('sea');
    const seal = new Friend(stage, 'seal', { x: 112, y: 516 }, 230);
    seal.party = { x: 480, y: 536, size: 216 };
    const all = layBubbles(stage, numbers, SPOTS);
    const right = all[numbers.indexOf(asked)];
    stage.ask('burst', { asked });
    if (!(await burstOne(stage, all, right))) return;
    void comeAlive(stage, all, right, { x: 480, y: 250 }, 3.4);
    for (const [side, shoal] of SHOALS.entries()) {
      const count = Math.ceil((asked - side) / 2);
      const { size, spots } = inRows(count, Math.ceil(count / 3), shoal, 100);
      for (const { x, y } of spots) {
        void popUp(stage, stage.picture('fish-yellow', x, y, 0.94 * size).setFlipX(side === 0));
        await stage.pause(80);
      }
    }
  },
};
