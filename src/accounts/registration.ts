// A new child: it chooses its language, is made known to the backend and kept on the phone.
import { isConnectionUsable } from '../app/backend';
import type { Language } from '../app/session';
import type { Edition } from './editions';
import { enrol } from './enrol';
import { LanguageScreen } from './languageScreen';
import type { Visit } from './screen';

export class Registration extends LanguageScreen {
  constructor(edition: Edition) {
    super(edition.registration, edition);
  }

  protected leave({ app_Mode }: Visit) {
    this.go(this.edition.login, { app_Mode, back: true });
  }

  protected confirm(language: Language, visit: Visit) {
    this.stopWaiting();
    if (!isConnectionUsable()) this.onceOnline(() => this.finish(visit));
    return enrol(this.edition, language);
  }
}
