// Practice in all grades: each question stays open until it is answered right; only right answers are reported.
import type { PracticeGame, SeniorGame } from '../catalogue/game';
import { type practiceRecords, SET } from '../records';
import { type Handover, Level } from './level';
import { menuOf } from './menu';
import type { Tally } from './run';

export abstract class ExerciseLevel<G extends PracticeGame | SeniorGame> extends Level<G> {
  protected readonly starPitch = 30;
  /** Each edition keeps its answers in a store of its own. */
  protected abstract readonly records: typeof practiceRecords.juniors;

  protected begin(_given: Handover): void | Promise<void> {
    this.records.begin(this.game_.id, this.game_.levels[0].state);
  }

  protected report({ seconds, tries, scene }: Tally) {
    const { activity, question } = this.asked;
    this.records.answered({
      question: activity.number?.(question) ?? 1,
      scene,
      tries: activity.tries?.(question) ?? tries,
      seconds,
    });
    // A game that reports less than a set is complete all the same.
    if (this.run.isDone && this.run.reports < SET) this.records.endSet();
  }

  protected back() {
    this.go(menuOf(this.game_));
  }
}
