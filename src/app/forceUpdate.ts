// Shown when this version may no longer run. Its only way on is the store.
import * as Phaser from 'phaser';
import { device } from '../device';
import { PORTRAIT, State } from './state';

const INK = '#1F3F66';

export class ForceUpdate extends State {
  constructor(
    private message: string,
    private storeUrl: string,
  ) {
    super('forceUpdate', PORTRAIT);
  }

  protected open() {
    this.cameras.main.setBackgroundColor('#9BE0FF');
    this.add.existing(this.box(270, 390, 460, 380, 28, 0xffffff, 0x2f6fb0));
    this.words(270, 390, this.message, 30, INK);
    this.add.existing(this.box(270, 690, 330, 108, 54, 0x3fb34f, 0x2c8a3b));
    this.words(270, 690, 'Update', 40, '#FFFFFF');
    this.add
      .zone(270, 690, 330, 108)
      .setInteractive()
      .on(Phaser.Input.Events.POINTER_DOWN, () => device.open(this.storeUrl));
  }

  private box(x: number, y: number, width: number, height: number, round: number, fill: number, rim: number) {
    return new Phaser.GameObjects.Graphics(this, { x: x - width / 2, y: y - height / 2 })
      .fillStyle(fill)
      .lineStyle(6, rim)
      .fillRoundedRect(0, 0, width, height, round)
      .strokeRoundedRect(0, 0, width, height, round);
  }

  private words(x: number, y: number, words: string, fontSize: number, color: string) {
    const wordWrap = { width: 400 };
    const resolution = this.cameras.main.zoom;
    const style = { fontFamily: 'myfont, sans-serif', fontSize, fontStyle: 'bold', color, align: 'center' };
    this.add.text(x, y, words, { ...style, resolution, wordWrap, padding: { y: fontSize * 0.45 } }).setOrigin(0.5);
  }
}
