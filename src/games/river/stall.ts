// The fruit stall: apples that were sold are plus, apples that are still owed are minus, and no apples are zero.
import { signed } from '../../maths/signed';
import { NumberPad } from '../../widgets/answers/pad';
import { Counter, PLUS_MINUS } from '../../widgets/counters/counter';
import { linesIn, spotIn, spotOn } from '../../widgets/counters/places';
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
  /** The number of apples that the customer wants. */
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

/** The monkey that sells the fruit sits on the counter. */
const SELLER = { x: 128, y: 318 };
const CUSTOMER = { x: 824, y: 530, size: 270 };
/** The customer when there is no fruit: above the number pad, without a basket. */
const EMPTY_HANDED = { x: 824, y: SCREEN.pad, size: 235 };
/** The place where the customer holds its coin. */
const PURSE = { x: 770, y: 440 };
/** The basket into which the apples go. */
const BASKET = { x: 668, y: 462 };
/** The middle of the counter's upper edge. */
const COUNTER = { x: 480, y: 313 };
/** The height of the crate with the apples on the counter, in pixels. */
const CRATE = 48;
const BUBBLE = { x: 790, y: 186 };
/** The tray, which replaces the crate. */
const TRAY = { x: 480, y: 234 };
const CARD = { x: 570, y: 360 };
/** The room for apples in the tray, and between the round ends of the bubble. */
const ROOM = { width: 236, height: 118 };

/** Returns the layout of the apples: rows of four, as large as fits. */
const rowsOf = (apples: number) => linesIn(ROOM, Math.min(apples, 4), Math.ceil(apples / 4), 96);

export const stall: Activity<'river', Trade> = {
  family: 'river',
  questions: trades,
  teaches: [({ deal }) => deal === 'sold', ({ deal }) => deal === 'owed'],

  async play(stage, trade) {
    const scene = layStall(stage, trade);
    await tell(stage, trade, scene);
    scene.card.setAlpha(1).words = '';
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
  stage.still();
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
  // The tray is hidden until the story needs it.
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
    const { x, y } = isSold ? onCounter(i) : spotIn(rows, i, BUBBLE);
    return stage.picture(isSold ? 'apple' : 'no-apple', x, y, 0.94 * rows.pitch).setAlpha(isSold ? 1 : 0);
  });
  // The pale card tells from the start that a number is asked for.
  const card = stage.card(CARD.x, CARD.y, '?', { width: 124, height: 96, size: 60 }).setAlpha(0.7);
  return { tray, bubble, dream: dream.box, crate, rows, wanted, card };
}
type Scene = ReturnType<typeof layStall>;

/**
 * The pauses of the story in milliseconds: until the customer asks, until it pays, until the seller answers, and until the
 * child can count.
 */
const PACE = { sold: [1000, 1000, 3000, 2000], owed: [1000, 3000, 1000, 3000], none: [0, 0, 3500, 4000] };
/** How long the customer thinks of the apples that it did not get, in milliseconds. */
const THINKS = 2000;

/** Tells what happens at the stall, up to the end of the seller's answer. */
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

/** Moves one apple after another from the counter into the tray. */
async function handOver(stage: Stage<'river'>, { tray, wanted, rows, bubble, dream, crate }: Scene) {
  for (const thing of [bubble, dream, crate]) thing.destroy();
  tray.setVisible(true);
  for (const [i, apple] of wanted.entries()) {
    sound('snap');
    await stage.glide(apple, spotIn(rows, i, TRAY), 240);
  }
}

const HEAPS = { 1: 428, '-1': 532 };
const LOW = 494;

/** Lets the child lay a counter on each apple. One with the wrong sign is a wrong answer, and is taken away again. */
async function cover(stage: Stage<'river'>, { deal, apples }: Trade, { tray, bubble, rows, wanted, card }: Scene) {
  const sign = deal === 'sold' ? 1 : -1;
  const area: Thing = deal === 'sold' ? tray : bubble;
  const heaps = PLUS_MINUS.map(sign => new Counter(stage, { x: HEAPS[sign], y: LOW }, 84, sign));
  const right = heaps.find(heap => heap.sign === sign)!;
  // Both heaps grow for a moment, since the child has to choose between them.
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

/** Moves the card with the answer above the stall's counter, where it is easy to read. */
const hang = (stage: Stage, card: Thing) =>
  stage.tween(card, { x: COUNTER.x, y: COUNTER.y - CRATE - 62, scale: 1.3 }, 350, 'Back.easeOut');

/**
 * The layout of the apples in rows of four: those that were bought in the basket, and those that are owed on top of it. `share`
 * is the size of a counter on its apple.
 */
const HEAPED = { sold: { pitch: 29, size: 38, share: 0.63 }, owed: { pitch: 34, size: 47, share: 0.44 } };

/** Lets one apple after another fly to the basket, with the counter on it. */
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
