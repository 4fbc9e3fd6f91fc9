// Tests that the questions fit on the screen and have one right answer.
import { expect, test } from 'vitest';
import * as questions from '../../../src/games/bars/questions';
import { areEqual, worth } from '../../../src/maths/fraction';
import { lowestCommonMultiple } from '../../../src/maths/numbers';
import { signOf } from '../../../src/widgets/comparing/sign';
import { type Ask, drawnPlays } from '../../play/draws';

const LONGEST = { column: 6, row: 12 };

test('bars become equally long on the screen, and half of them are columns', () => {
  const { likeSums, unlikeSums, unlikeDifferences, comparisons } = questions;
  for (const play of [likeSums, unlikeSums, unlikeDifferences, comparisons].flatMap(ask => drawnPlays(ask))) {
    expect(play.filter(({ direction }) => direction === 'column')).toHaveLength(3);
    for (const { direction, pair } of play) {
      expect(lowestCommonMultiple(pair[0][1], pair[1][1])).toBeLessThanOrEqual(LONGEST[direction]);
    }
  }
});

test('differences of like fractions begin with a short column, and long bars are rows', () => {
  for (const play of drawnPlays(questions.likeDifferences)) {
    expect(play[0].direction).toBe('column');
    const columns = play.filter(({ direction }) => direction === 'column');
    expect(Math.max(...columns.map(({ pair: [[, parts]] }) => parts))).toBeLessThanOrEqual(7);
    expect(new Set(play.map(({ pair: [[, parts]] }) => parts)).size).toBe(6);
  }
});

test('exactly one sum of like fractions makes a whole, and exactly one difference is zero', () => {
  for (const { pair } of drawnPlays(questions.unlikeSums).flat()) {
    expect(worth(pair[0]) + worth(pair[1])).toBeLessThan(1);
  }
  const sums: Ask<{ pair: questions.FractionPair }>[] = [questions.likeSums, questions.pieceSums];
  for (const play of sums.flatMap(ask => drawnPlays(ask))) {
    const rest = play.map(({ pair: [[one, parts], [other]] }) => parts - one - other);
    expect(Math.min(...rest)).toBe(0);
    expect(rest.filter(parts => !parts)).toHaveLength(1);
  }
  const differences: Ask<{ pair: questions.FractionPair }>[] = [questions.likeDifferences, questions.pieceDifferences];
  for (const play of differences.flatMap(ask => drawnPlays(ask))) {
    const left = play.map(({ pair: [one, other] }) => one[0] - other[0]);
    expect(Math.min(...left)).toBe(0);
    expect(left.filter(rest => !rest)).toHaveLength(1);
  }
});

test('the signs <, = and > are right equally often', () => {
  for (const play of drawnPlays(questions.comparisons)) {
    const signs = play.map(({ pair: [one, other] }) => (areEqual(one, other) ? '=' : signOf(worth(one), worth(other))));
    expect(signs.sort()).toEqual(['<', '<', '=', '=', '>', '>']);
  }
});

test('no option comes twice, and in rows the first is not the equal one', () => {
  for (const { direction, asked, options } of drawnPlays(questions.equalPairs).flat()) {
    if (direction === 'row') expect(areEqual(options[0], asked)).toBe(false);
    expect(new Set(options.map(String)).size).toBe(options.length);
  }
});

test('all numbers are above one whole, and exactly one is two wholes', () => {
  for (const play of drawnPlays(questions.moreThanOne)) {
    const [first, ...others] = play.map(({ count, parts }) => count / parts);
    expect(first).toBeLessThan(2);
    expect(others.filter(wholes => wholes === 2)).toHaveLength(1);
    expect(Math.min(first, ...others)).toBeGreaterThan(1);
  }
});
