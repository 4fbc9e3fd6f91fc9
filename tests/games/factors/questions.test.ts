// What the games on factors, ratios and powers ask can be answered, and has one right answer.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import type { Random } from '../../../src/games/chance';
import { grids, productsOf } from '../../../src/games/factors/grid';
import {
  candidates,
  mixes,
  primes,
  rides,
  trainPairs,
  trials,
  twoNumbers,
  yards,
} from '../../../src/games/factors/questions';
import { KINDS, kindOf, places, RATIONALS, sortings } from '../../../src/games/powers/rational';
import { shares, sharesOf } from '../../../src/games/ratio/cakes';
import { photoCopies, photoSides, sameShape } from '../../../src/games/ratio/photos';
import { rowsOfTables } from '../../../src/games/ratio/table';
import { highestFactor, isFactor, isPrime, lowestMultiple } from '../../../src/maths/numbers';
import { inLines, written } from '../../../src/widgets/inLines';

/** The questions of many plays. */
const many = <Question>(questions: (random: Random, rounds: number) => Question[], rounds = 6) =>
  Array.from({ length: 300 }, (_, seed) => questions(new Phaser.Math.RandomDataGenerator([String(seed)]), rounds));

test('things lie in full lines, and what is left over is named', () => {
  expect(inLines(94, 8)).toEqual({ length: 8, full: 11, rest: 6 });
  expect(written(94, 8)).toBe('94 = 8 × 11 + 6');
  expect(written(35, 5)).toBe('35 = 5 × 7');
  expect([2, 9, 23, 27, 31, 32].filter(isPrime)).toEqual([2, 23, 31]);
  expect([highestFactor(12, 18), highestFactor(9, 4), lowestMultiple(6, 9), lowestMultiple(3, 6)]).toEqual([
    6, 1, 18, 6,
  ]);
});

test('a tray of sixteen lines has room for every number that is tried', () => {
  for (const { things, length } of many(trials, 3).flat()) {
    expect(length).toBeGreaterThan(1);
    expect(things).toBeGreaterThan(length);
    expect(things / length).toBeLessThanOrEqual(16);
  }
  for (const { things, lengths } of many(candidates, 3).flat()) {
    expect(new Set(lengths).size).toBe(4);
    expect(lengths.filter(length => isFactor(length, things)).length).toBeGreaterThanOrEqual(2);
    for (const length of lengths) expect(things / length).toBeLessThanOrEqual(16);
  }
});

test('a number is composite when one of its lengths fits, and else prime', () => {
  for (const { things, lengths } of many(primes).flat()) {
    expect(lengths.some(length => isFactor(length, things))).toBe(!isPrime(things));
  }
});

test('something is to be marked, and something is not', () => {
  for (const { numbers, asked } of many(mixes, 3).flat()) {
    const count = numbers.filter(number => (number % 2 ? 'odd' : 'even') === asked).length;
    expect(count).toBeGreaterThan(0);
    expect(count).toBeLessThan(4);
  }
  for (const { number, windows } of many(yards, 3).flat()) {
    expect(new Set(windows).size).toBe(4);
    const count = windows.filter(length => isFactor(length, number)).length;
    expect(count).toBeGreaterThan(0);
    expect(count).toBeLessThan(4);
  }
  for (const play of many(rides, 3)) {
    const ends = play.filter(({ number, windows }) => isFactor(windows, number)).length;
    expect(ends === 1 || ends === 2).toBe(true);
  }
});

test('common factors are among the lengths, common multiples have two digits', () => {
  for (const { numbers, lengths } of many(twoNumbers).flat()) {
    expect(lengths.find(length => numbers.every(number => isFactor(length, number)))).toBe(highestFactor(...numbers));
    expect(highestFactor(...numbers)).toBeLessThan(10);
  }
  for (const pair of many(trainPairs).flat()) {
    expect(pair[0]).not.toBe(pair[1]);
    expect(lowestMultiple(...pair)).toBeLessThanOrEqual(36);
  }
});

test('the nine products of a puzzle are different', () => {
  for (const question of many(grids).flat()) expect(new Set(productsOf(question)).size).toBe(9);
});

test('a cake is shared once in the first half, then several times', () => {
  for (const play of many(shares)) {
    const rounds = play.map(share => sharesOf(share).rounds);
    expect(rounds.slice(0, 3)).toEqual([1, 1, 1]);
    expect(Math.min(...rounds.slice(3))).toBeGreaterThan(1);
  }
});

test('no ratio table grows beyond sixteen', () => {
  for (const { ratio, times } of many(rowsOfTables).flat()) {
    expect(times).toBeGreaterThan(1);
    expect(Math.max(...ratio) * times).toBeLessThanOrEqual(16);
  }
});

test('one copy keeps the shape of its photo, and one ratio is that of the sides', () => {
  for (const { size, copies } of many(photoCopies, 4).flat()) {
    expect(copies.map(copy => sameShape(copy, size))).toEqual([true, false, false]);
  }
  for (const { size, asked, ratios } of many(photoSides, 2).flat()) {
    const sides = asked === 'x : y' ? size : ([size[1], size[0]] as const);
    expect(ratios.map(ratio => sameShape(ratio, sides))).toEqual([true, false, false]);
  }
});

test('each number belongs to the smallest kind that holds it', () => {
  const kinds = [
    { over: 6, under: 3 },
    { over: 0, under: 2 },
    { over: -3, under: 3 },
    { over: -5, under: 2 },
  ].map(kindOf);
  expect(kinds).toEqual(KINDS);
  for (const number of [...many(places, 3), ...many(sortings, 3)].flat()) {
    expect(RATIONALS).toContainEqual({ over: number.over, under: number.under });
  }
});
