// Tests that each question on fractions has exactly one right answer, and that it can be seen.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import {
  apples,
  crayon,
  equalBars,
  equalParts,
  glasses,
  missingPiece,
  namePart,
  nearer,
  pointTo,
  quarters,
  sharing,
  signs,
  tapPart,
  together,
} from '../../../src/games/fractions/activities';
import { loosePieces } from '../../../src/games/fractions/missing';
import { caseOf, isAt, placeOf } from '../../../src/games/fractions/places';
import { ontoFirst } from '../../../src/games/fractions/whole';
import { worth } from '../../../src/maths/fraction';
import { areaOf, boxOf, cut, type Outline, slice } from '../../../src/maths/polygons';
import { signOf } from '../../../src/widgets/comparing/sign';
import { drawnRuns } from '../../play/draws';

const size = (outline: Outline) => Math.abs(areaOf(outline));

test.for(['biscuits', 'flags'] as const)('one of three %s has equal parts, which cover each other exactly', things => {
  for (const { whole, cuts } of drawnRuns(equalParts(things)).flat()) {
    const uneven = cuts.map(shares => {
      const sizes = cut(whole, 100, shares).map(size);
      return Math.max(...sizes) / Math.min(...sizes);
    });
    expect(uneven.filter(ratio => ratio < 1.01)).toHaveLength(1);
    expect(uneven.filter(ratio => ratio > 2)).toHaveLength(2);
    expect(new Set(cuts.map(String)).size).toBe(3);

    const equal = cut(whole, 100, cuts[uneven.findIndex(ratio => ratio < 1.01)]);
    const boxes = ontoFirst(equal).map((way, i) => boxOf(equal[i].map(corner => moved(corner, way, equal[0][0]))));
    for (const { x, y, width, height } of boxes) {
      expect(Math.hypot(x - boxes[0].x, y - boxes[0].y)).toBeLessThan(1.5);
      expect(Math.hypot(width - boxes[0].width, height - boxes[0].height)).toBeLessThan(1.5);
    }
  }
});

function moved({ x, y }: Outline[number], way: { angle: number } | { x: number }, hub: Outline[number]) {
  if ('x' in way) return { x: x + way.x, y };
  return Phaser.Math.RotateAround({ x, y }, hub.x, hub.y, Phaser.Math.DegToRad(way.angle));
}

test.for(['parts', 'halves', 'slices', 'several'] as const)('exactly one of three pieces fills the gap (%s)', set => {
  for (const missing of drawnRuns(missingPiece(set)).flat()) {
    const { whole, parts, first, gap, pieces } = missing;
    // Each piece begins where the gap begins, and must end within the whole.
    expect(first / parts + Math.max(...pieces)).toBeLessThan(1.001);
    const hole = size(slice(whole, 100, gap / parts, first / parts));
    const ratios = loosePieces(missing, 100).map(piece => size(piece) / hole);
    const others = ratios.filter(ratio => Math.abs(ratio - 1) > 0.001);
    expect(others).toHaveLength(2);
    for (const ratio of others) expect(Math.max(ratio, 1 / ratio)).toBeGreaterThan(1.3);
  }
});

test.for(['parts', 'halves', 'slices', 'several'] as const)('the largest piece is usually wrong (%s)', set => {
  const asked = drawnRuns(missingPiece(set)).flat();
  const largest = asked.filter(({ parts, gap, pieces }) => Math.max(...pieces) === gap / parts);
  expect(largest.length).toBeLessThan(asked.length / 2);
});

test.for([tapPart, namePart])('a colour has the given part of the pinwheel, on neighbouring sails', activity => {
  for (const { asked, colour, coats } of drawnRuns(activity, 3).flat()) {
    expect(coats).toHaveLength(8);
    expect(coats.filter(coat => coat === colour)).toHaveLength(2 * asked);
    const changes = coats.filter((coat, i) => coat !== coats.at(i - 1));
    expect(changes).toHaveLength(new Set(coats).size);
  }
});

test('each of three pinwheels is coloured by a quarter, a half and three quarters', () => {
  const asked = drawnRuns(crayon, 9).flat();
  expect(new Set(asked.map(({ look, asked }) => `${look} ${asked}`)).size).toBe(9);
});

const gcd = (one: number, other: number): number => (other ? gcd(other, one % other) : one);

test('shares have no rest, and can be typed with one digit', () => {
  for (const { parts, plates, asked } of drawnRuns(sharing('bakery-wall', 'biscuit')).flat()) {
    expect(parts % plates).toBe(0);
    expect(parts).toBeLessThan(10);
    expect(gcd(asked, plates)).toBe(1);
  }
  for (const { apples: count, asked } of drawnRuns(apples).flat()) {
    expect([15, 16, 18, 20]).toContain(count);
    expect(count % asked[1]).toBe(0);
  }
  for (const { loose, parts } of drawnRuns(quarters('kitchen-wall', 'pizza')).flat()) expect(loose).toBeLessThan(parts);
});

test('fractions of sorted things are in lowest terms, so only one answer is right', () => {
  for (const { asked, kinds, mixed } of drawnRuns(together('fruit')).flat()) {
    expect(gcd(...asked)).toBe(1);
    expect(mixed).toHaveLength(asked[1]);
    expect(mixed.filter(Boolean)).toHaveLength(asked[0]);
    expect(kinds[0]).not.toBe(kinds[1]);
  }
});

test('each sign is right in two questions', () => {
  for (const pairs of drawnRuns(signs(5))) {
    expect(pairs.map(([one, other]) => signOf(worth(one), worth(other))).sort()).toEqual([...'<<==>>']);
  }
});

test('one glass has clearly more juice', () => {
  for (const [one, other] of drawnRuns(glasses).flat())
    expect(Math.abs(worth(one) - worth(other))).toBeGreaterThan(0.1);
});

test('bars begin with three easy questions, and the pieces are as long as the coloured part', () => {
  for (const bars of drawnRuns(equalBars(5))) {
    expect(bars.slice(0, 3).map(({ lowest }) => lowest)).toEqual([
      [1, 2],
      [2, 3],
      [1, 4],
    ]);
    for (const { coloured, lowest } of bars) {
      expect(worth(lowest)).toBeCloseTo(worth(coloured), 9);
      expect(gcd(...lowest)).toBe(1);
      expect(lowest[1]).toBeLessThan(10);
    }
  }
});

test('on the number line the exact place is right, and anything nearer to a neighbour is wrong', () => {
  for (const asked of drawnRuns(pointTo, 3).flat()) {
    const [over, under] = asked;
    expect(worth(asked)).toBeGreaterThanOrEqual(0.5);
    expect(worth(asked)).toBeLessThan(3);
    for (const window of [
      [37, 38],
      [27, 48],
    ] as const) {
      const passes = [-0.6, 0, 0.6].map(step => isAt(placeOf([over + step, under]), asked, window));
      expect(passes).toEqual([false, true, false]);
    }
  }
});

test('one of two fractions is clearly nearer, each time in a different case', () => {
  for (const questions of drawnRuns(nearer, 3)) {
    const cases = questions.filter(({ asked }) => asked[1] > 2).map(caseOf);
    expect(cases).not.toContain(undefined);
    expect(new Set(cases).size).toBe(cases.length);
  }
});

test('no division of apples comes twice', () => {
  for (const run of drawnRuns(apples)) {
    expect(new Set(run.map(({ apples, asked: [, baskets] }) => `${apples} ÷ ${baskets}`)).size).toBe(6);
  }
});
