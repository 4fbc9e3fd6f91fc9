// Writes pixels as a PNG file. Flat drawings shrink most when every line is stored as it is, not by its difference from others.
import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
/** 8 bits for each of red, green, blue and alpha. */
const FORMAT = [8, 6, 0, 0, 0];

/** The pixels' colours come multiplied by their alpha, as renderers keep them. */
export function png(width: number, height: number, pixels: Uint8Array): Uint8Array {
  const stride = width * 4;
  const lines = Buffer.alloc((stride + 1) * height);
  for (let y = 0; y < height; y++) {
    // Each line begins with how it is stored: 0, as it is.
    const line = lines.subarray(y * (stride + 1) + 1, (y + 1) * (stride + 1));
    for (let i = 0; i < stride; i += 4) {
      const at = y * stride + i;
      const alpha = pixels[at + 3];
      for (let color = 0; color < 3; color++) line[i + color] = alpha && Math.round((pixels[at + color] * 255) / alpha);
      line[i + 3] = alpha;
    }
  }
  const head = Buffer.alloc(8);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  return Buffer.concat([
    Buffer.from(SIGNATURE),
    chunk('IHDR', Buffer.concat([head, Buffer.from(FORMAT)])),
    chunk('IDAT', deflateSync(lines, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(name: string, content: Buffer) {
  const body = Buffer.concat([Buffer.from(name), content]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(content.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}
