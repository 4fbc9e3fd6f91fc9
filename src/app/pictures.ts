// The pictures that the game can show, by family and key. When memory is needed, those shown longest ago are dropped.
import type * as Phaser from 'phaser';
import { device } from '../device';
import { pictureFolders } from './pictureFolders';
import { session } from './session';
import { type Atlas, Sheet } from './sheet';

/** The pictures and words of each family. `content/families.ts` names them, so nothing here has to know the games. */
// biome-ignore lint/suspicious/noEmptyInterface: it is filled there
export interface Families {}
export type FamilyName = keyof Families;

/** A picture among the game's textures. `density` is the number of its pixels for a pixel of the world. */
export interface FoundPicture {
  texture: string;
  frame: string;
  density: number;
}

/** Hears how many files are read, and how many there are. */
type OnFile = (done: number, all: number) => void;

interface Family {
  /** The sheet on which each picture lies. */
  sheets: Map<string, Sheet>;
  /** Whether all its files could be read. Undefined until somebody asks for them. */
  isWhole?: Promise<boolean>;
}

/** Bytes of shown pictures that stay in memory when another screen opens. */
const KEPT = 60e6;

const known = new Map<FamilyName, Family>();
/** Sheets that are decoded in memory. The one shown last stands at the end. */
const shown = new Set<Sheet>();
let owner: Phaser.Game | undefined;

/**
 * Reads the pictures of a family, so that the game can show them. Call this before a screen is laid out. Files that cannot be
 * read are left out; the next call tries them again.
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

/**
 * Drops the pictures shown longest ago until only `kept` bytes are left. Call this between two screens: what is shown again is
 * decoded again.
 */
export function makeRoom(kept = KEPT) {
  let bytes = 0;
  for (const sheet of [...shown].reverse()) {
    bytes += sheet.bytes;
    if (bytes <= kept) continue;
    sheet.drop();
    shown.delete(sheet);
  }
}

/** Returns a family's picture by its key, or the shared one, and decodes it. Returns nothing while the pack is missing. */
export function textureOf(family: FamilyName, key: string): FoundPicture | undefined {
  const sheet = known.get(family)?.sheets.get(key) ?? known.get('shared')?.sheets.get(key);
  if (!sheet) return;
  sheet.show();
  shown.delete(sheet);
  shown.add(sheet);
  return { texture: sheet.texture, frame: key, density: sheet.density };
}

/** The ending of a picture's file. Older packs have PNG files. */
const PICTURE = /\.(webp|png)$/;

/** Reads the files that are still missing. Resolves to whether all are there now. */
async function load(game: Phaser.Game, name: FamilyName, { sheets }: Family, progress: OnFile): Promise<boolean> {
  const folders = pictureFolders(name);
  const there = new Set(Array.from(sheets.values(), ({ texture }) => texture));
  const loadSheet = async (file: string) => {
    const texture = `${name}/${file}`;
    if (there.has(texture)) return true;
    try {
      const [pixels, list] = await Promise.all([
        read(`${folders.pictures}/${file}`),
        read(`${folders.frames}/${file.replace(PICTURE, '.json')}`),
      ]);
      const atlas: Atlas = JSON.parse(await list.text());
      if (game !== owner) return false;
      if (game.textures.exists(texture)) game.textures.remove(texture);
      const sheet = new Sheet(game.textures, texture, pixels, atlas);
      for (const { filename } of atlas.frames) sheets.set(filename, sheet);
      return true;
    } catch (error) {
      console.warn(`The pictures "${texture}" cannot be read:`, error);
      return false;
    }
  };
  const files = await device.files.list(session.baseUrl + folders.pictures);
  const pictures = files.filter(file => PICTURE.test(file));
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
