// The loading screens of both editions: the pictures of the menus come into the game, and the child's wallet is back when they end.
import type * as Phaser from 'phaser';
import { device } from '../device';
import { PALETTE } from '../widgets/colours';
import { whenAway } from './away';
import { isPageServed } from './backend';
import { landscapeScreen } from './canvas';
import { MESSAGES } from './messages';
import { loadPictures } from './pictures';
import { State } from './state';
import { restoreWallet } from './wallet';

const PICTURES = ['shared', 'menus'] as const;

/** Where the bar's end stands from a percentage on. The last place lies beyond the edge. */
const STEPS: Record<number, number> = {
  8: 120,
  25: 240,
  37: 360,
  50: 480,
  62: 600,
  75: 720,
  85: 820,
  92: 1000,
  97: 1000,
};

const SKY = PALETTE.skyLow;
const MEADOW = PALETTE.hill;
const TRACK = PALETTE.line;
const SUN = PALETTE.sun;
const SUN_DARK = PALETTE.sunDark;

class Preloader extends State {
  private preloadBar!: Phaser.GameObjects.Container;
  private percent = 0;

  /** `prepare` makes the menus ready, which `next` is the first of. */
  constructor(
    name: string,
    private readonly next: string,
    private readonly prepare: (game: Phaser.Game) => Promise<void>,
  ) {
    super(name);
  }

  protected async open() {
    landscapeScreen();
    this.layBar();
    const sound = new Audio('sounds/loading.mp3');
    sound.loop = true;
    // Refused before the first touch of the page.
    const play = () => void sound.play().catch(() => {});
    play();
    whenAway(this, () => sound.pause(), play);
    this.events.once('shutdown', () => {
      sound.pause();
      restoreWallet();
    });
    try {
      await this.here(Promise.all([this.prepare(this.game), this.loadMenuPictures()]));
      this.go(this.next);
    } catch (error) {
      console.warn('The menus cannot be opened:', error);
      if (await isPageServed()) return device.reload();
      device.dialogs.toast(MESSAGES.other, 3000);
      this.go('mainScreen');
    }
  }

  private async loadMenuPictures() {
    for (const [i, name] of PICTURES.entries()) {
      await loadPictures(this.game, name, (done, all) => this.progress((100 * (i + done / all)) / PICTURES.length));
    }
  }

  private layBar() {
    const { width, height } = this.world;
    this.cameras.main.setBackgroundColor(SKY);
    this.add.ellipse(width / 2, height + 60, width * 1.5, 360, MEADOW);
    this.add.rectangle(width / 2, height / 2, width, 28, TRACK);
    const strip = this.add.rectangle(0, 0, width, 28, SUN).setOrigin(1, 0.5);
    const star = this.add.star(0, 0, 5, 26, 52, SUN).setStrokeStyle(7, SUN_DARK);
    this.preloadBar = this.add.container(0, height / 2, [strip, star]);
  }

  /** Files are few, so percentages are left out on the way: the bar hears of each. */
  private progress(percent: number) {
    while (this.percent < Math.round(percent)) this.progress1(++this.percent);
  }

  private progress1(percent: number) {
    if (percent in STEPS) this.preloadBar.setX(STEPS[percent]);
  }
}

export const preloaders = (prepare: (game: Phaser.Game) => Promise<void>) => ({
  preloader: () => new Preloader('preloader', 'gameModeSelectionScreen', prepare),
  preloaderzqx: () => new Preloader('preloaderzqx', 'practiceModegradeSelectionScreenzqx', prepare),
});
