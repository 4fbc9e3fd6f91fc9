// Marks things as counted with a pale ring, so that the child counts none of them twice.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { Card } from '../look/card';
import type { Thing } from '../stage/thing';

const rings = new WeakMap<Thing, Phaser.GameObjects.Ellipse>();

/** Marks a thing as counted, or removes the mark. The ring moves along with the thing. */
export function counted(thing: Thing, isCounted = true) {
  if (thing instanceof Card) {
    thing.mood = isCounted ? 'focus' : 'plain';
    return;
  }
  rings.get(thing)?.destroy();
  rings.delete(thing);
  if (isCounted) rings.set(thing, ringRound(thing));
}

function ringRound(thing: Thing) {
  const { scene, parentContainer } = thing;
  const [width, height] = [thing.width * Math.abs(thing.scaleX), thing.height * Math.abs(thing.scaleY)];
  const ring = scene.add
    .ellipse(thing.x, thing.y, width + 10, height + 10, PALETTE.sunPale)
    .setStrokeStyle(4, PALETTE.sun);
  parentContainer.addAt(ring, parentContainer.getIndex(thing));
  const follow = () => ring.setPosition(thing.x, thing.y).setVisible(thing.visible);
  const go = () => ring.destroy();
  scene.events.on('prerender', follow);
  thing.once('destroy', go);
  ring.once('destroy', () => {
    scene.events.off('prerender', follow);
    thing.off('destroy', go);
  });
  return ring;
}
