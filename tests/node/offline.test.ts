import { readdir } from 'node:fs/promises';
import { createServer, type RequestListener } from 'node:http';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { serve } from '../../bench/start';
import { browserOptions } from '../../content/browser';

/** Milliseconds, enough for a busy machine. */
const PATIENCE = 120_000;

let app: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
let page: Page;

beforeAll(async () => {
  vi.stubEnv('NODE_ENV', 'production');
  app = await serve('.');
  browser = await chromium.launch(await browserOptions());
  page = await (await browser.newContext()).newPage();
  page.setDefaultTimeout(PATIENCE);
  await page.goto(app.address);
  // The page is stored last.
  await vi.waitUntil(() => page.evaluate(async () => !!(await caches.match('./'))), { timeout: PATIENCE });
});
afterAll(() => browser.close());

test('the page is stored after the files that it needs', async () => {
  const kept = await page.evaluate(async () => (await (await caches.open('app')).keys()).map(({ url }) => url));
  expect([kept.length > 1, kept.at(-1)]).toEqual([true, app.address]);
});

const opens = async () => {
  await page.reload();
  await page.waitForFunction(() => globalThis.game?.scene?.isActive('mainScreen'));
};

test('callers outside the app find it by its names', async () => {
  await opens();
  const names = [
    'ApiConfig',
    'parser',
    'quizQuest',
    'telInitializer2',
    'vzqchmprmdsjsapi',
    'RESTAPImgr_1',
    'ZQXdbDetails',
  ];
  expect(await page.evaluate(names => names.filter(name => !(name in globalThis)), names)).toEqual([]);
});

test('files of an older version are deleted at the next start', async () => {
  const old = './assets/old.js';
  await page.evaluate(async old => (await caches.open('app')).put(old, new Response('')), old);
  await opens();
  await vi.waitUntil(() => page.evaluate(async old => !(await caches.match(old)), old), { timeout: PATIENCE });
});

test('once it was opened, the built app needs no network, neither to go on nor to open again', async () => {
  await page.context().setOffline(true);
  const menus = (await readdir(join(app.folder, 'assets'))).find(file => /^menus.*js$/.test(file));
  expect(await page.evaluate(`import('./assets/${menus}').then(Object.keys)`)).not.toEqual([]);
  await opens();
  await page.context().setOffline(false);
  await app.close();
});

/** Puts another server at the address of the app until the test is over. */
function serveInstead(answer: RequestListener) {
  const other = createServer(answer).listen(Number(new URL(app.address).port), 'localhost');
  onTestFinished(async () => {
    other.closeAllConnections();
    await new Promise(done => other.close(done));
  });
}

test.each<[string, RequestListener]>([
  ['is down', (_, reply) => void reply.writeHead(502).end('Bad Gateway')],
  ['is hidden by a login page', (_, reply) => void reply.end('<h1>Welcome to our hotel</h1>')],
  [
    'is hidden by a way to a login page',
    ({ url }, reply) => void (url === '/' ? reply.writeHead(302, { Location: '/login' }).end() : reply.end('Welcome')),
  ],
  ['never answers', () => {}],
])('the app also opens when its server %s', async (_, answer) => {
  serveInstead(answer);
  await opens();
});

test('a running page keeps its files when a newer version is stored', async () => {
  serveInstead(({ url, headers }, reply) => {
    const late = headers['sec-fetch-mode'] === 'navigate' ? 6000 : 0;
    setTimeout(() => reply.end(url === '/files.json' ? '["assets/new.js"]' : 'id="game" new'), late);
  });
  await opens();
  const isNewest = () => page.evaluate(async () => (await (await caches.match('./'))!.text()).endsWith('new'));
  await vi.waitUntil(isNewest, { timeout: PATIENCE });
  // Old files would be deleted now.
  await new Promise(done => setTimeout(done, 1000));
  const kept = await page.evaluate(async () => (await (await caches.open('app')).keys()).map(({ url }) => url));
  expect(kept.filter(url => /menus.*js$/.test(url))).toHaveLength(1);
});
