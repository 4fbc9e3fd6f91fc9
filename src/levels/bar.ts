// The bar at the top of a level: the way back, the clock, the stars, the speaker, the hints and the wallet.
import type * as Phaser from 'phaser';
import { PALETTE } from '../colours';
import type { Spot } from '../maths/plane';
import { type PictureName, Surface } from '../widgets/stage/surface';
import type { Thing } from '../widgets/stage/thing';
import { pressable } from '../widgets/stage/touch';
import { STAR, type Star } from './run';

/** By what a star tells. */
const STAR_PICTURES = ['star-open', 'star-missed', 'star-now', 'star-won'] as const;

const MIDDLE = 23;
/** The stars end before the speaker. `width` is from the first one's middle to the last one's. */
const STARS = { middle: 480, right: 594, width: 264 };
/** The clock's place, and how far its middle is from the stars at least. */
const CLOCK = { x: 330, apart: 46 };
const BAR_TEXT = PALETTE.barText;

export class Bar extends Surface {
  private readonly buttons: Thing[] = [];
  private stars: Phaser.GameObjects.Image[] = [];
  private clock?: Phaser.GameObjects.Text;
  private wallet?: Phaser.GameObjects.Text;

  constructor(scene: Phaser.Scene) {
    super(scene);
    this.picture('bar', 480, 25);
  }

  /** A round button on the bar. A tap sounds and may act only while the bar is switched on. */
  button(picture: 'back' | 'speaker' | 'bulb', x: number, tapped: () => void) {
    const button = pressable(this.picture(picture, x, MIDDLE, 40), tapped);
    this.buttons.push(button);
    return button;
  }

  /** Buttons stop answering, or answer again. */
  enable(on: boolean, buttons: readonly Thing[] = this.buttons) {
    for (const button of buttons) {
      if (button.input) button.input.enabled = on;
    }
  }

  /** Left of the stars, which are laid before: many push it aside. */
  addTimerToTheGame(time: string) {
    const [first] = this.stars;
    const x = Math.min(CLOCK.x, first.x - first.displayWidth / 2 - CLOCK.apart);
    this.picture('clock-plate', x, MIDDLE);
    this.clock = this.plain(x, time);
  }

  showTime(time: string) {
    this.clock?.setText(time);
  }

  /** What a quiz shows in place of the clock and the stars. */
  showQuiz(caption: string) {
    this.text(200, MIDDLE, caption, { size: 20, color: BAR_TEXT, font: 'gradefont' });
  }

  /** What the child practises, by the icon of the concept that it came from. */
  showConcept(icon: string) {
    new Surface(this.scene, 'menus').picture(`concept-${icon}` as PictureName<'menus'>, 84, MIDDLE, 40);
  }

  showWallet(points: number) {
    if (!this.wallet) {
      this.picture('wallet-plate', 810, MIDDLE);
      this.wallet = this.plain(824, points);
    }
    this.wallet.setText(String(points));
  }

  /** A row of stars in the middle of the bar; many reach further to the left, and stand closer together. */
  generateStarsForTheScene(count: number, pitch: number) {
    const step = Math.min(pitch, STARS.width / (count - 1));
    const size = Math.min(28, step + 2);
    const half = (step * (count - 1)) / 2;
    const middle = Math.min(STARS.middle, STARS.right - size / 2 - half);
    this.stars = Array.from({ length: count }, (_, i) =>
      this.picture('star-open', middle - half + step * i, MIDDLE, size),
    );
  }

  star(index: number, frame: Star) {
    const star = this.stars[index];
    if (!star) return;
    const { displayWidth } = star;
    const fresh = this.picture(STAR_PICTURES[frame], star.x, star.y, displayWidth);
    this.stars[index] = fresh;
    star.destroy();
  }

  /**
   * An earned star flies from the answer to its place in the row, in a quarter of a circle: round the answer, and round the
   * cards in the upper right corner. Where a card is too wide for that, it is small before it gets there.
   */
  winStar(index: number, from: Spot = { x: 480, y: 270 }) {
    const place = this.stars[index];
    if (!place) return;
    const flying = this.picture('star-won', from.x, from.y, 96);
    const { scale } = flying;
    this.scene.tweens.chain({
      targets: flying,
      tweens: [
        { scale: scale * 1.25, angle: 20, duration: 200, ease: 'Back.easeOut' },
        {
          x: { value: place.x, ease: 'Sine.easeIn' },
          y: { value: place.y, ease: 'Sine.easeOut' },
          scale: { value: (scale * place.displayWidth) / 96, ease: 'Expo.easeOut' },
          angle: 360,
          duration: 600,
          ease: 'Sine.easeInOut',
        },
      ],
      onComplete: () => {
        flying.destroy();
        this.star(index, STAR.won);
      },
    });
  }

  /** Points fly into the wallet, which then shows what it holds. */
  deductScore(points: number, total: number, done: () => void = () => {}) {
    const badge = this.part(650, 150);
    badge.picture('charge', 0, 0);
    badge.text(-16, 0, points < 0 ? `−${-points}` : `+${points}`, { size: 26, color: BAR_TEXT });
    this.scene.tweens.add({
      targets: badge.box,
      x: 820,
      y: 22,
      scale: 0.4,
      duration: 1500,
      onComplete: () => {
        badge.box.destroy();
        this.showWallet(total);
        done();
      },
    });
  }

  private plain(x: number, words: string | number) {
    return this.text(x, MIDDLE, words, { size: 22, color: BAR_TEXT });
  }
}
