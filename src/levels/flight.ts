// The way of an earned star to its place in the row: the one of four curves on which it covers the fewest words and numbers.
import * as Phaser from 'phaser';
import type { Spot } from '../maths/plane';
import { SCREEN } from '../widgets/stage/screen';
import { partsOf } from '../widgets/stage/thing';

type Ease = (share: number) => number;
const late =
  (bend: number): Ease =>
  share =>
    share ** bend;
const early =
  (bend: number): Ease =>
  share =>
    1 - (1 - share) ** bend;

/** How the star gets on across and up: round the answer, right along the edges of the screen, straight, or below the answer. */
const WAYS = [...[1.75, 5, 1].map(bend => ({ x: late(bend), y: early(bend) })), { x: early(1.75), y: late(1.75) }];
/** The moments at which the ways are compared, as shares of the flight. */
const MOMENTS = Array.from({ length: 30 }, (_, i) => (i + 1) / 31);
/** Half the size of the small star, in pixels. */
const STAR = 12;

export function clearestWay(from: Spot, to: Spot, things: readonly Phaser.GameObjects.GameObject[]) {
  const words = things
    .flatMap(partsOf)
    .filter(part => part instanceof Phaser.GameObjects.Text)
    .map(text => Phaser.Geom.Rectangle.Inflate(text.getBounds(), STAR, 0))
    .filter(({ centerY }) => centerY > SCREEN.top);
  const covered = ({ x, y }: (typeof WAYS)[number]) =>
    MOMENTS.filter(share => {
      const spot = { x: from.x + (to.x - from.x) * x(share), y: from.y + (to.y - from.y) * y(share) };
      return words.some(box => box.contains(spot.x, spot.y));
    }).length;
  return WAYS.reduce((best, way) => (covered(way) < covered(best) ? way : best));
}
