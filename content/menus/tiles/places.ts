// The places behind the tiles. A tile is a window into its game, 110 wide and high.
import { box, C, disc, shape } from '../../../drawing/kit';
import { PAINTS } from '../../../drawing/shared/rooms';

const HALF = 55;
const ROUND = 17;

const filled = (fill: string) => box(0, 0, 2 * HALF, 2 * HALF, ROUND, fill);

/** Fills the window from `y` on. In the middle the edge is a little higher. */
const below = (y: number, fill: string, higher = 0) =>
  shape(
    `M${-HALF} ${y}Q0 ${y - 2 * higher} ${HALF} ${y}V${HALF - ROUND}a${ROUND} ${ROUND} 0 0 1 ${-ROUND} ${ROUND}H${ROUND - HALF}a${ROUND} ${ROUND} 0 0 1 ${-ROUND} ${-ROUND}Z`,
    fill,
  );

const outdoors = (sky: string, ground: string, y = 4) => filled(sky) + below(y, ground, 4);
/** A place in one colour, with a strip of another one in front. */
const plain = (fill: string, front: string) => filled(fill) + below(38, front);
const room = (paint: keyof typeof PAINTS) => filled(PAINTS[paint][0]) + below(32, C.birchDark) + below(36, C.birch);

const stars = [
  [-44, -12],
  [-20, -46],
  [14, -44],
  [46, 6],
  [-46, 44],
  [2, 4],
  [40, 46],
]
  .map(([x, y]) => disc(x, y, 1.8, '#FFF3C4'))
  .join('');

export const at = {
  meadow: outdoors('#C4EBFF', '#9AD873'),
  garden: filled('#B5E08C'),
  lake: outdoors('#C6EDB4', '#3D9CCB', -36),
  sea: outdoors('#7CCBF5', '#F3DDA6', 44),
  savanna: outdoors('#FFF1CB', '#F5CB78', -8),
  street: outdoors('#C4EBFF', '#8FA6C2', 26),
  space: filled('#4C57BE') + stars,
  moon: outdoors('#6672D6', '#DACBFD', -14),
  greenMoon: outdoors('#4450A8', '#8ED18A', 26),
  goldMoon: outdoors('#4450A8', '#FFD36B', 26),
  mint: room('mint'),
  rose: room('rose'),
  butter: room('butter'),
  blue: room('blue'),
  lilac: room('lilac'),
  pink: room('pink'),
  leaf: room('leaf'),
  apricot: room('apricot'),
  river: outdoors('#C4EBFF', '#55B5E6', 0),
  autumn: outdoors('#F6A361', '#FBDDB0', -30),
  winter: outdoors('#A6CFEC', '#EAF5FD', -30),
  night: filled('#2C3B82'),

  // The colours of the four operations, and that of reading and comparing.
  plus: plain('#A5D3F8', '#D5EAFB'),
  minus: plain('#F5AFA3', '#FBDAD3'),
  times: plain('#A4DBA0', '#D2EDCF'),
  divided: plain('#FFDF85', '#FFF0C4'),
  read: plain('#D3BDF9', '#E9DEFC'),

  // The levels of the hero who lays algebra tiles.
  sky: plain('#8ED0FC', '#4A8FE0'),
  lava: plain('#FFBE8C', '#E0623F'),
  cave: plain('#8EDCC9', '#2A9A8C'),
  jungle: plain('#A9E6F5', '#5DB947'),
  reef: plain('#7FD0F2', '#F58A66'),
  castle: plain('#CDB0F8', '#7E52C8'),
  desert: plain('#FFDD8E', '#DD8436'),
  treasure: plain('#F8B4DE', '#B445AE'),

  // Seen from above.
  mat: filled('#2563A8'),
  lawn: filled('#2E8B4A'),
  felt: filled('#2F8A57'),
  asphalt: filled('#4A5666'),
  terracotta: filled('#B4543F'),
  pool: filled(C.water),

  board: filled('#2F7D5A') + below(44, C.woodDark),
};
