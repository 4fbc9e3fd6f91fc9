// Brings the tables of a database up to date after an update of the app.
import type { Database as Connection } from '@sqlite.org/sqlite-wasm';

/** Runs the steps that a database has not run yet, all or none. It remembers their number. */
export function update(connection: Connection, steps: readonly string[]) {
  const taken = Number(connection.selectValue('PRAGMA user_version'));
  if (taken >= steps.length) return;
  connection.transaction(() => {
    for (const step of steps.slice(taken)) connection.exec(step);
    connection.exec(`PRAGMA user_version = ${steps.length}`);
  });
}
