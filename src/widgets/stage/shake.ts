// A thing trembles for a moment: the games' answer to a wrong answer. It is only drawn so; its place never changes.
import type { Thing } from './thing';

const DECAY = 0.95;
/** Each shaking thing with the share of its strength that is left. */
const shaking = new WeakMap<Thing, { left: number; size: number }>();

/** A call during a shake starts it anew at full strength. */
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
