// Coloured rods of the lengths 1 to 10. A fraction is two lines of them: its numerator above, its denominator below.
import { PALETTE } from '../../colours';
import type { Fraction } from '../../maths/fraction';
import { type GrowingRow, longer, newRow } from '../../maths/growingRows';
import type { Growing } from '../../widgets/answers/layAgain';
import type { Spot, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

const RODS = [
  { fill: PALETTE.paper, rim: PALETTE.inkSoft, ink: PALETTE.ink },
  { fill: PALETTE.red, rim: 0xc23a3e, ink: PALETTE.paper },
  { fill: 0x9bdc6b, rim: 0x4c8f2b, ink: PALETTE.ink },
  { fill: 0xb07be0, rim: 0x8450b5, ink: PALETTE.paper },
  { fill: 0xffd34d, rim: 0xb0720a, ink: PALETTE.ink },
  { fill: PALETTE.minus, rim: PALETTE.minusDark, ink: PALETTE.paper },
  { fill: PALETTE.inkSoft, rim: 0x3f5672, ink: PALETTE.paper },
  { fill: 0xb9814f, rim: 0x8a5a30, ink: PALETTE.paper },
  { fill: 0x3f8fe0, rim: PALETTE.barDark, ink: PALETTE.paper },
  { fill: 0xff9f40, rim: 0xb85c10, ink: PALETTE.ink },
];

export const ROD = 46;

/** Draws a rod with its length on it and marks between its units. */
export function layRod(on: Surface, { x, y }: Spot, length: number, unit: number) {
  const part = on.part(x, y);
  const { fill, rim, ink } = RODS[length - 1] ?? RODS[RODS.length - 1];
  const width = length * unit;
  part.rect(0, 0, width - 4, ROD - 4, fill, 8).setStrokeStyle(4, rim);
  for (let mark = 1; mark < length; mark++) {
    for (const end of [-1, 1]) part.rect(mark * unit - width / 2, end * (ROD / 2 - 8), 3, 9, rim);
  }
  part.text(0, 0, length, { size: Math.min(28, 0.9 * width), color: ink });
  return part.box.setSize(width, ROD).setName(`rod ${length}`);
}

/** Draws a pale rod with its length on it, where such a rod is to be laid. */
export function layPaleRod(on: Surface, { x, y }: Spot, length: number, unit: number) {
  const part = on.part(x, y);
  const { fill, rim } = RODS[length - 1];
  part
    .rect(0, 0, length * unit - 4, ROD - 4, fill, 8)
    .setStrokeStyle(4, rim)
    .setAlpha(0.35);
  part.text(0, 0, length, 26);
  return part.box;
}

/** Draws the outline of a rod that will lie there, or did. */
export function outline(on: Surface, { x, y }: Spot, length: number, unit: number) {
  const { edge } = on.look;
  return on
    .rect(x, y, length * unit - 4, ROD - 4, edge, 8)
    .setFillStyle()
    .setStrokeStyle(3, edge);
}

/** Draws the next free place, with a golden edge. */
const next: typeof outline = (...place) => outline(...place).setStrokeStyle(4, PALETTE.sunDark);

/** Draws equal rods end to end, from the left. They move as one. */
export function line(on: Surface, { x, y }: Spot, length: number, times: number, unit: number) {
  const width = length * times * unit;
  const part = on.part(x + width / 2, y);
  for (let i = 0; i < times; i++) layRod(part, { x: (i + 0.5) * length * unit - width / 2, y: 0 }, length, unit);
  return part.box.setSize(width, ROD).setName(`${times} × ${length}`);
}

/** The line of a fraction: 0 is the upper one, 1 the lower one. */
export type Side = 0 | 1;
export const SIDES: readonly Side[] = [0, 1];
export const heightOf = (y: number, side: Side) => y + (side - 0.5) * ROD;

/** A fraction that is laid with rods, once or several times. */
export class Rods implements Growing {
  row: GrowingRow;
  lines: Thing[] = [];
  hand?: Thing;
  gap?: Thing;

  /** `start` is the middle of the left end. */
  constructor(
    private readonly on: Surface,
    private readonly start: Spot,
    readonly unit: number,
    fraction: Fraction,
  ) {
    this.row = newRow(fraction);
    this.draw();
  }

  draw() {
    const { on, start, unit, row, lines, hand, gap } = this;
    for (const thing of [...lines, hand, gap]) thing?.destroy();
    this.hand = undefined;
    this.gap = undefined;
    this.lines = SIDES.map(side =>
      line(on, { x: start.x, y: heightOf(start.y, side) }, row.block[side], row.times, unit),
    );
  }

  offer(grows: boolean) {
    this.draw();
    if (grows) this.gap = this.block(this.row.times, next);
    this.hand = this.block(this.row.times - 1);
  }

  grow() {
    this.row = longer(this.row);
  }

  /** Draws the rods of one more copy, or their places, after this many copies. */
  private block(laid: number, draw: typeof layRod | typeof next = layRod) {
    const { on, start, unit, row } = this;
    const ends = row.block.flatMap(length => [length * laid, length * (laid + 1)]);
    const [left, right] = [Math.min(...ends), Math.max(...ends)].map(end => end * unit);
    const middle = (left + right) / 2;
    const part = on.part(start.x + middle, start.y);
    for (const side of SIDES) {
      const length = row.block[side];
      draw(part, { x: length * (laid + 0.5) * unit - middle, y: heightOf(0, side) }, length, unit);
    }
    return part.box.setSize(right - left, 2 * ROD).setName(row.block.join('/'));
  }
}
