// Finds where the pointing hand stops: beside a thing, its fingertip at the edge, where it covers as little as possible.
import * as Phaser from 'phaser';
import type { Spot } from '../../maths/plane';
import { partsOf, type Thing } from './thing';

const { Rectangle } = Phaser.Geom;

/**
 * In pixels: the hand's size, the distance from its middle to the fingertip, and how far the fingertip reaches over the thing's
 * edge.
 */
const HAND = { size: 76, middle: 42, reach: 8 };
/** The distance in pixels that the hand moves until it stops. */
export const APPROACH = 70;
/** The screen below the bar. */
const IN_SIGHT = new Rectangle(0, 50, 960, 490);
/** The angles at which the hand can point, the best one first. A later one must cover less by at least BETTER. */
const TURNS = [0, -45, 45, -90, 90, 180, -135, 135];
const BETTER = 0.02;
/** How much more it matters to keep texts and faces free than other pictures. */
const WRITTEN = 4;
const FACE = 20;
/** How much it matters what is covered where the hand starts. */
const BRIEFLY = 0.5;
/** A hand of which less than this share is on the screen shows nothing. */
const HALF = 0.5;
const faces = new WeakSet<Phaser.GameObjects.GameObject>();

/** Marks a picture as a face, which the hand avoids covering. */
export function spare<T extends Thing>(face: T): T {
  faces.add(face);
  return face;
}

/**
 * Returns the fingertip's spot in world coordinates and the hand's angle. `from` is the direction that the hand comes from, one
 * pixel long.
 */
export function beside(thing: Thing, others: readonly Phaser.GameObjects.GameObject[]) {
  const { centerX, centerY, width, height } = thing.getBounds();
  const parts = others.flatMap(partsOf).map(part => ({
    box: part.getBounds(),
    weight: faces.has(part) ? FACE : part instanceof Phaser.GameObjects.Text ? WRITTEN : 1,
  }));
  const places = TURNS.map((angle, i) => {
    const turn = Phaser.Math.DegToRad(angle);
    const from: Spot = { x: -Math.sin(turn), y: Math.cos(turn) };
    const x = centerX + from.x * (width / 2 - HAND.reach);
    const y = centerY + from.y * (height / 2 - HAND.reach);
    const handAt = (far: number) => {
      const hand = new Rectangle(0, 0, HAND.size, HAND.size);
      return Rectangle.CenterOn(hand, x + from.x * far, y + from.y * far);
    };
    const hand = handAt(HAND.middle);
    const start = handAt(HAND.middle + APPROACH);
    const seen = shareIn(IN_SIGHT, hand);
    // The hand should be on the screen, and also at the start of its way. There it covers things only for a moment.
    const outside = (seen < HALF ? FACE : 4 * (1 - seen)) + 1 - shareIn(IN_SIGHT, start);
    const covered = parts.reduce(
      (all, { box, weight }) => all + weight * (shareIn(hand, box) + BRIEFLY * shareIn(start, box)),
      outside + i * BETTER,
    );
    return { x, y, angle, from, covered };
  });
  return places.reduce((best, place) => (place.covered < best.covered ? place : best));
}

/** The fraction of a box that lies in an area. A covered digit counts as much as a covered panel. */
function shareIn(room: Phaser.Geom.Rectangle, box: Phaser.Geom.Rectangle) {
  const { width, height } = Rectangle.Intersection(room, box);
  return (width * height) / Math.max(1, box.width * box.height);
}
