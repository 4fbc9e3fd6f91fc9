// Tests that each question on ratios can be answered within the game's limits.
import { expect, test } from 'vitest';
import { sharesIn, sharesOf } from '../../../src/games/ratio/cakes';
import { rowsOfTables } from '../../../src/games/ratio/table';
import { drawnRuns } from '../../play/draws';

test('the first three cakes are enough for one round of sharing, the others for several', () => {
  for (const run of drawnRuns(sharesIn)) {
    const rounds = run.map(share => sharesOf(share).rounds);
    expect(rounds.slice(0, 3)).toEqual([1, 1, 1]);
    expect(Math.min(...rounds.slice(3))).toBeGreaterThan(1);
  }
});

test('no number in a ratio table is above sixteen', () => {
  for (const { ratio, times } of drawnRuns(rowsOfTables).flat()) {
    expect(times).toBeGreaterThan(1);
    expect(Math.max(...ratio) * times).toBeLessThanOrEqual(16);
  }
});
