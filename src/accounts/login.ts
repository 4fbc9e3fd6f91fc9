// Greets the child who is registered on this phone. Without one it leads to the registration.
import { type Child, welcome } from '../app/session';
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
    this.wayBack(() => this.go('mainScreen'));
    this.way.wait();
    const [[child]] = await this.here(Promise.all([this.edition.children.all(), device.store.restore()]));
    if (child) this.greet(child);
    else await this.findNobody(visit);
  }

  private greet(child: Child) {
    const toProfile = () => {
      welcome(child);
      this.go(this.edition.profile);
    };
    const fish = new Fish(this);
    fish.say(OWN_WORDS[child.languageSelected].hello);
    fish.body.setInteractive().on('pointerdown', toProfile);
    this.way.button('start', child.avatarName, toProfile);
  }

  protected findNobody({ back }: Visit): void | Promise<void> {
    // A child who comes back from the registration wants another grade.
    this.go(back ? 'mainScreen' : this.edition.registration);
  }
}
