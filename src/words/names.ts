// Names that are written on cards and said in prompts stand once, here in src/words: a table for each kind of thing.
import { LANGUAGES, session } from '../app/session';

/** In the order of LANGUAGES: English, Hindi, Kannada, Gujarati, Marathi, Odiya, Tamil, Telugu, Urdu. */
export type Row = readonly [string, string, string, string, string, string, string, string, string];

/** By the names that the code knows, in their natural order. */
export type Names = Readonly<Record<string, Row>>;

/** As the child reads it. */
export const written = (name: Row, language = session.languageSelected) => name[LANGUAGES.indexOf(language)];
