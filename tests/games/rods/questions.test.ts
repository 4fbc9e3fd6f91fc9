// Sums with rods fit on the table, whatever the child does, and what the rods show is the answer.
import { expect, test } from 'vitest';
import * as questions from '../../../src/games/rods/questions';
import type { Fraction } from '../../../src/maths/fraction';
import { areEqual } from '../../../src/maths/fraction';
import { type GrowingRow, lengthOf, longer, mayGrow, row, turnedOver, worthOf } from '../../../src/maths/growingRows';
import { drawnPlays } from '../../play/draws';

/** Lays blocks as long as a row may grow. */
function meet(...rows: GrowingRow[]): GrowingRow[] {
  for (;;) {
    const shorter = rows.findIndex(row => mayGrow(row, rows));
    if (shorter < 0) return rows;
    rows[shorter] = longer(rows[shorter]);
  }
}

const { like, unlikeSums, unlikeDifferences, quotients, byWhole, ofWhole, partProducts, products } = questions;

test('rows meet on the table, where the fractions have equal parts and are worth the same', () => {
  for (const { sign, pair } of [like, unlikeSums, unlikeDifferences].flatMap(ask => drawnPlays(ask).flat())) {
    const [one, other] = meet(...pair.map(row)).map(worthOf);
    expect(one[1]).toBe(other[1]);
    expect(one[1]).toBeLessThanOrEqual(questions.LONGEST);
    expect(areEqual(one, pair[0]) && areEqual(other, pair[1])).toBe(true);
    const result = sign === '+' ? one[0] + other[0] : one[0] - other[0];
    expect(result).toBeGreaterThan(0);
    expect(result).toBeLessThanOrEqual(one[1]);
  }
});

test('one sum of a play makes a whole at most', () => {
  for (const play of drawnPlays(like)) {
    const wholes = play.filter(({ sign, pair: [[one, parts], [other]] }) => sign === '+' && one + other === parts);
    expect(wholes.length).toBeLessThanOrEqual(1);
  }
});

test('with the second fraction turned over, what is equally long cancels and the rest is the quotient', () => {
  for (const { pair } of [quotients, byWhole, ofWhole].flatMap(ask => drawnPlays(ask).flat())) {
    const [[a, b], [c, d]] = pair;
    const rows = meet(row(pair[0]), turnedOver(row(pair[1])));
    const [[over, one], [other, under]] = rows.map(worthOf);
    expect(rows.map(lengthOf)).toEqual([one, one]);
    expect(one).toBe(other);
    expect(Math.max(over, one, under)).toBeLessThanOrEqual(questions.LONGEST);
    expect(areEqual([over, under], [a * d, b * c])).toBe(true);
  }
});

test('copies of the second fraction fit on the table, and some of their upper rods are the product', () => {
  for (const { pair } of [partProducts, products].flatMap(ask => drawnPlays(ask).flat())) {
    const [[a, b], [c, d]] = pair;
    expect(b * d).toBeLessThanOrEqual(questions.LONGEST);
    const product: Fraction = [a * c, b * d];
    expect(product[0]).toBeLessThan(product[1]);
  }
});
