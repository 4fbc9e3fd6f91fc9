// Games of grades 6 to 8: practice with a demonstration, a hint bulb and learning time, and one score screen for all.
import { session } from '../app/session';
import type { SeniorGame } from '../catalogue/game';
import { telInitializerzqx, ZQXdbDetails } from '../records';
import { inSeconds, START } from './clock';
import { demonstrate } from './demo';
import type { Finished } from './end';
import { ExerciseLevel } from './exercise';
import type { Handover } from './level';

/** After this time the speaker answers again. */
const SPEAKER_PAUSE = 3000;

export class SeniorLevel extends ExerciseLevel<SeniorGame> {
  protected readonly records = telInitializerzqx;
  protected readonly usual = { right: 2000, wrong: 500, next: 1000, end: 500 };
  protected override readonly speaks = 'anew';
  private speaking = false;
  /** The seconds on the clock that the records know of. */
  private saved = 0;

  protected override open(given: Handover) {
    this.speaking = false;
    this.saved = inSeconds(given.timer ?? START);
    this.events.once('shutdown', () => this.saveTime());
    return super.open(given);
  }

  protected override async begin(given: Handover) {
    const { explainedBy = 'demonstration' } = this.row;
    if (!given.shown && explainedBy === 'demonstration' && (await demonstrate(this, this.game_))) return;
    await super.begin(given);
  }

  protected override layBar() {
    super.layBar();
    const { explainedBy = 'bulb' } = this.row;
    if (explainedBy !== 'bulb') return;
    this.bar.button('bulb', 690, () => {
      if (!this.over) this.showExamples(1, 'bulb');
    });
  }

  protected override report(right: boolean) {
    super.report(right);
    this.saveTime();
  }

  /** With every answer, since a phone may close the app in the middle; a game left early has taught something too. */
  private saveTime() {
    const seconds = inSeconds(this.timer) - this.saved;
    if (!seconds) return;
    this.saved += seconds;
    const { id: gameId, strand: microConcept, places } = this.game_;
    const game = { gameId, microConcept, grade: session.gradeSelected, gradeTopics: places?.[0].topic ?? '' };
    ZQXdbDetails.addTime(game, seconds);
  }

  protected finish() {
    this.go('score', { gameID: this.game_.id, microConcepts: this.game_.strand } satisfies Finished);
  }

  protected override speak() {
    this.records.tele_interactEvent('TOUCH', 'speaker');
    if (this.speaking) return;
    this.speaking = true;
    this.time.delayedCall(SPEAKER_PAUSE, () => {
      this.speaking = false;
    });
    super.speak();
  }
}
