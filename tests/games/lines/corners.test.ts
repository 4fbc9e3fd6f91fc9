// The pairs of angles at crossing lines, and which kinds each map has.
import { describe, expect, test } from 'vitest';
import { type AnglePair, cornersAt, pairsOf } from '../../../src/games/lines/corners';
import { MAPS, PAIRS } from '../../../src/games/lines/maps';
import { pairsOn } from '../../../src/games/lines/oneSpot';

describe('among eight angles at two parallel lines', () => {
  const corners = cornersAt(
    [
      { x: 0, y: 0 },
      { x: 0, y: 100 },
    ],
    [20, 90, 200, 270],
  );
  const counts: [AnglePair, number][] = [
    ['adjacent', 8],
    ['linear', 8],
    ['opposite', 4],
    ['interior', 6],
    ['exterior', 6],
    ['corresponding', 4],
    ['alternateInterior', 2],
    ['alternateExterior', 2],
    ['sameSide', 2],
  ];
  test.each(counts)('%s: %i pairs', (pair, count) => expect(pairsOf(pair, corners)).toHaveLength(count));

  test('corresponding angles open to the same side', () => {
    for (const [one, other] of pairsOf('corresponding', corners)) expect(other.first).toBe(one.first);
  });
});

test('each map has the expected kinds of pairs', () => {
  const usual = [1, 2, 3, 6, 7, 9];
  const others: Record<number, number[]> = { 6: [1, 6, 7, 8, 9], 8: [1, 2, 4, 6, 7, 9], 10: [1, 2, 5, 6, 7, 8, 9] };
  const kinds = MAPS.map(map => pairsOn(map).map(pair => PAIRS.indexOf(pair) + 1));
  expect(kinds).toEqual(MAPS.map((_, i) => others[i + 1] ?? usual));
});
