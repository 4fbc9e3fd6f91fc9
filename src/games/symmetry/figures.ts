// The figures that a child completes on the dot board: each half or quarter runs from mirror to mirror.
import { PALETTE } from '../../widgets/colours';
import { type Dot, type Path, path } from './dots';

export interface Figure {
  path: Path;
  color: number;
  /** Where its eyes open when it is whole. */
  face: Dot;
}

/** These take off when they are whole; the others hop. */
export const FLYING: readonly string[] = ['butterfly', 'spaceship', 'rocket', 'star'];

const figure = (dots: string, color: number, ...face: [column: number, row: number]): Figure => ({
  path: path(dots),
  color,
  face,
});

/** Left halves. */
export const HALVES = {
  house: figure('0,-3 -1,-3 -5,-1 -3,-1 -3,3 -1,3 -1,1 0,1', 0xff8a7a, 0, -0.9),
  heart: figure('0,-2 -1,-3 -4,-3 -5,-2 0,3', 0xff7eb6, 0, -0.6),
  butterfly: figure('0,-1 -2,-3 -5,-3 -5,-1 -4,0 -2,0 -4,2 -3,3 -1,3 0,1', 0xb99cf5, 0, 0),
  robot: figure('0,-3 -2,-3 -2,-1 -4,-1 -4,0 -2,0 -2,3 -1,3 -1,1 0,1', 0x7cc4f5, 0, -2),
  spaceship: figure('0,-3 -1,-3 -2,-2 -2,-1 -3,-1 -5,1 -5,2 -4,2 -4,3 -3,3 -3,2 0,2', PALETTE.leafLight, 0, 0.6),
  rocket: figure('0,-3 -1,-3 -2,-2 -2,0 -5,3 -2,3 -2,2 -1,2 -1,3 0,3', 0xffd84a, 0, -0.9),
  bear: figure('0,-2 -2,-2 -3,-3 -4,-3 -5,-2 -5,1 -3,3 0,3', 0xffb04d, 0, 0.2),
};

/** Upper left quarters. */
export const QUARTERS = {
  cross: figure('0,-3 -1,-3 -1,-1 -4,-1 -4,0', 0xff8a7a, 0, 0),
  clover: figure('0,-1 -2,-3 -5,-3 -5,-2 -3,0', PALETTE.leafLight, 0, 0),
  tower: figure('0,-3 -1,-3 -1,-2 -3,-2 -3,-1 -5,-1 -5,0', 0x7cc4f5, 0, 0),
  star: figure('0,-3 -2,-1 -4,-3 -5,-2 -3,0', 0xffd84a, 0, 0),
};

export type FigureName = keyof typeof HALVES | keyof typeof QUARTERS;
export const FIGURES: Record<FigureName, Figure> = { ...HALVES, ...QUARTERS };
