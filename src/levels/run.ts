// The rules of a play, from a game's first state to its last: its questions, stars, tries and seconds. Nothing here draws.
import type { Game, GameLevel } from '../catalogue/game';
import { type TallyRules, tallyRulesOf } from '../catalogue/tries';

/** How many questions a state asks, and a game in all its states. */
export const roundsOf = ({ rounds = 6 }: GameLevel) => rounds;
export const rounds = (game: Game) => game.levels.reduce((sum, state) => sum + roundsOf(state), 0);

/** What a star tells: a question to come, a missed one, the current one, an earned one. */
export const STAR = { open: 0, missed: 1, now: 2, won: 3 } as const;
export type Star = (typeof STAR)[keyof typeof STAR];

/** What a report tells of a question. */
export class Tally {
  private ms = 0;
  private isThinking = true;

  constructor(
    private readonly counted: TallyRules,
    /** Its place among the reports of the game. */
    readonly scene: number,
    public tries = 0,
  ) {}

  get seconds() {
    return Math.max(this.counted.leastSeconds ?? 0, Math.floor(this.ms / 1000));
  }

  pass(ms: number) {
    if (this.isThinking || !this.counted.thinks) this.ms += ms;
  }

  answer(right: boolean) {
    this.tries += this.counted.answer[right ? 1 : 0];
    if (right) this.ms += 1000 * (this.counted.joy ?? 0);
  }

  step(right: boolean) {
    this.tries += this.counted.step?.[right ? 1 : 0] ?? 0;
  }

  pickUp() {
    this.isThinking = false;
    if (this.counted.pieces) this.tries++;
  }
}

/** A play of a practice game: each question stays open until it is answered right, and only right answers are reported. */
export class Run {
  /** The place of the open question in the whole game, from 1. */
  question: number;
  /** The open question has had its last answer. */
  isOver = false;
  tally!: Tally;
  /** How many answers were reported. */
  reports = 0;
  /** The questions of all levels that have begun. */
  readonly asked: Record<string, unknown>[] = [];
  protected state!: GameLevel;
  /** Milliseconds on the screen. */
  private ms = 0;
  /** Milliseconds in which a question was open. */
  private open = 0;
  /** The milliseconds since the last answer of a question that is over. */
  private pause = 0;
  /** So many milliseconds do not count. */
  private still = 0;
  /** The seconds that the records know of. */
  private kept = 0;

  constructor(
    readonly game: Game,
    /** One for each question that is over. */
    readonly stars: Star[] = [],
    /** The child has seen the demonstration to its end. */
    private readonly hasSeen = false,
  ) {
    this.question = stars.length;
  }

  /** The next state of the game begins. */
  enter(state: GameLevel) {
    this.state = state;
  }

  /** A new question. */
  ask() {
    this.question++;
    this.isOver = false;
    const { reports, starRow } = this.state;
    if (reports === 'once' && this.question > 1) return;
    // What fills one row of stars is one scene: its tries add up.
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
    if (this.tallyRules.fromStar) this.tally.pass(this.pause);
    this.pause = 0;
  }

  private get tallyRules() {
    return tallyRulesOf(this.state.tries ?? 'all');
  }

  /** Takes an answer down. What it returns is to be reported. */
  answer(right: boolean): Tally | undefined {
    const { tally: count } = this;
    count.answer(right);
    this.isOver = this.ends(right);
    if (this.isOver) this.stars.push(right ? STAR.won : STAR.missed);
    else {
      this.still = this.tallyRules.standsStill ?? 0;
      this.restart('answer');
    }
    if (!this.isReported(right)) return;
    this.reports++;
    return count;
  }

  /** A step on the way to the answer. */
  step(right: boolean) {
    this.tally.step(right);
    if (!right) this.restart('step');
  }

  /** After a wrong try the scene may be laid out anew. */
  private restart(after: 'answer' | 'step') {
    const { restarts, keepsScene, [after]: [wrong] = [0, 0] } = this.tallyRules;
    if (restarts === after || restarts === 'both') this.begin(this.tally.scene + (keepsScene ? 0 : 1), wrong);
  }

  protected ends(right: boolean) {
    return right;
  }

  protected isReported(right: boolean) {
    return right && (this.state.reports !== 'once' || this.isDone);
  }

  /** The last question of the game is over. */
  get isDone() {
    return this.stars.length === rounds(this.game);
  }

  /** So many stars stand in the bar. */
  get starRow() {
    return this.state.starRow ?? rounds(this.game);
  }

  /** The place of the open question's star in its row. */
  get star() {
    return (this.question - 1) % this.starRow;
  }

  /** The game was on the screen for so long. */
  pass(passed: number) {
    const ms = Math.max(0, passed - this.still);
    this.still -= passed - ms;
    this.ms += ms;
    if (this.isOver) this.pause += ms;
    else this.open += ms;
    this.tally?.pass(ms);
  }

  /** The play clock: "1:05". It stands still until the next question. */
  get time() {
    const seconds = Math.floor(this.open / 1000);
    return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
  }

  /** The seconds since it was asked last: each is told once. */
  takeSeconds() {
    const seconds = Math.floor(this.ms / 1000) - this.kept;
    this.kept += seconds;
    return seconds;
  }
}
