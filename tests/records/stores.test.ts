// The operations of the stores, each on the real database.
import { beforeEach, expect, test, vi } from 'vitest';
import { vzqchmprmdsjsapi, vzqprmdsjsapi } from '../../src/records';
import { type Row, Store } from '../../src/records/store';
import { steerDevice } from '../device/steered';
import { soon } from '../soon';

const stores = { vzqchmprmdsjsapi, vzqprmdsjsapi };
type Name = keyof typeof stores;
/** The operations by name: these tests go through all of them. */
const call = (store: Name, name: string, ...values: unknown[]) =>
  (stores[store] as unknown as Record<string, (...values: unknown[]) => unknown>)[name](...values);

let errors: string[];
let posted: [string, Row[]][];

beforeEach(async () => {
  errors = [];
  posted = [];
  vi.spyOn(console, 'error').mockImplementation(line => void errors.push(line));
  steerDevice().answers((address, request) => {
    posted.push([address.split('/').pop()!, JSON.parse(String(request?.body))]);
    return Response.json({ saved: [] });
  });
  for (const store of Object.values(stores)) {
    store.deleteDS();
    store.initializeDS();
  }
  await fetched('vzqchmprmdsjsapi', 'prm_fetchUnsyncedGameplayRecords');
});

const fetched = (store: Name, fetch: string) => new Promise<Row[]>(done => void call(store, fetch, done));

const CHILD = { avatarname: 'Fish', deviceid: 'phone' };
const PLAY = { id_game: 'g', start_time: 't' };
const ANSWER = {
  id_game_play: 'zq0',
  id_question: 'g-Q1#SCR-1',
  pass: 'yes',
  time2answer: 0,
  date_time_submission: 't',
};
const EVENT = { id_game_play: 'zq0', id_question: 'q', date_time_event: 't', event_type: 'TOUCH', res_id: 'speaker' };
const WALLET = { score: 0, datetime_lastupdated: 't' };
const id_game_play = expect.stringMatching(/^zqx?[a-z0-9]{12}$/);

test.each<[Name, string, Row, object]>([
  ['vzqchmprmdsjsapi', 'chm_Gameplay', { ...PLAY, hints: '0', ...CHILD }, { id_game_play, grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'chm_Assessment', { ...ANSWER, ...CHILD }, { grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'chm_Walletscore', { ...WALLET, ...CHILD }, {}],
  ['vzqchmprmdsjsapi', 'prm_Gameplay', { ...PLAY, ...CHILD }, { id_game_play, grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'prm_Assessment', { ...ANSWER, attempts: 0, ...CHILD }, { grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'prm_InteractEvent', { ...EVENT, ...CHILD }, {}],
  ['vzqprmdsjsapi', 'prm_Gameplay', { ...PLAY, ...CHILD }, { id_game_play, grade: '6th Grade' }],
  ['vzqprmdsjsapi', 'prm_Assessment', { ...ANSWER, attempts: 0, ...CHILD }, { grade: '6th Grade' }],
])('%s: the life of %s rows', async (store, table, record, added) => {
  const [, mode, kind] = table.match(/^(chm_|prm_)?(.*)$/)!.map(part => part ?? '');
  const run = (name: string, ...values: unknown[]) => call(store, name, ...values);
  const rows = () => fetched(store, `${mode}fetchUnsynced${kind}Records`);
  const ids = async () => (await rows()).map(row => row.objid);

  for (let i = 0; i < 6; i++) run(`${mode}save${kind}`, { ...record, surplus: 'not kept' });
  expect((await rows())[1]).toEqual({ objid: 2, ...record, ...added });

  expect(run(`${mode}markSynced${kind}Records`, [])).toBe(true);
  run(`${mode}markSynced${kind}Records`, [3, 5]);
  run(`${mode}delete${kind}RecordsByIds`, []);
  run(`${mode}delete${kind}RecordsByIds`, [1]);
  expect(await ids()).toEqual([2, 4, 6]);
  run(`${mode}deleteSynced${kind}Records`);
  expect(await ids()).toEqual([2, 4, 6]);

  const [field] = Object.keys(record);
  expect(run(`${mode}save${kind}`, { ...record, [field]: '' })).toBe(false);
  const refusal = `ERROR: ${mode}save${kind}: values for one or more input parameters are missing.`;
  expect(errors[0]).toBe(`${stores[store].label}: ${refusal}`);
  expect(await ids()).toEqual([2, 4, 6]);
});

test('interactions are sent in the form of the learning platform', async () => {
  vzqchmprmdsjsapi.prm_saveInteractEvent({ ...EVENT, ...CHILD });
  vzqchmprmdsjsapi.syncTelemetryData();
  await soon(() => expect(posted).toHaveLength(1));
  const { event_type, res_id, ...event } = EVENT;
  const edata = { tavrin: { type: event_type, id: res_id } };
  expect(posted).toEqual([
    ['txvzqprmtavrinevents', [{ tavrin_eventid: 'OE_INTERACT', objid: 1, ...event, edata, ...CHILD }]],
  ]);
});

test('the list of challenge games', async () => {
  const entry = {
    id: 7,
    id_game: 'NOAG1.1',
    game_description: '',
    id_grade: '1',
    gametoopen: '',
    prerequisitegame: '',
  };
  vzqchmprmdsjsapi.chm_saveGameMasterData(entry);
  expect(vzqchmprmdsjsapi.chm_saveGameMasterData({ ...entry, id_grade: '' })).toBe(false);
  expect(await fetched('vzqchmprmdsjsapi', 'chm_fetchGameMasterData')).toEqual([entry]);
  vzqchmprmdsjsapi.chm_deleteGameMasterData();
  expect(await fetched('vzqchmprmdsjsapi', 'chm_fetchGameMasterData')).toEqual([]);
});

test('a store opens itself at its first use', async () => {
  const store = new Store('new', 'new', ['CREATE TABLE mark (points)']);
  await store.perform('save', database => database.run('INSERT INTO mark VALUES (7)'));
  expect(await store.perform('read', database => database.all('SELECT * FROM mark'))).toEqual([{ points: 7 }]);
  store.deleteDS();
});

test('a closed store only tells that it is closed; opened again it keeps its rows', async () => {
  const save = () => vzqprmdsjsapi.prm_saveGameplay({ ...PLAY, ...CHILD });
  save();
  vzqprmdsjsapi.initializeDS();
  expect(await fetched('vzqprmdsjsapi', 'prm_fetchUnsyncedGameplayRecords')).toHaveLength(1);
  vzqprmdsjsapi.dropTables();
  save();
  await soon(() => expect(errors[0]).toMatch(/^vzqprmdsjsapi: prm_saveGameplay: failed.*no such table/));
  vzqprmdsjsapi.deleteDS();
  save();
  const closed = 'vzqprmdsjsapi: prm_saveGameplay: failedThe database is closed.';
  await soon(() => expect(errors[1]).toBe(closed));
  vzqprmdsjsapi.initializeDS();
  expect(await fetched('vzqprmdsjsapi', 'prm_fetchUnsyncedGameplayRecords')).toEqual([]);
});
