// The rules of a challenge: one try a question, every answer is reported, wands cost points and stars bring some.
import type { ChallengeGame, GameLevel } from '../catalogue/game';
import { Run, STAR, type Star, type Tally } from './run';

/** Points for an earned star. */
const STAR_POINTS = 5;
/** Each costs so many points and shows as many examples. */
export const WANDS = [1, 2, 3];

export class ChallengeRun extends Run {
  /** Those that this game has not used up. */
  wands: readonly number[] = WANDS;

  constructor(
    game: ChallengeGame,
    /** The wallet as this game has changed it. */
    public score: number,
    stars?: Star[],
  ) {
    super(game, stars);
  }

  override enter(state: GameLevel) {
    super.enter(state);
    if (state.wands === 'fresh') this.wands = WANDS;
  }

  override answer(right: boolean): Tally | undefined {
    const report = super.answer(right);
    // The same question is asked again.
    if (!this.isOver) this.begin(this.tally.scene + 1);
    return report;
  }

  protected override ends(right: boolean) {
    return right || !this.state.staysOpen;
  }

  protected override isReported() {
    return true;
  }

  useWand(wand: number) {
    this.wands = this.wands.filter(other => other !== wand);
    this.score -= wand;
  }

  /** What the stars are worth. */
  get points() {
    return this.stars.filter(star => star === STAR.won).length * STAR_POINTS;
  }

  /** The stars are paid into the wallet. */
  cashIn() {
    this.score += this.points;
  }

  get isClean() {
    return !this.stars.includes(STAR.missed);
  }
}
