// The two arms of a friend. They hang down, fly up for joy, or reach for something.
import type * as Phaser from 'phaser';
import type { Spot } from '../../maths/plane';
import { ARMS, FIGURE, type FriendName, HANDS } from './kinds';

const { feet, shoulder, arm: WIDTH } = FIGURE;
/**
 * How the hands hold a thing in front of the belly: their least and greatest distance from the middle, and their height, in units
 * of the drawing.
 */
const CLASP = { least: 13, most: 34, y: 38 };
/**
 * The middle of the head, its top and half its width. Arms that reach straight up begin behind it: if they also showed below it,
 * they would look like four.
 */
const HEAD = { y: -14, top: -48, half: 38 };

export class Arms {
  private readonly both: readonly Phaser.GameObjects.Rectangle[];

  constructor(
    /** The friend's body. Its (0, 0) is at the feet, and it is measured in units of the drawing. */
    private readonly figure: Phaser.GameObjects.Container,
    name: FriendName,
  ) {
    this.both = [-1, 1].map(() => figure.scene.add.rectangle(0, 0, WIDTH, WIDTH, ARMS[name]).setRounded(WIDTH / 2));
    figure.add([...this.both]);
    this.pose('down');
  }

  pose(name: keyof typeof HANDS) {
    const { x, y } = HANDS[name];
    this.reach({ x: -x, y: y - feet }, { x, y: y - feet });
  }

  /** Puts the arms around something of this width. For several things the hands go below them, so that all can be counted. */
  clasp(width: number, isOne: boolean) {
    const x = Math.min(Math.max(width / 2 - 2, CLASP.least), CLASP.most);
    this.reach({ x: -x, y: CLASP.y - feet }, { x, y: CLASP.y - feet });
    if (isOne) for (const arm of this.both) this.figure.bringToTop(arm);
  }

  /** Moves each hand to a spot. A raised arm is behind the body. */
  reach(...hands: readonly [left: Spot, right: Spot]) {
    for (const [i, hand] of hands.entries()) {
      const isOverHead = hand.y < HEAD.top - feet && Math.abs(hand.x) < HEAD.half;
      const from = { x: (i ? 1 : -1) * shoulder.x, y: (isOverHead ? HEAD.y : shoulder.y) - feet };
      const [x, y] = [hand.x - from.x, hand.y - from.y];
      const arm = this.both[i]
        .setSize(WIDTH, Math.hypot(x, y) + WIDTH)
        .setPosition(from.x + x / 2, from.y + y / 2)
        .setRotation(Math.atan2(y, x) - Math.PI / 2);
      // The coat and the eyes stay behind a lowered arm.
      if (y < 0) this.figure.sendToBack(arm);
      else this.figure.moveTo(arm, 3);
    }
  }
}
