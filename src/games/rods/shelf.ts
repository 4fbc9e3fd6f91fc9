// The shelf with ten rods, one of each length. A taken rod is replaced at once.
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { layRod } from './rod';

/** The width of a unit on the shelf, in pixels. */
export const UNIT = 33;
const PITCH = 48;

interface ShelfLayout {
  /** The lengths of the rods in each line. */
  lines: readonly (readonly number[])[];
  left: number;
  middle: number;
  unit: number;
}
/** The shelf along the lower edge of the screen. */
const IN_FRONT: ShelfLayout = {
  lines: [
    [10, 9, 8],
    [7, 6, 5, 4, 3, 2, 1],
  ],
  left: 18,
  middle: 491,
  unit: UNIT,
};

interface ShelfRod {
  length: number;
  home: Spot;
  box: Thing;
}

export class Shelf {
  readonly board: Surface;
  readonly rods: readonly ShelfRod[];

  constructor(
    private readonly stage: Stage,
    { lines, left, middle, unit }: ShelfLayout = IN_FRONT,
  ) {
    const board = stage.part();
    this.board = board;
    this.rods = lines.flatMap((lengths, i) => {
      let x = left;
      return lengths.map(length => {
        const home = { x: x + (length * unit) / 2, y: middle + PITCH * (i - (lines.length - 1) / 2) };
        x += length * unit;
        return { length, home, box: layRod(board, home, length, unit) };
      });
    });
  }

  get boxes(): Thing[] {
    return this.rods.map(({ box }) => box);
  }

  of(length: number): Thing {
    return this.rods.find(rod => rod.length === length)!.box;
  }

  /** Waits until the child takes a rod. Returns it with the place where it was dropped; a tapped rod has none. */
  async taken<Place extends Thing>(places: readonly Place[], next: { length: number; place: Place }) {
    const { stage, boxes, rods } = this;
    const { thing, to } = await stage.move({ tap: boxes, drag: boxes, to: places }, () => ({
      thing: this.of(next.length),
      to: next.place,
    }));
    const { length, home, box } = rods.find(({ box }) => box === thing)!;
    box.copyPosition(home);
    return { length, box, to };
  }
}
