// The stage of one question: draws, moves, waits for touches and judges answers. Whatever it has started ends with the question.
import type * as Phaser from 'phaser';
import type { FamilyName } from '../../app/pictures';
import type { Values } from '../../app/voicePath';
import type { Spot } from '../../maths/plane';
import { isDisturbed, sleeperOn, wake } from '../friends/sleeper';
import { Card } from '../look/card';
import { grow } from './joy';
import { LiveSurface } from './liveSurface';
import { APPROACH, beside } from './pointing';
import type { PromptName, Said } from './prompts';
import { SCREEN, STAR, TICK } from './screen';
import { shake } from './shake';
import { sound } from './sounds';
import type { PictureName } from './surface';
import { inside, middle, type Thing } from './thing';
import { Tick } from './tick';
import { type Choice, type Goal, type Move, type Next, pathOf, Waiting, type Work } from './waiting';
import { layWish } from './wish';

export type { Choice, Move, Next, PictureName, Spot, Thing };

/** Something that can be used all the time, beside what the game waits for. */
interface Tool {
  choice: Choice;
  use(move: Move): unknown;
  next(): ReturnType<Next>;
}

/** The child's answer, and the things that show it: right ones grow for a moment, wrong ones shake. */
export interface Answer {
  readonly right: boolean;
  readonly things?: readonly Thing[];
  /** Removes what the child has laid or typed wrong before it tries again. `wrong` are the things to remove. */
  giveBack?(wrong: readonly Thing[]): unknown;
  /** Shows the right answer in place of the wrong one, where there is only one try. */
  showRight?(): void;
}

/** The game's part in an answer, besides the verdict. The stage waits for each of these to end. */
export interface Acts<Given extends Answer = Answer> {
  /** Acts the answer out, right or wrong, so that the child sees why. */
  act?(given: Given): unknown;
  /** Changes whatever else must change before the next try. */
  giveBack?(given: Given): unknown;
  /** Shows why the right answer is right, where there is only one try. */
  reveal?(given: Given): unknown;
  /** Whether a step counts as a try in the reports. By default it does. */
  counts?(given: Given): boolean;
}

/** The stage's link to the frame, which takes the child's answers and says the prompts. */
export interface Judge {
  /** Whether the hand should show this step. Without a name, the step is the prompt that was asked last. */
  isNew?(step?: string): boolean;
  /** How long a wrong answer stays before it is given back, in milliseconds. */
  readonly rest?: number;
  /** Called after a wrong answer has been shown. Returns true when the question begins again, on another stage. */
  beginsAnew?(): boolean;
  /** Records an answer at the moment it is given. Returns true when the question ends with it. */
  answer(right: boolean): boolean;
  /** Plays the sound for right or wrong. The star of a right answer rises from the spot. */
  verdict(right: boolean, from: Spot): void;
  /** Called when the child has tapped something or put down a piece. */
  touched?(): void;
  /** Called when the child picks up a piece. */
  pickUp?(): void;
  /** Asks for something. Can end with the voice. `isNew`: the task is new although it sounds the same as before. */
  ask(prompt: string, values: Values, isNew?: boolean): void | Promise<void>;
  say(prompt: string, values: Values): Promise<void>;
  /** Records a step on the way to the answer. */
  step?(right: boolean): void;
  /** Plays the soft sound for something wrong or impossible. */
  refuse?(): void;
}

/** The judge where nothing is asked: in a menu, or at the end of a game. */
export const NOBODY: Judge = { answer: () => false, verdict() {}, ask() {}, async say() {} };

/** Somebody who looks at what the child does, and is happy about a right answer. */
interface Watcher {
  /** False once the watcher is gone. */
  readonly active?: boolean;
  /** Looks at the spot, in world coordinates, where the child is at work. */
  look?(at: Spot): void;
  /** Called with a right answer. */
  cheer(): void;
  /** The spot where the star of a right answer rises, if this watcher gives it. */
  readonly star?: Spot;
}

/** After so many milliseconds nothing moves to the tray any more. From below, its animal rises by so many pixels. */
const LANDED = 450;
const RISE = 90;

export class Stage<in Family extends FamilyName = never> extends LiveSurface<Family> {
  private readonly tools: Tool[] = [];
  /** The touch that the game waits for now. The pointing hand uses it to play by itself. */
  waiting?: Waiting;
  private hand?: Thing;
  /** The animal that sleeps in the tray until something else lies there. */
  sleeper?: Phaser.GameObjects.Image;
  /** The middle of the tick that was touched last. */
  private ticked?: Spot;
  /** The spot where the star of a right answer rises. By default it rises from the tick, or beside the answer. */
  star?: Spot;
  /** Called when the child asks to hear the task again. */
  onRepeat = () => {};
  /** All watchers, also those that are gone by now. */
  private readonly cameToSee: Watcher[] = [];
  /** Lets the ground's wish come true, with a right answer. */
  private grantWish = () => {};

  constructor(
    scene: Phaser.Scene,
    family: Family,
    private readonly judge: Judge,
  ) {
    super(scene, family);
    this.box.once('destroy', () => {
      this.waiting = undefined;
    });
  }

  override ground(key: PictureName<Family>) {
    this.sleeper = sleeperOn(this, key);
    if (this.sleeper) this.box.sendToBack(this.sleeper);
    const ground = super.ground(key);
    this.grantWish = layWish(this, this.family, key);
    return ground;
  }

  /** Adds somebody who looks at what the child does, and is happy about a right answer. */
  watch(watcher: Watcher) {
    this.cameToSee.push(watcher);
  }

  private get watchers() {
    return this.cameToSee.filter(({ active = true }) => active);
  }

  /** Makes all watchers look at a spot, in world coordinates. */
  lookAt(spot: Spot) {
    for (const watcher of this.watchers) watcher.look?.(spot);
  }

  /** Waits for a tap on one of the things. With several things, `next` names the right one. */
  touch<T extends Thing>(thing: T): Promise<T>;
  touch<T extends Thing>(things: readonly T[], next: Next): Promise<T>;
  async touch(things: Thing | readonly Thing[], next: Next = () => things as Thing): Promise<Thing> {
    return (await this.move({ tap: [things].flat() as Thing[] }, next)).thing;
  }

  /** Waits for one tap or one finished drag. Only while a game waits here do things take touches. */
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

  /** Lets the child work at something until it taps the tick. The answer is right if nothing is left to do then. */
  async untilTick<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    tick: Tick,
    { choice, use = () => {}, next, things = () => [] }: Work<Tap, Drag, Place>,
  ): Promise<Answer> {
    for (;;) {
      const { isReady, tap = [], ...others } = choice();
      tick.awake = isReady;
      const can = { ...others, tap: [...tap, tick] } as Choice;
      // While the tick sleeps there is still something to hear or see, so there is no next touch.
      const move = await this.move(can, () => next() ?? (tick.awake ? tick : undefined));
      if (move.thing === tick) {
        sound('click');
        return { right: !next(), things: things() };
      }
      await use(move as Parameters<typeof use>[0]);
    }
  }

  /** Waits for a tap on the tick, when nothing else is left to do. */
  async confirm(tick: Tick) {
    tick.awake = true;
    await this.touch(tick);
    sound('click');
  }

  /**
   * Offers things that can be used all the time, beside what the game waits for: a lever, weights, things to count. If the hand
   * should use them first, `next` says how.
   */
  meanwhile<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    choice: Choice<Tap, Drag, Place>,
    use: (move: Move<Tap, Drag, Goal<Place>>) => unknown,
    next: Tool['next'] = () => undefined,
  ) {
    this.tools.push({ choice, use, next } as unknown as Tool);
  }

  private hear(choice: Choice, next: Next): Promise<Move> {
    if (this.waiting) throw new Error('The stage already waits for a touch');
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
          if (move.thing instanceof Tick) this.ticked = middle(move.thing);
          done(move);
        },
      });
    });
  }

  private clearTray() {
    const { sleeper, box } = this;
    if (!sleeper) return;
    // Only the ground lies behind the sleeper. The pointing hand does not disturb it.
    const others = box.list.slice(box.getIndex(sleeper) + 1).filter(thing => thing !== this.hand);
    if (!isDisturbed(sleeper, others)) return;
    sleeper.destroy();
    this.sleeper = undefined;
  }

  /** Lets the animal come back to a tray that has become empty, to share the joy. */
  private async returnToTray() {
    // Something may still be on its way there.
    await this.pause(LANDED);
    const sleeper = this.place && sleeperOn(this, this.place);
    if (!sleeper) return;
    const { list } = this.box.moveTo(sleeper, 1);
    if (isDisturbed(sleeper, list.slice(2) as Thing[])) return sleeper.destroy();
    this.sleeper = sleeper;
    const { y } = sleeper;
    await this.tween(sleeper.setY(y + RISE), { y }, 250, 'Back.easeOut');
    wake(this, sleeper);
  }

  /**
   * Sends the hand to the thing to be touched next, if the step is new to the child. The hand disappears when it arrives or when
   * the child touches something. `step` names a step that begins without a prompt. The hand stops beside the thing, so that the
   * words on it can be read all the time.
   */
  point(thing: Thing, step?: string) {
    if (!this.judge.isNew?.(step)) return;
    const { angle, from, ...tip } = beside(thing, this.box.list);
    const hand = this.picture('hand', 0, 0).setOrigin(0.45, 0.08).setAngle(angle);
    const { x, y } = inside(hand, tip);
    hand.setPosition(x + APPROACH * from.x, y + APPROACH * from.y);
    this.hand = hand;
    void this.tween(hand, { x, y }, 2000, 'Cubic.easeOut').then(() => hand.destroy());
  }

  /** Says what to do. The child can hear it again with the speaker button. */
  ask<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    void this.judge.ask(`${this.family}/${prompt}`, values ?? {});
  }

  /** Asks for something new that sounds the same as before. The prompt is always said, and the hand always shows the step. */
  askAnew<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    void this.judge.ask(`${this.family}/${prompt}`, values ?? {}, true);
  }

  /** Says what to do, and waits until the child has heard it. */
  heard<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    return this.later<void>(
      done => void Promise.resolve(this.judge.ask(`${this.family}/${prompt}`, values ?? {})).then(done),
    );
  }

  /** Says something that is no task, such as a number while counting, and waits until it is said. */
  say<Name extends PromptName<Family>>(prompt: Name, ...[values]: Said<Family, Name>) {
    return this.later<void>(done => void this.judge.say(`${this.family}/${prompt}`, values ?? {}).then(done));
  }

  /** Shakes a thing that can't be used like that, or isn't right yet. This does not count as a try. */
  refuse(thing?: Thing) {
    if (thing) shake(thing);
    this.judge.refuse?.();
  }

  /** Judges a single touch on the way to the answer, such as a piece put in its place. A wrong one costs nothing. */
  check(right: boolean, thing?: Thing) {
    this.judge.step?.(right);
    if (!right) this.refuse(thing);
    return right;
  }

  /** Asks for a step inside the question until it is right. A wrong try costs nothing. */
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
   * Asks until the question is over. Each answer is recorded and acted out; then come the sound and the star. After a wrong
   * answer the child tries again, or sees the right answer if there is only one try.
   */
  async solve<Given extends Answer>(hear: () => Promise<Given>, acts: Acts<Given> = {}): Promise<Given> {
    for (;;) {
      const given = await hear();
      const { right, things = [] } = given;
      const over = this.judge.answer(right);
      this.going.clear();
      await acts.act?.(given);
      this.judge.verdict(right, this.starFor(things));
      if (right) {
        for (const watcher of this.watchers) watcher.cheer();
        this.grantWish();
        if (this.sleeper) wake(this, this.sleeper);
        else void this.returnToTray();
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

  /** Returns the spot where the star rises: at somebody who gives it, at the tick, or beside the answer. */
  private starFor([answer]: readonly Thing[]): Spot {
    const spot = this.watchers.find(({ star }) => star)?.star ?? this.star ?? this.ticked;
    if (spot || !answer) return spot ?? TICK;
    const { left, right, centerY } = answer.getBounds();
    return { x: right + STAR < SCREEN.right ? right + STAR : left - STAR, y: centerY };
  }

  private show(thing: Thing, right: boolean) {
    if (right) grow(this, thing);
    else shake(thing);
    mark(thing, right);
  }

  /**
   * The next right touch, if the game waits for one. Spots are converted from the stage's coordinates to the world's, where the
   * hand moves.
   */
  next(): Move | undefined {
    const next = this.waiting?.next();
    if (!next || 'getBounds' in next) return next && { thing: next };
    const { thing, to } = next;
    if (!to || 'getBounds' in to) return next;
    const matrix = this.box.getWorldTransformMatrix();
    return { thing, to: pathOf(to).map(({ x, y }): Spot => matrix.transformPoint(x, y)) };
  }

  /** Whether the game is still showing what follows the last answer. */
  get isShowing() {
    return this.going.size > 0;
  }

  /** Puts a piece that the child holds back where it was. Call it before a pause, which would miss the finger's lift. */
  letGo() {
    this.waiting?.letGo();
  }
}

async function giveBack<Given extends Answer>(given: Given, acts: Acts<Given>) {
  await acts.giveBack?.(given);
  await given.giveBack?.(given.things ?? []);
}

/** Colours a card by the verdict. A wrong one is grey and can't be chosen again. */
function mark(thing: Thing, right: boolean) {
  if (thing instanceof Card) thing.mood = right ? 'right' : 'locked';
}
