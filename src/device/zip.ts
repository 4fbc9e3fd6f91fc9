// Unpacks zip files. Every file is checked against its checksum, so that a damaged pack is refused whole.
import { inflateSync } from 'fflate';
import type { Progress } from './device';

const DIRECTORY_END = 0x06054b50;
const DIRECTORY_ENTRY = 0x02014b50;
const END_SIZE = 22;
const DEFLATED = 8;

/** Returns the files of a zip by their names. */
export async function unpack(zip: Blob, progress?: Progress): Promise<Map<string, Blob>> {
  const bytes = new Uint8Array(await zip.arrayBuffer());
  const view = new DataView(bytes.buffer);
  const files = new Map<string, Blob>();
  let rested = performance.now();
  for (const { name, method, checksum, start, packed, size } of directory(view)) {
    if (name.endsWith('/')) continue;
    const data = bytes.subarray(start, start + packed);
    const content = method === DEFLATED ? inflateSync(data, { out: new Uint8Array(size) }) : data;
    if (crc32(content) !== checksum) throw new Error(`The zip file is damaged at "${name}"`);
    files.set(name, new Blob([content]));
    progress?.(start + packed, bytes.length);
    // Lets the screen show the progress.
    if (performance.now() - rested > 12) {
      await new Promise(rest => setTimeout(rest));
      rested = performance.now();
    }
  }
  return files;
}

/** Reads the list of files, which stands at the end of a zip. */
function* directory(view: DataView) {
  const short = (at: number) => view.getUint16(at, true);
  const long = (at: number) => view.getUint32(at, true);
  let end = view.byteLength - END_SIZE;
  while (end >= 0 && long(end) !== DIRECTORY_END) end--;
  if (end < 0) throw new Error('The zip file is incomplete');
  let at = long(end + 16);
  for (let left = short(end + 10); left > 0; left--) {
    if (long(at) !== DIRECTORY_ENTRY) throw new Error('The zip file is damaged');
    const [nameLength, extra, comment] = [short(at + 28), short(at + 30), short(at + 32)];
    const header = long(at + 42);
    yield {
      name: new TextDecoder().decode(new Uint8Array(view.buffer, at + 46, nameLength)),
      method: short(at + 10),
      checksum: long(at + 16),
      packed: long(at + 20),
      size: long(at + 24),
      start: header + 30 + short(header + 26) + short(header + 28),
    };
    at += 46 + nameLength + extra + comment;
  }
}

const CRC_TABLE = Uint32Array.from({ length: 256 }, (_, byte) => {
  let crc = byte;
  for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? 0xedb88320 ^ (crc >>> 1) : crc >>> 1;
  return crc;
});

function crc32(bytes: Uint8Array) {
  let crc = ~0;
  for (const byte of bytes) crc = CRC_TABLE[(crc ^ byte) & 0xff] ^ (crc >>> 8);
  return ~crc >>> 0;
}
