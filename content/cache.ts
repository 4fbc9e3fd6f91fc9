// Keeps what took long to make, by all that it was made from: only what changed is made again.
import { createHash, randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { basename, dirname, extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const FOLDER = fileURLToPath(new URL('../.cache/content/', import.meta.url));

export const digest = (...input: unknown[]) =>
  createHash('sha256').update(JSON.stringify(input)).digest('hex').slice(0, 24);

/** Changes with the text of a module, given by its address: what a changed tool made is made anew. */
export const toolVersion = (module: string) => digest(readFileSync(fileURLToPath(module), 'utf8'));

/** Changes with any file of a folder, given by its address. */
export function folderVersion(folder: string) {
  const path = fileURLToPath(folder);
  const files = readdirSync(path, { recursive: true, withFileTypes: true }).filter(file => file.isFile());
  return digest(files.map(({ parentPath, name }) => [name, readFileSync(join(parentPath, name), 'utf8')]));
}

/** The file for this input; `name` is the kind of thing and its ending, as "voices/$.mp3". */
export const cachePath = (name: string, ...input: unknown[]) => FOLDER + name.replace('$', digest(...input));

/** Writes a file whole: who reads or writes it at the same time never sees a part of it. */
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

/** On a full disk whatever else is to be made fails, too. An error that came through a page has only its text left. */
export const isDiskFull = (error: unknown) => String(error).includes('ENOSPC');

const making = new Map<string, Promise<Uint8Array>>();

/** What several want at the same time is made once. */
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

/** Removes what earlier input has left in the folder of this file. */
export async function dropOlder(path: string) {
  const files = await readdir(dirname(path));
  const old = files.filter(file => file !== basename(path) && extname(file) === extname(path));
  await Promise.all(old.map(file => rm(join(dirname(path), file), { force: true })));
}
