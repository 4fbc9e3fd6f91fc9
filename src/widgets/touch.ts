// Touch areas: a finger is wider than many a drawing.
import * as Phaser from 'phaser';
import type { Spot } from '../maths/plane';
import { play } from './sounds';
import type { Thing } from './thing';

/** The smallest side of a touch area, in the world's pixels. */
export const FINGER = 64;

/** Lets a thing take touches, on an area that a child's finger can hit. */
export function reachable<T extends Thing>(thing: T): T {
  const { scaleX, scaleY } = thing.getWorldTransformMatrix();
  // A hand would look for it in the corner of the screen.
  if (!thing.width && !thing.getBounds().width) throw new Error('What is touched needs a size: set it on the part');
  const width = Math.max(thing.width, FINGER / Math.abs(scaleX));
  const height = Math.max(thing.height, FINGER / Math.abs(scaleY));
  const area = new Phaser.Geom.Rectangle((thing.width - width) / 2, (thing.height - height) / 2, width, height);
  thing.setInteractive(area, hits);
  // A thing that was touched before keeps its first area otherwise.
  if (thing.input) thing.input.hitArea = area;
  return thing;
}

/** Is a place of the world on the thing? The parts of a circle or a pinwheel share their boxes, never their outlines. */
export function covers(thing: Thing, { x, y }: Spot): boolean {
  if (!(thing instanceof Phaser.GameObjects.Polygon)) return thing.getBounds().contains(x, y);
  const inside = thing.getLocalPoint(x, y);
  return Phaser.Geom.Polygon.Contains(thing.geom, inside.x, inside.y);
}

/** A polygon is touched by its outline. A small one also takes what falls beside it, but never on a neighbour. */
function hits(area: Phaser.Geom.Rectangle, x: number, y: number, thing: Phaser.GameObjects.GameObject) {
  if (!(thing instanceof Phaser.GameObjects.Polygon)) return area.contains(x, y);
  if (Phaser.Geom.Polygon.Contains(thing.geom, x, y)) return true;
  const isSmall = area.width > thing.width || area.height > thing.height;
  if (!isSmall || !area.contains(x, y)) return false;
  const { displayOriginX, displayOriginY } = thing;
  const at = thing.getWorldTransformMatrix().transformPoint(x - displayOriginX, y - displayOriginY);
  return !thing.parentContainer.list.some(
    other => other instanceof Phaser.GameObjects.Polygon && other !== thing && covers(other, at),
  );
}

/** Makes a thing a button: a tap sounds and acts. */
export const pressable = <T extends Thing>(thing: T, pressed: () => void): T =>
  reachable(thing).on('pointerdown', () => {
    play('click');
    pressed();
  });
