import { readdir } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { serve } from '../../bench/start';
import { browserPath } from '../../content/browser';

test('the built app needs no network once it was opened: neither to go on, nor to open again', async () => {
  vi.stubEnv('NODE_ENV', 'production');
  const app = await serve('.');
  const browser = await chromium.launch({ executablePath: await browserPath() });
  const context = await browser.newContext();
  const page = await context.newPage();
  await page.goto(app.address);
  // The page is kept last.
  await vi.waitUntil(() => page.evaluate(async () => !!(await caches.match('./'))), { timeout: 20_000 });
  await context.setOffline(true);
  const menus = (await readdir(join(app.folder, 'assets'))).find(file => /^menus.*js$/.test(file));
  expect(await page.evaluate(`import('./assets/${menus}').then(Object.keys)`)).not.toEqual([]);
  await page.reload();
  await page.waitForFunction(() => globalThis.game?.scene?.isActive('mainScreen'));
  await browser.close();
  await app.close();
}, 60_000);
