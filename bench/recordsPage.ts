// Runs inside the page: stores and sends answers, and compares the time with the least that it could take.
import { ApiConfig } from '../src/app/apiConfig';
import { session } from '../src/app/session';
import { openDatabase } from '../src/device/database';
import { outboxes, practiceRecords } from '../src/records';
import { withIds } from '../src/records/rows';
import { type Figure, median } from './figure';

const TRIES = 9;
const { juniors } = outboxes;
const database = () => openDatabase(juniors.databaseName);

/** Measures two things alternately. Returns their typical ratio. */
async function typical(one: () => Promise<number>, other: () => Promise<number>) {
  const ratios: number[] = [];
  for (let i = 0; i < TRIES; i++) ratios.push((await one()) / (await other()));
  return median(ratios);
}

/** Returns how often in a millisecond the page is free for other work, while it does this work before each frame. */
async function freedom(work: () => void) {
  const { port1, port2 } = new MessageChannel();
  let times = 0;
  port1.onmessage = () => {
    times++;
    port2.postMessage(null);
  };
  port2.postMessage(null);
  const start = performance.now();
  while (performance.now() - start < 100) {
    work();
    await new Promise(requestAnimationFrame);
  }
  port1.close();
  return times / (performance.now() - start);
}

let scene = 0;
function storeTen() {
  for (let i = 0; i < 10; i++) {
    practiceRecords.juniors.answered({ question: 1, scene: ++scene, tries: 1, seconds: 3 });
  }
}

/** Returns the milliseconds in which 10,000 answers leave the phone. */
async function sent(send: () => Promise<void>) {
  await database().run('DELETE FROM prmgameplaydetailtbl');
  await database().run(`INSERT INTO prmgameplaydetailtbl
    (id_game_play, id_question, pass, time2answer, attempts, date_time_submission, avatarname, deviceid, grade)
    WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 10000)
    SELECT 'bench', 'unity1_1-Q1#SCR-' || i, 'yes', 3, 1, '2027:01:01:9:0:0', 'Fish', 'bench', '1st Grade' FROM n`);
  const start = performance.now();
  await send();
  return performance.now() - start;
}

async function sendAsAlways() {
  juniors.send();
  while ((await database().all('SELECT id FROM prmgameplaydetailtbl LIMIT 1')).length);
}

/** Reads, posts and deletes the rows without the records' own code. */
async function sendPlainly() {
  const rows = await database().all<{ objid: number }>('SELECT *, id AS objid FROM prmgameplaydetailtbl');
  const url = `${ApiConfig.url('jspoint')}txvzqprmgameplaydetail`;
  const headers = { 'Content-Type': 'application/json' };
  await (await fetch(url, { method: 'POST', headers, body: JSON.stringify(rows) })).json();
  const ids = rows.map(({ objid }) => objid);
  const deletions = withIds('DELETE FROM prmgameplaydetailtbl', ids);
  await Promise.all(deletions.map(({ sql, values }) => database().run(sql, values)));
}

export async function measure(): Promise<Figure[]> {
  Object.assign(session, { avatarName: 'Fish', deviceId: 'bench' });
  const { log } = console;
  console.log = () => {};
  practiceRecords.juniors.begin('bench');
  const storing = await typical(
    () => freedom(() => {}),
    () => freedom(storeTen),
  );
  const sending = await typical(
    () => sent(sendAsAlways),
    () => sent(sendPlainly),
  );
  console.log = log;
  return [
    { name: 'A free page, against one that stores answers', figure: storing, most: 1.5 },
    { name: 'Sending 10,000 answers, against plain posts', figure: sending, most: 1.5 },
  ];
}
