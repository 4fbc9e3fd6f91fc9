// Tests that the questions fit on the screen and have one right answer.
import { expect, test } from 'vitest';
import * as questions from '../../../src/games/bars/questions';
import { areEqual, worth } from '../../../src/maths/fraction';
import { lowestCommonMultiple } from '../../../src/maths/numbers';
import { signOf } from '../../../src/widgets/comparing/sign';
import { type Ask, drawnRuns } from '../../play/draws';

const LONGEST = { column: 6, row: 12 };

test('bars become equally long on the screen, and half of them are columns', () => {
  const { likeSums, unlikeSums, unlikeDifferences, comparisons } = questions;
  for (const run of [likeSums, unlikeSums, unlikeDifferences, comparisons].flatMap(ask => drawnRuns(ask))) {
    expect(run.filter(({ direction }) => direction === 'column')).toHaveLength(3);
    for (const { direction, pair } of run) {
      expect(lowestCommonMultiple(pair[0][1], pair[1][1])).toBeLessThanOrEqual(LONGEST[direction]);
    }
  }
});

test('differences of like fractions begin with a short column, and long bars are rows', () => {
  for (const run of drawnRuns(questions.likeDifferences)) {
    expect(run[0].direction).toBe('column');
    const columns = run.filter(({ direction }) => direction === 'column');
    expect(Math.max(...columns.map(({ pair: [[, parts]] }) => parts))).toBeLessThanOrEqual(7);
    expect(new Set(run.map(({ pair: [[, parts]] }) => parts)).size).toBe(6);
  }
});

test('exactly one sum of like fractions makes a whole, and exactly one difference is zero', () => {
  for (const { pair } of drawnRuns(questions.unlikeSums).flat()) {
    expect(worth(pair[0]) + worth(pair[1])).toBeLessThan(1);
  }
  const sums: Ask<{ pair: questions.FractionPair }>[] = [questions.likeSums, questions.pieceSums];
  for (const run of sums.flatMap(ask => drawnRuns(ask))) {
    const rest = run.map(({ pair: [[one, parts], [other]] }) => parts - one - other);
    expect(Math.min(...rest)).toBe(0);
    expect(rest.filter(parts => !parts)).toHaveLength(1);
  }
  const differences: Ask<{ pair: questions.FractionPair }>[] = [questions.likeDifferences, questions.pieceDifferences];
  for (const run of differences.flatMap(ask => drawnRuns(ask))) {
    const left = run.map(({ pair: [one, other] }) => one[0] - other[0]);
    expect(Math.min(...left)).toBe(0);
    expect(left.filter(rest => !rest)).toHaveLength(1);
  }
});

test('the signs <, = and > are right equally often', () => {
  for (const run of drawnRuns(questions.comparisons)) {
    const signs = run.map(({ pair: [one, other] }) => (areEqual(one, other) ? '=' : signOf(worth(one), worth(other))));
    expect(signs.sort()).toEqual(['<', '<', '=', '=', '>', '>']);
  }
});

test('no option comes twice, and in rows the first is not the equal one', () => {
  for (const { direction, asked, options } of drawnRuns(questions.equalPairs).flat()) {
    if (direction === 'row') expect(areEqual(options[0], asked)).toBe(false);
    expect(new Set(options.map(String)).size).toBe(options.length);
  }
});

test('all numbers are above one whole, and exactly one is two wholes', () => {
  for (const run of drawnRuns(questions.moreThanOne)) {
    const [first, ...others] = run.map(({ count, parts }) => count / parts);
    expect(first).toBeLessThan(2);
    expect(others.filter(wholes => wholes === 2)).toHaveLength(1);
    expect(Math.min(first, ...others)).toBeGreaterThan(1);
  }
});
