// Who waits for the answer: first large below the rods, then beside the task. As a rule it is too short, until the rods lie in its
// middle. Where fractions are divided, somebody cuts.
import type * as Phaser from 'phaser';
import type { Fraction } from '../../maths/fraction';
import type { Surface } from '../../widgets/stage/surface';

/** Where somebody waits, and how many times as large. */
export const PLACES = {
  /** On the edge of the jig. */
  BESIDE: { x: 790, y: 156, size: 0.8 },
  /** The place of the answer is free while the child builds, and that of the second fraction at first. */
  BELOW: { x: 700, y: 484, size: 0.66 },
  LARGE: { x: 676, y: 424, size: 1.2 },
  /** Beside a whole number that lies there alone. */
  ALONE: { x: 848, y: 340, size: 1 },
};

/** The answer in its frame. */
export interface Answer {
  part: Surface<'rods'>;
  frame: Phaser.GameObjects.Rectangle;
  /** As the child has written it; its rods are in the part, from `left` on. */
  typed: Fraction;
  left: number;
  unit: number;
  /** Where it comes, and how many times as large. */
  to: { y: number; scale: number };
}

export interface Ending {
  /** The colour of what rods lie in. */
  readonly coat: number;
  /** The room that it needs beside the rods. */
  readonly beside: number;
  wait(place: keyof typeof PLACES, ms?: number): void;
  come(answer: Answer): void;
}
