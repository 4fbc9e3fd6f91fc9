// Friends that stand side by side and each hold a tray over their head. Each tray carries one of the equal heaps of counters
// that a product or a quotient has.
import { coloursOf, css, PALETTE } from '../../colours';
import { signed } from '../../maths/signed';
import type { Counter } from '../../widgets/counters/counter';
import { type Heap, heapIn, spotOn } from '../../widgets/counters/places';
import { Friend } from '../../widgets/friends/friend';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { darken } from './board';
import { CARRIERS, type Carried } from './who';

/**
 * The height of the friends' feet, the height up to which their counters may reach, and the greatest height of a raised tray
 * above the feet, in pixels.
 */
const GROUND = 420;
const TOP = 148;
const TALLEST = 140;
/** The size of a friend, as a multiple of the height of its raised hands. */
const RAISED = 1.28;
/** Half the width of the widest friend beside its thing, with its hands up, as a multiple of the thing's size. */
const WIDEST = 0.56;
const TRAY = 10;
/**
 * The friends that wait look over the upper edge of the board, on both sides of the task: the middle of the room on the left and
 * its width, the greatest size of a friend, how much of it can be seen, and the edge.
 */
const WAITING = { x: 164, width: 316, most: 116, seen: 0.74, edge: 148 };

/** The places where it gets dark at the end, for lanterns and films. */
const DARK: readonly Carried[] = ['autumn-bed', 'popcorn-shelf'];

interface Carrier {
  part: Surface<'integers'>;
  friend: Friend;
  tray: Phaser.GameObjects.Rectangle;
}

export class Carriers {
  readonly pitch: number;
  private readonly all: readonly Carrier[];
  private readonly heap: Heap;
  /** The width of the room for each friend, in pixels. */
  private readonly width: number;
  private readonly tall: number;
  /** The height of the trays' upper edge, measured from the feet. */
  private readonly top: number;
  /** The board in front of the friends while they wait. */
  private board?: Phaser.GameObjects.Image;

  /** Puts `count` friends side by side, each with a tray for `size` counters. */
  constructor(
    private readonly stage: Stage<'integers'>,
    private readonly floor: Surface<'integers'>,
    private readonly room: { x: number; width: number },
    private readonly count: number,
    size: number,
  ) {
    floor.clear();
    this.width = room.width / count;
    // Leaves space between the friends.
    this.tall = Math.min(TALLEST, 0.86 * this.width);
    this.top = -this.tall - TRAY + 2;
    this.heap = heapIn({ width: 0.95 * this.width, height: GROUND + this.top - TOP }, size);
    this.pitch = this.heap.pitch;
    const names = CARRIERS[stage.place as Carried];
    this.all = Array.from({ length: count }, (_, i) => {
      const one = floor.part(this.xOf(i), GROUND);
      const { edge } = stage.look;
      const friend = one.add(new Friend(stage, names[i % names.length], { x: 0, y: 0 }, RAISED * this.tall));
      const wide = this.heap.columns * this.pitch - 6;
      const tray = one.rect(0, this.top + TRAY / 2, wide, TRAY, edge, TRAY / 2);
      friend.holdOn(tray);
      return { part: one, friend, tray };
    });
  }

  private xOf(who: number) {
    return this.room.x + (who - (this.count - 1) / 2) * this.width;
  }

  /** Returns the place of a counter in somebody's heap. */
  spot(who: number, index: number): Spot {
    const { x, y } = spotOn(this.heap, index);
    return { x: this.xOf(who) + x, y: GROUND + this.top + y };
  }

  /** Lets the friends wait behind the board while there is no room for them on it. */
  wait() {
    const { count, floor, stage, tall } = this;
    const { x, width, most, seen, edge } = WAITING;
    const left = Math.ceil(count / 2);
    const pitch = width / Math.max(3, left);
    const size = Math.min(most, 1.6 * pitch);
    for (const [i, { part, friend, tray }] of this.all.entries()) {
      const [place, seats, middle] = i < left ? [i, left, x] : [i - left, count - left, 960 - x];
      part.box.setPosition(middle + (place - (seats - 1) / 2) * pitch, edge + (1 - seen) * size);
      part.box.setScale(size / (RAISED * tall));
      tray.setVisible(false);
      friend.isGlad = false;
    }
    // The ground once more, from the edge of the board down: it hides their feet.
    this.board = floor.picture(stage.place as Carried, 480, 270, 960);
    const { scale } = this.board;
    this.board.setCrop(0, edge / scale, 960 / scale, (540 - edge) / scale);
  }

  /** Brings each friend to its place, from beside the task or from its place among the carriers of the last step. */
  come(before?: Carriers) {
    this.board?.destroy();
    for (const [i, { part, friend, tray }] of this.all.entries()) {
      const { box } = part;
      if (before) box.setX(before.xOf(i)).setScale(before.tall / this.tall);
      friend.holdOn(tray.setVisible(true));
      void this.stage.tween(box, { x: this.xOf(i), y: GROUND, scale: 1 }, 500);
    }
  }

  /** Shows what appears behind the task at this place. */
  private showSight() {
    const { stage } = this;
    const place = stage.place as Carried;
    const sight = stage.picture(`sight-${place}`, 480, 98 + 30).setAlpha(0);
    stage.box.moveTo(sight, 1);
    if (DARK.includes(place)) darken(stage);
    void stage.tween(sight, { y: 98, alpha: 1 }, 400, 'Back.easeOut');
  }

  /**
   * Turns each heap into one large thing with its number on it. Up to three friends stand beside their thing and are as large
   * as it; more of them hold it up.
   */
  async feast(heaps: readonly (readonly Counter[])[], number: number) {
    const { stage, all, top, width } = this;
    const place = stage.place as Carried;
    this.showSight();
    const areFew = all.length <= 3;
    const size = areFew ? Math.min(0.44 * width, 224) : Math.min(width, GROUND + top - TOP - 12);
    const middle = areFew ? { x: (width - size) / 2 - 8, y: -0.54 * size } : { x: 0, y: top - 0.47 * size };
    const { ink } = coloursOf(number);
    for (const [i, heap] of heaps.entries()) {
      const { part: one, friend, tray } = all[i];
      if (areFew) {
        tray.setVisible(false);
        void friend.come({ x: WIDEST * size - width / 2, y: 0 }, RAISED * size, 300);
      } else friend.holdOn(tray);
      for (const counter of heap) {
        one.adopt(counter);
        void stage.tween(counter, { ...middle, scale: 0 }, 200, 'Quad.easeIn').then(() => counter.destroy());
      }
      sound('pop');
      const thing = one.part(middle.x, middle.y);
      thing.picture(`becomes-${place}`, 0, 0, size);
      thing.text(0, 0.06 * size, signed(number), { size: 0.42 * size, color: ink }).setStroke(css(PALETTE.paper), 12);
      void stage.tween(thing.box.setScale(0), { scale: 1 }, 360, 'Back.easeOut');
      enliven(one.box, 'breathes');
      await stage.pause(400 / heaps.length);
    }
    rejoice(
      stage,
      all.map(({ part }) => part.box),
    );
  }
}
