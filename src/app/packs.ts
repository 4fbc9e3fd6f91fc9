// The content packs on the device: which ones a child needs, whether they are there, and how they come and go.
import { device } from '../device';
import type { Progress } from '../device/device';
import { isConnectionUsable } from './backend';
import type { Language } from './session';
import { settings } from './settings';

export type PackName = 'pictures' | `voices-${Language}` | `videos-${string}`;

/** What is on the phone will do when the list takes longer. */
const PATIENCE = 5000;

/** Between two questions whether a pack is made. */
const PAUSE = 500;
/** While it makes one, a busy server may leave so many questions in a row without an answer. */
const LATE = 10;

let versions: Record<string, string> = {};

/**
 * What a child needs to play, as the place whose presence shows that a pack is unpacked, and the pack's name.
 * `root` is the content root, ending in "/". Without a connection any version that is there will do: after a fetch
 * has failed, ask for the list anew.
 */
export async function packList(root: string, language: Language): Promise<[location: string, name: PackName][]> {
  versions = await newestVersions();
  const names: PackName[] = ['pictures', `voices-${language}`];
  return Promise.all(names.map(async name => [await locationOf(root, name), name] as [string, PackName]));
}

/** A pack's mark, the last of its files: its name is the pack's version, its text lists the others. */
async function locationOf(root: string, name: PackName): Promise<string> {
  const version = versions[name] ?? (await device.files.list(marks(root, name)))[0] ?? 'missing';
  return `${marks(root, name)}/${version}`;
}

/** Whether the server has a pack that the phone lacks. Who came without a connection asks again. */
export async function isOffered(root: string, name: PackName) {
  if (!Object.keys(versions).length && isConnectionUsable()) versions = await newestVersions();
  return name in versions && !(await device.files.exists(await locationOf(root, name)));
}

/** Whether a pack is there in some version: an old one is better than none. */
export const isThere = (root: string, name: PackName) => device.files.exists(marks(root, name));

/** Fetches and unpacks a pack. Rejects when it cannot be had whole; the pack then counts as missing. */
export async function fetchPack(
  root: string,
  name: PackName,
  progress?: Progress,
  abort?: AbortSignal,
  unpacking?: Progress,
) {
  const { downloads, files } = device;
  if (!versions[name]) versions = await newestVersions();
  const zip = `${root}${name}.zip`;
  try {
    const waited = await untilMade(name, progress, abort);
    // Hosts keep an address for ever. Where the list is late, the pack has one of its own each time.
    const address = `${settings.packs}${name}.zip?version=${versions[name] ?? Date.now()}`;
    await downloads.download(address, zip, waited ? undefined : progress, abort);
    const before = (await files.list(marks(root, name))).map(version => `${marks(root, name)}/${version}`);
    await downloads.unzip(zip, root, unpacking);
    const now = await locationOf(root, name);
    if (!(await files.exists(now))) throw new Error(`What came as "${name}" is another pack`);
    const wanted = new Set(await filesOf(now));
    // The old version counts until the new one is whole.
    for (const mark of before.filter(old => old !== now)) {
      const left = (await filesOf(mark)).filter(file => !wanted.has(file));
      await files.remove(mark);
      for (const file of left) await files.remove(root + file);
    }
  } finally {
    await files.remove(zip);
  }
}

/**
 * A server that makes packs when they are asked for tells how far it is; others have nothing to tell. Returns whether
 * there was something to wait for.
 */
async function untilMade(name: PackName, progress?: Progress, abort?: AbortSignal) {
  for (let waited = false, late = 0; ; waited = true) {
    try {
      const { done, all } = await ask(`${name}.json`);
      if (!(done < all)) return waited;
      progress?.(done, all);
      late = 0;
    } catch (error) {
      const isLate = error instanceof DOMException && error.name === 'TimeoutError';
      if (!isLate || ++late > LATE) return waited;
    }
    await new Promise(next => setTimeout(next, PAUSE));
    abort?.throwIfAborted();
  }
}

/** Drops the voices of languages that no child on this device speaks any more. */
export async function keepVoices(root: string, languages: readonly string[]) {
  for (const name of await device.files.list(`${root}packs`)) {
    const [kind, language] = name.split('-');
    if (kind === 'voices' && !languages.includes(language)) await dropVoices(root, name as PackName);
  }
}

/** Voices have folders of their own, which go as a whole. */
async function dropVoices(root: string, name: PackName) {
  const { files } = device;
  for (const version of await files.list(marks(root, name))) {
    const voices = await filesOf(`${marks(root, name)}/${version}`);
    await files.remove(`${marks(root, name)}/${version}`);
    for (const folder of new Set(voices.map(file => file.slice(0, file.lastIndexOf('/'))))) {
      await files.remove(root + folder);
    }
  }
}

const marks = (root: string, name: PackName) => `${root}packs/${name}`;

/** The files that a mark lists, below the content root. An empty name would stand for the root itself. */
async function filesOf(mark: string): Promise<string[]> {
  const list = await device.files.read(mark);
  return list ? (await list.text()).split('\n').filter(Boolean) : [];
}

async function newestVersions(): Promise<Record<string, string>> {
  try {
    // A server may answer anything, also null.
    return { ...(await ask('index.json')) };
  } catch (error) {
    console.warn('The list of content packs cannot be had:', error);
    return {};
  }
}

async function ask(file: string) {
  const reply = await device.network.fetch(settings.packs + file, { signal: AbortSignal.timeout(PATIENCE) });
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  return reply.json();
}
