// Touch areas: a finger is wider than many a drawing.
import * as Phaser from 'phaser';
import { play } from './sounds';
import type { Thing } from './surface';

/** The smallest side of a touch area, in the world's pixels. */
export const FINGER = 64;

/** Lets a thing take touches, on an area that a child's finger can hit. */
export function reachable<T extends Thing>(thing: T): T {
  const { scaleX, scaleY } = thing.getWorldTransformMatrix();
  // A hand would look for it in the corner of the screen.
  if (!thing.width && !thing.getBounds().width) throw new Error('What is touched needs a size: set it on the part');
  const width = Math.max(thing.width, FINGER / Math.abs(scaleX));
  const height = Math.max(thing.height, FINGER / Math.abs(scaleY));
  // Neighbours in a circle or a pinwheel share their boxes, never their outlines.
  if (thing instanceof Phaser.GameObjects.Polygon && width === thing.width && height === thing.height) {
    return thing.setInteractive(thing.geom, Phaser.Geom.Polygon.Contains);
  }
  const area = new Phaser.Geom.Rectangle((thing.width - width) / 2, (thing.height - height) / 2, width, height);
  thing.setInteractive(area, Phaser.Geom.Rectangle.Contains);
  // A thing that was touched before keeps its first area otherwise.
  if (thing.input) thing.input.hitArea = area;
  return thing;
}

/** Makes a thing a button: a tap sounds and acts. */
export const pressable = <T extends Thing>(thing: T, pressed: () => void): T =>
  reachable(thing).on('pointerdown', () => {
    play('click');
    pressed();
  });
