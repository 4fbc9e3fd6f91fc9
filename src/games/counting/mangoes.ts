// Counting: put the asked number of mangoes into the basket. It is said, or a card shows it.

import { Fill } from '../../widgets/fill';
import { rejoice } from '../../widgets/joy';
import type { Spot } from '../../widgets/stage';
import { Tick } from '../../widgets/tick';
import type { Activity } from '../activity';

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

/** Mangoes in the basket lie in three rows, the fullest below. */
const HEAP = [4, 3, 2];

function inBasket({ x, y }: Spot, index: number): Spot {
  let row = 0;
  let place = index;
  while (place >= HEAP[row]) place -= HEAP[row++];
  return { x: x + 38 * (place - (HEAP[row] - 1) / 2), y: y - 34 - 30 * row };
}

export const mangoes = (shown: 'voice' | 'card'): Activity<'counting', { asked: number; hanging: number }> => ({
  family: 'counting',
  questions: HANGING.map((hanging, i) => ({ asked: i + 1, hanging })),

  async play(stage, { asked, hanging }) {
    stage.ground('meadow');
    const tree = stage.picture('mango-tree', 238, 268);
    const basket = stage.picture('basket', 640, 390);
    const pieces = BRANCHES.slice(0, hanging).map(({ x, y }) => stage.picture('mango', x, y));
    const card = stage.card(640, 180, asked, { width: 124, height: 100 }).setVisible(shown === 'card');
    if (shown === 'card') stage.ask('mangoesAsShown');
    else stage.ask('mangoes', { asked });
    const places = new Map([[basket, asked]]);
    const filling = new Fill(stage, { pieces, home: tree, places, tick: new Tick(stage), spot: inBasket });
    const { right } = await stage.solve(() => filling.filled(), {
      giveBack() {
        // Whoever heard it wrong may also read it.
        card.setVisible(true);
        return filling.giveBack();
      },
    });
    if (right) rejoice(stage, pieces);
  },
});
