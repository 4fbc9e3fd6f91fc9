// A garden bed in rows and columns: a product that can be seen.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../widgets/colours';
import { enliven } from '../../widgets/life';
import type { Spot, Stage, Thing } from '../../widgets/stage';

export interface Size {
  columns: number;
  rows: number;
}

const PLANTS = ['carrot', 'tomato', 'broccoli'] as const;
/** Beds of one kind after another. */
export const plantOf = (kind: number) => PLANTS[kind % PLANTS.length];

export type Garden = 'garden' | 'sunny-garden';

/** A garden with its flowers, where a butterfly waits for something to grow. */
export function openGarden(stage: Stage<'groups'>, garden: Garden, { x, y }: Spot) {
  stage.ground(garden);
  stage.picture(`${garden}-flowers`, x, y);
  const butterfly = enliven(stage.picture('orchard-rows-life', x - 36, y - 34), 'flutters');
  /** It comes to the upper left corner of what is planted now, where it covers neither plants nor numbers. */
  return ({ x, y }: Spot) => {
    stage.box.bringToTop(butterfly);
    void stage.glide(butterfly, { x: x - 26, y: y - 26 }, 900);
  };
}

/** Raked soil from its upper left corner. */
export function rake(stage: Stage<'groups'>, { x, y }: Spot, { columns, rows }: Size, cell: number): Thing {
  const middle = { x: x + (columns * cell) / 2, y: y + (rows * cell) / 2 };
  const bed = stage
    .rect(middle.x, middle.y, columns * cell + 14, rows * cell + 14, 0x8c5f3c, 14)
    .setStrokeStyle(4, PALETTE.sun)
    .setName('bed');
  for (let i = 0; i < columns * rows; i++) {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    stage.rect(x + cell * (column + 0.5), y + cell * (row + 0.5), cell - 4, cell - 4, 0xb9805a, 8);
  }
  return bed;
}

/** Plants that are moved together, row by row. */
export interface Patch extends Size {
  thing: Phaser.GameObjects.Container;
  lines: readonly (readonly Thing[])[];
}

export function plant(stage: Stage<'groups'>, { columns, rows }: Size, cell: number, kind: number): Patch {
  const part = stage.part();
  part.rect(0, 0, columns * cell, rows * cell, 0xe9f7d4, 10).setStrokeStyle(3, PALETTE.leaf);
  const picture = plantOf(kind);
  const lines = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (_, column) =>
      part.picture(picture, (column - (columns - 1) / 2) * cell, (row - (rows - 1) / 2) * cell, cell * 0.84),
    ),
  );
  const thing = part.box.setSize(columns * cell, rows * cell).setName(`patch of ${columns} × ${rows}`);
  return { columns, rows, lines, thing };
}

/** What a row holds comes first, as with the eggs in a nest. */
export const sentence = ({ columns, rows }: Size) => `${columns} × ${rows} = ${columns * rows}`;
