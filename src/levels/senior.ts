// Games of grades 6 to 8: as practice games, with a hint bulb, and the shared score screen at their end.
import type { SeniorGame } from '../catalogue/game';
import { addLearningTime, telInitializerzqx } from '../records';
import { inSeconds, START } from './clock';
import { demonstrate } from './demo';
import type { Finished } from './end';
import { type Handover, Level } from './level';
import { menuOf } from './menu';

/** After this time the speaker answers again. */
const SPEAKER_PAUSE = 3000;

export class SeniorLevel extends Level<SeniorGame> {
  protected readonly starPitch = 30;
  protected readonly pauses = { right: 2000, wrong: 500, next: 1000, end: 500, ...this.game_.pause, ...this.row.pause };
  private speaking = false;

  protected override async open(given: Handover) {
    if (this.index === 0) {
      if (!given.shown && (await this.here(demonstrate(this, this.game_)))) return;
      telInitializerzqx.gameIdInit(this.game_.id, this.grade);
    }
    const before = given.timer ?? START;
    this.events.once('shutdown', () => this.saveTime(inSeconds(this.timer) - inSeconds(before)));
    await super.open(given);
  }

  protected override layBar() {
    super.layBar();
    this.bar.button('bulb', 690, () => this.showExamples(1, 'bulb'));
  }

  /** Also a game that was left early has taught something. */
  private saveTime(seconds: number) {
    const { id: gameId, strand: microConcept, places } = this.game_;
    if (seconds > 0)
      addLearningTime({ gameId, microConcept, grade: this.grade, gradeTopics: places?.[0].topic ?? '' }, seconds);
  }

  protected isOver(right: boolean) {
    return right;
  }

  protected report(right: boolean) {
    if (!right) return;
    telInitializerzqx.tele_saveAssessment(1, 'yes', this.AnsTimerCount, this.noofAttempts, this.sceneCount);
  }

  protected finish() {
    const next = this.game_.levels[this.index + 1];
    if (next) this.go(next.state, { Stararr: this.Stararr, timer: this.timer });
    else this.go('score', { gameID: this.game_.id, microConcepts: this.game_.strand } satisfies Finished);
  }

  protected back() {
    this.go(menuOf(this.game_));
  }

  /** The prompts sound by themselves in the first round; later the child asks for them. */
  protected override speaksByItself() {
    return this.sceneCount === 1;
  }

  protected override speak() {
    telInitializerzqx.tele_interactEvent('TOUCH', 'speaker');
    if (this.speaking) return;
    this.speaking = true;
    this.time.delayedCall(SPEAKER_PAUSE, () => {
      this.speaking = false;
    });
    super.speak();
  }
}
