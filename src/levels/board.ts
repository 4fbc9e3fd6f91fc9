// The board at the end of a challenge. It shows the stars that the child has won, and the dragon of the challenges, who is happy
// or sad about them.
import type * as Phaser from 'phaser';
import { PALETTE } from '../colours';
import { Friend } from '../widgets/friends/friend';
import { cropTo } from '../widgets/look/crop';
import { NOBODY, Stage } from '../widgets/stage/stage';
import { STAR, type Star } from './run';

/** The share of stars below which the dragon is sad. */
const HAPPY = 0.4;
/** The board in pixels. It shows the land of the challenges. */
const BOARD = { x: 480, y: 306, width: 660, height: 340, rim: 14 };
/** The distance between the middles of two stars, in pixels. */
const STEP = 62;
/** How much higher the middle of the row is than its ends, in pixels. */
const ARCH = 34;

/** Draws the board over the last question. `dragon` is the x of the dragon. */
export function layBoard(scene: Phaser.Scene, stars: readonly Star[], dragon: number) {
  const stage = new Stage(scene, 'shared', NOBODY);
  const { x, y, width, height, rim } = BOARD;
  stage.rect(480, 295, 960, 490, PALETTE.ink).setAlpha(0.75);
  cropTo(stage.picture('land-challenge', x, y, width), height);
  stage.rect(x, y, width, height, PALETTE.paper, rim).setFillStyle().setStrokeStyle(rim, PALETTE.sunDark);

  const middle = (stars.length - 1) / 2;
  for (const [i, star] of stars.entries()) {
    const place = i - middle;
    const won = star === STAR.won;
    const top = y - height / 2 + 16 - ARCH + ARCH * (place / Math.max(middle, 1)) ** 2;
    const picture = stage.picture(won ? 'star-won' : 'star-missed', x + STEP * place, top, won ? 72 : 42);
    if (!won) continue;
    const scale = { from: 0, to: picture.scale };
    scene.tweens.add({ targets: picture, scale, delay: 90 * i, ease: 'Back.easeOut' });
  }
  const friend = new Friend(stage, 'dragon', { x: dragon, y: y + height / 2 - 12 }, 270);
  if (stars.filter(star => star === STAR.won).length / stars.length < HAPPY) friend.grieve();
  else friend.cheer();
}
