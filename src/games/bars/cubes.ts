// Bars of cubes, in rows or columns. The fraction 2/5 is a bar of five cubes, the last two of which are coloured.
import type { Fraction } from '../../maths/fraction';
import { type GrowingRow, longer, newRow } from '../../maths/growingRows';
import { strips } from '../../maths/polygons';
import type { Growing } from '../../widgets/answers/layAgain';
import { type Coat, lay, type Piece } from '../../widgets/fractions/piece';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

export type Direction = 'row' | 'column';

/** The place of a bar, which grows from `start` to the right or upwards. */
export interface Lane {
  readonly direction: Direction;
  readonly start: Spot;
  /** The most cubes that have room. */
  readonly length: number;
  /** The length of a cube along the bar, and its width across, in pixels. */
  readonly unit: number;
  readonly thick: number;
  /** The scale of the vehicle below. */
  readonly scale: number;
  /** The free height above the vehicle, in pixels, where its joy can be seen. */
  readonly free?: number;
}

const ahead = ({ direction, start: { x, y } }: Lane, way: number): Spot =>
  direction === 'row' ? { x: x + way, y } : { x, y: y - way };

export const placeIn = (lane: Lane, place: number) => ahead(lane, (place + 0.5) * lane.unit);

export const sizeOf = ({ direction, unit, thick }: Lane, cubes: number): [width: number, height: number] =>
  direction === 'row' ? [unit * cubes, thick] : [thick, unit * cubes];

/** Draws cubes at these places of a lane. */
export const layCubes = (on: Surface, lane: Lane, places: readonly number[], coat: Coat, from: Spot = { x: 0, y: 0 }) =>
  places.map(place => {
    const { x, y } = placeIn(lane, place);
    return lay(on, { x: x - from.x, y: y - from.y }, strips(...sizeOf(lane, 1), [1]), coat, 'freight')[0];
  });

export const placesFrom = (count: number, first = 0) => Array.from({ length: count }, (_, i) => first + i);

/** Draws neighbouring cubes that move as one, beginning at the place `first`. */
export function block(on: Surface, lane: Lane, first: number, coats: readonly Coat[]) {
  const middle = ahead(lane, (first + coats.length / 2) * lane.unit);
  const part = on.part(middle.x, middle.y);
  for (const [i, coat] of coats.entries()) layCubes(part, lane, [first + i], coat, middle);
  return part.box.setSize(...sizeOf(lane, coats.length)).setName(`${coats.length} cubes`);
}

/** Makes a zone as large as a bar of this many cubes. */
export function zoneOf(on: Surface, lane: Lane, cubes: number): Thing {
  const { x, y } = ahead(lane, (cubes / 2) * lane.unit);
  return on.zone(x, y, ...sizeOf(lane, cubes)).setName('empty bar');
}

export class CubeBar implements Growing {
  row: GrowingRow;
  cubes: Piece[] = [];
  hand?: Thing;
  gap?: Thing;
  band?: Thing;

  constructor(
    private readonly on: Surface,
    public lane: Lane,
    fraction: Fraction,
    private readonly coat: Coat,
  ) {
    this.row = newRow(fraction);
    this.draw();
  }

  private get coats(): Coat[] {
    const [over, under] = this.row.block;
    return placesFrom(under).map(place => (place < under - over ? 'pale' : this.coat));
  }

  draw() {
    for (const thing of [...this.cubes, this.hand, this.gap, this.band]) thing?.destroy();
    this.hand = undefined;
    this.gap = undefined;
    this.band = undefined;
    const { on, lane, row, coats } = this;
    this.cubes = placesFrom(row.block[1] * row.times).flatMap(place =>
      layCubes(on, lane, [place], coats[place % coats.length]),
    );
  }

  offer(grows: boolean) {
    this.draw();
    const { on, lane, row, coats } = this;
    if (grows) {
      const empty = coats.map((): Coat => 'gap');
      this.gap = block(on, lane, coats.length * row.times, empty).setAlpha(0.5);
      this.band = zoneOf(on, lane, lane.length);
    }
    this.hand = block(on, lane, coats.length * (row.times - 1), coats);
  }

  grow() {
    this.row = longer(this.row);
  }

  /** Shows another fraction in a bar of the same length, with smaller or larger cubes. */
  cut(fraction: Fraction) {
    const [, length] = fraction;
    this.lane = { ...this.lane, length, unit: (this.lane.unit * this.lane.length) / length };
    this.row = newRow(fraction);
    this.draw();
  }

  /** Moves the coloured cubes to the end, so that the bar reads as one fraction. */
  async gather(stage: Stage) {
    const coloured = this.cubes.filter(({ coat }) => coat !== 'pale');
    this.cubes = [...this.cubes.filter(({ coat }) => coat === 'pale'), ...coloured];
    await Promise.all(this.cubes.map((cube, place) => stage.glide(cube, placeIn(this.lane, place), 700)));
  }
}
