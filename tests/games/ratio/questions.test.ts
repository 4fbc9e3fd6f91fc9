// What the games on ratios ask can be answered, and has one right answer.
import { expect, test } from 'vitest';
import { shares, sharesOf } from '../../../src/games/ratio/cakes';
import { photoCopies, photoSides, sameShape } from '../../../src/games/ratio/photos';
import { rowsOfTables } from '../../../src/games/ratio/table';
import { drawnPlays } from '../../play/draws';

test('a cake is shared once in the first half, then several times', () => {
  for (const play of drawnPlays(shares)) {
    const rounds = play.map(share => sharesOf(share).rounds);
    expect(rounds.slice(0, 3)).toEqual([1, 1, 1]);
    expect(Math.min(...rounds.slice(3))).toBeGreaterThan(1);
  }
});

test('no ratio table grows beyond sixteen', () => {
  for (const { ratio, times } of drawnPlays(rowsOfTables).flat()) {
    expect(times).toBeGreaterThan(1);
    expect(Math.max(...ratio) * times).toBeLessThanOrEqual(16);
  }
});

test('one copy keeps the shape of its photo, and one ratio is that of the sides', () => {
  for (const { size, copies } of drawnPlays(photoCopies, 4).flat()) {
    expect(copies.map(copy => sameShape(copy, size))).toEqual([true, false, false]);
  }
  for (const { size, asked, ratios } of drawnPlays(photoSides, 2).flat()) {
    const sides = asked === 'x : y' ? size : ([size[1], size[0]] as const);
    expect(ratios.map(ratio => sameShape(ratio, sides))).toEqual([true, false, false]);
  }
});
