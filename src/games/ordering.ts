// Lets the child put four things in order of size, on a board over the table. Crocodiles between them open their mouths to the
// larger one.
import { PALETTE } from '../colours';
import { Slots } from '../widgets/answers/slots';
import { Crocodile } from '../widgets/comparing/crocodile';
import { Friend } from '../widgets/friends/friend';
import { arrive } from '../widgets/friends/visits';
import { SCREEN } from '../widgets/stage/screen';
import type { PictureName, Spot, Stage, Thing } from '../widgets/stage/stage';

export const FIRST = ['smallest', 'largest'] as const;
export type First = (typeof FIRST)[number];

/** In pixels: the table's front edge and the board above it. NEAR is the scale of the ground. */
const TABLE = 522;
const BOARD = 290;
const NEAR = 1.7;
const HIGHEST = 200;
/** Places on the board. All are alike, or they would tell what belongs there. Crocodiles sit between them. */
const PLACES = 4;
export const ROOM = { width: 180, height: HIGHEST };
const GAP = 68;
/** The colours of four places in a row. None of them tells what belongs there. */
export const PLACE_COLOURS = [0xffe69e, 0xffcfd9, 0xe0d2fb, 0xcbe7fb];
/** How much wider a niche is than the things in it, in pixels on each side. */
const RIM = 8;
/** The row of things before they are put in order, left of the host. */
export const LOOSE = { floor: TABLE, from: 14, to: 676 };

/** The x of the host, whose paws carry the board from below. */
const HOST = 752;

/** The feet of the guests who celebrate beside the host at the end. */
const GUESTS = [120, 660].map(x => ({ x, y: TABLE }));

/** The bubble with the friend's wish, beside its head and above the tick, in units of the drawing. */
const DREAM = { x: 78, y: -100, radius: 25 };

/**
 * Shows the ground, and the friend who holds up the board and wishes for something. The ground is enlarged, so that the things at
 * its sides are off the screen.
 */
export function setUp(stage: Stage, ground: PictureName, name: 'owl' | 'duck', ...wish: Parameters<Friend['wish']>) {
  const near = stage.part();
  near.ground(ground);
  near.box.setScale(NEAR).setPosition(480 * (1 - NEAR), TABLE - SCREEN.table * NEAR);
  stage.rect(480, BOARD + 8, 960, 16, PALETTE.wood);
  stage.rect(480, BOARD + 18, 960, 5, PALETTE.woodDark);
  const [gift, place] = wish;
  const host = new Friend(stage, name, { x: HOST, y: TABLE + 2 }).wish(gift, place, DREAM);
  host.holdOn([-46, 46].map(aside => ({ x: HOST + aside, y: BOARD + 32 })));
  // The table is empty by then.
  host.party = { x: 400, y: TABLE, size: 268 };
}

/**
 * Returns all sets that can be put in order by eye, the smallest first: each is at least `near` times the one before it, and the
 * largest at most `far` times the smallest, so that both can be drawn to scale.
 */
export function apart<Name extends string>(
  sizes: Readonly<Record<Name, number>>,
  count: number,
  { near, far }: { near: number; far: number },
): Name[][] {
  const all = (Object.keys(sizes) as Name[]).sort((one, other) => sizes[one] - sizes[other]);
  const fits = (row: readonly Name[], name: Name) =>
    !row.length || (sizes[name] >= near * sizes[row.at(-1)!] && sizes[name] <= far * sizes[row[0]]);
  const grow = (row: readonly Name[]): Name[][] =>
    row.length === count ? [[...row]] : all.filter(name => fits(row, name)).flatMap(name => grow([...row, name]));
  return grow([]);
}

const heightOf = ({ height, scaleY }: Thing) => height * scaleY;

interface Row {
  /** The right order, from left to right. */
  pieces: readonly Thing[];
  first: First;
  /** Shows why the order is right, from the smallest thing to the largest. */
  celebrate(pieces: readonly Thing[]): Promise<void>;
}

export async function putInOrder(stage: Stage, { pieces, first, celebrate }: Row) {
  const grows = first === 'smallest';
  const { width, height } = ROOM;
  const places = Array.from({ length: PLACES }, (_, i) =>
    stage.zone(18 + width / 2 + i * (width + GAP), BOARD - height / 2, width, height).setName(`box ${i + 1}`),
  );
  stage.rect(480, BOARD / 2, 960, BOARD, PALETTE.wood);
  const high = BOARD - SCREEN.top - 6;
  for (const [i, { x }] of places.entries())
    stage.rect(x, BOARD - high / 2, width + 2 * RIM, high, PLACE_COLOURS[i], 28).setStrokeStyle(5, PALETTE.woodDark);
  const signs = places
    .slice(1)
    .map(({ x }) => new Crocodile(stage, x - (width + GAP) / 2, BOARD - 30, grows ? '<' : '>', 62));
  for (const piece of pieces) stage.box.bringToTop(piece);

  const standing = (place: Thing, piece: Thing): Spot => ({ x: place.x, y: BOARD - heightOf(piece) / 2 });
  const slots = new Slots(stage, pieces, new Map(places.map((place, i) => [place, pieces[i]])), {
    spot: standing,
    returns: 'none',
  });
  const { right } = await stage.solve(() => slots.filled());
  if (!right) return;
  for (const sign of signs) void sign.snap(2);
  void arrive(stage, GUESTS, 220);
  const ordered = grows ? pieces : [...pieces].reverse();
  void celebrate(ordered);
}
