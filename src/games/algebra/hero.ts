// Each question on algebra tiles is a level of its own: with the right answer the hero runs over the blocks that the child has
// laid, and out of each comes a coin for the chest on the other side.
import * as Phaser from 'phaser';
import { PALETTE } from '../../widgets/colours';
import { enliven } from '../../widgets/life';
import { play } from '../../widgets/sounds';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage';
import { LEDGE } from '../../widgets/worktops';

const SIZE = 56;
const START = { x: 84, y: LEDGE.y };
const CHEST = { x: 892, y: LEDGE.y - 22 };
/** The run is over before the next question comes, however many blocks there are. */
const RUN = { all: 1300, most: 260, hops: 8 };
const SPARKS = 12;
const { Clamp } = Phaser.Math;

export class Hero {
  private readonly figure: Thing;
  private readonly chest: Thing;

  constructor(
    private readonly stage: Stage<'algebra'>,
    level: PictureName<'algebra'>,
  ) {
    stage.ground(level);
    this.chest = stage.picture('chest', CHEST.x, CHEST.y);
    this.figure = stage.picture('hero', START.x, START.y, SIZE).setOrigin(0.5, 1);
    enliven(this.figure, 'breathes');
  }

  /** From left to right over what lies highest, then to the chest. */
  async run(blocks: readonly Thing[]) {
    const { stage, figure } = this;
    const tops = blocks.map(block => {
      const { centerX: x, top: y } = block.getBounds();
      return { x, y };
    });
    const way = tops
      .filter(
        (at, i) => !tops.some(({ x, y }, k) => Math.abs(x - at.x) < 20 && (y < at.y - 1 || (y < at.y + 1 && k < i))),
      )
      .sort((one, other) => one.x - other.x);
    const each = Math.ceil(way.length / RUN.hops);
    const hops = way.filter((_, i) => i % each === 0);
    stage.box.bringToTop(figure);
    for (const spot of hops) {
      await this.leap(spot, Math.min(RUN.most, RUN.all / hops.length));
      void this.earn(spot);
    }
    await this.leap({ x: CHEST.x - 58, y: LEDGE.y }, RUN.most);
    this.open();
  }

  /** Where there is no way over the blocks, each sends its coins by itself. */
  async collect(blocks: readonly Thing[]) {
    const spots = blocks.map(block => {
      const { centerX: x, centerY: y } = block.getBounds();
      return { x, y };
    });
    await Promise.all([...spots.map(spot => this.earn(spot)), this.leap({ x: START.x + 40, y: START.y }, RUN.most)]);
    this.open();
  }

  private open() {
    const { stage, chest } = this;
    chest.destroy();
    const open = stage.picture('chest-open', CHEST.x, LEDGE.y).setOrigin(0.5, 1);
    void stage.tween(open, { scale: 1.25 * open.scale }, 300, 'Back.easeOut');
    burst(stage, CHEST, [PALETTE.sun, PALETTE.paper]);
    play('pop');
  }

  private async leap({ x, y }: Spot, ms: number) {
    const { stage, figure } = this;
    const high = Math.max(50 + SIZE, Math.min(y, figure.y) - 16);
    // Beside the task it is low, so that it never hides what is written there.
    void stage.tween(figure, { x }, ms, y > figure.y ? 'Quart.easeIn' : 'Quart.easeOut');
    await stage.tween(figure, { y: high }, ms / 2, 'Sine.easeOut');
    await stage.tween(figure, { y }, ms / 2, 'Sine.easeIn');
  }

  private async earn({ x, y }: Spot) {
    const { stage } = this;
    const coin = stage.picture('coin', x, y + 10);
    await stage.tween(coin, { y: y - 30 }, 160, 'Sine.easeOut');
    await stage.tween(coin, CHEST, 420, 'Sine.easeIn');
    coin.destroy();
  }
}

/** Whoever waits on the ledge leaps for joy at each block. */
export async function cheer(stage: Stage) {
  const figure = stage.box.getByName<Phaser.GameObjects.Image>('hero');
  if (!figure) return;
  await stage.tween(figure, { y: START.y - 16 }, 110, 'Sine.easeOut');
  await stage.tween(figure, { y: START.y }, 160, 'Bounce.easeOut');
}

/** Sparks fly in all directions: a plus and a minus have met, and nothing is left. */
export function burst(stage: Stage<'algebra'>, { x, y }: Spot, colors = [PALETTE.plus, PALETTE.minus, PALETTE.sun]) {
  for (let i = 0; i < SPARKS; i++) {
    const turn = (i * 2 * Math.PI) / SPARKS;
    const far = i % 2 ? 120 : 76;
    const spark = stage.rect(x, y, 18, 18, colors[i % colors.length]);
    const [across, down] = [x + far * Math.cos(turn), y + far * Math.sin(turn)];
    // Hints show the level smaller: nothing may stick out.
    const to = { x: Clamp(across, 12, 948), y: Clamp(down, 12, 528), alpha: 0, scale: 0.4 };
    void stage.tween(spark, to, 600, 'Sine.easeOut').then(() => spark.destroy());
  }
}
