// Lets a child who already plays choose another language.
import { type Language, session } from '../app/session';
import type { Edition } from './editions';
import { LanguageScreen } from './languageScreen';

export class LanguageEdit extends LanguageScreen {
  constructor(edition: Edition) {
    super(edition.languages, edition);
  }

  protected override build() {
    super.build();
    this.choose(session.languageSelected);
  }

  protected leave() {
    this.go(this.edition.splash);
  }

  /** Stores the language: the next session reads it from there. */
  protected confirm(language: Language) {
    return this.edition.children.keep({ ...session, languageSelected: language });
  }
}
