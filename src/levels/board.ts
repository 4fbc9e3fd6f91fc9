// The board at the end of a challenge. It shows the stars that the child has won, and a happy or sad face.
import type * as Phaser from 'phaser';
import { PALETTE } from '../colours';
import { Surface } from '../widgets/stage/surface';
import { STAR, type Star } from './run';

/** The share of stars below which the face is sad. */
const HAPPY = 0.4;
const RIM = PALETTE.sunDark;
/** The distance between the middles of two stars, in pixels. */
const STEP = 50;
/** How much higher the middle of the row is than its ends, in pixels. */
const ARCH = 34;

/** Draws the board over the last question. `face` is the x of the face. */
export function layBoard(scene: Phaser.Scene, stars: readonly Star[], face: number) {
  const board = new Surface(scene);
  board.rect(480, 295, 960, 490, PALETTE.ink).setAlpha(0.6);
  board.rect(480, 310, 540, 260, PALETTE.paper, 28).setStrokeStyle(6, RIM);
  const middle = (stars.length - 1) / 2;
  for (const [i, star] of stars.entries()) {
    const place = i - middle;
    const [x, y] = [480 + STEP * place, 186 - ARCH + ARCH * (place / Math.max(middle, 1)) ** 2];
    const won = star === STAR.won;
    const picture = board.picture(won ? 'star-won' : 'star-missed', x, y, won ? 58 : 34);
    if (won)
      scene.tweens.add({
        targets: picture,
        scale: { from: 0, to: picture.scale },
        delay: 90 * i,
        ease: 'Back.easeOut',
      });
  }
  const won = stars.filter(star => star === STAR.won).length;
  board.picture(won / stars.length < HAPPY ? 'sad' : 'smile', face, 330, 130);
}
