// The short sounds of the games, made from tones and soft noise. A right answer rings upwards; a wrong one is low and gentle.
import { cached, cachePath, toolVersion } from './cache';
import { mp3 } from './speech';

const RATE = 22050;

/** All sounds are made again when this file changes. */
const TOOL = toolVersion(import.meta.url);

/** A part of a sound. Times are milliseconds. */
interface Tone {
  at?: number;
  for: number;
  /** Pitch in hertz; with `to` it glides. Noise passes a filter at that pitch. */
  pitch: number;
  to?: number;
  level?: number;
  kind?: 'bell' | 'soft' | 'noise';
}

/** Returns the notes of a chord or a tune, with `step` milliseconds between them. */
const tune = (pitches: number[], step: number, tone: Omit<Tone, 'pitch'>): Tone[] =>
  pitches.map((pitch, i) => ({ ...tone, pitch, at: (tone.at ?? 0) + i * step }));

const [C5, E5, G5, C6, E6, G6] = [523, 659, 784, 1047, 1319, 1568];

const SOUNDS: Record<string, Tone[]> = {
  ClickSound: [{ for: 70, pitch: 900, to: 620, kind: 'soft', level: 0.5 }],
  tapSound: [{ for: 60, pitch: 700, to: 760, kind: 'soft', level: 0.45 }],
  snapSound: [
    { for: 25, pitch: 2400, kind: 'noise', level: 0.4 },
    { for: 80, pitch: 420, to: 300, kind: 'soft', level: 0.5 },
  ],
  celebration: [
    ...tune([C5, E5, G5, C6], 90, { for: 500, level: 0.3 }),
    ...tune([E6, G6], 0, { at: 360, for: 900, level: 0.16 }),
  ],
  WrongCelebrationSound: tune([330, 277], 170, { for: 260, kind: 'soft', level: 0.35 }),
  coinFall: tune([2093, 2637, 2349], 70, { for: 260, level: 0.2 }),
  cashOut: [
    ...tune([2093, 2637, 2093, 2637, 3136], 60, { for: 220, level: 0.16 }),
    { at: 320, for: 500, pitch: C6, level: 0.25 },
  ],
  eggCrack: [0, 45, 110].map(at => ({ at, for: 40, pitch: 1900 - at * 5, kind: 'noise' as const, level: 0.6 })),
  waterSplash: [
    { for: 700, pitch: 900, to: 350, kind: 'noise', level: 0.5 },
    ...tune([420, 560, 480], 130, { at: 120, for: 110, kind: 'soft', level: 0.2 }).map(drop => ({
      ...drop,
      to: drop.pitch * 1.6,
    })),
  ],
  spin: tune([440, 494, 554, 622, 698, 784, 880], 80, { for: 120, kind: 'soft', level: 0.25 }),
  /** One shake of a small motor. A drive repeats it. */
  autoSound: [0, 70, 140, 210, 280, 350].map(at => ({
    at,
    for: 65,
    pitch: 210,
    to: 130,
    kind: 'soft' as const,
    level: 0.35,
  })),
  PuffSound: [
    { for: 90, pitch: 500, to: 1100, kind: 'soft', level: 0.4 },
    { for: 60, pitch: 1600, kind: 'noise', level: 0.25 },
  ],
  clocktick: [
    { for: 30, pitch: 2100, kind: 'noise', level: 0.3 },
    { at: 500, for: 30, pitch: 1500, kind: 'noise', level: 0.3 },
  ],
  chime: tune([E5, C5, G5, C6], 220, { for: 900, level: 0.25 }),
  birdChirp: [0, 120, 320, 440].map(at => ({ at, for: 90, pitch: 2300, to: 3100, kind: 'soft' as const, level: 0.3 })),
  /** A hungry hum. */
  rabbitHum: [
    { for: 200, pitch: 340, to: 290, kind: 'soft', level: 0.4 },
    { at: 260, for: 320, pitch: 310, to: 430, kind: 'soft', level: 0.4 },
  ],
  /** The horn of a ship or a train: two notes, short and long. */
  hoot: [330, 415].flatMap(pitch => [
    { for: 160, pitch, kind: 'soft' as const, level: 0.3 },
    { at: 230, for: 520, pitch, kind: 'soft' as const, level: 0.3 },
  ]),
  /** Repeated while the menus load. */
  loading: tune([C5, G5, E5, G5, C6, G5, E5, G5], 250, { for: 600, level: 0.1 }),
};

export const soundFiles = Object.keys(SOUNDS);

/** Returns a sound as an mp3 file. */
export async function sound(name: string): Promise<Uint8Array> {
  const parts = SOUNDS[name];
  if (!parts) throw new Error(`There is no sound "${name}"`);
  return cached(cachePath('sounds/$.mp3', TOOL, parts), () => mp3(render(parts), RATE, 64));
}

function render(parts: readonly Tone[]): Float32Array {
  const end = Math.max(...parts.map(({ at = 0, for: length }) => at + length));
  const samples = new Float32Array(Math.ceil((end / 1000) * RATE));
  for (const { at = 0, for: length, pitch, to = pitch, level = 0.4, kind = 'bell' } of parts) {
    const start = Math.floor((at / 1000) * RATE);
    const count = Math.floor((length / 1000) * RATE);
    const wave = WAVES[kind]();
    for (let i = 0; i < count; i++) {
      const done = i / count;
      // Fades in within 4 ms and dies away like something struck.
      const loud = level * Math.min(1, i / (0.004 * RATE)) * (1 - done) ** 2;
      samples[start + i] += loud * wave((2 * Math.PI * (pitch + (to - pitch) * done)) / RATE);
    }
  }
  return samples;
}

/**
 * The waveforms. Each returns a function that is called for every sample with the angle of one step, and returns a value from
 * -1 to 1.
 */
const WAVES = {
  bell() {
    let turn = 0;
    return (step: number) => {
      turn += step;
      return 0.7 * Math.sin(turn) + 0.2 * Math.sin(2 * turn) + 0.1 * Math.sin(4.2 * turn);
    };
  },
  soft() {
    let turn = 0;
    return (step: number) => {
      turn += step;
      return 0.9 * Math.sin(turn) + 0.1 * Math.sin(3 * turn);
    };
  },
  /** Noise through a filter that lets one pitch pass best; the same noise every time. */
  noise() {
    let [seed, low, band] = [1, 0, 0];
    return (step: number) => {
      seed = (seed * 48271) % 2147483647;
      low += step * band;
      band += step * ((2 * seed) / 2147483647 - 1 - low - 0.5 * band);
      return band;
    };
  },
};
