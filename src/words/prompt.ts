// Prompts are sentences that are said. One that lacks a language does not compile.
import { SCRIPTS } from '../app/scripts';
import { LANGUAGES, type Language } from '../app/session';
import type { Values } from '../app/voicePath';
import { type Names, translated } from './names';

/** All values that a gap in a prompt can have: numbers, keys for which the text has words, or a table of src/words. */
type Range = readonly number[] | readonly string[] | Names;

/**
 * A sentence with gaps. `{asked}` says a number. `{asked:mango|mangoes}` says the word for one or for many, in which `#` is
 * the number: some languages have a special "one" before a thing. `{colour:red|green|blue}` has a word for each value of
 * "colour", in their order. `{day}` says a name of a table.
 */
export interface Prompt<Ranges = Readonly<Record<string, Range>>> {
  readonly text: Readonly<Record<Language, string>>;
  /** All values of each gap. The pack has a voice file for every combination. */
  readonly values: Ranges;
}

/** The values that a game fills into the gaps. */
export type ValuesOf<P> = P extends Prompt<infer Ranges> ? { [name in keyof Ranges]: ValueOf<Ranges[name]> } : never;
type ValueOf<R> = R extends readonly number[] ? number : R extends readonly (infer Name)[] ? Name : keyof R;

// biome-ignore lint/complexity/noBannedTypes: a prompt without values
export function prompt<const Ranges extends Readonly<Record<string, Range>> = {}>(
  text: Record<Language, string>,
  values = {} as Ranges,
): Prompt<Ranges> {
  return { text, values };
}

/** Makes a prompt that says only its value: a number, as things are counted, or a name. */
export function alone<const Ranges extends Readonly<Record<string, Range>>>(values: Ranges): Prompt<Ranges> {
  const [name] = Object.keys(values);
  const text = Object.fromEntries(LANGUAGES.map(language => [language, `{${name}}`]));
  return prompt(text as Record<Language, string>, values);
}

/** The whole numbers from `first` to `last`. */
export const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** How a minus sign and a decimal point are said. */
const MINUS: Record<Language, string> = {
  English: 'minus',
  Hindi: 'माइनस',
  Kannada: 'ಮೈನಸ್',
  Gujarati: 'માઇનસ',
  Marathi: 'वजा',
  Odiya: 'ମାଇନସ୍',
  Tamil: 'மைனஸ்',
  Telugu: 'మైనస్',
  Urdu: 'منفی',
};
const POINT: Record<Language, string> = {
  English: 'point',
  Hindi: 'दशमलव',
  Kannada: 'ದಶಮಾಂಶ',
  Gujarati: 'દશાંશ',
  Marathi: 'दशांश चिन्ह',
  Odiya: 'ଦଶମିକ',
  Tamil: 'புள்ளி',
  Telugu: 'పాయింట్',
  Urdu: 'اعشاریہ',
};

/** Writes a number as it is said: the digits after the point one by one. */
function number(language: Language, value: number): string {
  const [whole, part] = String(Math.abs(value)).split('.');
  return [value < 0 && MINUS[language], whole, part && `${POINT[language]} ${[...part].join(' ')}`]
    .filter(Boolean)
    .join(' ');
}

/** Signs that must be written as words: in most languages they are not said, or wrongly. */
const UNREAD = /[-−–+×÷*/=<>²³₹%°:&]|\d\.\d/;

/** Returns the words of a prompt for these values. Throws if the speaker would leave some out or misread them. */
export function spoken(sentence: Prompt, language: Language, values: Values = {}): string {
  const words = fill(sentence, language, values);
  if (!/[\p{L}\p{N}]/u.test(words)) throw new Error('it has no words');
  const sign = words.replace(/(?<=\p{L})-(?=\p{L})/gu, ' ').match(UNREAD)?.[0];
  if (sign) throw new Error(`"${sign}" is not read aloud: write it as a word`);
  // The speaker skips letters of another script, or spells them out.
  const strange = words.match(/\p{L}/gu)?.find(letter => !SCRIPTS[language].test(letter));
  if (strange) throw new Error(`"${strange}" is no letter of ${language}`);
  return words;
}

function fill({ text, values: ranges }: Prompt, language: Language, values: Values): string {
  const forgotten = Object.keys(values).find(name => !text[language].includes(`{${name}`));
  if (forgotten) throw new Error(`it does not say "${forgotten}"`);
  return text[language].replace(/{(\w+)(?::([^}]*))?}/g, (place, name: string, words?: string) => {
    if (!(name in values)) throw new Error(`it speaks of "${name}", which has no values`);
    const value = values[name];
    const choices = ranges[name];
    const said =
      typeof value === 'number' ? number(language, value) : !isList(choices) && translated(choices[value], language);
    if (words) return choose(place, words.split('|'), value, choices).replace('#', said || '');
    if (!said) throw new Error(`"${place}" needs a word for each value`);
    return said;
  });
}

/** Chooses a word: two words for a number mean one and many, otherwise there is a word for each value. */
function choose(place: string, words: string[], value: number | string, choices: Range): string {
  if (typeof value === 'number' && words.length === 2) return words[value === 1 ? 0 : 1];
  const all = valuesIn(choices);
  if (words.length !== all.length) throw new Error(`"${place}" needs ${all.length} words, one for each value`);
  return words[all.indexOf(value)];
}

const isList = (choices: Range): choices is readonly number[] | readonly string[] => Array.isArray(choices);
export const valuesIn = (choices: Range): readonly (number | string)[] =>
  isList(choices) ? choices : Object.keys(choices);
