// Squared paper for a written method: digits stand in rows and columns, and the child writes the next ones.
import { PALETTE } from '../../colours';
import { NumberPad, type PadKeys } from '../../widgets/answers/pad';
import type { Answer, Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

/** A place on the paper. Rows count from the top, columns from the left. */
interface PaperPlace {
  row: number;
  column: number;
}
export interface Digit extends PaperPlace {
  digit: number;
}

/** Returns the digits of a number with their places. The last one is in the given column. */
export const digitsOf = (number: number, row: number, last: number): Digit[] =>
  [...String(number)].map((digit, i, all) => ({ row, column: last - all.length + 1 + i, digit: Number(digit) }));

const PITCH = { x: 70, y: 63 };

export class Paper {
  constructor(
    private readonly stage: Stage,
    /** The middle of the first place. */
    private readonly corner: Spot,
    /** The surface whose ink is used. */
    private readonly on: Surface = stage,
  ) {}

  at({ row, column }: PaperPlace): Spot {
    return { x: this.corner.x + column * PITCH.x, y: this.corner.y + row * PITCH.y };
  }

  print(digits: readonly Digit[]) {
    for (const place of digits) this.sign(place, place.digit);
  }

  sign(place: PaperPlace, sign: string | number) {
    const { x, y } = this.at(place);
    return this.on.text(x, y, sign, 46);
  }

  /** Draws a line under some places of a row. */
  under(row: number, first: number, last: number) {
    const [left, right] = [first, last].map(column => this.at({ row, column }));
    const y = left.y + PITCH.y / 2;
    this.on.line({ x: left.x - PITCH.x / 2, y }, { x: right.x + PITCH.x / 2, y }, this.on.look.ink, 4);
  }

  /** Draws an arrow from a digit down to another row. */
  down(column: number, from: number, to: number) {
    const { x, y } = this.at({ row: from, column });
    const end = this.at({ row: to, column }).y - 36;
    this.on.line({ x, y: y + 26 }, { x, y: end }, PALETTE.lockedDark, 4);
    for (const side of [-8, 8]) this.on.line({ x: x + side, y: end - 10 }, { x, y: end }, PALETTE.lockedDark, 4);
  }

  /** Judges a step. A wrong digit stays for a moment. */
  private readonly step = (typed: () => Promise<Answer>): Promise<unknown> =>
    this.stage.step(typed, { giveBack: () => this.stage.pause(500) });

  /**
   * Lets the child write these digits side by side. `more` has the rules for further ones. `judge` takes them as a step, or as
   * the answer.
   */
  async write(digits: readonly Digit[], more: Pick<PadKeys, 'turns'>, judge = this.step) {
    const { stage } = this;
    const boxes = digits.map(place => {
      const { x, y } = this.at(place);
      return stage.card(x, y, '', { width: 64, height: 58, size: 44, radius: 12, mood: 'focus' });
    });
    const pad = new NumberPad(stage, boxes, { most: 1, ...more });
    await judge(() => pad.typed(...digits.map(({ digit }) => digit)));
    pad.putAway();
    for (const box of boxes) box.mood = 'right';
  }
}
