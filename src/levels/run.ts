// The rules of a run: questions, stars, tries and seconds, from a game's first level to its last. Nothing here draws.
import type { Game, GameLevel } from '../catalogue/game';
import { type TallyRules, tallyRulesOf } from '../catalogue/tries';

/** The number of questions in a level, and in all levels of a game. */
export const roundsOf = ({ rounds = 6 }: GameLevel) => rounds;
export const roundsOfGame = (game: Game) => game.levels.reduce((sum, level) => sum + roundsOf(level), 0);

/** The kinds of stars: a question to come, a missed one, the current one, an earned one. */
export const STAR = { open: 0, missed: 1, now: 2, won: 3 } as const;
export type Star = (typeof STAR)[keyof typeof STAR];

/** Counts the tries and the time for one report. */
export class Tally {
  private ms = 0;
  private isThinking = true;

  constructor(
    private readonly rules: TallyRules,
    /** The number under which the game reports this. */
    readonly scene: number,
    public tries = 0,
  ) {}

  get seconds() {
    return Math.max(this.rules.leastSeconds ?? 0, Math.floor(this.ms / 1000));
  }

  pass(ms: number) {
    if (this.isThinking || !this.rules.thinks) this.ms += ms;
  }

  answer(right: boolean) {
    this.tries += this.rules.answer[right ? 1 : 0];
    if (right) this.ms += 1000 * (this.rules.joy ?? 0);
  }

  step(right: boolean) {
    this.tries += this.rules.step?.[right ? 1 : 0] ?? 0;
  }

  pickUp() {
    this.isThinking = false;
    if (this.rules.pieces) this.tries++;
  }
}

/** The run of a practice game. Each question stays open until its answer is right, and only right answers are reported. */
export class Run {
  /** The number of the open question in the whole game, from 1. */
  question: number;
  /** Whether the open question has had its last answer. */
  isOver = false;
  tally!: Tally;
  /** The number of answers that were reported. */
  reports = 0;
  /** The questions of all levels so far, also those still to come in the present one. */
  readonly asked: Record<string, unknown>[] = [];
  protected level!: GameLevel;
  /** The time on the screen, in milliseconds. */
  private ms = 0;
  /** The time in which a question was open, in milliseconds. */
  private openMs = 0;
  /** The time since the last answer of a question that is over, in milliseconds. */
  private pausedMs = 0;
  /** The time that will not be counted, in milliseconds. */
  private ignoredMs = 0;
  /** The seconds that were already reported. */
  private reportedSeconds = 0;

  constructor(
    readonly game: Game,
    /** One star for each question that is over. */
    readonly stars: Star[] = [],
    /** Whether the child has seen the demonstration to its end. */
    private readonly hasSeen = false,
  ) {
    this.question = stars.length;
  }

  /** Begins the next level. */
  enter(level: GameLevel) {
    this.level = level;
  }

  /** Begins a new question. */
  ask() {
    this.question++;
    this.isOver = false;
    const { reports, starRow } = this.level;
    if (reports === 'once' && this.question > 1) return;
    // The questions of one row of stars share a report number, and their tries add up.
    if (!this.tally) this.begin(this.stars.length + this.firstScene);
    else if (starRow && this.star > 0) this.begin(this.tally.scene, this.tally.tries);
    else this.begin(this.tally.scene + (this.tallyRules.scenes ?? 1));
  }

  private get firstScene() {
    const { firstScene = 1, countsDemonstration } = this.tallyRules;
    return countsDemonstration && this.hasSeen ? firstScene + 1 : firstScene;
  }

  protected begin(scene: number, tries?: number) {
    this.tally = new Tally(this.tallyRules, scene, tries);
    if (this.tallyRules.fromStar) this.tally.pass(this.pausedMs);
    this.pausedMs = 0;
  }

  private get tallyRules() {
    return tallyRulesOf(this.level.tries ?? 'all');
  }

  /** Records an answer. Returns the tally if it should be reported. */
  answer(right: boolean): Tally | undefined {
    const { tally } = this;
    tally.answer(right);
    this.isOver = this.ends(right);
    if (this.isOver) this.stars.push(right ? STAR.won : STAR.missed);
    else {
      this.ignoredMs = this.tallyRules.standsStill ?? 0;
      this.restart('answer');
    }
    if (!this.isReported(right)) return;
    this.reports++;
    return tally;
  }

  /** Records a step on the way to the answer. */
  step(right: boolean) {
    this.tally.step(right);
    if (!right) this.restart('step');
  }

  /** Starts a new tally after a wrong try, in games whose reports count that way. */
  private restart(after: 'answer' | 'step') {
    const { restarts, keepsScene, [after]: [wrong] = [0, 0] } = this.tallyRules;
    if (restarts === after || restarts === 'both') this.begin(this.tally.scene + (keepsScene ? 0 : 1), wrong);
  }

  protected ends(right: boolean) {
    return right;
  }

  protected isReported(right: boolean) {
    return right && (this.level.reports !== 'once' || this.isDone);
  }

  /** Whether the last question of the game is over. */
  get isDone() {
    return this.stars.length === roundsOfGame(this.game);
  }

  /** The number of stars on the bar. */
  get starRow() {
    return this.level.starRow ?? roundsOfGame(this.game);
  }

  /** The index of the open question's star on the bar. */
  get star() {
    return (this.question - 1) % this.starRow;
  }

  /** Counts time that the game was on the screen, in milliseconds. */
  pass(passed: number) {
    const ms = Math.max(0, passed - this.ignoredMs);
    this.ignoredMs -= passed - ms;
    this.ms += ms;
    if (this.isOver) this.pausedMs += ms;
    else this.openMs += ms;
    this.tally?.pass(ms);
  }

  /** The time on the clock, such as "1:05". It stands still between questions. */
  get time() {
    const seconds = Math.floor(this.openMs / 1000);
    return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
  }

  /** Returns the seconds since the last call, so that each is reported once. */
  takeSeconds() {
    const seconds = Math.floor(this.ms / 1000) - this.reportedSeconds;
    this.reportedSeconds += seconds;
    return seconds;
  }
}
