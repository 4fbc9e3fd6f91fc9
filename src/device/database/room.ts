// A full phone refuses files that begin or grow, but not what is written inside them: each database takes its room ahead.
import type { Database as Connection } from '@sqlite.org/sqlite-wasm';

/** Free bytes in a database: enough for the answers of a hundred games, and not so many that they fill the phone. */
const ROOM = 128 * 1024;

/** Grows a database by a table that goes again. What is written next takes its place, in the file and in the log. */
export function takeRoom(connection: Connection) {
  const grow = `DROP TABLE IF EXISTS room; CREATE TABLE room (air); INSERT INTO room VALUES (zeroblob(${ROOM}))`;
  try {
    const [pages, size] = ['freelist_count', 'page_size'].map(name => Number(connection.selectValue(`PRAGMA ${name}`)));
    if (pages * size > ROOM / 2) return;
    connection.transaction(() => connection.exec(grow));
    connection.exec('DROP TABLE room');
  } catch {
    // The phone is full already: what room is left will do. An error that left the worker would end it, and all that waits.
  }
}

/**
 * SQLite tries the storage with a new file before it opens those that are there, to tell very old browsers. A full phone
 * would fail at that, so the trial gets a file that is none.
 */
export function skipTrial() {
  const { storage } = navigator;
  const { getDirectory } = storage;
  const file = { createSyncAccessHandle: async () => ({ close: () => {} }) };
  const folder = { getFileHandle: async () => file, removeEntry: async () => {} };
  storage.getDirectory = async () => {
    storage.getDirectory = getDirectory;
    return folder as unknown as FileSystemDirectoryHandle;
  };
}

/** Whether databases with content lie in a folder, whoever has them open. */
export async function holdsRecords(folder: string) {
  try {
    const root = await navigator.storage.getDirectory();
    const files = await (await root.getDirectoryHandle(folder)).getDirectoryHandle('.opaque');
    for await (const file of files.values() as AsyncIterable<FileSystemFileHandle>) {
      // Each file begins with a page that only tells its name.
      if ((await file.getFile()).size > 4096) return true;
    }
  } catch {
    // There is no such folder, or no storage at all.
  }
  return false;
}
