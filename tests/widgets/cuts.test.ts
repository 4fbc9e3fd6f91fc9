// Wholes that are cut into shares: each part has its share of the area, and its middle lies inside of it.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import { areaOf, boxOf, centroidOf, cut, equal, largestCircle, slice, type WholeShape } from '../../src/maths/polygons';

const WHOLES: WholeShape[] = [
  'circle',
  'oval',
  'triangle',
  'hexagon',
  'octagon',
  'star',
  'window',
  'square',
  'rectangle',
  'bar',
];
const SHARES = [[1], equal(2), equal(3), equal(4), equal(5), equal(8), equal(12), [1, 2, 3], [3, 1, 1, 3]];
const sum = (numbers: readonly number[]) => numbers.reduce((all, number) => all + number, 0);

test.for(WHOLES)('a %s is cut into the right shares', whole => {
  const [all] = cut(whole, 100);
  const { x, y, width, height } = boxOf(all);
  expect([x, y, Math.max(width, height)].map(Math.round)).toEqual([0, 0, 100]);
  for (const shares of SHARES) {
    const parts = cut(whole, 100, shares);
    for (const [i, part] of parts.entries()) {
      expect(areaOf(part) / areaOf(all)).toBeCloseTo(shares[i] / sum(shares), 6);
      const middle = centroidOf(part);
      const polygon = new Phaser.Geom.Polygon([...part]);
      for (const { x, y } of [middle, largestCircle(part)])
        expect(Phaser.Geom.Polygon.Contains(polygon, x, y)).toBe(true);
      // A loose piece has the same shape as in the whole.
      const loose = centroidOf(slice(whole, 100, shares[i] / sum(shares), sum(shares.slice(0, i)) / sum(shares)));
      expect(Math.hypot(loose.x - middle.x, loose.y - middle.y)).toBeLessThan(0.01);
    }
  }
});
