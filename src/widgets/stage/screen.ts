// The free part of the screen, and the scale at which something fills it.

/** A part of the screen. (x, y) is its middle. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The edges of the free part of the screen, in pixels. `top` is below the bar. At the bottom, `low` is the screen's edge, `pad`
 * is above a number pad, and `table` is where things stand on the table.
 */
export const SCREEN = { left: 14, right: 946, top: 60, low: 532, pad: 448, table: 434 } as const;

/** The middle of the tick, where a game has one in its usual place. */
export const TICK = { x: 876, y: 458 };

/** Half the height of the star that rises with a right answer, in pixels. */
export const STAR = 60;

/** Returns the area between these edges. By default they are those of the free screen. */
export const byEdges = ({
  left = SCREEN.left,
  right = SCREEN.right,
  top = SCREEN.top,
  low = SCREEN.low,
}: Partial<Record<'left' | 'right' | 'top' | 'low', number>>): Rect => ({
  x: (left + right) / 2,
  y: (top + low) / 2,
  width: right - left,
  height: low - top,
});

/** The fraction of an area that `largest` fills. */
const FULL = 0.85;

/**
 * The scale at which something fills an area. If `size` is in units, this is the number of pixels for a unit. Pass the largest
 * size that the question can reach, so that nothing shrinks while the child plays.
 */
export const largest = (size: { width: number; height: number }, room: Rect) =>
  FULL * Math.min(room.width / size.width, room.height / size.height);
