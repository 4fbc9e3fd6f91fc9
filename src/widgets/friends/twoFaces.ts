// Pictures of somebody who waits. Each has a second picture, "-glad", for the right answer.
import type * as Phaser from 'phaser';
import type { PictureName, Stage } from '../stage/stage';

/** Replaces a picture by its "-glad" one when the answer is right. */
export function laughing(stage: Stage, picture: Phaser.GameObjects.Image) {
  const twin = `${picture.name}-glad` as PictureName;
  // Decoded in advance, so that the picture does not vanish for a moment.
  stage.prepare(twin);
  stage.watch({
    get active() {
      return picture.active;
    },
    cheer: () => stage.repaint(picture, twin),
  });
  return picture;
}
