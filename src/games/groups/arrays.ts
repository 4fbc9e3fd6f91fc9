// A product as an array: two of three patches fill a garden bed. What is too much sticks out, what is missing stays bare.
import { byGroups } from '../../widgets/crowd';
import { play } from '../../widgets/sounds';
import type { Answer, Spot, Stage, Thing } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';
import { Tick } from '../../widgets/tick';
import type { Activity } from '../activity';
import { type Random, rising, shuffle } from '../chance';
import { type Patch, plant, rake, type Size, sentence } from './bed';

/** The bed is put together from rows or from columns: from so many in each patch. */
interface Bed extends Size {
  of: keyof Size;
  patches: readonly number[];
}

const CORNER = { x: 104, y: 210 };
const SHELF = { x: 640, y: 336, width: 330, height: 360 };
const GAP = 14;
const LARGEST = 56;

/** All patches find room beside each other, and the bed beside its numbers. */
function cellOf({ patches, of, ...size }: Bed) {
  const length = patches.reduce((sum, patch) => sum + patch);
  const across = of === 'rows' ? size.columns : size.rows;
  return Math.min(LARGEST, (SHELF.width - 2 * GAP) / length, 300 / across);
}
/** How many rows or columns are put together in each question. */
const LENGTHS = [4, 4, 5, 5, 6, 6];

/** Two patches make the whole length; with the third one nothing fits. */
function draw(length: number, random: Random): Bed | undefined {
  const first = random.between(1, length - 1);
  const other = random.between(1, length - 1);
  const pair = [first, length - first];
  if (pair.includes(other) || length + other > 8) return;
  const across = random.between(3, 6);
  if (across === length) return;
  const of = random.pick(['rows', 'columns'] as const);
  const size = of === 'rows' ? { columns: across, rows: length } : { columns: length, rows: across };
  return { ...size, of, patches: shuffle([...pair, other], random) };
}

/** The places of the patches that make the whole bed. */
export function solution({ patches, of, ...size }: Bed): number[] {
  const [a, b] = [0, 1, 2]
    .flatMap(a => [0, 1, 2].map(b => [a, b]))
    .find(([a, b]) => a < b && patches[a] + patches[b] === size[of])!;
  return [a, b];
}

/** The patches lie one under the other, or side by side, on the right; in the bed they lie in the order that they came. */
class Puzzle {
  private readonly laid: Patch[] = [];
  private readonly start: ReadonlyMap<Patch, Spot>;
  private readonly tick: Tick;
  private readonly shelf: Thing;

  constructor(
    private readonly stage: Stage<'groups'>,
    private readonly bed: Bed,
    private readonly ground: Thing,
    private readonly patches: readonly Patch[],
    private readonly cell: number,
  ) {
    this.tick = new Tick(stage);
    this.shelf = stage.zone(SHELF.x, SHELF.y, SHELF.width, SHELF.height).setName('grass');
    this.start = this.row(patches, { x: SHELF.x - SHELF.width / 2, y: SHELF.y - SHELF.height / 2 + 10 }, GAP);
    for (const [{ thing }, { x, y }] of this.start) thing.setPosition(x, y);
  }

  private row(patches: readonly Patch[], corner: Spot, gap: number): Map<Patch, Spot> {
    const { of } = this.bed;
    let before = 0;
    return new Map(
      patches.map(patch => {
        const { width, height } = patch.thing;
        const [x, y] = of === 'rows' ? [0, before] : [before, 0];
        before += patch[of] * this.cell + gap;
        return [patch, { x: corner.x + x + width / 2, y: corner.y + y + height / 2 }];
      }),
    );
  }

  get right(): Patch[] {
    return solution(this.bed).map(place => this.patches[place]);
  }

  /** Two lie in the bed at the tick. */
  async filled(): Promise<Answer> {
    const { stage, patches, laid, tick, ground, shelf, right } = this;
    for (;;) {
      tick.awake = laid.length === 2;
      const open = (laid.length < 2 ? patches : laid).map(({ thing }) => thing);
      const { thing, to } = await stage.move<Thing, Thing, Thing>(
        { tap: [tick, ...open], drag: open, laid: laid.map(({ thing }) => thing), to: [ground, shelf] },
        () => {
          const wrong = laid.find(patch => !right.includes(patch));
          const missing = right.find(patch => !laid.includes(patch));
          return wrong ? wrong.thing : missing ? { thing: missing.thing, to: ground } : tick;
        },
      );
      if (thing === tick) {
        play('click');
        const isRight = laid.every(patch => right.includes(patch));
        return { right: isRight, things: isRight ? [] : laid.map(({ thing }) => thing) };
      }
      play('snap');
      const patch = patches.find(patch => patch.thing === thing)!;
      const isLaid = laid.includes(patch);
      if (isLaid) laid.splice(laid.indexOf(patch), 1);
      if ((to ?? (isLaid ? shelf : ground)) === ground) laid.push(patch);
      await this.stand();
    }
  }

  async lay(patches: readonly Patch[]) {
    this.laid.splice(0, 2, ...patches);
    await this.stand();
  }

  private async stand() {
    const inBed = this.row(this.laid, CORNER, 0);
    await Promise.all(
      this.patches.map(patch => this.stage.glide(patch.thing, inBed.get(patch) ?? this.start.get(patch)!, 160)),
    );
  }

  /** The rows of the whole bed, through both patches. */
  get rows(): Thing[][] {
    const [first, second] = this.laid;
    if (this.bed.of === 'rows') return [...first.lines, ...second.lines].map(line => [...line]);
    return first.lines.map((line, i) => [...line, ...second.lines[i]]);
  }
}

export const arrays = (ground: 'farm' | 'meadow'): Activity<'groups', Bed> => ({
  family: 'groups',
  // No bed comes twice, not even with other patches.
  questions(random, rounds) {
    const sizes = new Set<string>();
    return rising(LENGTHS, rounds, length => {
      const bed = draw(length, random);
      if (!bed || sizes.has(sentence(bed))) return undefined;
      sizes.add(sentence(bed));
      return bed;
    });
  },

  async play(stage, bed) {
    stage.ground(ground);
    const { columns, rows, of, patches: lengths } = bed;
    const cell = cellOf(bed);
    const task = new TaskCard(stage, [columns, '×', rows]);
    const look = { width: 54, height: 50, size: 38 };
    stage.card(CORNER.x + (columns * cell) / 2, CORNER.y - 36, columns, look);
    stage.card(CORNER.x - 40, CORNER.y + (rows * cell) / 2, rows, look);
    const soil = rake(stage, CORNER, bed, cell);
    const patches = lengths.map((length, i) => plant(stage, { columns, rows, [of]: length }, cell, i));
    const puzzle = new Puzzle(stage, bed, soil, patches, cell);
    stage.ask('fillBed');
    await stage.solve(() => puzzle.filled(), {
      giveBack: () => puzzle.lay([]),
      reveal: () => puzzle.lay(puzzle.right),
    });
    task.complete([sentence(bed)]);
    const at = (row: number) => ({ x: CORNER.x + columns * cell + 44, y: CORNER.y + (row + 0.5) * cell });
    void byGroups(stage, puzzle.rows, { at, height: Math.min(44, cell - 3) }).reveal();
  },
});
