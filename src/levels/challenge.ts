// Challenge games of grades 1 to 5: one try for each question, wands that cost points, and an end board that fills the wallet.
import { loadPictures } from '../app/pictures';
import { session } from '../app/session';
import { REPLAY_COST, storeWallet } from '../app/wallet';
import type { ChallengeGame } from '../catalogue/game';
import { keepProgress } from '../catalogue/progress';
import { challengeRecords } from '../records';
import { sound } from '../widgets/stage/sounds';
import { Surface } from '../widgets/stage/surface';
import { reachable } from '../widgets/stage/touch';
import { layBoard } from './board';
import { ChallengeRun } from './challengeRun';
import { demonstrate } from './demo';
import { Hints } from './hints';
import { type Handover, Level } from './level';
import { quizCommonFile } from './quiz';
import type { Star, Tally } from './run';

/** In a quiz, the stars and the score are handed from game to game. */
interface ChallengeHandover extends Handover {
  Stararr?: readonly Star[];
  score?: number;
}

export class ChallengeLevel extends Level<ChallengeGame> {
  protected readonly starPitch = 20;
  protected readonly usual = { right: 2000, wrong: 500, next: 1000, end: 0 };
  declare run: ChallengeRun;
  /** Missing in levels without wands. */
  private hints?: Hints;

  protected override newRun({ Stararr = [], score = session.score }: ChallengeHandover) {
    return new ChallengeRun(this.game_, score, [...Stararr]);
  }

  protected async begin({ shown }: Handover) {
    const { id, demo } = this.game_;
    if (demo && !shown && !session.quizQuest && (await demonstrate(this, this.game_, demo))) return;
    challengeRecords.begin(id);
    // The concept's icon is one of the menus' pictures.
    await loadPictures(this.game, 'menus');
  }

  protected override layBar() {
    super.layBar();
    this.bar.showWallet(this.run.score);
    if (session.mcIcon) this.bar.showConcept(session.mcIcon);
    if (this.setup.wands === 'none') return;
    this.hints = new Hints(this);
    this.hints.layOn(this.bar);
  }

  protected override layProgress() {
    if (session.quizQuest) this.bar.showQuiz(session.quizText);
    else super.layProgress();
  }

  /** Goes on to another game after each question of a quiz. */
  protected override isEnough() {
    if (!session.quizQuest) return false;
    quizCommonFile.changeQuestions(this, this.run.stars, this.run.score);
    return true;
  }

  protected override getQuestion() {
    super.getQuestion();
    this.hints?.enable(true);
  }

  protected report({ seconds }: Tally, right: boolean) {
    const { number: question = 1, state } = this.setup;
    challengeRecords.answered({ state, question, scene: this.sceneCount, right, seconds });
    if (!this.run.isOver) return;
    this.hints?.enable(false);
    if (session.quizQuest) this.updateScore(right ? 5 : -5);
    else if (this.run.isDone) this.keep();
  }

  /**
   * Stores the result of the whole game with its last answer, since a child may close the app while the star still flies. The
   * back buttons do nothing until the board is there.
   */
  private keep() {
    this.bar.enable(false);
    this.onBack(() => {});
    this.run.cashIn();
    storeWallet(this.run.score);
    keepProgress(this.game_, this.run.isClean);
    challengeRecords.end();
  }

  private updateScore(points: number) {
    this.run.score += points;
    this.bar.showWallet(this.run.score);
  }

  /** Shows as many examples as the wand costs points. The child can't answer while the points leave the wallet. */
  useWand(wand: number) {
    challengeRecords.hintUsed();
    this.stage?.letGo();
    this.input.enabled = false;
    this.run.useWand(wand);
    this.hints?.enable(false);
    const examples = () => this.showExamples(wand, 'wand', () => this.hints?.enable(!this.run.isOver));
    this.bar.deductScore(-wand, this.run.score, examples);
  }

  /** Goes home. An unfinished game is reported as far as it went; points for wands in its last level stay spent. */
  protected back() {
    if (this.isLeft) return;
    if (session.quizQuest) {
      quizCommonFile.end(this);
      return;
    }
    if (!this.run.isDone) {
      if (this.index === this.game_.levels.length - 1) storeWallet(this.run.score);
      challengeRecords.end();
    }
    this.go(this.game_.concept);
  }

  protected finish() {
    this.createScoreScene();
  }

  /** Shows the end board over the last question. */
  private createScoreScene() {
    const { points, isClean, stars, score } = this.run;
    this.voice.stopVoice();
    // Without a replay button, the dragon and the home button are in the middle.
    const [dragon, out] = isClean ? [410, 610] : [480, 680];
    layBoard(this, stars, dragon);
    sound('right');
    this.bar.deductScore(points, score);

    const home = () => this.back();
    this.onBack(home);
    this.bar.enableOnlyBack();
    const buttons = new Surface(this);
    const press = (picture: 'home' | 'again', x: number, pressed: () => void) =>
      reachable(buttons.picture(picture, x, 400, 100)).once('pointerdown', () => {
        sound('click');
        // Only the first tap on either button counts.
        for (const button of buttons.box.list) button.disableInteractive();
        pressed();
      });
    press('home', out, home);
    if (!isClean) press('again', 280, () => this.replay());
  }

  /** Starts the game again. The points are taken only when it begins: a child who goes home before that pays nothing. */
  private replay() {
    const score = this.run.score - REPLAY_COST;
    this.bar.deductScore(-REPLAY_COST, score);
    this.time.delayedCall(this.game_.levels.at(-1)!.replayAfter ?? 3200, () => {
      storeWallet(score);
      this.go(this.game_.levels[0].state);
    });
  }
}
