// The list of challenge games: what each one opens. It is never sent.
import type { Row, Store } from './store';

export const GAME_MASTER_COLUMNS =
  'id, id_game TEXT, game_description TEXT, id_grade TEXT, gametoopen TEXT, prerequisitegame TEXT';

export const gameMaster = (store: Store) => ({
  chm_saveGameMasterData(entry: Row): false | undefined {
    const { id, id_game, game_description, id_grade, gametoopen, prerequisitegame } = entry;
    if (!store.accepts('chm_saveGameMasterData', entry, ['id', 'id_game', 'id_grade'])) return false;
    const row = { id, id_game, game_description, id_grade, gametoopen, prerequisitegame };
    store.insert('chm_saveGameMasterData', 'chmgamemastertbl', row, Object.values(row));
  },

  chm_fetchGameMasterData(callback: (entries: Row[]) => void) {
    const columns = 'id, id_game, game_description, id_grade, gametoopen, prerequisitegame';
    store.select('chm_fetchGameMasterData', `SELECT ${columns} FROM chmgamemastertbl`, callback);
  },

  chm_deleteGameMasterData() {
    store.remove('chm_deleteGameMasterData', [{ sql: 'DELETE FROM chmgamemastertbl' }]);
  },
});
