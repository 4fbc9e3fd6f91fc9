// Waits for what comes by itself, such as files, databases and the server. The busier the machine, the longer.

// The real clock, since some tests replace it.
const now = performance.now.bind(performance);
const later = setTimeout;

/** Returns how many processes share a processor. Only the test server knows that. */
const load = async () => Number(await (await fetch('/load')).text()) || 1;

/**
 * Returns a function that tells whether a wait that begins now has lasted too long. The limit, in milliseconds, is for a
 * machine that does nothing else.
 */
export function patience(milliseconds = 20_000) {
  let end = now() + milliseconds;
  let waited = 0;
  return async () => {
    if (now() < end) return false;
    end += milliseconds;
    return ++waited >= (await load());
  };
}

/** Repeats a check until it passes. */
export async function soon<T>(check: () => T | Promise<T>): Promise<T> {
  for (const isOver = patience(); ; ) {
    try {
      return await check();
    } catch (error) {
      if (await isOver()) throw error;
    }
    await new Promise(next => later(next, 20));
  }
}
