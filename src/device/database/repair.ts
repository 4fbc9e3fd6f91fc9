// Repairs a damaged database, which would refuse every further row: what can still be read takes the place of the whole.
import type { Database as Connection, SQLite3Error, Sqlite3Static, SqlValue } from '@sqlite.org/sqlite-wasm';

/** SQLite's number for the kind of an error. */
const kindOf = (error: unknown) => ((error as Partial<SQLite3Error>).resultCode ?? 0) & 0xff;

export function isDamaged(connection: Connection, { capi }: Sqlite3Static) {
  try {
    return connection.selectValue('PRAGMA quick_check(1)') !== 'ok';
  } catch (error) {
    const kind = kindOf(error);
    if (kind === capi.SQLITE_CORRUPT || kind === capi.SQLITE_NOTADB) return true;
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

/** Replaces a damaged database by what can be read of it. If the app is closed meanwhile, the damaged one is still there. */
export function repair(damaged: Connection, sqlite: Sqlite3Static) {
  const { capi, oo1 } = sqlite;
  const statements = rescue(damaged, sqlite);
  const sound = new oo1.DB(':memory:');
  sound.transaction(() => statements.forEach(statement => void sound.exec(statement)));
  // Lets even a database without a readable beginning be written.
  const reset = (on: 0 | 1) => capi.sqlite3_db_config(damaged, capi.SQLITE_DBCONFIG_RESET_DATABASE, on, 0);
  reset(1);
  const copying = capi.sqlite3_backup_init(damaged, 'main', sound, 'main');
  capi.sqlite3_backup_step(copying, -1);
  const result = capi.sqlite3_backup_finish(copying);
  reset(0);
  sound.close();
  oo1.DB.checkRc(damaged, result);
}

/** Returns the statements that create the readable tables and rows again. */
function rescue(damaged: Connection, { capi }: Sqlite3Static): { sql: string; bind?: SqlValue[] }[] {
  // Without this, random bytes that begin like a page are read as rows.
  damaged.exec('PRAGMA cell_size_check = on');
  /** Reads rows until the damage stops it. */
  const read = (sql: string) => {
    const resultRows: SqlValue[][] = [];
    try {
      damaged.exec({ sql, rowMode: 'array', resultRows });
    } catch (error) {
      // What the disk does not give now, it may give at the next start.
      if (kindOf(error) === capi.SQLITE_IOERR) throw error;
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
