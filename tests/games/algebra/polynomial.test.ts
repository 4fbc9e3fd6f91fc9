import { Math as PhaserMath } from 'phaser';
import { describe, expect, it, test } from 'vitest';
import {
  add,
  anyPolynomial,
  coefficient,
  type Kind,
  multiply,
  negate,
  type Polynomial,
  polynomial,
  product,
  shows,
  simplify,
  type Tile,
  textOf,
  tilesOf,
  zeroPairs,
} from '../../../src/games/algebra/polynomial';

const tiles = (words: string): Tile[] =>
  words.split(' ').map(word => ({ kind: word.slice(1) as Kind, times: word[0] === '-' ? -1 : 1 }));

describe('a polynomial is written as in a book', () => {
  const cases: [string, Polynomial][] = [
    ['2x² − 3x + 1', polynomial({ x2: 2, x: -3, 1: 1 })],
    ['−x² + x − 1', polynomial({ x2: -1, x: 1, 1: -1 })],
    ['xy − 3x + 2y − 6', polynomial({ xy: 1, x: -3, y: 2, 1: -6 })],
    ['3x + 2 − x', [...polynomial({ x: 3, 1: 2 }), ...polynomial({ x: -1 })]],
    ['−1', polynomial({ 1: -1 })],
    ['0', polynomial({ x: 0 })],
  ];
  test.each(cases)('%s', (words, sum) => expect(textOf(sum)).toBe(words));
});

describe('sums and products', () => {
  const [a, b] = [polynomial({ x2: 2, x: 3, 1: -1 }), polynomial({ x2: -2, x: 1, 1: 4 })];
  const x = (constant: number) => polynomial({ x: 1, 1: constant });
  const cases: [string, Polynomial, string][] = [
    ['like terms are added', add(a, b), '4x + 3'],
    ['to subtract is to add with changed signs', add(a, negate(b)), '4x² + 2x − 5'],
    ['like terms that stand apart are brought together', [...x(2), ...x(-3), ...negate(x(1))], 'x − 2'],
    ['a polynomial less itself is nothing', add(a, negate(a)), '0'],
    ['x times y is xy', multiply(polynomial({ x: -2 }), polynomial({ y: 3 })), '−6xy'],
    ['a coefficient of one counts', multiply(polynomial({ y: -1 }), polynomial({ y: 1 })), '−y²'],
    ['a monomial meets every term', multiply(polynomial({ x: 2 }), polynomial({ x: 2, 1: -3 })), '4x² − 6x'],
    ['the middle terms of two binomials cancel out', multiply(x(2), x(-2)), 'x² − 4'],
    ['two letters', multiply(x(2), polynomial({ y: 1, 1: -3 })), 'xy − 3x + 2y − 6'],
  ];
  test.each(cases)('%s', (_, sum, words) => expect(textOf(simplify(sum))).toBe(words));

  it('has no tile beyond the second degree', () => {
    expect(() => product({ kind: 'x2', times: 1 }, { kind: 'x', times: 1 })).toThrow('x² times x');
  });
});

describe('a heap of tiles shows a polynomial', () => {
  const sum = polynomial({ x2: 1, x: -2, 1: 1 });
  const cases: [string, Tile[], boolean][] = [
    ['in any order', tiles('-x +1 +x2 -x'), true],
    ['not with one missing', tiles('+x2 -x +1'), false],
    ['not with one of the other colour', tiles('+x2 -x +x +1'), false],
    ['not with a needless zero pair', tiles('+x2 -x -x +1 +1 -1'), false],
    ['not when it is empty', [], false],
  ];
  test.each(cases)('%s', (_, heap, right) => expect(shows(heap, sum)).toBe(right));

  it('term by term, also where like terms are not yet together', () => {
    expect(shows(tiles('+x +x -x'), [...polynomial({ x: 2 }), ...polynomial({ x: -1 })])).toBe(true);
  });
});

describe('zero pairs', () => {
  it('join the last tiles first, one pair of each kind at a time', () => {
    const heap = tiles('+x2 +x2 -x +1 +1 +1 -x2 -x2 -x2 +x +x +1').map((tile, at) => ({ ...tile, at }));
    const found = zeroPairs(heap).map(step => step.map(pair => pair.map(({ at }) => at)));
    expect(found).toEqual([
      [
        [8, 1],
        [10, 2],
      ],
      [[7, 0]],
    ]);
  });

  it('leave what the sum is worth', () => {
    const random = new PhaserMath.RandomDataGenerator(['tiles']);
    for (let i = 0; i < 200; i++) {
      const most = { x2: 3, xy: 3, x: 4, 1: 5 };
      const sum = [...anyPolynomial(random, most), ...anyPolynomial(random, most)];
      const heap = tilesOf(sum);
      const gone = new Set(zeroPairs(heap).flat(2));
      const left = heap.filter(tile => !gone.has(tile));
      expect(left.every(tile => coefficient(left, tile.kind) * tile.times > 0)).toBe(true);
      expect(simplify(left)).toEqual(simplify(sum));
    }
  });
});
