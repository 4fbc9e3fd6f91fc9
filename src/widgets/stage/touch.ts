// Touch areas: a finger is wider than many a drawing, and of things that lie close together it means the nearest.
import * as Phaser from 'phaser';
import { offLine, type Spot } from '../../maths/plane';
import { sound } from './sounds';
import type { Thing } from './thing';

/** The smallest side of a touch area, in the world's pixels. */
export const FINGER = 64;
/** So far beside its outline a polygon is still touched. */
const REACH = 0.36 * FINGER;

/** All that takes touches, or did, by its screen. */
const touched = new WeakMap<Phaser.Scene, Set<Thing>>();

/** Lets a thing take touches, on an area that a child's finger can hit. */
export function reachable<T extends Thing>(thing: T): T {
  const { scaleX, scaleY } = thing.getWorldTransformMatrix();
  // A hand would look for it in the corner of the screen.
  if (!thing.width && !thing.getBounds().width) throw new Error('What is touched needs a size: set it on the part');
  const width = Math.max(thing.width, FINGER / Math.abs(scaleX));
  const height = Math.max(thing.height, FINGER / Math.abs(scaleY));
  const area = new Phaser.Geom.Rectangle((thing.width - width) / 2, (thing.height - height) / 2, width, height);
  thing.setInteractive(area, hits as Phaser.Types.Input.HitAreaCallback);
  // A thing that was touched before keeps its first area otherwise.
  if (thing.input) thing.input.hitArea = area;
  const all = touched.get(thing.scene) ?? new Set();
  if (!all.has(thing)) thing.once('destroy', () => all.delete(thing));
  touched.set(thing.scene, all.add(thing));
  return thing;
}

/** Is a place of the world on the thing? The parts of a circle or a pinwheel share their boxes, never their outlines. */
export const covers = (thing: Thing, at: Spot): boolean =>
  thing instanceof Phaser.GameObjects.Polygon ? !beside(thing, at) : thing.getBounds().contains(at.x, at.y);

/** A polygon is touched by its outline, all else by its box. What falls beside things is meant for the nearest. */
function hits(area: Phaser.Geom.Rectangle, x: number, y: number, thing: Thing) {
  const isOutlined = thing instanceof Phaser.GameObjects.Polygon;
  if (!isOutlined && !area.contains(x, y)) return false;
  const { left, top } = cornerOf(thing);
  const at = thing.getWorldTransformMatrix().transformPoint(x + left, y + top);
  const far = beside(thing, at);
  if (!far) return true;
  if (isOutlined && far > REACH) return false;
  const others = [...touched.get(thing.scene)!].filter(({ input, visible }) => input?.enabled && visible);
  return !others.some(other => beside(other, at) < far && !liesOn(thing, other));
}

/** A card on a sheet, a piece on its board: the larger one is no neighbour. */
const liesOn = (thing: Thing, other: Thing) => {
  const { centerX: x, centerY: y } = thing.getBounds();
  return covers(other, { x, y });
};

/** How far a place of the world is from a thing; on it, 0. */
function beside(thing: Thing, { x, y }: Spot): number {
  const matrix = thing.getWorldTransformMatrix();
  const inside = matrix.applyInverse(x, y);
  const { left, top } = cornerOf(thing);
  const [across, down] = [inside.x - left, inside.y - top];
  const far =
    thing instanceof Phaser.GameObjects.Polygon
      ? offOutline(thing.geom, { x: across, y: down })
      : Math.hypot(Math.max(0, -across, across - thing.width), Math.max(0, -down, down - thing.height));
  return far * Math.abs(matrix.scaleX);
}

function offOutline(outline: Phaser.Geom.Polygon, spot: Spot) {
  if (Phaser.Geom.Polygon.Contains(outline, spot.x, spot.y)) return 0;
  const { points } = outline;
  return Math.min(...points.map((from, i) => offLine(spot, from, points[(i + 1) % points.length])));
}

/** The upper left corner of a thing's box, as the thing itself counts. */
const cornerOf = (thing: Thing) => {
  const { displayOriginX = 0, displayOriginY = 0 } = thing as Partial<Phaser.GameObjects.Components.Origin>;
  return { left: -displayOriginX, top: -displayOriginY };
};

/** Makes a thing a button: a tap sounds and acts. */
export const pressable = <T extends Thing>(thing: T, pressed: () => void): T =>
  reachable(thing).on('pointerdown', () => {
    sound('click');
    pressed();
  });
