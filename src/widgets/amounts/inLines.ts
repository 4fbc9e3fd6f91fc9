// Arranges things in lines of equal length, to find factors and multiples: is anything left over?
import type { Spot } from '../../maths/plane';
import type { Rect } from '../stage/screen';

export interface Lines {
  length: number;
  /** How many lines are full. */
  full: number;
  /** The number of things in the last line, if it is not full. */
  rest: number;
}

export const inLines = (things: number, length: number): Lines => ({
  length,
  full: Math.floor(things / length),
  rest: things % length,
});

/** Writes the lines as a sum: "24 = 4 × 6" or "26 = 4 × 6 + 2". */
export const equationOf = (things: number, length: number) => {
  const { full, rest } = inLines(things, length);
  return `${things} = ${length} × ${full}${rest ? ` + ${rest}` : ''}`;
};

/** Lines side by side in the middle of a room, as large as possible. */
export class Grid {
  readonly pitch: number;
  readonly width: number;
  readonly height: number;

  constructor(
    readonly length: number,
    readonly count: number,
    readonly middle: Rect,
    /** Whether the lines are vertical. */
    readonly upright = true,
    most = 120,
  ) {
    const [across, down] = upright ? [count, length] : [length, count];
    this.pitch = Math.floor(Math.min(middle.width / across, middle.height / down, most));
    this.width = this.pitch * across;
    this.height = this.pitch * down;
  }

  spot(line: number, place: number): Spot {
    const [across, down] = this.upright ? [line, place] : [place, line];
    const { x, y } = this.middle;
    return {
      x: x + (across + 0.5) * this.pitch - this.width / 2,
      y: y + (down + 0.5) * this.pitch - this.height / 2,
    };
  }
}

/**
 * Returns the spot of a thing in a round heap without visible lines. Each thing is turned by the golden angle from the one
 * before.
 */
export function heap(index: number, count: number, { x, y, width, height }: Rect, most = 84): Spot & { pitch: number } {
  const pitch = Math.min(most, Math.min(width, height) / 2 / (Math.sqrt(count / Math.PI) + 0.8));
  const far = pitch * Math.sqrt((index + 0.5) / Math.PI);
  const turn = index * 2.39996;
  return { x: x + far * Math.cos(turn), y: y + far * Math.sin(turn), pitch };
}
