// Round walls are drawn with one outline, whatever way the eye sees them.
import { expect, test } from 'vitest';
import { isSmooth, prism, pyramid, regular, type Solid } from '../../src/maths/solid';
import { dot, normalOf, seenFrom, towards } from '../../src/maths/space';
import { outlineOf, wallsOf } from '../../src/widgets/solids/walls';

const SIDES = 24;
const EYE = { turn: -30, tilt: 25 };

const seen = (solid: Solid) =>
  solid.faces.map((face, i) => {
    const corners = face.map(corner => solid.corners[corner]);
    return {
      corners,
      flat: corners.map(corner => seenFrom(EYE, corner)),
      side: Math.sign(dot(normalOf(corners), towards(EYE))),
      smooth: (corner: number) => isSmooth(solid, i, corner),
    };
  });

// The round wall is seen from outside in front and from inside behind. Two upright lines end each of these parts.
test.each([
  ['cylinder', prism(regular(SIDES, 0.26), 2.4), 4, 2 * SIDES + 2 * (SIDES + 2)],
  ['cone', pyramid(regular(SIDES, 0.26), 2.4), 3, SIDES + SIDES + 2 * 2],
  ['box', prism(regular(4, 1), 1), 6, 6 * 4],
])('a %s has no line within its walls', (_, solid, count, edges) => {
  const outlines = wallsOf(seen(solid)).map(outlineOf);
  expect(outlines).toHaveLength(count);
  expect(outlines.flat()).toHaveLength(edges);
});
