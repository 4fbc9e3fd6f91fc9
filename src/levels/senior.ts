// Games of grades 6 to 8: practice with a demonstration, a hint bulb and learning time, and one score screen for all.
import { session } from '../app/session';
import type { SeniorGame } from '../catalogue/game';
import { addLearningTime, telInitializerzqx } from '../records';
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
  private speaking = false;

  protected override open(given: Handover) {
    this.speaking = false;
    const before = inSeconds(given.timer ?? START);
    this.events.once('shutdown', () => this.saveTime(inSeconds(this.timer) - before));
    return super.open(given);
  }

  protected override async begin(given: Handover) {
    if (!given.shown && (await demonstrate(this, this.game_))) return;
    await super.begin(given);
  }

  protected override layBar() {
    super.layBar();
    this.bar.button('bulb', 690, () => {
      if (!this.over) this.showExamples(1, 'bulb');
    });
  }

  /** Also a game that was left early has taught something. */
  private saveTime(seconds: number) {
    const { id: gameId, strand: microConcept, places } = this.game_;
    const grade = session.gradeSelected;
    if (seconds > 0) addLearningTime({ gameId, microConcept, grade, gradeTopics: places?.[0].topic ?? '' }, seconds);
  }

  protected finish() {
    this.go('score', { gameID: this.game_.id, microConcepts: this.game_.strand } satisfies Finished);
  }

  /** The prompts sound by themselves in the first round; later the child asks for them. */
  protected override speaksByItself() {
    return this.isFirst;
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
