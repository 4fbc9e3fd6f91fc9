// The path of a prompt's voice below the content root, for the pack builder and the games.
import type { Language } from './session';

/** The values for the gaps of a prompt, by the names of the gaps: numbers, or keys of a list of names. */
export type Values = Readonly<Record<string, number | string>>;

export function voicePath(language: Language, prompt: string, values: Values): string {
  // Sorted by name, since a game may give the values in another order than the prompt has them.
  const names = Object.keys(values).sort();
  const file = names.map(name => values[name]).join('-') || 'say';
  const folder = language === 'Gujarati' ? `Gujarati/${prompt}` : `${prompt}/${language}`;
  return `questionSounds/${folder}/${file}.mp3`;
}
