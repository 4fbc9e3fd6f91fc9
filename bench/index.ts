// npm run bench: measures the app, a line a figure. Ends with an error when an aim is missed.
import { chromium } from 'playwright-core';
import { browserPath } from '../content/browser';
import { contentFigures } from './content';
import { gameFigures } from './games';
import { recordFigures } from './records';
import { startFigures } from './start';

const browser = await chromium.launch({ executablePath: await browserPath() });
const figures = [...(await startFigures(browser)), ...(await recordFigures(browser))];
await browser.close();
figures.push(...(await gameFigures()), ...(await contentFigures()));

for (const { name, figure, most } of figures) {
  console.log(`${name.padEnd(46)} ${figure.toPrecision(3).padStart(6)}   aim: at most ${most}`);
}
if (figures.some(({ figure, most }) => figure > most)) process.exitCode = 1;
