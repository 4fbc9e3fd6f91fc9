// A child who plays already chooses another language.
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

  /** The next session works with the child as it is stored. */
  protected confirm(language: Language) {
    return this.edition.children.keep({ ...session, languageSelected: language });
  }
}
