// The quiz: single questions of challenge games, one after another. Nothing in the menus turns it on yet.
import { session } from '../app/session';
import type { State } from '../app/state';
import { games } from '../catalogue';
import { challengeRecords } from '../records';
import type { Star } from './run';

const QUESTIONS = 9;

export const quizCommonFile = {
  /** After each question: another game asks the next one; after the last the quiz is over. */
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

  /** Also for a child who leaves early: the next game is a whole one again. */
  end(level: State) {
    challengeRecords.end();
    session.quizQuest = false;
    level.go('gameModeSelectionScreen');
  },
};
