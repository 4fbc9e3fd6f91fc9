// A list of challenge games, with what each one opens. The page around the app fills and reads it; it is never sent.
import type { Value } from '../../device/database';
import { deleted, fetched } from '../../records/log';
import type { Store } from '../../records/store';

const FIELDS = ['id', 'id_game', 'game_description', 'id_grade', 'gametoopen', 'prerequisitegame'] as const;
type Game = Record<(typeof FIELDS)[number], Value>;

export const gameMaster = (store: Store) => {
  const chm_fetchGameMasterData_cbf = () => store.log.debug('Enter chm_fetchGameMasterData_cbf');
  return {
    chm_saveGameMasterData(game: Game): false | undefined {
      const operation = 'chm_saveGameMasterData';
      if (!store.accepts(operation, [game.id, game.id_game, game.id_grade])) return false;
      store.insert(operation, 'chmgamemastertbl', Object.fromEntries(FIELDS.map(field => [field, game[field]])));
    },

    async chm_fetchGameMasterData(callback: (games: Game[]) => void = chm_fetchGameMasterData_cbf) {
      const sql = `SELECT ${FIELDS.join(', ')} FROM chmgamemastertbl`;
      const games = await store.perform(fetched<Game>('chm_fetchGameMasterData'), database => database.all(sql));
      if (games) callback(games);
    },

    chm_fetchGameMasterData_cbf,

    chm_deleteGameMasterData() {
      const sql = 'DELETE FROM chmgamemastertbl';
      void store.perform(deleted('chm_deleteGameMasterData'), database => database.batch([{ sql }]));
    },
  };
};
