// Who cannot reach its food while the figure has holes: an animal at the foot, and what it likes at the far end.
import { play } from '../../widgets/sounds';
import type { Spot, Stage } from '../../widgets/stage';
import { COLUMNS, REGIONS, type RegionName } from './regions';
import type { Table } from './table';

const GUESTS = ['rabbit', 'monkey', 'mouse'] as const;
const SIZE = 64;

/** Where one stands on the figure, column by column, from the ground on its left to the top of its last column. */
function wayOver(name: RegionName): Spot[] {
  const rows: readonly string[] = REGIONS[name];
  const isFilled = (x: number) => (row: string) => row[x] !== '.';
  const ground = rows.findLastIndex(row => /\w/.test(row)) + 1;
  const columns = Array.from({ length: COLUMNS }, (_, x) => ({ x, y: rows.findIndex(isFilled(x)) }));
  const last = columns.findLastIndex(({ y }) => y >= 0);
  return columns.slice(0, last + 1).map(({ x, y }) => ({ x: x + 0.5, y: y < 0 ? ground : y }));
}

/** The guest and its food are in sight at once; what comes back lets it hop over the figure and eat. */
export function awaitGuest(stage: Stage<'tangram'>, table: Table, name: RegionName) {
  const way = wayOver(name).map(spot => {
    const { x, y } = table.on(spot);
    return { x, y: y - SIZE / 2 };
  });
  const guest = GUESTS[Object.keys(REGIONS).indexOf(name) % GUESTS.length];
  const end = way.at(-1)!;
  const food = stage.picture(`food-${guest}`, end.x, end.y, SIZE);
  const animal = stage.picture(`eater-${guest}`, way[0].x, way[0].y, SIZE);
  return async () => {
    stage.box.bringToTop(animal);
    for (const { x, y } of way.slice(1)) {
      const over = stage.tween(animal, { x }, 130, 'Linear');
      await stage.tween(animal, { y: Math.min(animal.y, y) - 14 }, 65, 'Sine.easeOut');
      await Promise.all([over, stage.tween(animal, { y }, 65, 'Sine.easeIn')]);
    }
    play('crack');
    await stage.tween(food, { scale: 0 }, 200);
  };
}
