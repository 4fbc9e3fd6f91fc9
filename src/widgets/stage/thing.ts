// Anything on a surface that can be touched, such as a picture, a text or a card; and where it is.
import * as Phaser from 'phaser';
import type { Spot } from '../../maths/plane';

export type Thing = Phaser.GameObjects.GameObject &
  Phaser.GameObjects.Components.Transform &
  Phaser.GameObjects.Components.Visible & { width: number; height: number; getBounds(): Phaser.Geom.Rectangle };

/** Returns the middle of a thing in world coordinates. */
export const middle = (thing: Thing): Spot => {
  const { centerX: x, centerY: y } = thing.getBounds();
  return { x, y };
};

/** Converts a spot from world coordinates to those of the thing's surface. */
export function inside(thing: Thing, { x, y }: Spot): Spot {
  const spot = thing.parentContainer.getWorldTransformMatrix().applyInverse(x, y);
  return { x: spot.x, y: spot.y };
}

/** Returns the spot of a place in the coordinates of the thing's surface. The two can be on different surfaces. */
export function spotOf(place: Thing, thing: Thing): Spot {
  const { x, y } = place.parentContainer.getWorldTransformMatrix().transformPoint(place.x, place.y);
  return inside(thing, { x, y });
}

/** Moves a thing into another container. Its place on the screen stays the same. */
export function moveOver<T extends Thing>(thing: T, to: Phaser.GameObjects.Container): T {
  const { x, y } = thing.parentContainer.getWorldTransformMatrix().transformPoint(thing.x, thing.y);
  to.add(thing);
  const spot = inside(thing, { x, y });
  return thing.setPosition(spot.x, spot.y);
}

/** Remembers where things lie, so that they can go back there. */
export const homesOf = <T extends Thing>(things: readonly T[]): ReadonlyMap<T, Spot> =>
  new Map(things.map(thing => [thing, { x: thing.x, y: thing.y }]));

/** Returns the visible parts of a thing. Zones are invisible, and a `Graphics` has no bounds. */
export function partsOf(thing: Phaser.GameObjects.GameObject): Thing[] {
  if (!('getBounds' in thing) || thing instanceof Phaser.GameObjects.Zone || !(thing as Thing).visible) return [];
  return thing instanceof Phaser.GameObjects.Container ? thing.list.flatMap(partsOf) : [thing as Thing];
}
