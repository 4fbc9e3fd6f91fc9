// A garden bed in rows and columns: a product that can be seen.
import type * as Phaser from 'phaser';
import { enliven } from '../../widgets/stage/life';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

export interface Size {
  columns: number;
  rows: number;
}

const PLANTS = ['carrot', 'tomato', 'broccoli'] as const;
/** Returns the picture of a plant. The kinds take turns from bed to bed. */
export const plantOf = (kind: number) => PLANTS[kind % PLANTS.length];

export type Garden = 'garden' | 'sunny-garden';

/** Lays a garden with a butterfly. Returns a function that brings the butterfly to what is planted now. */
export function openGarden(stage: Stage<'groups'>, garden: Garden, { x, y }: Spot) {
  stage.ground(garden);
  const butterfly = enliven(stage.picture('orchard-rows-life', x, y), 'flutters');
  /** Moves the butterfly to the upper left corner of the plants, where it covers neither plants nor numbers. */
  return ({ x, y }: Spot) => void stage.glide(butterfly, { x: x - 26, y: y - 26 }, 900);
}

/** Lays a bed of raked soil. (x, y) is its upper left corner. */
export function rake(stage: Stage<'groups'>, { x, y }: Spot, { columns, rows }: Size, cell: number): Thing {
  const middle = { x: x + (columns * cell) / 2, y: y + (rows * cell) / 2 };
  const bed = stage
    .rect(middle.x, middle.y, columns * cell + 14, rows * cell + 14, 0x8c5f3c, 16)
    .setStrokeStyle(5, 0xc99863)
    .setName('bed');
  // Furrows, with a hole for each plant.
  for (let row = 0; row < rows; row++) {
    const at = y + cell * (row + 0.5);
    stage.rect(middle.x, at, columns * cell, cell * 0.74, 0xa5754d, cell * 0.3);
    for (let column = 0; column < columns; column++)
      stage.disc(x + cell * (column + 0.5), at, cell * 0.2, 0x6d4528).setScale(1, 0.7);
  }
  return bed;
}

/** The colours of the soil in a patch. They are pale enough for all plants. */
const EARTH = { fill: 0xf0cfa2, rim: 0xc08a54 };

/** Plants that are moved together, row by row. */
export interface Patch extends Size {
  thing: Phaser.GameObjects.Container;
  lines: readonly (readonly Thing[])[];
}

export function plant(stage: Stage<'groups'>, { columns, rows }: Size, cell: number, kind: number): Patch {
  const part = stage.part();
  part.rect(0, 0, columns * cell - 3, rows * cell - 3, EARTH.fill, 14).setStrokeStyle(3, EARTH.rim);
  for (let row = 1; row < rows; row++)
    part.rect(0, (row - rows / 2) * cell, columns * cell - 24, 3, EARTH.rim, 1).setAlpha(0.6);
  const picture = plantOf(kind);
  const lines = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (_, column) =>
      part.picture(picture, (column - (columns - 1) / 2) * cell, (row - (rows - 1) / 2) * cell, cell * 0.84),
    ),
  );
  const thing = part.box.setSize(columns * cell, rows * cell).setName(`patch of ${columns} × ${rows}`);
  return { columns, rows, lines, thing };
}

/** Returns the product as a sentence. What a row holds comes first, as with the eggs in a nest. */
export const sentence = ({ columns, rows }: Size) => `${columns} × ${rows} = ${columns * rows}`;
