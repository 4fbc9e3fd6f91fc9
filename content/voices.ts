// All that the games say in one language, and the voices for it.
import { LANGUAGES, type Language } from '../src/app/session';
import { type Values, voicePath } from '../src/app/voicePath';
import { type Prompt, spoken, valuesIn } from '../src/words/prompt';
import { cached, cachePath, isDiskFull, toolVersion } from './cache';
import { families } from './families';
import type { Tell } from './packs';
import { respelled } from './respelled';
import { Threads } from './threads';

interface Saying {
  prompt: string;
  /** Below the content root. */
  path: string;
  text: string;
}

/** Another way of speaking makes all voices anew. */
const SPEAKER = toolVersion(new URL('speech.ts', import.meta.url).href);

const speakers = new Threads<[Language, string]>(new URL('speaker.ts', import.meta.url).href);

/** A prompt with more would fill the phone. */
const MOST = 200;

/** All that is said in a language. What cannot be said is told all at once. */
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

/** Every choice of one value from each range. */
const combinations = (ranges: Prompt['values']) =>
  Object.entries(ranges).reduce<Values[]>(
    (all, [name, range]) => all.flatMap(some => valuesIn(range).map(value => ({ ...some, [name]: value }))),
    [{}],
  );

/** All that the voices of a language are made from. */
export const voicesSource = (language: Language) => [
  SPEAKER,
  sayings(language).map(({ path, text }) => [path, respelled(language, text)]),
];

function voice(language: Language, text: string) {
  const heard = respelled(language, text);
  return cached(cachePath('voices/$.mp3', SPEAKER, language, heard), () => speakers.ask(language, heard));
}

/** The voice files of a language by their path. What cannot be spoken is told all at once. */
export async function voices(language: Language, tell: Tell): Promise<Map<string, Uint8Array>> {
  const files = new Map<string, Uint8Array>();
  const trouble: string[] = [];
  const all = sayings(language);
  await Promise.all(
    all.map(async ({ prompt, path, text }) => {
      try {
        files.set(path, await voice(language, text));
        tell(files.size, all.length);
      } catch (error) {
        if (isDiskFull(error)) throw error;
        trouble.push(`Prompt "${prompt}" in ${language}, "${text}": ${(error as Error).message}`);
      }
    }),
  );
  if (trouble.length) throw new Error(trouble.join('\n'));
  return files;
}

/** How many milliseconds a prompt takes in the slowest language. */
export async function longestVoice(name: string, values: Values): Promise<number> {
  const [family, own] = name.split('/');
  const prompt = (families as Record<string, { words: Record<string, Prompt> }>)[family].words[own];
  const all = await Promise.all(LANGUAGES.map(language => voice(language, spoken(prompt, language, values))));
  return Math.max(...all.map(milliseconds));
}

/** The third byte of such an mp3 file begins with how many bytes a millisecond takes. */
const milliseconds = (mp3: Uint8Array) => mp3.length / (mp3[2] >> 4);
