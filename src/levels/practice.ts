// Practice games of grades 1 to 5: each question stays open until it is answered right; only right answers are reported.

import type { PracticeGame } from '../catalogue/game';
import { telInitializer } from '../records';
import { type Handover, Level } from './level';
import { menuOf } from './menu';

export class PracticeLevel extends Level<PracticeGame> {
  protected readonly starPitch = 30;
  protected readonly pauses = { right: 2000, wrong: 500, next: 0, end: 0, ...this.game_.pause, ...this.row.pause };

  protected override open(given: Handover) {
    if (this.index === 0) telInitializer.gameIdInit(this.game_.id, this.grade);
    return super.open(given);
  }

  protected isOver(right: boolean) {
    return right;
  }

  protected report(right: boolean) {
    if (!right) return;
    telInitializer.tele_saveAssessment(1, 'yes', this.AnsTimerCount, this.noofAttempts, this.sceneCount);
  }

  protected finish() {
    const next = this.game_.levels[this.index + 1];
    if (next) this.go(next.state, { Stararr: this.Stararr, timer: this.timer });
    else this.go(this.game_.end);
  }

  protected back() {
    this.go(menuOf(this.game_));
  }
}
