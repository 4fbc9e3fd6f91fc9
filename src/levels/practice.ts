// Practice games of grades 1 to 5: each has an end screen of its own.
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

/** A game without an id keeps no records. It has no voice and no clock either, only its stars and the way back. */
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
