// The tiles of grades 6 to 8 on algebra.
import { algebraTile, arrow, badge, card, coats, polygon, write } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { box, C, disc, pic, stroke } from '../../../drawing/kit';
import { pictures as heroes } from '../../../src/games/algebra/pictures';
import { pictures as equations } from '../../../src/games/equations/pictures';
import { pictures as expressions } from '../../../src/games/expressions/pictures';
import { pictures as patterns } from '../../../src/games/patterns/pictures';
import { own, rowsOf, scales, standing } from './parts';
import { at } from './places';

/** Draws fish in a glass. */
const tank = (
  x: number,
  y: number,
  size: number,
  swimmers: number,
  colour: 'blue' | 'red' = 'blue',
  glass: 'tank' | 'bowl' = 'tank',
) =>
  own(equations[glass], x, y, size) +
  (swimmers
    ? rowsOf(
        equations[`${colour}-fish`],
        x,
        y + size * 0.06,
        size * 0.38,
        Math.min(swimmers, 2),
        Math.ceil(swimmers / 2),
      )
    : '');

/** Draws an open field for tiles. */
const field = (x: number, y: number, w: number, h: number) => box(x, y, w, h, 6, '#ffffff88', '#fff', 3);

/** Draws the tiles on a pan, each an x or a 1. */
const onPan = (tiles: string) =>
  [...tiles]
    .map((tile, i) =>
      algebraTile(tile === 'x' ? 'x' : '', 18 * i - 9, tile === 'x' ? -17 : -8, 16, tile === 'x' ? 34 : 16),
    )
    .join('');
/**
 * Builds a scale whose two pans are spelled as strings, one character per tile. In balanced('x1',
 * '11') the left pan gets a tall x tile at x = -9 and a small one at x = 9, since onPan steps by
 * 18 from -9. That start centres exactly two tiles; a third would land at 27. The y of a tile is
 * minus half its height (-17 for 34, -8 for 16), so tall and small tiles stand on one line. A
 * character other than 'x' gives a small tile. The '=' is fixed and nothing compares the pans, so
 * callers choose sides that can be equal.
 */
const balanced = (left: string, right: string) => scales(onPan(left), onPan(right), '=', own(heroes.hero, 0, -2, 42));

/**
 * Maps a game's name to SVG markup joined in paint order: the place from `at` comes first because
 * later pieces cover earlier ones. In matchsticks the red heads follow the sticks and sit on each
 * stroke's end point, such as (-2, -42), so move both together. In stepping-stones the empty label
 * skips write, leaving that stone for the trophy. In fish-minus, 0 swimmers leaves a tank without
 * fish. The object has no type annotation, which keeps its literal keys for the `tile-` names in
 * index.ts. A key repeated in geometry would replace the one here, as geometry is spread later.
 */
export const algebra = {
  'tiles-add':
    at.sky +
    algebraTile('x²', -22, -22, 46, 46) +
    algebraTile('x', 14, -22, 18, 46) +
    own(heroes['slime-glad'], -22, 27, 46) +
    badge('+'),
  'tiles-subtract':
    at.lava +
    algebraTile('x²', -22, -22, 46, 46) +
    algebraTile('x', 14, -22, 18, 46, false) +
    own(heroes['ghost-glad'], -22, 27, 46) +
    badge('-'),
  'tiles-simplify':
    at.cave +
    algebraTile('x', -38, -16, 18, 54) +
    algebraTile('x', -16, -16, 18, 54) +
    algebraTile('x', 6, -16, 18, 54, false) +
    own(heroes['cave-level-pet'], -20, 32, 34) +
    badge('='),
  'tiles-multiply-1':
    at.jungle +
    field(6, 10, 76, 64) +
    [-12, 10, 32].map(y => algebraTile('1', -42, y, 18, 18)).join('') +
    algebraTile('x', -8, -37, 44, 18) +
    own(heroes.slime, 14, 14, 50),
  'tiles-multiply-2':
    at.reef +
    field(6, 10, 76, 64) +
    algebraTile('x', -42, 0, 18, 44, false) +
    algebraTile('x', -8, -37, 44, 18) +
    algebraTile('', -8, 0, 44, 44, false) +
    own(heroes.slime, 28, 26, 32),
  'tiles-multiply-3':
    at.castle +
    algebraTile('x²', -23, -22, 46, 46) +
    algebraTile('x', 12, -22, 18, 46) +
    algebraTile('x', -23, 13, 46, 18) +
    algebraTile('1', 12, 13, 18, 18) +
    own(heroes.hero, 38, 26, 32),
  'tiles-divide':
    at.desert +
    field(-4, -10, 94, 66) +
    algebraTile('x²', -24, -12, 46, 46) +
    algebraTile('x', 10, -12, 16, 46) +
    algebraTile('x', 28, -12, 16, 46) +
    own(heroes.hero, -26, 32, 40) +
    badge('÷'),
  'tiles-factors':
    at.night +
    field(6, 6, 84, 66) +
    algebraTile('x²', -10, 4, 46, 46) +
    algebraTile('x', 24, 4, 16, 46) +
    stroke('M-44 -20V30M-32 -38H44', C.sun, 6) +
    write('?', -44, -38, 18, C.sun),
  identities:
    at.treasure +
    algebraTile('a²', -22, -24, 48, 48) +
    algebraTile('', 15, -24, 20, 48) +
    algebraTile('', -22, 13, 48, 20) +
    algebraTile('', 15, 13, 20, 20) +
    own(heroes.chest, 32, 37, 38),
  'balance-tiles': at.sky + balanced('x1', '11'),
  'balance-both': at.castle + balanced('xx', 'x1'),
  'balance-cakes':
    at.read +
    scales(
      [0, -30].map(y => `<g transform="translate(0 ${y})">${standing(equations.cake, 30)}</g>`).join(''),
      standing(equations.cake, 30),
      '>',
      own(portraits['friend-monkey'], 0, -8, 62),
    ),
  'fish-plus':
    at.plus +
    tank(-26, -18, 50, 4) +
    tank(26, -18, 50, 2, 'red') +
    own(equations['curious-ginger'], -20, 30, 50) +
    badge('+'),
  'fish-minus':
    at.minus + tank(-26, -18, 50, 4) + tank(26, -18, 50, 0) + own(equations['curious-white'], -20, 30, 50) + badge('-'),
  'fish-minus-blank': at.pink + tank(-4, -18, 66, 4) + own(equations['nosy-grey'], -26, 34, 46) + badge('-'),
  'fish-times':
    at.times +
    tank(-26, -18, 50, 4) +
    tank(26, -20, 46, 2, 'blue', 'bowl') +
    own(equations['curious-brown'], -20, 30, 50) +
    badge('×'),
  'fish-times-blank': at.mint + tank(-4, -18, 66, 4) + own(equations['nosy-ginger'], -26, 34, 46) + badge('×'),
  'fish-divide':
    at.divided +
    tank(-26, -22, 50, 2, 'blue', 'bowl') +
    tank(26, -22, 50, 2, 'red', 'bowl') +
    own(equations['curious-grey'], -20, 28, 50) +
    badge('÷'),
  'stepping-stones':
    at.pool +
    [
      [-32, -28, '5n'],
      [6, -28, '2n'],
      [6, 10, '4n'],
      [36, 30, ''],
    ]
      .map(
        ([x, y, words]) =>
          disc(x as number, y as number, 18, '#FFE9B8', C.sunDark, 3) +
          (words ? write(words, x as number, y as number, 13) : ''),
      )
      .join('') +
    own(expressions.frog, -30, 24, 46) +
    own(expressions.trophy, 36, 28, 26),
  memory:
    at.leaf +
    card('n=7', -12, -26, 72, 42, coats.sun) +
    own(expressions['memory-back'], -28, 26, 48) +
    own(expressions['memory-back'], 8, 26, 48) +
    pic('thumbs-up', 38, 28, 28),
  matchsticks:
    at.night +
    ['M-40 -8L-2 -42', 'M2 -42L40 -8', 'M41 -4L27 40', 'M22 42H-22', 'M-27 40L-41 -4']
      .map(d => stroke(d, '#E8B36F', 7))
      .join('') +
    [
      [-2, -42],
      [40, -8],
      [27, 40],
      [-22, 42],
      [-41, -4],
    ]
      .map(([x, y]) => disc(x, y, 6.5, C.red))
      .join(''),
  'input-output':
    at.space +
    own(patterns['invader-in'], -26, -18, 46) +
    own(patterns['invader-out'], 26, -18, 46) +
    card('m', -32, 28, 34, 36, coats.sun) +
    arrow(-10, 28, -4, 28, '#fff') +
    card('m+3', 26, 28, 50, 36, coats.sun),
  cannons:
    at.river +
    disc(0, -22, 28, C.plus, C.plusDark, 3) +
    write('4m', 0, -22, 18, '#fff') +
    own(expressions['cannon-alike'], -27, 28, 52) +
    own(expressions['cannon-apart'], 27, 28, 52),
  'term-baskets':
    at.butter +
    own(expressions.ball, 0, -26, 48) +
    write('2x', 0, -26, 17, '#1F3F66') +
    own(expressions.basket, -27, 26, 52) +
    own(expressions.basket, 27, 26, 52),
  'triangle-puzzle':
    at.mint +
    polygon('-22,-36 -44,2 0,2', coats.sun) +
    polygon('22,-36 0,2 44,2', coats.blue) +
    polygon('-22,-36 22,-36 0,2', coats.plus) +
    polygon('-22,42 -44,4 0,4', coats.go),
};
