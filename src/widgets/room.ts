// As large as fits: the room that is left for what the child plays with, and the size that fills it.
import type { Thing } from './surface';
import type { TaskCard } from './task';
import { inside } from './waiting';

/** A part of the screen, by its middle and its size. */
export interface Room {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where the play ends below: above the table with pad, tray or tick, or at the edge of the screen. */
const LOWEST = { table: 434, edge: 532 };

/** The room below the task card, or beside it. */
export function roomFor(task?: TaskCard, down: keyof typeof LOWEST = 'table'): Room {
  const { top = 60, right = 946 } = task?.leaves ?? {};
  const [left, bottom] = [14, LOWEST[down]];
  return { x: (left + right) / 2, y: (top + bottom) / 2, width: right - left, height: bottom - top };
}

/** So much of a room is filled. */
const FULL = 0.85;

/**
 * The scale at which something fills its room; for a size that is counted in units, the pixels for each. Ask with the
 * largest state of the question, so that nothing has to shrink while the child plays.
 */
export const largest = (size: { width: number; height: number }, room: Room) =>
  FULL * Math.min(room.width / size.width, room.height / size.height);

/** Scales a thing until it fills its room, and lays it in the middle. */
export function fit<T extends Thing>(thing: T, room: Room): T {
  const before = boundsOf(thing);
  const scale = largest(before, room);
  thing.setScale(thing.scaleX * scale, thing.scaleY * scale);
  const { x, y } = boundsOf(thing);
  return thing.setPosition(thing.x + room.x - x, thing.y + room.y - y);
}

/** As its own surface counts it. */
function boundsOf(thing: Thing): Room {
  const { left, right, top, bottom } = thing.getBounds();
  const [from, to] = [inside(thing, { x: left, y: top }), inside(thing, { x: right, y: bottom })];
  return { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2, width: to.x - from.x, height: to.y - from.y };
}
