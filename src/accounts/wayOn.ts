// The big button that leads on from an account screen. While the child has to wait, a fish swims in its place.
import * as Phaser from 'phaser';
import { PALETTE } from '../colours';
import { letters, shrink } from '../widgets/look/letters';
import { picture } from './paint';

const INKS = { start: PALETTE.paper, 'start-off': PALETTE.lockedDark, again: PALETTE.sunInk };

/** How far the fish swims, in pixels. */
const LANE = 360;

export class WayOn extends Phaser.GameObjects.Container {
  constructor(scene: Phaser.Scene) {
    super(scene, 270, 792);
    scene.add.existing(this);
  }

  /** Shows a button. One without `press` is asleep. */
  button(look: keyof typeof INKS, word: string, press?: () => void) {
    const face = picture(this.scene, 0, 0, look);
    this.show(face, shrink(letters(this.scene, 38, 0, word, { size: 46, color: INKS[look] }), 196));
    if (!press) return;
    face.setInteractive().once('pointerdown', press);
    this.scene.tweens.add({ targets: this, scale: 1.06, duration: 500, yoyo: true, repeat: -1, ease: 'sine.inout' });
  }

  /** Shows the fish, which swims to and fro. Returns a function that shows progress instead, a share from 0 to 1. */
  wait() {
    const lane = this.scene.add.rectangle(0, 0, LANE + 12, 40, PALETTE.paper).setRounded(20);
    const done = this.scene.add
      .rectangle(-LANE / 2, 0, 28, 28, PALETTE.go)
      .setRounded(14)
      .setOrigin(0, 0.5);
    const fish = picture(this.scene, -LANE / 2, 0, 'fish', 0.4).setFlipX(true);
    this.show(lane, done.setVisible(false), fish);
    this.scene.tweens.add({ targets: fish, angle: { from: -7, to: 7 }, duration: 400, yoyo: true, repeat: -1 });
    const turn = () => fish.toggleFlipX();
    const swimming = this.scene.tweens.add({
      targets: fish,
      x: LANE / 2,
      duration: 1500,
      yoyo: true,
      repeat: -1,
      ease: 'sine.inout',
      onYoyo: turn,
      onRepeat: turn,
    });
    return (share: number) => {
      if (!share) return;
      swimming.stop();
      done.setVisible(true).setSize(Math.max(28, LANE * share), 28);
      fish.setFlipX(true).setX(LANE * (share - 0.5));
    };
  }

  clear() {
    this.show();
  }

  private show(...things: Phaser.GameObjects.GameObject[]) {
    this.scene.tweens.killTweensOf([this, ...this.list]);
    this.setScale(1).removeAll(true);
    this.add(things);
  }
}
