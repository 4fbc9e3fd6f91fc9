// Begins the child's session and hands over to the games.
import { device } from '../device';
import type { Stop } from '../device/device';
import type { Edition } from './editions';
import { AccountScreen, type Visit } from './screen';
import { beginSession } from './session';

export class SessionStart extends AccountScreen {
  private stopResume?: Stop;

  constructor(private readonly edition: Edition) {
    super(edition.session, edition.title);
  }

  protected async build({ user }: Visit) {
    beginSession(user!, this.edition);
    // The phone shows its bars again whenever the app comes back.
    this.stopResume ??= device.onResume(() => device.screen.systemBars('fullScreen'));
    this.way.wait();
    this.go(this.edition.preloader);
  }
}
