// The figures that a child completes on the dot board. The path of each half or quarter runs from mirror to mirror.
import { PALETTE } from '../../colours';
import { type Dot, type Path, pathOf } from './dots';

/**
 * A coloured area by its corners, or a disc by its middle and its radius in pixels. The mirrors repeat it on their other side.
 */
export type ColourPart = readonly [color: number, dots: string, radius?: number];

export interface Figure {
  path: Path;
  color: number;
  /** The place and the size of the eyes, which open when the figure is whole. */
  face: Dot;
  size: number;
  /** The coloured areas on the whole figure. */
  parts: readonly ColourPart[];
}

/** The figures that hover when they are whole. The others hop. */
export const FLYING: readonly string[] = ['butterfly', 'spaceship', 'rocket', 'satellite', 'station', 'drone'];

const figure = (
  dots: string,
  color: number,
  [column, row, size = 1]: readonly [...Dot, size?: number],
  ...parts: readonly ColourPart[]
): Figure => ({
  path: pathOf(dots),
  color,
  face: [column, row],
  size,
  parts,
});

const [RED, DARK, FIRE, GLASS, LAMP] = [0xc8434a, 0x24304a, 0xff8a2b, 0xc9f0ff, 0xffe08a];

/** Left halves. */
export const HALVES = {
  house: figure(
    '0,-3 -1,-3 -5,-1 -3,-1 -3,3 -1,3 -1,1 0,1',
    0xff8a7a,
    [0, -1.85],
    [RED, '-1,-3 -5,-1 5,-1 1,-3'],
    [PALETTE.paper, '-2.6,-0.5 -1.4,-0.5 -1.4,0.8 -2.6,0.8'],
    [LAMP, '-2.45,-0.35 -1.55,-0.35 -1.55,0.65 -2.45,0.65'],
    [0x4fb35a, '-2.75,0.75 -1.25,0.75 -1.4,1.2 -2.6,1.2'],
  ),
  heart: figure(
    '0,-2 -1,-3 -4,-3 -5,-2 0,3',
    0xff7eb6,
    [0, -0.6],
    [0xffc2dd, '-3.6,-2.1', 20],
    [0xff4f94, '-1.5,-0.3', 17],
  ),
  butterfly: figure(
    '0,-1 -2,-3 -5,-3 -5,-1 -4,0 -2,0 -4,2 -3,3 -1,3 0,1',
    0xb99cf5,
    [0, 0],
    [0xffd84a, '-3.7,-1.8', 40],
    [0xff7eb6, '-3.7,-1.8', 22],
    [0xffd84a, '-2.4,2', 25],
    [0x6b46b8, '-0.55,-1.4 0.55,-1.4 0.55,1.5 -0.55,1.5'],
    [0x6b46b8, '0,-1.4', 36],
  ),
  robot: figure(
    '0,-3 -2,-3 -2,-1 -4,-1 -4,0 -2,0 -2,3 -1,3 -1,1 0,1',
    0x7cc4f5,
    [0, -2],
    [DARK, '-1.4,-0.8 1.4,-0.8 1.4,0.6 -1.4,0.6'],
    [0x8fdc8a, '-0.8,-0.1', 17],
    [FIRE, '0,-0.1', 12],
    [PALETTE.paper, '-3.6,-0.5', 20],
    [DARK, '-2,2.5 -1,2.5 -1,3 -2,3'],
  ),
  spaceship: figure(
    '0,-3 -1,-3 -2,-2 -2,-1 -3,-1 -5,1 -5,2 -4,2 -4,3 -3,3 -3,2 0,2',
    PALETTE.leafLight,
    [0, -0.5],
    [FIRE, '-4,3 -4,3.3 -3.5,3.65 -3,3.3 -3,3'],
    [DARK, '-4,2 -3,2 -3,3 -4,3'],
    [RED, '-1,-3 -2,-2 2,-2 1,-3'],
    [RED, '-3,-1 -5,1 -5,2 -3,2'],
    [DARK, '0,-0.5', 80],
    [GLASS, '0,-0.5', 68],
    [LAMP, '-2.2,1.3', 15],
    [LAMP, '-1.1,1.5', 15],
  ),
  rocket: figure(
    '0,-3 -1,-3 -2,-2 -2,0 -5,3 -2,3 -2,2 -1,2 -1,3 0,3',
    0xffd84a,
    [0, -0.7],
    [FIRE, '-0.9,3 0,3.65 0.9,3'],
    [RED, '-2,0 -5,3 -2,3'],
    [RED, '-1,-3 -2,-2 2,-2 1,-3'],
    [DARK, '0,-0.7', 66],
    [GLASS, '0,-0.7', 56],
  ),
  bear: figure(
    '0,-2 -2,-2 -3,-3 -4,-3 -5,-2 -5,1 -3,3 0,3',
    0xffb04d,
    [0, 0.1, 2],
    [0xd9772b, '-3.7,-1.9', 30],
    [0xffe7cb, '0,0.75', 66],
    [0x6b3e26, '0,0.1', 15],
    [0xff8a7a, '-2.2,1', 24],
  ),
};

/** Upper left quarters. */
export const QUARTERS = {
  satellite: figure(
    '0,-3 -1,-3 -1,-1 -4,-1 -4,0',
    0xdfe8f2,
    [0, 0],
    [0x2f6fc0, '-3.8,-0.8 -2.9,-0.8 -2.9,-0.08 -3.8,-0.08'],
    [0x2f6fc0, '-2.7,-0.8 -1.8,-0.8 -1.8,-0.08 -2.7,-0.08'],
    [FIRE, '-1,-1.4 0,-1.4 0,-1.15 -1,-1.15'],
    [RED, '0,-2.3', 40],
    [PALETTE.paper, '0,-2.3', 22],
  ),
  clover: figure(
    '0,-1 -2,-3 -5,-3 -5,-2 -3,0',
    PALETTE.leafLight,
    [0, 0],
    [0xc6f0a4, '-1,-1.1 -2.2,-2.4 -4.3,-2.4 -4.3,-2 -2.6,-0.5'],
  ),
  station: figure(
    '0,-3 -1,-3 -1,-2 -3,-2 -3,-1 -5,-1 -5,0',
    0x7cc4f5,
    [0, 0],
    [RED, '-5,-1 -4.5,-1 -4.5,0 -5,0'],
    [RED, '-1,-3 0,-3 0,-2.7 -1,-2.7'],
    [DARK, '-3.6,0', 34],
    [LAMP, '-3.6,0', 25],
    [DARK, '-2.2,-1.3', 32],
    [GLASS, '-2.2,-1.3', 23],
    [DARK, '0,-2', 36],
    [GLASS, '0,-2', 27],
  ),
  drone: figure(
    '0,-3 -2,-1 -4,-3 -5,-2 -3,0',
    0xffd84a,
    [0, 0],
    [DARK, '-4.1,-2.1', 46],
    [GLASS, '-4.1,-2.1', 38],
    [DARK, '-4.1,-2.1', 9],
    [RED, '0,-3 -0.8,-2.2 0,-2.2'],
    [0xffb02e, '0,-1.9 -2.1,0 0,0'],
  ),
};

export type FigureName = keyof typeof HALVES | keyof typeof QUARTERS;
export const FIGURES: Record<FigureName, Figure> = { ...HALVES, ...QUARTERS };
