// A way over the water. n is given, and only stones whose expression has the asked value carry the frog.
import { type Random, some } from '../chance';

export const COLUMNS = 6;
const ROWS = 3;
const PLACES = Array.from({ length: COLUMNS * ROWS }, (_, place) => place);

interface Stone {
  words: string;
  value: number;
}

export interface Water {
  n: number;
  value: number;
  /** The stones, row by row. */
  stones: readonly Stone[];
  /** The trophy is large, as it is from the fifth question on. */
  isGrand: boolean;
}

/** The questions to draw from: n, and the value of the right stones. */
const BANK = [
  [2, 8],
  [3, 9],
  [4, 12],
  [5, 10],
  [3, 12],
  [2, 10],
  [4, 16],
  [5, 15],
] as const;
const GRAND = 4;

/** Returns expressions in n with this value. */
function expressions(n: number, value: number): string[] {
  const written = [value > n && `n + ${value - n}`, value < n && `n − ${n - value}`, `${value + n} − n`];
  for (let times = 2; times <= 6; times++) {
    const rest = value - times * n;
    written.push(rest === 0 ? `${times}n` : rest > 0 ? `${times}n + ${rest}` : rest > -10 && `${times}n − ${-rest}`);
  }
  return written.filter(words => words !== false);
}

/** Draws a way across, as a list of places. It goes up or down only in every other column, so that it never touches itself. */
function wayThrough(random: Random): number[] {
  const way: number[] = [];
  let row = random.between(0, ROWS - 1);
  for (let column = 0; column < COLUMNS; column++) {
    way.push(row * COLUMNS + column);
    if (column % 2) continue;
    const to = random.pick([0, 1, 2].filter(other => other !== row));
    while (row !== to) {
      row += Math.sign(to - row);
      way.push(row * COLUMNS + column);
    }
  }
  return way;
}

/** How much the value of a wrong stone differs from the asked one. */
const BESIDE = [-3, -2, -1, 1, 2, 3, 4];

export const waters = (random: Random, rounds: number): Water[] =>
  some(random, BANK, rounds).map(([n, value], i) => {
    const way = wayThrough(random);
    const stones = PLACES.map(place => {
      const worth = way.includes(place) ? value : value + random.pick(BESIDE);
      return { words: random.pick(expressions(n, worth)), value: worth };
    });
    return { n, value, stones, isGrand: i >= GRAND };
  });

export const isAcross = (at?: number) => at !== undefined && at % COLUMNS === COLUMNS - 1;

/** Returns the stones that the frog can reach. Before the first leap that is the whole first column. */
export const near = (at?: number) =>
  PLACES.filter(place => {
    if (at === undefined) return place % COLUMNS === 0;
    const across = Math.abs((place % COLUMNS) - (at % COLUMNS));
    return across + Math.abs(Math.floor(place / COLUMNS) - Math.floor(at / COLUMNS)) === 1;
  });

/** Returns the next stone on the shortest way to the last column. */
export function next({ stones, value }: Water, at?: number): number {
  const from = new Map<number, number>();
  const queue = near(at).filter(place => stones[place].value === value);
  for (const first of queue) from.set(first, first);
  for (const place of queue) {
    if (isAcross(place)) return from.get(place)!;
    for (const other of near(place)) {
      if (from.has(other) || stones[other].value !== value) continue;
      from.set(other, from.get(place)!);
      queue.push(other);
    }
  }
  throw new Error('No way leads over the water');
}
