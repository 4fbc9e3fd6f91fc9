// Talks to the backend: posts JSON to it, and tells whether there is a connection.
import { device } from '../device';

/** An answer of the backend. Its fields are checked where they are used. */
type Reply = Readonly<Record<string, unknown>>;

/** Milliseconds to wait for an answer. */
const ANSWER_TIMEOUT = 20_000;
/** Milliseconds to wait for the page's own server. */
const PAGE_TIMEOUT = 4000;

export const isConnectionUsable = (type = device.network.type) =>
  type !== undefined && !['none', 'unknown', 'undefined'].includes(type);

/**
 * Returns the key under which the phone notes that the backend has refused rows of its child in this grade. A backend that was
 * moved or emptied no longer knows the child.
 */
export const refusedRowsKey = (grade: string) => `rowsNotTaken ${grade}`;

/**
 * Returns whether the page's server answers. A script that could not be loaded is only asked for again by a reloaded page,
 * which needs the server.
 */
export const isPageServed = () =>
  device.network
    .fetch(document.baseURI, { cache: 'no-store', signal: AbortSignal.timeout(PAGE_TIMEOUT) })
    .then(({ ok }) => ok)
    .catch(() => false);

/** Posts a JSON object. Rejects when the backend cannot be reached, refuses, or answers with anything but a JSON object. */
export async function post(
  address: string,
  body: Record<string, string>,
  type = 'application/json; charset=UTF-8',
): Promise<Reply> {
  const reply = await device.network.fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': type, Accept: 'application/json' },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(ANSWER_TIMEOUT),
  });
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  // The browser's own error is not passed on: it would quote the reply, which may hold an access token.
  const answer: unknown = await reply.json().catch(() => null);
  if (typeof answer !== 'object' || answer === null) throw new Error('The backend answered without a JSON object');
  return answer as Reply;
}
