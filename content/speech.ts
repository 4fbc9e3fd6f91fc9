// Speaks texts for the voice packs: trimmed, equally loud, and in small files. Only the pack builder uses it.
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Language } from '../src/app/session';
import { runSpeaker } from './speechProgram';

/**
 * The voice of each language, and its words per minute, which make about 3.6 syllables a second. Voices are named by their
 * files: otherwise the program reads all of them to find one.
 */
const VOICES: Record<Language, [voice: string, speed: number]> = {
  English: ['gmw/en', 142],
  Hindi: ['inc/hi', 135],
  Kannada: ['dra/kn', 110],
  Gujarati: ['inc/gu', 126],
  Marathi: ['inc/mr', 130],
  Odiya: ['inc/or', 120],
  Tamil: ['dra/ta', 110],
  Telugu: ['dra/te', 113],
  Urdu: ['inc/ur', 146],
};

/** Odiya is stored at a third of the level, since the app plays it three times as loud. */
const LEVEL = { Odiya: 1 / 3 } as Partial<Record<Language, number>>;

/** Returns a text as an mp3 file. Rejects texts that would be silent or read in English. */
export async function speak(language: Language, text: string): Promise<Uint8Array> {
  const { sounds, rate, samples } = await synthesise(language, text);
  if (!sounds) throw new Error('it would be silent');
  if (sounds.includes('(en)')) throw new Error(`part of it would be read in English: ${sounds}`);
  return mp3(finish(samples, rate, LEVEL[language]), rate);
}

/** Returns a text as samples, and its sounds in phonetic letters. */
export async function synthesise(language: Language, text: string) {
  const [voice, speed] = VOICES[language];
  const { sounds, wav } = await runSpeaker('-v', `${voice}+f3`, '-s', `${speed}`, '-g', '1', '-a', '80', '--', text);
  // A header of 44 bytes, with the rate at byte 24, comes before the samples.
  const rate = Buffer.from(wav.buffer, wav.byteOffset).readUInt32LE(24);
  const samples = new Float32Array(new Int16Array(wav.slice(44).buffer)).map(sample => sample / 32768);
  return { sounds, rate, samples };
}

/** Leaves 30 ms before the words and 120 ms after them, makes all texts equally loud, and rounds off single peaks. */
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

let mp3Encoder: ReturnType<typeof createMp3Encoder> | undefined;

export async function mp3(samples: Float32Array, sampleRate: number, bitrate: 24 | 64 = 24): Promise<Uint8Array> {
  mp3Encoder ??= createMp3Encoder();
  const encoder = await mp3Encoder;
  encoder.configure({ sampleRate: sampleRate as 22050, channels: 1, bitrate });
  // Each part is copied, since the encoder reuses its memory.
  return Buffer.concat([encoder.encode([samples]).slice(), encoder.finalize().slice()]);
}
