// Lets the child choose its language: nine big buttons, each in its own letters, and a fish that greets in the chosen one.
import type * as Phaser from 'phaser';
import { type Child, LANGUAGES, type Language, welcome } from '../app/session';
import { PALETTE } from '../colours';
import { letters } from '../widgets/look/letters';
import type { Edition } from './editions';
import { Fish } from './fish';
import { OWN_WORDS } from './languages';
import { picture } from './paint';
import { AccountScreen } from './screen';
import { showTrouble } from './trouble';

/**
 * Lays the languages out in rows of three and keeps one of them chosen. A touch goes to choose,
 * which moves the single mark, lets the fish speak and offers the start button. That button runs
 * finish, which hands the choice to the subclass's confirm and goes on to the splash screen. A
 * subclass can call choose only after build, since it uses the fish and the mark.
 */
const placeOf = (language: Language) => {
  const i = LANGUAGES.indexOf(language);
  // The fifth language has i = 4, so it stands in the middle, at x 98 + 172 = 270 and y 480 + 92 =
  // 572.
  return { x: 98 + (i % 3) * 172, y: 480 + Math.floor(i / 3) * 92 };
};

export abstract class LanguageScreen extends AccountScreen {
  private language?: Language;
  private fish!: Fish;
  private choices!: Phaser.GameObjects.Container;
  /** Lies over the chosen button. */
  private mark!: Phaser.GameObjects.Container;
  private chosenName!: Phaser.GameObjects.Text;

  constructor(
    name: string,
    protected readonly edition: Edition,
  ) {
    super(name, edition.title);
  }

  protected abstract leave(): void;
  /** Stores the choice, and returns the child with its language. */
  protected abstract confirm(language: Language): Promise<Child>;

  protected build() {
    this.wayBack(() => this.leave());
    this.fish = new Fish(this);
    this.choices = this.add.container();
    for (const language of LANGUAGES) {
      const { x, y } = placeOf(language);
      const button = picture(this, x, y, 'language').setInteractive();
      button.on('pointerdown', () => this.choose(language));
      this.choices.add([button, letters(this, x, y, OWN_WORDS[language].name, { size: 32, color: PALETTE.bar })]);
    }
    this.chosenName = letters(this, 0, 0, '', { size: 32, color: PALETTE.paper });
    this.mark = this.add.container(0, 0, [picture(this, 0, 0, 'language-chosen'), this.chosenName]).setVisible(false);
    // Added last, so that the mark covers the button and the name beneath it.
    this.choices.add(this.mark);
    this.way.button('start-off', OWN_WORDS.English.start);
  }

  protected choose(language: Language) {
    this.language = language;
    const { name, hello, start } = OWN_WORDS[language];
    const { x, y } = placeOf(language);
    this.chosenName.setText(name);
    this.mark.setPosition(x, y).setVisible(true);
    this.fish.say(hello);
    this.way.button('start', start, () => this.finish());
  }

  protected async finish() {
    // With the buttons hidden, no other language can be chosen while this one is being stored.
    this.choices.setVisible(false);
    this.way.wait();
    try {
      welcome(await this.here(this.confirm(this.language!)));
      this.go(this.edition.splash);
    } catch (error) {
      showTrouble(error);
      this.choices.setVisible(true);
      // Choosing the same language again offers the start button once more, so that the child can
      // retry.
      this.choose(this.language!);
    }
  }
}
