// Fetches and unpacks content packs.
import type { Downloads, Network, Progress } from './device';
import type { BrowserFiles } from './files';
import { unpack } from './zip';

/** Milliseconds without any data after which a download has failed. */
const PATIENCE = 30_000;

export const browserDownloads = (network: Network, files: BrowserFiles): Downloads => ({
  async download(address, path, progress, abort) {
    // The file is written only once every byte is in memory, so a download that fails halfway
    // leaves a file already at this path as it was.
    await files.write(path, await fetchWhole(network, address, progress, abort));
  },
  async unzip(path, folder, progress) {
    const zip = await files.read(path);
    if (!zip) throw new Error(`There is no zip file "${path}"`);
    const contents = await unpack(zip, progress);
    // A single call for the whole map makes it one transaction, which is why the unpacked files
    // appear together.
    await files.writeAll(new Map([...contents].map(([name, content]) => [`${folder}/${name}`, content])));
  },
});

async function fetchWhole(network: Network, address: string, progress?: Progress, abort?: AbortSignal) {
  // A signal that has already aborted fires no event, so the listener below would miss it.
  abort?.throwIfAborted();
  // Joins two reasons to stop, the caller's abort and the silence timer, in the one signal that
  // the request takes.
  const line = new AbortController();
  abort?.addEventListener('abort', () => line.abort(abort.reason));
  const giveUp = () => line.abort(new Error(`Nothing came from ${address} for ${PATIENCE / 1000} s`));
  let patience = setTimeout(giveUp, PATIENCE);
  try {
    const reply = await network.fetch(address, { signal: line.signal });
    if (!reply.ok || !reply.body) throw new Error(`HTTP ${reply.status}`);
    const total = Number(reply.headers.get('Content-Length'));
    const parts: Uint8Array<ArrayBuffer>[] = [];
    let loaded = 0;
    const reader = reply.body.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      // Each part starts the wait afresh, so a slow download may last for minutes as long as no
      // gap reaches 30 s.
      clearTimeout(patience);
      patience = setTimeout(giveUp, PATIENCE);
      parts.push(part.value);
      loaded += part.value.length;
      // Without a Content-Length the total is 0, and 500 loaded bytes are told as 500 of 500,
      // never as more than the total.
      progress?.(loaded, Math.max(total, loaded));
    }
    return new Blob(parts);
  } finally {
    clearTimeout(patience);
  }
}
