// What the squares of a right triangle show together, and neither of them alone: a picture of as many pixels as the large one
// has, by the length of its side.
import { PALETTE } from '../../colours';

/** The rest is left out. White ones are eyes. */
const COLORS: Readonly<Partial<Record<string, number>>> = {
  '#': 0x7ccb5f,
  d: 0x3f8f3a,
  o: PALETTE.paper,
  r: PALETTE.red,
  y: 0xffe08a,
  f: 0xff8a2b,
  v: 0xb99cf5,
};

// biome-ignore format: pictures
const PICTURES: Readonly<Record<number, readonly string[]>> = {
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
};

/** The colours from the lower right pixel on, row by row: so the squares lie on the side that they share with the triangle. */
export const pixelsOf = (side: number) => [...PICTURES[side].join('')].reverse().map(sign => COLORS[sign]);
