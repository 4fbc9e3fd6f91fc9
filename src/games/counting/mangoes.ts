// Counting: the child puts the asked number of mangoes into the basket. The number is said, or a card shows it.
import { PALETTE } from '../../colours';
import { leap } from '../../widgets/amounts/crowd';
import { Fill } from '../../widgets/answers/fill';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';

const BASKET = { x: 560, y: 390 };
const ELEPHANT = { x: 792, y: 254 };

/** The places of the mangoes in the tree. */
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

/** The number of mangoes in the tree for each asked number: nearly always more than are asked for. */
const HANGING = [3, 4, 4, 6, 6, 7, 8, 9, 9];

/** The number of mangoes in each row in the basket, from below. */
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
    const hungry = stage.picture('elephant', ELEPHANT.x, ELEPHANT.y);
    const glad = stage.picture('elephant-glad', ELEPHANT.x, ELEPHANT.y).setVisible(false);
    const dream = dreamOf(stage);
    const tree = stage.picture('mango-tree', 238, 268);
    stage.picture('basket-back', BASKET.x, BASKET.y);
    const fruit = stage.part();
    const basket = stage.picture('basket', BASKET.x, BASKET.y);
    const pieces = BRANCHES.slice(0, hanging).map(({ x, y }) => fruit.picture('mango', x, y));
    for (const [i, piece] of pieces.entries()) enliven(piece, 'sways', 170 * i);
    const card = stage.card(BASKET.x, 112, asked, { width: 124, height: 92 }).setVisible(shown === 'card');
    if (shown === 'card') stage.ask('mangoesAsShown');
    else stage.ask('mangoes', { asked });
    // The first mango hangs too high for the pointing hand.
    stage.point(pieces[2]);

    const places = new Map([[basket, asked]]);
    const filling = new Fill(stage, {
      pieces,
      home: tree,
      places,
      tick: new Tick(stage),
      returns: 'all',
      spot: inBasket,
    });
    // A child that hears the number again can also read it.
    stage.onRepeat = () => void card.setVisible(true);
    const { right } = await stage.solve(() => filling.filled(), {
      giveBack: () => void card.setVisible(true),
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
    for (const thing of [hungry, dream]) thing.destroy();
    // Pale mangoes still show how many there were.
    for (const { x, y } of picked) fruit.picture('mango', x, y).setAlpha(0.35);
    for (const mango of picked) fruit.box.bringToTop(mango);
    void eat(stage, glad.setVisible(true), picked);
  },
});

/** Draws the mango that the elephant wishes for. */
function dreamOf(stage: Stage<'counting'>): Thing {
  const dream = stage.part(680, 108);
  for (const [x, y, radius] of [
    [0, 0, 46],
    [48, 30, 9],
    [66, 44, 5],
  ]) {
    dream.disc(x, y, radius, PALETTE.paper);
  }
  dream.picture('mango', 0, 0, 58);
  return enliven(dream.box, 'rocks');
}

/** Lets the mangoes fly into the elephant's mouth, one after another. */
async function eat(stage: Stage, elephant: Thing, mangoes: readonly Thing[]) {
  const mouth = { x: elephant.x - 2, y: elephant.y + 40 };
  const fly = async (mango: Thing) => {
    await leap(stage, mango, mouth, { ms: 380, high: 40, scale: 0.5 * mango.scale });
    mango.destroy();
    sound('crack');
    await stage.tween(elephant, { scaleY: elephant.scaleX * 0.95 }, 60);
    await stage.tween(elephant, { scaleY: elephant.scaleX }, 60);
  };
  for (const mango of [...mangoes].reverse()) {
    void fly(mango);
    await stage.pause(130);
  }
  await stage.pause(420);
  rejoice(stage, [elephant]);
}
