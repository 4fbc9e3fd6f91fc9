// A child who plays already chooses another language.
import type { Language } from '../app/session';
import type { Edition } from './editions';
import { LanguageScreen } from './languageScreen';
import type { Visit } from './screen';

export class LanguageEdit extends LanguageScreen {
  constructor(edition: Edition) {
    super(edition.languages, edition);
  }

  protected leave(visit: Visit) {
    this.go(this.edition.splash, visit);
  }

  /** The next session works with the child as it is stored. */
  protected confirm(language: Language, { user }: Visit) {
    return this.edition.children.keep({ ...user!, language });
  }
}
