// Reserves space in the databases. A full phone lets no file be created or grow, but it can still write inside a file.
import type { Database as Connection } from '@sqlite.org/sqlite-wasm';

/** Free bytes in a database: enough for the answers of a hundred games, and few enough not to fill the phone. */
const RESERVE = 128 * 1024;

/** Adds a large table to a database and drops it again. It leaves free space in the file and in the log. */
export function reserveSpace(connection: Connection) {
  const grow = `DROP TABLE IF EXISTS room; CREATE TABLE room (air); INSERT INTO room VALUES (zeroblob(${RESERVE}))`;
  try {
    const [pages, size] = ['freelist_count', 'page_size'].map(name => Number(connection.selectValue(`PRAGMA ${name}`)));
    if (pages * size > RESERVE / 2) return;
    connection.transaction(() => connection.exec(grow));
    connection.exec('DROP TABLE room');
  } catch {
    // The phone is full already, so the space that is left has to do. Throwing would end the worker and all that waits for it.
  }
}

/**
 * Lets SQLite's test for very old browsers pass. It creates a file, which would fail on a full phone, so it gets a fake one.
 */
export function fakeStorageTest() {
  const { storage } = navigator;
  const { getDirectory } = storage;
  const file = { createSyncAccessHandle: async () => ({ close: () => {} }) };
  const folder = { getFileHandle: async () => file, removeEntry: async () => {} };
  storage.getDirectory = async () => {
    storage.getDirectory = getDirectory;
    return folder as unknown as FileSystemDirectoryHandle;
  };
}

/** Returns whether a folder has databases with content, even if another window has them open. */
export async function holdsRecords(folder: string) {
  try {
    const root = await navigator.storage.getDirectory();
    const files = await (await root.getDirectoryHandle(folder)).getDirectoryHandle('.opaque');
    for await (const file of files.values() as AsyncIterable<FileSystemFileHandle>) {
      // The first page of a file only holds its name.
      if ((await file.getFile()).size > 4096) return true;
    }
  } catch {
    // There is no such folder, or no storage at all.
  }
  return false;
}
