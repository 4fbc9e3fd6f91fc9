// The uses of measured things: a picture that comes at the end, and the place of the thing in it.
import type { PictureName } from '../../widgets/stage/stage';

/**
 * A picture, and the place of the thing in it. (x, y) is the thing's middle, from the foot of the picture. At angle 0 the thing
 * is as it was drawn.
 */
export interface Use {
  picture: PictureName<'length'>;
  x: number;
  y: number;
  angle: number;
  /** The pixels of the thing's longer side. */
  size: number;
}
const use = (picture: Use['picture'], x: number, y: number, angle: number, size: number): Use => ({
  picture,
  x,
  y,
  angle,
  size,
});

/** The uses of all things but the skateboard and the broom, on which the owl rides. */
export const USES: Partial<Record<string, Use>> = {
  key: use('use-door', 71, -104, 180, 92),
  crayon: use('use-drawing', 72, -146, -135, 170),
  pencil: use('use-drawing', 72, -146, -135, 180),
  paintbrush: use('use-drawing', 72, -146, -135, 190),
  feather: use('use-letter', 66, -142, 24, 190),
  carrot: use('friend-rabbit-glad', 0, -58, 60, 120),
  baguette: use('friend-mouse-glad', 0, -56, 0, 250),
  candle: use('use-cake', 0, -186, 0, 110),
  spoon: use('use-soup', 44, -150, 200, 180),
  toothbrush: use('friend-bear-glad', 74, -66, -90, 150),
  flute: use('use-notes', -164, -46, 110, 150),
  guitar: use('use-notes', -216, -46, -18, 190),
  screwdriver: use('use-robot', 104, -196, -135, 130),
  saw: use('use-hut', 90, -50, -30, 190),
  axe: use('use-fire', 84, -94, 120, 190),
};
