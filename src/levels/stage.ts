// The place where one question is played: what a game draws, moves and waits for. All that it starts dies with the question.
import * as Phaser from 'phaser';
import type { families } from '../../content/families';
import { type PictureName, type Spot, Surface, type Thing } from '../widgets/surface';
import { shake } from './shake';
import { reachable } from './touch';

export type { PictureName, Spot, Thing };

/** One touch: a tap, or with `to` a drag to a thing, to a spot or along a path. */
export type Move<Tapped = Thing, Dragged = Thing, To = Thing | Spot | readonly Spot[]> =
  { thing: Tapped; to?: undefined } | { thing: Dragged; to: To };

/** The touch that a child who knows the answer would make now. The hand, the demonstrations and the tests live from it. */
export type Next = () => Thing | Move;

/** What the child may do while the stage waits. A thing may be there to be tapped and to be dragged. */
export interface Choice<Tap, Drag, Place> {
  tap?: readonly Tap[];
  drag?: readonly Drag[];
  /** Where a dragged thing may land; elsewhere it goes back. Without targets every place will do. */
  to?: readonly Place[];
  /** What a dragged thing does while the finger moves; as a rule it goes along. */
  follow?(thing: Drag, finger: Spot): void;
  /** Ends the waiting without a touch, as when a falling thing has landed. */
  until?: Promise<unknown>;
}

type Families = typeof families;
type Prompts = { [Family in keyof Families]: Families[Family]['words'] }[keyof Families];
type Union<T> = T extends unknown ? keyof T : never;
/** Every prompt that some family has words for. */
export type PromptName = Union<Prompts> & string;
type PromptOf<Name> = Prompts extends infer Words
  ? Words extends { [key in Name & string]: infer P }
    ? P
    : never
  : never;
type ValuesOf<Name> = PromptOf<Name> extends { values: infer Values } ? { [value in keyof Values]: number } : never;
/** The values that a prompt's words leave open. */
export type Said<Name extends PromptName> = keyof ValuesOf<Name> extends never ? [] : [values: ValuesOf<Name>];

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

/** One waiting for the child, as the finger and the pointing hand see it. */
interface Waiting {
  next: Next;
  tap(thing: Thing): void;
  grab(thing: Thing, at: Spot): void;
  carry(at: Spot): void;
  drop(at: Spot): void;
  letGo(): void;
}

export class Stage extends Surface {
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
    choice: Choice<Tap, Drag, Place> & { until: Promise<unknown> },
    next: Next,
  ): Promise<Move<Tap, Drag, Place> | undefined>;
  move<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
    choice: Choice<Tap, Drag, Place> & { to: readonly Place[] },
    next: Next,
  ): Promise<Move<Tap, Drag, Place>>;
  move<Tap extends Thing = never, Drag extends Thing = never>(
    choice: Choice<Tap, Drag, never>,
    next: Next,
  ): Promise<Move<Tap, Drag, Spot>>;
  move(choice: Choice<Thing, Thing, Thing>, next: Next): Promise<Move | undefined> {
    if (this.waiting) throw new Error('The stage waits for one touch at a time');
    const { tap = [], drag = [], until } = choice;
    const things = new Set([...tap, ...drag]);
    return this.later(done => {
      const finish = (move?: Move) => {
        if (this.waiting !== waiting) return;
        for (const thing of things) {
          if (thing.scene) thing.removeAllListeners().disableInteractive();
        }
        this.waiting = undefined;
        done(move);
      };
      const waiting = this.hear(choice, next, finish);
      this.waiting = waiting;
      void until?.then(() => {
        if (this.waiting === waiting) waiting.letGo();
        finish();
      });
      for (const thing of things) reachable(thing);
      for (const thing of tap) {
        if (!drag.includes(thing)) thing.on('pointerdown', () => waiting.tap(thing));
        // What can be dragged too is tapped when the finger lifts where it came down.
        else thing.on('pointerdown', () => thing.once('pointerup', () => waiting.tap(thing)));
      }
      for (const thing of drag) {
        this.scene.input.setDraggable(thing);
        thing.on('dragstart', (finger: Phaser.Input.Pointer) => {
          thing.off('pointerup');
          waiting.grab(thing, world(finger));
        });
        thing.on('drag', (finger: Phaser.Input.Pointer) => waiting.carry(world(finger)));
        thing.on('dragend', (finger: Phaser.Input.Pointer) => waiting.drop(world(finger)));
      }
    });
  }

  /** What taps and drags do while the stage waits. Places of the finger are the world's. */
  private hear(
    { to, follow = (thing, finger) => thing.setPosition(finger.x, finger.y) }: Choice<Thing, Thing, Thing>,
    next: Next,
    finish: (move: Move) => void,
  ): Waiting {
    let held: { thing: Thing; home: Spot; grip: Spot } | undefined;
    const letGo = () => {
      if (!held) return;
      const { thing, home } = held;
      held = undefined;
      thing.setPosition(home.x, home.y);
      // Else the framework takes it for held until the next finger is lifted.
      this.scene.input.setDraggable(reachable(thing));
      for (const pointer of this.scene.input.manager.pointers) this.scene.input.setDragState(pointer, 0);
    };
    return {
      next,
      letGo,
      tap: thing => finish({ thing }),
      grab: (thing, at) => {
        const { x, y } = inside(thing, at);
        held = { thing, home: { x: thing.x, y: thing.y }, grip: { x: x - thing.x, y: y - thing.y } };
        thing.parentContainer.bringToTop(thing);
        this.judge.pickUp?.();
      },
      carry: at => {
        if (!held) return;
        const { x, y } = inside(held.thing, at);
        follow(held.thing, { x: x - held.grip.x, y: y - held.grip.y });
      },
      drop: at => {
        if (!held) return;
        const { thing } = held;
        const place = to ? under(thing, at, to) : inside(thing, at);
        if (place) finish({ thing, to: place });
        else letGo();
      },
    };
  }

  pause(ms: number) {
    return this.later<void>(done => this.scene.time.delayedCall(ms, done));
  }

  /** Moves a thing to a spot, or onto another thing beside it. */
  glide(thing: Thing, { x, y }: Spot, ms = 300) {
    return this.tween(thing, { x, y }, ms);
  }

  /** In a game's first question a hand goes to what is to be touched next. It is gone when it arrives or is `done`. */
  point(thing: Thing): { done(): void } {
    if (!this.judge.isFirst) return { done: () => {} };
    const hand = this.picture('hand', 480, 400).setOrigin(0.45, 0.08);
    const done = () => hand.destroy();
    void this.glide(hand, thing, 2000).then(done);
    return { done };
  }

  /** Changes a thing bit by bit: its place, size, angle or alpha. */
  tween(thing: Thing, change: Record<string, number>, ms = 300, ease = 'Sine.easeInOut') {
    return this.later<void>(done =>
      this.scene.tweens.add({ targets: thing, ...change, duration: ms, ease, onComplete: () => done() }),
    );
  }

  /** A promise that never comes true once the question is gone: whatever waits for it is simply forgotten. */
  private later<T>(start: (done: (value: T) => void) => void): Promise<T> {
    return new Promise<T>(start).then(value => (this.gone ? new Promise<T>(() => {}) : value));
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
    const move = this.waiting?.next();
    return move && ('thing' in move ? move : { thing: move });
  }

  /** The waiting that the pointing hand plays on. */
  get hears(): Omit<Waiting, 'next'> | undefined {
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
}

const world = ({ worldX, worldY }: Phaser.Input.Pointer): Spot => ({ x: worldX, y: worldY });

/** A place of the world as the thing's own surface counts it. */
function inside(thing: Thing, { x, y }: Spot): Spot {
  const spot = thing.parentContainer.getWorldTransformMatrix().applyInverse(x, y);
  return { x: spot.x, y: spot.y };
}

/** The target under the finger, else the one that the thing covers most. */
function under<Place extends Thing>(thing: Thing, { x, y }: Spot, places: readonly Place[]): Place | undefined {
  const bounds = thing.getBounds();
  const others = places.filter(place => (place as Thing) !== thing);
  const cover = (place: Place) => {
    const shared = Phaser.Geom.Rectangle.Intersection(bounds, place.getBounds());
    return shared.width * shared.height;
  };
  return (
    others.find(place => place.getBounds().contains(x, y)) ??
    others.filter(cover).sort((a, b) => cover(b) - cover(a))[0]
  );
}
