// Stores the rows that phones report, and tells each phone which of them it can delete.
//
// The reply to a post lists the ids of the stored rows, as {"saved":[1,2]}. The phone deletes these, and sends all others
// again. When a reply is lost or two posts cross, it also sends stored rows again. So a row is recognised by its device, its
// table, its id there and its game play (a wallet by its time), and is stored only once.
import { createReadStream, existsSync } from 'node:fs';
import { appendFile } from 'node:fs/promises';
import { createInterface } from 'node:readline';
import { Refusal } from './requests';

export const TELEMETRY_NAMES = [
  'txvzqchmgameplay',
  'txvzqchmgameplaydetail',
  'txvzqchmwalletscore',
  'txvzqprmgameplay',
  'txvzqprmgameplaydetail',
  'txvzqprmtavrinevents',
  // Those of the oldest games.
  'txvzsgameplay',
  'txvzsgameplaydetail',
  'txtavrinevents',
];

interface Row {
  objid: number;
  deviceid?: unknown;
  /** In place of the device, in the rows of the oldest games. */
  access_token?: unknown;
  id_game_play?: unknown;
  datetime_lastupdated?: unknown;
}

/** Stores rows by their keys. Resolves when they are safe on the disk. Rows that are already there stay as they are. */
export interface Rows {
  keep(rows: ReadonlyMap<string, object>): Promise<void>;
}

const isRow = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && 'objid' in value && Number.isSafeInteger(value.objid);

export async function receiveRows(api: string, body: unknown, rows: Rows): Promise<{ saved: number[] }> {
  if (!Array.isArray(body)) throw new Refusal(400, 'A list of rows is needed');
  const received = body.filter(isRow);
  const keyOf = ({ access_token, deviceid = access_token, objid, id_game_play, datetime_lastupdated }: Row) =>
    JSON.stringify([deviceid, api, objid, id_game_play ?? datetime_lastupdated]);
  await rows.keep(new Map(received.map(row => [keyOf(row), row])));
  return { saved: received.map(({ objid }) => objid) };
}

interface Line {
  key: string;
  row: Record<string, unknown>;
}

/** Reads the stored rows one by one: those of a school year do not fit into the memory. */
async function* linesOf(file: string): AsyncGenerator<Line> {
  if (!existsSync(file)) return;
  for await (const line of createInterface({ input: createReadStream(file) })) {
    // A crash or a full disk may have cut a line short. Its post was not acknowledged, so all its rows come again.
    try {
      yield JSON.parse(line);
    } catch {}
  }
}

/** Counts how often a child has played each game, from the rows that its phone has sent. */
export async function gamesPlayed(file: string, child: { name: string; deviceid: string }) {
  const played: Record<string, number> = {};
  const known = new Set<string>();
  for await (const { key, row } of linesOf(file)) {
    const game = row.avatarname === child.name && row.deviceid === child.deviceid && row.id_game;
    if (typeof game !== 'string' || known.has(key)) continue;
    known.add(key);
    played[game] = (played[game] ?? 0) + 1;
  }
  return played;
}

/** Stores rows in a file. Each line has a row and its key. */
export async function rowsIn(file: string): Promise<Rows> {
  const known = new Set<string>();
  for await (const { key } of linesOf(file)) known.add(key);

  const add = async (rows: ReadonlyMap<string, object>) => {
    const fresh = [...rows].filter(([key]) => !known.has(key));
    const lines = fresh.map(([key, row]) => `\n${JSON.stringify({ key, row })}`);
    // Flushed to the disk, since the phone deletes what is acknowledged.
    await appendFile(file, lines.join(''), { flush: true });
    for (const [key] of fresh) known.add(key);
  };
  let last = Promise.resolve();
  return {
    keep(rows) {
      // One after another, so that posts at the same time do not store a row twice.
      last = last.catch(() => {}).then(() => add(rows));
      return last;
    },
  };
}
