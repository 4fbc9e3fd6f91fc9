// The entry screen. The child taps its grade, which leads to one of the two editions.
import { lettersReady } from '../app/fonts';
import { GRADE_COLOURS, PALETTE } from '../colours';
import { letters } from '../widgets/look/letters';
import { type Edition, JUNIORS, SENIORS } from './editions';
import { EVERY_WORD } from './languages';
import { picture } from './paint';
import type { AccountPicture } from './pictures';
import { AccountScreen } from './screen';

export class MainScreen extends AccountScreen {
  protected override readonly words = 'Class';

  constructor() {
    super('mainScreen', 'Quorix by Velmora');
  }

  protected build() {
    const offer = (y: number, friends: AccountPicture, classes: readonly number[], edition: Edition) => {
      picture(this, 270, y, friends)
        .setInteractive()
        .on('pointerdown', () => this.go(edition.login));
      classes.forEach((number, i) => {
        const x = 270 + ((i - (classes.length - 1) / 2) * 540) / classes.length;
        letters(this, x, y + 96, number, { size: 300 / classes.length + 8, color: GRADE_COLOURS[number - 1] });
      });
      letters(this, 270, y + 186, 'Class', { size: 30, color: PALETTE.inkSoft });
    };
    offer(300, 'classes-1-5', [1, 2, 3, 4, 5], JUNIORS);
    offer(740, 'classes-6-8', [6, 7, 8], SENIORS);
    // The next screen needs the letters of all languages. They are fetched once this one is there.
    this.time.delayedCall(200, () => void lettersReady(EVERY_WORD));
  }
}
