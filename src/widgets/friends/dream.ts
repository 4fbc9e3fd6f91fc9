// The bubble with what somebody dreams of. Two dots lead from it to the head.
import * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import type { Spot } from '../../maths/plane';
import { enliven } from '../stage/life';
import type { Thing } from '../stage/thing';

/** How long a gift is, in radii of its bubble. */
export const LONG = 1.42;

export interface Bubble extends Spot {
  radius: number;
  /** Whether only the gift can be seen, since it stands in a window or on a shelf. */
  isBare?: boolean;
}

/** Puts the gift into a new bubble. The caller adds both to the container that holds the head. */
export function dreamOf(
  gift: Phaser.GameObjects.Image,
  { x, y, radius, isBare }: Bubble,
  head: Spot,
): { bubble: Thing; gift: Thing } {
  const { add } = gift.scene;
  const way = new Phaser.Math.Vector2(head.x - x, head.y - y).normalize();
  const dots = [
    [0, 0, radius],
    [way.x * (radius + 9) - 6 * way.y, way.y * (radius + 9) + 6 * way.x, 7],
    [way.x * (radius + 21), way.y * (radius + 21), 4.5],
  ].map(([x, y, r]) => add.circle(x, y, r, PALETTE.paper));
  gift.setPosition(x, y).setScale((LONG * radius) / Math.max(gift.width, gift.height));
  return { bubble: enliven(add.container(x, y, dots).setVisible(!isBare), 'rocks'), gift };
}
