// The fruit stall: apples that were sold are plus, apples that are still owed are minus, and no fruit is zero.
import { rejoice } from '../../widgets/joy';
import { NumberPad } from '../../widgets/pad';
import { signed } from '../../widgets/signed';
import { play } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import type { Activity } from '../activity';
import { type Random, shuffle } from '../chance';
import { Counter, SIGNS } from '../integers/counters';

const DEALS = ['sold', 'none', 'owed', 'sold', 'owed', 'sold'] as const;

interface Trade {
  deal: (typeof DEALS)[number];
  /** How many apples the child wants. */
  apples: number;
  child: 'boy' | 'girl';
}

export const trades = (random: Random, rounds: number): Trade[] => {
  const apples = shuffle([1, 2, 3, 4, 5, 6, 7, 8], random);
  return shuffle([...DEALS], random)
    .slice(0, rounds)
    .map((deal, i) => ({ deal, apples: apples[i], child: random.pick(['boy', 'girl'] as const) }));
};

const SELLER = { x: 140, y: 232 };
const CHILD = { x: 728, y: 330 };
/** What the child wants, and what it was given. */
const BUBBLE = { x: 500, y: 186 };
const TRAY = { x: 330, y: 372 };
const CARD = { x: 570, y: 372 };
const APPLE = 64;

/** Apples lie in two rows of four. */
const inRows = ({ x, y }: Spot, index: number): Spot => ({
  x: x + APPLE * ((index % 4) - 1.5),
  y: y + APPLE * (Math.floor(index / 4) - 0.5),
});

export const stall: Activity<'river', Trade> = {
  family: 'river',
  questions: trades,

  async play(stage, trade) {
    const scene = layStall(stage, trade);
    await tell(stage, trade, scene);
    if (trade.deal === 'none') {
      stage.ask('noApples');
      const pad = new NumberPad(stage, [scene.card], { signs: '-+', most: 2 });
      await stage.solve(() => pad.typed(0));
    } else {
      stage.ask('countApples');
      const laid = await cover(stage, trade, scene);
      for (const counter of laid) counter.wake();
      rejoice(stage, laid);
    }
    scene.card.mood = 'right';
  },
};

function layStall(stage: Stage<'river'>, { apples, child }: Trade) {
  stage.ground('market');
  stage.picture('seller', SELLER.x, SELLER.y);
  stage.picture(child, CHILD.x, CHILD.y);
  const tray = stage.picture('fruit-tray', TRAY.x, TRAY.y);
  const bubble = stage.picture('bubble', BUBBLE.x, BUBBLE.y);
  const wanted = Array.from({ length: apples }, (_, i) => {
    const { x, y } = inRows(BUBBLE, i);
    return stage.picture('apple', x, y, 56);
  });
  return { tray, bubble, wanted, card: stage.card(CARD.x, CARD.y, '', { width: 124, height: 96, size: 60 }) };
}
type Scene = ReturnType<typeof layStall>;

/** What happens at the stall. Each voice has its time; nothing waits for one. */
async function tell(stage: Stage<'river'>, { deal, apples }: Trade, { bubble, wanted }: Scene) {
  await stage.pause(1000);
  void stage.say('wantApples', { apples });
  await stage.pause(2500);
  if (deal === 'none') {
    void stage.say('soldOut');
    for (const apple of wanted) void stage.tween(apple, { alpha: 0 }, 1200);
    await stage.tween(bubble, { alpha: 0 }, 1200);
    return stage.pause(1800);
  }
  const coin = stage.picture('coin-1', CHILD.x - 40, CHILD.y, 56);
  await stage.glide(coin, { x: SELLER.x + 30, y: SELLER.y + 50 }, 900);
  play('coin');
  coin.destroy();
  if (deal === 'owed') {
    void stage.say('owesApples', { apples });
    for (const apple of wanted) void stage.tween(apple, { alpha: 0.35 }, 1200);
    return stage.pause(3500);
  }
  void stage.say('givesApples');
  void stage.tween(bubble, { alpha: 0 }, 600);
  for (const [i, apple] of wanted.entries()) {
    apple.setPosition(SELLER.x + 60, SELLER.y + 60);
    play('snap');
    await stage.glide(apple, inRows(TRAY, i), 240);
  }
  await stage.pause(1200);
}

const HEAPS = { 1: 428, '-1': 532 };
const LOW = 494;

/** A counter for each apple. One of the wrong sign is an answer too, and goes again. */
async function cover(stage: Stage<'river'>, { deal, apples }: Trade, { tray, bubble, wanted, card }: Scene) {
  const sign = deal === 'sold' ? 1 : -1;
  const area: Thing = deal === 'sold' ? tray : bubble;
  const heaps = SIGNS.map(sign => new Counter(stage, { x: HEAPS[sign], y: LOW }, 84, sign));
  const right = heaps.find(heap => heap.sign === sign)!;
  const hand = stage.point(right);
  const laid: Counter[] = [];
  const layOne = async () => {
    const { thing: heap } = await stage.move({ tap: heaps, drag: heaps, to: [area] }, () => ({
      thing: right,
      to: area,
    }));
    hand.done();
    play('snap');
    heap.setPosition(HEAPS[heap.sign], LOW);
    const { x, y } = wanted[laid.length];
    return new Counter(stage, { x, y }, 48, heap.sign);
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
