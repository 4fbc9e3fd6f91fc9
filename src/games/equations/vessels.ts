// The fish in tanks and bowls. Each has its place, and leaps from one vessel to another.
import { PALETTE } from '../../colours';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

type Picture = ReturnType<Surface['picture']>;
export type Fish = Picture;

/** The places for the fish of a vessel: rows round its middle. */
interface Rows {
  columns: number;
  rows: number;
  /** The distances from one place to the next, in pixels. */
  across: number;
  down: number;
}

/** How far fish swim above or below the middle of their row, as a fraction of the distance between two rows. */
const WAVE = 0.11;

class Vessel {
  readonly fish: Fish[] = [];

  constructor(
    readonly glass: Picture,
    private readonly places: Rows,
    /** How far the middle of the water is below that of the glass, in pixels. */
    private readonly depth: number,
  ) {}

  /** The size of a fish. It may be larger than the distance between two places, since there is air in its picture. */
  get fishSize() {
    const { across, down } = this.places;
    return Math.min(across * 1.34, down * 1.4);
  }

  /** Returns the middle of a place. Neighbours in a row swim higher and lower in turn, which leaves room for larger fish. */
  place(i: number): Spot {
    const { columns, rows, across, down } = this.places;
    const column = i % columns;
    const wave = column % 2 ? WAVE : -WAVE;
    return {
      x: this.glass.x + (column - (columns - 1) / 2) * across,
      y: this.glass.y + this.depth + (Math.floor(i / columns) - (rows - 1) / 2 + wave) * down,
    };
  }

  /** Whether the fish at a place looks to the right. Neighbouring rows swim in opposite directions. */
  looksRight(i: number) {
    return Math.floor(i / this.places.columns) % 2 === 1;
  }
}

/** The height of the middle of a tank that stands on the table. */
const TANK = 282;
/** The room for fish in a tank. Even the last fish of a row swims clear of the glass. */
const WATER = { width: 258, height: 246 };

/** Draws a tank with room for `most` fish: a few large ones, or rows of five. */
export function tank(on: Surface<'equations'>, x: number, most: number, columns = most > 6 ? 5 : 3) {
  const rows = Math.ceil(most / columns);
  const across = Math.min(84, WATER.width / columns);
  const down = Math.min(across * 1.2, WATER.height / rows);
  return new Vessel(on.picture('tank', x, TANK), { columns, rows, across, down }, 2);
}

/** Draws a shelf for vessels that do not stand on the table. `y` is its upper edge. */
export function shelf(on: Surface<'equations'>, x: number, y: number, width: number) {
  for (const side of [-1, 1]) on.rect(x + side * (width / 2 - 60), y + 14, 16, 24, PALETTE.woodDark, 4);
  on.rect(x, y + 6, width, 12, PALETTE.woodDark, 5);
}

/**
 * Draws up to six bowls, three in a row, with room for `most` fish in each. With `isLed` the others follow the first one, which
 * has another rim.
 */
export function bowls(on: Surface<'equations'>, count: number, most: number, isLed = false) {
  const scale = count > 3 ? 1 : count === 3 ? 1.05 : 1.5;
  const perRow = Math.min(3, count);
  const rows = Math.ceil(most / 3);
  const places = { columns: 3, rows, across: 50 * scale, down: (rows > 2 ? 36 : 46) * scale };
  if (count > 3) shelf(on, 634, 272, 624);
  return Array.from({ length: count }, (_, i) => {
    const inRow = Math.min(perRow, count - perRow * Math.floor(i / perRow));
    const x = 634 + ((i % perRow) - (inRow - 1) / 2) * 204 * scale;
    const y = count > 3 ? 204 + 156 * Math.floor(i / perRow) : 436 - 75 * scale;
    return new Vessel(on.picture(isLed && !i ? 'first-bowl' : 'bowl', x, y, 196 * scale), places, 8 * scale);
  });
}

/** The highest point of a leap, which is below the equation. */
const HIGHEST = 150;
const LEAP = 460;

export class Shoal {
  constructor(
    private readonly stage: Stage,
    readonly on: Surface<'equations'>,
  ) {}

  /** Puts new fish into a vessel. */
  fill(vessel: Vessel, count: number, picture: PictureName<'equations'>) {
    for (let i = 0; i < count; i++) {
      const place = vessel.fish.length;
      const { x, y } = vessel.place(place);
      const fish = this.on.picture(picture, x, y, vessel.fishSize).setFlipX(vessel.looksRight(place));
      vessel.fish.push(enliven(fish, 'sways', 170 * (i % 5)));
    }
  }

  /** Lets the last fish of a vessel leap into another one, one soon after the other. Ends when the last one has arrived. */
  async move(from: Vessel, to: Vessel, count = from.fish.length, every = 80) {
    const leaps = from.fish.splice(from.fish.length - count, count).map(async (fish, i) => {
      const place = to.fish.push(fish) - 1;
      await this.stage.pause(every * i);
      await this.leap(fish, to.place(place), to.fishSize);
      fish.setFlipX(to.looksRight(place));
    });
    await Promise.all(leaps);
  }

  /** Closes the gap that a fish has left, so that the next one finds a place of its own. */
  async closeUp(vessel: Vessel) {
    const swim = (fish: Fish, i: number) => this.stage.glide(fish.setFlipX(vessel.looksRight(i)), vessel.place(i));
    await Promise.all(vessel.fish.map(swim));
  }

  /** Lets a fish leap out of the water, through the air, and in again. */
  async leap(fish: Fish, to: Spot, size: number) {
    this.on.box.bringToTop(fish);
    fish.setFlipX(to.x > fish.x);
    const peak = Math.max(HIGHEST, Math.min(fish.y, to.y) - 90);
    const scale = (fish.scale * size) / fish.displayWidth;
    const rise = async () => {
      await this.stage.tween(fish, { y: peak }, LEAP / 2, 'Quad.easeOut');
      await this.stage.tween(fish, { y: to.y }, LEAP / 2, 'Quad.easeIn');
    };
    await Promise.all([rise(), this.stage.tween(fish, { x: to.x, scale }, LEAP, 'Linear')]);
    sound('splash');
  }
}
