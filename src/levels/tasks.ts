// Knows which tasks of a level are new to the child. Those are said, and the hand shows them.
import type { GameLevel, Speaks } from '../catalogue/game';

export class Tasks {
  /** The sounds of what was asked in the open question, and in the one before. */
  private asked: string[] = [];
  private before: readonly string[] = [];
  private question = 0;
  /** The number of the question in which each step came first. A step is known by its prompt or by a name of its own. */
  private readonly steps = new Map<string, number>();
  /** The steps that were asked since the start. */
  private readonly known = new Set<string>();

  constructor(
    private readonly setup: Pick<GameLevel, 'speaks' | 'points'>,
    /** When tasks are said, unless the setup says otherwise. */
    private readonly speaks: Speaks,
  ) {}

  /** Begins a new question. */
  next() {
    this.question++;
    [this.before, this.asked] = [this.asked, []];
  }

  /** Notes that a task was asked, and returns whether to say it. `isNew`: it means something new although it sounds the same. */
  ask(step: string, sound: string, isNew: boolean): boolean {
    const { speaks = this.speaks } = this.setup;
    const isLately = this.before.includes(sound) || this.asked.at(-1) === sound;
    const isOver = speaks === 'first' && this.question > 1;
    const isKnown = speaks === 'anew' ? isLately : isOver || this.known.has(step);
    this.asked.push(sound);
    this.known.add(step);
    if (isNew) this.steps.delete(step);
    return isNew || speaks === 'always' || !isKnown;
  }

  /** Whether the hand should show a step. */
  isNew(step: string): boolean {
    if (!this.steps.has(step)) this.steps.set(step, this.question);
    const { points } = this.setup;
    return points === 'always' || points?.includes(step) || this.steps.get(step) === this.question;
  }
}
