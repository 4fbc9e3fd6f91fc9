// The child's fish. Its words stand in a bubble, and its eyes look at what the child touches.
import * as Phaser from 'phaser';
import { letters, shrink } from '../widgets/look/letters';
import { picture } from './paint';
import { FISH_EYES } from './pictures';

/**
 * Draws a fish from two pictures in one container, so that the pupils rise and sink with the body
 * while each touch of the scene moves them within it. The bubble is a separate container, hidden
 * until say gives it words.
 */
const SIZE = 1.35;

export class Fish {
  readonly body: Phaser.GameObjects.Image;
  private readonly bubble: Phaser.GameObjects.Container;
  private readonly words: Phaser.GameObjects.Text;

  constructor(scene: Phaser.Scene, y = 268) {
    this.body = picture(scene, 0, 0, 'fish-blind', SIZE);
    const [x, high] = [SIZE * FISH_EYES.x, SIZE * FISH_EYES.y];
    const pupils = picture(scene, x, high, 'fish-pupils', SIZE);
    const fish = scene.add.container(284, y + 6, [this.body, pupils]);
    scene.tweens.add({ targets: fish, y: y - 6, duration: 1200, yoyo: true, repeat: -1, ease: 'sine.inout' });
    scene.input.on('pointerdown', ({ worldX, worldY }: Phaser.Input.Pointer) => {
      // The touch is measured from the eyes, and only long ways are shortened: a touch 30 to the
      // right and 40 below is 50 away, so the pupils move by 6.6 and 8.8.
      const way = new Phaser.Math.Vector2(worldX - fish.x - x, worldY - fish.y - high).limit(11);
      scene.tweens.add({ targets: pupils, x: x + way.x, y: high + way.y, duration: 120 });
    });
    this.words = letters(scene, 0, -14, '', { size: 34 });
    this.bubble = scene.add.container(108, y - 134, [picture(scene, 0, 0, 'speech'), this.words]).setVisible(false);
  }

  say(words: string) {
    shrink(this.words.setText(words), 170);
    this.bubble.setVisible(true).setScale(0.6);
    this.bubble.scene.tweens.add({ targets: this.bubble, scale: 1, duration: 250, ease: 'back.out' });
  }
}
