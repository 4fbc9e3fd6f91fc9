// The upper row of a product is laid anew with as few rods as possible: 14 takes two, as 10 and 4 or 7 and 7.
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { Tick } from '../../widgets/stage/tick';
import { type Bench, LEFT, ROWS, type Step } from './bench';
import { heightOf, ROD, rod } from './rod';
import { Shelf } from './shelf';

/** All ten rods above the answer, where the two fractions were. */
const ABOVE = {
  lines: [
    [10, 9, 1],
    [8, 7, 5],
    [6, 4, 3, 2],
  ],
  left: LEFT,
  middle: 322,
};
/** The longest rod. */
const LONGEST = 10;
const YELLOW = 0xffc928;

export const layAnew: Step = async bench => {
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
    laid.push(rod(table, { x: LEFT + (result[0] - left + length / 2) * unit, y }, length, unit));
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

/** So many rods it takes at least. */
const rodsFor = (length: number) => Math.ceil(length / LONGEST);

/** Only the answer stays. */
const clearAbove = ({ stage, table }: Bench) =>
  Promise.all(
    (table.box.list as Thing[])
      .filter(({ y }) => y < ROWS[2] - ROD)
      .map(thing => stage.tween(thing, { alpha: 0 }, 300)),
  );

/** A frame goes round one rod after another, from the longest on. Then all blink. It ends when a rod is taken. */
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
