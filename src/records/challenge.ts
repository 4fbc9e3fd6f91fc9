// What challenge games report: every answer of a game, right or wrong, and the wallet at its end.
// All of it is stored at once, so that closing the app loses nothing, and held back from the sync until the game is over.
import { session } from '../app/session';
import { timeSaveFunc } from '../app/time';
import type { Value } from '../device/database';
import { ZQdbDetails } from './learningTime';
import { challenges, vzqchmprmdsjsapi } from './stores';

/** The `synced` of rows whose game is still being played. */
const PLAYING = 2;

function update(operation: string, change: string, ...values: Value[]) {
  const tables = ['chmgameplaytbl', 'chmgameplaydetailtbl'];
  const statements = tables.map(table => ({ sql: `UPDATE ${table} SET ${change}`, values }));
  void vzqchmprmdsjsapi.perform(operation, database => database.batch(statements));
}

const holdGame = (id: string) => update('holdGame', `synced = ${PLAYING} WHERE id_game_play = ?`, id);

/** Leaves all games to the next sync as far as they went, also one that the last run broke off. */
export const releaseGames = () => update('releaseGames', `synced = 0 WHERE synced = ${PLAYING}`);

const child = () => ({ avatarname: session.avatarName, deviceid: session.deviceId });

/** What a level counts: its clock stands still while the phone is put away. */
interface Counting {
  readonly scene: { readonly key: string };
  /** The question's place in the whole game, so that no two of its answers share an id. */
  readonly sceneCount: number;
  /** The seconds since it was asked. */
  readonly AnsTimerCount: number;
}

/** One game from its first level to its last. */
let play: { id: string; code: string; hints: number; question?: { id: string; level: Counting } } | undefined;

function answer(pass: 'yes' | 'no') {
  if (!play?.question) return;
  const { id, level } = play.question;
  play.question = undefined;
  // Some games share their code, but none its states.
  ZQdbDetails.addAnswer(level.scene.key, level.AnsTimerCount);
  challenges.answers.save({
    id_game_play: play.id,
    id_question: id,
    pass,
    time2answer: level.AnsTimerCount,
    date_time_submission: timeSaveFunc(),
    ...child(),
  });
  holdGame(play.id);
}

export const telInitializer2 = {
  gameIdInit2(code: string) {
    releaseGames();
    const id = challenges.plays.begin({ id_game: code, ...child(), start_time: timeSaveFunc(), hints: '0' }) || '';
    holdGame(id);
    play = { id, code, hints: 0 };
  },

  gameQuestionStart(level: Counting, question: number | string) {
    if (play) play.question = { id: `${play.code}-Q${question}#SCR-${level.sceneCount}`, level };
  },

  gameCorrectAns: () => answer('yes'),
  gameWrongAns: () => answer('no'),

  hintUsed() {
    if (!play) return;
    const sql = 'UPDATE chmgameplaytbl SET hints = ? WHERE id_game_play = ?';
    const values = [String(++play.hints), play.id];
    void vzqchmprmdsjsapi.perform('hintUsed', database => database.run(sql, values));
  },

  /** Ends the game, however far it went, once; the next sync sends it. */
  syncToServer() {
    if (!play) return;
    play = undefined;
    releaseGames();
    challenges.wallets.save({ ...child(), score: session.score, datetime_lastupdated: timeSaveFunc() });
  },
};
