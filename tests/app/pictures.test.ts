// Pictures reach the game from the content pack, and never fill its memory.
import * as Phaser from 'phaser';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchPack } from '../../src/app/packs';
import { type FamilyName, loadPictures, textureOf } from '../../src/app/pictures';
import { session } from '../../src/app/session';
import { picturesHere } from '../../src/app/sheet';
import { Surface } from '../../src/widgets/stage/surface';
import { steerDevice } from '../device/steered';

let phone: ReturnType<typeof steerDevice>;
let game: Phaser.Game;

beforeEach(async () => {
  phone = steerDevice();
  session.baseUrl = `test-${crypto.randomUUID()}/www/`;
  game = new Phaser.Game({ type: Phaser.CANVAS, width: 96, height: 54, banner: false, audio: { noAudio: true } });
  await new Promise(ready => game.events.once('ready', ready));
});
afterEach(() => game.destroy(true));

test('pictures of the pack are found by their keys, twice as dense as the world', async () => {
  await loadPictures(game, 'shared');
  expect(textureOf('shared', 'tick')).toBeUndefined();
  await fetchPack(session.baseUrl, 'pictures');
  await loadPictures(game, 'shared');
  const { texture, frame, density } = textureOf('shared', 'tick')!;
  expect(density).toBe(2);
  expect(game.textures.getFrame(texture, frame)).toMatchObject({ name: 'tick', width: 184, height: 184 });
  expect(textureOf('shared', 'starAnim1/3')?.texture).toBe(textureOf('shared', 'star-won')?.texture);
  expect(textureOf('shared', 'mango')).toBeUndefined();

  const surface = new Surface(game.scene.add('screen', {}, true)!);
  for (const key of ['jungle-life', 'pasture-life'] as const) {
    const { displayWidth, displayHeight } = surface.picture(key, 0, 0, 50);
    expect(Math.max(displayWidth, displayHeight), key).toBeCloseTo(50);
  }
});

/** Gives a family a picture that takes 36 MB, on a sheet of its own. */
const give = async (family: string, key = family, sheet = 'sheet1') => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 3000 });
  canvas.getContext('2d')!.fillRect(0, 0, 10, 10);
  const picture = await new Promise<Blob | null>(done => canvas.toBlob(done));
  const frames = [{ filename: key, frame: { x: 0, y: 0, w: 10, h: 10 } }];
  const { files } = phone.device;
  await files.write(`${session.baseUrl}assets/gradeAssets/${family}/${sheet}.webp`, picture!);
  await files.write(
    `${session.baseUrl}json/gradeJson/${family}/${sheet}.json`,
    JSON.stringify({ frames, meta: { size: { w: 3000, h: 3000 }, scale: '2' } }),
  );
};

const pixelsOf = (family: string) => {
  const { texture } = textureOf(family as FamilyName, family)!;
  return game.textures.get(texture).source[0].image as unknown;
};

/** Opens a screen with a family's picture. */
const show = async (family: string) => {
  await loadPictures(game, family as FamilyName);
  textureOf(family as FamilyName, family);
  await picturesHere();
};

const inMemory = () =>
  Object.values(game.textures.list as Record<string, Phaser.Textures.Texture>).filter(
    ({ source }) => (source[0].image as unknown) instanceof ImageBitmap,
  ).length;

test('only what is shown is in memory, and never more than a few screens', async () => {
  const families = Array.from({ length: 8 }, (_, i) => `family${i}`);
  for (const family of families) await give(family);
  for (const family of families) await loadPictures(game, family as FamilyName);
  expect(inMemory()).toBe(0);
  for (const family of families) {
    await show(family);
    expect(pixelsOf(family)).toBeInstanceOf(ImageBitmap);
    expect(inMemory()).toBeLessThanOrEqual(3);
  }
  // The first picture was dropped, and is decoded again.
  await show('family0');
  expect(pixelsOf('family0')).toBeInstanceOf(ImageBitmap);
});

test('the last screen stays in sight until all pictures of the new one are there', async () => {
  await give('counting');
  await loadPictures(game, 'counting');
  const scene = game.scene.add('screen', {}, true)!;
  new Surface<never>(scene, 'counting' as never).ground('counting' as never);
  expect(scene.scene.isVisible()).toBe(false);
  await picturesHere();
  await null;
  expect(pixelsOf('counting')).toBeInstanceOf(ImageBitmap);
  expect(scene.scene.isVisible()).toBe(true);
});

test('a file that cannot be read is tried again by the next screen, and the others stay', async () => {
  await give('counting');
  await give('counting', 'late', 'sheet2');
  const { files } = phone.device;
  const read = files.read.bind(files);
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(files, 'read').mockImplementation(async path => (path.includes('sheet2') ? undefined : read(path)));
  const shown = async () => {
    await loadPictures(game, 'counting');
    return ['counting', 'late']
      .map(key => textureOf('counting', key)?.texture)
      .map(key => key && game.textures.get(key));
  };
  const [first, late] = await shown();
  expect([first, late]).toEqual([expect.anything(), undefined]);
  vi.restoreAllMocks();
  const [still, come] = await shown();
  expect(come).toBeDefined();
  expect(still).toBe(first);
});

test('pictures of a damaged file are pale areas, and those without a file are left out', async () => {
  await give('good');
  await phone.device.files.write(`${session.baseUrl}assets/gradeAssets/good/sheet1.webp`, 'no picture');
  await phone.device.files.write(`${session.baseUrl}assets/gradeAssets/good/sheet2.webp`, 'no list');
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await loadPictures(game, 'good' as FamilyName);
  expect(warn).toHaveBeenCalledOnce();
  await show('good');
  // Warns about the missing list again, and about the damaged file.
  expect(warn).toHaveBeenCalledTimes(3);
  const canvas = document.createElement('canvas').getContext('2d')!;
  canvas.drawImage(pixelsOf('good') as HTMLCanvasElement, 0, 0);
  expect(canvas.getImageData(5, 5, 1, 1).data[3]).toBeGreaterThan(80);
});
