// Twelve maps on which lines meet in one spot and make five angles. Two are given; the others follow from them.
import type { Pair } from './corners';

export interface LineMap {
  /** Where the arms point, round the spot. */
  arms: readonly number[];
  /** The angles whose measure is written, by the number of their first arm. */
  given: readonly [number, number];
  /** The angle with the mark of a right one. */
  square?: number;
}

/** Two lines that cross at an angle, and a third arm so many degrees from the first one. */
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

/** What is asked on such maps. */
export const PAIRS: readonly Pair[] = [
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
