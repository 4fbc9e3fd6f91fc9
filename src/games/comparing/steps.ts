// Five posts as steps. A boy walks over them as far as their numbers are in order: up to an apple, or down to a boat.
import { PALETTE } from '../../colours';
import { leap } from '../../widgets/amounts/crowd';
import { Friend } from '../../widgets/friends/friend';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

export type Way = 'up' | 'down';
export const COUNT = 5;
/** The height of the ground under the posts. */
const FLOOR = 436;

/** The boy's first spot, the top of the first post, and the way from each post to the next. */
const SCENES = {
  up: { ground: 'climb', start: { x: 112, y: FLOOR }, first: { x: 252, y: 350 }, step: { x: 112, y: -36 } },
  down: { ground: 'crossing', start: { x: 84, y: 250 }, first: { x: 224, y: 242 }, step: { x: 110, y: 27 } },
} as const;
const APPLE = { x: 836, y: 168 };
/** The height of the apple in the boy's hand, in pixels. */
const PICKED = 76;
const BOAT = { x: 832, y: 362 };
const SIZE = 200;
/** The places of the girl and the boy in the boat, from its middle. */
const SEATS = { girl: 36, boy: -62, floor: 6 };

/** The width of a post. */
const WIDTH = 104;
/** Furrows in the bark: their places and widths. */
const BARK = [
  [-40, 5],
  [-14, 7],
  [16, 5],
  [38, 7],
] as const;
/** The plate of a number, and how far it is below the top of its post. */
export const PLATE = { width: 98, height: 66, below: 44 };

export class Steps {
  /** The tops of the posts. */
  readonly tops: readonly Spot[];
  /** The places of the numbers, on the posts. */
  readonly places: readonly Thing[];
  private readonly boy: Friend;
  private readonly apple?: Phaser.GameObjects.Image;
  private readonly girl?: Friend;
  private readonly boat?: Thing;

  constructor(
    private readonly stage: Stage<'comparing'>,
    private readonly way: Way,
  ) {
    const { ground, start, first, step } = SCENES[way];
    stage.ground(ground);
    this.tops = Array.from({ length: COUNT }, (_, i) => ({ x: first.x + i * step.x, y: first.y + i * step.y }));
    for (const { x, y } of this.tops) {
      stage.rect(x, (y + FLOOR) / 2, WIDTH, FLOOR - y, PALETTE.woodDark, 10);
      // The furrows are drawn with a pen, which has no bounds, so the pointing hand can lie on them.
      const pen = stage.add(stage.scene.add.graphics()).fillStyle(0x8c5a38);
      for (const [at, wide] of BARK) pen.fillRoundedRect(x + at - wide / 2, y + 12, wide, FLOOR - y - 24, 2);
      stage.picture('post-top', x, y);
    }
    this.places = this.tops.map(({ x, y }) => stage.picture('plate', x, y + PLATE.below));
    if (way === 'up') this.apple = enliven(stage.picture('apple', APPLE.x, APPLE.y), 'sways');
    else {
      this.girl = new Friend(stage, 'girl', { x: BOAT.x + SEATS.girl, y: BOAT.y + SEATS.floor }, SIZE);
      this.boat = stage.picture('boat', BOAT.x, BOAT.y);
      this.girl.holdOn(this.boat);
    }
    this.boy = new Friend(stage, 'boy', start, SIZE);
  }

  /** Lets the boy leap. His feet end at the spot. */
  private async leap({ x, y }: Spot, high: number) {
    const { stage, boy } = this;
    boy.isGlad = true;
    await leap(stage, boy, { x, y: y - SIZE / 2 }, { ms: 300, high });
    sound('key');
  }

  async hopTo(spot: Spot) {
    await this.leap(spot, 20);
    this.boy.isGlad = false;
  }

  /** Lets the boy walk over this many posts. He stops where the order breaks. */
  async climb(count: number) {
    for (const top of this.tops.slice(0, count)) await this.hopTo(top);
    if (count < COUNT) this.slip(count);
  }

  /** Shows that a number does not belong on this post: the boy is sad, and water splashes round the post. */
  slip(post: number) {
    const { stage, way, tops } = this;
    this.boy.grieve();
    if (way === 'up') return;
    sound('splash');
    const splash = stage.picture('splash', tops[post].x, FLOOR - 48);
    void stage.tween(splash.setScale(0.4), { scale: 1.2, alpha: 0 }, 700, 'Quad.easeOut').then(() => splash.destroy());
  }

  /** Lets the boy take the apple, or get into the boat. */
  async arrive() {
    const { stage, boy, apple, boat } = this;
    if (apple) await boy.wave(apple, PICKED);
    if (!boat) return;
    await this.leap({ x: BOAT.x + SEATS.boy, y: BOAT.y + SEATS.floor }, 50);
    stage.box.bringToTop(boat);
    sound('hoot');
  }

  /** Lets both children in the boat hold on to it, so that no raised arm covers a face. */
  holdOn() {
    const { boat, girl, boy } = this;
    if (boat) for (const child of [girl, boy]) child?.holdOn(boat);
  }

  async back() {
    const { start } = SCENES[this.way];
    await this.stage.glide(this.boy, { x: start.x, y: start.y - SIZE / 2 }, 400);
  }
}
