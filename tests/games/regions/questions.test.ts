import { expect, test } from 'vitest';
import { inCircle, inShapes } from '../../../src/games/regions/areas';
import { cylinder, volumeOf } from '../../../src/games/regions/cylinder';
import * as figures from '../../../src/games/regions/figure';
import { cellsOn, hasRightAngle, sidesOf, standOn, triples } from '../../../src/games/regions/onSides';
import { pythagoras } from '../../../src/games/regions/pythagoras';
import { counted, faceArea, surface } from '../../../src/games/regions/surface';
import { cuboid } from '../../../src/games/regions/volume';
import { box } from '../../../src/maths/solid';
import { length, type Point, plus } from '../../../src/maths/space';
import { drawnRuns } from '../../play/draws';

const areaWithin = (corners: readonly Point[]) =>
  Math.abs(
    corners.reduce((sum, [x, , z], i) => {
      const [nextX, , nextZ] = corners[(i + 1) % corners.length];
      return sum + (x * nextZ - nextX * z) / 2;
    }, 0),
  );

/** Returns what a formula gives as it is written. */
const work = (formula: string, sizes: figures.Measures) => {
  const sum = figures.inNumbers(formula, sizes).replaceAll('×', '*').replaceAll('÷', '/').replaceAll('²', '**2');
  return figures.rounded(new Function(`return ${sum}`)());
};

test('figures are drawn true to their measures, and the inner one has the shorter perimeter', () => {
  for (const question of [...drawnRuns(inShapes), ...drawnRuns(inCircle)].flat()) {
    const { outer, inner } = question;
    for (const [i, figure] of [outer, inner].entries()) {
      const corners = figures.outline(figure);
      const round = corners.reduce(
        (sum, corner, i) => sum + length(plus(corners[(i + 1) % corners.length], corner, -1)),
        0,
      );
      expect(figures.perimeter(figure) / round).toBeCloseTo(1, 2);
      expect(figures.areaOf(figure) / areaWithin(corners)).toBeCloseTo(1, 2);
      for (const { letter, from, to } of figures.lines(figure))
        expect(length(plus(to, from, -1)), letter).toBeCloseTo(figure.sizes[letter], 6);
      if ('order' in question) continue;
      const values = question.formulas[i].map(formula => work(formula, figure.sizes));
      expect(values.filter(value => value === figures.areaOf(figure))).toHaveLength(1);
      expect(values).toHaveLength(3);
    }
    expect(figures.perimeter(outer)).toBeGreaterThan(figures.perimeter(inner));
  }
});

test('no inner figure comes twice', () => {
  for (const play of [...drawnRuns(inShapes), ...drawnRuns(inCircle)])
    expect(new Set(play.map(({ inner }) => JSON.stringify(inner))).size).toBe(3);
});

test('on each square metre that is left grows one flower, none in the pond', () => {
  for (const { outer, inner } of [...drawnRuns(inShapes), ...drawnRuns(inCircle)].flat()) {
    /** The triangles between a point and the sides cover a figure just once if the point is in it. */
    const isIn = (point: Point, figure: figures.Figure) => {
      const corners = figures.outline(figure);
      const sides = corners.map((corner, i) => areaWithin([point, corner, corners[(i + 1) % corners.length]]));
      return sides.reduce((all, side) => all + side, 0) < areaWithin(corners) + 1e-6;
    };
    const left = Math.round(figures.areaOf(outer)) - Math.round(figures.areaOf(inner));
    const flowers = figures.spread(left, outer, inner);
    expect(new Set(flowers.map(String)).size).toBe(left);
    expect(flowers.filter(flower => isIn(flower, outer) && !isIn(flower, inner))).toHaveLength(left);
  }
});

test('every surface has at most two digits', () => {
  for (const { sides } of drawnRuns(surface).flat()) {
    const solid = box(...sides);
    const sum = (faces: 'all' | 'sides') => counted(solid, faces).reduce((all, face) => all + faceArea(solid, face), 0);
    const [length, breadth, height] = sides;
    expect(sum('all')).toBe(2 * (length * breadth + length * height + breadth * height));
    expect(sum('sides')).toBe(2 * (length + breadth) * height);
    expect(sum('all')).toBeLessThan(100);
  }
});

test('all boxes of a run have different volumes', () => {
  for (const play of drawnRuns(cuboid)) expect(new Set(play.map(({ sides: [a, b, c] }) => a * b * c)).size).toBe(6);
});

test('the two cylinders differ, and only one of three formulas gives the floor', () => {
  expect(volumeOf({ radius: 2, height: 10 })).toBe('125.60');
  expect(volumeOf({ radius: 5, height: 10 })).toBe('785.00');
  const places = new Set<number>();
  for (const question of drawnRuns(cylinder).flat()) {
    if (question.step === 'floor') {
      const { radius: r } = question.cylinder;
      const floors = question.options.map(formula => work(formula, { r }));
      expect(floors.filter(floor => floor === work('π × r²', { r }))).toHaveLength(1);
    }
    if (question.step !== 'volume') continue;
    const { cylinders, options } = question;
    expect(cylinders[0].radius).not.toBe(cylinders[1]?.radius);
    expect(new Set(options).size).toBe(3);
    places.add(options.toSorted((one, other) => Number(one) - Number(other)).indexOf(volumeOf(cylinders.at(-1)!)));
  }
  // The right volume is sometimes the smallest, sometimes the middle and sometimes the largest one.
  expect(places.size).toBe(3);
});

test('right triangles have whole sides, and the figures on their sides are outside', () => {
  expect(triples(20).map(sides => sides.join())).toEqual([
    '3,4,5',
    '5,12,13',
    '6,8,10',
    '8,15,17',
    '9,12,15',
    '12,16,20',
  ]);
  const ends = sidesOf([3, 4, 5]);
  expect(ends.map(([from, to]) => Math.round(length(plus(to, from, -1))))).toEqual([3, 4, 5]);
  expect(ends.map(side => Math.round(areaWithin(standOn(side, 'square'))))).toEqual([9, 16, 25]);
  // The squares on the two short sides lie below and to the left.
  expect(cellsOn(ends[0], 3).every(([, , z]) => z > 0)).toBe(true);
  expect(cellsOn(ends[1], 4).every(([x]) => x < 0)).toBe(true);
});

test('half of the triangles to judge have a right angle, and each form comes once', () => {
  for (const play of drawnRuns(pythagoras)) {
    const judged = play.filter(({ form }) => form);
    expect(judged.filter(({ sides }) => hasRightAngle(sides))).toHaveLength(2);
    expect(new Set(judged.map(({ form }) => form)).size).toBe(4);
    expect(play.slice(0, 2).every(({ sides, form }) => hasRightAngle(sides) && !form)).toBe(true);
    expect(new Set(play.map(({ sides }) => sides.join())).size).toBe(6);
    for (const { sides } of play) expect(sides[0] + sides[1]).toBeGreaterThan(sides[2]);
  }
});
