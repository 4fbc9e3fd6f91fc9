// The market of grade 8: three purchases, the money that is left, and whether weight and price stand in the named proportion.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { leap } from '../../widgets/amounts/crowd';
import { Thumbs } from '../../widgets/answers/thumbs';
import { Friend } from '../../widgets/friends/friend';
import { sleeperOn, wake } from '../../widgets/friends/sleeper';
import { popUp, rejoice } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { allNew, type Random, shuffle } from '../chance';
import { pack } from './bag';
import { type Notes, payment, total } from './money';
import { Purse } from './purse';
import { Slip } from './slip';
import { hearAmount, typeAmount } from './typing';

const WALLETS: Notes[] = [
  [5, 5, 10, 10, 10, 20, 20, 20],
  [5, 5, 5, 10, 10, 20, 20, 50],
  [5, 5, 10, 10, 20, 20, 50, 50],
  [5, 5, 10, 10, 20, 50, 50, 50],
];
const FOOD = ['tangerine', 'red-apple', 'pear', 'potato', 'tomato', 'onion'] as const;

type Relation = 'direct' | 'inverse';
interface Bought {
  food: (typeof FOOD)[number];
  kilos: number;
  price: number;
}
/** A purchase for one star. The third one ends with the judgement. */
interface Errand {
  wallet: Notes;
  /** The child counts its money before the first purchase. */
  isFirst: boolean;
  /** All purchases so far. The last one is made now. */
  bought: readonly Bought[];
  named: Relation;
}

/** Returns the price. Twice the weight costs twice as much, or half. */
const priceOf = (relation: Relation, unit: number, kilos: number) =>
  relation === 'direct' ? unit * kilos : (unit * 6) / kilos;

export const relationOf = (bought: readonly Bought[]): Relation => {
  const [light, heavy] = [...bought].sort((one, other) => one.kilos - other.kilos);
  return heavy.price > light.price ? 'direct' : 'inverse';
};

/** Draws three purchases that the wallet can pay to the rupee. */
function purchases(random: Random, wallet: Notes, relation: Relation): Bought[] {
  const units = [5, 10, 15, 20, 25, 30, 35, 40].filter(unit =>
    [1, 2, 3].every(kilos => {
      const price = priceOf(relation, unit, kilos);
      return price >= 10 && total(payment(wallet, price) ?? []) === price;
    }),
  );
  const unit = random.pick(units);
  const foods = shuffle(random, FOOD);
  return shuffle(random, [1, 2, 3]).map((kilos, i) => ({
    food: foods[i],
    kilos,
    price: priceOf(relation, unit, kilos),
  }));
}

const RELATIONS: readonly Relation[] = ['direct', 'inverse'];

/** Draws two rounds of purchases with different prices. One asks for the direct relation, the other for the inverse one. */
export function errands(random: Random): Errand[] {
  const wallet = random.pick(WALLETS);
  const rounds = allNew(
    () => RELATIONS.map(() => purchases(random, wallet, random.pick([...RELATIONS]))),
    bought => bought.map(({ price }) => price).sort(),
  );
  return shuffle(random, RELATIONS).flatMap((named, round) =>
    rounds[round].map((_, i, all) => ({ wallet, isFirst: !round && !i, bought: all.slice(0, i + 1), named })),
  );
}

const ROW = { x: 394, y: 100, pitch: 56 };

type Market = Stage<'market'>;

/** Lists the purchases with their weights and prices. */
function table(stage: Market, bought: readonly Bought[]) {
  const height = 20 + bought.length * ROW.pitch;
  stage.rect(510, 62 + height / 2, 250, height, PALETTE.paper, 20).setStrokeStyle(3, PALETTE.line);
  for (const [i, { food, kilos, price }] of bought.entries()) {
    const y = ROW.y + i * ROW.pitch;
    stage.picture(`food-${food}`, ROW.x + 22, y, 42);
    stage.text(ROW.x + 86, y, `${kilos} kg`, 30);
    stage.text(ROW.x + 176, y, `₹${price}`, 30);
  }
}

/** The place of a scale, and the y of its display. */
const SCALE = { x: 146, y: 220, display: 272 };
/** The place of the crate on the counter, until the list needs the room. */
const CRATE = { x: 490, y: 264 };

/** The pieces that weigh a kilogram, and the rows of the heaps of one, two and three kilograms, from below. */
const EACH = 4;
const HEAPS = [[4], [5, 3], [5, 4, 3]];

/** Returns the place of each piece on a scale. */
const heap = (kilos: number, x = SCALE.x) =>
  HEAPS[kilos - 1].flatMap((count, row) =>
    Array.from({ length: count }, (_, i): Spot => ({ x: x + (i - (count - 1) / 2) * 44, y: 178 - row * 36 })),
  );

/** The upper edge of the counter. */
const COUNTER = 314;

/** Lays the counter, which hides the seller up to her chin. */
function openShop(stage: Market, x: number, size = 220) {
  stage.ground('grocer');
  const seller = new Friend(stage, 'woman', { x, y: COUNTER + 0.23 * size }, size);
  seller.holdOn(stage.picture('counter', 480, 375));
}

/** Lays an empty scale, and returns its display. */
function layScale(stage: Market, x = SCALE.x) {
  stage.picture('scale', x, SCALE.y, 260);
  return stage.text(x, SCALE.display, '0 kg', { size: 34, color: PALETTE.barText });
}

/** Moves food onto the scale, piece by piece, until it is heavy enough. */
async function weigh(stage: Market, display: Phaser.GameObjects.Text, { food, kilos }: Bought) {
  const laid: Thing[] = [];
  for (const [i, place] of heap(kilos).entries()) {
    const piece = stage.picture(`food-${food}`, CRATE.x, CRATE.y - 30, 50);
    laid.push(piece);
    // The food flies over the seller's head.
    void leap(stage, piece, place, { ms: 260, high: 110 });
    await stage.pause(90);
    if ((i + 1) % EACH) continue;
    display.setText(`${(i + 1) / EACH} kg`);
    sound('snap');
  }
  return laid;
}

/** The scale of a pressed thumb, and the milliseconds until it comes up after a wrong answer. */
const PRESSED = 0.85;
const WRONG = 1000;

/** The places of three scales side by side and of the prices below them, and the place and size of the seller beside them. */
const SCALES = { x: 138, apart: 264, prices: 386, seller: { x: 876, size: 200 } };

/** Shows all purchases side by side, and asks in signs whether twice the weight costs twice as much, or half. */
async function judge(stage: Market, { bought, named }: Errand) {
  stage.clear();
  openShop(stage, SCALES.seller.x, SCALES.seller.size);
  const scales = [...bought]
    .sort((one, other) => one.kilos - other.kilos)
    .map(({ food, kilos, price }, i) => {
      const x = SCALES.x + i * SCALES.apart;
      layScale(stage, x).setText(`${kilos} kg`);
      stage.card(x, SCALES.prices, `₹${price}`, { width: 140, height: 64, size: 44 });
      const pieces = heap(kilos, x).map(({ x, y }) => stage.picture(`food-${food}`, x, y, 50));
      return { x, kilos, pieces };
    });
  const relation = `kg × 2   →   ₹ ${named === 'direct' ? '× 2' : '÷ 2'}`;
  stage.text(300, 496, `${relation} ?`, 48);
  const thumbs = new Thumbs(stage, { x: 650, y: 486 }, { x: 790, y: 486 }, 100);
  const size = thumbs.both[0].scale;
  const shown = relationOf(bought);
  stage.askAnew(named === 'direct' ? 'isDirect' : 'isInverse');
  stage.star = { x: 720, y: 486 };
  await stage.solve(async () => {
    const { picked, right } = await thumbs.judged(shown === named);
    for (const thumb of thumbs.both) thumb.setScale(thumb === picked ? PRESSED * size : size);
    if (!right) void stage.pause(WRONG).then(() => picked.setScale(size));
    return { right };
  });
  // The factors against one kilogram show the relation.
  const sign = shown === 'direct' ? '×' : '÷';
  for (const { x, kilos, pieces } of scales) {
    rejoice(stage, pieces);
    if (kilos === 1) continue;
    const write = (y: number, factor: string) =>
      popUp(stage, stage.card(x + 106, y, factor, { width: 72, height: 52, size: 34, mood: 'right' }));
    void write(SCALE.display, `× ${kilos}`);
    void write(SCALES.prices, `${sign} ${kilos}`);
    await stage.pause(400);
  }
}

/** Lets the child pay the purchase to the rupee. */
async function pay(stage: Market, purse: Purse, { food, price }: Bought) {
  const slip = new Slip(stage, [{ picture: `food-${food}`, count: 1, rate: price }]);
  slip.box.words = String(price);
  slip.showPrices();
  stage.ask('payExactly');
  const hear = async () => {
    const paid = await purse.lay(price);
    await slip.measure(paid);
    return { paid, right: total(paid) === price };
  };
  await stage.step(hear, {
    async giveBack({ paid }) {
      slip.rest(total(paid));
      await stage.pause(1400);
      slip.forget();
    },
  });
  await purse.handOver({ x: SCALE.x, y: 0 });
  return slip;
}

export const proportion: Activity<'market', Errand> = {
  family: 'market',
  questions: random => errands(random),
  kind: ({ named, bought }) => `${named} ${bought.length}`,
  // With the third purchase weight and price are compared.
  teaches: [({ bought }) => bought.length === 3],

  async play(stage, errand) {
    const { wallet, bought, isFirst } = errand;
    const now = bought[bought.length - 1];
    openShop(stage, 318);
    const crate = stage.picture(`crate-${now.food}`, CRATE.x, CRATE.y);
    const purse = new Purse(stage, wallet);
    const display = layScale(stage);
    const left = () => {
      const rupees = stage.text(712, 412, '₹', { size: 46, color: PALETTE.paper });
      return stage.card(796, 412, '', { width: 120, height: 62, size: 38 }).once('destroy', () => rupees.destroy());
    };
    if (isFirst) {
      const box = left();
      stage.ask('countMoney');
      await typeAmount(stage, box, total(wallet));
      await stage.pause(600);
      box.destroy();
    }
    const weighed = await weigh(stage, display, now);
    crate.destroy();
    table(stage, bought);
    const slip = await pay(stage, purse, now);
    const box = left();
    stage.ask('moneyLeft');
    const rest = total(purse.notes);
    if (bought.length === 3) {
      await typeAmount(stage, box, rest);
      return judge(stage, errand);
    }
    await stage.solve(hearAmount(stage, box, rest));
    slip.putAway();
    // The keys no longer cover the dog.
    const dog = sleeperOn(stage, 'grocer');
    if (dog) wake(stage, dog);
    const foods = [0, 1, 2].map(i => `food-${bought[i % bought.length].food}` as const);
    void pack(stage, foods, { x: 490, y: 272, scale: 0.55 }, weighed).then(() => display.setText('0 kg'));
  },
};
