// The sheet beside the machine: numbers under each other as in an exercise book, each digit under the coins that it counts.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { columnsOf } from '../../maths/columns';
import type { Card } from '../../widgets/look/card';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { kindsOf } from './column';

const TOP = 60;
const RIGHT = 952;
const ROW = 74;
const HEADER = 56;
/** Returns the distance from digit to digit in pixels. */
const pitchOf = (columns: number) => (columns > 2 ? 72 : 92);
const MARGIN = 18;
const SIGN = 40;
/** The width of the decimal point, in pixels. */
const POINT = 20;

interface SheetLook {
  columns: number;
  /** Each number with the sign before it. */
  numbers?: readonly (readonly [number: number, sign?: string])[];
  /** Whether digits are to be written under the numbers. */
  asks?: boolean;
  isDecimal?: boolean;
}

export class Sheet {
  /** The left edge. The machine and its wish have the room beside it. */
  readonly left: number;
  readonly on: Surface;
  private readonly width: number;
  private paper: readonly Thing[] = [];
  private readonly pitch: number;
  /** The digits of each number, and its sign. */
  readonly lines: Phaser.GameObjects.Text[][];
  /** The smallest value first. */
  boxes: Card[] = [];

  constructor(
    stage: Stage<'coins'>,
    private readonly look: SheetLook,
  ) {
    const { columns, numbers = [], asks, isDecimal } = look;
    this.pitch = pitchOf(columns);
    const width =
      columns * this.pitch + 2 * MARGIN + (numbers.some(([, sign]) => sign) ? SIGN : 0) + (isDecimal ? POINT : 0);
    this.left = RIGHT - width;
    this.on = stage.part(RIGHT, TOP);
    this.width = width;
    this.lay(numbers.length + (asks ? 1 : 0));
    for (const [value, { coin }] of kindsOf(columns, isDecimal).entries()) this.on.picture(coin, this.x(value), 32, 40);
    this.lines = numbers.map(([number, sign = ''], row) => this.write(number, sign, row));
    if (asks && numbers.length)
      this.on.rect(-width / 2, this.y(numbers.length) - ROW / 2, width - 2 * MARGIN, 5, PALETTE.ink, 2);
    if (asks && !isDecimal) this.ask(numbers.length);
  }

  /** Lays paper as long as what stands on it. The columns have the colours of their coins. */
  private lay(rows: number) {
    const { on, look, width, pitch } = this;
    const height = HEADER + rows * ROW + 12;
    for (const thing of this.paper) thing.destroy();
    this.paper = [
      on.panel({ x: -width / 2, y: height / 2, width: width - 3, height }),
      ...kindsOf(look.columns, look.isDecimal).map(({ pale }, value) =>
        on.rect(this.x(value), height / 2, pitch - 4, height - 16, pale, 14),
      ),
    ];
    for (const thing of [...this.paper].reverse()) on.box.sendToBack(thing);
  }

  private x(value: number) {
    return -MARGIN - (value + 0.5) * this.pitch - (this.look.isDecimal && value > 1 ? POINT : 0);
  }

  private y(row: number) {
    return HEADER + (row + 0.5) * ROW;
  }

  private write(number: number, sign: string, row: number) {
    const { columns, isDecimal } = this.look;
    const digits = columnsOf(number, isDecimal ? columns : undefined);
    const y = this.y(row);
    return [
      ...digits.map((digit, value) => this.on.text(this.x(value), y, digit, 58)),
      ...(isDecimal ? [this.layPoint(row)] : []),
      ...(sign ? [this.on.text(this.x(columns) + this.pitch / 2 - SIGN / 2, y, sign, 50)] : []),
    ];
  }

  private layPoint(row: number) {
    return this.on.text(-MARGIN - 2 * this.pitch - POINT / 2, this.y(row), '.', 58);
  }

  /** Lays a box for each digit. */
  ask(row: number) {
    this.boxes = Array.from({ length: this.look.columns }, (_, value) =>
      this.on.card(this.x(value), this.y(row) + 2, '', {
        width: Math.min(this.pitch - 8, 88),
        height: ROW - 8,
        size: 50,
      }),
    );
  }

  /** Lays boxes for the digits of a decimal. */
  askDigits() {
    const row = this.lines.length;
    this.ask(row);
    this.layPoint(row);
  }

  /** Lays boxes for the whole number with its point, below those of its digits. */
  askDecimal() {
    const { columns, numbers = [] } = this.look;
    this.lay(numbers.length + 2);
    const signs = columns + 1;
    const width = (columns * this.pitch + POINT) / signs;
    const y = this.y(numbers.length + 1) + 6;
    return Array.from({ length: signs }, (_, i) =>
      this.on.card(-MARGIN - (signs - i - 0.5) * width, y, '', { width: width - 8, height: 66, size: 44 }),
    );
  }

  /** Removes the boxes of the whole number, so that the right result is written only once, under its columns. */
  readOnce(boxes: readonly Card[]) {
    for (const box of boxes) box.setVisible(false);
    this.lay(this.lines.length + 1);
  }

  /** Writes the carried ten beside the upper digit of its column. */
  note(value: number) {
    this.on.text(this.x(value) + 25, HEADER + 8, 1, { size: 40, color: PALETTE.plus });
  }
}
