// The content packs: zip files with all pictures, with the voices of a language, or with the videos of a domain. A pack is made
// when somebody asks for it, and then stored.
import { strToU8, type Zippable, zipSync } from 'fflate';
import type { PackName } from '../src/app/packs';
import { LANGUAGES } from '../src/app/session';
import { languageTable } from '../src/menus/lang';
import { cached, cachePath, digest, dropOlder, type Progress } from './cache';
import { drawings, pictureFiles } from './drawings';
import { RENDERER } from './sheets';
import { videoScreens, videos, videosSource } from './videos';
import { voices, voicesSource } from './voices';

export { checkFrames } from './drawings';

interface Recipe {
  /** All that the pack is made from. Its version is a hash of this. */
  source(): unknown;
  /** Makes the files, by their path below the content root. */
  make(progress: Progress): Promise<Map<string, Uint8Array>>;
}

const recipes = new Map<string, Recipe>([
  [
    'pictures',
    {
      source: () => [RENDERER, drawings(), languageTable()],
      make: pictures,
    },
  ],
  ...LANGUAGES.map((language): [PackName, Recipe] => [
    `voices-${language}`,
    { source: () => voicesSource(language), make: progress => voices(language, progress) },
  ]),
  ...videoScreens.map((screen): [PackName, Recipe] => [
    `videos-${screen}`,
    { source: () => videosSource(screen), make: progress => videos(screen, progress) },
  ]),
]);

export const packNames = () => [...recipes.keys()];

const versions = new Map<string, string>();

/** Returns the version of a pack. It is computed only once: to see later changes, import this module again. */
function versionOf(name: string): string {
  const version = versions.get(name) ?? digest(recipes.get(name)!.source());
  versions.set(name, version);
  return version;
}

/** Returns the newest version of each pack, without making any. */
export const packVersions = () => Object.fromEntries(packNames().map(name => [name, versionOf(name)]));

interface Work {
  file: Promise<string>;
  done: number;
  all: number;
}
const works = new Map<string, Work>();

/** Starts to make a pack, unless it is made or being made already. */
function workOn(name: string): Work {
  const recipe = recipes.get(name);
  if (!recipe) throw new Error(`There is no content pack "${name}"`);
  const version = versionOf(name);
  const path = cachePath(`packs/${name}/${version}.zip`);
  const known = works.get(path);
  if (known) return known;
  const progress: Progress = (done, all) => Object.assign(work, { done, all });
  const make = async () => zip(await recipe.make(progress), `packs/${name}/${version}`);
  const file = cached(path, make)
    .then(() => dropOlder(path))
    .then(() => path)
    .finally(() => works.delete(path));
  // Only those who wait for the file get the error, not those who ask how far it is.
  file.catch(() => {});
  const work: Work = { file, done: 0, all: 1 };
  works.set(path, work);
  return work;
}

/** Makes a pack if necessary, and returns the path of its zip file. Rejects with a line for each fault in its content. */
export const pack = async (name: string) => workOn(name).file;

/** Starts to make a pack if necessary, and returns how many of its parts are made. */
export async function packProgress(name: string): Promise<{ done: number; all: number }> {
  const work = workOn(name);
  const ready = work.file.then(() => true);
  const soon = new Promise<false>(done => setTimeout(done, 200, false));
  return (await Promise.race([ready, soon])) ? { done: 1, all: 1 } : { done: work.done, all: work.all + 1 };
}

/**
 * Zips files together with a mark, which lists them. The mark is the last file: where it is, the whole pack has been unpacked.
 */
function zip(files: Map<string, Uint8Array>, mark: string): Uint8Array {
  const entries: Zippable = {};
  const paths = [...files.keys()].sort();
  for (const path of paths) entries[path] = [files.get(path)!, { level: /\.(webp|mp3|mp4)$/.test(path) ? 0 : 9 }];
  entries[mark] = strToU8(paths.join('\n'));
  return zipSync(entries, { mtime: '2000-01-01' });
}

async function pictures(progress: Progress) {
  const files = await pictureFiles(progress);
  const texts = languageTable();
  files.set('json/commonJson/lang.json', strToU8(JSON.stringify(texts)));
  // Programs made elsewhere read the same texts here, and ask for "mt" where they want English.
  files.set('assets/exitAssets/lang.json', strToU8(JSON.stringify({ ...texts, mt: texts.en })));
  return files;
}
