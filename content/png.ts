// Writes pixels as a PNG file, with a palette if their colours fit into one. Lines are stored unfiltered, which makes flat
// drawings smallest.
import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
/** 8 bits for a colour's place in the palette, or for each of red, green, blue and alpha. */
const FORMATS = { palette: [8, 3, 0, 0, 0], full: [8, 6, 0, 0, 0] };
/** The most colours in a palette. */
const MOST = 256;
/** How many of the commonest colours are always in the palette, since they fill areas. */
const AREAS = 64;
/** How far a colour on a soft edge can be from the right one without being noticed. */
const CLOSE = 12;

/** Red, green, blue and alpha. */
type Color = readonly number[];

/** Returns a PNG file. The colours of the pixels are multiplied by their alpha, as renderers have them. */
export function png(width: number, height: number, pixels: Uint8Array): Uint8Array {
  const colors = new Uint32Array(pixels.slice().buffer);
  const runs = runsIn(colors);
  const counts = new Map<number, number>();
  for (const { color, start, end } of runs) counts.set(color, (counts.get(color) ?? 0) + end - start);
  const common = [...counts.keys()].sort((a, b) => counts.get(b)! - counts.get(a)!);
  const palette = choose(common.map(channels));
  const write = (color: Color) => Buffer.from(palette ? [nearest(palette, color).place] : straight(color));
  const written = new Map(common.map(color => [color, write(channels(color))]));

  const size = palette ? 1 : 4;
  const body = Buffer.alloc(colors.length * size);
  for (const { color, start, end } of runs) body.fill(written.get(color)!, start * size, end * size);
  // Each line begins with its filter: 0, none.
  const line = width * size;
  const lines = Buffer.alloc((line + 1) * height);
  for (let y = 0; y < height; y++) body.copy(lines, y * (line + 1) + 1, y * line, (y + 1) * line);
  const head = Buffer.alloc(8);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  return Buffer.concat([
    Buffer.from(SIGNATURE),
    chunk('IHDR', Buffer.concat([head, Buffer.from(FORMATS[palette ? 'palette' : 'full'])])),
    ...(palette
      ? [
          chunk('PLTE', Buffer.from(palette.flatMap(color => straight(color).slice(0, 3)))),
          chunk('tRNS', Buffer.from(palette.map(([, , , alpha]) => alpha))),
        ]
      : []),
    chunk('IDAT', deflateSync(lines, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** Returns runs of pixels with the same colour, which is ten times as fast as pixel by pixel. */
function runsIn(colors: Uint32Array) {
  const runs: { color: number; start: number; end: number }[] = [];
  for (let start = 0, end = 0; start < colors.length; start = end) {
    while (colors[end] === colors[start]) end++;
    runs.push({ color: colors[start], start, end });
  }
  return runs;
}

const channels = (color: number): Color => [color & 255, (color >> 8) & 255, (color >> 16) & 255, color >>> 24];

/** Undoes the multiplication by alpha, as files want it. */
const straight = ([red, green, blue, alpha]: Color) => [
  ...[red, green, blue].map(part => alpha && Math.round((part * 255) / alpha)),
  alpha,
];

/**
 * Chooses a palette: the commonest colours, which fill areas, and an even selection of those on soft edges. Returns nothing if
 * the colours do not fit into one.
 */
function choose(common: Color[]): Color[] | undefined {
  for (let apart = 1; apart <= CLOSE; apart += 3) {
    const palette = common.slice(0, AREAS);
    for (const color of common) {
      if (palette.length > MOST) break;
      if (nearest(palette, color).distance >= apart) palette.push(color);
    }
    if (palette.length <= MOST) return palette;
  }
}

function nearest(palette: Color[], [red, green, blue, alpha]: Color) {
  let place = 0;
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < palette.length && least; i++) {
    const [r, g, b, a] = palette[i];
    const square = (r - red) ** 2 + (g - green) ** 2 + (b - blue) ** 2 + (a - alpha) ** 2;
    if (square < least) [place, least] = [i, square];
  }
  return { place, distance: Math.sqrt(least) };
}

function chunk(name: string, content: Buffer) {
  const body = Buffer.concat([Buffer.from(name), content]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(content.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}
