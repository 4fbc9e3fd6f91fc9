// Counting: the child puts the asked number of mangoes into the basket. The number is said, or a card shows it.
import { Fill } from '../../widgets/answers/fill';
import { Friend } from '../../widgets/friends/friend';
import { footing } from '../../widgets/stage/footing';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import type { Spot } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';

/** The foot of the tree. */
const TRUNK = { x: 240, y: 466 };
const BASKET = { x: 640, y: 390 };
/** The elephant's feet behind the basket, its size, and where its hands are on the rim. */
const ELEPHANT = { x: BASKET.x, y: 376, size: 356 };
const HANDS = [-132, 132].map(aside => ({ x: BASKET.x + aside, y: 356 }));
/** The height of the rim in the picture of the basket, where its handle is fixed. */
const RIM = 0.38;
/** The wish beside its head, in units of its drawing. */
const DREAM = { x: 90, y: -110, radius: 20 };
const CARD = { x: 426, y: 108 };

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
const HEAP = [5, 4];

function inBasket({ x, y }: Spot, index: number): Spot {
  let row = 0;
  let place = index;
  while (place >= HEAP[row]) place -= HEAP[row++];
  return { x: x + 43 * (place - (HEAP[row] - 1) / 2), y: y - 50 - 36 * row };
}

export const mangoes = (shown: 'voice' | 'card'): Activity<'counting', { asked: number; hanging: number }> => ({
  family: 'counting',
  questions: HANGING.map((hanging, i) => ({ asked: i + 1, hanging })),

  async play(stage, { asked, hanging }) {
    stage.ground('meadow');
    const elephant = new Friend(stage, 'elephant', ELEPHANT, ELEPHANT.size);
    elephant.wish(stage.picture('mango', 0, 0), 'there', DREAM);
    footing(stage, TRUNK, 130);
    footing(stage, { x: BASKET.x, y: BASKET.y + 130 }, 270);
    const tree = stage.picture('mango-tree', 238, 268);
    const handle = stage.picture('basket-back', BASKET.x, BASKET.y);
    const fruit = stage.part();
    const basket = stage.picture('basket', BASKET.x, BASKET.y);
    elephant.holdOn(HANDS);
    const pieces = BRANCHES.slice(0, hanging).map(({ x, y }) => fruit.picture('mango', x, y));
    for (const [i, piece] of pieces.entries()) enliven(piece, 'sways', 170 * i);
    const card = stage.card(CARD.x, CARD.y, asked, { width: 124, height: 92 }).setVisible(shown === 'card');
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
    elephant.holdOn(HANDS);
    // The handle folds down, and the elephant's laugh can be seen.
    handle.setOrigin(0.5, RIM).setY(handle.y - (0.5 - RIM) * handle.displayHeight);
    void stage.tween(handle, { scaleY: 0.25 * handle.scaleY }, 300);
    rejoice(stage, filling.on(basket));
  },
});
