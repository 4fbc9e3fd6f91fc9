// The games on ways ask only for ways that exist.
import { expect, test } from 'vitest';
import { carried, goalOf, LADDERS, onBoard, SNAKES, START, walk } from '../../../src/games/ways/board';
import { MIDDLE, rooms, wayTo } from '../../../src/games/ways/room';
import { dice, drawnRuns } from '../../play/draws';

test('every walk stays on the board and begins where the last one ended', () => {
  for (const random of dice()) {
    let start = START;
    for (const [i, task] of walk(random, 6).entries()) {
      expect([task.start, task.opens]).toEqual([start, i === 0]);
      expect(onBoard(goalOf(task))).toBe(true);
      start = carried(goalOf(task)) ?? goalOf(task);
    }
  }
});

test('snakes lead down, ladders lead up, and neither ends where another begins', () => {
  expect(SNAKES.every(({ from, to }) => to.row > from.row)).toBe(true);
  expect(LADDERS.every(({ from, to }) => to.row < from.row)).toBe(true);
  const all = [...SNAKES, ...LADDERS];
  expect(all.filter(({ to }) => carried(to))).toEqual([]);
  expect(new Set(all.flatMap(({ from, to }) => [from, to]).map(cell => JSON.stringify(cell))).size).toBe(22);
});

test('the robot first has one step to go, then two, then three, and touches no other thing', () => {
  for (const played of drawnRuns(rooms)) {
    expect(played.map(room => wayTo(room, MIDDLE)!.length)).toEqual([1, 1, 2, 2, 3, 3]);
    for (const room of played) {
      const way = wayTo(room, MIDDLE)!.map(cell => JSON.stringify(cell));
      expect(room.things.filter(({ at }) => way.includes(JSON.stringify(at)))).toHaveLength(1);
    }
  }
});
