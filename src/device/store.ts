// Texts by key in the browser's own storage. What it refuses stays in memory until the app closes.
import type { KeyValues } from './device';
import { ValuesCopy, type Written } from './valuesCopy';

/** Milliseconds to wait for the copy of the values. */
const PATIENCE = 2000;

/** Returns the key that counts the changes of a value. */
const countOf = (key: string) => `${key}.writes`;

export function browserStore(): KeyValues {
  const kept = new Map<string, Written>();
  const copy = new ValuesCopy();
  /** Keys whose values were changed since the start. No copy is newer. */
  const changed = new Set<string>();
  /** Uses the browser's storage, which throws when it is full or forbidden. */
  const attempt = <Result>(use: () => Result, key: string): Result | undefined => {
    try {
      return use();
    } catch (error) {
      console.warn(`The device's storage refuses "${key}":`, error);
    }
  };
  const stored = (key: string) => ({
    value: localStorage.getItem(key),
    writes: Number(localStorage.getItem(countOf(key))),
  });
  const read = (key: string): Written => kept.get(key) ?? attempt(() => stored(key), key) ?? { value: null, writes: 0 };
  const put = (key: string, written: Written) => {
    kept.set(key, written);
    attempt(() => {
      if (written.value === null) localStorage.removeItem(key);
      else localStorage.setItem(key, written.value);
      localStorage.setItem(countOf(key), String(written.writes));
      kept.delete(key);
    }, key);
  };
  const change = (key: string, value: string | null) => {
    changed.add(key);
    const written = { value, writes: read(key).writes + 1 };
    put(key, written);
    copy.write(key, written);
  };
  return {
    get: key => read(key).value,
    set: change,
    remove: key => change(key, null),
    async restore() {
      const restored = copy.read().then(values => {
        const newer = values.filter(([key, { writes }]) => !changed.has(key) && writes > read(key).writes);
        for (const [key, written] of newer) put(key, written);
      });
      // A copy that does not answer must not hold the child up.
      await Promise.race([restored, new Promise(late => setTimeout(late, PATIENCE))]);
    },
  };
}
