// npm run look -- <state> ...: plays games by themselves and writes a screenshot of each question and of the end to .cache/look.
import { mkdir } from 'node:fs/promises';
import { openPlayground } from '../../content/playground';
import type { Look } from './page';

declare const window: { look: Look };

const FOLDER = '.cache/look';
const states = process.argv.slice(2);
if (!states.length) throw new Error('Name the states to look at: npm run look -- unity1_2level1');

await mkdir(FOLDER, { recursive: true });
const playground = await openPlayground();
try {
  for (const state of states) {
    const page = await playground.open('/tests/look/page.ts', 'look');
    const shoot = (name: string) => page.screenshot({ path: `${FOLDER}/${state}-${name}.png` });
    await page.evaluate(state => window.look.open(state, '7'), state);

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
  await playground.close();
}
