// Where the pointing hand stops: beside a thing, its fingertip at the edge, and where it covers least of all others.
import * as Phaser from 'phaser';
import type { Spot } from '../../maths/plane';
import type { Thing } from './thing';

const { Rectangle } = Phaser.Geom;

/** The hand's own size, how far its middle is from the fingertip, and how far that reaches in. */
const HAND = { size: 76, middle: 42, reach: 8 };
/** So far it goes, in pixels. */
export const COMES = 70;
const SCREEN = new Rectangle(0, 50, 960, 490);
/** How the hand may be turned, from below first; each next one has to leave more in sight. */
const TURNS = [0, -45, 45, -90, 90, 180, -135, 135];
const BETTER = 0.02;
/** What is written counts so many times, and pictures with a face, which is a small part of them. */
const WRITTEN = 4;
const FACE = 20;
const faces = new WeakSet<Phaser.GameObjects.GameObject>();

/** The hand keeps off this face. */
export function spare<T extends Thing>(face: T): T {
  faces.add(face);
  return face;
}

/** Places are the world's; `from` is the way to where the hand comes from, one pixel long. */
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
    // It is to be seen from where it comes.
    const outside = 4 * (1 - shareIn(SCREEN, hand)) + 1 - shareIn(SCREEN, handAt(HAND.middle + COMES));
    const covered = parts.reduce((all, { box, weight }) => all + weight * shareIn(hand, box), outside + i * BETTER);
    return { x, y, angle, from, covered };
  });
  return places.reduce((best, place) => (place.covered < best.covered ? place : best));
}

/** How much of a box lies in a room: a small digit counts as much as a large panel. */
function shareIn(room: Phaser.Geom.Rectangle, box: Phaser.Geom.Rectangle) {
  const { width, height } = Rectangle.Intersection(room, box);
  return (width * height) / Math.max(1, box.width * box.height);
}

/** What is seen of a thing, part by part. Zones are only heard, and a pen has no bounds. */
function partsOf(thing: Phaser.GameObjects.GameObject): Thing[] {
  if (!('getBounds' in thing) || thing instanceof Phaser.GameObjects.Zone || !(thing as Thing).visible) return [];
  return thing instanceof Phaser.GameObjects.Container ? thing.list.flatMap(partsOf) : [thing as Thing];
}
