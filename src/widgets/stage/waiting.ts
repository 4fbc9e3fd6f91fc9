// One waiting for the child: what may be tapped and dragged, and what a finger or the pointing hand does with it.
import * as Phaser from 'phaser';
import { distance, type Spot } from '../../maths/plane';
import { sound } from './sounds';
import type { Thing } from './thing';
import { Tick } from './tick';
import { covers, reachable } from './touch';

/** One touch: a tap, or with `to` a drag to a thing, to a spot or along a path. */
export type Move<Tapped = Thing, Dragged = Thing, To = Thing | Spot | readonly Spot[]> =
  { thing: Tapped; to?: undefined } | { thing: Dragged; to: To };

/** Where a drag may end: on one of the places, or anywhere where the choice names none. */
export type Goal<Place> = [Place] extends [never] ? Spot : Place;

export const middle = (thing: Thing): Spot => {
  const { centerX: x, centerY: y } = thing.getBounds();
  return { x, y };
};

/** The spots to which a drag leads, one after another. */
export const pathOf = (to: NonNullable<Move['to']>): readonly Spot[] =>
  Array.isArray(to) ? to : ['getBounds' in to ? middle(to as Thing) : (to as Spot)];

/**
 * The touch that a child who knows the answer would make now; nothing while there is something to hear or see first. The
 * hand, the demonstrations and the tests live from it.
 */
export type Next = () => Thing | Move | undefined;

/** What the child may do. A thing may be there to be tapped and to be dragged. */
export interface Choice<Tap = Thing, Drag = Thing, Place = Thing> {
  tap?: readonly Tap[];
  drag?: readonly Drag[];
  /** Where a dragged thing may land; elsewhere it goes back. Without targets every place will do. */
  to?: readonly Place[];
  /** Pieces that lie in their places: taken up again, they are no new try. */
  laid?: readonly Thing[];
  /** What a dragged thing does while the finger moves; as a rule it goes along. */
  follow?(thing: Drag, finger: Spot): void;
  /** What is turned, not carried, stays as it is when another finger taps: the hand of a clock. */
  stays?: boolean;
}

/** What a child works at, and undoes again, until it taps the tick. */
export interface Work<Tap, Drag, Place> {
  /** What can be touched now. The tick wakes as soon as there is something to judge. */
  choice(): Choice<Tap, Drag, Place> & { isReady: boolean };
  /** Does what the child wants with a touch. It may take its time. */
  use?(move: Move<Tap, Drag, Goal<Place>>): unknown;
  /** The next right touch; none once all is done, and only the tick is left. */
  next(): Thing | Move | undefined;
  /** What shows at the tick whether all was done. */
  things?(): readonly Thing[];
}

/** A piece in the child's hand: where it lay, and how far from there the finger took hold of it. */
interface Held {
  thing: Thing;
  choice: Choice;
  home: Spot;
  grip: Spot;
}

/** A piece that was moved less was tapped. */
const STILL = 12;
const HEARD = ['pointerdown', 'pointerup', 'dragstart', 'drag', 'dragend'];
const goAlong = (thing: Thing, { x, y }: Spot) => void thing.setPosition(x, y);

/** Places of the finger are the world's. */
export class Waiting {
  private readonly things: readonly Thing[];
  private held?: Held;

  constructor(
    private readonly scene: Phaser.Scene,
    private readonly choices: readonly Choice[],
    readonly next: Next,
    private readonly heard: {
      pickUp(): void;
      /** Where the finger or the hand is. */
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
      // What can be dragged too is tapped when a finger lifts where it came down; two fingers make one tap.
      else thing.on('pointerdown', () => thing.off('pointerup').once('pointerup', () => this.tap(thing)));
    }
    for (const thing of drags) {
      scene.input.setDraggable(thing);
      const isHeld = () => this.held?.thing === thing;
      thing.on('dragstart', (finger: Phaser.Input.Pointer) => {
        thing.off('pointerup');
        // The framework finds no camera below a finger at the very edge, and the drag would never end.
        Object.assign(thing.input!, { dragStartCamera: scene.cameras.main });
        // A quick finger is far away by now.
        const { x, y } = scene.cameras.main.getWorldPoint(finger.downX, finger.downY);
        this.grab(thing, { x, y });
      });
      thing.on('drag', (finger: Phaser.Input.Pointer) => isHeld() && this.carry(world(finger)));
      thing.on('dragend', (finger: Phaser.Input.Pointer) => isHeld() && this.drop(world(finger)));
    }
  }

  /** A tap takes up a piece too. */
  tap(thing: Thing) {
    this.heard.at(middle(thing));
    if (!this.held) this.takeUp(thing);
    this.end({ thing });
  }

  private takeUp(thing: Thing) {
    const choice = this.choices.find(({ drag }) => drag?.includes(thing));
    if (choice && !choice.laid?.includes(thing)) this.heard.pickUp();
  }

  /** Takes up a piece. While one finger holds a piece, another takes none. */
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
    // A game may lay something in the meantime.
    thing.parentContainer.bringToTop(thing);
    follow(choice, thing, { x: x - grip.x, y: y - grip.y });
  }

  drop(at: Spot) {
    if (!this.held) return;
    const { thing, choice, home } = this.held;
    // A small finger is never quite still.
    if (choice.tap?.includes(thing) && distance(home, thing) < STILL) return this.tap(thing);
    const to = choice.to ? under(thing, choice.to) : inside(thing, at);
    if (!to) return this.letGo();
    this.held = undefined;
    this.end({ thing, to });
  }

  /** What the child holds goes back to where it lay, unless it `stays`. */
  letGo(stays = false) {
    if (!this.held) return;
    const { thing, choice, home } = this.held;
    this.held = undefined;
    if (!isThere(thing)) return;
    if (!stays) follow(choice, thing, home);
    // Else the framework takes it for held until the next finger is lifted.
    this.scene.input.setDraggable(reachable(thing));
    for (const pointer of this.scene.input.manager.pointers) this.scene.input.setDragState(pointer, 0);
  }

  /** Ends the waiting: nothing takes touches any more. */
  private end(move: Move) {
    this.letGo(this.held?.choice.stays);
    for (const thing of this.things.filter(isThere)) {
      for (const event of HEARD) thing.off(event);
      thing.disableInteractive();
    }
    this.heard.done(move);
  }
}

/** A game may take things away, also while it waits. */
const isThere = (thing: Thing) => thing.scene !== undefined;

const isAsleep = (thing: Thing) => thing instanceof Tick && !thing.awake;

const follow = ({ follow = goAlong }: Choice, thing: Thing, finger: Spot) => follow(thing, finger);

const world = ({ worldX, worldY }: Phaser.Input.Pointer): Spot => ({ x: worldX, y: worldY });

/** Where a place lies, as the thing's own surface counts it: the two may stand on different ones. */
export function spotOf(place: Thing, thing: Thing): Spot {
  const { x, y } = place.parentContainer.getWorldTransformMatrix().transformPoint(place.x, place.y);
  return inside(thing, { x, y });
}

/** A place of the world as the thing's own surface counts it. */
export function inside(thing: Thing, { x, y }: Spot): Spot {
  const spot = thing.parentContainer.getWorldTransformMatrix().applyInverse(x, y);
  return { x: spot.x, y: spot.y };
}

/** The nearest target under the thing's middle, wherever the finger holds it; else the one that the thing covers most. */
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
