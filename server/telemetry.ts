// Takes the rows that phones report, and names those that a phone may forget.
//
// The reply to a post names the rows taken by the ids that they came with, as {"saved":[1,2]}. A phone deletes these and
// no others, and sends the rest again; also what was taken, when the reply was lost or two posts crossed. So a row is
// known by its device, its table, its id there and its game play (a wallet's: its time), and is kept once.
import { appendFile, readFile } from 'node:fs/promises';
import { Refusal } from './requests';

export const TELEMETRY_NAMES = [
  'txvzqchmgameplay',
  'txvzqchmgameplaydetail',
  'txvzqchmwalletscore',
  'txvzqprmgameplay',
  'txvzqprmgameplaydetail',
  'txvzqprmtavrinevents',
];

interface Row {
  objid: number;
  deviceid?: unknown;
  id_game_play?: unknown;
  datetime_lastupdated?: unknown;
}

/** Rows by what they are known by. Keeping resolves when they are safe; those that it has stay as they are. */
export interface Rows {
  keep(rows: ReadonlyMap<string, object>): Promise<void>;
}

const isRow = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && 'objid' in value && Number.isSafeInteger(value.objid);

export async function receiveRows(api: string, body: unknown, rows: Rows): Promise<{ saved: number[] }> {
  if (!Array.isArray(body)) throw new Refusal(400, 'A list of rows is needed');
  const received = body.filter(isRow);
  const keyOf = ({ deviceid, objid, id_game_play, datetime_lastupdated }: Row) =>
    JSON.stringify([deviceid, api, objid, id_game_play ?? datetime_lastupdated]);
  await rows.keep(new Map(received.map(row => [keyOf(row), row])));
  return { saved: received.map(({ objid }) => objid) };
}

type Kept = Map<string, Record<string, unknown>>;

async function keptIn(file: string): Promise<Kept> {
  const text = await readFile(file, 'utf8').catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'ENOENT') throw error;
    return '';
  });
  const kept: Kept = new Map();
  for (const line of text.split('\n')) {
    // A crash or a full disk may have cut a line short. Its post was not acknowledged: all its rows come again.
    try {
      const { key, row } = JSON.parse(line);
      kept.set(key, row);
    } catch {}
  }
  return kept;
}

/** How often a child has played each game, by what its phone has sent. */
export async function gamesPlayed(file: string, child: { name: string; deviceid: string }) {
  const played: Record<string, number> = {};
  for (const row of (await keptIn(file)).values()) {
    const game = row.avatarname === child.name && row.deviceid === child.deviceid && row.id_game;
    if (typeof game === 'string') played[game] = (played[game] ?? 0) + 1;
  }
  return played;
}

/** Keeps rows in a file, one a line with its key. */
export async function rowsIn(file: string): Promise<Rows> {
  const known = new Set((await keptIn(file)).keys());

  const add = async (rows: ReadonlyMap<string, object>) => {
    const fresh = [...rows].filter(([key]) => !known.has(key));
    const lines = fresh.map(([key, row]) => `\n${JSON.stringify({ key, row })}`);
    // The phone deletes what is acknowledged: it must outlast a power cut.
    await appendFile(file, lines.join(''), { flush: true });
    for (const [key] of fresh) known.add(key);
  };
  let last = Promise.resolve();
  return {
    keep(rows) {
      // One after another, so that crossing posts do not keep a row twice.
      last = last.catch(() => {}).then(() => add(rows));
      return last;
    },
  };
}
