// Tests that each question on ratios has exactly one right answer.
import { expect, test } from 'vitest';
import { shares, sharesOf } from '../../../src/games/ratio/cakes';
import { photoCopies, photoSides, sameShape } from '../../../src/games/ratio/photos';
import { rowsOfTables } from '../../../src/games/ratio/table';
import { drawnPlays } from '../../play/draws';

test('the first three cakes are enough for one round of sharing, the others for several', () => {
  for (const play of drawnPlays(shares)) {
    const rounds = play.map(share => sharesOf(share).rounds);
    expect(rounds.slice(0, 3)).toEqual([1, 1, 1]);
    expect(Math.min(...rounds.slice(3))).toBeGreaterThan(1);
  }
});

test('no number in a ratio table is above sixteen', () => {
  for (const { ratio, times } of drawnPlays(rowsOfTables).flat()) {
    expect(times).toBeGreaterThan(1);
    expect(Math.max(...ratio) * times).toBeLessThanOrEqual(16);
  }
});

test('exactly one copy has the shape of its photo, and exactly one ratio fits the sides', () => {
  for (const { size, copies } of drawnPlays(photoCopies, 4).flat()) {
    expect(copies.map(copy => sameShape(copy, size))).toEqual([true, false, false]);
  }
  for (const { size, asked, ratios } of drawnPlays(photoSides, 2).flat()) {
    const sides = asked === 'x : y' ? size : ([size[1], size[0]] as const);
    expect(ratios.map(ratio => sameShape(ratio, sides))).toEqual([true, false, false]);
  }
});
