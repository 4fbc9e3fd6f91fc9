// Practice in all grades. Each question stays open until its answer is right, and only right answers are reported.
import type { PracticeGame, SeniorGame } from '../catalogue/game';
import { type practiceRecords, SET } from '../records';
import { type Handover, Level } from './level';
import { menuOf } from './menu';
import type { Tally } from './run';

export abstract class ExerciseLevel<G extends PracticeGame | SeniorGame> extends Level<G> {
  protected readonly starPitch = 30;
  /** The store for answers. Each edition has its own. */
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
    // The records end a set after `SET` answers. A game that reports fewer has to end it here.
    if (this.run.isDone && this.run.reports < SET) this.records.endSet();
  }

  protected back() {
    this.go(menuOf(this.game_));
  }
}
