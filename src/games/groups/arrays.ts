// A product as an array: the child fills a garden bed with two of three patches. Patches that are too long stick out; patches
// that are too short leave soil bare.
import { sum } from '../../maths/numbers';
import { byGroups } from '../../widgets/amounts/crowd';
import { Friend } from '../../widgets/friends/friend';
import { SLIM } from '../../widgets/friends/kinds';
import { TaskCard } from '../../widgets/look/task';
import type { Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Answer, Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { firstMeetings, type Random, rising, shuffle } from '../chance';
import { type Garden, openGarden, type Patch, plant, plantOf, rake, type Size, sentence } from './bed';

/** A bed that is put together from patches of rows or of columns. */
interface Bed extends Size {
  of: keyof Size;
  patches: readonly number[];
}

/** The room of the bed and its patches. Numbers stand over the bed and at its left. */
const ROOM: Rect = { x: 433, y: 318, width: 714, height: 404 };
/** The pixels between the bed and the patches beside it. The counts stand there. */
const BESIDE = 96;
const BELOW = 26;
const GAP = 14;
const LARGEST = 84;

interface Plan {
  cell: number;
  bed: Rect;
  /** The room of the patches. */
  shelf: Rect;
  /** How the patches lie there: as rows below each other, or as columns side by side. */
  along: keyof Size;
}

/** Places the patches beside the bed or below it, in a row or in a column, whichever leaves most room for each plant. */
function planOf(bed: Bed): Plan {
  const plans = (['rows', 'columns'] as const).flatMap(along => [
    planned(bed, along, true),
    planned(bed, along, false),
  ]);
  return plans.reduce((best, plan) => (plan.cell > best.cell ? plan : best));
}

/** Plans a bed with its patches beside it or below it. */
function planned({ patches, of, columns, rows }: Bed, along: keyof Size, isBeside: boolean): Plan {
  const { x, y, width, height } = ROOM;
  const gaps = GAP * (patches.length - 1);
  const [wide, high] = along === 'columns' ? [gaps, 0] : [0, gaps];
  const extent = (side: keyof Size) => {
    const sizes = patches.map(length => ({ columns, rows, [of]: length })[side]);
    return side === along ? sum(sizes) : Math.max(...sizes);
  };
  const [across, down] = [extent('columns'), extent('rows')];
  const cell = isBeside
    ? Math.min(LARGEST, (width - BESIDE - wide) / (columns + across), (height - high) / Math.max(rows, down))
    : Math.min(LARGEST, (width - wide) / Math.max(columns, across), (height - BELOW - high) / (rows + down));
  const place = { x, y, width: columns * cell, height: rows * cell };
  const shelf = { x, y, width: across * cell + wide, height: down * cell + high };
  if (isBeside) {
    place.x -= (BESIDE + shelf.width) / 2;
    shelf.x += (BESIDE + place.width) / 2;
  } else {
    place.y -= (BELOW + shelf.height) / 2;
    shelf.y += (BELOW + place.height) / 2;
  }
  return { cell, bed: place, shelf, along };
}

const cornerOf = ({ x, y, width, height }: Rect): Spot => ({ x: x - width / 2, y: y - height / 2 });

/** The number of rows or columns that two patches make, for each question. */
const LENGTHS = [4, 4, 5, 5, 6, 6];

/** Draws a bed with three patches. Two make the whole length, and no others do. */
function draw(length: number, random: Random): Bed | undefined {
  const first = random.between(1, length - 1);
  const other = random.between(1, length - 1);
  const pair = [first, length - first];
  if (pair.includes(other) || length + other > 8) return;
  const across = random.between(2, 6);
  if (across === length) return;
  const of = random.pick(['rows', 'columns'] as const);
  const size = of === 'rows' ? { columns: across, rows: length } : { columns: length, rows: across };
  return { ...size, of, patches: shuffle(random, [...pair, other]) };
}

const PAIRS = [
  [0, 1],
  [0, 2],
  [1, 2],
];
/** Returns the places of the two patches that make the whole bed, for each way to do it. */
const fitting = ({ patches, of, ...size }: Bed) =>
  PAIRS.filter(([one, other]) => patches[one] + patches[other] === size[of]);

/** Lets the child fill the bed. Patches lie there in the order in which they came. */
class Puzzle {
  private readonly laid: Patch[] = [];
  private readonly start: ReadonlyMap<Patch, Spot>;
  private readonly tick: Tick;
  private readonly shelf: Thing;
  private readonly corner: Spot;
  private readonly cell: number;

  constructor(
    private readonly stage: Stage<'groups'>,
    private readonly bed: Bed,
    private readonly ground: Thing,
    private readonly patches: readonly Patch[],
    plan: Plan,
  ) {
    const { x, y, width, height } = plan.shelf;
    this.cell = plan.cell;
    this.corner = cornerOf(plan.bed);
    this.tick = new Tick(stage);
    this.shelf = stage.zone(x, y, width, height).setName('grass');
    this.start = this.row(patches, cornerOf(plan.shelf), GAP, plan.along);
    for (const [{ thing }, { x, y }] of this.start) thing.setPosition(x, y);
  }

  private row(patches: readonly Patch[], corner: Spot, gap: number, along = this.bed.of): Map<Patch, Spot> {
    let before = 0;
    return new Map(
      patches.map(patch => {
        const { width, height } = patch.thing;
        const [x, y] = along === 'rows' ? [0, before] : [before, 0];
        before += patch[along] * this.cell + gap;
        return [patch, { x: corner.x + x + width / 2, y: corner.y + y + height / 2 }];
      }),
    );
  }

  get right(): Patch[] {
    return fitting(this.bed)[0].map(place => this.patches[place]);
  }

  /** Ends at the tick with two patches in the bed. A third one is refused. */
  async filled(): Promise<Answer> {
    const { stage, patches, laid, tick, ground, shelf, right } = this;
    const given = await stage.untilTick(tick, {
      choice: () => {
        const things = patches.map(({ thing }) => thing);
        const inBed = laid.map(({ thing }) => thing);
        return { tap: things, drag: things, laid: inBed, to: [ground, shelf], isReady: laid.length === 2 };
      },
      use: async ({ thing, to }) => {
        sound('snap');
        const patch = patches.find(patch => patch.thing === thing)!;
        const isLaid = laid.includes(patch);
        if (isLaid) laid.splice(laid.indexOf(patch), 1);
        const isMeant = (to ?? (isLaid ? shelf : ground)) === ground;
        const hasRoom = laid.length < 2;
        if (isMeant && hasRoom) laid.push(patch);
        await this.stand();
        if (isMeant && !hasRoom) stage.refuse(thing);
      },
      next: () => {
        const wrong = laid.find(patch => !right.includes(patch));
        const missing = right.find(patch => !laid.includes(patch));
        return wrong ? wrong.thing : missing && { thing: missing.thing, to: ground };
      },
    });
    return { ...given, things: given.right ? [] : laid.map(({ thing }) => thing) };
  }

  async lay(patches: readonly Patch[]) {
    this.laid.splice(0, 2, ...patches);
    await this.stand();
  }

  /** Clears the third patch away. */
  async clear() {
    const left = this.patches.filter(patch => !this.laid.includes(patch));
    await Promise.all(left.map(({ thing }) => this.stage.tween(thing, { alpha: 0 })));
  }

  private async stand() {
    const inBed = this.row(this.laid, this.corner, 0);
    await Promise.all(
      this.patches.map(patch => this.stage.glide(patch.thing, inBed.get(patch) ?? this.start.get(patch)!, 160)),
    );
  }

  /** The rows of plants through both patches. */
  get rows(): Thing[][] {
    const [first, second] = this.laid;
    if (this.bed.of === 'rows') return [...first.lines, ...second.lines].map(line => [...line]);
    return first.lines.map((line, i) => [...line, ...second.lines[i]]);
  }
}

export const arrays = (garden: Garden): Activity<'groups', Bed> => ({
  family: 'groups',
  // No bed comes twice, not even turned over or with other patches.
  questions(random, rounds) {
    const isNew = firstMeetings();
    return rising(LENGTHS, rounds, length => {
      const bed = draw(length, random);
      return bed && isNew(bed) ? bed : undefined;
    });
  },
  fitting,

  async play(stage, bed) {
    const invite = openGarden(stage, garden, { x: 806, y: 184 });
    const hungry = new Friend(stage, 'rabbit', { x: 876, y: 408 }, HUNGRY);
    const { columns, rows, of, patches: lengths } = bed;
    const plan = planOf(bed);
    const { cell } = plan;
    const corner = cornerOf(plan.bed);
    const task = new TaskCard(stage, [columns, '×', rows], { place: 'wide' });
    const look = { width: 54, height: 50, size: 38 };
    stage.card(plan.bed.x, corner.y - 36, columns, look);
    stage.card(corner.x - 42, plan.bed.y, rows, look);
    const soil = rake(stage, corner, bed, cell);
    const patches = lengths.map((length, i) => plant(stage, { columns, rows, [of]: length }, cell, i));
    const puzzle = new Puzzle(stage, bed, soil, patches, plan);
    // No hand points here, since it would give half the answer away.
    stage.ask('fillBed');
    const { right: solved } = await stage.solve(() => puzzle.filled(), {
      giveBack: () => puzzle.lay([]),
      reveal: () => puzzle.lay(puzzle.right),
    });
    void puzzle.clear();
    const right = corner.x + columns * cell;
    const at = (row: number) => ({ x: right + 46, y: corner.y + (row + 0.5) * cell });
    void byGroups(stage, puzzle.rows, { at, height: Math.min(44, cell - 3) }).reveal();
    if (!solved) return task.write([sentence(bed)]);
    task.complete([sentence(bed)]);
    invite(corner);
    void harvest(stage, hungry, plan);
  },
});

/** The size of the rabbit while it waits, in pixels. */
const HUNGRY = 236;

/** Lets the rabbit come to the place of the patches, as large as there is room, and eat one of each kind. */
async function harvest(stage: Stage<'groups'>, rabbit: Friend, { bed, shelf }: Plan) {
  const { y, height } = shelf.x > bed.x ? ROOM : shelf;
  const left = shelf.x - shelf.width / 2;
  const room = ROOM.x + ROOM.width / 2 - left;
  const scale = Math.min(360, height, room / SLIM) / HUNGRY;
  if (scale < 0.6) return rabbit.cheer();
  const place = { x: left + room / 2, y, scale };
  const meal = [0, 1, 2].map(kind => stage.picture(plantOf(kind), place.x + 60 * (kind - 1), y + height / 2, 70));
  stage.box.bringToTop(rabbit);
  await Promise.all([stage.tween(rabbit, place, 250, 'Back.easeOut'), rabbit.nibble(meal)]);
}
