// What the games on fractions ask has one right answer, also to the eye.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import { type Activity, draw } from '../../../src/games/activity';
import { equalParts, missingPiece } from '../../../src/games/fractions/activities';
import { loosePieces } from '../../../src/games/fractions/missing';
import { ontoFirst } from '../../../src/games/fractions/whole';
import { areaOf, boxOf, cut, type Outline, slice } from '../../../src/widgets/cuts';

/** The questions of many plays. */
const many = <Question>(activity: Activity<'fractions', Question>, rounds = 6) =>
  Array.from({ length: 200 }, (_, seed) =>
    draw(activity, new Phaser.Math.RandomDataGenerator([String(seed)]), rounds),
  ).flat();

const size = (outline: Outline) => Math.abs(areaOf(outline));

test.for(['biscuits', 'flags'] as const)('one of three %s has equal parts, and they cover one another', things => {
  for (const { whole, cuts } of many(equalParts(things))) {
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

test.for(['parts', 'halves', 'slices', 'several'] as const)('one of three pieces fills the gap (%s)', set => {
  for (const missing of many(missingPiece(set))) {
    const { whole, parts, first, gap } = missing;
    const hole = size(slice(whole, 100, gap / parts, first / parts));
    const ratios = loosePieces(missing, 100).map(piece => size(piece) / hole);
    const others = ratios.filter(ratio => Math.abs(ratio - 1) > 0.001);
    expect(others).toHaveLength(2);
    for (const ratio of others) expect(Math.max(ratio, 1 / ratio)).toBeGreaterThan(1.3);
  }
});
