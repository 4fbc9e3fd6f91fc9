// Measures the time and the memory that games take.
import { openPlayground } from '../content/playground';
import { type Figure, median } from './figure';
import type { Bench } from './gamesPage';

declare const window: { bench: Bench };

/** The number of times that the slowest games are measured. */
const TRIES = 25;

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
  const most = { opening: 0, frame: 0 };
  for (const state of states) {
    const costs: (typeof most)[] = [];
    const typical = (what: keyof typeof most) => median(costs.map(cost => cost[what]));
    // A single figure may be the machine's noise: only a game that is slow in most tries is the slowest.
    do costs.push(await page.evaluate(state => window.bench.cost(state), state));
    while (costs.length < TRIES && (typical('opening') > most.opening || typical('frame') > most.frame));
    if (costs.length < TRIES) continue;
    most.opening = Math.max(most.opening, typical('opening'));
    most.frame = Math.max(most.frame, typical('frame'));
  }

  const held: number[] = [];
  for (let i = 0; i < 50; i++) {
    await page.evaluate(state => window.bench.open(state), states[i % states.length]);
    held.push(await memory());
  }
  const pictures = await page.evaluate(() => window.bench.tour());
  await playground.close();
  return [
    { name: 'Opening the slowest game, against 10 pictures', figure: most.opening, most: 2.5 },
    { name: 'A frame of the fullest scene, against 400 pictures', figure: most.frame, most: 1.5 },
    { name: 'Pictures in memory, menus and ten families, MB', figure: pictures / 1e6, most: 90 },
    { name: 'Memory after 50 games, against the fifth', figure: held[49] / held[4], most: 1.1 },
  ];
}
