// The fruit stall: apples that were sold are plus, apples that are still owed are minus, and no fruit is zero.
import { signed } from '../../maths/signed';
import { NumberPad } from '../../widgets/answers/pad';
import { Counter, PLUS_MINUS } from '../../widgets/counters/counter';
import { type Lines, linesIn, spotIn, spotOn } from '../../widgets/counters/places';
import { Friend } from '../../widgets/friends/friend';
import { grow } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { type Random, shuffle, some } from '../chance';

const DEALS = ['sold', 'none', 'owed', 'sold', 'owed', 'sold'] as const;

interface Trade {
  deal: (typeof DEALS)[number];
  /** How many apples somebody wants. */
  apples: number;
  customer: 'boy' | 'girl';
}

export const trades = (random: Random, rounds: number): Trade[] => {
  const apples = shuffle(random, [1, 2, 3, 4, 5, 6, 7, 8]);
  return some(random, DEALS, rounds).map((deal, i) => ({
    deal,
    apples: apples[i],
    customer: random.pick(['boy', 'girl'] as const),
  }));
};

/** The seller sits on the counter. */
const SELLER = { x: 128, y: 318 };
const CUSTOMER = { x: 824, y: 530, size: 270 };
/** Above the number pad, with nothing to carry home. */
const EMPTY_HANDED = { x: 824, y: SCREEN.pad, size: 235 };
/** Where the child holds its coin. */
const PURSE = { x: 770, y: 440 };
/** What is bought goes in here. */
const BASKET = { x: 668, y: 462 };
/** What is for sale lies before the seller; what is wanted is thought of. */
const COUNTER = { x: 480, y: 313 };
/** There the apples lie, as long as there are any. */
const CRATE = 48;
const BUBBLE = { x: 790, y: 186 };
/** It stands where they lay. */
const TRAY = { x: 480, y: 234 };
const CARD = { x: 570, y: 360 };
/** As many fit into the tray as between the round ends of the bubble. */
const ROOM = { width: 236, height: 118 };

/** Apples lie in rows of four, as large as fits. */
const rowsOf = (apples: number) => linesIn(ROOM, Math.min(apples, 4), Math.ceil(apples / 4), 96);

const lie = ({ x, y }: Spot, rows: Lines, index: number): Spot => {
  const spot = spotIn(rows, index);
  return { x: x + spot.x, y: y + spot.y };
};

export const stall: Activity<'river', Trade> = {
  family: 'river',
  questions: trades,
  teaches: [({ deal }) => deal === 'sold', ({ deal }) => deal === 'owed'],

  async play(stage, trade) {
    const scene = layStall(stage, trade);
    await tell(stage, trade, scene);
    scene.card.setVisible(true);
    if (trade.deal === 'none') {
      stage.ask('noApples');
      const pad = new NumberPad(stage, [scene.card], { signs: '-+', most: 2 });
      await stage.solve(() => pad.typed(0));
    } else {
      stage.ask('countApples');
      const laid = await cover(stage, trade, scene);
      void takeHome(stage, trade.deal, scene, laid);
    }
    scene.card.mood = 'right';
  },
};

function layStall(stage: Stage<'river'>, { deal, apples, customer: who }: Trade) {
  stage.ground('market');
  const isEmpty = deal === 'none';
  stage.picture(isEmpty ? 'crates-empty' : 'crates', 194, 488);
  enliven(stage.picture('scales', 276, 262), 'rocks');
  new Friend(stage, 'monkey', SELLER);
  const { x, y, size } = isEmpty ? EMPTY_HANDED : CUSTOMER;
  const customer = new Friend(stage, who, { x, y }, size);
  if (!isEmpty) {
    stage.picture('basket', BASKET.x, BASKET.y);
    customer.holdOn([
      { x: BASKET.x + 62, y: BASKET.y },
      { x: CUSTOMER.x + 62, y: 486 },
    ]);
  }
  // There is nothing to lay or to write before the story is told.
  const tray = stage.picture('fruit-tray', TRAY.x, TRAY.y).setVisible(false);
  const bubble = stage.picture('thought-bubble', BUBBLE.x, BUBBLE.y);
  const dream = stage.part(BUBBLE.x, BUBBLE.y);
  dream.text(-52, 4, apples, { size: 74 });
  dream.picture('apple', 46, 0, 104);
  const rows = rowsOf(apples);
  const isSold = deal === 'sold';
  const onCounter = (i: number) => {
    const { x, y } = spotOn({ size: apples, columns: rows.columns, pitch: rows.pitch }, i);
    return { x: COUNTER.x + x, y: COUNTER.y - CRATE + y };
  };
  const crate = stage.picture('apple-crate', COUNTER.x, COUNTER.y - CRATE / 2);
  const wanted = Array.from({ length: isEmpty ? 0 : apples }, (_, i) => {
    const { x, y } = isSold ? onCounter(i) : lie(BUBBLE, rows, i);
    return stage.picture(isSold ? 'apple' : 'no-apple', x, y, 0.94 * rows.pitch).setAlpha(isSold ? 1 : 0);
  });
  const card = stage.card(CARD.x, CARD.y, '', { width: 124, height: 96, size: 60 }).setVisible(false);
  return { tray, bubble, dream: dream.box, crate, rows, wanted, card };
}
type Scene = ReturnType<typeof layStall>;

/** Milliseconds until the customer asks, until it pays, until the seller answers, and until the child can count. */
const PACE = { sold: [1000, 1000, 3000, 2000], owed: [1000, 3000, 1000, 3000], none: [0, 0, 3500, 4000] };
/** So long it thinks of what it did not get. */
const THINKS = 2000;

/** What happens at the stall, up to the end of what the seller answers. */
async function tell(stage: Stage<'river'>, trade: Trade, scene: Scene) {
  const { deal, apples } = trade;
  const { dream, wanted } = scene;
  const [asks, pays, answers, counts] = PACE[deal];
  await stage.pause(asks);
  void stage.say('wantApples', { apples });
  await stage.pause(pays);
  if (deal !== 'none') void pay(stage);
  await stage.pause(answers);
  const answered = answer(stage, trade);
  await stage.pause(counts);
  if (deal === 'sold') await handOver(stage, scene);
  if (deal === 'owed') {
    for (const thing of [dream, ...wanted]) void stage.tween(thing, { alpha: thing === dream ? 0 : 1 }, 1000);
    await stage.pause(THINKS);
  }
  await answered;
}

function answer(stage: Stage<'river'>, { deal, apples }: Trade) {
  if (deal === 'none') return stage.say('soldOut');
  return deal === 'sold' ? stage.say('givesApples') : stage.say('owesApples', { apples });
}

async function pay(stage: Stage<'river'>) {
  const coin = stage.picture('coin-1', PURSE.x, PURSE.y, 56);
  await stage.glide(coin, { x: SELLER.x + 30, y: SELLER.y - 50 }, 900);
  sound('coin');
  coin.destroy();
}

/** One apple after another goes from the counter into the tray. */
async function handOver(stage: Stage<'river'>, { tray, wanted, rows, bubble, dream, crate }: Scene) {
  for (const thing of [bubble, dream, crate]) thing.destroy();
  tray.setVisible(true);
  for (const [i, apple] of wanted.entries()) {
    sound('snap');
    await stage.glide(apple, lie(TRAY, rows, i), 240);
  }
}

const HEAPS = { 1: 428, '-1': 532 };
const LOW = 494;

/** A counter for each apple. One of the wrong sign is an answer too, and goes again. */
async function cover(stage: Stage<'river'>, { deal, apples }: Trade, { tray, bubble, rows, wanted, card }: Scene) {
  const sign = deal === 'sold' ? 1 : -1;
  const area: Thing = deal === 'sold' ? tray : bubble;
  const heaps = PLUS_MINUS.map(sign => new Counter(stage, { x: HEAPS[sign], y: LOW }, 84, sign));
  const right = heaps.find(heap => heap.sign === sign)!;
  // Which of them belongs there is the question.
  for (const heap of heaps) grow(stage, heap);
  const laid: Counter[] = [];
  const layOne = async () => {
    const { thing: heap } = await stage.move({ tap: heaps, drag: heaps, to: [area] }, () => ({
      thing: right,
      to: area,
    }));
    sound('snap');
    heap.setPosition(HEAPS[heap.sign], LOW);
    const { x, y } = wanted[laid.length];
    return new Counter(stage, { x, y }, 0.6 * rows.pitch, heap.sign);
  };
  await stage.solve(
    async () => {
      for (;;) {
        const counter = await layOne();
        if (counter.sign !== sign) return { right: false, things: [counter], counter };
        laid.push(counter);
        card.words = signed(sign * laid.length);
        if (laid.length === apples) return { right: true, things: [card], counter };
      }
    },
    { giveBack: ({ counter }) => counter.destroy() },
  );
  for (const heap of heaps) heap.destroy();
  return laid;
}

/** Over the counter all can read it. */
const hang = (stage: Stage, card: Thing) =>
  stage.tween(card, { x: COUNTER.x, y: COUNTER.y - CRATE - 62, scale: 1.3 }, 350, 'Back.easeOut');

/** Four lie side by side: what is bought in the basket, and what is still to come on top of it, as wide as it is. */
const HEAPED = { sold: { pitch: 29, size: 38, share: 0.63 }, owed: { pitch: 34, size: 47, share: 0.44 } };

/** One apple after another flies to the basket, with the counter on it. */
async function takeHome(
  stage: Stage<'river'>,
  deal: keyof typeof HEAPED,
  { tray, bubble, wanted, card }: Scene,
  laid: readonly Counter[],
) {
  const { pitch, size, share } = HEAPED[deal];
  await stage.pause(300);
  for (const [i, apple] of wanted.entries()) {
    const { x, y } = spotOn({ size: wanted.length, columns: 4, pitch }, i);
    const to = { x: BASKET.x + x, y: BASKET.y - 14 + y };
    void toss(stage, apple, to, size);
    void toss(stage, laid[i], { x: to.x, y: to.y + 2 }, share * size);
    sound('snap');
    await stage.pause(110);
  }
  for (const thing of [tray, bubble]) thing.destroy();
  void hang(stage, card);
}

async function toss(stage: Stage, thing: Thing, { x, y }: Spot, size: number) {
  stage.box.bringToTop(thing);
  const scale = (thing.scale * size) / thing.getBounds().width;
  await stage.tween(thing, { x: (thing.x + x) / 2, y: 250, scale }, 220, 'Quad.easeOut');
  await stage.tween(thing, { x, y }, 260, 'Quad.easeIn');
}
