// Pictures in which somebody waits. Each has a twin, called "-glad", in which the same one laughs.
import type * as Phaser from 'phaser';
import type { PictureName, Stage } from '../stage/stage';

/** Lets the twin of a picture take its place with the right answer. */
export function laughing(stage: Stage, picture: Phaser.GameObjects.Image) {
  const twin = `${picture.name}-glad` as PictureName;
  // Decoded ahead, or the picture would be gone for a moment.
  stage.prepare(twin);
  stage.watch({
    get active() {
      return picture.active;
    },
    cheer: () => stage.repaint(picture, twin),
  });
  return picture;
}
