// Shakes a thing for a moment, as the sign of a wrong answer. Only the drawing moves: the thing's position stays the same.
import type { Thing } from './thing';

/** The greatest distance in pixels from the thing's place, and the fraction of it that is left after each frame. */
const REACH = 10;
const DECAY = 0.95;
/** The things that are shaking, with the greatest distance that each has left. */
const shaking = new WeakMap<Thing, number>();

/** Shakes a thing. A second call during a shake starts it again at full strength. */
export function shake(thing: Thing) {
  const isShaking = shaking.has(thing);
  shaking.set(thing, REACH);
  if (isShaking) return;
  const { events } = thing.scene;
  let offset = { x: 0, y: 0 };
  const before = () => {
    const reach = shaking.get(thing)!;
    offset = { x: Math.trunc((2 * Math.random() - 1) * reach), y: Math.trunc((2 * Math.random() - 1) * reach) };
    thing.setPosition(thing.x + offset.x, thing.y + offset.y);
    shaking.set(thing, DECAY * reach);
  };
  const after = () => {
    thing.setPosition(thing.x - offset.x, thing.y - offset.y);
    if (shaking.get(thing)! < 1) stop();
  };
  const stop = () => {
    events.off('prerender', before).off('render', after).off('shutdown', stop);
    shaking.delete(thing);
  };
  events.on('prerender', before).on('render', after).once('shutdown', stop);
  thing.once('destroy', stop);
}
