// The challenge reports as the oldest games make them: the game and its last answer are kept until the game is over. A page loads
// this file for such games, and then has it in place of its other `telInitializer2`.
import { timeSaveFunc } from '../../app/time';
import { challenges, child } from '../../records/outbox';
import type { Answer, ChallengePlay } from '../../records/tables';

let play: ChallengePlay | undefined;
let answer: Omit<Answer, 'id_game_play'> | undefined;

export const telInitializer2 = {
  /** Called when a game begins. */
  gameIdInit2: (game: string, _mode?: string) => telInitializer2.tele_saveGamePlay2(game),

  tele_saveGamePlay2(game: string) {
    play = { id_game: game, ...child(), start_time: timeSaveFunc(), hints: '0' };
    answer = undefined;
  },

  /** Called for each answer. It takes the place of the one before. */
  tele_saveAssessment2(question: number, pass: Answer['pass'], seconds: number, _tries: number, scene: number) {
    if (!play) return;
    answer = {
      id_question: `${play.id_game}-Q${question}#SCR-${scene}`,
      pass,
      time2answer: seconds,
      date_time_submission: timeSaveFunc(),
      ...child(),
    };
  },

  /** Called with the points in the wallet, which these games do not report. */
  tele_saveWallet(_score: number) {},

  /** Called when a game is over, with the number of hints that were taken. A second call does nothing. */
  syncToServer(hints: number | string = 0) {
    if (!play) return;
    const id_game_play = challenges.plays.begin({ ...play, hints: String(hints) });
    if (answer) challenges.answers.save({ ...answer, id_game_play });
    play = undefined;
  },
};

Object.assign(globalThis, { telInitializer2 });
