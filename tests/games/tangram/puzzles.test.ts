// Every puzzle can be solved: its pieces fill it, and none lies on another.
import { expect, test } from 'vitest';
import { FIGURES, type FigureName, piecesOf, squareFor } from '../../../src/games/tangram/figures';
import { bitsOf, type Laid, placeOf } from '../../../src/games/tangram/grid';
import { blocksOf, pack, REGIONS, type RegionName } from '../../../src/games/tangram/regions';
import { centroidOf } from '../../../src/maths/polygons';

const kinds = (pieces: readonly Laid[]) => pieces.map(({ form }) => form.kind).sort();
/** Returns the number of bits that pieces cover, four for each square of the grid. */
const bits = (pieces: readonly Laid[]) => pieces.reduce((sum, piece) => sum + bitsOf(piece).size, 0);

test.for(Object.keys(FIGURES) as FigureName[])('the seven pieces of the square make the %s', name => {
  const pieces = piecesOf(name);
  const square = squareFor(pieces);
  expect(kinds(pieces)).toEqual(kinds(square));
  for (const laid of [pieces, square]) expect([laid.length, bits(laid), bitsOf(...laid).size]).toEqual([7, 64, 64]);
});

test('no two figures are alike', () => {
  const looks = (Object.keys(FIGURES) as FigureName[]).map(name => [...bitsOf(...piecesOf(name))].sort().join());
  expect(new Set(looks).size).toBe(looks.length);
});

test.for(Object.keys(REGIONS) as RegionName[])(
  'the blocks fill the %s, and a finger holds each by its middle',
  name => {
    const cells = REGIONS[name].flatMap((row, y) => [...row].flatMap((cell, x) => (cell === '.' ? [] : [{ x, y }])));
    const blocks = blocksOf(name);
    expect(bits(blocks)).toBe(4 * cells.length);
    const filled = bitsOf(...blocks);
    for (const { x, y } of cells) expect(filled).toContain(`${x} ${y} 0`);
    for (const block of blocks) {
      // Rectangles have four corners, and L shapes have six.
      expect([4, 6]).toContain(block.form.outline.length);
      const { x, y } = centroidOf(placeOf(block));
      expect(bitsOf(block)).toContain(`${Math.floor(x)} ${Math.floor(y)} 0`);
    }
    const tray = pack(blocks, 6);
    expect(bitsOf(...tray).size).toBe(bits(blocks));
    expect(Math.max(...tray.flatMap(placeOf).map(({ y }) => y))).toBeLessThanOrEqual(8);
  },
);

test('the castle covers the cells of the known castle, counted up the columns', () => {
  const cells = [8, 9, 13, 14, 15, 19, 20, 21, 22, 23, 24, 25, 26, 27, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42];
  // Here the castle stands two columns further to the right.
  const found = REGIONS.castle.flatMap((row, y) =>
    [...row].flatMap((cell, x) => (cell === '.' ? [] : [6 * (x - 2) + 6 - y])),
  );
  expect(found.sort((a, b) => a - b)).toEqual(cells);
});
