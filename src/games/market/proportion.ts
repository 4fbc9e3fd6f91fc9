// The market of grade 8: three purchases, the money that is left, and whether weight and price stand in the named proportion.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { leap } from '../../widgets/amounts/crowd';
import { Thumbs } from '../../widgets/answers/thumbs';
import { Friend } from '../../widgets/friends/friend';
import { sleeperOn, wake } from '../../widgets/friends/sleeper';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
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
  return bought.map(({ food, kilos, price }, i) => {
    const y = ROW.y + i * ROW.pitch;
    stage.picture(`food-${food}`, ROW.x + 22, y, 42);
    const weight = stage.text(ROW.x + 86, y, `${kilos} kg`, 30);
    const cost = stage.text(ROW.x + 176, y, `₹${price}`, 30);
    return { kilos, weight, cost };
  });
}

const SCALE = { x: 146, y: 220 };
/** The place of the crate on the counter, until the list needs the room. */
const CRATE = { x: 490, y: 264 };

/** The rows of the heap on the scale, from below. */
const HEAP = [5, 4, 3];
const EACH = 4;

/** Moves food onto the scale, piece by piece, until it is heavy enough. */
async function weigh(stage: Market, display: Phaser.GameObjects.Text, { food, kilos }: Bought) {
  const places = HEAP.flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => ({ x: SCALE.x + (i - (count - 1) / 2) * 44, y: 178 - row * 36 })),
  );
  const laid: Thing[] = [];
  for (const [i, place] of places.slice(0, kilos * EACH).entries()) {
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

/** Asks in signs whether twice the weight costs twice as much, or half. */
async function judge(stage: Market, { bought, named }: Errand, rows: ReturnType<typeof table>) {
  stage.rect(330, 425, 600, 190, PALETTE.paper, 24).setStrokeStyle(3, PALETTE.line);
  stage.text(330, 366, `kg × 2   →   ₹ ${named === 'direct' ? '× 2' : '÷ 2'} ?`, 40);
  const thumbs = new Thumbs(stage, { x: 230, y: 456 }, { x: 430, y: 456 });
  const size = thumbs.both[0].scale;
  const shown = relationOf(bought);
  stage.askAnew(named === 'direct' ? 'isDirect' : 'isInverse');
  stage.star = { x: 330, y: 456 };
  await stage.solve(async () => {
    const { picked, right } = await thumbs.judged(shown === named);
    for (const thumb of thumbs.both) thumb.setScale(thumb === picked ? PRESSED * size : size);
    if (!right) void stage.pause(WRONG).then(() => picked.setScale(size));
    return { right };
  });
  // The factors against one kilogram show the relation.
  const sign = shown === 'direct' ? '×' : '÷';
  for (const { kilos, weight, cost } of rows.filter(({ kilos }) => kilos > 1)) {
    for (const [number, factor] of [[weight, `× ${kilos}`] as const, [cost, `${sign} ${kilos}`] as const]) {
      number.y -= 11;
      stage.text(number.x, number.y + 26, factor, {
        size: 22,
        color: factor[0] === '×' ? PALETTE.bar : PALETTE.plusDark,
      });
    }
    sound('snap');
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
    stage.ground('grocer');
    const seller = new Friend(stage, 'woman', { x: 326, y: 372 }, 250);
    seller.holdOn(stage.picture('counter', 480, 375));
    const crate = stage.picture(`crate-${now.food}`, CRATE.x, CRATE.y);
    const purse = new Purse(stage, wallet);
    stage.picture('scale', SCALE.x, SCALE.y, 260);
    const display = stage.text(SCALE.x, 272, '0 kg', { size: 34, color: PALETTE.barText });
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
    const foods = [0, 1, 2].map(i => `food-${bought[i % bought.length].food}` as const);
    const weighed = await weigh(stage, display, now);
    /** Moves everything from the scale into the bag. */
    const packed = (place: Parameters<typeof pack>[2]) =>
      void pack(stage, foods, place, weighed).then(() => display.setText('0 kg'));
    crate.destroy();
    const rows = table(stage, bought);
    const slip = await pay(stage, purse, now);
    const box = left();
    stage.ask('moneyLeft');
    const rest = total(purse.notes);
    if (bought.length < 3) {
      await stage.solve(hearAmount(stage, box, rest));
      slip.putAway();
      // The keys no longer cover the dog.
      const dog = sleeperOn(stage, 'grocer');
      if (dog) wake(stage, dog);
      packed({ x: 490, y: 272, scale: 0.55 });
      return;
    }
    await typeAmount(stage, box, rest);
    slip.putAway();
    await judge(stage, errand, rows);
    // The table of purchases leaves no room beside the seller.
    packed({ x: 552, y: 442, scale: 0.62 });
  },
};
