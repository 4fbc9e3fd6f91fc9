// Counting: put the asked number of mangoes into the basket. It is said, or a card shows it.
import type { Activity } from '../../levels/activity';
import { fill } from '../../widgets/fill';

/** Where mangoes hang in the tree. */
const BRANCHES = [
  { x: 215, y: 146 },
  { x: 118, y: 236 },
  { x: 328, y: 222 },
  { x: 190, y: 224 },
  { x: 286, y: 170 },
  { x: 150, y: 176 },
  { x: 258, y: 236 },
  { x: 160, y: 290 },
  { x: 240, y: 298 },
];

/** For each asked number how many hang there: nearly always more than are asked for. */
const HANGING = [3, 4, 4, 6, 6, 7, 8, 9, 9];

export const mangoes = (shown: 'voice' | 'card'): Activity<{ asked: number; hanging: number }> => ({
  family: 'counting',
  questions: HANGING.map((hanging, i) => ({ asked: i + 1, hanging })),

  async play(stage, { asked, hanging }) {
    stage.ground('meadow');
    const tree = stage.picture('mango-tree', 238, 268);
    const basket = stage.picture('basket', 640, 390);
    const pieces = BRANCHES.slice(0, hanging).map(({ x, y }) => stage.picture('mango', x, y));
    if (shown === 'card') {
      stage.card(640, 210, asked, { width: 124, height: 100 });
      stage.ask('mangoesAsShown');
    } else stage.ask('mangoes', { asked });
    stage.answer(await fill(stage, { pieces, home: tree, places: new Map([[basket, asked]]), tick: stage.tick() }), basket);
  },
});
