// Talking to the servers: JSON posts to the backend, and whether the connection can carry them.
import { device } from '../device';
import { ApiConfig } from './apiConfig';

/** What the backend answers; its fields are checked where they are used. */
type Reply = Readonly<Record<string, unknown>>;

/** A child does not wait longer than this for an answer. */
const PATIENCE = 20_000;
/** Nor longer than this to hear that there is none. */
const SHORT_PATIENCE = 4000;

export const isConnectionUsable = (type = device.network.type) =>
  type !== undefined && !['none', 'unknown', 'undefined'].includes(type);

/**
 * Where the phone remembers that the backend did not take all rows of the child with this mark. It may have been moved or
 * emptied, and not know the child.
 */
export const notTaken = (grade: string) => `rowsNotTaken ${grade}`;

/**
 * Whether the server of the page answers. A browser never asks again for a script that the network has lost; a fresh page
 * does, where there is one.
 */
export const isPageServed = () =>
  device.network
    .fetch(document.baseURI, { cache: 'no-store', signal: AbortSignal.timeout(SHORT_PATIENCE) })
    .then(({ ok }) => ok)
    .catch(() => false);

/** Rejects when the backend cannot be reached, refuses, or answers with anything but a JSON object. */
export async function post(
  endpoint: string,
  body: Record<string, string>,
  type = 'application/json; charset=UTF-8',
): Promise<Reply> {
  const reply = await device.network.fetch(ApiConfig.url(endpoint), {
    method: 'POST',
    headers: { 'Content-Type': type, Accept: 'application/json' },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  // The browser's own error would quote the reply, and with it perhaps an access token.
  const answer: unknown = await reply.json().catch(() => null);
  if (typeof answer !== 'object' || answer === null) throw new Error('The backend answered without a JSON object');
  return answer as Reply;
}
