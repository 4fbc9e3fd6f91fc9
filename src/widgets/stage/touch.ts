// Touch areas. A finger is wider than many drawings; between things that are close together, the nearest one takes the touch.
import * as Phaser from 'phaser';
import { offLine, type Spot } from '../../maths/plane';
import { sound } from './sounds';
import type { Thing } from './thing';

/** The smallest side of a touch area, in the world's pixels. */
export const FINGER = 64;
/** How far outside its outline a polygon can still be touched, in pixels. */
const REACH = 0.36 * FINGER;

/** The things on each screen that take touches now, or did before. */
const touched = new WeakMap<Phaser.Scene, Set<Thing>>();

/** Lets a thing take touches, on an area that a child's finger can hit. */
export function reachable<T extends Thing>(thing: T): T {
  const { scaleX, scaleY } = thing.getWorldTransformMatrix();
  // Without a size, the pointing hand would go to the corner of the screen.
  if (!thing.width && !thing.getBounds().width)
    throw new Error('A thing without a size cannot be touched: call setSize');
  const width = Math.max(thing.width, FINGER / Math.abs(scaleX));
  const height = Math.max(thing.height, FINGER / Math.abs(scaleY));
  const area = new Phaser.Geom.Rectangle((thing.width - width) / 2, (thing.height - height) / 2, width, height);
  thing.setInteractive(area, hits as Phaser.Types.Input.HitAreaCallback);
  // `setInteractive` does not replace the area of a thing that took touches before.
  if (thing.input) thing.input.hitArea = area;
  const all = touched.get(thing.scene) ?? new Set();
  if (!all.has(thing)) thing.once('destroy', () => all.delete(thing));
  touched.set(thing.scene, all.add(thing));
  return thing;
}

/**
 * Whether a spot, in world coordinates, is on the thing. Polygons are compared by outline: parts of a circle share their boxes.
 */
export const covers = (thing: Thing, at: Spot): boolean =>
  thing instanceof Phaser.GameObjects.Polygon ? !beside(thing, at) : thing.getBounds().contains(at.x, at.y);

/**
 * Whether a touch is meant for this thing. Polygons are touched by their outline, other things by their box; a touch between
 * things is meant for the nearest.
 */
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

/**
 * Whether a thing lies on another one, such as a card on a sheet. The larger one is then no neighbour that could take the touch.
 */
const liesOn = (thing: Thing, other: Thing) => {
  const { centerX: x, centerY: y } = thing.getBounds();
  return covers(other, { x, y });
};

/** The distance from a spot to a thing, in world pixels; 0 on the thing. */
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

/** The upper left corner of a thing's box, in the thing's own coordinates. */
const cornerOf = (thing: Thing) => {
  const { displayOriginX = 0, displayOriginY = 0 } = thing as Partial<Phaser.GameObjects.Components.Origin>;
  return { left: -displayOriginX, top: -displayOriginY };
};

/** Makes a thing a button that clicks when it is pressed. */
export const pressable = <T extends Thing>(thing: T, pressed: () => void): T =>
  reachable(thing).on('pointerdown', () => {
    sound('click');
    pressed();
  });
