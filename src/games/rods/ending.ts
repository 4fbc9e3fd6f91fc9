// The end of a question with rods. An animal or vehicle waits for it: most are too short, and the rods become their
// middle. In divisions somebody cuts the rods.
import type * as Phaser from 'phaser';
import type { Fraction } from '../../maths/fraction';
import type { Rect } from '../../widgets/stage/screen';
import type { Surface } from '../../widgets/stage/surface';

/** The places of the animal or vehicle that waits, with its scale. */
export const PLACES = {
  /** Beside the task. */
  BESIDE: { x: 804, y: 138, size: 0.88 },
  /** Beside a whole number that is shown alone. */
  ALONE: { x: 848, y: 340, size: 1 },
};

/** The finished answer in its frame. */
export interface FramedAnswer {
  part: Surface<'rods'>;
  frame: Phaser.GameObjects.Rectangle;
  /** The answer as the child has typed it. Its rods begin at `left`. */
  typed: Fraction;
  left: number;
  unit: number;
  /** The place and scale of the answer at the end. */
  to: { y: number; scale: number };
}

export interface Ending {
  /** The colour of the wood around the rods. */
  readonly coat: number;
  /** The width that the animal or vehicle needs beside the rods, in pixels at scale 1. */
  readonly beside: number;
  /** The width that it needs at least, in pixels on the screen. */
  readonly least: number;
  wait(place: keyof typeof PLACES, ms?: number): void;
  /** Holds this area with both fractions while the child lays them. */
  hold(area: Rect): void;
  come(answer: FramedAnswer): void;
}
