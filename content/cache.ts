// Stores what takes long to make, under a hash of all that it was made from. Only what has changed is made again.
import { createHash, randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { basename, dirname, extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Hears how many parts are made, and how many there are. */
export type Progress = (done: number, all: number) => void;

const FOLDER = fileURLToPath(new URL('../.cache/content/', import.meta.url));

export const digest = (...input: unknown[]) =>
  createHash('sha256').update(JSON.stringify(input)).digest('hex').slice(0, 24);

/** Returns the source of a module without its comment lines: after a change of comments alone nothing is made again. */
const codeOf = (path: string) => readFileSync(path, 'utf8').replace(/^\s*(\/\/|\/?\*).*\n/gm, '');

/**
 * Returns a hash of a module's source, given by its address. What the module makes is stored under it, and made again when the
 * module changes.
 */
export const toolVersion = (module: string) => digest(codeOf(fileURLToPath(module)));

/** Returns a hash of all files in a folder, given by its address. */
export function folderVersion(folder: string) {
  const path = fileURLToPath(folder);
  const files = readdirSync(path, { recursive: true, withFileTypes: true }).filter(file => file.isFile());
  return digest(files.map(({ parentPath, name }) => [name, codeOf(join(parentPath, name))]));
}

/** Returns the path of what is made from this input. In the name, as "voices/$.mp3", the "$" becomes a hash of the input. */
export const cachePath = (name: string, ...input: unknown[]) => FOLDER + name.replace('$', digest(...input));

/** Writes a file so that nobody ever reads a part of it. */
export async function writeWhole(path: string, content: Uint8Array) {
  await mkdir(dirname(path), { recursive: true });
  const part = `${path}.${randomUUID()}`;
  try {
    await writeFile(part, content);
    await rename(part, path);
  } catch (error) {
    await rm(part, { force: true });
    throw error;
  }
}

/**
 * Returns whether an error means that the disk is full, so that everything else will fail, too. Errors that come from a page
 * only have a text.
 */
export const isDiskFull = (error: unknown) => String(error).includes('ENOSPC');

const making = new Map<string, Promise<Uint8Array>>();

/** Returns the content of a file, and makes it if it is missing: once, even if several ask at the same time. */
export function cached(path: string, make: () => Uint8Array | Promise<Uint8Array>): Promise<Uint8Array> {
  const known = making.get(path);
  if (known) return known;
  const work = readFile(path)
    .catch(async () => {
      const made = await make();
      await writeWhole(path, made);
      return made;
    })
    .finally(() => making.delete(path));
  making.set(path, work);
  return work;
}

/** Removes older versions of a file: others in its folder with the same ending. */
export async function dropOlder(path: string) {
  const files = await readdir(dirname(path));
  const old = files.filter(file => file !== basename(path) && extname(file) === extname(path));
  await Promise.all(old.map(file => rm(join(dirname(path), file), { force: true })));
}
