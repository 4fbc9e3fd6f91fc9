// Speaks a text as the packs need it: clear, trimmed, level, small. A tool of the pack builder, never shipped.
import { readFile } from 'node:fs/promises';
import espeak from 'espeak-ng';
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Language } from '../src/app/session';

/** Voice and words a minute: about 3.6 syllables a second in every language. */
const VOICES: Record<Language, [voice: string, speed: number]> = {
  English: ['en', 142],
  Hindi: ['hi', 135],
  Kannada: ['kn', 110],
  Gujarati: ['gu', 126],
  Marathi: ['mr', 130],
  Odiya: ['or', 120],
  Tamil: ['ta', 110],
  Telugu: ['te', 113],
  Urdu: ['ur', 146],
};

/** What the speaker misreads, respelled for the ear. */
const RESPELLED: Partial<Record<Language, [RegExp, string][]>> = {
  Odiya: [
    [/ଡ଼(?=[ା-ୌ])/g, 'ଡ'],
    [/ଢ଼(?=[ା-ୌ])/g, 'ଢ'],
    [/୍ୟା/g, 'ିଆ'],
  ],
  Telugu: [[/ం(?=[పఫబభమ]|$|[\s.,?!])/gu, 'మ్']],
  Urdu: [
    [/صفر/g, 'سِفَر'],
    [/حصہ/g, 'حِسّا'],
    [/ص/g, 'س'],
    [/ظ/g, 'ز'],
  ],
};

/** Players raise Odiya threefold. */
const LEVEL = { Odiya: 1 / 3 } as Partial<Record<Language, number>>;

let program: Promise<WebAssembly.Module> | undefined;
const compiled = async () =>
  WebAssembly.compile(await readFile(new URL('../node_modules/espeak-ng/dist/espeak-ng.wasm', import.meta.url)));

/** The text as an mp3 file. Rejects what would be silent or read in English. */
export async function speak(language: Language, text: string): Promise<Uint8Array> {
  const spelled = (RESPELLED[language] ?? []).reduce((t, [from, to]) => t.replace(from, to), text.normalize('NFC'));
  const { sounds, rate, samples } = await synthesise(language, spelled);
  if (!sounds) throw new Error('it would be silent');
  if (sounds.includes('(en)')) throw new Error(`part of it would be read in English: ${sounds}`);
  return mp3(finish(samples, rate, LEVEL[language]), rate);
}

async function synthesise(language: Language, text: string) {
  const [voice, speed] = VOICES[language];
  const sounds: string[] = [];
  program ??= compiled();
  const module = await program;
  const run = await espeak({
    arguments: ['-w', 'o.wav', '-v', `${voice}+f3`, '-s', `${speed}`, '-g', '1', '-a', '80', '--ipa', '--', text],
    print: line => sounds.push(line),
    printErr: () => {},
    instantiateWasm(imports, done) {
      void WebAssembly.instantiate(module, imports).then(instance => done(instance, module));
      return {};
    },
  });
  const wav = run.FS.readFile('o.wav');
  const view = new DataView(wav.buffer, wav.byteOffset, wav.length);
  const samples = Float32Array.from(
    { length: (wav.length - 44) >> 1 },
    (_, i) => view.getInt16(44 + 2 * i, true) / 32768,
  );
  return { sounds: sounds.join(' ').trim(), rate: view.getUint32(24, true), samples };
}

/** Leaves 30 ms before and 120 ms after the words, brings all to one loudness and rounds off lone peaks. */
function finish(samples: Float32Array, rate: number, share = 1) {
  const step = Math.floor(rate / 100);
  const loudness = Array.from({ length: Math.floor(samples.length / step) }, (_, i) =>
    Math.sqrt(samples.subarray(i * step, (i + 1) * step).reduce((sum, v) => sum + v * v, 0) / step),
  );
  const heard = loudness.filter(v => v > 0.004);
  const gain = 0.16 / Math.sqrt(heard.reduce((sum, v) => sum + v * v, 0) / heard.length);
  const first = Math.max(0, loudness.findIndex(v => v > 0.002) - 3);
  const last = loudness.findLastIndex(v => v > 0.002) + 13;
  const round = (v: number) => {
    const size = Math.abs(v);
    return size < 0.6 ? v : Math.sign(v) * (0.6 + 0.28 * Math.tanh((size - 0.6) / 0.28));
  };
  return samples.slice(first * step, last * step).map(v => round(v * gain) * share);
}

export async function mp3(samples: Float32Array, sampleRate: number, bitrate: 24 | 64 = 24): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: sampleRate as 22050, channels: 1, bitrate });
  // The encoder reuses its memory: each part is copied out.
  return Buffer.concat([encoder.encode([samples]).slice(), encoder.finalize().slice()]);
}
