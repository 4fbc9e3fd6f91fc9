// Cuts a bite out of a piece. The teeth leave a wavy line.
import { ray, type Spot } from '../../maths/plane';
import { boxOf, centroidOf, type Outline } from '../../maths/polygons';

const LARGEST = 38;

const pathOf = (corners: readonly Spot[]) => new Path2D(`M${corners.map(({ x, y }) => `${x} ${y}`).join('L')}Z`);

/**
 * Returns the outlines of the bite, of the rest and of the whole piece, measured from the heart of the piece. `outline` is
 * measured from the middle of the whole.
 */
export function biteOf(outline: Outline) {
  const heart = centroidOf(outline);
  const corners = outline.map(({ x, y }) => ({ x: x - heart.x, y: y - heart.y }));
  const { width, height } = boxOf(outline);
  const isSlice = outline.some(({ x, y }) => Math.hypot(x, y) < 1);
  const far = ({ x, y }: Spot) => x * heart.x + y * heart.y;
  // The bite starts at the rim of a round whole, otherwise near the upper corner.
  const from = isSlice
    ? corners.reduce((most, one) => (far(one) > far(most) ? one : most))
    : { x: 0.3 * width, y: -height / 2 };
  const size = Math.min(LARGEST, (isSlice ? 0.5 : 0.7) * width);
  const teeth = Array.from({ length: 72 }, (_, i) => 0.8 + 0.2 * Math.abs(Math.sin((i * Math.PI) / 12)));
  const hole = pathOf(teeth.map((far, i) => ray(from, 5 * i, size * far)));
  /** Everything except the hole. */
  const rest = new Path2D('M-999-999H999V999H-999Z');
  rest.addPath(hole);
  return { hole, rest, whole: pathOf(corners) };
}
