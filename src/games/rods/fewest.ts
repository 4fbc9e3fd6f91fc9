// The last step of a product: the child lays its upper row again with as few rods as possible, as 14 with 10 and 4.
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { Tick } from '../../widgets/stage/tick';
import { type Bench, LEFT, ROWS, type Step } from './bench';
import { heightOf, layRod, ROD } from './rod';
import { Shelf } from './shelf';

/** The shelf with all ten rods, above the answer. */
const ABOVE = {
  lines: [
    [10, 9, 1],
    [8, 7, 5],
    [6, 4, 3, 2],
  ],
  left: LEFT,
  middle: 322,
};
const LONGEST = 10;
const YELLOW = 0xffc928;

export const layFewest: Step = async bench => {
  const { stage, rods, table, places, laid, result } = bench;
  const [{ unit }] = rods;
  const y = heightOf(ROWS[2], 0);
  const old = laid.filter(thing => thing.y === y);
  await clearAbove(bench);
  const shelf = new Shelf(stage, { ...ABOVE, unit });
  stage.ask('fewestRods');
  const frames = shelf.board.part();
  void frame(stage, shelf, frames);
  for (let left = result[0]; left > 0; ) {
    const { length, box } = await shelf.taken([places[0]], { length: Math.min(LONGEST, left), place: places[0] });
    frames.box.destroy();
    const isFewest = length <= left && rodsFor(left - length) < rodsFor(left);
    if (!stage.check(isFewest, box)) continue;
    sound('snap');
    laid.push(layRod(table, { x: LEFT + (result[0] - left + length / 2) * unit, y }, length, unit));
    left -= length;
  }
  for (const thing of old) {
    laid.splice(laid.indexOf(thing), 1);
    thing.destroy();
  }
  const tick = new Tick(stage);
  await stage.confirm(tick);
  tick.destroy();
  shelf.board.box.destroy();
};

/** The least number of rods that make this length. */
const rodsFor = (length: number) => Math.ceil(length / LONGEST);

/** Fades out everything above the answer. */
const clearAbove = ({ stage, table }: Bench) =>
  Promise.all(
    (table.box.list as Thing[])
      .filter(({ y }) => y < ROWS[2] - ROD)
      .map(thing => stage.tween(thing, { alpha: 0 }, 300)),
  );

/** Frames the rods one after another, from the longest to the shortest, then lets all frames blink until a rod is taken. */
async function frame(stage: Stage, { rods }: Shelf, frames: Surface) {
  for (const { home, box } of rods.toSorted((one, other) => other.length - one.length)) {
    await stage.pause(100);
    if (!frames.box.scene) return;
    frames
      .rect(home.x, home.y, box.width + 2, ROD + 2, 0, 10)
      .setFillStyle()
      .setStrokeStyle(5, YELLOW);
  }
  await stage.pause(500);
  while (frames.box.scene) {
    frames.box.setVisible(!frames.box.visible);
    await stage.pause(300);
  }
}
