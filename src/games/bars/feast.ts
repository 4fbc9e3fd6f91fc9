// The hungry guests of the fraction games: small behind their trays at first, large beside their meal at the end.
import { equal } from '../../maths/polygons';
import type { Grain } from '../../widgets/fractions/grain';
import type { Coat } from '../../widgets/fractions/piece';
import { Friend } from '../../widgets/friends/friend';
import type { TaskCard } from '../../widgets/look/task';
import { leaveOnly } from '../../widgets/stage/joy';
import type { Stage } from '../../widgets/stage/stage';
import type { Shape } from './questions';
import { cutOf, Whole } from './whole';

/** The height of a guest behind its tray, in pixels. */
const SEAT = 202;
type Guest = 'raccoon' | 'dog' | 'panda';

/**
 * Seats a guest behind a tray, whose middle is at `y`. Call what it returns when the tray is in place: it puts the guest's paws
 * on the rim.
 */
export function seat(stage: Stage, name: Guest, x: number, y = 328) {
  const friend = new Friend(stage, name, { x, y: y - 64 }, SEAT);
  return () => friend.holdOn([-56, 56].map(aside => ({ x: x + aside, y: y - 110 })));
}

interface Meal {
  name: Guest;
  shape: Shape;
  /** The number of equal parts in a whole, and the pieces on the tray. */
  parts: number;
  pieces: readonly Coat[];
  /** The number of pieces that the guest eats up. By default it only takes a bite of each, so that all can still be counted. */
  eaten?: number;
  grain: Grain;
}

/** The layout for one guest or for two: x of the guest and of its tray, and their sizes, in pixels. */
const SEATS = {
  1: [{ friend: 262, size: 310, tray: 640, width: 380, height: 230 }],
  2: [
    { friend: 108, size: 230, tray: 340, width: 226, height: 190 },
    { friend: 592, size: 230, tray: 824, width: 226, height: 190 },
  ],
} as const;
const FLOOR = 528;

export function feast(stage: Stage, task: TaskCard, meals: readonly Meal[]) {
  leaveOnly(stage, task);
  for (const [i, { name, shape, parts, pieces, eaten, grain }] of meals.entries()) {
    const { friend, size, tray, width, height } = SEATS[meals.length as 1 | 2][i];
    const [cuts, whole] = [equal(parts), [1]].map(shares => cutOf(shape, shares, width, height));
    const middle = { x: tray, y: FLOOR - 30 - height / 2 };
    const there = new Whole(stage, middle, cuts, whole[0], 'meal', grain);
    there.show(pieces);
    const guest = new Friend(stage, name, { x: friend, y: FLOOR }, size);
    if (eaten) void guest.feast(there.pieces.slice(pieces.length - eaten));
    else void guest.taste(there.pieces);
  }
}
