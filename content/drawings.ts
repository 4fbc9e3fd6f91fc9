// The drawings of all families, and the files that they become in the packs.
import { strToU8 } from 'fflate';
import { pictureFolders } from '../src/app/pictureFolders';
import { families } from './families';
import type { Drawing } from './kit';
import { sheetsOf } from './sheets';

/** Two families may share a key only for the same picture. */
export function drawings(): Record<string, Record<string, Drawing>> {
  const owners = new Map<string, [family: string, svg: string]>();
  const trouble: string[] = [];
  const all = Object.entries(families).map(([family, { pictures }]) => {
    for (const [name, drawing] of Object.entries<Drawing>(pictures)) {
      for (const key of [name, ...(drawing.also ?? [])]) {
        const look = JSON.stringify([drawing.width, drawing.height, drawing.svg]);
        const [owner, known] = owners.get(key) ?? [family, look];
        if (known !== look) trouble.push(`Picture "${key}" is drawn in two ways, by "${owner}" and "${family}"`);
        owners.set(key, [owner, known]);
      }
    }
    return [family, pictures] as const;
  });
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
