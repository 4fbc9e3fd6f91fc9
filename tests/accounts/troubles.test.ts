import { beforeEach, expect, test, vi } from 'vitest';
import { JUNIORS, SENIORS } from '../../src/accounts/editions';
import { tellNotStored, watchRecords } from '../../src/accounts/trouble';
import { useDevice } from '../../src/device';
import { type Server, steerDevice } from '../device/steered';
import { openWindow } from '../device/window';
import { soon } from '../play/soon';
import { forgetAll, NewChild, withPacks } from './newChild';

const OFFLINE = 'please check your internet connection and try again';

let phone: ReturnType<typeof steerDevice>;
beforeEach(async () => {
  phone = steerDevice();
  document.querySelectorAll('.toast').forEach(toast => void toast.remove());
  await forgetAll();
});

/** Ends all troubles. */
const mended = () => {
  phone.line('good');
  phone.answers(withPacks(fetch));
};

test('a first start without a network goes on by itself when there is one', async () => {
  phone.line('off');
  const child = await NewChild.starts();
  await child.registers('classes-1-5', 'తెలుగు', 'మొదలు');
  await child.isTold(OFFLINE);
  await child.touch('हिन्दी');
  mended();
  await child.arrives(JUNIORS.profile);
  await child.sees('शुरू');
  expect(await JUNIORS.children.all()).toMatchObject([{ languageSelected: 'Hindi' }]);
});

const answering =
  (endpoint: string, reply: unknown): Server =>
  (address, request) =>
    address.endsWith(endpoint) ? Response.json(reply) : fetch(address, request);

test.each<[string, string, () => void]>([
  ['is down', 'Login failed, please try again', () => phone.line('down')],
  ['answers nonsense', 'Login failed, please try again', () => phone.line('nonsense')],
  ['gives no token', 'Login failed, please try again', () => phone.answers(answering('/login', { status: 'success' }))],
  [
    'refuses',
    'failed\nThe class is full',
    () => phone.answers(answering('/login', { status: 'failed', description: 'The class is full' })),
  ],
  ['has no profile', 'Fetching profile failed, please try again', () => phone.answers(answering('/getchild', [7]))],
])('when the backend %s the child is told and tries again', async (_, words, trouble) => {
  const child = await NewChild.starts();
  trouble();
  await child.registers('classes-6-8', 'English', 'Start');
  await child.isTold(words);
  expect(await SENIORS.children.all()).toEqual([]);
  mended();
  await child.touch('Start');
  await child.arrives(SENIORS.profile);
  await child.sees('Start');
});

test('a slow backend is waited for', async () => {
  const child = await NewChild.starts();
  phone.line('slow');
  await child.registers('classes-1-5', 'English', 'Start');
  await child.arrives(JUNIORS.splash);
});

test.each<[string, string, Server]>([
  ['cannot be fetched', 'Download Failed', () => new Response('', { status: 500 })],
  ['is damaged', 'Download Failed', () => new Response('PK')],
  ['breaks off with the network', OFFLINE, () => Promise.reject(phone.line('off'))],
])('when a content pack %s the child is told and tries again', async (_, words, broken) => {
  const child = await NewChild.starts();
  phone.answers(withPacks(fetch, broken));
  await child.registers('classes-1-5', 'தமிழ்', 'தொடங்கு');
  await child.isTold(words);
  phone.answers(withPacks(fetch));
  await child.touch('மீண்டும்');
  await child.touch('தொடங்கு');
  await child.arrives(JUNIORS.preloader);
});

test('a child who tries another language without a network goes back to its own and plays', async () => {
  const child = await NewChild.starts();
  phone.answers(withPacks(fetch));
  await child.registers('classes-1-5', 'தமிழ்', 'தொடங்கு');
  await child.arrives(JUNIORS.profile);
  await child.sees('தொடங்கு');
  phone.line('off');
  for (const [language, start] of [
    ['हिन्दी', 'शुरू'],
    ['தமிழ்', 'தொடங்கு'],
  ]) {
    await child.touch('speaks');
    await child.touch(language);
    await child.touch(start);
    await child.arrives(JUNIORS.profile);
    await child.sees('regBackArrow');
  }
  await child.touch('தொடங்கு');
  await child.arrives(JUNIORS.preloader);
});

test('a child can play when nothing can be stored', async () => {
  const child = await NewChild.starts();
  vi.spyOn(JUNIORS.children.zqdbhandler, 'all').mockImplementation(async sql => {
    if (sql.startsWith('insert')) throw new Error('database or disk is full');
    return [];
  });
  phone.storageFull();
  phone.answers(withPacks(fetch));
  await child.registers('classes-1-5', 'हिन्दी', 'शुरू');
  await child.isTold('इस फ़ोन में जगह नहीं बची');
  await child.arrives(JUNIORS.profile);
  await child.touch('शुरू');
  await child.arrives(JUNIORS.preloader);
  vi.restoreAllMocks();
});

test('a page without https does not say that the phone is full', async () => {
  vi.stubGlobal('isSecureContext', false);
  tellNotStored();
  expect(document.querySelector('.toast')!.textContent).toMatch(/^Without https/);
  vi.unstubAllGlobals();
});

test("a child can go on when the browser's database never answers", async () => {
  const silent = vi.spyOn(indexedDB, 'open').mockReturnValue({} as IDBOpenDBRequest);
  phone = steerDevice();
  const child = await NewChild.starts();
  phone.answers(withPacks(fetch, () => Promise.reject(phone.line('off'))));
  await child.registers('classes-1-5', 'English', 'Start');
  await child.isTold(OFFLINE);
  await child.sees('regBackArrow');
  mended();
  await child.touch('Again');
  await child.touch('Start');
  await child.arrives(JUNIORS.preloader);
  silent.mockRestore();
});

test('children that cannot be read are read again', async () => {
  const child = await NewChild.starts();
  vi.spyOn(JUNIORS.children.zqdbhandler, 'all').mockRejectedValueOnce(new Error('busy'));
  await child.touch('classes-1-5');
  await child.isTold('something went wrong Try Again');
  await child.touch('Again');
  await child.arrives(JUNIORS.registration);
});

// The last test, since this window loses its databases until it is reloaded.
test('a child who has opened the games twice can choose the window in which it plays on', async () => {
  const reload = vi.fn();
  useDevice({ ...phone.device, reload });
  watchRecords();
  const child = await NewChild.starts();
  await openWindow();
  await child.isTold('open in another window');
  phone.back();
  await soon(() => expect(reload).toHaveBeenCalled());
});
