// What challenge games report: every answer, right or wrong, and the wallet at the end of the game.
// Each row is saved at once, so that a closed app loses nothing, and is sent only when its game is over.
import { session } from '../app/session';
import { timeSaveFunc } from '../app/time';
import type { Value } from '../device/database';
import { learningTime } from './learningTime';
import { challenges, child, outboxes } from './outbox';

/** The `synced` of rows whose game is still being played. */
const PLAYING = 2;

interface ChallengeAnswer {
  state: string;
  question: number | string;
  /** The question's place in the whole game, from 1: it tells apart questions with the same number. */
  scene: number;
  right: boolean;
  seconds: number;
}

/** The game being played, from its first level to its last. */
let play: { id: string; game: string; hints: number } | undefined;

export const challengeRecords = {
  begin(game: string) {
    challengeRecords.release();
    const id = challenges.plays.begin({ id_game: game, ...child(), start_time: timeSaveFunc(), hints: '0' });
    hold(id);
    play = { id, game, hints: 0 };
  },

  answered({ state, question, scene, right, seconds }: ChallengeAnswer) {
    if (!play) return;
    // Some games share their id, but none its states.
    learningTime.juniors.addAnswer(state, seconds);
    challenges.answers.save({
      id_game_play: play.id,
      id_question: `${play.game}-Q${question}#SCR-${scene}`,
      pass: right ? 'yes' : 'no',
      time2answer: seconds,
      date_time_submission: timeSaveFunc(),
      ...child(),
    });
    hold(play.id);
  },

  hintUsed() {
    if (!play) return;
    const sql = 'UPDATE chmgameplaytbl SET hints = ? WHERE id_game_play = ?';
    const values = [String(++play.hints), play.id];
    void outboxes.juniors.perform('hintUsed', database => database.run(sql, values));
  },

  /** Ends the game, finished or not. A second call does nothing. */
  end() {
    if (!play) return;
    play = undefined;
    challengeRecords.release();
    challenges.wallets.save({ ...child(), score: session.score, datetime_lastupdated: timeSaveFunc() });
  },

  /** Lets all games be sent as far as they went, also one that was open when the app was closed. */
  release: () => update('releaseGames', `synced = 0 WHERE synced = ${PLAYING}`),
};

/** Keeps the rows of a game from being sent. */
const hold = (id: string) => update('holdGame', `synced = ${PLAYING} WHERE id_game_play = ?`, id);

function update(operation: string, change: string, ...values: Value[]) {
  const tables = ['chmgameplaytbl', 'chmgameplaydetailtbl'];
  const statements = tables.map(table => ({ sql: `UPDATE ${table} SET ${change}`, values }));
  void outboxes.juniors.perform(operation, database => database.batch(statements));
}
