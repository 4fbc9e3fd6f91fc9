// npm run look -- <state> ...: plays games by themselves and writes a screenshot of each question and of the end to .cache/look.
import { mkdir } from 'node:fs/promises';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { families } from '../../content/families';
import { sheetsOf } from '../../content/sheets';
import { pictureFolders } from '../../src/app/pictureFolders';
import { browserPath } from '../browser';
import type { Look } from './page';

declare const window: { look: Look };

const FOLDER = '.cache/look';
const states = process.argv.slice(2);
if (!states.length) throw new Error('Name the states to look at: npm run look -- unity1_2level1');

const address = (bytes: Uint8Array | string, type: string) =>
  `data:${type};base64,${Buffer.from(bytes).toString('base64')}`;

const drawn: Record<string, string> = {};
for (const [family, { pictures }] of Object.entries(families)) {
  const folders = pictureFolders(family);
  for (const { name, png, atlas } of await sheetsOf(pictures)) {
    drawn[`${folders.pictures}/${name}.png`] = address(png, 'image/png');
    drawn[`${folders.frames}/${name}.json`] = address(JSON.stringify(atlas), 'application/json');
  }
}

await mkdir(FOLDER, { recursive: true });
const server = await createServer({
  configFile: false,
  logLevel: 'error',
  cacheDir: '.cache/vite-look',
  optimizeDeps: { include: ['phaser', '@sqlite.org/sqlite-wasm'] },
  // A file saved meanwhile must not start the page anew.
  server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
});
await server.listen();
const browser = await chromium.launch({ executablePath: await browserPath() });
try {
  for (const state of states) {
    const page = await browser.newPage({ viewport: { width: 960, height: 540 } });
    page.on('pageerror', error => console.error(`${state}: ${error.stack}`));
    await page.goto(`${server.resolvedUrls!.local[0]}tests/look/`);
    await page.waitForFunction(() => 'look' in window);
    const shoot = (name: string) => page.screenshot({ path: `${FOLDER}/${state}-${name}.png` });
    await page.evaluate(([drawn, state]) => window.look.open(drawn, state, '7'), [drawn, state] as const);

    let question = 0;
    for (let shot = 0, last = ''; shot < 60; ) {
      const now = await page.evaluate(() => window.look.play(0));
      if (last && now.at !== last && !now.question) break;
      if (now.question !== question) {
        question = now.question;
        await page.evaluate(() => window.look.wait(200));
        await shoot(`${++shot}-question${question}`);
        await page.evaluate(() => window.look.play(3));
        await shoot(`${shot}-question${question}-on`);
      }
      last = now.at;
      await page.evaluate(() => window.look.play(1));
    }
    await page.evaluate(() => window.look.wait(1500));
    await shoot('end');
    await page.close();
    console.log(`${state}: ${FOLDER}/${state}-*.png`);
  }
} finally {
  await browser.close();
  await server.close();
}
