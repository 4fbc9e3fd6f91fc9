// The hint button with its three wands. They cost one, two and three points and show as many examples, each once a game.
import type * as Phaser from 'phaser';
import { device } from '../device';
import { sound } from '../widgets/stage/sounds';
import { reachable } from '../widgets/stage/touch';
import type { Bar } from './bar';
import { type ChallengeRun, WANDS } from './challengeRun';

/** A level in which wands can be used. */
interface LevelWithWands extends Phaser.Scene {
  readonly run: ChallengeRun;
  useWand(wand: number): void;
}

export class Hints {
  private icon!: Phaser.GameObjects.Image;
  private bar!: Bar;
  private closeWands?: () => void;

  constructor(private readonly level: LevelWithWands) {}

  layOn(bar: Bar) {
    this.bar = bar;
    this.icon = bar.button('bulb', 690, () => this.toggle());
    this.enable(false);
  }

  /** Switches the hint button on or off. Without unused wands it stays off. */
  enable(on: boolean) {
    if (!on) this.closeWands?.();
    const left = this.level.run.wands.length > 0;
    this.bar.enable(on && left, [this.icon]);
    this.icon.setAlpha(left ? 1 : 0.35);
  }

  private toggle() {
    if (this.closeWands) this.closeWands();
    else this.offer();
  }

  private offer() {
    const wands = this.bar.part(690, 62);
    const leave = device.onBack(() => this.closeWands?.());
    this.level.events.once('shutdown', leave);
    this.closeWands = () => {
      this.closeWands = undefined;
      leave();
      wands.box.destroy();
    };
    // The panel keeps touches beside the wands from the game below.
    wands.panel({ x: 0, y: 44, width: 246, height: 104 }).setInteractive();
    for (const wand of WANDS) {
      const gone = !this.level.run.wands.includes(wand);
      const picture = wands.picture(gone ? 'wand-used' : 'wand', (wand - 2) * 76, 36).setName(`wand ${wand}`);
      wands.text((wand - 2) * 76, 80, `−${wand}`, { size: 20 });
      if (!gone) reachable(picture).on('pointerdown', () => this.use(wand));
    }
  }

  private use(wand: number) {
    sound('click');
    this.level.useWand(wand);
  }
}
