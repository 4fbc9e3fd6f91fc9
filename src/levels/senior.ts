// Games of grades 6 to 8: practice with a demonstration, a hint button and learning time, and one end state for all.
import { session } from '../app/session';
import { hasDemonstration } from '../catalogue';
import type { SeniorGame } from '../catalogue/game';
import { learningTime, practiceRecords } from '../records';
import { demonstrate } from './demo';
import type { Finished } from './end';
import { ExerciseLevel } from './exercise';
import type { Handover } from './level';

/** The time in milliseconds until the speaker button works again. */
const SPEAKER_PAUSE = 3000;

export class SeniorLevel extends ExerciseLevel<SeniorGame> {
  protected readonly records = practiceRecords.seniors;
  protected readonly usual = { right: 2000, wrong: 500, next: 1000, end: 500 };
  protected override readonly speaks = 'anew';
  private speaking = false;

  protected override open(given: Handover) {
    this.events.once('shutdown', () => this.saveTime());
    return super.open(given);
  }

  protected override async begin(given: Handover) {
    if (!given.shown && hasDemonstration(this.game_) && (await demonstrate(this, this.game_))) return;
    await super.begin(given);
  }

  protected override layBar() {
    super.layBar();
    const { explainedBy = 'bulb' } = this.setup;
    if (explainedBy !== 'bulb') return;
    this.bar.button('bulb', 690, () => {
      if (this.isAsking) this.showExamples(1, 'bulb');
    });
  }

  override answer(right: boolean) {
    const isOver = super.answer(right);
    this.saveTime();
    return isOver;
  }

  /**
   * Saves the learning time. This happens with every answer, since a phone can close the app at any time, and also when a game is
   * left early.
   */
  private saveTime() {
    const seconds = this.run.takeSeconds();
    if (!seconds) return;
    const { id: gameId, strand: microConcept, places } = this.game_;
    const game = { gameId, microConcept, grade: session.gradeSelected, gradeTopics: places?.[0].topic ?? '' };
    learningTime.seniors.addTime(game, seconds);
  }

  protected finish() {
    this.go('score', { gameID: this.game_.id, microConcepts: this.game_.strand } satisfies Finished);
  }

  protected override speak() {
    if (this.speaking) return;
    this.speaking = true;
    this.time.delayedCall(SPEAKER_PAUSE, () => {
      this.speaking = false;
    });
    super.speak();
  }
}
