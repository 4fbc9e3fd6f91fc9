// The ten rods to choose from, one of each length: a rod that is taken leaves another one in its place.
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { rod } from './rod';

/** The width of a unit while the child builds. */
export const UNIT = 41;
const PITCH = 51;

interface Places {
  /** The rods of each line. */
  lines: readonly (readonly number[])[];
  left: number;
  middle: number;
  unit: number;
}
/** At the left of the bench, in lines of ten. */
const BESIDE: Places = { lines: [[10], [9, 1], [8, 2], [7, 3], [6, 4], [5]], left: 20, middle: 375, unit: UNIT };

interface Taken {
  length: number;
  home: Spot;
  box: Thing;
}

export class Shelf {
  readonly board: Surface;
  readonly rods: readonly Taken[];

  constructor(
    private readonly stage: Stage,
    { lines, left, middle, unit }: Places = BESIDE,
  ) {
    const board = stage.part();
    this.board = board;
    this.rods = lines.flatMap((lengths, i) => {
      let x = left;
      return lengths.map(length => {
        const home = { x: x + (length * unit) / 2, y: middle + PITCH * (i - (lines.length - 1) / 2) };
        x += length * unit;
        return { length, home, box: rod(board, home, length, unit) };
      });
    });
  }

  get boxes(): Thing[] {
    return this.rods.map(({ box }) => box);
  }

  of(length: number): Thing {
    return this.rods.find(rod => rod.length === length)!.box;
  }

  /** The rod that the child takes, and the place where it is to lie unless it was tapped. */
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
