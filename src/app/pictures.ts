// The drawn pictures that the game can show, by family and key. Those shown longest ago make room in its memory.
import type * as Phaser from 'phaser';
import type { families } from '../../content/families';
import { device } from '../device';
import { pictureFolders } from './pictureFolders';
import { session } from './session';
import { type Atlas, Sheet } from './sheet';

export type FamilyName = keyof typeof families;

/** Where a picture lies in the game's textures, and how many of its pixels make one of the world. */
export interface Found {
  texture: string;
  frame: string;
  density: number;
}

/** Files done and in all. */
type OnFile = (done: number, all: number) => void;

interface Family {
  /** The sheet on which each picture lies. */
  sheets: Map<string, Sheet>;
  ready: Promise<void>;
}

/** Bytes of shown pictures that stay in memory when another screen opens. */
const KEPT = 60e6;

const known = new Map<FamilyName, Family>();
/** Those with pictures in memory; the one shown last stands at the end. */
const shown = new Set<Sheet>();
let owner: Phaser.Game | undefined;

/** Lets the game show the pictures of a family. What is missing is left out. To be called before a screen is laid out. */
export async function loadPictures(game: Phaser.Game, name: FamilyName, progress: OnFile = () => {}): Promise<void> {
  if (game !== owner) {
    makeRoom(0);
    known.clear();
    owner = game;
  }
  makeRoom();
  const family = known.get(name) ?? load(game, name, progress);
  known.set(name, family);
  await family.ready;
  // Its pack may come later.
  if (family.sheets.size === 0 && known.get(name) === family) known.delete(name);
}

/** Between two screens: what the next one shows comes anew. */
export function makeRoom(kept = KEPT) {
  let bytes = 0;
  for (const sheet of [...shown].reverse()) {
    bytes += sheet.bytes;
    if (bytes <= kept) continue;
    sheet.drop();
    shown.delete(sheet);
  }
}

/** A family's picture by its key, or the shared one, to be shown now; nothing while its pack is missing. */
export function textureOf(family: FamilyName, key: string): Found | undefined {
  const sheet = known.get(family)?.sheets.get(key) ?? known.get('shared')?.sheets.get(key);
  if (!sheet) return;
  sheet.show();
  shown.delete(sheet);
  shown.add(sheet);
  return { texture: sheet.texture, frame: key, density: sheet.density };
}

function load(game: Phaser.Game, name: FamilyName, progress: OnFile): Family {
  const sheets = new Map<string, Sheet>();
  const folders = pictureFolders(name);
  const loadSheet = async (file: string) => {
    const texture = `${name}/${file}`;
    try {
      const [pixels, list] = await Promise.all([
        read(`${folders.pictures}/${file}`),
        read(`${folders.frames}/${file.replace('.png', '.json')}`),
      ]);
      const atlas: Atlas = JSON.parse(await list.text());
      if (game !== owner) return;
      if (game.textures.exists(texture)) game.textures.remove(texture);
      const sheet = new Sheet(game.textures, texture, pixels, atlas);
      for (const { filename } of atlas.frames) sheets.set(filename, sheet);
    } catch (error) {
      console.warn(`The pictures "${texture}" cannot be had:`, error);
    }
  };
  const ready = device.files.list(session.baseUrl + folders.pictures).then(async files => {
    const pictures = files.filter(file => file.endsWith('.png'));
    let done = 0;
    await Promise.all(pictures.map(file => loadSheet(file).then(() => progress(++done, pictures.length))));
  });
  return { sheets, ready };
}

async function read(path: string): Promise<Blob> {
  const file = await device.files.read(session.baseUrl + path);
  if (!file) throw new Error(`"${path}" is missing`);
  return file;
}
