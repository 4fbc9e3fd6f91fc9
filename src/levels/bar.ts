// The bar at the top of a level: back button, clock, stars, speaker, hints and wallet.
import type * as Phaser from 'phaser';
import { PALETTE } from '../colours';
import type { Spot } from '../maths/plane';
import { type PictureName, Surface } from '../widgets/stage/surface';
import type { Thing } from '../widgets/stage/thing';
import { pressable } from '../widgets/stage/touch';
import { clearestWay } from './flight';
import { STAR, type Star } from './run';

/** The picture of each kind of star, by its number in `STAR`. */
const STAR_PICTURES = ['star-open', 'star-missed', 'star-now', 'star-won'] as const;

const MIDDLE = 23;
/**
 * The row of stars in pixels: its usual middle, its greatest right edge (the speaker is next), and its greatest width between the
 * middles of the first and the last star.
 */
const STARS = { middle: 480, right: 594, width: 264 };
/** The usual x of the clock, and the least distance of its middle from the stars, in pixels. */
const CLOCK = { x: 330, apart: 46 };
const BAR_TEXT = PALETTE.barText;

type Button = 'back' | 'speaker' | 'bulb';

export class Bar extends Surface {
  private readonly buttons = new Map<Button, Phaser.GameObjects.Image>();
  private stars: Phaser.GameObjects.Image[] = [];
  private clock?: Phaser.GameObjects.Text;
  private wallet?: Phaser.GameObjects.Text;

  constructor(scene: Phaser.Scene) {
    super(scene);
    this.picture('bar', 480, 25);
  }

  /** Adds a round button. It clicks and acts only while it is enabled. */
  button(picture: Button, x: number, tapped: () => void) {
    const button = pressable(this.picture(picture, x, MIDDLE, 40), tapped);
    this.buttons.set(picture, button);
    return button;
  }

  /** Switches buttons on or off; by default all of them. */
  enable(on: boolean, buttons: Iterable<Thing> = this.buttons.values()) {
    for (const button of buttons) {
      if (button.input) button.input.enabled = on;
    }
  }

  /** Leaves only the way back. The other buttons turn pale. */
  enableOnlyBack() {
    for (const [picture, button] of this.buttons) {
      this.enable(picture === 'back', [button]);
      if (picture !== 'back') button.setAlpha(0.35);
    }
  }

  /** Shows the clock to the left of the stars, which must be there already: a long row moves it aside. */
  addTimerToTheGame(time: string) {
    const [first] = this.stars;
    const x = Math.min(CLOCK.x, first.x - first.displayWidth / 2 - CLOCK.apart);
    this.picture('clock-plate', x, MIDDLE);
    this.clock = this.plain(x, time);
  }

  showTime(time: string) {
    this.clock?.setText(time);
  }

  /** Shows the caption of a quiz in place of the clock and the stars. */
  showQuiz(caption: string) {
    this.text(200, MIDDLE, caption, { size: 20, color: BAR_TEXT, font: 'gradefont' });
  }

  /** Shows the icon of the concept that the child practises. */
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

  /** Draws the row of stars. Long rows reach further to the left, with less room between the stars. */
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
   * Lets an earned star fly from the answer to its place in the row, past what the child has to read. It shrinks early, so that it
   * covers no wide card.
   */
  winStar(index: number, from: Spot) {
    const place = this.stars[index];
    if (!place) return;
    const flying = this.picture('star-won', from.x, from.y, 96);
    const { scale } = flying;
    const way = clearestWay(from, place, this.scene.children.list);
    this.scene.tweens.chain({
      targets: flying,
      tweens: [
        { scale: scale * 1.25, angle: 20, duration: 200, ease: 'Back.easeOut' },
        {
          x: { value: place.x, ease: way.x },
          y: { value: place.y, ease: way.y },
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

  /** Lets points fly to the wallet, which then shows the new total. */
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
