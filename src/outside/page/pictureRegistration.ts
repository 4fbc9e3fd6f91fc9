// Registers a new child who chooses one of six pictures, and is named after it. A page around the app loads this file, and starts
// these states with the child's `language` instead of the registration of the app.
import type * as Phaser from 'phaser';
import { type Edition, JUNIORS, SENIORS } from '../../accounts/editions';
import { enrolAs } from '../../accounts/enrol';
import { OWN_WORDS } from '../../accounts/languages';
import { paintPictures } from '../../accounts/paint';
import { AccountScreen, type Visit } from '../../accounts/screen';
import { showTrouble } from '../../accounts/trouble';
import { Game } from '../../app/app';
import { LANGUAGES, type Language, welcome } from '../../app/session';
import { settings } from '../../app/settings';
import { device } from '../../device';
import { drawings } from './avatars';

/**
 * The place in this list is the index that `choose`, `register` and `show` pass around. In lower
 * case a name is also the key of its picture, "avatar-fish", so a new name needs a drawing.
 */
const NAMES = ['Fish', 'Butterfly', 'Flower', 'Parrot', 'Sun', 'Tree'];

/**
 * Two columns, filled row by row: Parrot, at 3, is odd and in row 1, so it lies at x 390, y 190 +
 * 205 = 395.
 */
const placeOf = (i: number) => ({ x: i % 2 ? 390 : 150, y: 190 + 205 * Math.floor(i / 2), scale: 1 });
/** Where the chosen picture waits. */
const MIDDLE = { x: 270, y: 400, scale: 1.6 };

/**
 * `build` lays out the cards, `choose` marks one and arms the start button, and `register` enrols
 * the child or brings the cards back.
 */
class PictureRegistration extends AccountScreen {
  /**
   * Stays undefined for a language that the app does not know. The button then speaks English, but
   * `enrolAs` still gets undefined.
   */
  private language?: Language;
  private cards: Phaser.GameObjects.Container[] = [];

  constructor(
    name: string,
    private readonly edition: Edition,
    /** The folder of the backend that takes children without a grade. */
    private readonly folder: string,
  ) {
    super(name, edition.title);
  }

  protected async build({ language }: Visit & { language?: string }) {
    // Must come first: without its texture an image has Phaser's key for missing ones, which
    // `drawings` lacks, and reading the size below would throw.
    await this.here(paintPictures(this, drawings));
    this.language = LANGUAGES.find(known => known === language);
    this.wayBack(() => this.go(this.edition.registration));
    this.cards = NAMES.map((name, i) => {
      const card = this.add.image(0, 0, 'avatar-card').setInteractive();
      card.on('pointerdown', () => this.choose(i));
      const avatar = this.add.image(0, 0, `avatar-${name.toLowerCase()}`);
      for (const image of [card, avatar]) {
        const { width, height } = drawings[image.texture.key];
        image.setDisplaySize(width, height);
      }
      const { x, y } = placeOf(i);
      // The card comes before the picture, so that it lies behind it. `choose` and `show` rely on
      // this order when they unpack `list`.
      return this.add.container(x, y, [card, avatar]);
    });
    this.way.button('start-off', this.start);
  }

  private get start() {
    return OWN_WORDS[this.language ?? 'English'].start;
  }

  private choose(chosen: number) {
    for (const [i, { list }] of this.cards.entries()) {
      const [card] = list as Phaser.GameObjects.Image[];
      // A new texture keeps the scale that `build` has set. This fits because both cards are drawn
      // at 216 by 190.
      card.setTexture(i === chosen ? 'avatar-card-chosen' : 'avatar-card');
    }
    const [, avatar] = this.cards[chosen].list;
    // A second tap may come during the hop. The old one is stopped, and the new one starts from 0,
    // the picture's place within its container.
    this.tweens.killTweensOf(avatar);
    this.tweens.add({ targets: avatar, y: { from: 0, to: -14 }, duration: 140, yoyo: true, ease: 'sine.out' });
    this.way.button('start', this.start, () => this.register(chosen));
  }

  /** Registers the child, whose picture stays while it waits. */
  private async register(chosen: number) {
    const name = NAMES[chosen];
    device.push?.logEvent('Selected_Avatar', { Selected_Avatar: name, item_id: '' });
    device.push?.logEvent('Button_click_tick_register', { Button_click_tick_regst: '', item_id: '' });
    this.show(chosen);
    this.way.wait();
    try {
      welcome(await this.here(enrolAs(name, this.edition, `${settings.backend}/${this.folder}`, this.language)));
      this.go(this.edition.splash);
    } catch (error) {
      showTrouble(error);
      this.show();
      // Marks the picture again and passes the button its action, so the child can try once more.
      this.choose(chosen);
    }
  }

  /** Shows all cards, or only the picture of one. */
  private show(only?: number) {
    for (const [i, both] of this.cards.entries()) {
      const [card, avatar] = both.list as Phaser.GameObjects.Image[];
      // A quick failure can bring the cards back while the picture is still on its way to the
      // middle; two tweens would pull at it.
      this.tweens.killTweensOf(both);
      this.tweens.add({ targets: both, ...(only === i ? MIDDLE : placeOf(i)), duration: 300, ease: 'sine.inout' });
      // Compares with undefined because 0 is a choice too: Fish. The chosen picture loses its card
      // as well.
      card.setVisible(only === undefined);
      avatar.setVisible(only === undefined || only === i);
    }
  }
}

// Runs on loading, so the states exist before the page starts one. Each key repeats the name given
// to its screen.
Object.assign(Game, {
  registrationPicSelectionScreen: () => new PictureRegistration('registrationPicSelectionScreen', JUNIORS, 'vzqchmprm'),
  registrationPicSelectionScreenzqx: () =>
    new PictureRegistration('registrationPicSelectionScreenzqx', SENIORS, 'vzqxchmprm'),
});
