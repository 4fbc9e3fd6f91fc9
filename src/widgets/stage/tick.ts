// The round green button that means "I am done". It is pale and takes no taps until there is something to judge.
import * as Phaser from 'phaser';
import { TICK } from './screen';
import type { Surface } from './surface';

export class Tick extends Phaser.GameObjects.Container {
  private readonly green: Phaser.GameObjects.Image;

  constructor(on: Surface, x = TICK.x, y = TICK.y, size = 92) {
    super(on.scene, x, y);
    this.setName('tick');
    this.green = on.picture('tick', 0, 0, size);
    this.add([on.picture('tick-off', 0, 0, size), this.green]).setSize(size, size);
    on.add(this);
    this.awake = false;
  }

  get awake() {
    return this.green.visible;
  }
  set awake(on: boolean) {
    this.green.setVisible(on);
  }
}
