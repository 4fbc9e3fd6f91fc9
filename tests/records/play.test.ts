// The rows that a whole run leaves in the records, and how they reach the backend.
import { beforeEach, expect, test, vi } from 'vitest';
import { session } from '../../src/app/session';
import { challengeRecords, outboxes, practiceRecords } from '../../src/records';
import { steerDevice } from '../device/steered';
import { soon } from '../play/soon';
import { freshStores, rowsOf } from './stored';

let phone: ReturnType<typeof steerDevice>;
let posts: { api: string; rows: Record<string, unknown>[] }[];

beforeEach(async () => {
  await freshStores();
  vi.useFakeTimers({ toFake: ['Date', 'performance', 'setTimeout'], now: new Date(2027, 0, 2, 9, 7, 3) });
  phone = steerDevice();
  posts = [];
  phone.answers((address, request) => {
    const rows = JSON.parse(String(request?.body));
    posts.push({ api: address.split('/vzqchmprmlatest/')[1], rows });
    return Response.json({ saved: rows.map((row: { objid: number }) => row.objid) });
  });
  return () => void vi.useRealTimers();
});

const seconds = (count: number) => vi.advanceTimersByTime(count * 1000);
const name = expect.stringMatching(/^zqx?[a-z0-9]{12}$/);

test.each([
  ['grades 1 to 5', practiceRecords.juniors, outboxes.juniors, '1st Grade'],
  ['grades 6 to 8', practiceRecords.seniors, outboxes.seniors, '6th Grade'],
])('a practice game of %s', async (_, records, store, grade) => {
  records.begin('NSF_2_G6');
  for (let scene = 1; scene <= 6; scene++) {
    seconds(scene - 1);
    records.answered({ question: 1, scene, tries: scene, seconds: scene - 1 });
  }
  store.send();
  await soon(async () => expect(await rowsOf('prmgameplaydetailtbl', store)).toEqual([]));
  expect(await rowsOf('prmgameplaytbl', store)).toEqual([]);

  const child = { avatarname: 'Fish', deviceid: 'phone', grade };
  const [play, answers] = posts;
  expect(posts).toHaveLength(2);
  expect(play).toEqual({
    api: 'txvzqprmgameplay',
    rows: [{ objid: 1, ...child, id_game_play: name, id_game: 'NSF_2_G6', start_time: '2027:01:02:9:7:3' }],
  });
  expect(answers.api).toBe('txvzqprmgameplaydetail');
  expect(answers.rows).toHaveLength(6);
  expect(answers.rows[5]).toEqual({
    objid: 6,
    ...child,
    id_game_play: play.rows[0].id_game_play,
    id_question: 'NSF_2_G6-Q1#SCR-6',
    pass: 'yes',
    time2answer: 5,
    attempts: 6,
    date_time_submission: '2027:01:02:9:7:18',
  });
});

const state = 'addition_NOAG_1_1level1';

test('a challenge game', async () => {
  challengeRecords.begin('NOAG1.1');
  for (let scene = 1; scene <= 9; scene++) {
    seconds(scene);
    if (scene === 4) challengeRecords.hintUsed();
    challengeRecords.answered({ state, question: 1, scene, right: scene % 2 === 1, seconds: scene });
    seconds(2);
  }
  session.score = 75;
  challengeRecords.end();
  challengeRecords.end();
  outboxes.juniors.send();
  await soon(async () => expect(await rowsOf('chmwalletscoretbl')).toEqual([]));

  const child = { avatarname: 'Fish', deviceid: 'phone' };
  const [play, answers, wallet] = posts;
  expect(posts).toHaveLength(3);
  const game = { id_game: 'NOAG1.1', hints: '1', start_time: '2027:01:02:9:7:3', grade: '1st Grade' };
  expect(play).toEqual({ api: 'txvzqchmgameplay', rows: [{ objid: 1, id_game_play: name, ...game, ...child }] });
  expect(answers.api).toBe('txvzqchmgameplaydetail');
  expect(new Set(answers.rows.map(row => row.id_question)).size).toBe(9);
  expect(answers.rows[3]).toEqual({
    objid: 4,
    id_game_play: play.rows[0].id_game_play,
    id_question: 'NOAG1.1-Q1#SCR-4',
    pass: 'no',
    time2answer: 4,
    date_time_submission: '2027:01:02:9:7:19',
    grade: '1st Grade',
    ...child,
  });
  const stored = { objid: 1, ...child, score: 75, datetime_lastupdated: '2027:01:02:9:8:6' };
  expect(wallet).toEqual({ api: 'txvzqchmwalletscore', rows: [stored] });
});

test('a challenge game is sent when it is over, even if the phone has ended it', async () => {
  challengeRecords.begin('NOAG1.1');
  for (const scene of [1, 2]) {
    challengeRecords.hintUsed();
    challengeRecords.answered({ state, question: 1, scene, right: true, seconds: 0 });
  }
  outboxes.juniors.send();
  expect(await rowsOf('chmgameplaydetailtbl')).toHaveLength(2);
  expect(posts).toEqual([]);

  challengeRecords.release();
  outboxes.juniors.send();
  await soon(async () => expect(await rowsOf('chmgameplaydetailtbl')).toEqual([]));
  const [play, answers] = posts;
  expect(posts).toHaveLength(2);
  expect(play.rows).toMatchObject([{ id_game: 'NOAG1.1', hints: '2' }]);
  expect(answers.rows.map(row => row.id_question)).toEqual(['NOAG1.1-Q1#SCR-1', 'NOAG1.1-Q1#SCR-2']);
});

test('six right answers close a practice set, and every fifth set asks for a rating', () => {
  const calls: string[] = [];
  const { nativeApp, store } = phone.device;
  vi.spyOn(nativeApp, 'screenViewStringPass').mockImplementation((screen, same) => void calls.push(screen, same));
  vi.spyOn(nativeApp, 'startPracticeActivity').mockImplementation(() => void calls.push('start'));
  vi.spyOn(nativeApp, 'finishPracticeActivity').mockImplementation(() => void calls.push('finish'));
  const rated = vi.spyOn(nativeApp, 'RateApp').mockReturnValue();
  store.remove('FirstTimeRate');
  const play = (answers: number) => {
    practiceRecords.juniors.begin('unity1_1');
    for (let scene = 1; scene <= answers; scene++) {
      practiceRecords.juniors.answered({ question: 1, scene, tries: 1, seconds: 0 });
    }
    vi.advanceTimersByTime(500);
  };

  play(5);
  expect(calls).not.toContain('finish');
  expect(session.rateCount).toBe(0);
  calls.length = 0;
  play(6);
  const shown = ['Practice_screen', 'Practice_screen'];
  const completed = ['practice_completion_screen', 'practice_completion_screen', 'finish'];
  expect(calls).toEqual(['start', ...Array(6).fill(shown).flat(), ...completed]);
  expect(session.rateCount).toBe(1);

  for (let set = 2; set <= 9; set++) play(6);
  expect([rated.mock.calls.length, session.rateCount]).toEqual([1, 4]);
  store.set('FirstTimeRate', 'false');
  play(6);
  expect([rated.mock.calls.length, session.rateCount, store.get('FirstTimeRate')]).toEqual([2, 0, 'true']);

  // A game with five questions closes its set once, at its end.
  play(5);
  calls.length = 0;
  practiceRecords.juniors.endSet();
  practiceRecords.juniors.endSet();
  expect(calls).toEqual(completed);
});
