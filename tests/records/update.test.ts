// A phone whose app is updated keeps its records, and takes new ones.
import { expect, test } from 'vitest';
import { JUNIORS, SENIORS } from '../../src/accounts/editions';
import { session } from '../../src/app/session';
import { openDatabase } from '../../src/device/database';
import { challengeRecords, learningTime, practiceRecords } from '../../src/records';
import { steerDevice } from '../device/steered';
import { openWindow } from '../device/window';
import { soon } from '../play/soon';

const sent = (columns: string) => `id INTEGER PRIMARY KEY AUTOINCREMENT, ${columns}, synced INTEGER NOT NULL DEFAULT 0`;
const PRACTICE = {
  prmgameplaytbl: sent('avatarname TEXT, deviceid TEXT, grade TEXT, id_game_play TEXT, id_game TEXT, start_time TEXT'),
  prmgameplaydetailtbl: sent(
    `avatarname TEXT, deviceid TEXT, grade TEXT, id_game_play TEXT, id_question TEXT, pass TEXT, time2answer INTEGER,
      attempts INTEGER, date_time_submission TEXT`,
  ),
};
const CHALLENGES = {
  chmgameplaytbl: sent(
    'id_game_play TEXT, id_game TEXT, avatarname TEXT, deviceid TEXT, grade TEXT, start_time TEXT, hints',
  ),
  chmgameplaydetailtbl: sent(
    `id_game_play TEXT, id_question TEXT, pass TEXT, time2answer INTEGER, date_time_submission TEXT, avatarname TEXT,
      deviceid TEXT, grade TEXT`,
  ),
  chmwalletscoretbl: sent('avatarname TEXT, deviceid TEXT, score INTEGER, datetime_lastupdated TEXT'),
};
const PROGRESS = {
  UserProgress: `id INTEGER PRIMARY KEY AUTOINCREMENT, deviceId TEXT, grade TEXT, microConcept TEXT, gradeTopics TEXT,
    gameId TEXT, totalLearingTimeinHrs TEXT, totalLearingTimeinMins TEXT, totalLearingTimeinSecs TEXT, score INTEGER`,
};
const CHILD = { user: 'uid text, name text primary key, language text, deviceId text, grade text' };

/** The databases as the last release has created them. Update them after each release. */
const RELEASED = {
  vzqchmprm: { ...CHALLENGES, ...PRACTICE },
  vzqprm: PRACTICE,
  zqdbdetails: PROGRESS,
  zqxdbdetails: PROGRESS,
  zqreglogin: CHILD,
  zqregloginzqx: CHILD,
};
const tables = Object.entries(RELEASED).flatMap(([database, released]) =>
  Object.entries(released).map(([table, columns]) => ({ database, table, columns })),
);

test('databases of the last release can be read, and take new rows', async () => {
  // Deletes what other tests have left, since there are files for only so many databases. Their pages may still be closing.
  const phone = await navigator.storage.getDirectory();
  const isGone = (error: DOMException) => expect(error.name).toBe('NotFoundError');
  await soon(() => phone.removeEntry('records', { recursive: true }).catch(isGone));
  const before = await openWindow();
  for (const { database, table, columns } of tables) {
    await before.openDatabase(database).run(`CREATE TABLE ${table} (${columns})`);
    await before.openDatabase(database).run(`INSERT INTO ${table} DEFAULT VALUES`);
  }
  before.crash();

  steerDevice();
  Object.assign(session, { avatarName: 'Fish', deviceId: 'phone', score: 50 });
  for (const records of Object.values(practiceRecords)) {
    records.begin('NSF_2_G6');
    records.answered({ question: 1, scene: 1, tries: 1, seconds: 4 });
  }
  learningTime.seniors.addTime({ gameId: 'NSF_2_G6', grade: 6, microConcept: 'Algebra', gradeTopics: 'Integers' }, 4);
  challengeRecords.begin('NOAG1.1');
  challengeRecords.answered({ state: 'NSF_2_G6', question: 1, scene: 1, right: true, seconds: 3 });
  challengeRecords.end();
  for (const { children } of [JUNIORS, SENIORS]) await children.keep(session);

  const count = async ({ database, table }: (typeof tables)[number]) =>
    (await openDatabase(database).all(`SELECT 1 FROM ${table}`)).length;
  await soon(async () => expect(await Promise.all(tables.map(count))).toEqual(tables.map(() => 2)));
});
