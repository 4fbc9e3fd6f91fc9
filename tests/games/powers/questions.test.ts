// Tests of the questions on rational numbers.
import { expect, test } from 'vitest';
import { KINDS, kindOf, places, RATIONALS, sortings } from '../../../src/games/powers/rational';
import { drawnRuns } from '../../play/draws';

test('each number belongs to the smallest kind that includes it', () => {
  const kinds = [
    { over: 6, under: 3 },
    { over: 0, under: 2 },
    { over: -3, under: 3 },
    { over: -5, under: 2 },
  ].map(kindOf);
  expect(kinds).toEqual(KINDS);
  for (const number of [...drawnRuns(places, 3), ...drawnRuns(sortings, 3)].flat()) {
    expect(RATIONALS).toContainEqual({ over: number.over, under: number.under });
  }
});
