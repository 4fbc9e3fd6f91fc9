// The device as a browser or a web view provides it.
import { version } from '../../package.json';
import { MESSAGES } from '../app/messages';
import { backButton } from './back';
import type { Device, KeyValues, NativeApp, Network, Push, Screen } from './device';
import { browserDialogs } from './dialogs';
import { browserDownloads } from './downloads';
import { BrowserFiles } from './files';
import { browserNetwork } from './network';
import { browserStore } from './store';

export function browserDevice(network: Network = browserNetwork()): Device {
  const store = browserStore();
  const dialogs = browserDialogs();
  const files = new BrowserFiles(() => dialogs.toast(MESSAGES.full(), 6000));
  return {
    ready: documentReady(),
    versionName: async () => version,
    files,
    downloads: browserDownloads(network, files),
    store,
    network,
    push: browserPush(store),
    screen: browserScreen(),
    dialogs,
    nativeApp: noHostApp,
    info: {
      serial: 'browser',
      get uuid() {
        return installationId(store);
      },
    },
    permissions: { has: async () => true, request: async () => true },
    onBack: backButton,
    onResume: listener => {
      const resumed = () => document.visibilityState === 'visible' && listener();
      document.addEventListener('visibilitychange', resumed);
      return () => document.removeEventListener('visibilitychange', resumed);
    },
    open: address => void window.open(address, '_blank', 'noopener'),
    reload: () => location.reload(),
  };
}

const documentReady = () =>
  new Promise<void>(ready => {
    if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', () => ready(), { once: true });
    else ready();
  });

function installationId(store: KeyValues): string {
  const known = store.get('installation_id');
  if (known) return known;
  // Pages without https have no randomUUID.
  const id = crypto.getRandomValues(new Uint32Array(4)).join('-');
  store.set('installation_id', id);
  return id;
}

/** A browser gets no push messages, but has an installation id. */
const browserPush = (store: KeyValues): Push => ({
  installationId: async () => installationId(store),
  hasPermission: async () => false,
  requestPermission: async () => false,
  token: async () => null,
  onTokenRefresh: () => () => {},
  onMessage: () => () => {},
  logEvent: () => {},
});

function browserScreen(): Screen {
  let wanted: 'portrait' | 'landscape' = 'portrait';
  // Browsers refuse this outside the full screen mode, and always on a desktop.
  const turn = () => {
    const orientation = screen.orientation as ScreenOrientation & { lock?(to: string): Promise<void> };
    orientation.lock?.(wanted).catch(() => {});
  };
  document.addEventListener('fullscreenchange', turn);
  return {
    lockOrientation(orientation) {
      wanted = orientation;
      turn();
    },
    systemBars: () => {},
    async immersive() {
      const phone = matchMedia('(pointer: coarse)').matches;
      if (phone && !document.fullscreenElement) await document.documentElement.requestFullscreen();
    },
  };
}

const noHostApp: NativeApp = {
  passStringToWebView: undefined,
  startPracticeActivity: () => {},
  finishPracticeActivity: () => {},
  screenViewStringPass: () => {},
  RateApp: () => {},
  playHelp: () => {},
};
