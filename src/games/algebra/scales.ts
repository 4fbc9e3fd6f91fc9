// The rules of a linear equation on a balance: the tiles on both pans, their places, and the steps that solve it.
import type { Rect } from '../../widgets/stage/screen';
import { different, type Random } from '../chance';
import type { Tile } from './polynomial';

/**
 * The strips and units on a pan. Only one colour of each kind can be there, since opposite tiles make zero. So a single number
 * tells how many there are: below zero they are green.
 */
export type Load = Record<'x' | '1', number>;
export type Weight = Tile & { kind: keyof Load };
export type Side = 'left' | 'right';
export const SIDES_OF_BALANCE = ['left', 'right'] as const;

/** An equation a·x + b = e·x + c, with its solution. */
export interface Linear {
  left: Load;
  right: Load;
  x: number;
}

/** The most tiles of each kind that a pan needs on the way to the solution. */
function mostOf({ left, right }: Linear): Load {
  const most = (kind: keyof Load) =>
    Math.max(Math.abs(left[kind]), Math.abs(right[kind]), Math.abs(left[kind] - right[kind]));
  return { x: most('x'), 1: most('1') };
}

/** The most tiles that a pan takes. */
const ROOM: Load = { x: 10, 1: 32 };
/** The same for a pan that never gets strips, and so has room for more units. */
const ONLY_UNITS: Load = { x: 0, 1: 72 };
const roomOn = (equation: Linear, side: Side) => (equation[side].x ? ROOM : ONLY_UNITS);

/** Free places beyond those needed, so that the end of a pan doesn't tell how many tiles are right. */
const SPARE: Load = { x: 1, 1: 2 };

/** The places that are laid out on a pan: enough for all that may be needed, and for all that are there. */
export function placesOn({ equation, left, right }: Scales, side: Side): Load {
  const [needed, room] = [mostOf(equation), roomOn(equation, side)];
  const places = (kind: keyof Load) =>
    Math.min(room[kind], Math.max(needed[kind] + SPARE[kind], Math.abs(left[kind]), Math.abs(right[kind])));
  return { x: places('x'), 1: places('1') };
}

export class Scales {
  readonly left: Load = { x: 0, 1: 0 };
  readonly right: Load = { x: 0, 1: 0 };

  constructor(readonly equation: Linear) {}

  /** The weight on a pan. Green tiles have a negative weight. */
  weightOf(side: Side) {
    return this[side].x * this.equation.x + this[side][1];
  }

  /** Whether a pan has room for one more tile. */
  takes({ kind, times }: Weight, side: Side) {
    return Math.abs(this[side][kind] + times) <= roomOn(this.equation, side)[kind];
  }

  /** Whether both pans have room for one more tile, by the same limit. */
  takeBoth({ kind, times }: Weight) {
    return SIDES_OF_BALANCE.every(side => Math.abs(this[side][kind] + times) <= ROOM[kind]);
  }

  /** The first kind of tile on this pan that differs from the equation. */
  wrong(side: Side): keyof Load | undefined {
    return (['x', '1'] as const).find(kind => this[side][kind] !== this.equation[side][kind]);
  }

  /** The side on which the strips stay. */
  get home(): Side {
    return this.left.x ? 'left' : 'right';
  }

  /** The next tile to lay on both pans, from any state. There is none when strips and units are on different pans. */
  next(): Weight | undefined {
    const [home, away] = this.home === 'left' ? [this.left, this.right] : [this.right, this.left];
    if (away.x) return { kind: 'x', times: away.x < 0 ? 1 : -1 };
    if (home[1]) return { kind: '1', times: home[1] < 0 ? 1 : -1 };
  }

  add({ kind, times }: Weight, ...sides: readonly Side[]) {
    for (const side of sides) this[side][kind] += times;
  }

  turn() {
    for (const pan of [this.left, this.right]) Object.assign(pan, { x: 0 - pan.x, 1: 0 - pan[1] });
  }
}

/** The layout of the tiles on a pan: strips in one or two rows, then units in columns, from the plate up. */
export interface Stand {
  /** The side of a unit tile, in pixels. A strip is three times as long. */
  unit: number;
  /** The number of strips in a row, and of units in a column. */
  across: number;
  high: number;
  width: number;
}

const GAP = 0.4;

/** The layout with the same size of tiles for a pan with fewer strips. */
export function standOn(stand: Stand, most: Load): Stand {
  const across = Math.min(stand.across, most.x);
  return { ...stand, across, width: widthOf(across, most[1], stand.high) * stand.unit };
}

const widthOf = (across: number, units: number, high: number) => across + (across ? GAP : 0) + Math.ceil(units / high);

/** The layout with the largest tiles that fit. */
export function standFor(most: Load, room: { width: number; height: number }): Stand {
  const lines = most.x > 6 ? 2 : 1;
  const across = Math.ceil(most.x / lines);
  const stands = [3, 4, 5, 6].map(high => {
    const width = widthOf(across, most[1], high);
    const unit = Math.min(46, room.width / width, room.height / Math.max(high, 3 * lines));
    return { unit, across, high, width: width * unit };
  });
  return stands.reduce((best, stand) => (stand.unit > best.unit ? stand : best));
}

/** The place of a tile, measured from the middle of the plate. */
export function boxOf({ unit, across, high, width }: Stand, kind: keyof Load, i: number): Rect {
  const isStrip = kind === 'x';
  const column = isStrip ? i % across : across + (across ? GAP : 0) + Math.floor(i / high);
  const level = isStrip ? 3 * Math.floor(i / across) + 1.5 : (i % high) + 0.5;
  const size = { width: unit - 2, height: (isStrip ? 3 : 1) * unit - 2 };
  return { x: (column + 0.5) * unit - width / 2, y: -level * unit, ...size };
}

/** The number of tiles from the beginning of the pan up to this spot, or 0 away from the pan. */
export function countTo(stand: Stand, kind: keyof Load, most: number, { x, y }: { x: number; y: number }) {
  const { unit, width } = stand;
  if (!most || Math.abs(x) > width / 2 + unit || y > 2 * unit || y < -8 * unit) return 0;
  const far = (i: number) => {
    const box = boxOf(stand, kind, i);
    return Math.hypot(box.x - x, box.y - y);
  };
  const places = Array.from({ length: most }, (_, i) => i);
  return 1 + places.reduce((nearest, i) => (far(i) < far(nearest) ? i : nearest), 0);
}

/** Draws equations with different whole solutions, never zero. The variable is on one side, or on both. */
const linears = (isOnBoth: boolean) => (random: Random, rounds: number) =>
  different(rounds, (made: readonly Linear[]): Linear | undefined => {
    const any = (least: number, most: number) => random.between(least, most) * random.sign();
    const [a, b, c] = [any(2, 9), any(1, 10), any(1, 10)];
    const e = isOnBoth ? any(2, 9) : 0;
    const x = (c - b) / (a - e);
    const fits = Math.abs(a - e) <= ROOM.x && made.every(other => other.x !== x);
    return Number.isInteger(x) && x && fits ? { left: { x: a, 1: b }, right: { x: e, 1: c }, x } : undefined;
  });

export const oneSide = linears(false);
export const bothSides = linears(true);
