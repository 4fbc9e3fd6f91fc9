// The content packs: zip files with all pictures, with the voices of each language and with the videos of each domain.
// Made when asked for, kept for the next time.
import { strToU8, type Zippable, zipSync } from 'fflate';
import type { PackName } from '../src/app/packs';
import { LANGUAGES } from '../src/app/session';
import { languageTable } from '../src/menus/lang';
import { cached, cachePath, digest, dropOlder } from './cache';
import { drawings, pictureFiles } from './drawings';
import { TOOLS } from './sheets';
import { videoScreens, videos, videosSource } from './videos';
import { voices, voicesSource } from './voices';

export { checkFrames } from './drawings';

/** Hears how many of a pack's parts are made. */
export type Tell = (done: number, all: number) => void;

interface Recipe {
  /** All that goes into the pack: its version changes with it. */
  source(): unknown;
  /** The files by their path below the content root. */
  make(tell: Tell): Promise<Map<string, Uint8Array>>;
}

const recipes = new Map<string, Recipe>([
  [
    'pictures',
    {
      source: () => [TOOLS, drawings(), languageTable()],
      make: pictures,
    },
  ],
  ...LANGUAGES.map((language): [PackName, Recipe] => [
    `voices-${language}`,
    { source: () => voicesSource(language), make: tell => voices(language, tell) },
  ]),
  ...videoScreens.map((screen): [PackName, Recipe] => [
    `videos-${screen}`,
    { source: () => videosSource(screen), make: tell => videos(screen, tell) },
  ]),
]);

export const packNames = () => [...recipes.keys()];

const versions = new Map<string, string>();

/** Changes with all that goes into a pack. Reckoned once: whoever wants to know what was written since imports anew. */
function versionOf(name: string): string {
  const version = versions.get(name) ?? digest(recipes.get(name)!.source());
  versions.set(name, version);
  return version;
}

/** The newest version of each pack, without making any. */
export const packVersions = () => Object.fromEntries(packNames().map(name => [name, versionOf(name)]));

interface Work {
  file: Promise<string>;
  done: number;
  all: number;
}
const works = new Map<string, Work>();

/** Begins a pack, or finds it begun or made. */
function workOn(name: string): Work {
  const recipe = recipes.get(name);
  if (!recipe) throw new Error(`There is no content pack "${name}"`);
  const version = versionOf(name);
  const path = cachePath(`packs/${name}/${version}.zip`);
  const known = works.get(path);
  if (known) return known;
  const tell: Tell = (done, all) => Object.assign(work, { done, all });
  const make = async () => zip(await recipe.make(tell), `packs/${name}/${version}`);
  const file = cached(path, make)
    .then(() => dropOlder(path))
    .then(() => path)
    .finally(() => works.delete(path));
  // Whoever waits for the file hears of a failure; who only asks how far it is does not.
  file.catch(() => {});
  const work: Work = { file, done: 0, all: 1 };
  works.set(path, work);
  return work;
}

/** The path of a pack's zip file, which is made first if need be. Rejects with a line for each fault in what goes into it. */
export const pack = async (name: string) => workOn(name).file;

/** How far a pack is: parts made, and all. Asking begins it. */
export async function packProgress(name: string): Promise<{ done: number; all: number }> {
  const work = workOn(name);
  const ready = work.file.then(() => true);
  const soon = new Promise<false>(done => setTimeout(done, 200, false));
  return (await Promise.race([ready, soon])) ? { done: 1, all: 1 } : { done: work.done, all: work.all + 1 };
}

/** The mark comes last: where it lies, the whole pack was unpacked. It lists the other files. */
function zip(files: Map<string, Uint8Array>, mark: string): Uint8Array {
  const entries: Zippable = {};
  const paths = [...files.keys()].sort();
  for (const path of paths) entries[path] = [files.get(path)!, { level: /\.(png|mp3|mp4)$/.test(path) ? 0 : 9 }];
  entries[mark] = strToU8(paths.join('\n'));
  return zipSync(entries, { mtime: '2000-01-01' });
}

async function pictures(tell: Tell) {
  const files = await pictureFiles(tell);
  files.set('json/commonJson/lang.json', strToU8(JSON.stringify(languageTable())));
  return files;
}
