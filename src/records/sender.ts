// Posts rows to the backend and hears which of them it has taken.
import { ApiConfig } from '../app/apiConfig';
import { device } from '../device';
import type { Edition } from './editions';
import { told } from './log';

/** The most bytes of rows in a post. Many servers refuse posts above 100 kB. */
const PORTION = 90_000;
/** The milliseconds that any post may take. */
const PATIENCE = 30_000;
/** The bytes that a poor line carries in a millisecond: a long post may take so much longer. */
const SLOWEST = 5;

interface Posted {
  objid: number;
}

/**
 * What became of a post: the ids of the rows that the backend has taken, or why there is no answer. A "lost" post failed at
 * once, a "late" one was given up.
 */
type Outcome = readonly number[] | 'lost' | 'late';

/** The last posts. All stores share the line: posts at the same time would be slow, and keep the child's own requests out. */
let last: Promise<unknown> = Promise.resolve();

/**
 * Posts rows in portions, one after another, and hands `take` the ids of those that the backend has taken. A portion that is
 * refused does not hold up the others. Resolves to whether the backend has refused any row.
 */
export function postRows(
  edition: Edition,
  api: string,
  rows: readonly Posted[],
  take: (ids: readonly number[]) => void,
): Promise<boolean> {
  const portions = portionsOf(rows);
  const sent = last.then(async () => {
    let isRefused = false;
    for (const portion of portions) {
      const outcome = await postPortion(edition, api, portion);
      // The rest waits for the next time.
      if (outcome === 'late') break;
      if (outcome === 'lost') continue;
      if (outcome.length) take(outcome);
      if (outcome.length < portion.length) isRefused = true;
    }
    return isRefused;
  });
  last = sent;
  return sent;
}

function portionsOf(rows: readonly Posted[]) {
  const portions: Posted[][] = [];
  let room = 0;
  for (const row of rows) {
    const size = new TextEncoder().encode(`${JSON.stringify(row)},`).length;
    room -= size;
    if (room < 0) {
      portions.push([]);
      room = PORTION - size;
    }
    portions.at(-1)!.push(row);
  }
  return portions;
}

async function postPortion({ label, sender, secret }: Edition, api: string, rows: readonly Posted[]): Promise<Outcome> {
  const [object, operation] = sender;
  const url = ApiConfig.url('jspoint') + api;
  const body = JSON.stringify(rows);
  const limit = AbortSignal.timeout(PATIENCE + body.length / SLOWEST);
  console.log(`${object}.${operation}: apiname:${url}${secret ? '' : `jsondata${body}`}`);
  try {
    const reply = await post(url, body, limit);
    console.log(`${secret ? '' : 'REST API success'}${told(reply)}`);
    const ids = new Set(rows.map(({ objid }) => objid));
    const taken = takenIn(reply);
    if (taken?.every(id => ids.has(id))) return taken;
    console.log(`${label}: the reply to ${api} does not name its rows; they are sent again`);
  } catch (error) {
    console.log(`${label}: ${operation} failed: api: ${url} error: ${error}`);
    if (limit.aborted) return 'late';
    if (!(error instanceof Refusal)) return 'lost';
  }
  return [];
}

/** An answer from which no row can be read. */
class Refusal extends Error {}

async function post(url: string, body: string, signal: AbortSignal): Promise<unknown> {
  const headers = { 'Content-Type': 'application/json; charset=UTF-8', Accept: 'application/json' };
  const reply = await device.network.fetch(url, { method: 'POST', headers, body, signal });
  if (!reply.ok) throw new Refusal(`HTTP ${reply.status}`);
  const text = await reply.text();
  try {
    return JSON.parse(text);
  } catch {
    // The browser's own error would quote the reply.
    throw new Refusal('The reply is not JSON');
  }
}

/** The ids that a reply names, as {"saved":[1,2]}. */
export function takenIn(reply: unknown): number[] | undefined {
  const saved = (reply as { saved?: unknown } | null)?.saved;
  return Array.isArray(saved) ? saved : undefined;
}
