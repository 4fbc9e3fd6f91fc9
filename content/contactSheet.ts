// npm run sheet -- <family> [part of their keys]: draws the pictures of a family with their keys on one large picture.
import { mkdir, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { C, type Drawing } from '../drawing/kit';
import { families } from './families';
import { inWindow } from './sheets';

const SHEET = 2400;
const LABEL = 34;
/** The width of a letter as a share of its size, at most on average. */
const LETTER = 0.6;

const [family, part = ''] = process.argv.slice(2) as [keyof typeof families, string?];
if (!families[family]) {
  console.error(`Which family? One of: ${Object.keys(families).join(', ')}`);
  process.exit(1);
}

const drawings = Object.entries<Drawing>(families[family].pictures).filter(([key]) => key.includes(part));
const perRow = Math.max(5, Math.ceil(Math.sqrt(drawings.length)));
const CELL = Math.floor(SHEET / perRow);
/** Writes a line below a cell, small enough not to run into the next one. */
const label = (words: string, x: number, y: number) =>
  `<text x="${x + CELL / 2}" y="${y + CELL}" font-size="${Math.min(13, CELL / (LETTER * words.length))}" text-anchor="middle" fill="${C.ink}">${words}</text>`;
const cells = drawings.map(([key, drawing], i) => {
  const x = (i % perRow) * CELL;
  const y = Math.floor(i / perRow) * (CELL + LABEL);
  return `<rect x="${x + 4}" y="${y + 4}" width="${CELL - 8}" height="${CELL - 8}" rx="10" fill="#BFD9EE"/>
    ${inWindow(key, drawing, x + 10, y + 10, CELL - 20, CELL - 20)}
    ${label(key, x, y + 12)}
    ${label(`${drawing.width}x${drawing.height}`, x, y + 26)}`;
});
const [w, h] = [perRow * CELL, Math.ceil(drawings.length / perRow) * (CELL + LABEL)];
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" font-family="sans-serif"><rect width="${w}" height="${h}" fill="#fff"/>${cells.join('')}</svg>`;

const folder = fileURLToPath(new URL('../.cache/sheets/', import.meta.url));
await mkdir(folder, { recursive: true });
await writeFile(`${folder}${family}.png`, new Resvg(svg).render().asPng());
console.log(`${folder}${family}.png`);
