// Regions on a grid of nine by six cells, to be filled with rectangles and L shapes: each letter is a piece. Nothing here draws.
import type { Spot } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';
import { bitsOf, type Form, type Laid, meet } from './grid';

export const COLUMNS = 9;
export const ROWS = 6;

// biome-ignore format: pictures
export const REGIONS = {
  stairs: [
    '.......AA',
    '.......AA',
    '.....BBCC',
    '.....BBCC',
    '...DDDDCC',
    '...DDDDCC',
  ],
  boat: [
    '.........',
    '.....AB..',
    '.....ABB.',
    '.....A...',
    '..CCCDDDD',
    '...CCDDD.',
  ],
  whale: [
    '.........',
    '..A......',
    '..AA..BBB',
    '...CCCBBB',
    '...CDDDDD',
    '....DDDD.',
  ],
  truck: [
    '.........',
    '.........',
    '.AAAA.BB.',
    '.AAAA.BCC',
    '.DDDDDDCC',
    '.........',
  ],
  castle: [
    '.....A.BB',
    '.....A.BB',
    '.....A.BB',
    '...CCCDDD',
    '...CEEEDD',
    '....EEEDD',
  ],
  house: [
    '.....AB..',
    '....AABB.',
    '...CCCCCC',
    '...DDEEEE',
    '...DDEEEE',
    '.........',
  ],
  giraffe: [
    '.......AA',
    '.......B.',
    '.......B.',
    '...CCFFB.',
    '...CDDDD.',
    '...C...D.',
  ],
  cup: [
    '.........',
    '...AAAABB',
    '...AAAA.B',
    '...CCCDEE',
    '...CDDD..',
    '.........',
  ],
  duck: [
    '......AA.',
    '......AAA',
    '..B...DD.',
    '..BBCCDD.',
    '..BBCCDD.',
    '...EEEE..',
  ],
} satisfies Record<string, readonly string[]>;
export type RegionName = keyof typeof REGIONS;

export const blocksOf = (name: RegionName): Laid[] => {
  const rows: readonly string[] = REGIONS[name];
  const letters = [...new Set(rows.join('').replaceAll('.', ''))].sort();
  return letters.map(letter =>
    blockOf(rows.flatMap((row, y) => [...row].flatMap((cell, x) => (cell === letter ? [{ x, y }] : [])))),
  );
};

function blockOf(cells: readonly Spot[]): Laid {
  const at = { x: Math.min(...cells.map(({ x }) => x)), y: Math.min(...cells.map(({ y }) => y)) };
  const moved = cells.map(({ x, y }) => ({ x: x - at.x, y: y - at.y }));
  const form: Form = { kind: moved.map(({ x, y }) => `${x}${y}`).join(' '), outline: outlineOf(moved) };
  return { form, turn: 0, at };
}

/** The corners of a cell, clockwise. */
const CELL: readonly Spot[] = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
  { x: 1, y: 1 },
  { x: 0, y: 1 },
];
const isSame = (one: Spot, other: Spot) => one.x === other.x && one.y === other.y;

/** Returns the outline of some cells, clockwise. Where two cells touch, their edges run against each other and cancel out. */
function outlineOf(cells: readonly Spot[]): Outline {
  const edges = cells.flatMap(cell => {
    const corners = CELL.map(({ x, y }) => ({ x: cell.x + x, y: cell.y + y }));
    return corners.map((from, i) => ({ from, to: corners[(i + 1) % 4] }));
  });
  const rim = edges.filter(({ from, to }) => !edges.some(other => isSame(other.from, to) && isSame(other.to, from)));
  const outline = [rim[0].to];
  while (outline.length < rim.length) outline.push(rim.find(({ from }) => isSame(from, outline.at(-1)!))!.to);
  return outline.filter(({ x, y }, i) => {
    const [before, after] = [outline.at(i - 1)!, outline[(i + 1) % outline.length]];
    return !(before.x === x && after.x === x) && !(before.y === y && after.y === y);
  });
}

/** Lays pieces side by side into a tray with this number of columns. */
export function pack(pieces: readonly Laid[], columns: number): Laid[] {
  const laid: Laid[] = [];
  for (const piece of [...pieces].sort((a, b) => bitsOf(b).size - bitsOf(a).size)) {
    const width = Math.max(...piece.form.outline.map(({ x }) => x));
    for (let i = 0; ; i++) {
      const at = { x: i % columns, y: Math.floor(i / columns) };
      const tried = { ...piece, at };
      if (at.x + width > columns || laid.some(other => meet(bitsOf(other), bitsOf(tried)))) continue;
      laid.push(tried);
      break;
    }
  }
  return laid;
}
