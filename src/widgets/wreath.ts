// What the child has worked with flies into a wreath. In it somebody gets what it was for, large.
import { PALETTE } from './colours';
import type { Room } from './room';
import type { Spot, Stage, Thing } from './stage';

const RADIUS = 144;
/** Its middle lies no higher, below the bar. */
const HIGHEST = 218;
/** Of each thing in it: fewer are larger. */
const sizeOf = (count: number) => Math.min(72, Math.max(42, (5.6 * RADIUS) / count));

/** The golden place in the middle. */
export function layMedal(stage: Stage, { x, y }: Spot) {
  const medal = stage.part(x, y);
  medal.disc(0, 0, RADIUS, PALETTE.sunPale).setStrokeStyle(8, PALETTE.sun);
  return medal.box;
}

/** The host's party is here. */
export function wreathe(stage: Stage, middle: Spot, things: readonly Thing[]) {
  const { host } = stage;
  if (host) host.party = { ...partyIn(middle), star: { x: middle.x, y: middle.y - RADIUS } };
  void stage.tween(layMedal(stage, middle).setScale(0.2), { scale: 1 }, 300, 'Back.easeOut');
  for (const [i, thing] of things.entries()) {
    const turn = (2 * Math.PI * i) / things.length;
    const to = { x: middle.x + RADIUS * Math.sin(turn), y: middle.y - RADIUS * Math.cos(turn) };
    const { width, height } = thing.getBounds();
    thing.parentContainer.bringToTop(thing);
    void stage.tween(
      thing,
      { ...to, scale: (thing.scale * sizeOf(things.length)) / Math.max(width, height) },
      400,
      'Back.easeOut',
    );
  }
}

/** What the things lay in is cleared for their wreath. */
export function wreatheIn(stage: Stage, room: Room, things: readonly Thing[]) {
  stage.panel(room).setFillStyle(PALETTE.sun);
  wreathe(stage, { x: room.x, y: Math.max(HIGHEST, room.y) }, things);
}

/** Its gift lies beside it. */
export const partyIn = ({ x, y }: Spot): Spot => ({ x: x + 46, y: y + 92 });
