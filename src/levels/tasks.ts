// Which tasks of a state are new to the child: those are said, and shown by the hand.
import type { GameLevel, Speaks } from '../catalogue/game';

export class Tasks {
  /** What was asked in the open question, and in the one before. */
  private asked: string[] = [];
  private before: readonly string[] = [];
  private question = 0;
  /** The question in which each step came first, by its prompt or a name of its own. */
  private readonly steps = new Map<string, number>();
  /** All that was asked since the start. */
  private readonly known = new Set<string>();

  constructor(
    private readonly row: Pick<GameLevel, 'speaks' | 'points'>,
    /** Where the row does not say otherwise. */
    private readonly speaks: Speaks,
  ) {}

  /** A new question begins. */
  next() {
    this.question++;
    [this.before, this.asked] = [this.asked, []];
  }

  /** Whether a step's task is to be said. It is known by its sound, but may mean something new on the screen. */
  ask(step: string, sound: string, isNew: boolean): boolean {
    const { speaks = this.speaks } = this.row;
    const isLately = this.before.includes(sound) || this.asked.at(-1) === sound;
    const isOver = speaks === 'first' && this.question > 1;
    const isKnown = speaks === 'anew' ? isLately : isOver || this.known.has(step);
    this.asked.push(sound);
    this.known.add(step);
    if (isNew) this.steps.delete(step);
    return isNew || speaks === 'always' || !isKnown;
  }

  /** Whether the hand is to show a step. */
  isNew(step: string): boolean {
    if (!this.steps.has(step)) this.steps.set(step, this.question);
    const { points } = this.row;
    return points === 'always' || points?.includes(step) || this.steps.get(step) === this.question;
  }
}
