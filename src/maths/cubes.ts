// Stacks of unit cubes: their volume, what is seen of them from a side, and their outer faces.
import type { Point } from './space';

/** The number of cubes on each square of the floor: rows from the back to the front, each from left to right. */
export type Stack = readonly (readonly number[])[];

export const block = (length: number, breadth: number, height: number): Stack =>
  Array.from({ length: breadth }, () => Array<number>(length).fill(height));

export const volume = (stack: Stack) => stack.flat().reduce((sum, cubes) => sum + cubes, 0);

export const VIEWS = ['front', 'side', 'top'] as const;
export type View = (typeof VIEWS)[number];
/** The view of a stack from one side: rows of squares from the top down, true where a cube is seen. */
export type Silhouette = readonly (readonly boolean[])[];

/** Returns what is seen of a stack from the front, from the right side or from the top. */
export function silhouetteOf(stack: Stack, from: View): Silhouette {
  if (from === 'top') {
    const used = stack[0].map((_, x) => stack.some(row => row[x]));
    return stack.filter(row => row.some(Boolean)).map(row => row.map(Boolean).filter((_, x) => used[x]));
  }
  const columns =
    from === 'front'
      ? stack[0].map((_, x) => Math.max(...stack.map(row => row[x])))
      : // Seen from the right, the front row is at the left.
        stack.map(row => Math.max(...row)).reverse();
  const tall = Math.max(...columns);
  return Array.from({ length: tall }, (_, i) => columns.filter(Boolean).map(cubes => cubes >= tall - i));
}

/** The six faces of a unit cube: the direction in which each looks, and its corners. */
const FACES: readonly (readonly [toward: Point, corners: readonly Point[]])[] = [
  [
    [1, 0, 0],
    [
      [1, 0, 1],
      [1, 0, 0],
      [1, 1, 0],
      [1, 1, 1],
    ],
  ],
  [
    [-1, 0, 0],
    [
      [0, 0, 0],
      [0, 0, 1],
      [0, 1, 1],
      [0, 1, 0],
    ],
  ],
  [
    [0, 1, 0],
    [
      [0, 1, 1],
      [1, 1, 1],
      [1, 1, 0],
      [0, 1, 0],
    ],
  ],
  [
    [0, -1, 0],
    [
      [0, 0, 0],
      [1, 0, 0],
      [1, 0, 1],
      [0, 0, 1],
    ],
  ],
  [
    [0, 0, 1],
    [
      [0, 0, 1],
      [1, 0, 1],
      [1, 1, 1],
      [0, 1, 1],
    ],
  ],
  [
    [0, 0, -1],
    [
      [1, 0, 0],
      [0, 0, 0],
      [0, 1, 0],
      [1, 1, 0],
    ],
  ],
];

/** Returns the squares of a stack's surface. Its left, lower, back corner is at 0. */
export function surfaceOf(stack: Stack): Point[][] {
  const has = (x: number, y: number, z: number) => y >= 0 && y < (stack[z]?.[x] ?? 0);
  return stack.flatMap((row, z) =>
    row.flatMap((cubes, x) =>
      Array.from({ length: cubes }, (_, y) =>
        FACES.filter(([[dx, dy, dz]]) => !has(x + dx, y + dy, z + dz)).map(([, corners]) =>
          corners.map(([cx, cy, cz]): Point => [x + cx, y + cy, z + cz]),
        ),
      ).flat(),
    ),
  );
}
