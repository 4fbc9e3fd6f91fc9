// Starts the app: from a ready device to the first screen.
import type * as Phaser from 'phaser';
import { device } from '../device';
import { keepForOffline } from '../device/offline';
import { askFullScreen, createGame } from './canvas';
import { lettersReady } from './fonts';
import { Passage } from './passage';
import { initFirebasePush } from './push';
import { settings } from './settings';

/**
 * Creates the state of each name. The page fills this table before the app starts; names that it leaves out lead to the entry
 * screen.
 */
export const Game: Record<string, () => Phaser.Scene> = {};

const STATES = [
  'boot',
  'langSelectScreen',
  'preloader',
  'adSplashScreenzq',
  'userprogress',
  'userprogress2',
  'appLoginScreen',
  'appLoginEditScreen',
  'editLangScreen',
  'registrationLangSelectionScreen',
  'index2',
  'preloaderzqx',
  'adSplashScreenzqx',
  'userprogresszqx',
  'userprogress2zqx',
  'appLoginScreenzqx',
  'appLoginEditScreenzqx',
  'editLangScreenzqx',
  'registrationLangSelectionScreenzqx',
  'index2zqx',
  'mainScreen',
];

/** Milliseconds to wait for the update document. */
const PATIENCE = 4000;

export const app = {
  /** The version of the installed app, known before there is a canvas. "0.0.0" when the device cannot tell it. */
  APP_VERSION_NAME: null as string | null,

  initialize() {
    void device.ready.then(app.onDeviceReady);
  },

  onDeviceReady() {
    console.log('Device ready');
    initFirebasePush();
    const start = (version: string) => {
      app.APP_VERSION_NAME = version;
      app.receivedEvent();
    };
    const startUnknown = (reason: unknown) => {
      console.warn('The version name is not known:', reason);
      start('0.0.0');
    };
    if (device.versionName) void device.versionName().then(start, startUnknown);
    else startUnknown('this device has no service for it');
    void askFullScreen();
  },

  receivedEvent() {
    console.log('received event');
    globalThis.game = createGame({ key: 'start', preload: app.preload, create: app.create });
    for (const name of STATES) game.scene.add(name, Game[name]?.() ?? new Passage(name));
  },

  preload() {
    void lettersReady();
  },

  async create() {
    await app.checkForceUpdate(game, () => game.scene.stop('start').start('mainScreen'));
    void keepForOffline();
  },

  /** Calls `proceed`, or opens the update screen when this version is too old. If the check fails, the child may play. */
  async checkForceUpdate(game: Phaser.Game, proceed: () => void) {
    const update = await forcedUpdate().catch(error => console.warn('Force update check failed:', error));
    if (update) app.showForceUpdateScreen(game, update.message, update.storeUrl);
    else proceed();
  },

  showForceUpdateScreen(game: Phaser.Game, message: string, storeUrl: string) {
    game.scene.stop('start').add('forceUpdate', Game.forceUpdate(), true, { message, storeUrl });
  },
};

/** Returns what the update screen shows, or nothing when this version may run. */
async function forcedUpdate() {
  const reply = await device.network.fetch(`${settings.updateDocument}?t=${Date.now()}`, {
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  const { forceUpdate = true, minVersionName, storeUrl, message } = await reply.json();
  if (!forceUpdate || compareVersions(minVersionName, app.APP_VERSION_NAME!) !== 1) return;
  return {
    message: message || 'A new version is required to continue.',
    storeUrl: storeUrl || settings.storePage,
  };
}

/** Returns 1 when version `a` is the newer one, -1 when `b` is, else 0. Parts that are no numbers count as 0. */
function compareVersions(a: string, b: string): 1 | 0 | -1 {
  const numbers = (version: string) => version.split('.').map(piece => Number(piece) || 0);
  const [left, right] = [numbers(a), numbers(b)];
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 0;
}
