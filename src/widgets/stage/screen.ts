// The room that is left on the screen for what the child plays with, and the size that fills it.

/** A part of the screen, by its middle and its size. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where the free screen ends: under the bar, and below at its edge, above a number pad, or on the table. */
export const SCREEN = { left: 14, right: 946, top: 60, low: 532, pad: 448, table: 434 } as const;

/** A room by its edges; those that are not told are the screen's. */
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

/** So much of a room is filled. */
const FULL = 0.85;

/**
 * The scale at which something fills its room; for a size that is counted in units, the pixels for each. Ask with the
 * largest state of the question, so that nothing has to shrink while the child plays.
 */
export const largest = (size: { width: number; height: number }, room: Rect) =>
  FULL * Math.min(room.width / size.width, room.height / size.height);
