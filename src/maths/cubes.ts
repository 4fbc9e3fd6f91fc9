// Stacks of unit cubes: how many they are, what is seen from a side, and their outer faces.
import type { Point } from './space';

/** How many cubes stand on each square of the floor: rows from the back to the front, each from left to right. */
export type Stack = readonly (readonly number[])[];

export const block = (length: number, breadth: number, height: number): Stack =>
  Array.from({ length: breadth }, () => Array<number>(length).fill(height));

export const volume = (stack: Stack) => stack.flat().reduce((sum, cubes) => sum + cubes, 0);

export const SIDES = ['front', 'side', 'top'] as const;
export type Side = (typeof SIDES)[number];
/** A flat picture: rows of squares from the top down; true where a cube is seen. */
export type Picture = readonly (readonly boolean[])[];

/** What is seen from before, from the right or from above. */
export function lookAt(stack: Stack, from: Side): Picture {
  if (from === 'top') {
    const used = stack[0].map((_, x) => stack.some(row => row[x]));
    return stack.filter(row => row.some(Boolean)).map(row => row.map(Boolean).filter((_, x) => used[x]));
  }
  const columns =
    from === 'front'
      ? stack[0].map((_, x) => Math.max(...stack.map(row => row[x])))
      : // Who stands on the right has the front row at the left hand.
        stack.map(row => Math.max(...row)).reverse();
  const tall = Math.max(...columns);
  return Array.from({ length: tall }, (_, i) => columns.filter(Boolean).map(cubes => cubes >= tall - i));
}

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

/** The squares that can be seen from somewhere. The stack's left, lower, back corner lies at 0. */
export function skin(stack: Stack): Point[][] {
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
