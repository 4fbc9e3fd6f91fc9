// Measures the games on a slow phone: the processor runs at a sixth of its speed.
import type { Page } from 'playwright-core';
import { openPlayground } from '../content/playground';
import type { Figure } from './figure';
import type { Bench } from './gamesPage';

declare const window: { bench: Bench };

const SLOWED = 6;

export async function gameFigures(): Promise<Figure[]> {
  const playground = await openPlayground();
  const page = await playground.open('/bench/gamesPage.ts', 'bench');
  const tools = await page.context().newCDPSession(page);
  /** Returns the memory that the page needs besides pictures, after garbage collection. */
  const memory = async () => {
    await tools.send('HeapProfiler.collectGarbage');
    return (await tools.send('Runtime.getHeapUsage')).usedSize;
  };

  // Opens every game once, so that the server's work is not measured.
  const states = await page.evaluate(() => window.bench.states());
  for (const state of states) await page.evaluate(state => window.bench.open(state), state);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  let opening = 0;
  let frame = 0;
  for (const state of states) {
    let cost = await measure(page, state);
    // The machine may have been busy with something else: a game that seems to be the slowest gets three tries.
    for (let tries = 1; tries < 3 && (cost.opening > opening || cost.frame > frame); tries++) {
      const again = await measure(page, state);
      cost = { opening: Math.min(cost.opening, again.opening), frame: Math.min(cost.frame, again.frame) };
    }
    opening = Math.max(opening, cost.opening);
    frame = Math.max(frame, cost.frame);
  }
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });

  const held: number[] = [];
  for (let i = 0; i < 50; i++) {
    await page.evaluate(state => window.bench.open(state), states[i % states.length]);
    held.push(await memory());
  }
  const pictures = await page.evaluate(() => window.bench.tour());
  await playground.close();
  return [
    { name: 'Opening the slowest game, ms', figure: opening, most: 250 },
    { name: 'A frame of the fullest scene, ms', figure: frame, most: 4 },
    { name: 'Pictures in memory, menus and ten families, MB', figure: pictures / 1e6, most: 120 },
    { name: 'Memory after 50 games, against the fifth', figure: held[49] / held[4], most: 1.1 },
  ];
}

const measure = async (page: Page, state: string) => ({
  opening: await page.evaluate(state => window.bench.open(state), state),
  frame: await page.evaluate(state => window.bench.frame(state), state),
});
