// Shows the child that this phone knows. Without one it leads to the registration.
import type { User } from '../app/session';
import { device } from '../device';
import type { Edition } from './editions';
import { Fish } from './fish';
import { OWN_WORDS } from './languages';
import { AccountScreen, type Visit } from './screen';

export class Login extends AccountScreen {
  constructor(
    protected readonly edition: Edition,
    name = edition.login,
  ) {
    super(name, edition.title);
  }

  protected async build(visit: Visit) {
    this.wayBack(() => this.go('mainScreen', { app_Mode: visit.app_Mode }));
    this.way.wait();
    const [[user]] = await this.here(Promise.all([this.edition.children.all(), device.store.restore()]));
    if (user) this.welcome(user, visit);
    else await this.findNobody(visit);
  }

  private welcome(user: User, { app_Mode }: Visit) {
    const toProfile = () => this.go(this.edition.profile, { user, app_Mode });
    const fish = new Fish(this);
    fish.say(OWN_WORDS[user.language].hello);
    fish.window.setInteractive().on('pointerdown', toProfile);
    this.way.button('start', user.name, toProfile);
  }

  protected findNobody({ app_Mode, back }: Visit): void | Promise<void> {
    // Who comes back from the registration wants another class.
    this.go(back ? 'mainScreen' : this.edition.registration, { app_Mode });
  }
}
