import * as Phaser from 'phaser';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { accountScreens } from '../../src/accounts';
import { ApiConfig } from '../../src/app/apiConfig';
import { app, Game } from '../../src/app/app';
import { createGame, landscapeScreen } from '../../src/app/canvas';
import { timeSaveFunc } from '../../src/app/time';
import { useDevice } from '../../src/device';
import { steerDevice } from '../device/steered';
import { soon } from '../play/soon';

let phone: ReturnType<typeof steerDevice>;

beforeEach(() => {
  phone = steerDevice();
  phone.answers(() => Response.json({ minVersionName: '0.0.0' }));
  Game.forceUpdate = accountScreens.forceUpdate;
  Game.mainScreen = () => new Phaser.Scene('mainScreen');
});
afterEach(() => globalThis.game?.destroy(true));

const running = () => game.scene.getScenes(true).map(({ scene }) => scene.key);

test('the app starts with its states in order and opens the entry screen', async () => {
  app.initialize();
  await soon(() => expect(running()).toEqual(['mainScreen']));
  expect(app.APP_VERSION_NAME).toBe('5.0.5');
  expect(game.scene.scenes.map(({ scene }) => scene.key).slice(1)).toEqual(
    `boot langSelectScreen preloader adSplashScreenzq userprogress userprogress2 appLoginScreen appLoginEditScreen
    editLangScreen registrationLangSelectionScreen index2 preloaderzqx adSplashScreenzqx userprogresszqx
    userprogress2zqx appLoginScreenzqx appLoginEditScreenzqx editLangScreenzqx registrationLangSelectionScreenzqx
    index2zqx mainScreen`.split(/\s+/),
  );
});

test.each([
  ['is missing', undefined, ['canvas 0.0.0', 'full screen']],
  ['fails', () => Promise.reject(new Error('no package')), ['full screen', 'canvas 0.0.0']],
  ['answers', async () => '5.1', ['full screen', 'canvas 5.1']],
])('when the version service %s', async (_, versionName, order) => {
  const heard: string[] = [];
  vi.spyOn(app, 'receivedEvent').mockImplementation(() => void heard.push(`canvas ${app.APP_VERSION_NAME}`));
  const screen = { ...phone.device.screen, immersive: async () => void heard.push('full screen') };
  useDevice({ ...phone.device, versionName, screen });
  app.onDeviceReady();
  await soon(() => expect(heard).toHaveLength(2));
  expect(heard).toEqual(order);
  vi.restoreAllMocks();
});

const DEFAULT = 'A new version is required to continue.';
test.each([
  ['5.0.5', { minVersionName: '5.0.10' }, DEFAULT],
  ['5.0.10', { minVersionName: '5.0.5' }, undefined],
  ['1.10', { minVersionName: '1.9' }, undefined],
  ['2', { minVersionName: '2.0.0' }, undefined],
  ['0.0.0', { minVersionName: '0.0.1', message: 'Please update', forceUpdate: 1 }, 'Please update'],
  ['5.0.5', { minVersionName: '6', forceUpdate: false }, undefined],
  ['5.0.5', { minVersionName: '6', forceUpdate: null }, undefined],
  ['5.0.5', {}, undefined],
  ['5.0.5', { minVersionName: 6 }, undefined],
  ['5.0.5', null, undefined],
])('version %s with the document %j: %s', async (version, document, message) => {
  app.APP_VERSION_NAME = version;
  phone.answers(() => Response.json(document));
  const [show, proceed] = [vi.spyOn(app, 'showForceUpdateScreen').mockReturnValue(), vi.fn()];
  await app.checkForceUpdate(game, proceed);
  expect([show.mock.calls[0]?.[1], proceed.mock.calls.length]).toEqual([message, message ? 0 : 1]);
  vi.restoreAllMocks();
});

test('the app starts when the update document cannot be fetched', async () => {
  for (const line of ['off', 'nonsense'] as const) {
    phone.line(line);
    const proceed = vi.fn();
    await app.checkForceUpdate(game, proceed);
    expect(proceed).toHaveBeenCalledOnce();
  }
});

test('a version too old to run sends the child to the store', async () => {
  phone.answers(() => Response.json({ minVersionName: '6', storeUrl: 'https://store.example/games' }));
  const open = vi.fn();
  useDevice({ ...phone.device, open });
  app.initialize();
  await soon(() => expect(running()).toEqual(['forceUpdate']));
  const { left, top, width, height } = game.canvas.getBoundingClientRect();
  const touch = { clientX: left + width / 2, clientY: top + height * (792 / 960), bubbles: true };
  await soon(() => {
    game.canvas.dispatchEvent(new MouseEvent('mousedown', touch));
    expect(open.mock.calls.length).toBeGreaterThan(1);
  });
  expect(open).toHaveBeenCalledWith('https://store.example/games');
});

test('the canvas fills the window and keeps its shape', async () => {
  app.initialize();
  await soon(() => expect(running()).toEqual(['mainScreen']));
  const shown = async (width: number, height: number) => {
    await page.viewport(width, height);
    await soon(() => {
      const { width: w, height: h } = game.canvas.getBoundingClientRect();
      expect(Math.min(width - w, height - h)).toBeCloseTo(0, 0);
    });
    const picture = game.canvas.getBoundingClientRect();
    return [Math.round(picture.width), Math.round(picture.height), game.canvas.width, game.canvas.height];
  };
  expect(await shown(400, 800)).toEqual([400, 711, 540, 960]);
  expect(await shown(1280, 1440)).toEqual([810, 1440, 810, 1440]);
  landscapeScreen();
  expect(await shown(960, 540)).toEqual([960, 540, 960, 540]);
});

test('a frame that fails is logged once, and the next ones are whole again', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const { add } = await new Promise<Phaser.Scene>(create => {
    globalThis.game = createGame({
      key: 'screen',
      create() {
        create(this);
      },
    });
  });
  const renderCanvas = vi.fn(({ currentContext: pen }: Phaser.Renderer.Canvas.CanvasRenderer) => {
    pen.save();
    pen.clip(new Path2D());
    throw new Error('This cannot be drawn');
  });
  const broken = Object.assign(add.container(), { renderCanvas });
  await soon(() => expect(renderCanvas.mock.calls.length).toBeGreaterThan(3));
  expect(log).toHaveBeenCalledOnce();
  broken.destroy();
  add.rectangle(0, 0, 99, 99, 0xff0000);
  const seen = () => (game.context as CanvasRenderingContext2D).getImageData(5, 5, 1, 1).data;
  await soon(() => expect([...seen()]).toEqual([255, 0, 0, 255]));
  vi.restoreAllMocks();
});

test('addresses and times have the format that the backend expects', () => {
  expect(ApiConfig.url('login')).toBe(`${ApiConfig.base}/login`);
  expect(ApiConfig.url('jspoint')).toMatch(/\/vzqchmprmlatest\/$/);
  expect(() => ApiConfig.url('toString')).toThrow('Unknown API endpoint: toString');
  expect(ApiConfig.endpoint('toString')).toBe('');
  expect(timeSaveFunc(new Date(2024, 2, 5, 9, 7, 3))).toBe('2024:03:05:9:7:3');
  expect(timeSaveFunc(new Date(2024, 11, 25, 18, 45, 30))).toBe('2024:12:25:18:45:30');
});
