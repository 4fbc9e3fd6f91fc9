// The pictures on the large square of a right triangle, by the length of its side. Each unit square from the two small squares
// becomes a pixel.
import { PALETTE } from '../../colours';

/** The colours of the pixels. White ones are eyes. Those around the creature are there, too, so that all can be counted. */
const COLORS: Readonly<Record<string, number>> = {
  '.': 0xcfe8fb,
  '#': 0x7ccb5f,
  d: 0x3f8f3a,
  o: PALETTE.paper,
  r: PALETTE.red,
  y: 0xffe08a,
  f: 0xff8a2b,
  v: 0xb99cf5,
};

// biome-ignore format: pictures
const PICTURES = {
  5: [
    'v...v',
    '.vvv.',
    'vovov',
    'vvvvv',
    'v.v.v',
  ],
  10: [
    'f........f',
    'ff......ff',
    'ffffffffff',
    'ffffffffff',
    'ffoffffoff',
    'ffffffffff',
    'ffffrrffff',
    'yyffyyffyy',
    '.yyyyyyyy.',
    '..ff..ff..',
  ],
  13: [
    '....##.......',
    '...####....r.',
    '..#.o##...rr.',
    '.######..rrr.',
    'ff#####.rrrr.',
    'f..####rrrr..',
    '...######r...',
    '..yy######..#',
    '..yyy#####..#',
    '..yyy#######.',
    '...yy######..',
    '..dd...dd....',
    '.ddd..ddd....',
  ],
} satisfies Record<number, readonly string[]>;
/** The sides of the squares that become a picture. */
export type PixelSide = keyof typeof PICTURES;
export const PIXEL_SIDES = Object.keys(PICTURES).map(Number) as PixelSide[];

/**
 * Returns the colours of the pixels, row by row from the lower right one. This is the order of the unit squares from the side
 * that the square shares with the triangle.
 */
export const pixelsOf = (side: PixelSide) => [...PICTURES[side].join('')].reverse().map(sign => COLORS[sign]);
