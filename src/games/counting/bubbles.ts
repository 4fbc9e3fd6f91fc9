// Numerals: burst the bubble that shows the asked number.

import { inRows } from '../../widgets/amounts/crowd';
import { burstOne, comeAlive, layBubbles } from '../../widgets/answers/bubbles';
import { popUp, rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import type { Activity } from '../activity';
import { shuffle, some } from '../chance';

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
/** So many fish come to see the number: half of them from each side. */
const SHOALS = [
  { x: 196, y: 256, width: 280, height: 300 },
  { x: 764, y: 256, width: 280, height: 300 },
];
/** Where the crab waits on the sand. */
const SAND = { x: 110, y: 470 };

export const bubbles: Activity<'counting', Bubbles> = {
  family: 'counting',
  questions: (random, rounds) =>
    some(random, NUMERALS, rounds).map(asked => {
      const others = shuffle(random, NUMERALS);
      const numbers = [...new Set([asked, LIKE[asked], ...others])].slice(0, SPOTS.length);
      return { asked, numbers: shuffle(random, numbers) };
    }),

  async play(stage, { asked, numbers }) {
    stage.ground('sea');
    const crab = enliven(stage.picture('crab', SAND.x, SAND.y), 'sways');
    const all = layBubbles(stage, numbers, SPOTS);
    const right = all[numbers.indexOf(asked)];
    stage.ask('burst', { asked });
    if (!(await burstOne(stage, all, right))) return;
    void comeAlive(stage, all, right, { x: 480, y: 250 }, 3.4);
    // The crab dances along.
    void stage.tween(crab, { x: 480, y: 448, scale: 1.7 * crab.scale }, 450, 'Back.easeOut');
    for (const [side, shoal] of SHOALS.entries()) {
      const count = Math.ceil((asked - side) / 2);
      const { size, spots } = inRows(count, Math.ceil(count / 3), shoal, 100);
      for (const { x, y } of spots) {
        void popUp(stage, stage.picture('fish-yellow', x, y, 0.94 * size).setFlipX(side === 0));
        await stage.pause(80);
      }
    }
    rejoice(stage, [crab]);
  },
};
