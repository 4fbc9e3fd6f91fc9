// The browser's device, with a network, push messages and storage that a test controls.
import { onTestFinished, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { useDevice } from '../../src/device';
import { browserDevice } from '../../src/device/browser';
import { deleteDatabase } from '../../src/device/database';
import type { Network, Push, PushMessage, Screen } from '../../src/device/device';
import { browserNetwork } from '../../src/device/network';

/** The state of the connection: good, off, or with a server that is down, slow, or answers nonsense. */
type Line = 'good' | 'off' | 'down' | 'slow' | 'nonsense';

export type Server = (address: string, request?: RequestInit) => Response | Promise<Response>;

const wait = (milliseconds: number) => new Promise(done => setTimeout(done, milliseconds));
const unreachable: Server = () => Promise.reject(new TypeError('Failed to fetch'));

/** Makes the phone forget all values, as if the app had never been opened. */
export async function newPhone() {
  await deleteDatabase('values');
  // Cleared last, since values of an earlier test may have been restored meanwhile.
  localStorage.clear();
}

/** Leaves only so many free bytes on the phone until the test is over. */
export async function fillPhone(bytes = 0) {
  const browser = cdp() as unknown as { send(order: string, values: object): Promise<void> };
  const allow = (quotaSize?: number) =>
    browser.send('Storage.overrideQuotaForOrigin', { origin: location.origin, quotaSize });
  onTestFinished(() => void allow());
  const { usage = 0 } = await navigator.storage.estimate();
  await allow(usage + bytes);
}

/** Gives the app a device that the test controls. By default the backend of the test server answers. */
export function steerDevice() {
  const real = browserNetwork();
  const lines: Record<Line, Server> = {
    good: real.fetch,
    off: unreachable,
    down: unreachable,
    slow: async (address, request) => {
      await wait(1500);
      return real.fetch(address, request);
    },
    nonsense: () => new Response('<h1>Welcome to our hotel</h1>'),
  };
  let type = 'wifi';
  let answer = lines.good;

  const network: Network = {
    get type() {
      return type;
    },
    onOnline: real.onOnline,
    fetch: async (address, request) => answer(address, request),
  };
  const push = steeredPush();
  // A page in full screen mode would disturb other tests.
  const screen: Screen = { lockOrientation: () => {}, systemBars: () => {}, immersive: async () => {} };
  const device = { ...browserDevice(network), push, screen };
  useDevice(device);

  return {
    device,
    push,
    /** Changes the connection. When it comes back, the app gets an event, as on a phone. */
    line(next: Line) {
      const wasOff = type === 'none';
      type = next === 'off' ? 'none' : 'wifi';
      answer = lines[next];
      if (wasOff && type !== 'none') window.dispatchEvent(new Event('online'));
    },
    /** Answers requests in place of the server. */
    answers(own: Server) {
      answer = own;
    },
    back: () => void window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })),
    storageFull() {
      const full = () => {
        throw new DOMException('No room', 'QuotaExceededError');
      };
      const refusals = [
        vi.spyOn(Storage.prototype, 'setItem').mockImplementation(full),
        vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (this: IDBObjectStore) {
          this.transaction.abort();
          return full();
        }),
      ];
      onTestFinished(() => refusals.forEach(refusal => void refusal.mockRestore()));
    },
  };
}

function steeredPush() {
  const onToken = new Set<(token: string | null) => void>();
  const onMessage = new Set<(message: PushMessage) => void>();
  const installation = crypto.randomUUID();
  const push: Push & { first: string | null; refresh(token: string): void; arrive(message: PushMessage): void } = {
    /** The token that the phone has from the start. */
    first: null,
    refresh: token => onToken.forEach(listener => void listener(token)),
    arrive: message => onMessage.forEach(listener => void listener(message)),
    installationId: async () => installation,
    hasPermission: async () => true,
    requestPermission: async () => true,
    token: async () => push.first,
    onTokenRefresh(listener) {
      onToken.add(listener);
      return () => onToken.delete(listener);
    },
    onMessage(listener) {
      onMessage.add(listener);
      return () => onMessage.delete(listener);
    },
    logEvent: vi.fn(),
  };
  return push;
}
