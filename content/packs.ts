// The content packs: zip files with all pictures, with the voices of each language and with the videos of each domain. Made when asked for, kept for the next time.
import { strToU8, type Zippable, zipSync } from 'fflate';
import type { PackName } from '../src/app/packs';
import { LANGUAGES } from '../src/app/session';
import { cached, cachePath, digest, dropOlder, toolVersion } from './cache';
import { drawings, pictureFiles } from './drawings';
import { languageTable } from './menus/lang';
import { videoScreens, videos, videosSource } from './videos';
import { voices, voicesSource } from './voices';

interface Recipe {
  /** All that goes into the pack: its version changes with it. */
  source(): unknown;
  /** The files by their path below the content root. */
  make(): Promise<Map<string, Uint8Array>>;
}

const recipes = new Map<string, Recipe>([
  [
    'pictures',
    {
      source: () => [toolVersion(new URL('sheets.ts', import.meta.url).href), drawings(), languageTable()],
      make: pictures,
    },
  ],
  ...LANGUAGES.map((language): [PackName, Recipe] => [
    `voices-${language}`,
    { source: () => voicesSource(language), make: () => voices(language) },
  ]),
  ...videoScreens.map((screen): [PackName, Recipe] => [
    `videos-${screen}`,
    { source: () => videosSource(screen), make: () => videos(screen) },
  ]),
]);

export const packNames = () => [...recipes.keys()];

/** The newest version of each pack, without making any. */
export const packVersions = () =>
  Object.fromEntries([...recipes].map(([name, recipe]) => [name, digest(recipe.source())]));

const making = new Map<string, Promise<string>>();

/** The path of a pack's zip file, which is made first if need be. Rejects with a line for each fault in what goes into it. */
export async function pack(name: string): Promise<string> {
  const recipe = recipes.get(name);
  if (!recipe) throw new Error(`There is no content pack "${name}"`);
  const version = digest(recipe.source());
  const path = cachePath(`packs/${name}/${version}.zip`);
  const made = making.get(path) ?? make(path, name, version, recipe).finally(() => making.delete(path));
  making.set(path, made);
  return made;
}

async function make(path: string, name: string, version: string, recipe: Recipe) {
  await cached(path, async () => zip(await recipe.make(), `packs/${name}/${version}`));
  await dropOlder(path);
  return path;
}

/** The mark comes last: where it lies, the whole pack was unpacked. It lists the other files. */
function zip(files: Map<string, Uint8Array>, mark: string): Uint8Array {
  const entries: Zippable = {};
  for (const [path, content] of files) entries[path] = [content, { level: /\.(png|mp3|mp4)$/.test(path) ? 0 : 9 }];
  entries[mark] = strToU8([...files.keys()].join('\n'));
  return zipSync(entries, { mtime: '2000-01-01' });
}

async function pictures() {
  const files = await pictureFiles();
  files.set('json/commonJson/lang.json', strToU8(JSON.stringify(languageTable())));
  return files;
}
