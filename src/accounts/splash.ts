// The fish greets the child in its language.
import { PALETTE } from '../widgets/colours';
import { letters } from '../widgets/letters';
import type { Edition } from './editions';
import { Fish } from './fish';
import { OWN_WORDS } from './languages';
import { AccountScreen, type Visit } from './screen';
import { welcome } from './session';

/** Long enough to read one word. */
const GREETING = 1500;

export class Splash extends AccountScreen {
  constructor(private readonly edition: Edition) {
    super(edition.splash, edition.title);
  }

  protected build({ user, app_Mode }: Visit) {
    welcome(user!);
    new Fish(this, 420);
    letters(this, 270, 660, OWN_WORDS[user!.language].hello, { size: 64, color: PALETTE.paper });
    this.time.delayedCall(GREETING, () => this.go(this.edition.profile, { user, app_Mode }));
  }
}
