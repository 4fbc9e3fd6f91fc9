// What the games on factors ask can be answered, and has one right answer.
import { expect, test } from 'vitest';
import { grids, productsOf } from '../../../src/games/factors/grid';
import {
  candidates,
  mixes,
  type Parity,
  parities,
  primes,
  rides,
  trainPairs,
  trials,
  twoNumbers,
  yards,
} from '../../../src/games/factors/questions';
import { highestCommonFactor, isFactor, isPrime, lowestCommonMultiple } from '../../../src/maths/numbers';
import { equationOf, inLines } from '../../../src/widgets/amounts/inLines';
import { drawnRuns } from '../../play/draws';

test('things lie in full lines, and what is left over is named', () => {
  expect(inLines(94, 8)).toEqual({ length: 8, full: 11, rest: 6 });
  expect(equationOf(94, 8)).toBe('94 = 8 × 11 + 6');
  expect(equationOf(35, 5)).toBe('35 = 5 × 7');
  expect([2, 9, 23, 27, 31, 32].filter(isPrime)).toEqual([2, 23, 31]);
  expect([
    highestCommonFactor(12, 18),
    highestCommonFactor(9, 4),
    lowestCommonMultiple(6, 9),
    lowestCommonMultiple(3, 6),
  ]).toEqual([6, 1, 18, 6]);
});

test('a tray of sixteen lines has room for every number that is tried', () => {
  for (const { things, length } of drawnRuns(trials, 3).flat()) {
    expect(length).toBeGreaterThan(1);
    expect(things).toBeGreaterThan(length);
    expect(things / length).toBeLessThanOrEqual(16);
  }
  for (const { things, lengths } of drawnRuns(candidates, 3).flat()) {
    expect(new Set(lengths).size).toBe(4);
    expect(lengths.filter(length => isFactor(length, things)).length).toBeGreaterThanOrEqual(2);
    for (const length of lengths) expect(things / length).toBeLessThanOrEqual(16);
  }
});

test('a number is composite when one of its lengths fits, and else prime', () => {
  for (const { things, lengths } of drawnRuns(primes).flat()) {
    expect(lengths.some(length => isFactor(length, things))).toBe(!isPrime(things));
  }
});

test('yes and no are right about equally often', () => {
  const isRight = ({ things, asked }: Parity) => (things % 2 ? 'odd' : 'even') === asked;
  for (const run of drawnRuns(parities, 3)) {
    expect([1, 2]).toContain(run.filter(isRight).length);
    expect([1, 2]).toContain(run.filter(({ things }) => things % 2).length);
  }
  for (const run of drawnRuns(primes)) {
    expect(run.filter(({ things, asked }) => isPrime(things) === (asked === 'prime'))).toHaveLength(3);
  }
});

test('there is always something to mark and something to leave', () => {
  for (const { numbers, asked } of drawnRuns(mixes, 3).flat()) {
    const count = numbers.filter(number => (number % 2 ? 'odd' : 'even') === asked).length;
    expect(count).toBeGreaterThan(0);
    expect(count).toBeLessThan(4);
  }
  for (const { number, windows } of drawnRuns(yards, 3).flat()) {
    expect(new Set(windows).size).toBe(4);
    const count = windows.filter(length => isFactor(length, number)).length;
    expect(count).toBeGreaterThan(0);
    expect(count).toBeLessThan(4);
  }
  for (const run of drawnRuns(rides, 3)) {
    const ends = run.filter(({ number, windows }) => isFactor(windows, number)).length;
    expect(ends === 1 || ends === 2).toBe(true);
  }
});

test('common factors are among the lengths, common multiples have two digits', () => {
  for (const { numbers, lengths } of drawnRuns(twoNumbers).flat()) {
    expect(lengths.find(length => numbers.every(number => isFactor(length, number)))).toBe(
      highestCommonFactor(...numbers),
    );
    expect(highestCommonFactor(...numbers)).toBeLessThan(10);
  }
  for (const pair of drawnRuns(trainPairs).flat()) {
    expect(pair[0]).not.toBe(pair[1]);
    expect(lowestCommonMultiple(...pair)).toBeLessThanOrEqual(36);
  }
});

test('the nine products of a puzzle are different', () => {
  for (const question of drawnRuns(grids).flat()) expect(new Set(productsOf(question)).size).toBe(9);
});
