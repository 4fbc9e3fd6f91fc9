// Registers a new child, who first chooses its language.
import { isConnectionUsable } from '../app/backend';
import type { Language } from '../app/session';
import type { Edition } from './editions';
import { enrol } from './enrol';
import { LanguageScreen } from './languageScreen';

/**
 * Enrols the child in the chosen language. Without a connection, finish runs again by itself once
 * there is one.
 */
export class Registration extends LanguageScreen {
  constructor(edition: Edition) {
    super(edition.registration, edition);
  }

  protected leave() {
    this.go(this.edition.login, { back: true });
  }

  protected confirm(language: Language) {
    // Each retry comes through here, so an earlier wait must end before a new one begins.
    this.stopWaiting();
    if (!isConnectionUsable()) this.onceOnline(() => this.finish());
    return enrol(this.edition, language);
  }
}
