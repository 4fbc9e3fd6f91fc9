// Shows the child that this phone knows. Without one it leads to the registration.
import type { Edition } from './editions';
import { Fish } from './fish';
import { OWN_WORDS } from './languages';
import { AccountScreen, type Visit } from './screen';

export class Login extends AccountScreen {
  constructor(private readonly edition: Edition) {
    super(edition.login, edition.title);
  }

  protected async build({ app_Mode, back }: Visit) {
    this.way.wait();
    const [user] = await this.edition.children.all();
    const toEntry = () => this.go('mainScreen', { app_Mode });
    if (!user) {
      // Who comes back from the registration wants another class.
      if (back) toEntry();
      else this.go(this.edition.registration, { app_Mode });
      return;
    }
    const toProfile = () => this.go(this.edition.profile, { user, app_Mode });
    const fish = new Fish(this);
    fish.say(OWN_WORDS[user.language].hello);
    fish.window.setInteractive().on('pointerdown', toProfile);
    this.way.button('start', user.name, toProfile);
    this.wayBack(toEntry);
  }
}
