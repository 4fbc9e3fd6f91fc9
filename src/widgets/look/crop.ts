// Pictures that are higher than the frame in which they are shown.
import type * as Phaser from 'phaser';

/** Cuts a picture to a height in pixels, as much at the top as below. `share` is the visible part of its width, from the left. */
export function cropTo(picture: Phaser.GameObjects.Image, height: number, share = 1) {
  const seen = height / picture.scaleY;
  return picture.setCrop(0, (picture.height - seen) / 2, picture.width * share, seen);
}
