// The drawings of all families, and the files that they become in the packs.
import { strToU8 } from 'fflate';
import type { Drawing } from '../drawing/kit';
import { pictureFolders } from '../src/app/pictureFolders';
import { families } from './families';
import { cutOff } from './frames';
import { sheetsOf } from './sheets';

interface Family {
  pictures: Record<string, Drawing>;
  /** Further keys, each with the picture that it stands for: the family's own or another one's. */
  keys?: Record<string, string>;
}

type Drawn = Record<string, Record<string, Drawing>>;
let drawn: Drawn | undefined;

/** All drawings by family and key. */
export function drawings() {
  drawn ??= gather();
  return drawn;
}

/** Names belong to their family; within one, a key stands for one picture. */
function gather(): Drawn {
  const all = Object.entries<Family>(families);
  const drawer = (family: string, picture: string) =>
    [family, ...Object.keys(families)].find(name => picture in (families as Record<string, Family>)[name].pictures);
  const further = all.flatMap(([family, { keys = {} }]) =>
    Object.entries(keys).map(([key, picture]) => ({ key, picture, owner: drawer(family, picture) })),
  );
  const trouble = further
    .filter(({ owner }) => !owner)
    .map(({ key, picture }) => `Nobody draws "${picture}", which "${key}" stands for`);
  const drawn = all.map(([family, { pictures }]) => {
    const looks = new Map<string, string>();
    const known = Object.entries(pictures).map(([name, drawing]): [string, Drawing] => {
      const own = further.filter(({ picture, owner }) => picture === name && owner === family).map(({ key }) => key);
      const also = [...new Set([...(drawing.also ?? []), ...own])];
      const look = JSON.stringify([drawing.width, drawing.height, drawing.svg]);
      for (const key of [name, ...also]) {
        if ((looks.get(key) ?? look) !== look) trouble.push(`Picture "${key}" is drawn in two ways by "${family}"`);
        looks.set(key, look);
      }
      return [name, { ...drawing, also }];
    });
    return [family, Object.fromEntries(known)] as const;
  });
  if (trouble.length) throw new Error(trouble.join('\n'));
  return Object.fromEntries(drawn);
}

/** Refuses drawings that the sheets would cut off. */
export async function checkFrames() {
  const trouble = (await Promise.all(Object.values(drawings()).map(cutOff))).flat();
  if (trouble.length) throw new Error(trouble.join('\n'));
}

/** Sheets and their frame lists by their path below the content root. */
export async function pictureFiles(): Promise<Map<string, Uint8Array>> {
  await checkFrames();
  const files = new Map<string, Uint8Array>();
  for (const [family, drawn] of Object.entries(drawings())) {
    const folders = pictureFolders(family);
    for (const { name, png, atlas } of await sheetsOf(drawn)) {
      files.set(`${folders.pictures}/${name}.png`, png);
      files.set(`${folders.frames}/${name}.json`, strToU8(JSON.stringify(atlas)));
    }
  }
  return files;
}
