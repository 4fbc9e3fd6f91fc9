// As large as fits: the room that is left for what the child plays with, and the size that fills it.

/** A part of the screen, by its middle and its size. */
export interface Room {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** So much of a room is filled. */
const FULL = 0.85;

/**
 * The scale at which something fills its room; for a size that is counted in units, the pixels for each. Ask with the
 * largest state of the question, so that nothing has to shrink while the child plays.
 */
export const largest = (size: { width: number; height: number }, room: Room) =>
  FULL * Math.min(room.width / size.width, room.height / size.height);
