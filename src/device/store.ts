// Text by key in the browser's own storage; what it refuses lives for the run.
import type { KeyValues } from './device';
import { ValuesCopy } from './valuesCopy';

/** Milliseconds. */
const PATIENCE = 2000;

export interface BrowserStore extends KeyValues {
  /** Brings back what the browser had not yet written down when the app was closed. */
  restore(): Promise<void>;
}

export function browserStore(): BrowserStore {
  const kept = new Map<string, string | null>();
  const copy = new ValuesCopy();
  /** Values of this run are newer than any copy. */
  const changed = new Set<string>();
  /** The browser's storage throws when it is full, and also when it is forbidden altogether. */
  const attempt = <Result>(use: () => Result, key: string): Result | undefined => {
    try {
      return use();
    } catch (error) {
      console.warn(`The device's storage refuses "${key}":`, error);
    }
  };
  const put = (key: string, value: string | null) => {
    kept.set(key, value);
    attempt(() => {
      if (value === null) localStorage.removeItem(key);
      else localStorage.setItem(key, value);
      kept.delete(key);
    }, key);
  };
  const change = (key: string, value: string | null) => {
    changed.add(key);
    put(key, value);
    copy.write(key, value);
  };
  return {
    get: key => (kept.has(key) ? kept.get(key)! : (attempt(() => localStorage.getItem(key), key) ?? null)),
    set: change,
    remove: key => change(key, null),
    async restore() {
      const restored = copy.read().then(values => {
        for (const [key, value] of values) if (!changed.has(key)) put(key, value);
      });
      // The app starts all the same when the copy does not answer.
      await Promise.race([restored, new Promise(late => setTimeout(late, PATIENCE))]);
    },
  };
}
