// Posts rows to the backend and hears which of them it has taken.
import { ApiConfig } from '../app/apiConfig';
import { device } from '../device';
import type { Edition } from './editions';
import { told } from './log';

/** The milliseconds that any post may take. */
const PATIENCE = 30_000;
/** The bytes that a poor line carries in a millisecond: a long post may take so much longer. */
const SLOWEST = 5;

/** The last post. All stores share the line: posts at the same time would be slow, and keep the child's own requests out. */
let last: Promise<unknown> = Promise.resolve();

/** Resolves to the ids of the rows that the backend has taken. When the post fails, the log says so and there are none. */
export function postRows(
  { label, sender, secret }: Edition,
  api: string,
  rows: readonly { objid: number }[],
): Promise<number[]> {
  const [object, operation] = sender;
  const url = ApiConfig.url('jspoint') + api;
  const body = JSON.stringify(rows);
  console.log(`${object}.${operation}: apiname:${url}${secret ? '' : `jsondata${body}`}`);
  const sent = last.then(async () => {
    try {
      const reply = await post(url, body);
      console.log(`${secret ? '' : 'REST API success'}${told(reply)}`);
      const ids = new Set(rows.map(({ objid }) => objid));
      const taken = takenIn(reply);
      if (taken?.every(id => ids.has(id))) return taken;
      console.log(`${label}: the reply to ${api} does not name its rows; they are sent again`);
    } catch (error) {
      console.log(`${label}: ${operation} failed: api: ${url} error: ${error}`);
    }
    return [];
  });
  last = sent;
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

/** The ids that a reply names, as {"saved":[1,2]}. */
export function takenIn(reply: unknown): number[] | undefined {
  const saved = (reply as { saved?: unknown } | null)?.saved;
  return Array.isArray(saved) ? saved : undefined;
}
