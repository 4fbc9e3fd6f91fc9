// The drawings of all families, and the files that they become in the packs.
import { strToU8 } from 'fflate';
import { pictureFolders } from '../src/app/pictureFolders';
import { families } from './families';
import type { Drawing } from './kit';
import { sheetsOf } from './sheets';

interface Family {
  pictures: Record<string, Drawing>;
  /** Further keys, each with the picture that it stands for: the family's own or another one's. */
  keys?: Record<string, string>;
}

/** Two families may share a key only for the same picture. */
export function drawings(): Record<string, Record<string, Drawing>> {
  const further = Object.values<Family>(families).flatMap(({ keys = {} }) => Object.entries(keys));
  const owners = new Map<string, [family: string, svg: string]>();
  const trouble: string[] = [];
  const all = Object.entries<Family>(families).map(([family, { pictures }]) => {
    const known = Object.entries(pictures).map(([name, drawing]): [string, Drawing] => {
      const also = [...(drawing.also ?? []), ...further.filter(([, picture]) => picture === name).map(([key]) => key)];
      const look = JSON.stringify([drawing.width, drawing.height, drawing.svg]);
      for (const key of [name, ...also]) {
        const [owner, first] = owners.get(key) ?? [family, look];
        if (first !== look) trouble.push(`Picture "${key}" is drawn in two ways, by "${owner}" and "${family}"`);
        owners.set(key, [owner, first]);
      }
      return [name, { ...drawing, also }];
    });
    return [family, Object.fromEntries(known)] as const;
  });
  for (const [key, picture] of further) {
    if (!owners.has(picture)) trouble.push(`Nobody draws "${picture}", which "${key}" stands for`);
  }
  if (trouble.length) throw new Error(trouble.join('\n'));
  return Object.fromEntries(all);
}

/** Sheets and their frame lists by their path below the content root. */
export async function pictureFiles(): Promise<Map<string, Uint8Array>> {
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
