// npm run bench: measures the app and prints a line for each figure, in about five minutes. Ends with an error when an aim is
// missed. Each time is compared with that of simple work in the same seconds, so a slow or busy machine gives the same figures.
import { chromium } from 'playwright-core';
import { browserOptions } from '../content/browser';
import { contentFigures } from './content';
import { gameFigures } from './games';
import { recordFigures } from './records';
import { startFigures } from './start';

const browser = await chromium.launch(await browserOptions());
for (const measure of [() => startFigures(browser), () => recordFigures(browser), gameFigures, contentFigures]) {
  for (const { name, figure, most } of await measure()) {
    console.log(`${name.padEnd(50)} ${figure.toPrecision(3).padStart(6)}   aim: at most ${most}`);
    if (figure > most) process.exitCode = 1;
  }
}
await browser.close();
