// Measures what the records cost the page while a child plays, and how long it takes to send those of some months offline.
import { mkdtemp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { createServer } from 'vite';
import { localServer } from '../server/local';
import type { Figure } from './figure';

export async function recordFigures(browser: Browser): Promise<Figure[]> {
  const backend = localServer(await mkdtemp(join(tmpdir(), 'bench-')));
  const server = await createServer({ configFile: false, logLevel: 'error', plugins: [backend], server: { port: 0 } });
  await server.listen();
  const page = await browser.newPage();
  // Any file of the server will do: the page only needs to have its address.
  await page.goto(`${server.resolvedUrls!.local[0]}package.json`);
  const figures = await page.evaluate<Figure[]>(`import('/bench/recordsPage.ts').then(({ measure }) => measure())`);
  await page.close();
  await server.close();
  return figures;
}
