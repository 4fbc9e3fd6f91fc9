// The loading screens of both editions. They load the menus with their pictures, and the child's wallet.
import type * as Phaser from 'phaser';
import { whenAway } from '../app/away';
import { isPageServed } from '../app/backend';
import { landscapeScreen } from '../app/canvas';
import { MESSAGES } from '../app/messages';
import { loadPictures } from '../app/pictures';
import { State } from '../app/state';
import { restoreWallet } from '../app/wallet';
import { PALETTE } from '../colours';
import { device } from '../device';
import { paintPictures, picture } from './paint';

const PICTURES = ['shared', 'menus'] as const;

/** The x of the bar's end, from each percentage on. The last one lies beyond the edge of the screen. */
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

/** The layers of the sea, from top to bottom: the upper edge and the colour of each. */
const WATERS = [
  [160, 0x74cdf2],
  [300, 0x5dbdeb],
  [420, 0x48abe0],
  [500, PALETTE.sand],
] as const;

class Preloader extends State {
  private preloadBar!: Phaser.GameObjects.Container;
  private percent = 0;

  /** `prepare` loads the menus, and `next` is the first of them. */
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
    // Browsers refuse sounds before the first touch of the page.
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

  /** Draws the sea and the bar. The child's fish swims at the end of the bar, towards the games. */
  private layBar() {
    const { width, height } = this.world;
    this.cameras.main.setBackgroundColor(0x8adaf7);
    for (const [i, [top, color]] of WATERS.entries())
      this.add.ellipse(width * (i % 2 ? 0.7 : 0.3), top + 400, width * 2.4, 800, color);
    this.add.rectangle(width / 2, height / 2, width, 28, PALETTE.paper, 0.6);
    const strip = this.add.rectangle(0, 0, width, 28, PALETTE.sun).setOrigin(1, 0.5);
    const bar = this.add.container(0, height / 2, strip);
    this.preloadBar = bar;
    this.percent = 0;
    void this.here(paintPictures(this)).then(() => bar.add(picture(this, 0, 0, 'fish').setFlipX(true)));
  }

  /** Reports each percentage on the way, since one file can be worth many. */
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
