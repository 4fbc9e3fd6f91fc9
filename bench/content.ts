// Measures what a child downloads at its first start, and what the pack builder makes again although nothing has changed.
import { readdir, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { cachePath } from '../content/cache';
import { pack } from '../content/packs';
import { LANGUAGES } from '../src/app/session';
import type { Figure } from './figure';

const VOICES = LANGUAGES.map(language => `voices-${language}`);

export async function contentFigures(): Promise<Figure[]> {
  const size = async (name: string) => (await stat(await pack(name))).size;
  const [pictures, ...voices] = await Promise.all(['pictures', ...VOICES].map(size));
  const warm = Date.now();
  for (const name of ['pictures', ...VOICES]) await pack(name);
  return [
    { name: 'First start: pictures and longest voices, MB', figure: (pictures + Math.max(...voices)) / 1e6, most: 30 },
    { name: 'Pictures and voices made again when warm', figure: await madeSince(warm), most: 0 },
  ];
}

/** Counts the files in the builder's cache that were written after a time. */
async function madeSince(time: number) {
  const files = await readdir(cachePath(''), { recursive: true, withFileTypes: true });
  const written = files.filter(file => file.isFile()).map(file => stat(join(file.parentPath, file.name)));
  return (await Promise.all(written)).filter(({ mtimeMs }) => mtimeMs > time).length;
}
