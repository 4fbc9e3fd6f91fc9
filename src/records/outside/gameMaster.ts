// Kept for callers outside the app: the list of challenge games, with what each one opens. It is never sent.
import type { Value } from '../../device/database';
import type { Row, Store } from '../store';

/**
 * Writes, reads and empties one table through the given store. FIELDS fixes the column order for
 * the insert, its bound values and the select alike. Saving and deleting return before their work
 * is done, while fetching hands the rows to a callback.
 */
const FIELDS = ['id', 'id_game', 'game_description', 'id_grade', 'gametoopen', 'prerequisitegame'] as const;
const REQUIRED = ['id', 'id_game', 'id_grade'];
/**
 * Six marks for the six names in FIELDS: a further field needs a further mark, or the insert
 * fails.
 */
const INSERT = `INSERT INTO chmgamemastertbl (${FIELDS.join(', ')}) VALUES (?,?,?,?,?,?)`;

export const gameMaster = (store: Store) => {
  const heard = () => store.debug('Enter chm_fetchGameMasterData_cbf');
  return {
    // False means refused before any SQL; undefined says only that the insert was started.
    chm_saveGameMasterData(entry: Record<(typeof FIELDS)[number], Value>): false | undefined {
      const operation = 'chm_saveGameMasterData';
      if (!store.accepts(operation, entry, REQUIRED)) return false;
      // Taken in the order of FIELDS, so the key order of the entry cannot put a value in the
      // wrong column.
      const values = FIELDS.map(field => entry[field]);
      void store.perform(
        operation,
        database => database.run(INSERT, values),
        ({ lastId, changes }) => [
          `${operation}: success`,
          `resultSet.insertId: ${lastId}`,
          `resultSet.rowsAffected: ${changes}`,
        ],
        `. objData: ${values.join(', ')}`,
      );
    },

    async chm_fetchGameMasterData(callback: (entries: Row[]) => void = heard) {
      const operation = 'chm_fetchGameMasterData';
      const entries = await store.perform(
        operation,
        database => database.all<Row>(`SELECT ${FIELDS.join(', ')} FROM chmgamemastertbl`),
        rows => [`${operation}: success. Number of records:${rows.length}`, `arrObjs: ${JSON.stringify(rows)}`],
      );
      // An empty table still calls back with [], since an empty array is truthy.
      if (entries) callback(entries);
    },

    chm_fetchGameMasterData_cbf: heard,

    chm_deleteGameMasterData() {
      const operation = 'chm_deleteGameMasterData';
      void store.perform(
        operation,
        database => database.run('DELETE FROM chmgamemastertbl'),
        ({ changes }) => [`${operation}: success. resultSet.rowsAffected: ${changes}`],
      );
    },
  };
};
