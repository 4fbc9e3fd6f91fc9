// The questions of the games on groups and arrays.
import { expect, test } from 'vitest';
import { type Before, draw, examples } from '../../../src/games/activity';
import { arrays } from '../../../src/games/groups/arrays';
import { eggs } from '../../../src/games/groups/eggs';
import { plates } from '../../../src/games/groups/plates';
import { sides } from '../../../src/games/groups/sides';
import { tanks } from '../../../src/games/groups/tanks';
import { dice, drawnRuns } from '../../play/draws';

test('no patch fills a bed alone', () => {
  for (const bed of drawnRuns(arrays('garden')).flat()) expect(bed.patches).not.toContain(bed[bed.of]);
});

test('the numbers of nests and eggs are in their range, and every size of nest comes', () => {
  const range = { each: [6, 7], times: [2, 3, 4, 5, 7, 8, 9] };
  for (const run of drawnRuns(eggs(range, 'farm'))) {
    expect(new Set(run.map(({ each }) => each))).toEqual(new Set(range.each));
    expect(run.every(({ times }) => range.times.includes(times))).toBe(true);
    expect(run[5].times).toBeGreaterThan(run[0].times);
  }
});

test('all loose things fit into one row, and no bed has as many rows as columns', () => {
  for (const random of dice()) {
    const run = draw(plates('picnic', 'by the child', 'the sum'), random, 6);
    expect(Math.max(...run.map(({ each, times }) => each * times))).toBeLessThanOrEqual(16);
    for (const { columns, rows } of draw(sides('garden', 'row'), random, 6)) {
      expect(columns).not.toBe(rows);
      expect(Math.max(columns, rows)).toBeLessThan(10);
    }
  }
});

test('no bed comes again with rows and columns exchanged, and no sum of plates comes twice', () => {
  const product = ({ each, times }: { each: number; times: number }) => each * times;
  for (const random of dice()) {
    for (const beds of [draw(sides('garden', 'row'), random, 6), draw(arrays('garden'), random, 6)]) {
      expect(new Set(beds.map(({ columns, rows }) => `${[columns, rows].sort()}`)).size).toBe(6);
    }
    for (const made of ['there', 'by the child'] as const) {
      expect(new Set(draw(plates('apples', made, 'the sum'), random, 6).map(product)).size).toBe(6);
    }
  }
});

test('no product comes again in the next level, nor with its factors exchanged', () => {
  const times = [2, 3, 4, 5, 6, 7, 8, 9];
  const before = (asked: readonly unknown[]) => asked as Before;
  for (const random of dice()) {
    const small = draw(eggs({ each: [6, 7], times }, 'farm'), random, 3);
    const large = draw(eggs({ each: [8, 9], times }, 'farm'), random, 3, before(small));
    expect(new Set([...small, ...large].map(({ each, times }) => `${[each, times].sort()}`)).size).toBe(6);

    const blocks = draw(sides('garden', 'block'), random, 4);
    const rows = draw(sides('garden', 'row'), random, 5, before(blocks));
    expect(new Set([...blocks, ...rows].map(({ columns, rows }) => `${[columns, rows].sort()}`)).size).toBe(9);

    const counted = draw(plates('picnic', 'there', 'the sum', 2), random, 5);
    const laid = draw(plates('apples', 'by the child', 'the sum'), random, 4, before(counted));
    expect(new Set([...counted, ...laid].map(({ each, times }) => each * times)).size).toBe(9);
  }
});

test('three numbers of fish have no rest, and three more have one', () => {
  for (const random of dice()) {
    const fish = draw(tanks('lake', 'rest last'), random, 6).map(({ fish }) => fish);
    expect(fish.slice(0, 3).sort()).toEqual([3, 6, 9]);
    expect(fish.slice(3).sort((a, b) => a - b)).toEqual([5, 8, 10]);
  }
});

test('an example repeats an earlier question when all others are still to come', () => {
  for (const random of dice(100)) {
    const lake = tanks('lake', 'mixed');
    const run = draw(lake, random, 6);
    for (const place of [3, 4, 5]) {
      const over = run.slice(0, place).map(({ fish }) => fish);
      for (const { fish } of examples(lake, random, run, place, 3)) expect(over).toContain(fish);
    }
  }
});
