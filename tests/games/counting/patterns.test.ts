// Things to count lie apart from each other and in their box, in the right number.
import { expect, test } from 'vitest';
import { lay, PATTERNS } from '../../../src/games/counting/patterns';

test.each(PATTERNS)('%s: up to nine things lie apart from each other and in their box', pattern => {
  for (let count = 1; count <= 9; count++) {
    const { size, spots } = lay(pattern, count);
    expect(spots).toHaveLength(count);
    for (const [i, one] of spots.entries()) {
      expect(Math.abs(one.x) + size / 2).toBeLessThanOrEqual(152);
      expect(Math.abs(one.y) + size / 2).toBeLessThanOrEqual(126);
      for (const other of spots.slice(i + 1)) {
        expect(Math.hypot(one.x - other.x, one.y - other.y)).toBeGreaterThan(size * 0.95);
      }
    }
  }
});
