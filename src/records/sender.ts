// Posts telemetry rows to the backend, and hears which of them it has taken.
import { ApiConfig } from '../app/apiConfig';
import { device } from '../device';

/** Milliseconds for any post, and the bytes in one that a poor line carries. */
const PATIENCE = 30_000;
const SLOWEST = 5;

/** All stores share one line: posts beside each other would be slow together, and keep the child's own requests out. */
let line: Promise<unknown> = Promise.resolve();

export interface Sender {
  /** Who posts, as the log names it: the store, the object and its operation. */
  label: string;
  sender: readonly [object: string, operation: string];
}

/** Resolves to the ids of the rows that the backend has taken; none when the post has failed, which the log tells. */
export function send(by: Sender, api: string, rows: readonly { objid: number }[]): Promise<number[]> {
  const [object, operation] = by.sender;
  const url = ApiConfig.url('jspoint') + api;
  const body = JSON.stringify(rows);
  console.log(`${object}.${operation}: apiname:${url}jsondata${body}`);
  const sent = line.then(async () => {
    try {
      const reply = await post(url, body);
      console.log(`REST API success${JSON.stringify(reply)}`);
      const ids = new Set(rows.map(({ objid }) => objid));
      const taken = takenIn(reply);
      if (taken?.every(id => ids.has(id))) return taken;
      console.log(`${by.label}: the reply to ${api} does not name its rows; they are sent again`);
    } catch (error) {
      console.log(`${by.label}: ${operation} failed: api: ${url} error: ${error}`);
    }
    return [];
  });
  line = sent;
  return sent;
}

async function post(url: string, body: string): Promise<unknown> {
  const headers = { 'Content-Type': 'application/json; charset=UTF-8', Accept: 'application/json' };
  const signal = AbortSignal.timeout(PATIENCE + body.length / SLOWEST);
  const reply = await device.network.fetch(url, { method: 'POST', headers, body, signal });
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  // The browser's own error would quote the reply.
  return reply.json().catch(() => Promise.reject(new Error('The reply is not JSON')));
}

/** The reply names rows by the ids that they were sent with, as {"saved":[1,2]}. */
export function takenIn(reply: unknown): number[] | undefined {
  const saved = (reply as { saved?: unknown } | null)?.saved;
  return Array.isArray(saved) ? saved : undefined;
}
