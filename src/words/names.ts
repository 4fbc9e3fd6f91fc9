// Names that are both written on cards and said in prompts. Each kind of thing has a table in src/words.
import { LANGUAGES, session } from '../app/session';

/** A name or a text in all languages: English, Hindi, Kannada, Gujarati, Marathi, Odiya, Tamil, Telugu, Urdu. */
export type Translations = readonly [string, string, string, string, string, string, string, string, string];

/** A table of names, by the keys that the code uses. */
export type Names = Readonly<Record<string, Translations>>;

/** Returns a name in the child's language, or in another one. */
export const translated = (name: Translations, language = session.languageSelected) =>
  name[LANGUAGES.indexOf(language)];
