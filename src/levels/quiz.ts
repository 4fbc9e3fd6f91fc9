// The quiz: single questions from different challenge games. No menu starts it; a page around the app does, by setting
// `session.quizQuest` (src/outside/page/session.ts).
import { session } from '../app/session';
import type { State } from '../app/state';
import { games } from '../catalogue';
import { challengeRecords } from '../records';
import type { Star } from './run';

const QUESTIONS = 9;

export const quizCommonFile = {
  /** Called after each question. Starts another game for the next question, or ends the quiz after the last one. */
  changeQuestions(level: State, Stararr: readonly Star[], score: number) {
    const others = games.filter(({ frame, levels }) => frame === 'challenge' && levels[0].state !== level.scene.key);
    if (Stararr.length === QUESTIONS) {
      quizCommonFile.end(level);
      return;
    }
    challengeRecords.end();
    const next = others[Math.floor(Math.random() * others.length)];
    level.go(next.levels[0].state, { Stararr, score });
  },

  /** Ends the quiz, also when the child leaves early. After that, games are played whole again. */
  end(level: State) {
    challengeRecords.end();
    session.quizQuest = false;
    level.go('gameModeSelectionScreen');
  },
};
