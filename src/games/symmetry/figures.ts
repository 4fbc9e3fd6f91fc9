// The figures that a child completes on the dot board: each half or quarter runs from mirror to mirror.
import { type Dot, type Path, path } from './dots';

export interface Figure {
  path: Path;
  color: number;
  /** Where its eyes open when it is whole. */
  face: Dot;
}

const figure = (dots: string, color: number, ...face: [column: number, row: number]): Figure => ({
  path: path(dots),
  color,
  face,
});

/** Left halves. */
export const HALVES: readonly Figure[] = [
  // A house, a heart, a butterfly, a robot.
  figure('0,-3 -1,-3 -5,-1 -3,-1 -3,3 -1,3 -1,1 0,1', 0xff8a7a, 0, -0.9),
  figure('0,-2 -1,-3 -4,-3 -5,-2 0,3', 0xff7eb6, 0, -0.6),
  figure('0,-1 -2,-3 -5,-3 -5,-1 -4,0 -2,0 -4,2 -3,3 -1,3 0,1', 0xb99cf5, 0, 0),
  figure('0,-3 -2,-3 -2,-1 -4,-1 -4,0 -2,0 -2,3 -1,3 -1,1 0,1', 0x7cc4f5, 0, -2),
  // A spaceship, a rocket, a bear.
  figure('0,-3 -1,-3 -2,-2 -2,-1 -3,-1 -5,1 -5,2 -4,2 -4,3 -3,3 -3,2 0,2', 0x63c05b, 0, 0.6),
  figure('0,-3 -1,-3 -2,-2 -2,0 -5,3 -2,3 -2,2 -1,2 -1,3 0,3', 0xffd84a, 0, -0.9),
  figure('0,-2 -2,-2 -3,-3 -4,-3 -5,-2 -5,1 -3,3 0,3', 0xffb04d, 0, 0.2),
];

/** Upper left quarters: a cross, a clover, a tower on its image, a star. */
export const QUARTERS: readonly Figure[] = [
  figure('0,-3 -1,-3 -1,-1 -4,-1 -4,0', 0xff8a7a, 0, 0),
  figure('0,-1 -2,-3 -5,-3 -5,-2 -3,0', 0x63c05b, 0, 0),
  figure('0,-3 -1,-3 -1,-2 -3,-2 -3,-1 -5,-1 -5,0', 0x7cc4f5, 0, 0),
  figure('0,-3 -2,-1 -4,-3 -5,-2 -3,0', 0xffd84a, 0, 0),
];
