// Touch areas: a finger is wider than many a drawing.
import * as Phaser from 'phaser';
import { play } from './sounds';
import type { Thing } from './surface';

/** The smallest side of a touch area, in the world's pixels. */
export const FINGER = 64;

/** Lets a thing take touches, on an area that a child's finger can hit. */
export function reachable<T extends Thing>(thing: T): T {
  const { scaleX, scaleY } = thing.getWorldTransformMatrix();
  const width = Math.max(thing.width, FINGER / Math.abs(scaleX));
  const height = Math.max(thing.height, FINGER / Math.abs(scaleY));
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
