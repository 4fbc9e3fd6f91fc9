// Steps of five posts, and a boy who goes over them as far as the order holds: up to an apple, or down into the water.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../widgets/colours';
import { leap } from '../../widgets/crowd';
import { enliven } from '../../widgets/life';
import { play } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';

export type Way = 'up' | 'down';
export const COUNT = 5;

/** Where the boy starts, his first step, how far the next ones are, and where the posts stand. */
const SCENES = {
  up: { ground: 'orchard', start: { x: 140, y: 434 }, first: { x: 238, y: 346 }, step: { x: 116, y: -40 }, floor: 434 },
  down: { ground: 'river', start: { x: 100, y: 270 }, first: { x: 214, y: 226 }, step: { x: 112, y: 38 }, floor: 456 },
} as const;
const APPLE = { x: 826, y: 226 };
const WATER = { x: 784, y: 400 };

const WIDTH = 104;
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
  private readonly apple?: Thing;

  constructor(
    private readonly stage: Stage<'comparing'>,
    private readonly way: Way,
  ) {
    const { ground, start, first, step, floor } = SCENES[way];
    stage.ground(ground);
    this.tops = Array.from({ length: COUNT }, (_, i) => ({ x: first.x + i * step.x, y: first.y + i * step.y }));
    for (const { x, y } of this.tops) {
      stage.rect(x, (y + floor) / 2, WIDTH, floor - y, PALETTE.woodDark, 10);
      stage.picture('post-top', x, y);
    }
    this.places = this.tops.map(({ x, y }) => stage.picture('plate', x, y + PLATE.below));
    if (way === 'up') this.apple = enliven(stage.picture('apple', APPLE.x, APPLE.y), 'sways');
    const part = stage.part(start.x, start.y);
    this.poses = new Map(POSES.map(pose => [pose, part.picture(`boy-${way}-${pose}`, 0, -54)]));
    this.boy = part.box;
    this.pose = 'stands';
  }

  private set pose(shown: Pose) {
    for (const [pose, picture] of this.poses) picture.setVisible(pose === shown);
  }

  async hopTo(spot: Spot) {
    this.pose = 'leaps';
    this.stage.box.bringToTop(this.boy);
    await leap(this.stage, this.boy, spot, { ms: 300, high: 34 });
    this.pose = 'stands';
    play('key');
  }

  /** Over so many posts from the start. Where the order breaks he stops. */
  async climb(count: number) {
    for (const top of this.tops.slice(0, count)) await this.hopTo(top);
    if (count < COUNT) this.pose = 'sad';
  }

  /** From the last post he reaches what he came for. */
  async arrive() {
    const { stage, boy, apple } = this;
    this.pose = 'leaps';
    if (apple) {
      stage.scene.tweens.killTweensOf(apple);
      await leap(stage, apple, { x: boy.x + 24, y: boy.y - 116 }, { high: 6 });
      play('snap');
      return;
    }
    await leap(stage, boy, WATER, { ms: 520, high: 60 });
    play('splash');
    boy.setVisible(false);
    stage.box.bringToTop(enliven(stage.picture('boy-swims', WATER.x, WATER.y - 26), 'bobs'));
  }

  async back() {
    this.pose = 'stands';
    await this.stage.glide(this.boy, SCENES[this.way].start, 400);
  }
}
