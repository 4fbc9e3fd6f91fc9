// Waits for what comes by itself, as files, databases and the server do. A busy machine has so much longer.

// The real clock, also where a test has one of its own.
const now = performance.now.bind(performance);
const later = setTimeout;

/** How many processes want each of the machine's processors. Only the tests' own server tells it. */
const load = async () => Number(await (await fetch('/load')).text()) || 1;

/** Tells each time whether a wait that begins now has lasted too long: so many milliseconds with a processor to itself. */
export function patience(milliseconds = 20_000) {
  let end = now() + milliseconds;
  let waited = 0;
  return async () => {
    if (now() < end) return false;
    end += milliseconds;
    return ++waited >= (await load());
  };
}

/** Checks again and again until the check passes. */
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
