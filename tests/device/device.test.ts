/*
 * Exercises the device as a browser provides it: files, downloads, the back button, questions, and
 * the small values of a child. Each test starts on a new phone whose store is restored and whose
 * files are removed, and `phone` then steers its connection, its storage and its back button. A
 * restart is played by making a second browserDevice or browserStore, which can know only what the
 * first has stored. Values lie in localStorage and, through a worker, in a copy in the values
 * database; the later tests set the two against each other to see which one wins.
 */
import { strToU8, zipSync } from 'fflate';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { browserDevice } from '../../src/device/browser';
import { openDatabase } from '../../src/device/database';
import { browserStore } from '../../src/device/store';
import { ValuesCopy } from '../../src/device/valuesCopy';
import { soon } from '../play/soon';
import { fillPhone, newPhone, steerDevice } from './steered';

let phone: ReturnType<typeof steerDevice>;
beforeEach(async () => {
  await newPhone();
  phone = steerDevice();
  await phone.device.store.restore();
  // Listing the root gives files and folders by name, and removing a folder takes its content
  // along.
  for (const file of await phone.device.files.list('')) await phone.device.files.remove(file);
});

const text = async (path: string) => (await phone.device.files.read(path))?.text();

test('files lie in folders and survive a restart', async () => {
  const { files } = phone.device;
  await files.write('packs/a.txt', 'first');
  await files.write('packs//menu/b.txt', 'second');
  await files.write('packs.txt', 'beside');
  const later = browserDevice().files;
  // Just the direct entries are listed, so the folder menu appears and its file b.txt does not.
  // Double and leading slashes make no difference to a path.
  expect(await later.list('packs/')).toEqual(['a.txt', 'menu']);
  expect(await (await later.read('/packs/menu/b.txt'))?.text()).toBe('second');
  await files.remove('packs');
  // Removing a folder must not go by the first letters of a path, or packs.txt would vanish with
  // packs.
  expect(await Promise.all(['packs', 'packs/a.txt', 'pack', 'packs.txt'].map(path => later.exists(path)))).toEqual([
    false,
    false,
    false,
    true,
  ]);
});

test('a file can be read from slow storage, but not from one that never answers', async () => {
  const { files } = phone.device;
  const asked: IDBRequest[] = [];
  const slow = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(path => {
    // Each request carries its path as the result, but stays unanswered until the test calls its
    // onsuccess.
    asked.push({ result: path } as IDBRequest);
    return asked.at(-1)!;
  });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => {
    vi.useRealTimers();
    slow.mockRestore();
  });
  const read = Promise.all(['a', 'b', 'c', 'd'].map(path => files.read(path)));
  await soon(() => expect(asked).toHaveLength(4));
  // Answers come after 4, 8 and 12 seconds. The file c arrives though it has waited 12 seconds,
  // while d, still unanswered 6 seconds after the last answer, is given up as undefined.
  for (const request of asked.slice(0, 3)) {
    await vi.advanceTimersByTimeAsync(4000);
    request.onsuccess!(new Event('success'));
  }
  await vi.advanceTimersByTimeAsync(6000);
  expect(await read).toEqual(['a', 'b', 'c', undefined]);
});

test('files can be read again after the browser has closed their storage', async () => {
  const opened = vi.spyOn(indexedDB, 'open');
  onTestFinished(() => opened.mockRestore());
  const { files } = browserDevice();
  await files.write('a.txt', 'first');
  const { result: storage } = opened.mock.results[0].value as IDBOpenDBRequest;
  // Closing a connection from a script sends no close event, so the device still holds the dead
  // connection and the next read finds nothing. The event sent by hand below stands for the one a
  // browser sends when it closes the storage itself, and makes the device open it again.
  storage.close();
  expect(await files.read('a.txt')).toBeUndefined();
  storage.dispatchEvent(new Event('close'));
  expect(await (await files.read('a.txt'))?.text()).toBe('first');
});

test('an address always leads to the current content of its file', async () => {
  const { files } = phone.device;
  // Asks for the address anew each time. Nothing here promises that an address handed out before a
  // write leads to the new content.
  const fetched = async () => (await fetch((await files.address('a.txt'))!)).text();
  expect(await files.address('a.txt')).toBeUndefined();
  await files.write('a.txt', 'old');
  expect(await fetched()).toBe('old');
  await files.write('a.txt', 'new');
  expect(await fetched()).toBe('new');
});

/**
 * The long text is compressed and the picture is stored as it is, so both kinds of entry are
 * unpacked.
 */
const pack = zipSync({
  'json/menu.json': strToU8('{"count": 1}'),
  'sounds/long.txt': strToU8('la '.repeat(50_000)),
  'assets/picture.png': [Uint8Array.from({ length: 999 }, (_, i) => i), { level: 0 }],
});

test('a pack is fetched and unpacked', async () => {
  const { downloads, files } = phone.device;
  phone.answers(() => new Response(pack, { headers: { 'Content-Length': `${pack.length}` } }));
  const progress = vi.fn();
  await downloads.download('packs/menu.zip', 'menu.zip', progress);
  expect(progress).toHaveBeenLastCalledWith(pack.length, pack.length);
  await downloads.unzip('menu.zip', 'www/');
  expect(await text('www/json/menu.json')).toBe('{"count": 1}');
  expect((await text('www/sounds/long.txt'))?.length).toBe(150_000);
  expect((await files.read('www/assets/picture.png'))?.size).toBe(999);
});

test('a zip made by another program can be unpacked', async () => {
  const { downloads, files } = phone.device;
  const name = 'a.txt';
  const zip = zipSync({ [name]: strToU8('a') });
  // A local header has 30 bytes before the name, so its extra field starts at 30 + 5 = 35. The
  // four bytes put in there are a field with id 1 and no data.
  const start = 30 + name.length;
  const other = new Uint8Array([...zip.slice(0, start), 1, 0, 0, 0, ...zip.slice(start)]);
  const view = new DataView(other.buffer);
  // The length of the extra field stands at byte 28 of the local header. The central directory
  // keeps its own length of 0, so an unpacker that used that one would start reading the content
  // four bytes too early.
  view.setUint16(28, 4, true);
  const listAt = other.length - 6;
  // The end record holds the offset of the central directory six bytes before the end of the file.
  // It has to grow by the four bytes that were put in before the directory.
  view.setUint32(listAt, view.getUint32(listAt, true) + 4, true);
  await files.write('other.zip', new Blob([other]));
  await downloads.unzip('other.zip', 'www');
  expect(await text('www/a.txt')).toBe('a');
});

test('a pack arrives over a slow connection, but not when no more data comes', async () => {
  const { downloads } = phone.device;
  let line!: ReadableStreamDefaultController;
  phone.answers((_, request) => {
    const body = new ReadableStream({
      start(controller) {
        line = controller;
      },
    });
    // A stream made by hand knows nothing of the request's signal, so the abort is passed on to
    // it. Otherwise the download would go on waiting for a part after being stopped.
    request!.signal!.addEventListener('abort', () => line.error(request!.signal!.reason));
    return new Response(body);
  });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const heard = vi.fn();
  const download = downloads.download('slow.zip', 'slow.zip', heard);
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const failed = expect(download).rejects.toThrow('Nothing came');
  await vi.advanceTimersByTimeAsync(0);
  // Parts come at 0, 20, 40 and 60 seconds, and each is reported. At 100 seconds the last one is
  // 40 seconds old, and the download has failed. A pause of 20 seconds must therefore be allowed,
  // however long the whole takes.
  for (let part = 1; part < 5; part++) {
    line.enqueue(new Uint8Array(1));
    await vi.advanceTimersByTimeAsync(20_000);
    expect(heard).toHaveBeenCalledTimes(part);
  }
  await vi.advanceTimersByTimeAsync(20_000);
  await failed;
});

const flipped = pack.slice();
// Flips the lowest bit of the middle byte. The pack was copied first, since the other cases still
// need it whole.
flipped[pack.length >> 1] ^= 1;

test.each([
  ['a changed byte', flipped],
  ['a missing end', pack.slice(0, -30)],
  ['a missing middle', new Uint8Array([...pack.slice(0, 500), ...pack.slice(900)])],
  ['a web page', strToU8('<h1>Welcome to our hotel</h1>')],
  ['nothing', new Uint8Array()],
])('a zip with %s leaves nothing behind', async (_, damaged) => {
  const { downloads, files } = phone.device;
  await files.write('menu.zip', new Blob([damaged]));
  await expect(downloads.unzip('menu.zip', 'www')).rejects.toThrow();
  // Entries that were sound must not remain either: a half-unpacked folder would look like a
  // complete one.
  expect(await files.exists('www')).toBe(false);
});

test('a download that fails or is stopped leaves no file', async () => {
  const { downloads, files } = phone.device;
  const download = (abort?: AbortSignal) => downloads.download(location.href, 'file', undefined, abort);
  phone.line('off');
  await expect(download()).rejects.toThrow();
  phone.answers(() => new Response('', { status: 404 }));
  await expect(download()).rejects.toThrow('HTTP 404');
  phone.line('good');
  // The connection is good again here, so the signal, aborted from the start, is what stops the
  // download.
  await expect(download(AbortSignal.abort())).rejects.toThrow();
  expect(await files.exists('file')).toBe(false);
});

test('with full storage everything works until the app closes, and the child is told', async () => {
  const { downloads, files, store } = phone.device;
  await files.write('menu.zip', new Blob([pack]));
  // The storage fills up after the zip is written, so the zip can be read but its content finds no
  // room.
  phone.storageFull();
  await downloads.unzip('menu.zip', 'www');
  await expect.element(page.getByText('This phone is full')).toBeVisible();
  store.set('AshaScore', '55');
  expect([await text('www/json/menu.json'), (await files.list('www')).sort(), store.get('AshaScore')]).toEqual([
    '{"count": 1}',
    ['assets', 'json', 'sounds'],
    '55',
  ]);
  // A second device does not see the folder, so its files were held in memory and end with the
  // app.
  expect(await browserDevice().files.exists('www')).toBe(false);
});

test('the back button calls the last listener, and first closes an open question', async () => {
  const { onBack, dialogs } = phone.device;
  const heard: string[] = [];
  const stops = ['menu', 'game'].map(name => onBack(() => heard.push(name)));
  // The first step reaches game, the listener added last. The second closes the question with
  // false and reaches no listener. Once game is removed, both later steps go to menu.
  phone.back();
  const answer = dialogs.confirm('Leave the game?');
  phone.back();
  expect(await answer).toBe(false);
  stops[1]();
  phone.back();
  const { index } = navigation.currentEntry!;
  history.back();
  await soon(() => expect(heard).toEqual(['game', 'menu', 'menu']));
  // Otherwise the next step back would leave the app.
  expect(navigation.currentEntry!.index).toBe(index);
  stops[0]();
});

test('the back button is heard again after nobody has listened to it', async () => {
  const { onBack } = phone.device;
  onBack(() => {})();
  const stepped = new Promise(done => window.addEventListener('popstate', done, { once: true }));
  history.back();
  // The step that nobody hears has to be over before the new listener is added, or that listener
  // might receive it.
  await stepped;
  const menu = vi.fn();
  const stop = onBack(menu);
  history.back();
  await soon(() => expect(menu).toHaveBeenCalledOnce());
  stop();
});

test('a question is answered by its buttons, and no touch reaches the game behind it', async () => {
  const game = vi.fn();
  // The listeners sit on the window, where touches arrive that nothing has stopped on the way. The
  // question has to hold back its own.
  for (const touch of ['mousedown', 'touchstart']) window.addEventListener(touch, game);
  const answer = phone.device.dialogs.confirm('Download again?');
  await page.getByRole('button', { name: 'OK' }).click();
  expect(await answer).toBe(true);
  expect(game).not.toHaveBeenCalled();
  for (const touch of ['mousedown', 'touchstart']) window.removeEventListener(touch, game);
});

const restarted = async () => {
  const store = browserStore();
  await store.restore();
  // The method is passed on without its store, so it must work without `this`.
  return ['AshaScore', 'AshaToken'].map(store.get);
};
/** Reads the copy of the values. The worker has stored all earlier changes by then. */
const copied = () => openDatabase('values').all('SELECT * FROM written');

/** Makes some changes, and closes the app before the browser has written them to the disk. */
async function losing(change: () => Promise<void>) {
  const onDisk = Object.entries(localStorage);
  await change();
  // The worker must have stored the copy before localStorage is turned back, or the test would
  // lose the change from both places.
  await copied();
  localStorage.clear();
  for (const [key, value] of onDisk) localStorage.setItem(key, value);
}

test('values survive when the app is closed before the browser has written them to the disk', async () => {
  const store = browserStore();
  store.set('AshaScore', '50');
  store.set('AshaToken', 'old');
  await losing(async () => {
    store.set('AshaScore', '95');
    store.remove('AshaToken');
  });
  // The removed token has to stay away although localStorage still holds 'old'. The second restart
  // shows that restoring leaves a state from which the next start gets the same values.
  expect(await restarted()).toEqual(['95', null]);
  expect(await restarted()).toEqual(['95', null]);
});

test('the same holds for what a child wins on a full phone', async () => {
  const store = browserStore();
  store.set('AshaScore', '50');
  // Space is reserved after the first screens.
  await soon(async () =>
    expect(await openDatabase('values').all('PRAGMA freelist_count')).not.toEqual([{ freelist_count: 0 }]),
  );
  await fillPhone();
  await losing(async () => {
    for (let won = 1; won <= 200; won++) {
      store.set('AshaScore', String(50 + won));
      store.set(`game${won}state`, 'fullycomplete');
      // Ends the current turn, so each round is sent to the copy by itself. Without it, all 200
      // rounds could go out as one write, and little would be asked of the full phone.
      await null;
    }
  });
  // The score is 50 + 200 = 250, the value of the last round.
  expect(await restarted()).toEqual(['250', null]);
  expect(store.get('game200state')).toBe('fullycomplete');
});

test('what is set while the copy is still being read is newer than the copy', async () => {
  const read = vi.spyOn(ValuesCopy.prototype, 'read');
  read.mockResolvedValue([['AshaScore', { value: '60', writes: 3 }]]);
  const store = browserStore();
  const restored = store.restore();
  // This comes after restore() has begun but before its copy is applied. The copy's 60 must not
  // replace it, even with its count of 3 writes.
  store.set('AshaScore', '95');
  await restored;
  expect(store.get('AshaScore')).toBe('95');
  read.mockRestore();
});

test('the copy that version 5.0.5 has left is taken over', async () => {
  const open = () =>
    new Promise<IDBDatabase>(done => {
      const request = indexedDB.open('written');
      request.onupgradeneeded = () => request.result.createObjectStore('written');
      request.onsuccess = () => done(request.result);
    });
  const before = await open();
  const table = before.transaction('written', 'readwrite').objectStore('written');
  table.put({ value: '95', writes: 2 }, 'AshaScore');
  before.close();
  expect(await restarted()).toEqual(['95', null]);
  await soon(async () => expect((await indexedDB.databases()).map(({ name }) => name)).not.toContain('written'));
  // The old database is gone by now and localStorage is emptied, so the value can come only from
  // the new copy.
  localStorage.clear();
  expect(await restarted()).toEqual(['95', null]);
});

test('a value without a copy stays as it is', async () => {
  const store = browserStore();
  store.set('AshaScore', '60');
  // With writes to the copy switched off, it stays at 60 and has no token at all. Restoring must
  // neither bring back the older score nor take the token for a removed one.
  const refused = vi.spyOn(ValuesCopy.prototype, 'write').mockReturnValue();
  store.set('AshaScore', '80');
  store.set('AshaToken', 'new');
  refused.mockRestore();
  expect(await restarted()).toEqual(['80', 'new']);
});

test('values that change together are stored together', async () => {
  const requests = vi.spyOn(Worker.prototype, 'postMessage');
  const store = browserStore();
  for (const key of ['AshaScore', 'AshaToken', 'AshaPlayed']) store.set(key, '1');
  // The three changes are gathered until the current turn ends, and then go to the worker in one
  // message.
  await null;
  expect(requests).toHaveBeenCalledOnce();
  requests.mockRestore();
});

test('a child can go on when the copy of its values never answers', async () => {
  const silent = vi.spyOn(ValuesCopy.prototype, 'read').mockReturnValue(new Promise(() => {}));
  // The mocked promise stays open for ever, so the test ends only if restore() stops waiting by
  // itself.
  await browserStore().restore();
  silent.mockRestore();
});
