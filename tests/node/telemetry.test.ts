import { appendFile, mkdir, mkdtemp, readFile, rmdir } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, test } from 'vitest';
import { gamesPlayed, type Rows, receiveRows, rowsIn } from '../../server/telemetry';

let file: string;
let rows: Rows;
beforeEach(async () => {
  file = join(await mkdtemp(join(tmpdir(), 'rows-')), 'telemetry.jsonl');
  rows = await rowsIn(file);
});

const ANSWERS = 'txvzqprmgameplaydetail';
const answer = (objid: number, other = {}) => ({
  objid,
  deviceid: 'phone',
  id_game_play: 'zqa',
  pass: 'yes',
  ...other,
});

async function kept() {
  const lines = (await readFile(file, 'utf8')).split('\n');
  return lines.filter(line => line.endsWith('}')).map(line => JSON.parse(line).row);
}

test('the reply lists the rows that were stored', async () => {
  const odd = [null, 7, {}, { objid: '3' }, [answer(4)]];
  expect(await receiveRows(ANSWERS, [answer(1), ...odd, answer(2)], rows)).toEqual({ saved: [1, 2] });
  expect(await kept()).toEqual([answer(1), answer(2)]);
  await expect(receiveRows(ANSWERS, { objid: 1 }, rows)).rejects.toThrow('list');
});

test('a repeated row is acknowledged again but stored only once, even after a restart', async () => {
  const post = () => receiveRows(ANSWERS, [answer(1), answer(2)], rows);
  expect(await Promise.all([post(), post()])).toEqual([{ saved: [1, 2] }, { saved: [1, 2] }]);
  await appendFile(file, '\n{"key":"[\\"pho');
  rows = await rowsIn(file);
  await receiveRows(ANSWERS, [answer(2), answer(3)], rows);
  expect(await kept()).toEqual([answer(1), answer(2), answer(3)]);
});

test('a row that could not be stored is stored when it comes again', async () => {
  await mkdir(file);
  await expect(receiveRows(ANSWERS, [answer(1)], rows)).rejects.toThrow('EISDIR');
  await rmdir(file);
  await receiveRows(ANSWERS, [answer(1)], rows);
  expect(await kept()).toEqual([answer(1)]);
});

test('rows with the same id are told apart by device, table, game play and time', async () => {
  const others = [answer(1), answer(1, { deviceid: 'tablet' }), answer(1, { id_game_play: 'zqb' })];
  await receiveRows(ANSWERS, others, rows);
  await receiveRows('txvzqchmgameplaydetail', [answer(1)], rows);
  const wallet = (time: string) => ({ objid: 1, deviceid: 'phone', score: 50, datetime_lastupdated: time });
  await receiveRows('txvzqchmwalletscore', [wallet('2027:01:01:9:0:0'), wallet('2027:01:01:9:0:5')], rows);
  const old = (access_token: string) => ({ objid: 1, access_token, id_game_play: null });
  await receiveRows('txvzsgameplaydetail', [old('a'), old('b')], rows);
  expect(await kept()).toHaveLength(8);
});

test('a game counts once for the child who has played it, even if a full disk made the phone send it again', async () => {
  const play = { objid: 1, deviceid: 'phone', avatarname: 'Fish', id_game_play: 'zqa', id_game: 'unity1_1' };
  const others = [
    { ...play, deviceid: 'tablet' },
    { ...play, objid: 2, avatarname: 'Parrot' },
  ];
  await receiveRows('txvzqprmgameplay', [play, ...others], rows);
  await appendFile(file, await readFile(file));
  expect(await gamesPlayed(file, { name: 'Fish', deviceid: 'phone' })).toEqual({ unity1_1: 1 });
});
