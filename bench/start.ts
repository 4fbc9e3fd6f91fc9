// Measures how soon a child can touch something, and how much its phone has to load for that.
import { mkdtemp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Game } from 'phaser';
import type { Browser, Request } from 'playwright-core';
import { build, preview } from 'vite';
import { type Figure, median } from './figure';

declare const window: { game?: Game };

const OPENINGS = 9;

export async function startFigures(browser: Browser): Promise<Figure[]> {
  const empty = await serve('bench/empty', false);
  const app = await serve('.');
  const ratios: number[] = [];
  let loaded = 0;
  for (let i = 0; i < OPENINGS; i++) {
    const alone = await open(browser, empty.address);
    const whole = await open(browser, app.address);
    ratios.push(whole.milliseconds / alone.milliseconds);
    loaded = whole.bytes;
  }
  await Promise.all([empty.close(), app.close()]);
  return [
    { name: 'First screen to touch, against an empty page', figure: median(ratios), most: 1.2 },
    { name: 'Loaded before that screen, KB compressed', figure: loaded / 1000, most: 260 },
  ];
}

export async function serve(root: string, configFile?: false) {
  const outDir = await mkdtemp(join(tmpdir(), 'bench-'));
  const config = { root, configFile, logLevel: 'error', build: { outDir, emptyOutDir: true } } as const;
  await build(config);
  const server = await preview({ ...config, preview: { port: 0 } });
  return { address: server.resolvedUrls!.local[0], folder: outDir, close: () => server.close() };
}

/** Opens a page as a new phone would, and waits for the first thing that can be touched. */
async function open(browser: Browser, address: string) {
  const context = await browser.newContext({ viewport: { width: 412, height: 732 }, hasTouch: true });
  const page = await context.newPage();
  const sizes: Promise<number>[] = [];
  const weigh = async (request: Request) => gzipSync(await (await request.response())!.body()).length;
  const note = (request: Request) => void sizes.push(weigh(request));
  page.on('requestfinished', note);
  await page.goto(address);
  const touchable = await page.waitForFunction(() => {
    const scenes = window.game?.scene.getScenes(true) ?? [];
    return scenes.some(scene => scene.children.list.some(thing => thing.input)) && performance.now();
  });
  const milliseconds = Number(await touchable.jsonValue());
  page.off('requestfinished', note);
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  await context.close();
  return { milliseconds, bytes };
}
