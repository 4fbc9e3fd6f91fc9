// Practice games of grades 1 to 5. Each has its own end state.
import type { PracticeGame } from '../catalogue/game';
import { practiceRecords } from '../records';
import { ExerciseLevel } from './exercise';

export class PracticeLevel extends ExerciseLevel<PracticeGame> {
  protected readonly records = practiceRecords.juniors;
  protected readonly usual = { right: 2000, wrong: 500, next: 0, end: 0 };

  protected finish() {
    this.go(this.game_.end);
  }
}

/** A game without an id: it reports nothing, and has no voice and no clock, only stars and the back button. */
export class EarlyLevel extends PracticeLevel {
  protected override begin() {}
  protected override report() {}
  override ask() {}
  override async say() {}

  protected override layBar() {
    this.layBack();
    this.layStars();
  }
}
