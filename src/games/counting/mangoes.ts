// Counting: put the asked number of mangoes into the basket. It is said, or a card shows it.
import { PALETTE } from '../../widgets/colours';
import { Fill } from '../../widgets/fill';
import { enliven } from '../../widgets/life';
import type { Spot, Stage, Thing } from '../../widgets/stage';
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

/** Mangoes look out of the basket in three rows, the fullest below. */
const HEAP = [4, 3, 2];

function inBasket({ x, y }: Spot, index: number): Spot {
  let row = 0;
  let place = index;
  while (place >= HEAP[row]) place -= HEAP[row++];
  return { x: x + 50 * (place - (HEAP[row] - 1) / 2), y: y - 50 - 36 * row };
}

export const mangoes = (shown: 'voice' | 'card'): Activity<'counting', { asked: number; hanging: number }> => ({
  family: 'counting',
  questions: HANGING.map((hanging, i) => ({ asked: i + 1, hanging })),

  async play(stage, { asked, hanging }) {
    stage.ground('meadow');
    const elephant = wishing(stage);
    const tree = stage.picture('mango-tree', 238, 268);
    const handle = stage.picture('basket-back', 640, 360);
    const fruit = stage.part();
    const basket = stage.picture('basket', 640, 360);
    const pieces = BRANCHES.slice(0, hanging).map(({ x, y }) => fruit.picture('mango', x, y));
    for (const [i, piece] of pieces.entries()) enliven(piece, 'sways', 170 * i);
    const card = stage.card(640, 112, asked, { width: 124, height: 92 }).setVisible(shown === 'card');
    if (shown === 'card') stage.ask('mangoesAsShown');
    else stage.ask('mangoes', { asked });
    stage.point(pieces[0]);

    const places = new Map([[basket, asked]]);
    const filling = new Fill(stage, { pieces, home: tree, places, tick: new Tick(stage), spot: inBasket });
    // Whoever has to hear it twice, or heard it wrong, may also read it.
    stage.onRepeat = () => void card.setVisible(true);
    const { right } = await stage.solve(() => filling.filled(), {
      giveBack() {
        card.setVisible(true);
        return filling.giveBack();
      },
      reveal() {
        card.setVisible(true);
        for (const [i, piece] of pieces.entries()) {
          void stage.glide(piece, i < asked ? inBasket(basket, i) : BRANCHES[i], 200);
        }
      },
    });
    if (!right) return;
    card.setVisible(true).mood = 'right';
    void stage.say('count', { number: asked });
    const picked = pieces.filter(({ x }) => x > basket.x - basket.displayWidth / 2);
    void carryAway(stage, elephant, [handle, ...picked, basket]);
  },
});

interface Elephant {
  elephant: ReturnType<Stage['picture']>;
  dream: Thing;
}

/** An elephant looks in, and dreams of mangoes. */
function wishing(stage: Stage<'counting'>): Elephant {
  const dream = stage.part(846, 176);
  for (const [x, y, radius] of [
    [0, 0, 50],
    [26, 56, 9],
    [34, 78, 5],
  ]) {
    dream.disc(x, y, radius, PALETTE.paper);
  }
  dream.picture('mango', 0, 0, 62);
  return { elephant: stage.picture('elephant', 1000, 400), dream: enliven(dream.box, 'rocks') };
}

/** It fetches the basket and takes it home on its back. */
async function carryAway(stage: Stage<'counting'>, { elephant, dream }: Elephant, load: readonly Thing[]) {
  dream.destroy();
  const carry = (x: number, y: number, ms: number) =>
    Promise.all(load.map(thing => stage.tween(thing, { x: thing.x + x, y: thing.y + y }, ms)));
  await stage.glide(elephant, { x: 830, y: 400 }, 500);
  await carry(200, -190, 350);
  elephant.setFlipX(true);
  await Promise.all([stage.glide(elephant, { x: 1250, y: 400 }, 800), carry(420, 0, 800)]);
}
