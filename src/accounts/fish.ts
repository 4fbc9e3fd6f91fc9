// The child's fish at its window. It says what it is given.
import type * as Phaser from 'phaser';
import { letters, shrink } from '../widgets/letters';
import { picture } from './paint';

export class Fish {
  readonly window: Phaser.GameObjects.Image;
  private readonly bubble: Phaser.GameObjects.Container;
  private readonly words: Phaser.GameObjects.Text;

  constructor(scene: Phaser.Scene, y = 258) {
    this.window = picture(scene, 270, y, 'porthole');
    const fish = picture(scene, 276, y + 6, 'fish');
    scene.tweens.add({ targets: fish, y: y - 6, duration: 1200, yoyo: true, repeat: -1, ease: 'sine.inout' });
    this.words = letters(scene, 0, -14, '', { size: 34 });
    this.bubble = scene.add.container(108, y - 104, [picture(scene, 0, 0, 'speech'), this.words]).setVisible(false);
  }

  say(words: string) {
    shrink(this.words.setText(words), 170);
    this.bubble.setVisible(true).setScale(0.6);
    this.bubble.scene.tweens.add({ targets: this.bubble, scale: 1, duration: 250, ease: 'back.out' });
  }
}
