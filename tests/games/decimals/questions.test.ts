// Tests of amounts as pieces, of their places, and of the questions of the games on decimals.
import { describe, expect, it, test } from 'vitest';
import { partsOf, squares } from '../../../src/games/decimals/area';
import { boardPairs } from '../../../src/games/decimals/compare';
import { equals } from '../../../src/games/decimals/equal';
import { begins, digit, full, KINDS, piecesFor, worth } from '../../../src/games/decimals/hundreds';
import { around, boards, columns, line, type Mat } from '../../../src/games/decimals/mats';
import { tenths, wholes } from '../../../src/games/decimals/measure';
import { CHARTS, digitsOf, sumsOf } from '../../../src/games/decimals/money';
import { improper, mixed } from '../../../src/games/decimals/parts';
import { linePairs, pointsOf, roundedOf } from '../../../src/games/decimals/scale';
import { quotients } from '../../../src/games/decimals/share';
import { products } from '../../../src/games/decimals/times';
import type { Rect } from '../../../src/widgets/stage/screen';
import { drawnRuns } from '../../play/draws';

const BOX = { x: 400, y: 300, width: 600, height: 300 };

describe('pieces', () => {
  it('make their amount, and are as few as possible', () => {
    for (let amount = 0; amount < 400; amount++) {
      const pieces = piecesFor(amount);
      expect(worth(pieces)).toBe(amount);
      expect(full(pieces)).toBeUndefined();
    }
    expect(full(['strip', ...Array(10).fill('square')])).toBe('square');
  });

  it.each<[string, Mat]>([
    ['one board', boards(1, BOX)],
    ['six boards', boards(6, BOX)],
    ['a line', line(3, BOX)],
  ])('cover exactly the place of the piece that they merge into, on %s', (_, mat) => {
    const ten = begins(Array(10).fill('strip')).map(begin => mat.at('strip', begin));
    expect(around(ten)).toEqual(expect.objectContaining(rounded(mat.at('whole', 0))));
    for (const { x, y, width, height } of mat.boxes) {
      expect(Math.abs(x - BOX.x) + width / 2).toBeLessThanOrEqual(BOX.width / 2 + 0.01);
      expect(Math.abs(y - BOX.y) + height / 2).toBeLessThanOrEqual(BOX.height / 2 + 0.01);
    }
  });

  it('never overlap in their columns, up to nine of a kind', () => {
    const table = columns(BOX);
    for (const kind of KINDS.slice(1)) {
      const places = Array.from({ length: 9 }, (_, i) => table.at(kind, 0, i));
      const column = table.boxes[KINDS.indexOf(kind)];
      for (const [i, one] of places.entries()) {
        expect(Math.abs(one.x - column.x) + one.width / 2).toBeLessThanOrEqual(column.width / 2);
        for (const other of places.slice(0, i))
          expect(Math.abs(one.x - other.x) >= one.width || Math.abs(one.y - other.y) >= one.height).toBe(true);
      }
    }
  });
});

const rounded = (room: Rect) =>
  Object.fromEntries(Object.entries(room).map(([name, size]) => [name, expect.closeTo(size, 5)]));

test('products and quotients are whole hundredths, and no two of a run are alike', () => {
  for (const play of drawnRuns(products)) {
    expect(new Set(play.map(({ factor, times }) => `${Math.floor(factor / 100)} ${times}`)).size).toBe(6);
    for (const { factor, times } of play) expect(factor * times).toBeLessThan(800);
  }
  for (const play of drawnRuns(quotients)) {
    expect(new Set(play.map(({ dividend, shares }) => `${Math.floor(dividend / 100)} ${shares}`)).size).toBe(6);
    for (const { dividend, shares } of play) {
      expect(dividend % shares).toBe(0);
      expect(dividend / shares).toBeLessThan(100);
      expect(dividend).toBeGreaterThanOrEqual(10);
    }
  }
});

test('a product has as many squares on the boards as hundredths', () => {
  for (const { part, of } of drawnRuns(partsOf).flat()) {
    expect(squares(boards(2, BOX), { part, of })).toHaveLength((part * of) / 100);
  }
});

test('divisors fit a whole number of times, later also half a time more', () => {
  for (const play of drawnRuns(wholes)) {
    expect(new Set(play.slice(0, 4).map(({ dividend }) => dividend)).size).toBe(4);
    for (const { dividend, divisor } of play) {
      expect(dividend % divisor).toBe(0);
      expect(dividend / divisor).toBeLessThanOrEqual(20);
    }
  }
  for (const play of drawnRuns(tenths)) {
    for (const [i, { dividend, divisor }] of play.entries()) {
      expect((dividend / divisor) % 1).toBe(i < 3 ? 0 : 0.5);
      expect([dividend % 10, divisor % 10, digit(dividend, 'whole') < 6]).toEqual([0, 0, true]);
    }
  }
});

test('fractions have at most two decimal places, and at most one of a run is a whole number', () => {
  for (const play of drawnRuns(improper)) {
    const whole = play.filter(({ over, under }) => over % under === 0);
    expect(whole.length).toBeGreaterThan(0);
    // 30/10 can come in any round.
    expect(whole.filter(({ over }) => over !== 30).length).toBeLessThan(2);
    for (const { over, under } of play) expect(over).toBeGreaterThanOrEqual(under);
  }
  for (const { wholes, over, under } of drawnRuns(mixed).flat()) {
    expect(over).toBeLessThan(under);
    expect(Number.isInteger((100 * over) / under)).toBe(true);
    expect(wholes).toBeGreaterThan(0);
  }
});

test('exactly the first of three fractions is equal', () => {
  for (const play of drawnRuns(equals)) {
    expect(play.filter(({ asked }) => asked % 2)).toHaveLength(2);
    for (const { asked, options } of play)
      expect(options.map(([over, under]) => over * 100 === asked * under)).toEqual([true, false, false]);
  }
});

test('exactly one pair is equal, one number to round is whole, and points keep their distance', () => {
  for (const ask of [boardPairs, linePairs]) {
    for (const play of drawnRuns(ask)) expect(play.filter(([first, second]) => first === second)).toHaveLength(1);
  }
  for (const play of drawnRuns(roundedOf)) expect(play.filter(amount => amount % 100 === 0)).toHaveLength(1);
  for (const { asked, found } of drawnRuns(pointsOf).flat())
    for (const other of found) expect(Math.abs(other.asked - asked)).toBeGreaterThanOrEqual(30);
});

test('the digit that is asked for is not 0, and the digits make the amount', () => {
  for (const { amount, chart, column } of drawnRuns(sumsOf).flat()) {
    const digits = digitsOf(amount, CHARTS[chart]);
    expect(digits[column]).toBeGreaterThan(0);
    expect(digits.reduce((sum, digit, i) => sum + digit * CHARTS[chart][i].worth, 0)).toBe(amount);
  }
});
