// Calls the operations on the records that scripts outside the app use, with the real database.
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { Value } from '../../src/device/database';
import { telInitializer2 as older } from '../../src/outside/games/olderReports';
import { RESTAPImgr as olderRESTAPImgr, vzsdsjsapi } from '../../src/outside/games/olderStore';
import { telInitializer, telInitializer2 } from '../../src/outside/games/reports';
import { RESTAPImgr, vzqchmprmdsjsapi, vzqprmdsjsapi } from '../../src/outside/operators/stores';
import { vzqchmprmdsjsapi as withoutEdition } from '../../src/outside/operators/storeWithoutEdition';
import { Store } from '../../src/records/store';
import { steerDevice } from '../device/steered';
import { soon } from '../play/soon';
import { freshStores } from '../records/stored';

type Row = Record<string, Value>;
const stores = { vzqchmprmdsjsapi, vzqprmdsjsapi, withoutEdition, vzsdsjsapi };
type Name = keyof typeof stores;
/** Calls an operation by its name, as scripts on the page do. */
const call = (store: Name, name: string, ...values: unknown[]) =>
  (stores[store] as unknown as Record<string, (...values: unknown[]) => unknown>)[name](...values);

const LABELS = {
  vzqchmprmdsjsapi: 'VZQCHMPRMDSJSAPI',
  vzqprmdsjsapi: 'vzqprmdsjsapi',
  withoutEdition: 'VZQCHMPRMDSJSAPI',
  vzsdsjsapi: 'VZSJSAPI',
};

let errors: string[];
let posted: [string, Row[]][];
/** The ids that the backend acknowledges. */
let saved: number[];

beforeEach(async () => {
  errors = [];
  posted = [];
  saved = [];
  vi.spyOn(console, 'error').mockImplementation(line => void errors.push(line));
  steerDevice().answers((address, request) => {
    posted.push([address.split('/').pop()!, JSON.parse(String(request?.body))]);
    return Response.json({ saved });
  });
  await freshStores();
  for (const store of [withoutEdition, vzsdsjsapi]) {
    store.deleteDS();
    store.initializeDS();
  }
});

const fetched = (store: Name, fetch: string) => new Promise<Row[]>(done => void call(store, fetch, done));

/** The rows of the oldest games belong to an access token. They have no game play and no time. */
const TOKEN = { access_token: 'secret' };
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
const id_game_play = expect.stringMatching(/^z(qx?|s)[a-z0-9]{12}$/);

test.each<[Name, string, Row, object]>([
  ['vzqchmprmdsjsapi', 'chm_Gameplay', { ...PLAY, hints: '0', ...CHILD }, { id_game_play, grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'chm_Assessment', { ...ANSWER, ...CHILD }, { grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'chm_Walletscore', { ...WALLET, ...CHILD }, {}],
  ['vzqchmprmdsjsapi', 'prm_Gameplay', { ...PLAY, ...CHILD }, { id_game_play, grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'prm_Assessment', { ...ANSWER, attempts: 0, ...CHILD }, { grade: '1st Grade' }],
  ['vzqchmprmdsjsapi', 'prm_InteractEvent', { ...EVENT, ...CHILD }, {}],
  ['vzqprmdsjsapi', 'prm_Gameplay', { ...PLAY, ...CHILD }, { id_game_play, grade: '6th Grade' }],
  ['vzqprmdsjsapi', 'prm_Assessment', { ...ANSWER, attempts: 0, ...CHILD }, { grade: '6th Grade' }],
  ['withoutEdition', 'chm_Gameplay', { ...PLAY, hints: '0', ...CHILD }, { id_game_play }],
  ['withoutEdition', 'prm_Assessment', { ...ANSWER, attempts: 0, ...CHILD }, {}],
  ['vzsdsjsapi', 'Gameplay', { ...PLAY, ...TOKEN }, { id_game_play }],
  ['vzsdsjsapi', 'Assessment', { ...ANSWER, attempts: 0, ...TOKEN }, {}],
  ['vzsdsjsapi', 'InteractEvent', { ...EVENT, ...TOKEN }, {}],
])('%s: the life of %s rows', async (store, table, record, added) => {
  const [kind, mode = ''] = table.split(/(?<=_)/).reverse();
  const run = (name: string, ...values: unknown[]) => call(store, name, ...values);
  const rows = () => fetched(store, `${mode}fetchUnsynced${kind}Records`);
  const ids = async () => (await rows()).map(row => row.objid);

  for (let i = 0; i < 6; i++) run(`${mode}save${kind}`, { ...record, surplus: 'not kept' });
  expect((await rows())[1]).toEqual({ objid: 2, ...record, ...added });

  expect(run(`${mode}markSynced${kind}Records`, [])).toBe(true);
  run(`${mode}markSynced${kind}Records`, [3, 5]);
  run(`${mode}delete${kind}RecordsByIds`, []);
  run(`${mode}delete${kind}RecordsByIds`, [1]);
  expect([await ids(), errors]).toEqual([[2, 4, 6], []]);
  run(`${mode}deleteSynced${kind}Records`);
  expect(await ids()).toEqual([2, 4, 6]);

  const [field] = Object.keys(record);
  expect(run(`${mode}save${kind}`, { ...record, [field]: '' })).toBe(false);
  const refusal = `ERROR: ${mode}save${kind}: values for one or more input parameters are missing.`;
  expect(errors[0]).toBe(`${LABELS[store]}: ${refusal}`);
  expect(await ids()).toEqual([2, 4, 6]);

  if (store !== 'vzsdsjsapi') return;
  run(`deleteAll${kind}Records`);
  expect(await ids()).toEqual([]);
});

test('interactions are sent in the format of the learning platform', async () => {
  call('vzqchmprmdsjsapi', 'prm_saveInteractEvent', { ...EVENT, ...CHILD });
  vzqchmprmdsjsapi.syncTelemetryData();
  await soon(() => expect(posted).toHaveLength(1));
  const { event_type, res_id, ...event } = EVENT;
  const edata = { tavrin: { type: event_type, id: res_id } };
  expect(posted).toEqual([
    ['txvzqprmtavrinevents', [{ tavrin_eventid: 'OE_INTERACT', objid: 1, ...event, edata, ...CHILD }]],
  ]);
});

test('games that belong to the page report as our own do', async () => {
  telInitializer.gameIdInit('unity1_1', 1);
  telInitializer.tele_saveAssessment(1, 'whatever', 7, 2, 3);
  telInitializer2.gameIdInit2('NOAG1.1');
  const level = { scene: { key: 'addition' }, sceneCount: 2, AnsTimerCount: 0 };
  telInitializer2.gameQuestionStart(level, 1);
  level.AnsTimerCount = 4;
  telInitializer2.gameWrongAns();
  telInitializer2.gameCorrectAns();
  telInitializer2.syncToServer();
  const rows = (fetch: string) => fetched('vzqchmprmdsjsapi', fetch);
  const [play] = await rows('prm_fetchUnsyncedGameplayRecords');
  expect(await rows('prm_fetchUnsyncedAssessmentRecords')).toMatchObject([
    { id_game_play: play.id_game_play, id_question: 'unity1_1-Q1#SCR-3', pass: 'yes', time2answer: 7, attempts: 2 },
  ]);
  expect(await rows('chm_fetchUnsyncedAssessmentRecords')).toMatchObject([
    { id_question: 'NOAG1.1-Q1#SCR-2', pass: 'no', time2answer: 4 },
  ]);
  expect(await rows('chm_fetchUnsyncedWalletscoreRecords')).toHaveLength(1);
});

test('the oldest games report their last answer when they are over', async () => {
  older.gameIdInit2('NOAG1.1', 'challenge');
  older.tele_saveAssessment2(1, 'no', 9, 1, 1);
  older.tele_saveAssessment2(1, 'yes', 4, 1, 2);
  older.syncToServer(2);
  older.syncToServer(2);
  const [play, ...more] = await fetched('vzqchmprmdsjsapi', 'chm_fetchUnsyncedGameplayRecords');
  expect([play, more]).toMatchObject([{ id_game: 'NOAG1.1', hints: '2', ...CHILD }, []]);
  expect(await fetched('vzqchmprmdsjsapi', 'chm_fetchUnsyncedAssessmentRecords')).toMatchObject([
    { id_game_play: play.id_game_play, id_question: 'NOAG1.1-Q1#SCR-2', pass: 'yes', time2answer: 4 },
  ]);
});

test('the oldest games keep answers without a game play, and no log line has their access token', async () => {
  const log = vi.spyOn(console, 'log');
  vzsdsjsapi.debugalerts = true;
  onTestFinished(() => {
    vzsdsjsapi.debugalerts = false;
    log.mockRestore();
  });
  const { id_game_play, date_time_submission, ...answer } = ANSWER;
  vzsdsjsapi.saveAssessment({
    id_game_play: undefined,
    ...answer,
    attempts: 1,
    date_time_submission: undefined,
    ...TOKEN,
  });
  expect(vzsdsjsapi.saveInteractEvent({ ...EVENT, event_type: '', res_id: '', ...TOKEN })).toBe(false);
  expect(errors[1]).toBe('VZSJSAPI: saveInteractEvent: event_type is null');
  saved = [1];
  vzsdsjsapi.syncTelemetryData();
  await soon(() => expect(log.mock.calls.flat()).toContain('{"saved":[1]}'));
  expect(posted).toEqual([
    [
      'txvzsgameplaydetail',
      [{ objid: 1, ...TOKEN, id_game_play: null, ...answer, attempts: 1, date_time_submission: null }],
    ],
  ]);
  expect(log.mock.calls.flat()).toContain(
    `RESTAPImgr.invokeRESTAPI: apiname:${olderRESTAPImgr.vzsrestapi_baseurl}txvzsgameplaydetail`,
  );
  expect(log.mock.calls.flat().join()).not.toContain('secret');
});

test('rows that a caller posts itself are deleted when the backend has taken them', async () => {
  for (let i = 0; i < 3; i++) call('vzqchmprmdsjsapi', 'prm_saveAssessment', ANSWER);
  saved = [1, 3];
  const fetch = 'prm_fetchUnsyncedAssessmentRecords';
  RESTAPImgr.invokeRESTAPI('txvzqprmgameplaydetail', (await fetched('vzqchmprmdsjsapi', fetch)) as { objid: number }[]);
  await soon(async () => expect(await fetched('vzqchmprmdsjsapi', fetch)).toMatchObject([{ objid: 2 }]));
});

test('with debugalerts the log tells what happens to a row', async () => {
  const log = vi.spyOn(console, 'log');
  vzqprmdsjsapi.debugalerts = true;
  onTestFinished(() => {
    vzqprmdsjsapi.debugalerts = false;
  });
  call('vzqprmdsjsapi', 'prm_saveAssessment', ANSWER);
  const [{ objid }] = await fetched('vzqprmdsjsapi', 'prm_fetchUnsyncedAssessmentRecords');
  call('vzqprmdsjsapi', 'prm_markSyncedAssessmentRecords', [objid]);
  call('vzqprmdsjsapi', 'prm_deleteSyncedAssessmentRecords');
  const last = 'vzqprmdsjsapi: prm_deleteSyncedAssessmentRecords: success. resultSet.rowsAffected: 1';
  const lines = () => log.mock.calls.map(words => words.join(' '));
  await soon(() => expect(lines()).toContain(last));
  expect(lines()).toEqual([
    'grade ZQX',
    'vzqprmdsjsapi: Enter prm_saveAssessment. objData: zq0, g-Q1#SCR-1, yes, 0, t',
    'vzqprmdsjsapi: Exit prm_saveAssessment',
    'vzqprmdsjsapi: Enter prm_fetchUnsyncedAssessmentRecords',
    'vzqprmdsjsapi: Exit prm_fetchUnsyncedAssessmentRecords',
    'vzqprmdsjsapi: prm_saveAssessment: success',
    'vzqprmdsjsapi: resultSet.insertId: 1',
    'vzqprmdsjsapi: resultSet.rowsAffected: 1',
    'vzqprmdsjsapi: prm_fetchUnsyncedAssessmentRecords: success. Number of records:1',
    expect.stringMatching(/^vzqprmdsjsapi: arrObjs: \[{"objid":1,/),
    'vzqprmdsjsapi: Enter prm_markSyncedAssessmentRecords. ids:1  query: UPDATE prmgameplaydetailtbl SET synced = 1 WHERE id IN (?)',
    'vzqprmdsjsapi: Exit prm_markSyncedAssessmentRecords',
    'vzqprmdsjsapi: Enter prm_deleteSyncedAssessmentRecords',
    'vzqprmdsjsapi: Exit prm_deleteSyncedAssessmentRecords',
    'vzqprmdsjsapi: prm_markSyncedAssessmentRecords: success. resultSet.rowsAffected:1',
    last,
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
  store.delete();
});

test('a closed store refuses calls, and has its rows again when it is opened', async () => {
  const save = () => call('vzqprmdsjsapi', 'prm_saveGameplay', { ...PLAY, ...CHILD });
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
