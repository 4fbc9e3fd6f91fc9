// A new child: it chooses its language, is made known to the backend and kept on the phone.
import { isConnectionUsable } from '../app/backend';
import type { Language } from '../app/session';
import { device } from '../device';
import type { Stop } from '../device/device';
import type { Edition } from './editions';
import { enrol } from './enrol';
import { LanguageScreen } from './languageScreen';
import type { Visit } from './screen';

export class Registration extends LanguageScreen {
  private stopWaiting: Stop = () => {};

  constructor(edition: Edition) {
    super(edition.registration, edition);
  }

  protected leave({ app_Mode }: Visit) {
    this.go(this.edition.login, { app_Mode, back: true });
  }

  protected async confirm(language: Language, visit: Visit) {
    this.stopWaiting();
    // Offline, the child need not press again: it goes on by itself once there is a connection.
    if (!isConnectionUsable()) {
      this.stopWaiting = device.network.onOnline(() => this.finish(visit));
      this.events.once('shutdown', this.stopWaiting);
    }
    const user = await enrol(this.edition, language);
    await this.edition.children.keep(user).catch(error => {
      console.warn('The child cannot be kept:', error);
      device.dialogs.toast('This phone has no room to remember you. You can play, but next time you start anew.', 6000);
    });
    return user;
  }
}
