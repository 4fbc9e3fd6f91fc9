// Kites: one on its string, or so many that they carry a friend off the ground.
import { PALETTE } from '../../colours';
import { between } from '../../maths/plane';
import { centroidOf } from '../../maths/polygons';
import { Friend } from '../../widgets/friends/friend';
import { drawPath } from '../../widgets/look/paper';
import { enliven } from '../../widgets/stage/life';
import type { Spot, Stage } from '../../widgets/stage/stage';
import { DANCING } from './alive';
import { type Plate, pieceOf } from './plate';

/** The dog who holds the string: its feet, its height, and its left hand with the string. */
const DOG = {
  x: 664,
  y: 512,
  size: 206,
  hand: { x: 600, y: 418 },
  near: { x: 668, y: 524, size: 270, hand: { x: 578, y: 396 } },
};

/** Draws a kite whose string a dog holds. Returns a function that lets the dog come near. */
export function flyKite(stage: Stage<'shapes'>, outline: readonly Spot[]) {
  stage.ground('kite-hill');
  const low = Math.max(...outline.map(({ y }) => y));
  const { x } = centroidOf(outline);
  const bow = (from: Spot, by: Spot, to: Spot) =>
    Array.from({ length: 25 }, (_, i) => between(between(from, by, i / 24), between(by, to, i / 24), i / 24));
  const [pen, string] = [0, 1].map(() => stage.add(stage.scene.add.graphics()));
  const tie = (to: Spot) =>
    drawPath(string.clear(), bow({ x, y: low - 60 }, { x: x + 60, y: 450 }, to), PALETTE.inkSoft, 3);
  tie(DOG.hand);
  const tail = bow({ x, y: low - 10 }, { x: x - 20, y: low + 90 }, { x: x - 190, y: 476 });
  drawPath(pen, tail, PALETTE.plus, 4);
  for (const i of [9, 15, 21]) drawBow(pen, tail[i]);
  const dog = new Friend(stage, 'dog', DOG, DOG.size);
  dog.holdOn([DOG.hand, { x: DOG.x + 52, y: DOG.y - 54 }]);
  /** Lets the dog come near with the kite. */
  return async () => {
    const { x, y, size, hand } = DOG.near;
    string.clear();
    await dog.come({ x, y }, size);
    tie(hand);
  };
}

export function drawBow(pen: Phaser.GameObjects.Graphics, { x, y }: Spot) {
  for (const side of [-1, 1])
    pen.fillStyle(PALETTE.plus).fillTriangle(x, y, x + side * 17, y - 10, x + side * 17, y + 10);
}

/** The size of the flying friend, and its right paw from its middle, in pixels. */
const HOLDS = { size: 198, paw: { x: 66, y: 4 } };

/** Lets a friend take hold of the strings and fly. */
export async function lift(stage: Stage, kites: readonly Plate[], friend: Friend) {
  const middle = { x: 383, y: 422 };
  const pitch = Math.min(190, 560 / (kites.length - 1));
  const spots = kites.map((_, i) => {
    const aside = i - (kites.length - 1) / 2;
    return { x: middle.x + aside * pitch, y: 186 + 30 * Math.abs(aside) };
  });
  friend.isGlad = true;
  // The strings end behind the kites.
  for (const thing of [friend, ...kites]) stage.box.bringToTop(thing);
  const scale = HOLDS.size / friend.height;
  const near = stage.tween(friend, { ...middle, scale }, 450);
  // The kites are as large as their distance allows.
  for (const kite of kites) {
    const { width, height } = pieceOf(kite);
    const scale = Math.min(1.25, (pitch - 24) / (DANCING * Math.max(width, height)));
    void stage.tween(kite.shown, { scale }, 450);
  }
  await Promise.all([near, ...kites.map((kite, i) => stage.glide(kite, spots[i], 450))]);
  const strings = stage.scene.add.graphics().setScale(1 / scale);
  for (const { x, y } of spots) {
    const { paw } = HOLDS;
    const hand = { x: x < middle.x ? -paw.x : paw.x, y: paw.y };
    drawPath(strings, [hand, { x: x - middle.x, y: y - middle.y }], PALETTE.inkSoft, 3);
  }
  friend.addAt(strings, 0);
  // The kites lift the friend off the ground, and all stay in sight.
  for (const thing of [friend, ...kites])
    void stage.tween(thing, { y: thing.y - 36 }, 700, 'Back.easeOut').then(() => enliven(thing, 'bobs'));
}
