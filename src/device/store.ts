// Text by key in the browser's own storage; what it refuses lives for the run.
import type { KeyValues } from './device';

export function browserStore(): KeyValues {
  const kept = new Map<string, string | null>();
  /** The browser's storage throws when it is full, and also when it is forbidden altogether. */
  const attempt = <Result>(use: () => Result, key: string): Result | undefined => {
    try {
      return use();
    } catch (error) {
      console.warn(`The device's storage refuses "${key}":`, error);
    }
  };
  return {
    get: key => (kept.has(key) ? kept.get(key)! : (attempt(() => localStorage.getItem(key), key) ?? null)),
    set(key, value) {
      kept.set(key, value);
      attempt(() => {
        localStorage.setItem(key, value);
        kept.delete(key);
      }, key);
    },
    remove(key) {
      kept.set(key, null);
      attempt(() => {
        localStorage.removeItem(key);
        kept.delete(key);
      }, key);
    },
  };
}
