// Renders the pictures of a family: small ones side by side on sheets, large ones by themselves. Each sheet has a frame list,
// which says where on it each picture lies.
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Drawing } from '../drawing/kit';
import { cached, cachePath, toolVersion } from './cache';
import { Threads } from './threads';

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

interface Frame {
  filename: string;
  frame: Box;
  rotated: false;
  trimmed: false;
  spriteSourceSize: Box;
  sourceSize: { w: number; h: number };
}

/** The frame list of a sheet, in the format of the framework. */
export interface Atlas {
  frames: Frame[];
  meta: { image: string; size: { w: number; h: number }; scale: string };
}

export interface Sheet {
  /** The name of its file in the family's folder, without the ending. */
  name: string;
  image: Uint8Array;
  atlas: Atlas;
}

interface Placed extends Drawing {
  key: string;
  x: number;
  y: number;
}

/** All pictures are made again when the way of rendering changes. */
export const RENDERER = toolVersion(import.meta.url);

const painters = new Threads<[svg: string, density: number]>(new URL('painter.ts', import.meta.url).href);

/** Pixels of a sheet for a pixel of the world, since screens are denser. Large grounds need fewer. */
const DENSITY = { sheet: 2, large: 1.5 };
const GAP = 2;
const WIDEST = 400;
const HIGHEST = 400;

const isLarge = ({ width, height }: Drawing) => Math.max(width, height) > 400;

export function sheetsOf(pictures: Record<string, Drawing>): Promise<Sheet[]> {
  const drawings = Object.entries(pictures).map(([key, drawing]) => ({ ...drawing, key, x: 0, y: 0 }));
  const small = arrange(drawings.filter(drawing => !isLarge(drawing)));
  return Promise.all([
    ...small.map((placed, i) => render(`sheet${i + 1}`, placed, DENSITY.sheet)),
    ...drawings.filter(isLarge).map(drawing => render(drawing.key, [drawing], DENSITY.large)),
  ]);
}

/**
 * Lays drawings in rows, the highest first, on as many sheets as they need. Each begins at a whole pixel, so that it looks the
 * same wherever it lies.
 */
function arrange(drawings: Placed[]): Placed[][] {
  const sheets: Placed[][] = [];
  let x = 0;
  let y = HIGHEST;
  let row = 0;
  for (const drawing of drawings.toSorted((a, b) => b.height - a.height || b.width - a.width)) {
    if (x + drawing.width > WIDEST) {
      x = 0;
      y += row + GAP;
      row = 0;
    }
    if (y + drawing.height > HIGHEST) {
      sheets.push([]);
      x = y = row = 0;
    }
    sheets.at(-1)!.push({ ...drawing, x, y });
    x += Math.ceil(drawing.width) + GAP;
    row = Math.max(row, Math.ceil(drawing.height));
  }
  return sheets;
}

async function render(name: string, drawings: Placed[], density: number): Promise<Sheet> {
  const w = Math.ceil(Math.max(...drawings.map(({ x, width }) => x + width)));
  const h = Math.ceil(Math.max(...drawings.map(({ y, height }) => y + height)));
  const body = drawings.map(drawing => inWindow(drawing.key, drawing, drawing.x, drawing.y)).join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${body}</svg>`;
  const image = await cached(cachePath('pictures/$.webp', RENDERER, svg, density), () => painters.ask(svg, density));
  return {
    name,
    image,
    atlas: {
      frames: drawings.flatMap(drawing => framesOf(drawing, density)),
      meta: {
        image: `${name}.webp`,
        size: { w: Math.ceil(w * density), h: Math.ceil(h * density) },
        scale: String(density),
      },
    },
  };
}

/** Renders a sheet as a WebP file without loss: half as large as a PNG file, and as quick to show. */
export function draw(svg: string, density: number): Promise<Uint8Array> {
  const { pixels, width, height } = new Resvg(svg, {
    fitTo: { mode: 'zoom', value: density },
    font: { loadSystemFonts: false },
  }).render();
  return sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } })
    .webp({ lossless: true })
    .toBuffer();
}

/** Puts a drawing on a larger picture, cut off at its size. */
export function inWindow(key: string, { width, height, svg }: Drawing, x: number, y: number, w = width, h = height) {
  // Ids inside a drawing, as those of gradients, must be unique on the whole picture.
  const own = svg.replace(/(id="|url\(#|href="#)/g, `$1${key}-`);
  return `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="${-width / 2} ${-height / 2} ${width} ${height}">${own}</svg>`;
}

function framesOf({ key, also = [], x, y, width, height }: Placed, density: number): Frame[] {
  const [w, h] = [Math.round(width * density), Math.round(height * density)];
  return [key, ...also].map(filename => ({
    filename,
    frame: { x: Math.round(x * density), y: Math.round(y * density), w, h },
    rotated: false,
    trimmed: false,
    spriteSourceSize: { x: 0, y: 0, w, h },
    sourceSize: { w, h },
  }));
}
