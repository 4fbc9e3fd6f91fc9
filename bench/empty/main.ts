// The smallest page with the framework: one thing to touch.
import * as Phaser from 'phaser';

Object.assign(globalThis, {
  game: new Phaser.Game({
    type: Phaser.CANVAS,
    width: 540,
    height: 960,
    banner: false,
    scene: {
      create(this: Phaser.Scene) {
        this.add.rectangle(270, 480, 330, 108, 0x3fb34f).setInteractive();
      },
    },
  }),
});
