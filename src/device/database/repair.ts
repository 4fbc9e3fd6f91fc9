// Repairs a damaged database, which would refuse every further row: what can still be read goes into a new one.
import type { Database as Connection, Sqlite3Static, SqlValue } from '@sqlite.org/sqlite-wasm';

export function isDamaged(connection: Connection, { capi, SQLite3Error }: Sqlite3Static) {
  try {
    return connection.selectValue('PRAGMA quick_check(1)') !== 'ok';
  } catch (error) {
    const code = error instanceof SQLite3Error && error.resultCode & 0xff;
    if (code === capi.SQLITE_CORRUPT || code === capi.SQLITE_NOTADB) return true;
    throw error;
  }
}

/**
 * Returns the rows before the damage. Those behind it may still look like rows, but have ids out of order or characters that
 * nobody writes. `step` tells whether the ids rise or fall.
 */
function beforeDamage(rows: SqlValue[][], step: 1 | -1) {
  const isNoise = (value: SqlValue) => typeof value === 'string' && /\p{Cc}|\uFFFD/u.test(value);
  const end = rows.findIndex(
    (row, i) => row.some(isNoise) || (i > 0 && step * (Number(row[0]) - Number(rows[i - 1][0])) <= 0),
  );
  return end < 0 ? rows : rows.slice(0, end);
}

/** Returns the statements that create the readable tables and rows again. */
export function rescue(damaged: Connection): { sql: string; bind?: SqlValue[] }[] {
  // Without this, random bytes that begin like a page are read as rows.
  damaged.exec('PRAGMA cell_size_check = on');
  /** Reads rows until the damage stops it. */
  const read = (sql: string) => {
    const resultRows: SqlValue[][] = [];
    try {
      damaged.exec({ sql, rowMode: 'array', resultRows });
    } catch (error) {
      console.warn('A database is damaged:', error);
    }
    return resultRows;
  };
  const tables = read(`SELECT name, sql FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'`);
  // A database that has lost its tables starts from the first step.
  const [[version]] = tables.length ? read('PRAGMA user_version') : [[0]];
  const rebuilt = tables.flatMap(([name, create]) => {
    // Read from both ends, since the damage may lie in the middle.
    const rows = [
      ...beforeDamage(read(`SELECT rowid, * FROM ${name} ORDER BY rowid`), 1),
      ...beforeDamage(read(`SELECT rowid, * FROM ${name} ORDER BY rowid DESC`), -1),
    ];
    const values = new Map(rows.map(([id, ...row]) => [id, row])).values();
    const insert = (row: SqlValue[]) => `INSERT OR IGNORE INTO ${name} VALUES (${row.map(() => '?').join(',')})`;
    return [{ sql: String(create) }, ...Array.from(values, row => ({ sql: insert(row), bind: row }))];
  });
  return [...rebuilt, { sql: `PRAGMA user_version = ${version}` }];
}
