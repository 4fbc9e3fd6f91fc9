// The drawn pictures reach the game from the content server, and never fill its memory.
import * as Phaser from 'phaser';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchPack } from '../../src/app/packs';
import { type FamilyName, loadPictures, textureOf } from '../../src/app/pictures';
import { session } from '../../src/app/session';
import { steerDevice } from '../device/steered';

let phone: ReturnType<typeof steerDevice>;
let game: Phaser.Game;

beforeEach(async () => {
  phone = steerDevice();
  // A base address of its own keeps the files of one test from being found by another.
  session.baseUrl = `test-${crypto.randomUUID()}/www/`;
  game = new Phaser.Game({ type: Phaser.CANVAS, width: 96, height: 54, banner: false, audio: { noAudio: true } });
  // Textures can be loaded only once Phaser has started, so each test waits for its ready event.
  await new Promise(ready => game.events.once('ready', ready));
});
afterEach(() => game.destroy(true));

test('pictures of the pack are found by their keys, twice as dense as the world', async () => {
  await loadPictures(game, 'shared');
  // Loading without the pack neither throws nor settles the matter: the second call, after the
  // pack has come, has to look again.
  expect(textureOf('shared', 'tick')).toBeUndefined();
  await fetchPack(session.baseUrl, 'pictures');
  await loadPictures(game, 'shared');
  const { texture, frame, density } = textureOf('shared', 'tick')!;
  expect(density).toBe(2);
  // At density 2, a frame of 184 pixels covers 92 units of the world.
  expect(game.textures.getFrame(texture, frame)).toMatchObject({ name: 'tick', width: 184, height: 184 });
  // Both pictures must lie on the same sheet, so that drawing them needs one texture.
  expect(textureOf('shared', 'starAnim1/3')?.texture).toBe(textureOf('shared', 'star-won')?.texture);
  expect(textureOf('shared', 'mango')).toBeUndefined();
});

/** A family of one picture of its own. */
const give = async (family: string) => {
  // An untouched canvas will do, as its default size of 300 by 150 has room for the frame of 10 by
  // 10.
  const canvas = document.createElement('canvas');
  const picture = await new Promise<Blob | null>(done => canvas.toBlob(done));
  const frame = { x: 0, y: 0, w: 10, h: 10 };
  const frames = [
    { filename: family, frame, rotated: false, trimmed: false, sourceSize: frame, spriteSourceSize: frame },
  ];
  const { files } = phone.device;
  await files.write(`${session.baseUrl}assets/gradeAssets/${family}/sheet1.png`, picture!);
  await files.write(
    `${session.baseUrl}json/gradeJson/${family}/sheet1.json`,
    JSON.stringify({ frames, meta: { scale: '2' } }),
  );
};

test('fifty games one after another keep only a few pictures in memory', async () => {
  // Phaser brings textures of its own, so the growth is measured and not the total.
  const before = game.textures.getTextureKeys().length;
  for (let i = 1; i <= 50; i++) {
    await give(`family${i}`);
    await loadPictures(game, `family${i}` as FamilyName);
    expect(textureOf(`family${i}` as FamilyName, `family${i}`)).toBeDefined();
  }
  expect(game.textures.getTextureKeys().length - before).toBeLessThanOrEqual(5);
  // The first family has had to make room for later ones. Its files are still there, so loading it
  // again brings it back.
  expect(textureOf('family1' as FamilyName, 'family1')).toBeUndefined();
  await loadPictures(game, 'family1' as FamilyName);
  expect(textureOf('family1' as FamilyName, 'family1')).toBeDefined();
});

test('a damaged sheet is left out', async () => {
  await give('good');
  // These bytes cannot be decoded as an image. The failure may cost one warning, but not the
  // picture on the first sheet.
  await phone.device.files.write(`${session.baseUrl}assets/gradeAssets/good/sheet2.png`, 'no picture');
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await loadPictures(game, 'good' as FamilyName);
  expect(textureOf('good' as FamilyName, 'good')).toBeDefined();
  expect(warn).toHaveBeenCalledOnce();
});
