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
  /** Whether all its files have come; nothing before they are asked for. */
  isWhole?: Promise<boolean>;
}

/** Bytes of shown pictures that stay in memory when another screen opens. */
const KEPT = 60e6;

const known = new Map<FamilyName, Family>();
/** Those with pictures in memory; the one shown last stands at the end. */
const shown = new Set<Sheet>();
let owner: Phaser.Game | undefined;

/**
 * Lets the game show the pictures of a family. To be called before a screen is laid out. What is missing is left out, and the
 * next screen asks for it again.
 */
export async function loadPictures(game: Phaser.Game, name: FamilyName, progress: OnFile = () => {}): Promise<void> {
  if (game !== owner) {
    makeRoom(0);
    known.clear();
    owner = game;
  }
  makeRoom();
  const family: Family = known.get(name) ?? { sheets: new Map() };
  known.set(name, family);
  family.isWhole ??= load(game, name, family, progress);
  if (!(await family.isWhole)) family.isWhole = undefined;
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

/** Reads the files that have not come yet. Resolves to whether all are there now. */
async function load(game: Phaser.Game, name: FamilyName, { sheets }: Family, progress: OnFile): Promise<boolean> {
  const folders = pictureFolders(name);
  const there = new Set(Array.from(sheets.values(), ({ texture }) => texture));
  const loadSheet = async (file: string) => {
    const texture = `${name}/${file}`;
    if (there.has(texture)) return true;
    try {
      const [pixels, list] = await Promise.all([
        read(`${folders.pictures}/${file}`),
        read(`${folders.frames}/${file.replace('.png', '.json')}`),
      ]);
      const atlas: Atlas = JSON.parse(await list.text());
      if (game !== owner) return false;
      if (game.textures.exists(texture)) game.textures.remove(texture);
      const sheet = new Sheet(game.textures, texture, pixels, atlas);
      for (const { filename } of atlas.frames) sheets.set(filename, sheet);
      return true;
    } catch (error) {
      console.warn(`The pictures "${texture}" cannot be had:`, error);
      return false;
    }
  };
  const files = await device.files.list(session.baseUrl + folders.pictures);
  const pictures = files.filter(file => file.endsWith('.png'));
  let done = 0;
  const come = pictures.map(async file => {
    const hasCome = await loadSheet(file);
    progress(++done, pictures.length);
    return hasCome;
  });
  return pictures.length > 0 && (await Promise.all(come)).every(Boolean);
}

async function read(path: string): Promise<Blob> {
  const file = await device.files.read(session.baseUrl + path);
  if (!file) throw new Error(`"${path}" is missing`);
  return file;
}
