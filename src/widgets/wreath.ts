// What the child has worked with flies into a wreath. In it somebody gets what it was for, large.
import { PALETTE } from './colours';
import type { Host, Party } from './host';
import type { Spot, Stage, Thing } from './stage';

const RADIUS = 144;
/** Of each thing in it: fewer are larger. */
const sizeOf = (count: number, radius: number) => Math.min(radius / 2, Math.max(42, (5.6 * radius) / count));

/** The golden place in the middle. */
export function layMedal(stage: Stage, { x, y }: Spot, radius = RADIUS) {
  const medal = stage.part(x, y);
  medal.disc(0, 0, radius, PALETTE.sunPale).setStrokeStyle(8, PALETTE.sun);
  return medal.box;
}

/** The host's party is here. */
export function wreathe(stage: Stage, middle: Spot, things: readonly Thing[], radius = RADIUS) {
  const host = stage.host as Host | undefined;
  if (host) host.party = { ...partyIn(middle, radius), star: { x: middle.x, y: middle.y - radius } };
  void stage.tween(layMedal(stage, middle, radius).setScale(0.2), { scale: 1 }, 300, 'Back.easeOut');
  for (const [i, thing] of things.entries()) {
    const turn = (2 * Math.PI * i) / things.length;
    const to = { x: middle.x + radius * Math.sin(turn), y: middle.y - radius * Math.cos(turn) };
    const { width, height } = thing.getBounds();
    thing.parentContainer.bringToTop(thing);
    void stage.tween(
      thing,
      { ...to, scale: (thing.scale * sizeOf(things.length, radius)) / Math.max(width, height) },
      400,
      'Back.easeOut',
    );
  }
}

/** Its gift lies beside it, and neither covers what the wreath is made of. */
export const partyIn = ({ x, y }: Spot, radius = RADIUS): Party => ({
  x: x + 0.22 * radius,
  y: y + 0.52 * radius,
  scale: radius / 106,
});
