// The loading screen moves its bar, restores the child's wallet and opens the first menu.
import * as Phaser from 'phaser';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { preloaders } from '../../src/accounts/preloader';
import { session } from '../../src/app/session';
import { steerDevice } from '../device/steered';
import { soon } from '../play/soon';

let phone: ReturnType<typeof steerDevice>;

beforeEach(() => {
  phone = steerDevice();
  session.avatarName = 'Fish';
  session.baseUrl = `test-${crypto.randomUUID()}/www/`;
});
afterEach(() => globalThis.game.destroy(true));

/** Runs a loading screen until the menu after it is open. */
async function load(edition: keyof ReturnType<typeof preloaders>, menu: string, prepare = async () => {}) {
  const screen = preloaders(prepare)[edition]();
  globalThis.game = new Phaser.Game({ type: Phaser.CANVAS, banner: false, audio: { noAudio: true }, scene: screen });
  game.events.once('ready', () => game.scene.add(menu, {}));
  await soon(() => expect(game.scene.isActive(menu)).toBe(true));
}

test.each([
  ['35', 35, '35'],
  ['-5', -5, '-5'],
  ['12 points', 12, '12 points'],
  ['0', 50, '50'],
  ['many', 50, '50'],
  [null, 50, null],
])('a wallet stored as %s holds %i', async (stored, wallet, kept) => {
  if (stored === null) phone.device.store.remove('FishScore');
  else phone.device.store.set('FishScore', stored);
  session.score = 7;
  await load('preloader', 'gameModeSelectionScreen');
  expect(session.score).toBe(wallet);
  expect(phone.device.store.get('FishScore')).toBe(kept);
});

test('the menus are ready before the first one opens', async () => {
  let ready = false;
  const prepare = async () => {
    await new Promise(done => setTimeout(done, 300));
    ready = true;
  };
  await load('preloaderzqx', 'practiceModegradeSelectionScreenzqx', prepare);
  expect(ready).toBe(true);
});

test('a child does not wait for ever when the menus cannot be loaded', async () => {
  const toast = vi.spyOn(phone.device.dialogs, 'toast').mockImplementation(() => {});
  const reload = vi.spyOn(phone.device, 'reload').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const lost = () => Promise.reject(new Error('no network'));

  phone.line('off');
  await load('preloader', 'mainScreen', lost);
  expect(toast).toHaveBeenCalledWith('something went wrong Try Again', 3000);
  expect(reload).not.toHaveBeenCalled();
  game.destroy(true);

  // With a network the page is reloaded and asks for them again.
  phone.line('good');
  globalThis.game = new Phaser.Game({
    type: Phaser.CANVAS,
    banner: false,
    audio: { noAudio: true },
    scene: preloaders(lost).preloader(),
  });
  await soon(() => expect(reload).toHaveBeenCalledOnce());
});

test('the loading sound is paused while the app is in the background', async () => {
  const play = vi.spyOn(HTMLMediaElement.prototype, 'play');
  const endless = preloaders(() => new Promise(() => {})).preloader();
  globalThis.game = new Phaser.Game({ type: Phaser.CANVAS, banner: false, audio: { noAudio: true }, scene: endless });
  await soon(() => expect(play).toHaveBeenCalled());
  const sound = play.mock.contexts[0] as HTMLAudioElement;
  game.events.emit('pause');
  expect(sound.paused).toBe(true);
  game.events.emit('resume');
  expect(sound.paused).toBe(false);
});
