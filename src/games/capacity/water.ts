// Vessels as flat shapes, without any drawing: as much water as there is, so much of the shape is blue.

import type { Spot } from '../../maths/plane';
import { areaOf, type Outline } from '../../maths/polygons';

/** How wide it is at some heights, from its floor to its rim; between them its sides are straight. */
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

/** The same form, so large that it holds this much. */
export const holding = (shape: Shape, amount: number) => scaled(shape, Math.sqrt(amount / area(shape)));

/** The same form, as large as fits. */
export const fitting = (shape: Shape, width: number, height: number) =>
  scaled(shape, Math.min(width / widthOf(shape), height / heightOf(shape)));

/** How high the water stands when this share of the vessel is full. */
export function level(shape: Shape, share: number): number {
  let water = share * area(shape);
  for (const { low, under, over, high } of slices(shape)) {
    const room = ((under + over) / 2) * high;
    if (water > room) {
      water -= room;
      continue;
    }
    const wider = (over - under) / high;
    // The water's own shape holds just this much: wider * h² / 2 + under * h = water.
    return low + (Math.abs(wider) < 1e-6 ? water / under : (Math.sqrt(under ** 2 + 2 * wider * water) - under) / wider);
  }
  return heightOf(shape);
}

/** How wide the vessel is at this height. */
export function widthAt(shape: Shape, at: number): number {
  const slice = slices(shape).find(({ low, high }) => at <= low + high);
  if (!slice) return shape[shape.length - 1][1];
  const { low, under, over, high } = slice;
  return under + ((over - under) * (at - low)) / high;
}

/** The water in a vessel that leans, by so many degrees clockwise, as corners on the vessel: its surface stays level. */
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
