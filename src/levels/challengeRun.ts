// The rules of a challenge: one try for each question, and every answer is reported. Wands cost points, stars earn them.
import type { ChallengeGame, GameLevel } from '../catalogue/game';
import { Run, STAR, type Star, type Tally } from './run';

/** The points for an earned star. */
const STAR_POINTS = 5;
/** The wands. Each number is both the price in points and the number of examples. */
export const WANDS = [1, 2, 3];

export class ChallengeRun extends Run {
  /** The wands that are still unused in this game. */
  wands: readonly number[] = WANDS;

  constructor(
    game: ChallengeGame,
    /** The points in the wallet, with what this game has added and taken. */
    public score: number,
    stars?: Star[],
  ) {
    super(game, stars);
  }

  override enter(level: GameLevel) {
    super.enter(level);
    if (level.wands === 'fresh') this.wands = WANDS;
  }

  override answer(right: boolean): Tally | undefined {
    const report = super.answer(right);
    // The question stays open, and its next answer is a new report.
    if (!this.isOver) this.begin(this.tally.scene + 1);
    return report;
  }

  protected override ends(right: boolean) {
    return right || !this.level.staysOpen;
  }

  protected override isReported() {
    return true;
  }

  useWand(wand: number) {
    this.wands = this.wands.filter(other => other !== wand);
    this.score -= wand;
  }

  /** The points that the stars are worth. */
  get points() {
    return this.stars.filter(star => star === STAR.won).length * STAR_POINTS;
  }

  /** Adds the points for the stars to the wallet. */
  cashIn() {
    this.score += this.points;
  }

  get isClean() {
    return !this.stars.includes(STAR.missed);
  }
}
