// Phones keep their databases when the app is updated: each takes the steps that were added since.
import type { Database as Connection } from '@sqlite.org/sqlite-wasm';

/** All steps that are missing, or none. The database remembers how many it has taken. */
export function update(connection: Connection, steps: readonly string[]) {
  const taken = Number(connection.selectValue('PRAGMA user_version'));
  if (taken >= steps.length) return;
  connection.transaction(() => {
    for (const step of steps.slice(taken)) connection.exec(step);
    connection.exec(`PRAGMA user_version = ${steps.length}`);
  });
}
