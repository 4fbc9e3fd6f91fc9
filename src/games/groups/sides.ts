// A product as a bed: the child plants it at once, by rows or by columns, and then writes the number of columns and rows.
import { byGroups, hop, leap } from '../../widgets/amounts/crowd';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { firstMeetings, rising } from '../chance';
import { type Garden, openGarden, type Patch, plant, rake, type Size, sentence } from './bed';

/** The room of the bed, with space beside it for its numbers and the counts. */
const ROOM = { left: 424, right: 876, top: 122, bottom: 430 };
const LARGEST = 104;
/** The room of the next patch, over the duck's head. */
const READY = { x: 168, low: 380, width: 320, height: 310 };

/** The duck that carries the patch, and its wish. It stands on the path until the keys come. */
const DUCK = { x: 168, y: 520, size: 184 };
const DREAM = { x: 78, y: -52, radius: 36 };

/** The least and the most plants of each question. */
// biome-ignore format: ranges side by side
const PLANTS = [[6, 12], [8, 15], [12, 20], [15, 28], [20, 36], [28, 56]];

const MOST_ROWS = 7;

type By = 'block' | 'row' | 'column';

interface Bed extends Size {
  /** The patches that it is planted with. */
  by: By;
}

/** Lets the child bring patch after patch, as fast as it likes. */
async function fill(stage: Stage<'groups'>, soil: Thing, bed: Bed, cell: number, duck: Friend): Promise<Patch[]> {
  const { columns, rows, by } = bed;
  const patch = { block: bed, row: { columns, rows: 1 }, column: { columns: 1, rows } }[by];
  const count = { block: 1, row: rows, column: columns }[by];
  const laid: Patch[] = [];
  const flights: Promise<void>[] = [];
  while (laid.length < count) {
    const next = plant(stage, patch, cell, columns + rows);
    const { thing } = next;
    const scale = Math.min(1, READY.width / thing.width, READY.height / thing.height);
    thing.setPosition(READY.x, READY.low - (thing.height * scale) / 2).setScale(scale);
    duck.holdOn(thing);
    if (!laid.length) stage.point(thing);
    await stage.move({ tap: [thing], drag: [thing], to: [soil] }, () => ({ thing, to: soil }));
    sound('snap');
    const after = laid.length + 0.5;
    const place = {
      block: soil,
      row: { x: soil.x, y: soil.y + (after - rows / 2) * cell },
      column: { x: soil.x + (after - columns / 2) * cell, y: soil.y },
    }[by];
    flights.push(leap(stage, thing, place, { ms: 240, high: 20, scale: 1 }));
    laid.push(next);
  }
  await Promise.all(flights);
  duck.isGlad = false;
  return laid;
}

/** Returns the rows of the bed, whatever it was planted with. */
const rowsOf = (patches: readonly Patch[], by: By): (readonly Thing[])[] =>
  by === 'column'
    ? patches[0].lines.map((_, row) => patches.flatMap(({ lines }) => lines[row]))
    : patches.flatMap(({ lines }) => lines);

/** Asks for the sides of beds that are planted in several ways in turn. */
export const sides = (garden: Garden, ...ways: readonly By[]): Activity<'groups', Bed> => ({
  family: 'groups',
  // No bed comes again turned over.
  questions(random, rounds, before) {
    const isNew = firstMeetings(before);
    return rising(PLANTS, rounds, ([from, to]) => {
      const [short, long] = [random.between(2, 7), random.between(3, 8)];
      const fits = short < long && short * long >= from && short * long <= to;
      return fits && isNew([short, long]) ? [short, long] : undefined;
    }).map(([short, long], i) => {
      const isHigh = long <= MOST_ROWS && random.pick([true, false]);
      const [columns, rows] = isHigh ? [short, long] : [long, short];
      return { columns, rows, by: ways[i % ways.length] };
    });
  },

  async play(stage, bed) {
    const invite = openGarden(stage, garden, { x: 330, y: 400 });
    stage.picture('garden-path', 480, 493);
    const { columns, rows, by } = bed;
    const duck = new Friend(stage, 'duck', DUCK, DUCK.size).wish(stage.picture('salad', 0, 0), 'belly', DREAM);
    duck.party = { x: 220, y: 434, size: 290 };
    const { left, right, top, bottom } = ROOM;
    const cell = Math.min((right - left) / columns, (bottom - top) / rows, LARGEST);
    const corner = {
      x: (left + right - columns * cell) / 2,
      y: (top + bottom - rows * cell) / 2,
    };
    const soil = rake(stage, corner, bed, cell);
    const look = { width: 60, height: 58, size: 42 };
    const above = stage.card(soil.x, corner.y - 40, '', look);
    const beside = stage.card(corner.x - 44, soil.y, '', look);
    stage.ask('plantBed');
    const patches = await fill(stage, soil, bed, cell, duck);

    void duck.come({ x: DUCK.x, y: SCREEN.table }, DUCK.size);
    stage.ask('writeSides');
    const pad = new NumberPad(stage, [above, beside], { most: 1, empties: 'none' });
    const at = (row: number) => ({ x: corner.x + columns * cell + 42, y: corner.y + (row + 0.5) * cell });
    const lines = rowsOf(patches, by);
    const { act, reveal } = byGroups(stage, lines, { at });
    const { right: solved } = await stage.solve(() => pad.typed(columns, rows), {
      async act(given) {
        if (given.right) return act(given);
        // A row hops for a wrong number above the bed, and then a column for one beside it.
        const [across, down] = given.typed.map(Number);
        const column = lines.map(([first]) => first);
        if (across !== columns) await hop(stage, lines[0]);
        if (down !== rows) await hop(stage, column);
      },
      reveal,
    });
    if (solved) invite(corner);
    const mood = solved ? 'right' : 'plain';
    stage.card(216, 150, sentence(bed), { width: 250, height: 88, size: 42, mood });
  },
});
