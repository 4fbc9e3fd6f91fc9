// The board with snakes and ladders, and the tasks for walks across it. Nothing here draws.
import type { Random } from '../chance';

/** A cell by its column from the left and its row from the top, both from 1. */
export interface Cell {
  column: number;
  row: number;
}

export const COLUMNS = 10;
export const ROWS = 6;
/** The side of a cell in pixels. */
export const CELL = 72;
/** The pixels from the middle of a cell up to a snake's head. Steps are marked below it. */
export const HEAD = 13;

const ways = (...ends: [column: number, row: number, to: [column: number, row: number]][]) =>
  ends.map(([column, row, to]) => ({ from: { column, row }, to: { column: to[0], row: to[1] } }));

/** Snakes, from the head to the tail. */
export const SNAKES = ways([8, 1, [7, 3]], [6, 4, [7, 5]], [2, 4, [3, 6]], [2, 2, [3, 3]], [4, 1, [3, 2]]);
/** Ladders, from the foot to the top. */
export const LADDERS = ways(
  [9, 3, [9, 1]],
  [4, 5, [4, 3]],
  [1, 6, [1, 4]],
  [5, 6, [5, 4]],
  [8, 6, [8, 4]],
  [6, 3, [6, 1]],
);

export const START: Cell = { column: 4, row: 2 };

/** A walk of some steps to one side, then up or down. */
export interface Task {
  start: Cell;
  across: number;
  side: 'right' | 'left';
  along: number;
  way: 'up' | 'down';
  /** Whether this is the first task of a run. */
  opens: boolean;
}

export const same = (one: Cell, other: Cell) => one.column === other.column && one.row === other.row;

export const goalOf = ({ start, across, side, along, way }: Task): Cell => ({
  column: start.column + (side === 'right' ? across : -across),
  row: start.row + (way === 'down' ? along : -along),
});

/** Returns the end of the snake or ladder that begins at a cell. */
export const carried = (cell: Cell) => [...SNAKES, ...LADDERS].find(({ from }) => same(from, cell))?.to;

export const isSnake = (cell: Cell) => SNAKES.some(({ from }) => same(from, cell));

export const onBoard = ({ column, row }: Cell) => column >= 1 && column <= COLUMNS && row >= 1 && row <= ROWS;

const tasksFrom = (start: Cell, opens: boolean): Task[] =>
  (['right', 'left'] as const)
    .flatMap(side => (['up', 'down'] as const).map(way => ({ side, way })))
    .flatMap(turn => [2, 3, 4].flatMap(across => [1, 2, 3].map(along => ({ start, across, along, ...turn, opens }))))
    .filter(task => onBoard(goalOf(task)));

/**
 * Draws tasks, each of which begins where the one before it ended. Every other task leads to a snake or a ladder if one is in
 * reach.
 */
export function walk(random: Random, rounds: number): Task[] {
  const tasks: Task[] = [];
  for (let start = START; tasks.length < rounds; ) {
    const last = tasks.at(-1);
    const isNew = (task: Task) =>
      !tasks.some(other => same(other.start, start) && same(goalOf(other), goalOf(task))) &&
      (task.side !== last?.side || task.way !== last.way);
    const open = tasksFrom(start, !last).filter(isNew);
    const exciting = open.filter(task => carried(goalOf(task)));
    const plain = open.filter(task => !carried(goalOf(task)));
    const task = random.pick(tasks.length % 2 && exciting.length ? exciting : plain);
    tasks.push(task);
    start = carried(goalOf(task)) ?? goalOf(task);
  }
  return tasks;
}
