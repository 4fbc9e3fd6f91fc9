// Anything on a surface that can be touched, such as a picture, a text or a card; and where it is.
import type * as Phaser from 'phaser';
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
