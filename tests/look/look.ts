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
    // A game that waits for nobody any more is over: it shows its score, or has left for another screen.
    for (let shot = 0, idle = 0; shot < 60 && idle < 60; ) {
      const now = await page.evaluate(() => window.look.play(0));
      idle = now.waits ? 0 : idle + 1;
      if (now.question && now.question !== question) {
        question = now.question;
        await page.evaluate(() => window.look.wait(200));
        await shoot(`${++shot}-question${question}`);
        await page.evaluate(() => window.look.play(3));
        await shoot(`${shot}-question${question}-on`);
      }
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
