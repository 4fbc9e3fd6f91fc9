// The place where one question is played: what a game draws, moves and waits for. All that it starts dies with the question.
import type * as Phaser from 'phaser';
import type { PromptName, Said } from './prompts';
import { shake } from './shake';
import { type PictureName, type Spot, Surface, type Thing } from './surface';
import { type Choice, type Move, type Next, Waiting } from './waiting';

export type { Choice, Move, Next, PictureName, Spot, Thing };

/** Something on the table that can be used all along. */
interface Tool {
  choice: Choice;
  use(move: Move): void | Promise<void>;
  next(): ReturnType<Next> | undefined;
}

/** Who hears the child's answers and the game's prompts: the frame. */
export interface Judge {
  /** True while a game's first question is open: a hand points at what is new. */
  readonly isFirst?: boolean;
  /** True when this laying of the question is over. */
  answer(right: boolean, thing?: Thing): boolean;
  /** The child has taken up a piece. */
  pickUp?(): void;
  ask(prompt: string, values: Record<string, number>): void;
  say(prompt: string, values: Record<string, number>): Promise<void>;
  wrongStep(): void;
}

export class Stage extends Surface {
  private readonly tools: Tool[] = [];
  private waiting?: Waiting;
  private gone = false;
  answered = false;

  constructor(
    scene: Phaser.Scene,
    private readonly judge: Judge,
    /** Wrong answers to this question so far. */
    readonly tries = 0,
  ) {
    super(scene);
  }

  /** The round green button that says "I am done". */
  tick(x = 876, y = 458) {
    return this.picture('tick', x, y, 92);
  }

  /** Waits for a tap on one of the things. With a single thing the next right move is clear. */
  touch<T extends Thing>(thing: T): Promise<T>;
  touch<T extends Thing>(things: readonly T[], next: Next): Promise<T>;
  async touch(things: Thing | readonly Thing[], next: Next = () => things as Thing): Promise<Thing> {
    return (await this.move({ tap: [things].flat() as Thing[] }, next)).thing;
  }

  /** Waits for one tap or one finished drag. Nothing on the stage takes input but while a game waits here. */
  move<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    choice: Choice<Tap, Drag, Place> & { to: readonly Place[] },
    next: Next,
  ): Promise<Move<Tap, Drag, Place>>;
  move<Tap extends Thing = never, Drag extends Thing = never>(
    choice: Choice<Tap, Drag, never>,
    next: Next,
  ): Promise<Move<Tap, Drag, Spot>>;
  async move(choice: Choice, next: Next): Promise<Move> {
    for (;;) {
      const move = await this.hear(choice, next);
      const tool = this.tools.find(({ choice: { tap = [], drag = [] } }) => [...tap, ...drag].includes(move.thing));
      if (!tool) return move;
      await tool.use(move);
    }
  }

  /**
   * Lays out what can be used all along, besides what the game waits for: a lever, weights, things to count. When the hand
   * should use it first, `next` says how.
   */
  meanwhile<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    choice: Choice<Tap, Drag, Place>,
    use: (move: Move<Tap, Drag, Place>) => void | Promise<void>,
    next: Tool['next'] = () => undefined,
  ) {
    this.tools.push({ choice, use, next } as unknown as Tool);
  }

  private hear(choice: Choice, next: Next): Promise<Move> {
    if (this.waiting) throw new Error('The stage waits for one touch at a time');
    const choices = [choice, ...this.tools.map(tool => tool.choice)];
    const now = () => this.tools.map(tool => tool.next()).find(Boolean) ?? next();
    return this.later(done => {
      this.waiting = new Waiting(this.scene, choices, now, {
        pickUp: () => this.judge.pickUp?.(),
        done: move => {
          this.waiting = undefined;
          done(move);
        },
      });
    });
  }

  pause(ms: number) {
    return this.later<void>(done => this.scene.time.delayedCall(ms, done));
  }

  /** Moves a thing to a spot, or onto another thing beside it. */
  glide(thing: Thing, { x, y }: Spot, ms = 300) {
    return this.tween(thing, { x, y }, ms);
  }

  /** Changes a thing bit by bit: its place, size, angle or alpha. */
  tween(thing: Thing, change: Record<string, number>, ms = 300, ease = 'Sine.easeInOut') {
    return this.later<void>(done =>
      this.scene.tweens.add({ targets: thing, ...change, duration: ms, ease, onComplete: () => done() }),
    );
  }

  /** In a game's first question a hand goes to what is to be touched next. It is gone when it arrives or is `done`. */
  point(thing: Thing): { done(): void } {
    if (!this.judge.isFirst) return { done: () => {} };
    const hand = this.picture('hand', 480, 400).setOrigin(0.45, 0.08);
    const done = () => hand.destroy();
    void this.glide(hand, thing, 2000).then(done);
    return { done };
  }

  /** Says what is to be done; the speaker repeats it. */
  ask<Name extends PromptName>(prompt: Name, ...[values]: Said<Name>) {
    this.judge.ask(prompt, values ?? {});
  }

  /** Says something by the way, as a number that is counted. Ends with the voice. */
  say<Name extends PromptName>(prompt: Name, ...[values]: Said<Name>) {
    return this.later<void>(done => void this.judge.say(prompt, values ?? {}).then(done));
  }

  /** A step inside a question. A wrong one shakes and costs nothing. */
  check(right: boolean, thing?: Thing) {
    if (!right) {
      if (thing) shake(thing);
      this.judge.wrongStep();
    }
    return right;
  }

  /** The child's answer. True when the question is over; if `play` returns before that, it is built again. */
  answer(right: boolean, thing?: Thing) {
    this.answered = true;
    if (!right && thing) shake(thing);
    return this.judge.answer(right, thing);
  }

  /** The next right touch, if the game waits for one. */
  next(): Move | undefined {
    const next = this.waiting?.next();
    return next && ('thing' in next ? next : { thing: next });
  }

  /** The waiting that the pointing hand plays on. */
  get hears(): Waiting | undefined {
    return this.waiting;
  }

  /** A piece in the child's hand goes back, as before a pause: the finger's lift would be missed. */
  letGo() {
    this.waiting?.letGo();
  }

  end() {
    this.gone = true;
    this.waiting = undefined;
    this.box.destroy();
  }

  /** A promise that never comes true once the question is gone: whatever waits for it is simply forgotten. */
  private later<T>(start: (done: (value: T) => void) => void): Promise<T> {
    return new Promise<T>(start).then(value => (this.gone ? new Promise<T>(() => {}) : value));
  }
}
