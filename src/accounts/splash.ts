// Greets the child in its language.
import { session } from '../app/session';
import { PALETTE } from '../colours';
import { letters } from '../widgets/look/letters';
import type { Edition } from './editions';
import { Fish } from './fish';
import { OWN_WORDS } from './languages';
import { AccountScreen } from './screen';

/** Milliseconds, long enough to read one word. */
const GREETING = 1500;

/**
 * Shows one greeting and goes on to the profile after 1.5 seconds, without waiting for a touch.
 * The language is read from the session, so it must be set before this screen starts.
 */
export class Splash extends AccountScreen {
  constructor(private readonly edition: Edition) {
    super(edition.splash, edition.title);
  }

  protected build() {
    new Fish(this, 420);
    letters(this, 270, 660, OWN_WORDS[session.languageSelected].hello, { size: 64, color: PALETTE.paper });
    this.time.delayedCall(GREETING, () => this.go(this.edition.profile));
  }
}
