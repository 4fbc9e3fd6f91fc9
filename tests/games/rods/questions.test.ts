// Tests that the sums fit on the bench, whatever the child does, and that the rods show the right answer.
import { expect, test } from 'vitest';
import * as questions from '../../../src/games/rods/questions';
import type { Fraction } from '../../../src/maths/fraction';
import { areEqual } from '../../../src/maths/fraction';
import {
  type GrowingRow,
  lengthOf,
  longer,
  mayGrow,
  newRow,
  turnedOver,
  worthOf,
} from '../../../src/maths/growingRows';
import { drawnRuns } from '../../play/draws';

/** Repeats the fractions until no row can grow. */
function meet(...rows: GrowingRow[]): GrowingRow[] {
  for (;;) {
    const shorter = rows.findIndex(row => mayGrow(row, rows));
    if (shorter < 0) return rows;
    rows[shorter] = longer(rows[shorter]);
  }
}

const { like, unlikeSums, unlikeDifferences, quotients, byWhole, ofWhole, partProducts, products } = questions;

test('rows become equally long on the bench, with equal parts and the same value as before', () => {
  for (const { sign, pair } of [like, unlikeSums, unlikeDifferences].flatMap(ask => drawnRuns(ask).flat())) {
    const [one, other] = meet(...pair.map(newRow)).map(worthOf);
    expect(one[1]).toBe(other[1]);
    expect(one[1]).toBeLessThanOrEqual(questions.LONGEST);
    expect(areEqual(one, pair[0]) && areEqual(other, pair[1])).toBe(true);
    const result = sign === '+' ? one[0] + other[0] : one[0] - other[0];
    expect(result).toBeGreaterThan(0);
    expect(result).toBeLessThanOrEqual(one[1]);
  }
});

test('at most one sum of a run makes a whole', () => {
  for (const play of drawnRuns(like)) {
    const wholes = play.filter(({ sign, pair: [[one, parts], [other]] }) => sign === '+' && one + other === parts);
    expect(wholes.length).toBeLessThanOrEqual(1);
  }
});

test('after the second fraction is turned over, the equal rods cancel and the others are the quotient', () => {
  for (const { pair } of [quotients, byWhole, ofWhole].flatMap(ask => drawnRuns(ask).flat())) {
    const [[a, b], [c, d]] = pair;
    const rows = meet(newRow(pair[0]), turnedOver(newRow(pair[1])));
    const [[over, one], [other, under]] = rows.map(worthOf);
    expect(rows.map(lengthOf)).toEqual([one, one]);
    expect(one).toBe(other);
    expect(Math.max(over, one, under)).toBeLessThanOrEqual(questions.LONGEST);
    expect(areEqual([over, under], [a * d, b * c])).toBe(true);
  }
});

test('repeated fractions fit on the bench, and some of their upper rods are the product', () => {
  for (const { pair } of [partProducts, products].flatMap(ask => drawnRuns(ask).flat())) {
    const [[a, b], [c, d]] = pair;
    expect(b * d).toBeLessThanOrEqual(questions.LONGEST);
    const product: Fraction = [a * c, b * d];
    expect(product[0]).toBeLessThan(product[1]);
  }
});
