// The tiles of grades 6 to 8 on algebra.
import { algebraTile, arrow, badge, card, coats, polygon, write } from '../../../drawing/figures';
import { box, C, disc, pic, stroke } from '../../../drawing/kit';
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

export const algebra = {
  'tiles-add':
    algebraTile('x²', -22, -20, 46, 46) +
    algebraTile('x', 18, -20, 18, 46) +
    algebraTile('1', 20, 24, 22, 22) +
    write('+', -22, 24, 30),
  'tiles-subtract':
    algebraTile('x²', -22, -20, 46, 46) +
    algebraTile('x', 18, -20, 18, 46, false) +
    algebraTile('1', 20, 24, 22, 22, false) +
    write('-', -22, 24, 30),
  'tiles-simplify':
    algebraTile('x', -34, 0, 18, 56) +
    algebraTile('x', -12, 0, 18, 56) +
    algebraTile('x', 12, 0, 18, 56, false) +
    badge('='),
  'tiles-multiply-1': algebraTile('x', -26, 0, 24, 60) + write('×', 0, 0, 24) + algebraTile('x', 26, 0, 24, 60),
  'tiles-multiply-2':
    algebraTile('', -14, 8, 44, 44) +
    algebraTile('', 24, 8, 16, 44) +
    algebraTile('x', -44, 8, 12, 44, false) +
    algebraTile('', -14, -34, 44, 12, false) +
    algebraTile('', 24, -34, 12, 12, false),
  'tiles-multiply-3':
    algebraTile('', -18, -14, 42, 42) +
    algebraTile('', 18, -14, 18, 42) +
    algebraTile('', -18, 24, 42, 18) +
    algebraTile('', 18, 24, 18, 18),
  'tiles-divide': algebraTile('x²', -18, -14, 42, 42) + algebraTile('', 18, -14, 18, 42) + badge('÷'),
  'tiles-factors':
    algebraTile('', -6, 10, 40, 40) + algebraTile('', 28, 10, 16, 40) + stroke('M-44 -12V32M-28 -36H40', C.bar, 7),
  identities:
    algebraTile('a²', -16, -16, 46, 46) +
    algebraTile('', 22, -16, 20, 46, false) +
    algebraTile('', -16, 22, 46, 20, false) +
    algebraTile('', 22, 22, 20, 20),
  'balance-tiles': scales(
    algebraTile('', -8, -14, 11, 28) + algebraTile('', 8, -6, 12, 12),
    algebraTile('', -8, -6, 12, 12) + algebraTile('', 8, -6, 12, 12),
    '=',
  ),
  'balance-both': scales(
    algebraTile('', -8, -14, 11, 28) + algebraTile('', 8, -14, 11, 28),
    algebraTile('', -8, -14, 11, 28) + algebraTile('', 8, -6, 12, 12),
    '=',
  ),
  'balance-cakes': scales(
    standing(equations.cake, 26, -10) + standing(equations.cake, 26, 10),
    standing(equations.cake, 26),
    '>',
  ),
  'fish-plus': tank(-24, -10, 46, 3) + tank(24, -10, 46, 2, 'red') + badge('+'),
  'fish-minus': tank(-24, -10, 46, 4) + tank(24, -10, 46, 0) + badge('-'),
  'fish-minus-blank': tank(-14, -10, 62, 4) + own(equations['nosy-white'], -22, 30, 44) + badge('-'),
  'fish-times':
    tank(-24, -12, 48, 4) + tank(25, -22, 42, 2, 'blue', 'bowl') + tank(-12, 32, 38, 0, 'blue', 'bowl') + badge('×'),
  'fish-times-blank': tank(-14, -10, 62, 4) + own(equations['nosy-ginger'], -22, 30, 44) + badge('×'),
  'fish-divide':
    tank(-24, -20, 46, 2, 'blue', 'bowl') + tank(24, -20, 46, 2, 'red', 'bowl') + tank(-12, 28, 38, 0) + badge('÷'),
  'stepping-stones':
    at.lake +
    box(0, 0, 96, 96, 9, C.water) +
    [
      [-28, -24, '5n'],
      [6, -24, '2n'],
      [6, 10, '4n'],
      [34, 10, ''],
    ]
      .map(
        ([x, y, words]) =>
          disc(x as number, y as number, 16, '#fff', C.bar, 2.5) +
          (words ? write(words, x as number, y as number, 11, C.bar) : ''),
      )
      .join('') +
    own(expressions.frog, -28, 24, 36) +
    own(expressions.trophy, 34, 8, 22),
  memory:
    card('n=7', -14, -22, 66, 40, coats.sun) +
    own(expressions['memory-back'], -26, 26, 42) +
    own(expressions['memory-back'], 6, 26, 42) +
    pic('thumbs-up', 34, 26, 28),
  matchsticks:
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
    own(patterns['invader-in'], -26, -20, 42) +
    own(patterns['invader-out'], 26, -20, 42) +
    card('m', -28, 28, 34, 34, coats.sun) +
    arrow(-8, 28, -2, 28) +
    card('m+3', 26, 28, 46, 34, coats.sun),
  cannons:
    disc(0, -20, 24, C.plus, C.plusDark, 3) +
    write('4m', 0, -20, 15, '#fff') +
    own(expressions['cannon-alike'], -25, 26, 46) +
    own(expressions['cannon-apart'], 25, 26, 46),
  'term-baskets':
    own(expressions.ball, 0, -22, 46) +
    write('2x', 0, -22, 16, '#1F3F66') +
    own(expressions.basket, -25, 26, 46) +
    own(expressions.basket, 25, 26, 46),
  'triangle-puzzle':
    polygon('-22,-36 -44,2 0,2', coats.sun) +
    polygon('22,-36 0,2 44,2', coats.blue) +
    polygon('-22,-36 22,-36 0,2', coats.plus) +
    polygon('-22,42 -44,4 0,4', coats.go),
};
