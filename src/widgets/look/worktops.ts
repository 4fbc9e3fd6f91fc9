// The colours of the worktops of grades 6 to 8, which the child sees from above. The content packs draw the worktops with them,
// and the games draw the things on top. The top depends on what the child does there, the tray on the things it uses.
import { mix, PALETTE } from '../../colours';

/** The colours of the top, of the lines on it, and of the strip in front for tools and the number pad. */
const TOPS = {
  /** The four operations have the same colours in every family. */
  plus: { top: PALETTE.blue, grain: 0x82c1f5, front: 0xb5d9f8 },
  minus: { top: 0xee9080, grain: 0xf2a091, front: 0xf9cdc5 },
  times: { top: PALETTE.leafLight, grain: 0x78cb71, front: 0xb5e2b1 },
  divided: { top: PALETTE.sun, grain: 0xffd365, front: 0xffe7ae },
  /** To read, compare and sort. */
  read: { top: 0xbc97f5, grain: 0xc8a9f8, front: 0xdccbfa },
  /** Tops that depend on the place, not on an operation. */
  tiles: { top: 0x8fd3e8, grain: 0xa6deef, front: 0xb4e2f1 },
  wood: { top: 0xe0b482, grain: 0xd3a272, front: 0xf0d2a8 },
  teal: { top: 0x5fb8b0, grain: 0x73c5bd, front: 0xb9e3df },
  sand: { top: PALETTE.sand, grain: 0xdcc28a, front: 0xf5e8c8 },
  felt: { top: 0x3f8a69, grain: 0x4a9675, front: 0x8fc4ad },
  air: { top: 0x8fd4fb, grain: PALETTE.paper, front: 0xcdebfb },
  deep: { top: 0x2b8fc0, grain: 0x46a3d1, front: 0xa5d3ea },
  ice: { top: 0xa8dff2, grain: 0xe0f5fc, front: 0xd5f0f9 },
  autumn: { top: 0xf9dc92, grain: 0xf0cd78, front: 0xfdeec6 },
  dusk: { top: 0xf08a4b, grain: 0xf5a66f, front: 0xfbd3b0 },
  winter: { top: 0x9fc9e8, grain: PALETTE.paper, front: 0xe3f1fa },
  desert: { top: 0x7cc9e0, grain: 0xd0904a, front: 0xf3d6a8 },
  tomato: { top: 0xe8705c, grain: 0xf7b3a5, front: 0xf9cdc5 },
  pink: { top: 0xf59bc1, grain: 0xf9b9d4, front: 0xfcdbe8 },
  cinema: { top: 0x5a1d3a, grain: 0x7a2a4e, front: 0xe5b9cd },
  sea: { top: PALETTE.water, grain: PALETTE.sun, front: 0xd3dde8 },
};

/**
 * The colours of a tray for pieces: its rim, body and floor, and a place that waits for a piece, with its edge. Floors are pale,
 * so that the pieces' rims can be seen; they are dark only where letters or tiles are white.
 */
export const TRAYS = {
  rack: { rim: 0x4b2a86, tray: 0x7a4fc4, floor: 0x3e2378, hollow: 0x24134a, edge: 0xbc97f5 },
  lab: { rim: 0x4b2a86, tray: 0x7a4fc4, floor: 0xf1e9fe, hollow: 0xd8c4f8, edge: 0x7a4fc4 },
  steel: { rim: 0xa83236, tray: 0xe0524f, floor: 0xfdf3e8, hollow: 0xf8dcc2, edge: 0xa8552a },
  soil: { rim: PALETTE.woodDark, tray: PALETTE.wood, floor: 0xfbf0da, hollow: 0xf1d7ac, edge: 0xa06a3a },
  lawn: { rim: PALETTE.woodDark, tray: PALETTE.wood, floor: 0xd3eeb8, hollow: 0xe9cd9f, edge: 0x8f5a2e },
  wicker: { rim: 0x7a4b2e, tray: PALETTE.wood, floor: 0xc6eafc, hollow: 0xe6f6fe, edge: 0xa56e46 },
  hull: { rim: 0xa86a00, tray: PALETTE.sun, floor: 0xb9e4f8, hollow: 0xdff2fc, edge: 0x2b78a8 },
  ice: { rim: 0x2e86ad, tray: 0x74c4e3, floor: 0xeaf8fd, hollow: 0xc0e6f5, edge: 0x2e86ad },
  tyre: { rim: 0x1c2430, tray: 0xe0524f, floor: 0xd3dae3, hollow: 0xf1f4f7, edge: 0x46566b },
  snow: { rim: 0x7c93ac, tray: PALETTE.paper, floor: 0xb4daf2, hollow: 0x8fc3e6, edge: 0x3f6f9e },
  clay: { rim: 0x9c4a26, tray: 0xd9824f, floor: 0xfbe2b9, hollow: 0xf3cfa4, edge: 0xa8552a },
  /** Sand that is paler than the animals on it. */
  dune: { rim: 0x9c4a26, tray: 0xd9824f, floor: 0xfff3d2, hollow: 0xf3cfa4, edge: 0xa8552a },
  board: { rim: 0x7a4b2e, tray: 0xe0b482, floor: 0xf9e8cb, hollow: 0xeccfa0, edge: 0x8f5a2e },
  sundae: { rim: 0x8e3b63, tray: 0xfce4ee, floor: 0xc6ecf5, hollow: 0xfad0e1, edge: 0xb8446f },
  tub: { rim: 0x7a1f28, tray: PALETTE.paper, floor: 0xffe6a8, hollow: 0xfbdcd0, edge: 0xb8343e },
  tin: { rim: 0x55677f, tray: 0x8fa1b8, floor: 0xf3f6fa, hollow: 0xfff0cf, edge: 0x5b6d85 },
  oak: { rim: PALETTE.woodDark, tray: 0xe8c79c, floor: 0xe8c79c, hollow: 0xfbf0db, edge: 0xa56e46 },
  beach: { rim: 0xfaedc8, tray: PALETTE.sand, floor: PALETTE.sand, hollow: 0xfbf0db, edge: 0xa56e46 },
  pool: { rim: 0x2b78a8, tray: 0x5aaede, floor: 0x8fd0f2, hollow: 0xe9f7fe, edge: 0x2b78a8 },
  barge: { rim: PALETTE.red, tray: 0x3f6ea8, floor: 0xd0e1f3, hollow: 0xf6faff, edge: 0x3b6499 },
  truck: { rim: 0x2b3746, tray: 0x6b7d94, floor: 0xd9e0e8, hollow: 0xf9fbfd, edge: 0x46566b },
  glass: { rim: 0x3b4a9e, tray: 0x6f83d6, floor: 0xe3e9fd, hollow: 0xf5f7ff, edge: 0x5a6fb5 },
  cloth: { rim: 0x1f2f4a, tray: 0x3d4f73, floor: 0x24344f, hollow: 0x182338, edge: 0x7b8fb3 },
  /** A card to write on. */
  card: {
    rim: PALETTE.lockedDark,
    tray: PALETTE.line,
    floor: PALETTE.paper,
    hollow: PALETTE.ink,
    edge: PALETTE.lockedDark,
  },
};

export interface Hollows extends Readonly<Record<keyof (typeof TRAYS)['rack'], number>> {
  /** The colour of letters on a dark floor. */
  ink?: number;
}
interface Worktop {
  top: (typeof TOPS)['plus'];
  tray: Hollows;
}

const on = (top: keyof typeof TOPS, tray: keyof typeof TRAYS): Worktop => ({ top: TOPS[top], tray: TRAYS[tray] });

/** The look of a level in a game on a console: a bright sky, and land in a strong colour. At night, letters are white. */
const level = (sky: number, land: number, ink: number = PALETTE.ink): Worktop => ({
  top: { top: sky, grain: mix(sky, land, 0.3), front: land },
  tray: {
    rim: mix(land, PALETTE.black, 0.5),
    tray: mix(land, PALETTE.black, 0.2),
    floor: mix(sky, PALETTE.paper, 0.6),
    hollow: mix(sky, PALETTE.paper, 0.25),
    edge: mix(land, PALETTE.black, 0.2),
    ink,
  },
});

/** The worktop of each ground. */
export const WORKTOPS = {
  // Counters: charges cancel out, bolts are taken, rows are planted, dough is shared.
  'laboratory-shelf': on('tiles', 'lab'),
  'balloon-shelf': on('air', 'wicker'),
  'submarine-shelf': on('deep', 'hull'),
  'workshop-shelf': on('wood', 'steel'),
  'ice-shelf': on('ice', 'ice'),
  'pit-shelf': on('minus', 'tyre'),
  'garden-bed': on('times', 'lawn'),
  'autumn-bed': on('dusk', 'clay'),
  'winter-bed': on('winter', 'snow'),
  'desert-bed': on('desert', 'dune'),
  'bakery-shelf': on('divided', 'wicker'),
  'pepper-shelf': on('tomato', 'board'),
  'ice-parlour': on('pink', 'sundae'),
  'popcorn-shelf': on('cinema', 'tub'),

  // Rods lie in grooves.
  'measuring-bench': on('read', 'oak'),
  'accordion-bench': on('plus', 'oak'),
  'bus-bench': on('plus', 'oak'),
  'log-bench': on('minus', 'oak'),
  'magic-bench': on('minus', 'oak'),
  'dog-bench': on('times', 'oak'),
  'cat-bench': on('times', 'oak'),
  'shark-bench': on('deep', 'pool'),
  'beaver-bench': on('divided', 'oak'),
  'sushi-bench': on('divided', 'oak'),
  'beach-bench': on('deep', 'beach'),

  // Cakes are cut, shared and compared, and planks are equally long.
  'pizza-table': on('minus', 'tin'),
  'tart-table': on('teal', 'tin'),
  'cheese-board': on('read', 'tin'),
  'plank-bench': on('times', 'tin'),
  'launch-site': on('read', 'rack'),

  // Bars are loads on ships, whales, lorries and dachshunds; pieces are cakes.
  'paint-yard': on('read', 'truck'),
  'evening-sea': on('deep', 'barge'),
  'dog-park': on('read', 'truck'),
  'loading-quay': on('sea', 'barge'),
  'whale-quay': on('sea', 'barge'),
  'truck-yard': on('minus', 'truck'),
  'dog-street': on('minus', 'truck'),
  'joining-table': on('plus', 'tin'),
  'taking-table': on('minus', 'tin'),
  'sharing-table': on('read', 'tin'),

  // Levels of a game on a console, built of algebra tiles.
  'cloud-level': level(0x62bdf8, 0x3f7fe0),
  'lava-level': level(0xffa868, 0xd84a35),
  'cave-level': level(0x6fd6c4, 0x1c8f8a),
  'jungle-level': level(0x8fdcf5, 0x4fae3a),
  'reef-level': level(0x55c4ee, 0xf0805a),
  'castle-level': level(0xc094f5, 0x7a48cc),
  'desert-level': level(0xffcf70, 0xd9782a),
  'space-level': level(0x93a4fa, 0x4450c8),
  'treasure-level': level(0xf29ad8, 0xa83cae),
  'ice-level': level(0x8ad8f5, 0x2f8fc0),
  'night-level': level(0xa892f2, 0x5a40c0),
  'city-level': level(0x1d2f78, 0xff6fa3, PALETTE.paper),

  // Decimals are lit on the walls of a launch pad.
  'orbit-desk': on('read', 'glass'),
  'landing-desk': on('read', 'glass'),
  'signal-desk': on('read', 'glass'),
  'race-desk': on('read', 'glass'),
  'board-desk': on('read', 'glass'),
  'duel-desk': on('read', 'glass'),
  'rocket-desk': on('read', 'glass'),
  'tower-desk': on('read', 'cloth'),
  'base-desk': on('read', 'cloth'),
  'sound-shop': on('teal', 'oak'),
  'skate-shop': on('teal', 'oak'),
  'moon-desk': on('times', 'glass'),
  'mars-desk': on('times', 'glass'),
  'saturn-desk': on('times', 'glass'),
  'saucer-desk': on('divided', 'glass'),
  'comet-desk': on('divided', 'glass'),
  'station-desk': on('divided', 'glass'),

  // The fish hall: tanks before tiles.
  'blue-hall': on('plus', 'card'),
  'red-hall': on('minus', 'card'),
  'green-hall': on('times', 'card'),
  'yellow-hall': on('autumn', 'card'),
  'coral-hall': on('pink', 'card'),
  'lagoon-hall': on('teal', 'card'),
  'circus-hall': on('read', 'card'),

  'dragon-house': on('teal', 'card'),
  'dragon-loft': on('read', 'card'),
  'dragon-barn': on('air', 'card'),
  'apple-house': on('times', 'card'),
  'sneaker-yard': on('times', 'card'),
  'boot-yard': on('air', 'card'),
  'apple-loft': on('pink', 'card'),
  'apple-barn': on('divided', 'card'),
  'puzzle-table': on('read', 'card'),
  'cube-table': on('teal', 'cloth'),
  'match-table': on('wood', 'card'),
  arcade: on('read', 'card'),
  'photo-table': on('teal', 'cloth'),
  'fruit-stall': on('times', 'oak'),
  'party-table': on('divided', 'tin'),
  'card-table': on('felt', 'cloth'),
  'glass-table': on('teal', 'cloth'),
};

/**
 * The ledge to the right of the task where the treasure chest waits. On some levels the hero waits on a lower one, at `low`. In
 * pixels.
 */
export const LEDGE = { y: 110, low: 256, height: 20, left: 792 };
