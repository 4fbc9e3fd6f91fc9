/*
 * Runs the databases of the app in real browser windows that a test can open, crash and open
 * again. Before each test, a new window becomes `page` and the marks database is built afresh, so
 * a test may leave both in any state. Statements go from a window to its worker, which keeps the
 * records in files; what has survived is seen by crashing one window and reading from the next.
 * Trouble inside a worker comes from beforeWorkers, which has to be called before openWindow and
 * undone after it, so that later workers start unharmed.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { soon } from '../play/soon';
import { fillPhone } from './steered';
import { openWindow } from './window';

let page: Awaited<ReturnType<typeof openWindow>>;

const FIRST_RELEASE = ['CREATE TABLE mark (id INTEGER PRIMARY KEY, child TEXT, points INTEGER)'];
/**
 * Steps are added at the end and earlier ones stay as they are: a phone that has run the first
 * step then has just the second one to run.
 */
const NEXT_RELEASE = [...FIRST_RELEASE, 'ALTER TABLE mark ADD COLUMN place TEXT'];

beforeEach(async () => {
  vi.restoreAllMocks();
  page = await openWindow();
  await page.deleteDatabase('marks');
  await page.openDatabase('marks', FIRST_RELEASE).update();
});

afterAll(async () => (await openWindow()).deleteDatabase('marks'));

/**
 * The default is evaluated at each call, so count() asks the window that `page` holds at that
 * moment, even after a test has replaced it.
 */
const count = async (window = page) => (await window.openDatabase('marks').all('SELECT * FROM mark')).length;

test('values come back as they went in', async () => {
  const marks = page.openDatabase('marks');
  const names = [
    `O'Neil "); DROP TABLE mark; --`,
    'मछली ಮೀನು માછલી मासा ମାଛ மீன் చేప مچھلی fish',
    '🐟👩‍👩‍👧',
    '',
    null,
    undefined,
  ];
  for (const name of names) await marks.run('INSERT INTO mark (child, points) VALUES (?, ?)', [name, 0]);
  const rows = await marks.all<{ child: string | null; points: number }>('SELECT child, points FROM mark ORDER BY id');
  // Undefined is stored as NULL and comes back as null, while the empty string stays an empty
  // string.
  expect(rows).toEqual(names.map(name => ({ child: name ?? null, points: 0 })));
});

test('statements run in the order in which they are issued', async () => {
  const marks = page.openDatabase('marks');
  // None of the three calls is awaited before the next one is issued. The read in the middle must
  // see 1: an empty list would mean that it overtook the insert, and 2 that the update overtook
  // it.
  const first = marks.run('INSERT INTO mark (points) VALUES (1)');
  const seen = marks.all<{ points: number }>('SELECT points FROM mark');
  const second = marks.run('UPDATE mark SET points = 2');
  expect(await first).toEqual({ lastId: 1, changes: 1 });
  expect(await seen).toEqual([{ points: 1 }]);
  expect((await second).changes).toBe(1);
});

test('a batch is run as a whole or not at all', async () => {
  const marks = page.openDatabase('marks');
  const add = { sql: 'INSERT INTO mark (points) VALUES (?)', values: [5] };
  // The first statement is valid and would add a row. The count of 0 afterwards shows that it was
  // undone when the second one failed.
  await expect(marks.batch([add, { sql: 'INSERT INTO nowhere VALUES (1)' }])).rejects.toThrow('nowhere');
  expect(await count()).toBe(0);
  expect(await marks.batch([add, add])).toBe(2);
  expect(await count()).toBe(2);
});

test('every phone gets the columns that a later release has added', async () => {
  const add = (place: string) => ({ sql: 'INSERT INTO mark (place) VALUES (?)', values: [place] });
  await page.openDatabase('marks').run('INSERT INTO mark (child) VALUES (?)', ['Asha']);
  // The first round adds the column to a table that already has a row. The second opens the
  // changed table, where running ALTER TABLE again would fail because the column exists.
  for (const place of ['today', 'tomorrow']) {
    page.crash();
    page = await openWindow();
    await page.openDatabase('marks', NEXT_RELEASE).batch([add(place)]);
  }
  expect(await page.openDatabase('marks').all('SELECT child, place FROM mark')).toEqual([
    { child: 'Asha', place: null },
    { child: null, place: 'today' },
    { child: null, place: 'tomorrow' },
  ]);
  // Without a database, both steps have to run in one go.
  await page.deleteDatabase('marks');
  await page.openDatabase('marks', NEXT_RELEASE).batch([add('new phone')]);
  expect(await page.openDatabase('marks').all('SELECT place FROM mark')).toEqual([{ place: 'new phone' }]);
});

test('a crash in the middle of a batch leaves the rows as they were', async () => {
  const marks = page.openDatabase('marks');
  await marks.run('INSERT INTO mark (child) VALUES (?)', ['before']);
  // Three million rows keep the batch busy well beyond the 300 milliseconds after which the window
  // crashes, when the rows may be deleted but the batch is not finished.
  const slow = 'WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 3000000) ';
  void marks.batch([{ sql: `DELETE FROM mark` }, { sql: `${slow} INSERT INTO mark (points) SELECT i FROM n` }]);
  await new Promise(resume => setTimeout(resume, 300));
  page.crash();
  const reloaded = await openWindow();
  const rows = await reloaded.openDatabase('marks').all('SELECT child FROM mark');
  expect(rows).toEqual([{ child: 'before' }]);
});

test('the window opened last gets the databases, and the other one is told', async () => {
  const told = vi.fn();
  page.onOpenedElsewhere(told);
  await page.openDatabase('marks').run('INSERT INTO mark (points) VALUES (1)');
  const other = await openWindow();
  // The new window must find the row that the first one wrote, so the records change hands without
  // loss.
  expect(await count(other)).toBe(1);
  expect(told).toHaveBeenCalledOnce();
  await expect(count(page)).rejects.toThrow('another window');
});

/** Lets workers that start from now on run this line first. */
function beforeWorkers(line: string) {
  const file = (script: string) => URL.createObjectURL(new Blob([script], { type: 'text/javascript' }));
  const RealWorker = window.Worker;
  window.Worker = class extends RealWorker {
    constructor(address: string | URL, options?: WorkerOptions) {
      // Imports of a module run in their order, so the line has changed the worker's globals
      // before the real script starts. The address is made absolute because a relative one cannot
      // be resolved from a blob.
      super(file(`import '${file(line)}'; import '${new URL(address, location.href)}';`), options);
    }
  };
  return () => {
    window.Worker = RealWorker;
  };
}

test.each([0, 300_000])('a phone with %i bytes left reads its records and takes new ones', async left => {
  await page.openDatabase('marks').run('INSERT INTO mark (child) VALUES (?)', ['Asha']);
  // Free pages in the file are space reserved for later rows. The phone may be filled only once
  // they exist, as new rows could otherwise find no room.
  await soon(async () =>
    expect(await page.openDatabase('marks').all('PRAGMA freelist_count')).not.toEqual([{ freelist_count: 0 }]),
  );
  for (let start = 1; start <= 2; start++) {
    page.crash();
    await fillPhone(left);
    page = await openWindow();
    const marks = page.openDatabase('marks');
    // All 60 inserts are issued at once. With Asha's row, the count is 1 + 60 = 61 after the first
    // start and 121 after the second.
    await Promise.all(Array.from({ length: 60 }, (_, i) => marks.run('INSERT INTO mark (points) VALUES (?)', [i])));
    expect(await count()).toBe(1 + 60 * start);
  }
});

test('all databases of the app fit where three megabytes are left', async () => {
  page.crash();
  await fillPhone(3_000_000);
  page = await openWindow();
  const databases = Array.from({ length: 7 }, (_, i) => page.openDatabase(`game ${i}`, FIRST_RELEASE));
  // Waits until each of the seven databases has free pages, which shows that the reserves fit side
  // by side.
  await soon(async () => {
    const free = await Promise.all(databases.map(database => database.all('PRAGMA freelist_count')));
    expect(free).not.toContainEqual([{ freelist_count: 0 }]);
  });
  for (const i of databases.keys()) await page.deleteDatabase(`game ${i}`);
});

test('what a full phone cannot store is kept until the app closes', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  // A table left by an earlier run would make CREATE TABLE fail below.
  await page.deleteDatabase('new');
  page.crash();
  await fillPhone();
  page = await openWindow();
  const refused = vi.fn();
  page.onRefused(refused);
  await page.openDatabase('new').run('CREATE TABLE mark (points)');
  // The new table can be used although it could not be stored, and the marks database stays
  // readable beside it. The window hears of the refusal once, not at each statement.
  expect(await page.openDatabase('new').all('SELECT * FROM mark')).toEqual([]);
  expect(await count()).toBe(0);
  expect(refused).toHaveBeenCalledOnce();
});

test('records that cannot be opened are not taken for missing ones', async () => {
  await page.openDatabase('marks').run('INSERT INTO mark (points) VALUES (7)');
  page.crash();
  const restore = beforeWorkers(`
    FileSystemFileHandle.prototype.createSyncAccessHandle = () => Promise.reject(new Error('busy'));`);
  page = await openWindow();
  restore();
  // An error is right here and a count of 0 would be wrong: an app that took the records for
  // missing could begin new ones in their place.
  await expect(count()).rejects.toThrow('busy');
  // The changed method stays in the worker that has it, so this succeeds once a worker started
  // after restore() answers.
  await soon(async () => expect(await count()).toBe(1));
});

test('a child is known even if the phone is too busy at first to open its records', async () => {
  await page.openDatabase('marks').run('INSERT INTO mark (points) VALUES (7)');
  page.crash();
  const restore = beforeWorkers(`
    const { getDirectory } = navigator.storage;
    let calls = 0;
    navigator.storage.getDirectory = function () {
      return ++calls > 5 ? getDirectory.call(this) : Promise.reject(new DOMException('busy', 'UnknownError'));
    };`);
  page = await openWindow();
  restore();
  // Calls 1 to 5 are refused and the sixth passes. The first statement has to wait through all
  // that and not fail.
  expect(await count()).toBe(1);
});

/** Fills a page of a database's file with noise that begins like a page, as a bad block of the phone's memory may do. */
async function damage(database: string) {
  const root = await navigator.storage.getDirectory();
  const folder = await (await root.getDirectoryHandle('records')).getDirectoryHandle('.opaque');
  for await (const file of folder.values() as AsyncIterable<FileSystemFileHandle>) {
    const content = await file.getFile();
    // A file begins with the path of its database, ended by a zero. With that zero in the
    // comparison, a longer name such as /marks-wal does not match.
    if (!(await content.slice(0, 99).text()).startsWith(`/${database}\0`)) continue;
    // Without keepExistingData the file would start out empty, and all rows would be lost instead
    // of one page.
    const writing = await file.createWritable({ keepExistingData: true });
    // Values above 255 wrap round: the bytes begin with 13, 44, 137, and then 292 - 256 = 36.
    const noise = Uint8Array.from({ length: 4096 }, (_, i) => 13 + i * i * 31);
    await writing.write({ type: 'write', position: 4096 * 30, data: noise });
    await writing.close();
  }
}

/** Lets some of the first reads or writes of files fail. */
const failing = (use: 'read' | 'write', from: number, to: number) => `
  const files = FileSystemSyncAccessHandle.prototype;
  const { ${use} } = files;
  let times = 0;
  files.${use} = function (...values) {
    if (++times > ${from} && times <= ${to}) throw new Error('The disk fails');
    return ${use}.apply(this, values);
  };`;

test.each([
  ['keeps its readable rows, and takes new ones', ''],
  ['loses nothing more when the app is closed during its repair', failing('write', 40, 1e9)],
  ['loses nothing more when the disk cannot be read during its repair', failing('read', 100, 103)],
])('a damaged database %s', async (_, trouble) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const marks = page.openDatabase('marks', NEXT_RELEASE);
  await marks.update();
  // A row holds 120 letters, so 6000 rows take over 720,000 bytes. The noise, which starts at byte
  // 122,880, therefore falls among them.
  const add = { sql: 'INSERT INTO mark (child) VALUES (?)', values: ['Asha'.repeat(30)] };
  await marks.batch(Array(6000).fill(add));
  // Moves the rows from the write-ahead log into the database file and empties the log, which
  // could otherwise still supply the page that is about to be damaged.
  await marks.all('PRAGMA wal_checkpoint(TRUNCATE)');
  page.crash();
  // The file cannot be written while the crashed window's worker still holds it open, so this is
  // repeated until it succeeds.
  await soon(() => damage('marks'));
  if (trouble) {
    const restore = beforeWorkers(trouble);
    page = await openWindow();
    restore();
    // The first 40 writes pass and the later ones fail, or reads 101 to 103 fail. The count has to
    // be refused then, as a smaller number would pass for the truth.
    await expect(count()).rejects.toThrow('disk I/O error');
    page.crash();
  }
  const restarted = await openWindow();
  // The new database knows which steps it has run.
  await restarted.openDatabase('marks', NEXT_RELEASE).update();
  const left = await count(restarted);
  // A page of 4096 bytes has room for at most 34 rows of 120 letters, so a repair that loses only
  // what was damaged keeps far more than 5800.
  expect(left).toBeGreaterThan(5800);
  expect(left).toBeLessThan(6000);
  // No row was read from the noise.
  expect(await restarted.openDatabase('marks').all('SELECT DISTINCT child FROM mark')).toEqual([
    { child: add.values[0] },
  ]);
  // The next id is 6001 although rows are gone: those that were kept have their old ids.
  expect(await restarted.openDatabase('marks').run(add.sql, add.values)).toEqual({ lastId: 6001, changes: 1 });
});

test('where storage is refused, records are kept until the app closes', async () => {
  const warned = vi.spyOn(console, 'warn').mockReturnValue();
  const restore = beforeWorkers(`
    navigator.storage.getDirectory = navigator.locks.request = () => Promise.reject(new Error('refused'));`);
  const refused = await openWindow();
  restore();
  const marks = refused.openDatabase('marks');
  await marks.run('CREATE TABLE mark (points)');
  await marks.run('INSERT INTO mark VALUES (7)');
  // The three statements share one database in memory, and the warning comes once for all of them.
  expect(await marks.all('SELECT * FROM mark')).toEqual([{ points: 7 }]);
  expect(warned).toHaveBeenCalledOnce();
});

test('a failed start is reported, and the next statement starts the worker again', async () => {
  const fail = `() => Promise.reject(new Error('no memory'))`;
  const restore = beforeWorkers(`WebAssembly.instantiate = WebAssembly.instantiateStreaming = ${fail};`);
  const poor = await openWindow();
  restore();
  await expect(count(poor)).rejects.toThrow();
  // The table from beforeEach is found empty, so the new worker has opened the stored records and
  // not begun new ones.
  await soon(async () => expect(await count(poor)).toBe(0));
});
