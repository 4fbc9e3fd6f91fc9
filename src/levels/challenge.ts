// Challenge games of grades 1 to 5: one try a question, wands that cost points, and a score scene that fills the wallet.
import { loadPictures } from '../app/pictures';
import { session } from '../app/session';
import { REPLAY_COST, storeWallet } from '../app/wallet';
import type { ChallengeGame } from '../catalogue/game';
import { keepProgress } from '../catalogue/progress';
import { device } from '../device';
import { telInitializer2 } from '../records';
import { play } from '../widgets/sounds';
import { Surface } from '../widgets/surface';
import { reachable } from '../widgets/touch';
import { STAR } from './bar';
import { layBoard } from './board';
import { demonstrate } from './demo';
import { Hints } from './hints';
import { type Handover, Level, rounds } from './level';
import { quizCommonFile } from './quiz';

/** Points for an earned star. */
const STAR_POINTS = 5;

interface ChallengeHandover extends Handover {
  score?: number;
  /** The wands that this game has used up. */
  usedHints?: readonly number[];
}

export class ChallengeLevel extends Level<ChallengeGame> {
  protected readonly starPitch = 20;
  protected readonly usual = { right: 2000, wrong: 500, next: 1000, end: 0 };
  /** The wallet as this game has changed it. */
  private score = 0;
  private hints!: Hints;

  protected override open(given: ChallengeHandover) {
    const { score, usedHints = [] } = given;
    // A game's first level plays with the wallet; in a quiz the score goes from question to question.
    this.score = score ?? session.score;
    this.hints = new Hints(this, usedHints);
    return super.open(given);
  }

  protected async begin({ shown }: Handover) {
    const { id, demo } = this.game_;
    if (demo && !shown && !session.quizQuest && (await demonstrate(this, this.game_, demo))) return;
    telInitializer2.gameIdInit2(id);
    // The concept's icon lies among them.
    await loadPictures(this.game, 'menus');
  }

  protected override layBar() {
    super.layBar();
    this.bar.showWallet(this.score);
    if (session.mcIcon) this.bar.showConcept(session.mcIcon);
    this.hints.layOn(this.bar);
  }

  protected override layProgress() {
    if (session.quizQuest) this.bar.showQuiz(session.quizText);
    else super.layProgress();
  }

  /** In a quiz every question comes from another game. */
  protected override isEnough() {
    if (!session.quizQuest) return false;
    quizCommonFile.changeQuestions(this, this.Stararr, this.score);
    return true;
  }

  protected override getQuestion() {
    super.getQuestion();
    telInitializer2.gameQuestionStart(this, 1);
    this.hints.enable(true);
  }

  protected isOver(right: boolean) {
    return right || !this.row.staysOpen;
  }

  protected report(right: boolean) {
    if (right) telInitializer2.gameCorrectAns();
    else telInitializer2.gameWrongAns();
    if (!this.over) {
      // The same question is asked again.
      this.tally.start();
      telInitializer2.gameQuestionStart(this, 1);
      return;
    }
    this.hints.enable(false);
    if (session.quizQuest) this.updateScore(right ? 5 : -5);
    else if (this.Stararr.length === rounds(this.game_)) this.keep();
  }

  /**
   * All that the game has brought is stored at once with its last answer: a child may close the app while the star still
   * flies. From here nobody goes back before the score scene.
   */
  private keep() {
    this.bar.enable(false);
    const wake = device.onBack(() => {});
    this.events.once('shutdown', wake);
    this.score += this.points;
    storeWallet(this.score);
    keepProgress(this.game_, this.isClean);
    telInitializer2.syncToServer();
  }

  /** What the stars are worth. */
  private get points() {
    return this.Stararr.filter(star => star === STAR.won).length * STAR_POINTS;
  }

  private get isClean() {
    return !this.Stararr.includes(STAR.missed);
  }

  private updateScore(points: number) {
    this.score += points;
    this.bar.showWallet(this.score);
  }

  /** Takes points from the wallet or adds them; the badge shows how many. */
  private deductScore(points: number, done?: () => void) {
    this.score += points;
    this.bar.deductScore(points, this.score, done);
  }

  /** As many examples as the wand costs points. Nothing can be answered while the points leave the wallet. */
  useWand(wand: number) {
    telInitializer2.hintUsed();
    this.stage?.letGo();
    this.input.enabled = false;
    this.deductScore(-wand, () => this.showExamples(wand, 'wand', () => this.hints.enable(!this.over)));
  }

  protected override handover(): ChallengeHandover {
    return { ...super.handover(), score: this.score, usedHints: this.hints.used };
  }

  /** A game left early is reported as far as it went; hints of its last level stay paid. */
  protected back() {
    if (this.isLeft) return;
    if (session.quizQuest) {
      quizCommonFile.end(this);
      return;
    }
    if (this.index === this.game_.levels.length - 1) storeWallet(this.score);
    telInitializer2.syncToServer();
    this.go(this.game_.concept);
  }

  protected finish() {
    this.createScoreScene();
  }

  /** Lies over the last question. */
  private createScoreScene() {
    const { points, isClean } = this;
    this.voice.stopVoice();
    // Without a replay the face and the way home share the middle.
    const [face, out] = isClean ? [400, 560] : [480, 640];
    layBoard(this, this.Stararr, face);
    play('right');
    this.bar.deductScore(points, this.score);

    const home = () => this.go(this.game_.concept);
    this.events.once('shutdown', device.onBack(home));
    const buttons = new Surface(this);
    const press = (picture: 'home' | 'again', x: number, pressed: () => void) =>
      reachable(buttons.picture(picture, x, 330, 100)).once('pointerdown', () => {
        play('click');
        // One way on: neither button answers a second time.
        for (const button of buttons.box.list) button.disableInteractive();
        pressed();
      });
    press('home', out, home);
    if (!isClean) press('again', 320, () => this.replay());
  }

  /** Costs points once it begins: whoever still goes home by the phone's button pays nothing. */
  private replay() {
    this.deductScore(-REPLAY_COST);
    this.time.delayedCall(this.game_.levels.at(-1)!.replayAfter ?? 3200, () => {
      storeWallet(this.score);
      this.go(this.game_.levels[0].state);
    });
  }
}
