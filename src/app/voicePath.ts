// Where the voice of a prompt lies below the content root. The pack builder and the games use the same answer.
import type { Language } from './session';

/** What a prompt leaves open: numbers, or names from a list. */
export type Values = Readonly<Record<string, number | string>>;

export function voicePath(language: Language, prompt: string, values: Values = {}): string {
  // By name, since the game may give its values in another order than the words do.
  const names = Object.keys(values).sort();
  const file = names.map(name => values[name]).join('-') || 'say';
  const folder = language === 'Gujarati' ? `Gujarati/${prompt}` : `${prompt}/${language}`;
  return `questionSounds/${folder}/${file}.mp3`;
}
