import { describe, expect, it, test } from 'vitest';
import { columns, divisorRow, gridOf, type Rule, row, side } from '../../../src/games/algebra/board';
import { type Kind, type Tile, textOf } from '../../../src/games/algebra/polynomial';

const tiles = (words: string): Tile[] => words.split(' ').map(kind => ({ kind: kind as Kind, times: 1 }));
const many = (count: number, kind: Kind) => Array.from({ length: count }, (): Tile => ({ kind, times: -1 }));
const corners = (rule: Rule, laid: Tile[]) =>
  rule.boxes(laid).map(({ x, y, width, height }) => [x - width / 2, y - height / 2]);

describe('a row', () => {
  const cases: [string, Tile[], Kind, boolean][] = [
    ['six squares fill it', many(6, 'x2'), '1', false],
    ['34 units leave room for a unit tile', [...many(5, 'x2'), ...many(4, '1')], '1', true],
    ['34 units leave no room for a strip', [...many(5, 'x2'), ...many(4, '1')], 'x', false],
  ];
  test.each(cases)('%s', (_, laid, kind, room) => expect(row(28).takes(laid, { kind, times: 1 })).toBe(room));

  it('stacks unit tiles in columns of three', () => {
    expect(corners(row(28), tiles('x2 x2 1 1 1 1'))).toEqual([
      [0, 0],
      [96, 0],
      [192, 0],
      [192, 32],
      [192, 64],
      [224, 0],
    ]);
  });

  it('puts a unit tile on the unfinished column, whatever came after it', () => {
    expect(corners(row(28), tiles('1 x2 1 1 1'))).toEqual([
      [0, 0],
      [32, 0],
      [0, 32],
      [0, 64],
      [128, 0],
    ]);
  });
});

test.each([
  ['x2', 6, 2],
  ['x', 9, 2],
  ['1', 18, 6],
] as const)('the columns of %s take %i tiles, %i in each', (kind, most, high) => {
  const rule = columns(kind, 28, most);
  const all = many(most, kind);
  expect(rule.takes(all.slice(1), all[0])).toBe(true);
  expect(rule.takes(all, all[0])).toBe(false);
  const places = corners(rule, all);
  expect(places.filter(([x]) => x === 0)).toHaveLength(high);
  expect(new Set(places.map(String)).size).toBe(most);
});

describe('the area grid', () => {
  it('has a cell for each tile of one factor with each of the other, as wide and as high as they are', () => {
    const left: Tile[] = [
      { kind: 'x', times: 1 },
      { kind: '1', times: -1 },
    ];
    const top: Tile[] = [
      { kind: 'y', times: -1 },
      { kind: '1', times: 1 },
    ];
    const cells = gridOf(left, top, 40);
    expect(cells.map(cell => textOf([cell]))).toEqual(['−xy', 'x', 'y', '−1']);
    const tops = side('top', 40).boxes(top);
    const lefts = side('left', 40).boxes(left);
    expect(cells.map(({ x, y, width, height }) => [x, y, width, height])).toEqual(
      lefts.flatMap(({ y, height }) => tops.map(({ x, width }) => [x, y, width, height])),
    );
  });

  it('refuses a tile that would stand out of its side', () => {
    const rule = side('left', 40);
    expect(rule.takes(many(1, 'x'), { kind: 'x', times: 1 })).toBe(true);
    expect(rule.takes(many(2, 'x'), { kind: 'y', times: 1 })).toBe(false);
  });
});

test('a divisor takes three strips and a unit tile, or no more than thirteen unit tiles', () => {
  const rule = divisorRow(40);
  expect(rule.takes(many(3, 'x'), { kind: 'x', times: 1 })).toBe(false);
  expect(rule.takes(many(3, 'x'), { kind: '1', times: 1 })).toBe(true);
  expect(rule.takes(many(13, '1'), { kind: '1', times: 1 })).toBe(false);
});
