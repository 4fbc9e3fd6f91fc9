// An animal at the foot of a figure, and its food at the far end. The animal cannot get there while the figure has holes.
import { textureOf } from '../../app/pictures';
import { Friend } from '../../widgets/friends/friend';
import { showGround } from '../../widgets/stage/footing';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import { COLUMNS, REGIONS, type RegionName } from './regions';
import type { Table } from './table';

const GUESTS = ['rabbit', 'bear', 'mouse'] as const;
const FOOD = 62;
/** The guest: its place and height while it waits, its scale while it climbs, and its place at the end, where the pieces were. */
const WAITS = { size: 180, x: 64, floor: 526 };
const CLIMBS = 0.5;
const NEAR = { x: 820, scale: 1.78, floor: 524 };

/** Returns the way over the figure, column by column, from the ground on its left to the top of its last column. */
function wayOver(name: RegionName): Spot[] {
  const rows: readonly string[] = REGIONS[name];
  const isFilled = (x: number) => (row: string) => row[x] !== '.';
  const ground = rows.findLastIndex(row => /\w/.test(row)) + 1;
  const columns = Array.from({ length: COLUMNS }, (_, x) => ({ x, y: rows.findIndex(isFilled(x)) }));
  const last = columns.findLastIndex(({ y }) => y >= 0);
  return columns.slice(0, last + 1).map(({ x, y }) => ({ x: x + 0.5, y: y < 0 ? ground : y }));
}

/** Shows a guest and its food. Returns a function that lets the guest hop over the figure and eat. */
export function awaitGuest(stage: Stage<'tangram'>, table: Table, name: RegionName) {
  const way = wayOver(name).map(spot => table.on(spot));
  const guest = GUESTS[Object.keys(REGIONS).indexOf(name) % GUESTS.length];
  const end = way.at(-1)!;
  const food = stage.picture(`food-${guest}`, end.x, end.y - FOOD / 2, FOOD);
  const friend = new Friend(stage, guest, { x: WAITS.x, y: WAITS.floor }, WAITS.size);
  return async () => {
    const size = CLIMBS * WAITS.size;
    stage.box.bringToTop(friend);
    friend.isGlad = true;
    await friend.come(way[0], size, 200);
    showGround(friend, false);
    // The climber's ears stay below the bar.
    const highest = 52 + size / 2;
    for (const spot of way.slice(1)) {
      const y = Math.max(highest, spot.y - size / 2);
      const over = stage.tween(friend, { x: spot.x }, 120, 'Linear');
      await stage.tween(friend, { y: Math.max(highest, Math.min(friend.y, y) - 14) }, 60, 'Sine.easeOut');
      await Promise.all([over, stage.tween(friend, { y }, 60, 'Sine.easeIn')]);
    }
    sound('crack');
    stage.box.bringToTop(food);
    // A pot of honey has no bitten picture.
    const bitten = textureOf('tangram', `food-${guest}-bitten`);
    if (bitten) food.setTexture(bitten.texture, bitten.frame);
    const { x, scale, floor } = NEAR;
    await friend.take(food, 104, { x, y: floor - (scale * WAITS.size) / 2, scale });
    showGround(friend, true);
  };
}
