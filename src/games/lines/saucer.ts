// An alien that looks down on the roads from its flying saucer.
import { Friend } from '../../widgets/friends/friend';
import { enliven } from '../../widgets/stage/life';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

/** The saucer's width in its drawing. */
const WIDTH = 200;
/** The place beside the roads where no letter and no number stands. */
export const ASIDE = { x: 90, y: 142, width: 150 };
const SEAT = { x: 0, y: 54 };
const RIM = [-52, 52].map(x => ({ x, y: 30 }));

/** Draws a saucer that hovers over a spot. */
export function laySaucer(stage: Stage<'lines'>, on: Surface<'lines'>, { x, y, width }: Spot & { width: number }) {
  const saucer = on.part(x, y);
  saucer.picture('dome', 0, -24);
  const alien = saucer.add(new Friend(stage, 'alien', SEAT, 170));
  saucer.picture('hull', 0, 54);
  saucer.box.setScale(width / WIDTH);
  const { box } = saucer;
  alien.holdOn(RIM);
  return { box: enliven(box, 'bobs'), alien };
}
