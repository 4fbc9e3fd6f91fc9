// What a child can do with the pieces of a puzzle besides answering right.
import { expect, test, vi } from 'vitest';
import { Stage } from '../../../src/widgets/stage/stage';
import { middle } from '../../../src/widgets/stage/thing';
import { child, open, ready, reports, untilReported } from '../../play/atPlay';

test('a tap turns a piece in its place, and a piece that is taken off the mat goes home', async () => {
  await open('sg17_1_4level1');
  const piece = child.named('red piece');
  const home = middle(piece);
  const { angle } = piece as unknown as { angle: number };
  await child.drag(piece, { x: 280, y: 300 });
  await child.wait(400);
  const laid = middle(piece);
  expect(laid.x).toBeLessThan(560);
  await child.tap(piece);
  await child.wait(600);
  expect(Math.abs((piece as unknown as { angle: number }).angle - angle) % 180).toBeCloseTo(90);
  await child.drag(piece, { x: 760, y: 300 });
  await child.wait(800);
  expect(middle(piece).x).toBeGreaterThan(560);
  expect(Math.hypot(middle(piece).x - home.x, middle(piece).y - home.y)).toBeLessThan(90);
});

test('the tick works once all pieces are on the mat; a wrong figure stays and counts as a try', async () => {
  await open('sg17_1_4level1');
  const names = ['blue', 'pink', 'green', 'yellow', 'violet', 'orange', 'red'].map(coat => `${coat} piece`);
  const tick = child.named('tick');
  for (const [i, name] of names.entries()) {
    expect(child.touchable()).not.toContain(tick);
    await child.drag(child.named(name), { x: 130 + (i % 3) * 150, y: 120 + Math.floor(i / 3) * 150 });
    await child.wait(500);
  }
  const places = names.map(name => middle(child.named(name)));
  await child.tap(tick);
  await child.wait(3000);
  expect(reports).toEqual([]);
  expect(names.map(name => middle(child.named(name)))).toEqual(places);
  await untilReported();
  expect(reports[0].tries).toBe(2);
});

test('a block that would stick out of the region goes home', async () => {
  await open('sg14_1_3level1');
  const block = child.named('blue piece');
  const home = middle(block);
  await child.drag(block, { x: 60, y: 110 });
  await child.wait(600);
  expect(middle(block)).toEqual(home);
});

test('a piece that is taken back turns as it was in the tray', async () => {
  await open('sg12_1_3level1');
  for (const coat of ['blue', 'pink', 'green', 'yellow', 'violet', 'orange', 'red']) {
    await ready();
    const piece = child.named(`${coat} piece`) as Phaser.GameObjects.Polygon;
    const { x, y, angle } = piece;
    await child.drag(piece, { x: 280, y: 300 });
    await ready();
    await child.drag(piece, { x: 760, y: 300 });
    await ready();
    expect([piece.x, piece.y, piece.angle].map(Math.round)).toEqual([x, y, angle].map(Math.round));
  }
});

test('the hand shows the place of the missing shape', async () => {
  const moves = vi.spyOn(Stage.prototype, 'tween');
  await open('sg11_1_3level1', '1');
  const { x, y } = child.named('its place');
  expect(moves.mock.lastCall![1]).toEqual({ x, y });
});
