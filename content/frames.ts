// Finds drawings that reach beyond their frame, as a turned icon can. A sheet would cut them off.
import { Resvg } from '@resvg/resvg-js';
import { strFromU8, strToU8 } from 'fflate';
import type { Drawing } from '../drawing/kit';
import { cached, cachePath, toolVersion } from './cache';

const TOOL = toolVersion(import.meta.url);

/** The pixels around the frame in which a drawing is looked for. */
const MARGIN = 8;
/** Pixels by which soft edges may reach beyond the frame. */
const SOFT = 1;
/** The least opacity that counts, of 255. */
const INK = 60;
/** The area of the screen. Pictures of this size may be cut off. */
const SCREEN = 960 * 540;

/** Returns a line for each picture that is cut off. */
export async function cutOff(pictures: Record<string, Drawing>): Promise<string[]> {
  const find = () =>
    Object.entries(pictures)
      .map(([key, drawing]) => [key, spilled(drawing)] as const)
      .filter(([, far]) => far > SOFT)
      .map(([key, far]) => `Picture "${key}" is cut off: it reaches ${far} beyond its frame`);
  return JSON.parse(
    strFromU8(await cached(cachePath('frames/$.json', TOOL, pictures), () => strToU8(JSON.stringify(find())))),
  );
}

/** Returns how many pixels a drawing reaches beyond its frame, up to the margin. */
function spilled({ width, height, svg }: Drawing): number {
  if (width * height >= SCREEN) return 0;
  const [w, h] = [width + 2 * MARGIN, height + 2 * MARGIN];
  const view = `width="${w}" height="${h}" viewBox="${-w / 2} ${-h / 2} ${w} ${h}"`;
  const page = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" ${view}>${svg}</svg>`, {
    font: { loadSystemFonts: false },
  });
  // The outline is quick to get, but can be larger than what is seen. Only drawings whose outline leaves the frame are
  // rendered.
  const outline = page.innerBBox();
  if (!outline || isWithin(outline, width, height)) return 0;
  const { pixels, width: across, height: down } = page.render();
  let far = 0;
  for (let y = 0; y < down; y++) {
    for (let x = 0; x < across; x++) {
      const out = MARGIN - Math.min(x, y, across - 1 - x, down - 1 - y);
      if (out > far && pixels[4 * (y * across + x) + 3] > INK) far = out;
    }
  }
  return far;
}

const isWithin = (
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  w: number,
  h: number,
) => Math.max(-x, x + width) <= w / 2 + SOFT && Math.max(-y, y + height) <= h / 2 + SOFT;
