// Runs inside the page: stores and sends answers, and measures how long they block the page.
import { session } from '../src/app/session';
import { openDatabase } from '../src/device/database';
import { outbox, practiceRecords } from '../src/records';
import type { Figure } from './figure';

/** Returns the longest time in milliseconds for which `work` has blocked the page. */
async function longestPause(work: Promise<unknown>) {
  const { port1, port2 } = new MessageChannel();
  let longest = 0;
  let last = performance.now();
  port1.onmessage = () => {
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
    port2.postMessage(null);
  };
  port2.postMessage(null);
  await work;
  port1.close();
  return longest;
}

const store = outbox.juniors;
const count = async () => (await openDatabase(store.databaseName).all('SELECT id FROM prmgameplaydetailtbl')).length;

export async function measure(): Promise<Figure[]> {
  Object.assign(session, { avatarName: 'Fish', deviceId: 'bench' });
  const { log } = console;
  console.log = () => {};
  store.open();
  await count();

  const answers = async () => {
    practiceRecords.juniors.begin('bench');
    for (let scene = 1; scene <= 1000; scene++) {
      practiceRecords.juniors.answered({ question: 1, scene, tries: 1, seconds: 3 });
      if (scene % 10 === 0) await new Promise(requestAnimationFrame);
    }
    await count();
  };
  const storing = await longestPause(answers());

  await openDatabase(store.databaseName).run(`INSERT INTO prmgameplaydetailtbl
    (id_game_play, id_question, pass, time2answer, attempts, date_time_submission, avatarname, deviceid, grade)
    WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 9000)
    SELECT 'bench', 'unity1_1-Q1#SCR-' || i, 'yes', 3, 1, '2027:01:01:9:0:0', 'Fish', 'bench', '1st Grade' FROM n`);
  const start = performance.now();
  store.send();
  while ((await count()) > 0);
  const sending = performance.now() - start;
  console.log = log;

  return [
    { name: 'Longest pause while 1,000 answers are stored, ms', figure: storing, most: 16 },
    { name: 'Sending 10,000 answers, ms', figure: sending, most: 2000 },
  ];
}
