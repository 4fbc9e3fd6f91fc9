// The list of challenge games: what each one opens. It is never sent.
import type { Row, Store } from './store';

/**
 * This order serves the saved values and the columns of the query alike.
 */
const FIELDS = ['id', 'id_game', 'game_description', 'id_grade', 'gametoopen', 'prerequisitegame'] as const;
const REQUIRED = ['id', 'id_game', 'id_grade'];

export function gameMaster(store: Store) {
  // Stands in when a caller brings no callback: it ignores the rows and only writes a debug line.
  const heard = () => store.debug('Enter chm_fetchGameMasterData_cbf');
  return {
    chm_saveGameMasterData(entry: Record<(typeof FIELDS)[number], Row[string]>): false | undefined {
      if (!store.accepts('chm_saveGameMasterData', entry, REQUIRED)) return false;
      const values = FIELDS.map(field => entry[field]);
      // Built from `FIELDS` rather than copied from the entry, so that further keys of a caller
      // never become columns.
      const row = Object.fromEntries(FIELDS.map((field, i) => [field, values[i]]));
      store.insert('chm_saveGameMasterData', 'chmgamemastertbl', row, values);
    },

    chm_fetchGameMasterData(callback: (entries: Row[]) => void = heard) {
      store.select('chm_fetchGameMasterData', `SELECT ${FIELDS.join(', ')} FROM chmgamemastertbl`, callback);
    },

    chm_fetchGameMasterData_cbf: heard,

    // Empties the whole table, so the list has to be saved anew afterwards.
    chm_deleteGameMasterData() {
      store.remove('chm_deleteGameMasterData', [{ sql: 'DELETE FROM chmgamemastertbl' }]);
    },
  };
}
