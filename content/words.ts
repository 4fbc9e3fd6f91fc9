// Spoken prompts: every one in nine languages, or it does not compile.
import type { Language } from '../src/app/session';

/** One thing to say. `{asked}` stands for a value; `{asked:mango|mangoes}` for a word by one or many. */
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
