// Steps of five posts, and a boy who goes over them as far as the order holds, and his animal after him: up to an apple, or down
// to a boat.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { leap } from '../../widgets/amounts/crowd';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

export type Way = 'up' | 'down';
export const COUNT = 5;
const FLOOR = 436;

/** Where the boy starts, his first step, how far the next ones are, and what he comes for. */
const SCENES = {
  up: { ground: 'climb', start: { x: 150, y: FLOOR }, first: { x: 252, y: 350 }, step: { x: 114, y: -31 } },
  down: { ground: 'crossing', start: { x: 122, y: 250 }, first: { x: 224, y: 226 }, step: { x: 110, y: 31 } },
} as const;
const APPLE = { x: 836, y: 172 };
const BOAT = { x: 832, y: 362 };
/** So high is the middle of the animal. */
const PAWS = 32;
/** The animal stands so far behind him before they start. */
const BEHIND = 72;

const WIDTH = 104;
/** Furrows: where, and how wide. */
const BARK = [
  [-40, 5],
  [-14, 7],
  [16, 5],
  [38, 7],
] as const;
/** The number stands so far below the top of its post. */
export const PLATE = { width: 98, height: 66, below: 44 };

const POSES = ['stands', 'leaps', 'sad'] as const;
type Pose = (typeof POSES)[number];

export class Steps {
  /** The tops of the posts. */
  readonly tops: readonly Spot[];
  /** Where the numbers belong. */
  readonly places: readonly Thing[];
  private readonly boy: Phaser.GameObjects.Container;
  private readonly poses: ReadonlyMap<Pose, Thing>;
  private readonly friend: Thing;
  private readonly apple?: Thing;
  private readonly boat: readonly Thing[] = [];

  constructor(
    private readonly stage: Stage<'comparing'>,
    private readonly way: Way,
  ) {
    const { ground, start, first, step } = SCENES[way];
    stage.ground(ground);
    this.tops = Array.from({ length: COUNT }, (_, i) => ({ x: first.x + i * step.x, y: first.y + i * step.y }));
    for (const { x, y } of this.tops) {
      stage.rect(x, (y + FLOOR) / 2, WIDTH, FLOOR - y, PALETTE.woodDark, 10);
      // A pen has no bounds: the hand may lie on furrows.
      const pen = stage.add(stage.scene.add.graphics()).fillStyle(0x8c5a38);
      for (const [at, wide] of BARK) pen.fillRoundedRect(x + at - wide / 2, y + 12, wide, FLOOR - y - 24, 2);
      stage.picture('post-top', x, y);
    }
    this.places = this.tops.map(({ x, y }) => stage.picture('plate', x, y + PLATE.below));
    if (way === 'up') this.apple = enliven(stage.picture('apple', APPLE.x, APPLE.y), 'sways');
    else {
      const girl = enliven(stage.picture('girl-waves', BOAT.x + 48, BOAT.y - 66), 'rocks');
      this.boat = [girl, stage.picture('boat', BOAT.x, BOAT.y)];
    }
    this.friend = stage.picture(`friend-${way}`, start.x - BEHIND, start.y - PAWS);
    const part = stage.part(start.x, start.y);
    this.poses = new Map(POSES.map(pose => [pose, part.picture(`boy-${way}-${pose}`, 0, -70)]));
    this.boy = part.box;
    this.pose = 'stands';
  }

  private set pose(shown: Pose) {
    for (const [pose, picture] of this.poses) picture.setVisible(pose === shown);
  }

  /** His animal comes to where he stood. */
  async hopTo(spot: Spot) {
    const { stage, boy, friend } = this;
    this.pose = 'leaps';
    for (const one of [friend, boy]) stage.box.bringToTop(one);
    void leap(stage, friend, { x: boy.x, y: boy.y - PAWS }, { ms: 300, high: 24 });
    await leap(stage, boy, spot, { ms: 300, high: 34 });
    // A wrong number may have made him sad on the way.
    if (this.poses.get('leaps')!.visible) this.pose = 'stands';
    sound('key');
  }

  /** Over so many posts from the start. Where the order breaks he stops. */
  async climb(count: number) {
    for (const top of this.tops.slice(0, count)) await this.hopTo(top);
    if (count < COUNT) this.slip(count);
  }

  /** A number does not belong on this post: he hangs his head, and water splashes round it. */
  slip(post: number) {
    const { stage, way, tops } = this;
    this.pose = 'sad';
    if (way === 'up') return;
    sound('splash');
    const splash = stage.picture('splash', tops[post].x, FLOOR - 48);
    void stage.tween(splash.setScale(0.4), { scale: 1.2, alpha: 0 }, 700, 'Quad.easeOut').then(() => splash.destroy());
  }

  /** From the last post he reaches what he came for. */
  async arrive() {
    const { stage, boy, friend, apple, boat } = this;
    this.pose = 'leaps';
    if (apple) {
      stage.scene.tweens.killTweensOf(apple);
      stage.box.bringToTop(apple);
      await leap(stage, apple, { x: boy.x + 60, y: boy.y - 116 }, { high: 6, scale: apple.scaleY * 0.72 });
      sound('snap');
      return;
    }
    const [girl, hull] = boat;
    await leap(stage, boy, { x: BOAT.x - 24, y: BOAT.y + 4 }, { ms: 380, high: 50 });
    void leap(stage, friend, { x: BOAT.x - 78, y: BOAT.y - 56 }, { ms: 380, high: 40 });
    stage.box.bringToTop(hull);
    sound('hoot');
    const away = (thing: Thing) => stage.tween(thing, { y: thing.y - 10 }, 240, 'Sine.easeOut');
    await Promise.all([boy, girl, hull].map(away));
  }

  /** Down there he is still sad. */
  async back() {
    const { start } = SCENES[this.way];
    void this.stage.glide(this.friend, { x: start.x - BEHIND, y: start.y - PAWS }, 400);
    await this.stage.glide(this.boy, start, 400);
  }
}
