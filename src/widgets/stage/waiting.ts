// One wait for a touch: which things can be tapped or dragged, and what a finger or the pointing hand does with them.
import * as Phaser from 'phaser';
import { distance, type Spot } from '../../maths/plane';
import { sound } from './sounds';
import { inside, middle, type Thing } from './thing';
import { Tick } from './tick';
import { covers, reachable } from './touch';

/** One touch: a tap, or a drag if it has `to`: a thing, a spot or a path. */
export type Move<Tapped = Thing, Dragged = Thing, To = Thing | Spot | readonly Spot[]> =
  { thing: Tapped; to?: undefined } | { thing: Dragged; to: To };

/** The end of a drag: one of the places, or any spot if the choice names none. */
export type Goal<Place> = [Place] extends [never] ? Spot : Place;

/** The spots that a drag passes, in order. */
export const pathOf = (to: NonNullable<Move['to']>): readonly Spot[] =>
  Array.isArray(to) ? to : ['getBounds' in to ? middle(to as Thing) : (to as Spot)];

/**
 * The touch that a child who knows the answer would make now, or nothing while there is still something to hear or see. The hand,
 * the demonstrations and the tests play by it.
 */
export type Next = () => Thing | Move | undefined;

/** The touches that the child can make. The same thing can be in both `tap` and `drag`. */
export interface Choice<Tap = Thing, Drag = Thing, Place = Thing> {
  tap?: readonly Tap[];
  drag?: readonly Drag[];
  /** The places for dragged things. A thing that is dropped elsewhere goes back. Without `to` it can be dropped anywhere. */
  to?: readonly Place[];
  /** Pieces that already lie in a place. Picking them up again does not count as a new try. */
  laid?: readonly Thing[];
  /** Moves the dragged thing as the finger moves. By default the thing follows the finger. */
  follow?(thing: Drag, finger: Spot): void;
  /** Whether a held thing stays where it is when another finger taps, like the hand of a clock. By default it goes back. */
  stays?: boolean;
}

/** Work that the child can change and undo until it taps the tick. */
export interface Work<Tap, Drag, Place> {
  /** Returns what can be touched now. The tick wakes when `isReady` is true. */
  choice(): Choice<Tap, Drag, Place> & { isReady: boolean };
  /** Carries out a touch. The next touch is heard when this ends. */
  use?(move: Move<Tap, Drag, Goal<Place>>): unknown;
  /** The next right touch, or nothing if only the tick is left. */
  next(): Thing | Move | undefined;
  /** The things that show the verdict. */
  things?(): readonly Thing[];
}

/** A piece that the child holds. `home` is where it lay, `grip` how far from there the finger took hold of it. */
interface Held {
  thing: Thing;
  choice: Choice;
  home: Spot;
  grip: Spot;
}

/** The distance in pixels below which a drag counts as a tap. */
const STILL = 12;
const HEARD = ['pointerdown', 'pointerup', 'dragstart', 'drag', 'dragend'];
const goAlong = (thing: Thing, { x, y }: Spot) => void thing.setPosition(x, y);

/** All spots of the finger are in world coordinates. */
export class Waiting {
  private readonly things: readonly Thing[];
  private held?: Held;

  constructor(
    private readonly scene: Phaser.Scene,
    private readonly choices: readonly Choice[],
    readonly next: Next,
    private readonly heard: {
      pickUp(): void;
      /** Called with each spot of the finger or the hand. */
      at(spot: Spot): void;
      done(move: Move): void;
    },
  ) {
    const taps = new Set(choices.flatMap(({ tap = [] }) => tap).filter(thing => isThere(thing) && !isAsleep(thing)));
    const drags = new Set(choices.flatMap(({ drag = [] }) => drag).filter(isThere));
    this.things = [...new Set([...taps, ...drags])];
    for (const thing of this.things) reachable(thing);
    for (const thing of taps) {
      if (!drags.has(thing)) thing.on('pointerdown', () => this.tap(thing));
      // A thing that can also be dragged is tapped when the finger lifts. Two fingers make only one tap.
      else thing.on('pointerdown', () => thing.off('pointerup').once('pointerup', () => this.tap(thing)));
    }
    for (const thing of drags) {
      scene.input.setDraggable(thing);
      const isHeld = () => this.held?.thing === thing;
      thing.on('dragstart', (finger: Phaser.Input.Pointer) => {
        thing.off('pointerup');
        // The framework finds no camera under a finger at the very edge of the screen, and the drag would never end.
        Object.assign(thing.input!, { dragStartCamera: scene.cameras.main });
        // A quick finger has already moved on, so this takes the spot where it came down.
        const { x, y } = scene.cameras.main.getWorldPoint(finger.downX, finger.downY);
        this.grab(thing, { x, y });
      });
      thing.on('drag', (finger: Phaser.Input.Pointer) => isHeld() && this.carry(world(finger)));
      thing.on('dragend', (finger: Phaser.Input.Pointer) => isHeld() && this.drop(world(finger)));
    }
  }

  /** Taps a thing. For a piece this counts as picking it up. */
  tap(thing: Thing) {
    this.heard.at(middle(thing));
    if (!this.held) this.takeUp(thing);
    this.end({ thing });
  }

  private takeUp(thing: Thing) {
    const choice = this.choices.find(({ drag }) => drag?.includes(thing));
    if (choice && !choice.laid?.includes(thing)) this.heard.pickUp();
  }

  /** Picks up a piece, unless another finger already holds one. */
  grab(thing: Thing, at: Spot) {
    if (this.held) return;
    const choice = this.choices.find(({ drag }) => drag?.includes(thing))!;
    const { x, y } = inside(thing, at);
    this.held = { thing, choice, home: { x: thing.x, y: thing.y }, grip: { x: x - thing.x, y: y - thing.y } };
    thing.parentContainer.bringToTop(thing);
    sound('click');
    this.takeUp(thing);
  }

  carry(at: Spot) {
    if (!this.held) return;
    this.heard.at(at);
    const { thing, choice, grip } = this.held;
    const { x, y } = inside(thing, at);
    // The game may have put something on top in the meantime.
    thing.parentContainer.bringToTop(thing);
    moveAlong(choice, thing, { x: x - grip.x, y: y - grip.y });
  }

  drop(at: Spot) {
    if (!this.held) return;
    const { thing, choice, home } = this.held;
    // A child's finger is never quite still, so a very short drag is a tap.
    if (choice.tap?.includes(thing) && distance(home, thing) < STILL) return this.tap(thing);
    const to = choice.to ? under(thing, choice.to) : inside(thing, at);
    if (!to) return this.letGo();
    this.held = undefined;
    this.end({ thing, to });
  }

  /** Puts the held piece back where it lay, unless it `stays`. */
  letGo(stays = false) {
    if (!this.held) return;
    const { thing, choice, home } = this.held;
    this.held = undefined;
    if (!isThere(thing)) return;
    if (!stays) moveAlong(choice, thing, home);
    // Otherwise the framework thinks that the piece is held until the next finger lifts.
    this.scene.input.setDraggable(reachable(thing));
    for (const pointer of this.scene.input.manager.pointers) this.scene.input.setDragState(pointer, 0);
  }

  /** Ends the wait. From now on nothing takes touches. */
  private end(move: Move) {
    this.letGo(this.held?.choice.stays);
    for (const thing of this.things.filter(isThere)) {
      for (const event of HEARD) thing.off(event);
      thing.disableInteractive();
    }
    this.heard.done(move);
  }
}

/** A game can remove things while it waits. */
const isThere = (thing: Thing) => thing.scene !== undefined;

const isAsleep = (thing: Thing) => thing instanceof Tick && !thing.awake;

const moveAlong = ({ follow = goAlong }: Choice, thing: Thing, finger: Spot) => follow(thing, finger);

const world = ({ worldX, worldY }: Phaser.Input.Pointer): Spot => ({ x: worldX, y: worldY });

/** Returns the place that a dropped thing belongs to: the nearest one under its middle, or else the one that it covers most. */
function under(thing: Thing, places: readonly Thing[]): Thing | undefined {
  const bounds = thing.getBounds();
  const heart = middle(thing);
  const others = places.filter(place => place !== thing);
  const cover = (place: Thing) => {
    const shared = Phaser.Geom.Rectangle.Intersection(bounds, place.getBounds());
    return shared.width * shared.height;
  };
  const far = (place: Thing) => distance(middle(place), heart);
  return (
    others.filter(place => covers(place, heart)).sort((a, b) => far(a) - far(b))[0] ??
    others.filter(cover).sort((a, b) => cover(b) - cover(a))[0]
  );
}
