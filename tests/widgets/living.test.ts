// Things that move on a stage by themselves or for the child: friends, the balance, the crocodile, the small things of a ground.
import type * as Phaser from 'phaser';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { tilt } from '../../src/maths/tilt';
import { counted } from '../../src/widgets/amounts/counted';
import { Balance } from '../../src/widgets/comparing/balance';
import { Crocodile } from '../../src/widgets/comparing/crocodile';
import { Counter, PLUS_MINUS } from '../../src/widgets/counters/counter';
import { Friend } from '../../src/widgets/friends/friend';
import { ARMS, type FriendName } from '../../src/widgets/friends/kinds';
import { rejoice } from '../../src/widgets/stage/joy';
import { enliven } from '../../src/widgets/stage/life';
import { shake } from '../../src/widgets/stage/shake';
import { type Judge, type Spot, Stage, type Thing } from '../../src/widgets/stage/stage';
import { Child, withGames } from '../play/child';

let child: Child;
let scene: Phaser.Scene;
let stage: Stage;
let judge: Judge;

beforeEach(async () => {
  const game = await withGames([]);
  child = new Child(game);
  scene = game.scene.getScene('menu');
  judge = { answer: right => right, verdict: vi.fn(), ask() {}, say: async () => {} };
  stage = new Stage(scene, 'shared', judge);
});
afterEach(() => {
  child.leave();
  vi.restoreAllMocks();
});

/** Lets things move for some milliseconds. */
async function run(ms: number) {
  let now = Date.now();
  vi.spyOn(Date, 'now').mockImplementation(() => now);
  for (const end = now + ms; now < end; now += 16) await child.wait(16);
}

const placeOf = ({ x, y }: Spot) => ({ x: Math.round(x), y: Math.round(y) });

test.for([
  [5, 5, 0],
  [0, 0, 0],
  [999, 1000, 1],
  [1, 1000, 1],
  [3, -3, -1],
  [-5, -3, 1],
])('a balance with %i and %i leans as far as the eye can follow', ([left, right, way]) => {
  const degrees = tilt(left, right);
  expect(Math.sign(degrees)).toBe(way);
  if (way) expect(Math.abs(degrees)).toBeGreaterThan(2);
  expect(Math.abs(degrees)).toBeLessThanOrEqual(7);
});

test('a dragged weight goes back to its first place, even if the pans have moved', async () => {
  const tray = stage.part(40, 460);
  const [bag, weight] = [stage.card(480, 100), tray.card(60, 30)];
  const balance = new Balance(
    stage,
    new Map([
      [bag, 3],
      [weight, 3],
    ]),
  );
  const depths = () => [balance.left, balance.right].map(({ surface }) => surface.box.y);
  void balance.lay(bag, balance.left);
  await run(1000);
  expect(balance.sign.words).toBe('>');
  expect(depths()[0]).toBeGreaterThan(depths()[1]);
  weight.setPosition(500, -200);
  void balance.lay(weight, balance.right);
  await run(1000);
  expect(balance.sign.words).toBe('=');
  expect(depths()[0]).toBe(depths()[1]);
  void balance.giveBack(weight);
  await run(1000);
  expect(balance.sign.words).toBe('>');
  expect(weight.parentContainer).toBe(tray.box);
  expect(placeOf(weight)).toEqual({ x: 60, y: 30 });
});

test('a thing that hops again in the middle of a hop lands where it stood', async () => {
  const cards = [stage.card(100, 300), stage.card(500, 300)];
  for (let i = 0; i < 4; i++) {
    rejoice(stage, cards);
    await run(130);
  }
  await run(1000);
  expect(cards.map(({ y }) => y)).toEqual([300, 300]);
});

test.for([
  ['a free thing', { x: 480, y: 250 }, []],
  ['a card at the lower edge, between others', { x: 480, y: 500 }, [380, 580]],
  ['a thing in the corner', { x: 40, y: 90 }, []],
] as const)('the hand points to %s and covers nothing that is written', async ([, { x, y }, others]) => {
  judge.isNew = () => true;
  const cards = [x, ...others].map(x => stage.card(x, y, 'abc', { width: 70, height: 60, size: 30 }));
  stage.point(cards[0]);
  await run(1900);
  const hand = (stage.box.list as Phaser.GameObjects.Image[]).find(({ name }) => name === 'hand')!;
  const { centerX, centerY } = hand.getBounds();
  expect(centerX > 20 && centerX < 940 && centerY > 60 && centerY < 520).toBe(true);
  for (const card of cards) expect(card.getBounds().contains(centerX, centerY)).toBe(false);
});

test('a crocodile of any size shows its sign again after it has snapped', async () => {
  const crocodile = new Crocodile(stage, 480, 200, '=', 116);
  for (const sign of ['>', '<', '='] as const) {
    void crocodile.show(sign).then(() => crocodile.snap());
    await run(3000);
    expect([crocodile.scaleX, crocodile.open]).toEqual({ '<': [0.5, 1], '=': [0.5, 0], '>': [-0.5, 1] }[sign]);
  }
});

test('the buttons for counters say how many they lay, and with which sign', () => {
  const told = PLUS_MINUS.map(sign => {
    const counter = new Counter(stage, { x: 300, y: 200 }, 80, sign);
    counter.tell(3);
    return counter.list.flatMap(part => ('text' in part ? [part.text] : []));
  });
  expect(told).toEqual([['+3'], ['−3']]);
});

test('a counted thing has one ring, and none when it is taken back', () => {
  const thing = stage.disc(300, 200, 40, 0);
  const before = [...stage.box.list];
  for (let i = 0; i < 2; i++) counted(thing);
  expect(stage.box.list).toHaveLength(before.length + 1);
  counted(thing, false);
  expect(stage.box.list).toEqual(before);
});

const right = () => void stage.solve(async () => ({ right: true }));

test.each([
  ['at the right', 300, 410],
  ['at the left, if there is no room', 890, 780],
])('without a tick the star rises beside the answer, %s', async (_, x, star) => {
  const card = stage.rect(x, 200, 100, 100, 0);
  void stage.solve(async () => ({ right: true, things: [card] }));
  await run(50);
  expect(judge.verdict).toHaveBeenCalledWith(true, { x: star, y: 200 });
});

test('a friend that gets its wish gives the star, and holds its gift from then on', async () => {
  const gift = stage.picture('gift-kite', 0, 0);
  const owl = new Friend(stage, 'owl', { x: 700, y: 436 }).wish(gift);
  const { centerX, bottom } = owl.bounds;
  const star = placeOf(owl.star!);
  right();
  await run(50);
  expect(judge.verdict).toHaveBeenCalledWith(true, { x: 700, y: expect.closeTo(star.y, -0.5) });
  expect(star.y).toBeLessThan(owl.bounds.top);
  await run(1000);
  void owl.come({ x: 200, y: 500 }, 300);
  await run(1000);
  expect(owl.bounds.contains(gift.getBounds().centerX, gift.getBounds().centerY)).toBe(true);
  expect([centerX, bottom].map(Math.round)).toEqual([700, 436]);
});

test('the last movement wins, and ends the one before it', async () => {
  const card = stage.card(300, 200, 7);
  // It hops for joy while the game moves it.
  rejoice(stage, [card]);
  const ends: string[] = [];
  void stage.tween(card, { scale: 3, alpha: 0.5 }, 400).then(() => ends.push('first'));
  await run(100);
  void stage.tween(card, { x: 500, y: 300, scale: 2 }, 200).then(() => ends.push('second'));
  await run(250);
  expect(ends).toEqual(['second']);
  await run(1000);
  expect(ends).toEqual(['second', 'first']);
  expect(card).toMatchObject({ x: 500, y: 300, scale: 2, alpha: 0.5 });
});

test('every friend stands straight again after its joy, and a thing that it takes meanwhile lies straight, too', async () => {
  const kinds = Object.keys(ARMS) as FriendName[];
  for (const kind of kinds) {
    const friend = new Friend(stage, kind, { x: 480, y: 436 });
    // At its feet, where breathing moves nothing.
    const gift = stage.picture('star-won', 480, 436);
    friend.cheer();
    await run(200);
    friend.embrace([gift]);
    await run(700);
    const { rotation, tx, ty } = gift.getWorldTransformMatrix();
    expect([rotation, tx, ty].map(Math.round), kind).toEqual([0, 480, 436]);
  }
});

test('a friend that hops lands where the game has moved it in the meantime', async () => {
  const friend = new Friend(stage, 'cat', { x: 300, y: 436 });
  right();
  await run(60);
  void friend.come({ x: 600, y: 500 }, 240);
  await run(2000);
  expect([friend.bounds.centerX, friend.bounds.bottom].map(Math.round)).toEqual([600, 500]);
});

test('a friend holds on to the edge of a thing until it laughs', async () => {
  const friend = new Friend(stage, 'bear', { x: 300, y: 436 });
  const board = stage.rect(300, 380, 400, 100, 0);
  const before = stage.box.list.length;
  friend.holdOn(board);
  const paws = stage.box.list.slice(before) as Thing[];
  expect(paws.map(({ y }) => y)).toEqual([330, 330]);
  right();
  await run(50);
  expect(paws.map(({ active }) => active)).toEqual([false, false]);
});

test('the hands of a friend are on the same spots where a hint shows the game smaller', () => {
  const friend = new Friend(stage, 'bear', { x: 300, y: 436 });
  const reach = () =>
    (friend.getAll()[0] as Phaser.GameObjects.Container).list.flatMap(part => {
      const { type, x, y, height } = part as Phaser.GameObjects.Rectangle;
      return type === 'Rectangle' ? [x, y, height].map(Math.round) : [];
    });
  const spots = [200, 400].map(x => ({ x, y: 380 }));
  friend.holdOn(spots);
  const before = reach();
  expect(before).toHaveLength(6);
  stage.box.setScale(0.84).setPosition(77, 59);
  friend.holdOn(spots);
  expect(reach()).toEqual(before);
});

test('what moves by itself stays near its place, and stops when the question is over', async () => {
  const boat = enliven(stage.card(300, 200), 'bobs');
  for (let seconds = 0; seconds < 20; seconds++) {
    await run(1000);
    expect(Math.abs(boat.y - 203.5)).toBeLessThan(4);
  }
  stage.end();
  await run(50);
  expect(scene.tweens.getTweens()).toEqual([]);
});

test('a wrong thing shakes each time, and stays in its place', async () => {
  const card = stage.card(300, 200);
  const moved = vi.spyOn(card, 'setPosition');
  for (let times = 0; times < 2; times++) {
    moved.mockClear();
    shake(card);
    await run(2000);
    expect(moved).toHaveBeenCalled();
    expect(placeOf(card)).toEqual({ x: 300, y: 200 });
  }
});
