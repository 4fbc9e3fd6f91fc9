// The drawn pictures in the game. A family's sheets are loaded when a screen needs them; those used longest ago make room.
import type * as Phaser from 'phaser';
import type { families } from '../../content/families';
import { device } from '../device';
import { pictureFolders } from './pictureFolders';
import { session } from './session';

export type FamilyName = keyof typeof families;

/** Where a picture lies in the game's textures, and how many of its pixels make one of the world. */
export interface Found {
  texture: string;
  frame: string;
  density: number;
}

/** A sheet's frame list. */
interface Atlas {
  frames: { filename: string }[];
  meta: { scale: string };
}

/** Files done and in all. */
type OnFile = (done: number, all: number) => void;

interface Family {
  pictures: Map<string, Found>;
  ready: Promise<void>;
}

/** Families in memory besides the shared one; a game needs one or two. */
const KEPT = 5;

/** The one used last stands at the end. */
const inUse = new Map<FamilyName, Family>();
let owner: Phaser.Game | undefined;

/** Puts the pictures of a family into the game. What is missing or damaged is left out, but counts for the progress. */
export async function loadPictures(game: Phaser.Game, name: FamilyName, progress: OnFile = () => {}): Promise<void> {
  if (game !== owner) inUse.clear();
  owner = game;
  const family = inUse.get(name) ?? load(game, name, progress);
  inUse.delete(name);
  inUse.set(name, family);
  const others = [...inUse.keys()].filter(other => other !== 'shared');
  for (const old of others.slice(0, -KEPT)) unloadPictures(old);
  await family.ready;
  // Its pack may come later.
  if (family.pictures.size === 0 && inUse.get(name) === family) inUse.delete(name);
}

export function unloadPictures(name: FamilyName) {
  const textures = new Set([...(inUse.get(name)?.pictures.values() ?? [])].map(({ texture }) => texture));
  for (const texture of textures) owner?.textures.remove(texture);
  inUse.delete(name);
}

/** A family's picture by its key, or the shared one; nothing while its pack is missing. */
export const textureOf = (family: FamilyName, key: string): Found | undefined =>
  inUse.get(family)?.pictures.get(key) ?? inUse.get('shared')?.pictures.get(key);

function load(game: Phaser.Game, name: FamilyName, progress: OnFile): Family {
  const pictures = new Map<string, Found>();
  const folders = pictureFolders(name);
  const loadSheet = async (file: string) => {
    const texture = `${name}/${file}`;
    try {
      const [image, atlas] = await Promise.all([
        imageAt(`${folders.pictures}/${file}`),
        atlasAt(`${folders.frames}/${file.replace('.png', '.json')}`),
      ]);
      if (game !== owner) return;
      if (game.textures.exists(texture)) game.textures.remove(texture);
      game.textures.addAtlas(texture, image, atlas);
      const density = Number(atlas.meta.scale);
      for (const { filename } of atlas.frames) pictures.set(filename, { texture, frame: filename, density });
    } catch (error) {
      console.warn(`The pictures "${texture}" cannot be shown:`, error);
    }
  };
  const ready = device.files.list(session.baseUrl + folders.pictures).then(async files => {
    const sheets = files.filter(file => file.endsWith('.png'));
    let done = 0;
    await Promise.all(sheets.map(sheet => loadSheet(sheet).then(() => progress(++done, sheets.length))));
  });
  return { pictures, ready };
}

async function imageAt(path: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = (await device.files.address(session.baseUrl + path)) ?? '';
  await image.decode();
  return image;
}

async function atlasAt(path: string): Promise<Atlas> {
  const file = await device.files.read(session.baseUrl + path);
  if (!file) throw new Error(`"${path}" is missing`);
  return JSON.parse(await file.text());
}
