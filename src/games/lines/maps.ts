// Twelve maps on which lines meet in one spot and make five angles. Two are given; the others follow from them.
import type { AnglePair } from './corners';

export interface LineMap {
  /** The directions of the arms in degrees, in order round the spot. */
  arms: readonly number[];
  /** The two angles whose measure is written, by the index of their first arm. */
  given: readonly [number, number];
  /** The index of the angle with the sign of a right angle. */
  square?: number;
}

/** Returns a map with two lines that cross at an angle, and a third arm, `third` degrees from the first one. */
const crossing = (lean: number, cross: number, third: number): LineMap => ({
  arms: [0, third, cross, 180, 180 + cross].map(arm => lean + arm),
  given: [0, 1],
});

export const MAPS: readonly LineMap[] = [
  crossing(0, 120, 50),
  crossing(-15, 110, 40),
  crossing(10, 130, 85),
  crossing(-20, 140, 65),
  crossing(5, 125, 80),
  { arms: [-8, 22, 82, 172, 242], given: [0, 3], square: 2 },
  crossing(20, 115, 75),
  crossing(-5, 70, 30),
  crossing(-10, 135, 95),
  { arms: [12, 47, 102, 192, 282], given: [0, 2] },
  crossing(15, 105, 30),
  crossing(-25, 145, 100),
];

/** The kinds of pairs that these maps ask for. */
export const PAIRS: readonly AnglePair[] = [
  'linear',
  'opposite',
  'oppositeAcute',
  'oppositeObtuse',
  'oppositeRight',
  'adjacent',
  'adjacent180',
  'adjacent90',
  'adjacentOnly',
];
