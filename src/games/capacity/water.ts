// Vessels as flat shapes, without any drawing. The area of the blue part is in proportion to the amount of water.
import type { Spot } from '../../maths/plane';
import { areaOf, type Outline } from '../../maths/polygons';

/** The widths of a vessel at some heights, from its floor to its rim. Its sides are straight between them. */
export type Shape = readonly (readonly [height: number, width: number])[];

export const heightOf = (shape: Shape) => shape[shape.length - 1][0];
export const widthOf = (shape: Shape) => Math.max(...shape.map(([, width]) => width));

const slices = (shape: Shape) =>
  shape.slice(1).map(([top, over], i) => {
    const [low, under] = shape[i];
    return { low, under, over, high: top - low };
  });

export const area = (shape: Shape) =>
  slices(shape).reduce((sum, { under, over, high }) => sum + ((under + over) / 2) * high, 0);

const scaled = (shape: Shape, scale: number): Shape => shape.map(([height, width]) => [height * scale, width * scale]);

/** Scales a shape so that it holds this amount. */
export const holding = (shape: Shape, amount: number) => scaled(shape, Math.sqrt(amount / area(shape)));

/** Scales a shape so that it is as large as fits. */
export const fitting = (shape: Shape, width: number, height: number) =>
  scaled(shape, Math.min(width / widthOf(shape), height / heightOf(shape)));

/** Returns the height of the water when this share of the vessel is full. */
export function level(shape: Shape, share: number): number {
  let water = share * area(shape);
  for (const { low, under, over, high } of slices(shape)) {
    const room = ((under + over) / 2) * high;
    if (water > room) {
      water -= room;
      continue;
    }
    const wider = (over - under) / high;
    // The area of the water is wider * h² / 2 + under * h, which is solved for h.
    return low + (Math.abs(wider) < 1e-6 ? water / under : (Math.sqrt(under ** 2 + 2 * wider * water) - under) / wider);
  }
  return heightOf(shape);
}

/** Returns the width of the vessel at this height. */
export function widthAt(shape: Shape, at: number): number {
  const slice = slices(shape).find(({ low, high }) => at <= low + high);
  if (!slice) return shape[shape.length - 1][1];
  const { low, under, over, high } = slice;
  return under + ((over - under) * (at - low)) / high;
}

/** Returns the corners of the water in a vessel that leans clockwise. Its surface stays level. */
export function leaning(vessel: Outline, degrees: number, share: number): Outline {
  const turn = (degrees * Math.PI) / 180;
  const high = ({ x, y }: Spot) => -x * Math.sin(turn) - y * Math.cos(turn);
  const below = (level: number) =>
    vessel.flatMap((from, i): Outline => {
      const to = vessel[(i + 1) % vessel.length];
      const way = (level - high(from)) / (high(to) - high(from));
      const kept = high(from) <= level ? [from] : [];
      const isCut = high(from) <= level !== high(to) <= level;
      return isCut ? [...kept, { x: from.x + way * (to.x - from.x), y: from.y + way * (to.y - from.y) }] : kept;
    });
  const heights = vessel.map(high);
  let [low, top] = [Math.min(...heights), Math.max(...heights)];
  for (let i = 0; i < 12; i++) {
    const level = (low + top) / 2;
    if (areaOf(below(level)) < share * areaOf(vessel)) low = level;
    else top = level;
  }
  return below(top);
}
