// The questions on photos: which copy has the same shape, and what is the ratio of the sides.
import { highestCommonFactor } from '../../maths/numbers';
import { type Random, shuffle, unlike } from '../chance';

/** The animals in the photos. */
export const PHOTOS = ['cat', 'monkey', 'dog', 'frog', 'tiger', 'lion', 'panda', 'monster'] as const;
export type Photo = (typeof PHOTOS)[number];
export type Size = readonly [width: number, height: number];

export interface Copies {
  photo: Photo;
  size: Size;
  /** The copies from left to right. One has the shape of the photo. */
  copies: readonly Size[];
}

/** Photos in landscape, portrait, long and square shape, and the scale of their copies. */
const SHAPES: readonly { size: Size; scale: number }[] = [
  { size: [16, 12], scale: 0.62 },
  { size: [12, 16], scale: 0.75 },
  { size: [18, 9], scale: 0.55 },
  { size: [14, 14], scale: 0.7 },
];

const times = ([width, height]: Size, across: number, down = across): Size => [width * across, height * down];

/** Returns the sizes whose sides have the same ratio as those of a photo. */
export const withRatio = ([width, height]: Size, sizes: readonly Size[]) =>
  sizes.filter(([across, down]) => Math.abs(width * down - height * across) < 1e-6);

/** Draws photos of different animals, each with three copies. */
export function photoCopies(random: Random, rounds: number): Copies[] {
  const photos = shuffle(random, PHOTOS);
  return SHAPES.slice(0, rounds).map(({ size, scale }, i) => {
    // The right copy is sometimes the smallest, so that its size doesn't give it away.
    const own = scale * random.pick([0.7, 1]);
    const copies = [times(size, own), times(size, scale * 0.62, scale), times(size, scale, scale * 0.62)];
    return { photo: photos[i], size, copies: shuffle(random, copies) };
  });
}

export interface Sides {
  photo: Photo;
  /** Width and height, in centimetres. */
  size: Size;
  /** The order in which the ratio names the sides. x is the width, y the height. */
  asked: 'x : y' | 'y : x';
  /** The ratios to choose from, from top to bottom. */
  ratios: readonly Size[];
}

/** The sides in the order in which they are asked for. */
export const inOrder = ({ size, asked }: Pick<Sides, 'size' | 'asked'>): Size =>
  asked === 'x : y' ? size : [size[1], size[0]];

/**
 * The ratio of the sides, the smaller term first. 8 : 12 and 15 : 10 count as the same shape: their choices would be the same.
 */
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
    const asked = i ? random.pick(['x : y', 'y : x'] as const) : 'x : y';
    const [one, other] = inOrder({ size, asked });
    const shared = highestCommonFactor(one, other);
    const right: Size = [one / shared, other / shared];
    const ratios = [right, [right[1], right[0]] as const, [right[0] + 1, right[1] + 1] as const];
    return { photo: photos[i], size, asked, ratios: shuffle(random, ratios) };
  });
}
