// Spoken prompts: every one in nine languages, or it does not compile.
import type { Language } from '../src/app/session';

/**
 * One thing to say. `{asked}` stands for a value; `{asked:mango|mangoes}` for words by one or many, with `#` for the value:
 * some languages have their own "one" before a thing.
 */
export interface Prompt<Value extends string = never> {
  readonly text: Readonly<Record<Language, string>>;
  /** All that may stand for each value: the pack holds a voice file for every combination. */
  readonly values: Readonly<Record<Value, readonly number[]>>;
}

export function prompt(text: Record<Language, string>): Prompt;
export function prompt<Value extends string>(
  text: Record<Language, string>,
  values: Record<Value, readonly number[]>,
): Prompt<Value>;
export function prompt(text: Record<Language, string>, values: Record<string, readonly number[]> = {}): Prompt<string> {
  return { text, values };
}

/** The whole numbers from `first` to `last`. */
export const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** How a sign before or within a number is said. */
const MINUS: Record<Language, string> = {
  English: 'minus',
  Hindi: 'माइनस',
  Kannada: 'ಮೈನಸ್',
  Gujarati: 'માઇનસ',
  Marathi: 'उणे',
  Odiya: 'ମାଇନସ',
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

/** Whole numbers are read as they stand; the digits after a point one by one. */
function number(language: Language, value: number): string {
  const [whole, part] = String(Math.abs(value)).split('.');
  return [value < 0 && MINUS[language], whole, part && `${POINT[language]} ${[...part].join(' ')}`]
    .filter(Boolean)
    .join(' ');
}

/** Letters of another script are skipped or spelled out. */
const SCRIPTS: Record<Language, RegExp> = {
  English: /\p{Script=Latin}/u,
  Hindi: /\p{Script=Devanagari}/u,
  Kannada: /\p{Script=Kannada}/u,
  Gujarati: /\p{Script=Gujarati}/u,
  Marathi: /\p{Script=Devanagari}/u,
  Odiya: /\p{Script=Oriya}/u,
  Tamil: /\p{Script=Tamil}/u,
  Telugu: /\p{Script=Telugu}/u,
  Urdu: /\p{Script=Arabic}/u,
};

/** Silent, English or nonsense in most languages: these must be written as words. */
const UNREAD = /[-−–+×÷*/=<>²³₹%°:&]|\d\.\d/;

/** The prompt's words for these values. Refuses what the speaker would leave out or misread. */
export function spoken(prompt: Prompt<string>, language: Language, values: Record<string, number> = {}): string {
  const words = fill(prompt, language, values);
  if (!/[\p{L}\p{N}]/u.test(words)) throw new Error('it has no words');
  const sign = words.replace(/(?<=\p{L})-(?=\p{L})/gu, ' ').match(UNREAD)?.[0];
  if (sign) throw new Error(`"${sign}" is not read aloud: write it as a word`);
  const strange = words.match(/\p{L}/gu)?.find(letter => !SCRIPTS[language].test(letter));
  if (strange) throw new Error(`"${strange}" is no letter of ${language}`);
  return words;
}

function fill({ text }: Prompt<string>, language: Language, values: Record<string, number>): string {
  const forgotten = Object.keys(values).find(name => !text[language].includes(`{${name}`));
  if (forgotten) throw new Error(`it does not say "${forgotten}"`);
  return text[language].replace(/{(\w+)(?::([^|}]*)\|([^}]*))?}/g, (_, name: string, one?: string, many?: string) => {
    if (!(name in values)) throw new Error(`it speaks of "${name}", which has no values`);
    const value = number(language, values[name]);
    return one === undefined ? value : (values[name] === 1 ? one : many)!.replace('#', value);
  });
}
