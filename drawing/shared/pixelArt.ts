// Grounds and figures in large pixels, as on an old games console. The colours of the grounds stand in
// src/widgets/look/worktops.ts.
import { css, mix, PALETTE } from '../../src/colours';
import { LEDGE, WORKTOPS } from '../../src/widgets/look/worktops';
import { type Drawing, drawing } from '../kit';
import { ground, rect } from './grounds';

type Colours = Readonly<Record<string, string>>;

/** Draws rows of square pixels. Each letter is a colour, a dot is transparent. */
const pixels = (rows: readonly string[], colours: Colours, size: number, x: number, y: number) =>
  rows
    .flatMap((row, r) =>
      [...row.matchAll(/([^.])\1*/g)].map(({ 0: run, 1: letter, index }) =>
        // A little too large, so that no gap shows between neighbours.
        rect(x + index * size, y + r * size, run.length * size + 0.4, size + 0.4, colours[letter]),
      ),
    )
    .join('');

const COLOURS: Colours = {
  k: '#16203A',
  n: '#EAF1FD',
  m: '#B3C5E6',
  r: '#FF4D5E',
  s: '#FFD9B0',
  w: '#FFFFFF',
  y: '#FFD23F',
  o: '#E39A12',
  b: '#6B3A1E',
  B: '#A8622F',
  c: '#7FE3FF',
  d: '#2FA9DB',
  v: '#8A4FE0',
  g: '#6BD66A',
  G: '#2E9B47',
};

export function sprite(size: number, ...rows: readonly string[]): Drawing {
  const [width, height] = [rows[0].length * size, rows.length * size];
  return drawing(width, height, pixels(rows, COLOURS, size, -width / 2, -height / 2));
}

/** The upper left pixel of an eye, which has room for three by two. */
type Eye = readonly [x: number, y: number];

/** Draws a figure twice: as it waits, and with its eyes shut for joy. */
export function twoFaces(size: number, eyes: readonly Eye[], ...rows: readonly string[]) {
  const laughing = rows.map((row, y) => {
    const letters = [...row];
    for (const [x, top] of eyes) {
      const shut = [' k ', 'k k'][y - top];
      // Between the lines is the colour of the face, as below the eye.
      const skin = rows[top + 2][x + 1];
      if (shut) letters.splice(x, 3, ...shut.replaceAll(' ', skin));
    }
    return letters.join('');
  });
  return [sprite(size, ...rows), sprite(size, ...laughing)] as const;
}

/** The scenery on the land. `g` is its colour, `l` a lighter one. */
const SCENERY = {
  cloud: ['...gg.....', '.ggggggg..', 'gggggggggg'],
  volcano: ['...ll...', '..gllg..', '..glgg..', '.gggggg.', 'gggggggg'],
  crystal: ['..g...', '.ggl..', '.ggl.g', 'gggl.g', 'ggglgg', 'ggglgg'],
  tree: ['..ggg..', '.glggg.', 'ggggggg', '.ggglg.', 'gglgggg', '...l...', '...l...'],
  coral: ['.g..g.g', 'gg.gg.g', '.g..ggg', '.gg.g..', '..ggg..', '...g...'],
  tower: ['g.gg.g', 'gggggg', '.glgg.', '.gggg.', '.gglg.', '.gggg.', '.gggg.'],
  cactus: ['...gg...', '.g.gg...', '.g.gg.g.', '.gggg.g.', '...gggg.', '...gg...', '...gg...'],
  rocket: ['...g...', '..ggg..', '..glg..', '..ggg..', '.ggggg.', '.g.g.g.'],
  fir: ['...g...', '..ggg..', '...gg..', '.gglgg.', '..ggg..', 'ggggggg', '...l...'],
} satisfies Record<string, readonly string[]>;

/** The height of the land from left to right, in steps. */
const HEIGHTS = [2, 3, 3, 4, 4, 3, 2, 2, 1, 1, 1, 2, 2, 3, 3, 2, 1, 1, 2, 3, 3, 4, 4, 3];
/** The places of the scenery, as indices of HEIGHTS. */
const STANDS = [2.5, 7, 11.5, 15.8, 20.5];
/** Sizes in screen pixels: a pixel of the scenery, the width and the height of a step. */
const PIXEL = 19;
const STEP = { width: 40, height: 8 };
/** The upper left corners of the clouds in a sky by day. */
const CLOUDS = [
  [36, 86],
  [262, 214],
  [470, 132],
  [660, 250],
];
/** The y of the lowest land. */
const FLOOR = 448;

type LevelTop = Extract<keyof typeof WORKTOPS, `${string}-level`>;

/** Draws the ledge on which the chest stands: bricks with a lit upper edge. */
const ledge = (brick: string, lit: string, dark: string) => {
  const { left, y, height } = LEDGE;
  const joints = Array.from({ length: 6 }, (_, i) => rect(left + (i + 1) * 28 - 3, y, 3, height, dark));
  return (
    rect(left, y, 168, height, brick) +
    joints.join('') +
    rect(left, y, 168, 6, lit) +
    rect(left, y + height - 4, 168, 4, dark)
  );
};

/** Draws a ground. Where there is a chest to get to, it has a ledge for it. */
export function pixelGround(name: LevelTop, scenery: keyof typeof SCENERY, hasChest = true): Drawing {
  const { top, tray } = WORKTOPS[name];
  const [sky, far, land] = [top.top, top.grain, top.front].map(css);
  const [lit, deep] = [mix(top.front, PALETTE.paper, 0.5), tray.rim].map(css);
  // At night, letters are white.
  const isNight = tray.ink === PALETTE.paper;
  const inTheSky = isNight
    ? Array.from({ length: 46 }, (_, i) =>
        rect((i * 211 + i * i * 37) % 956, 56 + ((i * 83 + i * i * 11) % 300), i % 3 ? 4 : 7, i % 3 ? 4 : 7, far),
      )
    : CLOUDS.map(([x, y]) => pixels(SCENERY.cloud, { g: css(mix(top.top, PALETTE.paper, 0.55)) }, 13, x, y));
  const steps = HEIGHTS.map((high, i) => {
    const [x, y] = [i * STEP.width, FLOOR - high * STEP.height];
    return rect(x, y, STEP.width + 0.4, 540, land) + rect(x, y, STEP.width + 0.4, 10, lit);
  });
  const things = STANDS.map(at => {
    const rows = SCENERY[scenery];
    const high = FLOOR - STEP.height * HEIGHTS[Math.floor(at)];
    const low = scenery === 'cloud' ? high - 110 - 90 * (at % 2) : high;
    return pixels(
      rows,
      { g: far, l: css(mix(top.grain, top.front, 0.3)) },
      PIXEL,
      at * STEP.width - (rows[0].length * PIXEL) / 2,
      low - rows.length * PIXEL,
    );
  });
  return ground(
    rect(0, 0, 960, 540, sky) +
      inTheSky.join('') +
      things.join('') +
      steps.join('') +
      (hasChest ? ledge(land, lit, deep) : ''),
  );
}

/** The top of the hero's head, the same in all poses. He looks to the right. */
const HEAD = [
  '.....nnnnnnnnn....',
  '...mnnnnnnnnnnnn..',
  '...mnnnnnnnnnnnn..',
  'rr.rrrrrrrrrrrrr..',
  '.rrrrrrrrrrrrrrr..',
];
const POSES = {
  stands: [
    'rr.mnsssssssssss..',
    'r..mnskkssskksss..',
    '...mnskwssskwsss..',
    '...mnskkssskksss..',
    '...mmnnnnnnnnnnn..',
    '....mmnnnnnnnnn...',
    '.....ccccccccc....',
    '...sscccccccccss..',
    '...ssyyyyyyyyyss..',
    '.....ddddddddd....',
    '.....ddd...ddd....',
    '.....kkkk..kkkk...',
  ],
  leaps: [
    'rr.mnsssssssssss..',
    '...mnsskkssskkss..',
    '...mnsskwssskwss..',
    '...mnsskkssskkss..',
    '...mmnnnnnnnnnnnss',
    '.ss.mmnnnnnnnnncss',
    '.ssccccccccccccc..',
    '.....ccccccccc....',
    '.....yyyyyyyyy....',
    '..kddddddddddddkk.',
    '..kddd.....ddddkk.',
    '..kk..............',
  ],
  wins: [
    'ss.mnssssssssssnss',
    'ss.mnssksssskssnss',
    'cc.mnskskssksksncc',
    'cc.mnssssssssssncc',
    '.ccmmnnnnnnnnnnncc',
    '..ccmmnnnnnnnnncc.',
    '...cccccccccccc...',
    '.....ccccccccc....',
    '.....yyyyyyyyy....',
    '....ddddddddddd...',
    '...dddd.....dddd..',
    '...kkkk.....kkkk..',
  ],
};

export const hero = (size: number, pose: keyof typeof POSES = 'stands') => sprite(size, ...HEAD, ...POSES[pose]);
