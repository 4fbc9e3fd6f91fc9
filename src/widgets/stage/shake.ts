// Shakes a thing for a moment, as the sign of a wrong answer. Only the drawing moves: the thing's position stays the same.
import type { Thing } from './thing';

const DECAY = 0.95;
/** The things that are shaking: `left` is the fraction of the strength that is left, `size` the strength in pixels. */
const shaking = new WeakMap<Thing, { left: number; size: number }>();

/** Shakes a thing by up to `size` pixels. A second call during a shake starts it again at full strength. */
export function shake(thing: Thing, size = 10) {
  const running = shaking.get(thing);
  if (running) {
    Object.assign(running, { left: 1, size });
    return;
  }
  const now = { left: 1, size };
  shaking.set(thing, now);
  const { events } = thing.scene;
  let offset = { x: 0, y: 0 };
  const before = () => {
    const reach = now.left * now.size;
    offset = { x: Math.trunc((2 * Math.random() - 1) * reach), y: Math.trunc((2 * Math.random() - 1) * reach) };
    thing.setPosition(thing.x + offset.x, thing.y + offset.y);
    now.left *= DECAY;
  };
  const after = () => {
    thing.setPosition(thing.x - offset.x, thing.y - offset.y);
    if (now.left * now.size < 1) stop();
  };
  const stop = () => {
    events.off('prerender', before).off('render', after).off('shutdown', stop);
    shaking.delete(thing);
  };
  events.on('prerender', before).on('render', after).once('shutdown', stop);
  thing.once('destroy', stop);
}
