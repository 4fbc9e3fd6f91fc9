// The texts that the games say in a language, and their voice files.
import { LANGUAGES, type Language } from '../src/app/session';
import { type Values, voicePath } from '../src/app/voicePath';
import { type Prompt, spoken, valuesIn } from '../src/words/prompt';
import { cached, cachePath, isDiskFull, type Progress, toolVersion } from './cache';
import { families } from './families';
import { respelled } from './respelled';
import { Threads } from './threads';

interface Saying {
  prompt: string;
  /** The path of its voice file below the content root. */
  path: string;
  text: string;
}

/** All voices are made again when the way of speaking changes. */
const SPEAKER = toolVersion(new URL('speech.ts', import.meta.url).href);

const speakers = new Threads<[Language, string]>(new URL('speaker.ts', import.meta.url).href);

/** The most voice files for a prompt in a language. More would fill the phone. */
const MOST = 200;

/** Returns all that is said in a language. Throws with a line for each prompt that cannot be said. */
export function sayings(language: Language): Saying[] {
  const all = new Map<string, Saying>();
  const trouble = new Set<string>();
  for (const [family, { words }] of Object.entries(families)) {
    for (const [own, prompt] of Object.entries<Prompt>(words)) {
      const name = `${family}/${own}`;
      const orders = combinations(prompt.values);
      if (orders.length > MOST) {
        trouble.add(
          `Prompt "${name}" orders ${orders.length} voices in each language, ${MOST} at most: say less at once`,
        );
      }
      for (const values of orders) {
        try {
          const saying = {
            prompt: name,
            path: voicePath(language, name, values),
            text: spoken(prompt, language, values),
          };
          all.set(saying.path, saying);
        } catch (error) {
          trouble.add(`Prompt "${name}" in ${language}: ${(error as Error).message}`);
        }
      }
    }
  }
  if (trouble.size) throw new Error([...trouble].join('\n'));
  return [...all.values()];
}

/** Returns every choice of one value from each range. */
const combinations = (ranges: Prompt['values']) =>
  Object.entries(ranges).reduce<Values[]>(
    (all, [name, range]) => all.flatMap(some => valuesIn(range).map(value => ({ ...some, [name]: value }))),
    [{}],
  );

/** Returns all that the voices of a language are made from. */
export const voicesSource = (language: Language) => [
  SPEAKER,
  sayings(language).map(({ path, text }) => [path, respelled(language, text)]),
];

function voice(language: Language, text: string) {
  const heard = respelled(language, text);
  return cached(cachePath('voices/$.mp3', SPEAKER, language, heard), () => speakers.ask(language, heard));
}

/** Returns the voice files of a language, by their path. Rejects with a line for each text that cannot be spoken. */
export async function voices(language: Language, progress: Progress): Promise<Map<string, Uint8Array>> {
  const files = new Map<string, Uint8Array>();
  const trouble: string[] = [];
  const all = sayings(language);
  await Promise.all(
    all.map(async ({ prompt, path, text }) => {
      try {
        files.set(path, await voice(language, text));
        progress(files.size, all.length);
      } catch (error) {
        if (isDiskFull(error)) throw error;
        trouble.push(`Prompt "${prompt}" in ${language}, "${text}": ${(error as Error).message}`);
      }
    }),
  );
  if (trouble.length) throw new Error(trouble.join('\n'));
  return files;
}

/** Returns the milliseconds that a prompt takes in the slowest language. */
export async function longestVoice(name: string, values: Values): Promise<number> {
  const [family, own] = name.split('/');
  const prompt = (families as Record<string, { words: Record<string, Prompt> }>)[family].words[own];
  const all = await Promise.all(LANGUAGES.map(language => voice(language, spoken(prompt, language, values))));
  return Math.max(...all.map(milliseconds));
}

/**
 * Returns the length of an mp3 file in milliseconds. The upper half of its third byte is the number of bytes for a millisecond.
 */
const milliseconds = (mp3: Uint8Array) => mp3.length / (mp3[2] >> 4);
