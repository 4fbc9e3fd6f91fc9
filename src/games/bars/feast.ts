// Who was hungry waits behind the trays, and in the end sits large beside what is eaten.
import { equal } from '../../maths/polygons';
import { Friend, type FriendName } from '../../widgets/friend';
import type { Grain } from '../../widgets/grain';
import { leaveOnly } from '../../widgets/joy';
import type { Coat } from '../../widgets/piece';
import type { Stage } from '../../widgets/stage';
import type { TaskCard } from '../../widgets/task';
import type { Shape } from './questions';
import { cutOf, Whole } from './whole';

/** Its belly is behind the tray. */
export const hungry = (stage: Stage, name: FriendName, x: number) => new Friend(stage, name, { x, y: 264 }, 202);

interface Meal {
  name: FriendName;
  shape: Shape;
  /** Of the whole, those that lie there, and how many of them are eaten. */
  parts: number;
  pieces: readonly Coat[];
  eaten: number;
  grain: Grain;
}

/** One eats alone, or two side by side: where each sits, where its tray is, and how large they are. */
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
    const there = new Whole(stage, { x: tray, y: FLOOR - 30 - height / 2 }, cuts, whole[0], 'meal', grain);
    there.show(pieces);
    void new Friend(stage, name, { x: friend, y: FLOOR }, size).feast(there.pieces.slice(pieces.length - eaten));
  }
}
