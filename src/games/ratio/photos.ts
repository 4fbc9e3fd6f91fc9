// Which photos of other sizes have kept their shape, and in which ratio the sides of a photo are.
import { highestCommonFactor } from '../../maths/numbers';
import { type Random, shuffle, unlike } from '../chance';

/** The friends who had a photo taken. */
export const PHOTOS = ['cat', 'monkey', 'dog', 'frog', 'tiger', 'lion', 'panda', 'monster'] as const;
export type Photo = (typeof PHOTOS)[number];
export type Size = readonly [width: number, height: number];

export interface Copies {
  photo: Photo;
  size: Size;
  /** The first has kept the shape. */
  copies: readonly Size[];
  /** The places of the copies, from the left. */
  order: readonly number[];
}

/** Lying, upright, long and square photos, and how much smaller their copies are. */
const SHAPES: readonly { size: Size; scale: number }[] = [
  { size: [16, 12], scale: 0.62 },
  { size: [12, 16], scale: 0.75 },
  { size: [18, 9], scale: 0.55 },
  { size: [14, 14], scale: 0.7 },
];

const times = ([width, height]: Size, across: number, down = across): Size => [width * across, height * down];

export const sameShape = ([a, b]: Size, [c, d]: Size) => Math.abs(a * d - b * c) < 1e-6;

/** No photo comes twice. */
export function photoCopies(random: Random, rounds: number): Copies[] {
  const photos = shuffle(random, PHOTOS);
  return SHAPES.slice(0, rounds).map(({ size, scale }, i) => {
    // The right one is now the smallest, now as large as the others.
    const own = scale * random.pick([0.7, 1]);
    const copies = [times(size, own), times(size, scale * 0.62, scale), times(size, scale, scale * 0.62)];
    return { photo: photos[i], size, copies, order: shuffle(random, [0, 1, 2]) };
  });
}

export interface Sides {
  photo: Photo;
  /** In centimetres. */
  size: Size;
  /** Which side is named first. */
  asked: 'x : y' | 'y : x';
  /** The first is right. */
  ratios: readonly Size[];
  order: readonly number[];
}

/** Its sides in lowest terms, whichever is longer: with the same ratios to choose from, 8 : 12 is known from 15 : 10. */
const shapeOf = ([width, height]: Size) => {
  const shared = highestCommonFactor(width, height);
  return [width / shared, height / shared].sort().join();
};

const SIZES: readonly Size[] = [
  [12, 9],
  [15, 10],
  [8, 12],
  [20, 15],
  [10, 4],
];

export function photoSides(random: Random, rounds: number): Sides[] {
  const photos = shuffle(random, PHOTOS);
  return unlike(random, SIZES, rounds, shapeOf).map((size, i) => {
    // The first question names the sides in their order.
    const asked = i ? random.pick(['x : y', 'y : x'] as const) : 'x : y';
    const [one, other] = asked === 'x : y' ? size : [size[1], size[0]];
    const shared = highestCommonFactor(one, other);
    const right: Size = [one / shared, other / shared];
    const ratios = [right, [right[1], right[0]] as const, [right[0] + 1, right[1] + 1] as const];
    return { photo: photos[i], size, asked, ratios, order: shuffle(random, [0, 1, 2]) };
  });
}
