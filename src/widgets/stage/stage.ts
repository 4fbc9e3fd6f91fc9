// The place where one question is played: what a game draws, moves and waits for. All that it starts dies with the question.
import type * as Phaser from 'phaser';
import type { FamilyName } from '../../app/pictures';
import type { Values } from '../../app/voicePath';
import type { Spot } from '../../maths/plane';
import { isDisturbed, sleeperOn, wake } from '../friends/sleeper';
import { Card } from '../look/card';
import { grow } from './joy';
import { beside, COMES } from './pointing';
import type { PromptName, Said } from './prompts';
import { shake } from './shake';
import { sound } from './sounds';
import { type PictureName, Surface } from './surface';
import type { Thing } from './thing';
import { Tick } from './tick';
import {
  type Choice,
  type Goal,
  inside,
  type Move,
  middle,
  type Next,
  pathOf,
  spotOf,
  Waiting,
  type Work,
} from './waiting';
import { layWish, type Wish } from './wish';

export type { Choice, Move, Next, PictureName, Spot, Thing };

/** Something on the table that can be used all along. */
interface Tool {
  choice: Choice;
  use(move: Move): unknown;
  next(): ReturnType<Next>;
}

/** What the child answered, and the things that show it: wrong ones shake, right ones grow for a moment. */
export interface Answer {
  readonly right: boolean;
  readonly things?: readonly Thing[];
  /**
   * Takes back what the child has laid or typed wrong, before it tries again; nothing else does. The game tells which things
   * were wrong.
   */
  giveBack?(wrong: readonly Thing[]): unknown;
  /** Puts the right one in its place, where there is no other try. */
  showRight?(): void;
}

/** What a game does with an answer, besides the verdict. It may take its time. */
export interface Acts<Given extends Answer = Answer> {
  /** Acts it out, right or wrong, so that the child sees why. */
  act?(given: Given): unknown;
  /** It was wrong and the question stays open: what else changes before the next try. */
  giveBack?(given: Given): unknown;
  /** It was wrong and there is no other try: shows why the right one is right. */
  reveal?(given: Given): unknown;
  /** Whether a step is a try at all, where reports count steps; as a rule it is. */
  counts?(given: Given): boolean;
}

/** Who hears the child's answers and the game's prompts: the frame. */
export interface Judge {
  /** Whether a hand is to show a step: the open task, or one with a name of its own. */
  isNew?(step?: string): boolean;
  /** How long a wrong answer stays before it is given back, in milliseconds. */
  readonly rest?: number;
  /** A wrong answer was seen. True when the question begins anew, on a stage of its own. */
  beginsAnew?(): boolean;
  /** Takes an answer down, as it is given. True when the question ends with it. */
  answer(right: boolean): boolean;
  /** The verdict on it: a sound, and a star that rises from the spot. */
  verdict(right: boolean, from: Spot): void;
  /** The child has tapped something, or has laid down what it held. */
  touched?(): void;
  /** The child has taken up a piece. */
  pickUp?(): void;
  /** May end with the voice. What sounds the same as before may still be new. */
  ask(prompt: string, values: Values, isNew?: boolean): void | Promise<void>;
  say(prompt: string, values: Values): Promise<void>;
  /** A step on the way to the answer. */
  step?(right: boolean): void;
  /** The soft sound of what is wrong or can't be done. */
  refuse?(): void;
}

/** Where nothing is asked: in a menu, at the end of a game. */
export const NOBODY: Judge = { answer: () => false, verdict() {}, ask() {}, async say() {} };

/** Who has eyes. */
export interface Watcher {
  /** False once it is gone. */
  readonly active?: boolean;
  /** Looks at a spot of the world, where the child is at work. */
  look?(at: Spot): void;
  /** The answer is right. */
  cheer(): void;
  /** Who gives the star: that rises here. */
  readonly star?: Spot;
}

export class Stage<in Family extends FamilyName = never> extends Surface<Family> {
  private readonly tools: Tool[] = [];
  private waiting?: Waiting;
  private gone = false;
  /** What the game has begun since the last answer and not finished. */
  private readonly going = new Set<Promise<unknown>>();
  private hand?: Thing;
  /** Lies in the tray until the room is needed. */
  sleeper?: Phaser.GameObjects.Image;
  /** Where the star of a right answer rises, unless somebody gives it: at the tick. */
  star: Spot = { x: 876, y: 458 };
  /** What a game shows when the child asks to hear the task again. */
  onRepeat = () => {};
  /** Also who is gone by now. */
  private readonly cameToSee: Watcher[] = [];
  /** What the place wishes for comes with the right answer. */
  private wish?: Wish;

  constructor(
    scene: Phaser.Scene,
    family: Family,
    private readonly judge: Judge,
  ) {
    super(scene, family);
    // Also when the screen goes first.
    this.box.once('destroy', () => {
      this.gone = true;
      this.waiting = undefined;
    });
  }

  override ground(key: PictureName<Family>) {
    this.sleeper = sleeperOn(this, key);
    if (this.sleeper) this.box.sendToBack(this.sleeper);
    const ground = super.ground(key);
    this.wish = layWish(this, this.family, key);
    return ground;
  }

  /** From now on somebody looks at what the child does, and laughs when it is right. */
  watch(watcher: Watcher) {
    this.cameToSee.push(watcher);
  }

  private get watchers() {
    return this.cameToSee.filter(({ active = true }) => active);
  }

  /** All look at a spot of the world. */
  lookAt(spot: Spot) {
    for (const watcher of this.watchers) watcher.look?.(spot);
  }

  /** Waits for a tap on one of the things. With a single thing the next right move is clear. */
  touch<T extends Thing>(thing: T): Promise<T>;
  touch<T extends Thing>(things: readonly T[], next: Next): Promise<T>;
  async touch(things: Thing | readonly Thing[], next: Next = () => things as Thing): Promise<Thing> {
    return (await this.move({ tap: [things].flat() as Thing[] }, next)).thing;
  }

  /** Waits for one tap or one finished drag. Nothing on the stage takes input but while a game waits here. */
  move<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    choice: Choice<Tap, Drag, Place>,
    next: Next,
  ): Promise<Move<Tap, Drag, Goal<Place>>>;
  async move(choice: Choice, next: Next): Promise<Move> {
    for (;;) {
      const move = await this.hear(choice, next);
      const tool = this.tools.find(({ choice: { tap = [], drag = [] } }) => [...tap, ...drag].includes(move.thing));
      if (!tool) return move;
      await tool.use(move);
    }
  }

  /** The child works at something until it taps the tick: right when all is done. */
  async untilTick<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    tick: Tick,
    { choice, use = () => {}, next, things = () => [] }: Work<Tap, Drag, Place>,
  ): Promise<Answer> {
    for (;;) {
      const { isReady, tap = [], ...others } = choice();
      tick.awake = isReady;
      const can = { ...others, tap: [...tap, tick] } as Choice;
      // A tick that sleeps waits for what is still to be heard.
      const move = await this.move(can, () => next() ?? (tick.awake ? tick : undefined));
      if (move.thing === tick) {
        sound('click');
        return { right: !next(), things: things() };
      }
      await use(move as Parameters<typeof use>[0]);
    }
  }

  /** All is done: only the tick is left. */
  async confirm(tick: Tick) {
    tick.awake = true;
    await this.touch(tick);
    sound('click');
  }

  /**
   * Lays out what can be used all along, besides what the game waits for: a lever, weights, things to count. When the hand
   * should use it first, `next` says how.
   */
  meanwhile<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    choice: Choice<Tap, Drag, Place>,
    use: (move: Move<Tap, Drag, Goal<Place>>) => unknown,
    next: Tool['next'] = () => undefined,
  ) {
    this.tools.push({ choice, use, next } as unknown as Tool);
  }

  private hear(choice: Choice, next: Next): Promise<Move> {
    if (this.waiting) throw new Error('The stage waits for one touch at a time');
    this.clearTray();
    const choices = [choice, ...this.tools.map(tool => tool.choice)];
    const now = () => this.tools.map(tool => tool.next()).find(Boolean) ?? next();
    return this.later(done => {
      this.waiting = new Waiting(this.scene, choices, now, {
        pickUp: () => this.judge.pickUp?.(),
        at: spot => {
          this.hand?.destroy();
          this.lookAt(spot);
        },
        done: move => {
          this.waiting = undefined;
          this.judge.touched?.();
          if (move.thing instanceof Tick) this.star = middle(move.thing);
          done(move);
        },
      });
    });
  }

  private clearTray() {
    const { sleeper, box } = this;
    if (!sleeper) return;
    // Behind it is only the place itself, and the hand that shows a step lies nowhere.
    const others = box.list.slice(box.getIndex(sleeper) + 1).filter(thing => thing !== this.hand);
    if (!isDisturbed(sleeper, others)) return;
    sleeper.destroy();
    this.sleeper = undefined;
  }

  pause(ms: number) {
    return this.later<void>(done => this.scene.time.delayedCall(ms, done));
  }

  /** Moves a thing to a spot of its own surface, or onto another thing, wherever that stands. */
  glide(thing: Thing, to: Spot | Thing, ms = 300) {
    const { x, y } = 'getBounds' in to ? spotOf(to, thing) : to;
    return this.tween(thing, { x, y }, ms);
  }

  /** Changes a thing bit by bit: its place, size, angle or alpha. Ends early when it is stopped. */
  tween(thing: Thing, change: Record<string, number>, ms = 300, ease = 'Sine.easeInOut') {
    return this.later<void>(done => {
      const end = () => done();
      this.scene.tweens.add({ targets: thing, ...change, duration: ms, ease, onComplete: end, onStop: end });
    });
  }

  /**
   * Where a step comes for the first time, a hand goes to what is to be touched next. It is gone when it arrives, or the child
   * touches. The step is what was asked last; one that begins without a prompt has a name. The hand stops beside the thing: what
   * is written there can be read all the time.
   */
  point(thing: Thing, step?: string) {
    if (!this.judge.isNew?.(step)) return;
    const { angle, from, ...tip } = beside(thing, this.box.list);
    const hand = this.picture('hand', 0, 0).setOrigin(0.45, 0.08).setAngle(angle);
    const { x, y } = inside(hand, tip);
    hand.setPosition(x + COMES * from.x, y + COMES * from.y);
    this.hand = hand;
    void this.tween(hand, { x, y }, 2000, 'Cubic.easeOut').then(() => hand.destroy());
  }

  /** Says what is to be done; the speaker repeats it. */
  ask<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    void this.judge.ask(`${this.family}/${prompt}`, values ?? {});
  }

  /** Asks what sounds the same as before but is new on the screen: it is said, and shown by the hand, in any case. */
  askAnew<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    void this.judge.ask(`${this.family}/${prompt}`, values ?? {}, true);
  }

  /** Asks, and ends when the child has heard it: where it is to listen before it answers. */
  heard<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    return this.later<void>(
      done => void Promise.resolve(this.judge.ask(`${this.family}/${prompt}`, values ?? {})).then(done),
    );
  }

  /** Says something by the way, as a number that is counted. Ends with the voice. */
  say<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    return this.later<void>(done => void this.judge.say(`${this.family}/${prompt}`, values ?? {}).then(done));
  }

  /** It can't be done, or isn't right yet: the thing shakes. That is no try, and costs nothing. */
  refuse(thing?: Thing) {
    if (thing) shake(thing);
    this.judge.refuse?.();
  }

  /** A single touch on the way to the answer, as a piece laid in its place. A wrong one costs nothing. */
  check(right: boolean, thing?: Thing) {
    this.judge.step?.(right);
    if (!right) this.refuse(thing);
    return right;
  }

  /** A step inside the question, asked until it is right. A wrong try costs nothing. */
  async step<Given extends Answer>(hear: () => Promise<Given>, acts: Acts<Given> = {}): Promise<Given> {
    for (;;) {
      const given = await hear();
      const { right, things = [] } = given;
      await acts.act?.(given);
      for (const thing of things) mark(thing, right);
      if (acts.counts?.(given) ?? true) this.judge.step?.(right);
      if (right) return given;
      this.refuse(things[0]);
      await giveBack(given, acts);
    }
  }

  /**
   * Asks until the question is over. An answer is taken down as it is given and acted out; then come sound and star. After
   * a wrong one the child tries again, or sees the right one where there is only one try.
   */
  async solve<Given extends Answer>(hear: () => Promise<Given>, acts: Acts<Given> = {}): Promise<Given> {
    for (;;) {
      const given = await hear();
      const { right, things = [] } = given;
      const over = this.judge.answer(right);
      this.going.clear();
      await acts.act?.(given);
      this.judge.verdict(right, this.watchers.find(({ star }) => star)?.star ?? this.star);
      if (right) {
        for (const watcher of this.watchers) watcher.cheer();
        this.wish?.come();
        if (this.sleeper) wake(this, this.sleeper);
      }
      for (const thing of things) this.show(thing, right);
      if (over) {
        if (!right) {
          given.showRight?.();
          await acts.reveal?.(given);
        }
        return given;
      }
      await this.pause(this.judge.rest ?? 0);
      if (this.judge.beginsAnew?.()) return this.later(() => {});
      await giveBack(given, acts);
    }
  }

  private show(thing: Thing, right: boolean) {
    if (right) grow(this, thing);
    else shake(thing);
    mark(thing, right);
  }

  /** The next right touch, if the game waits for one. A game's spots are the stage's; hands move in the world. */
  next(): Move | undefined {
    const next = this.waiting?.next();
    if (!next || 'getBounds' in next) return next && { thing: next };
    const { thing, to } = next;
    if (!to || 'getBounds' in to) return next;
    const matrix = this.box.getWorldTransformMatrix();
    return { thing, to: pathOf(to).map(({ x, y }): Spot => matrix.transformPoint(x, y)) };
  }

  /** The waiting that the pointing hand plays on. */
  get hears(): Waiting | undefined {
    return this.waiting;
  }

  /** The game still shows what comes with the last answer. */
  get isShowing() {
    return this.going.size > 0;
  }

  /** A piece in the child's hand goes back, as before a pause: the finger's lift would be missed. */
  letGo() {
    this.waiting?.letGo();
  }

  end() {
    this.box.destroy();
  }

  /** A promise that never comes true once the question is gone: whatever waits for it is simply forgotten. */
  private later<T>(start: (done: (value: T) => void) => void): Promise<T> {
    if (this.gone) return new Promise<T>(() => {});
    const going = new Promise<T>(start);
    this.going.add(going);
    return going.then(value => {
      this.going.delete(going);
      return this.gone ? new Promise<T>(() => {}) : value;
    });
  }
}

async function giveBack<Given extends Answer>(given: Given, acts: Acts<Given>) {
  await acts.giveBack?.(given);
  await given.giveBack?.(given.things ?? []);
}

/** A tried card is grey from then on. */
function mark(thing: Thing, right: boolean) {
  if (thing instanceof Card) thing.mood = right ? 'right' : 'locked';
}
