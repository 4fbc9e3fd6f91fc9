// The hero of the games on algebra tiles. With the right answer he runs over the blocks that the child has laid, or behind a high
// wall of them, to a chest. Its treasure flies over the sky.
import * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { laughing } from '../../widgets/friends/twoFaces';
import { LEDGE } from '../../widgets/look/worktops';
import { enliven } from '../../widgets/stage/life';
import type { Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';

/** A place to stand: the spot between the feet, and the height in pixels. */
interface Standing extends Spot {
  size: number;
}

const FLOOR = 442;
/** The places where the hero waits, out of the child's way. */
const PLACES = {
  /** On top of the palette of tiles, or of the trays. */
  tiles: { x: 84, y: 198, size: 132 },
  /** On top of a palette with all kinds of tiles, or on the names of the columns. There is less room. */
  high: { x: 84, y: 144, size: 88 },
  /** Below the buttons. */
  corner: { x: 886, y: 534, size: 150 },
  /** Between the pans of the balance. */
  scales: { x: 560, y: 326, size: 160 },
  /** Below the chest. */
  ledge: { x: 886, y: LEDGE.low, size: 120 },
  /** The same place, for games in which no tiles are on the left at the end. */
  step: { x: 886, y: LEDGE.low, size: 120 },
  /** In front of the blocks, on the left. */
  start: { x: 74, y: FLOOR, size: 136 },
} satisfies Record<string, Standing>;
type PlaceName = keyof typeof PLACES;
export type World = Extract<PictureName<'algebra'>, `${string}-level`>;
/** The scale of the chest's guard when it comes near. */
const PET = 2.7;

/** The chest's place at the end. Its treasure flies only to the right of `free`, where nothing has to be read. */
interface Goal extends Standing {
  free?: number;
  /** Whether the hero runs behind the blocks, since they are too high to run over. */
  isBehind?: boolean;
}
const CHEST = { x: 880, y: LEDGE.y, size: 86, high: 0.62 };
const GOAL: Goal = { x: 846, y: FLOOR + 2, size: 160 };
export const BESIDE: Goal = { ...GOAL, free: 460 };
export const BEHIND: Goal = { ...GOAL, isBehind: true };
/** The hero's height during his run, and the y that he never rises above, because of the task. */
const RUNNER = { size: 96, top: 250 };
/**
 * The time of the whole run and of a single leap in milliseconds, and the most leaps. The run ends well before the next question.
 */
const RUN = { all: 320, most: 110, hops: 4 };
const TREASURE = ['coin', 'diamond', 'coin', 'medal', 'coin', 'potion'] as const;
const SKY = { count: 15, left: 40, pitch: 63, top: 168, rows: [0, 56, 26], size: 40 };
const SPARKS = 12;
const LEAN = 11;
const { Clamp } = Phaser.Math;

export class Hero extends Phaser.GameObjects.Container {
  private readonly figure: Phaser.GameObjects.Image;
  private readonly chest: Phaser.GameObjects.Image;
  private readonly pet: Phaser.GameObjects.Image;
  private readonly ledge?: Thing;

  constructor(
    private readonly stage: Stage<'algebra'>,
    world: World,
    private readonly place: PlaceName,
  ) {
    const { x, y, size } = PLACES[place];
    super(stage.scene, x, y);
    stage.ground(world);
    if (y === LEDGE.low) this.ledge = lowLedge(stage, world);
    this.chest = stage.picture('chest', CHEST.x, CHEST.y, CHEST.size).setOrigin(0.5, 1);
    this.pet = laughing(stage, stage.picture(`${world}-pet`, 818, CHEST.y, 46).setOrigin(0.5, 1));
    enliven(this.pet, 'rocks');
    this.figure = stage.picture('hero', 0, 0, 100).setOrigin(0.5, 1);
    this.add(enliven(this.figure, 'breathes')).setScale(size / 100);
    stage.add(this.setName('hero'));
    stage.prepare('hero-leaps', 'hero-wins', 'chest-open');
  }

  /** Moves the hero to another place, in a straight line that never crosses the task. */
  async go(place: PlaceName) {
    const { x, y, size } = PLACES[place];
    this.parentContainer.bringToTop(this);
    this.pose = 'hero-leaps';
    await this.stage.tween(this, { x, y, scale: size / 100 }, 420);
    this.pose = 'hero';
  }

  /** Brings the hero and the chest to both sides of the blocks. */
  async getReady() {
    await Promise.all([this.go('start'), this.drop(GOAL)]);
  }

  /** Lets the hero run over the tops of the blocks or behind them, from left to right, and up to the treasure. */
  async run(blocks: readonly Sized[], goal = GOAL) {
    const { pet, parentContainer: all } = this;
    const falls = Promise.all([this.drop(goal), this.bring()]);
    if (goal.isBehind) {
      all.moveTo(pet, 1).moveTo(this, 1);
      await this.passBehind();
    } else {
      all.bringToTop(pet).bringToTop(this);
      await this.hopOver(blocks);
    }
    await falls;
    all.bringToTop(this);
    await this.mount(goal);
    this.win(
      goal,
      blocks.map(block => block.getBounds()),
    );
  }

  private async hopOver(blocks: readonly Sized[]) {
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
    for (const { x, y } of hops) {
      const spot = { x, y: Math.max(y, RUNNER.top), size: RUNNER.size };
      await this.leap(spot, Math.min(RUN.most, RUN.all / hops.length));
    }
  }

  private async passBehind() {
    this.pose = 'hero-leaps';
    await this.stage.tween(this, { x: SITE.right, scale: RUNNER.size / 100 }, RUN.all);
  }

  /** Lets the hero hop for joy at a laid block. */
  async cheer() {
    const { stage, figure } = this;
    await stage.tween(figure, { y: -14 }, 110, 'Sine.easeOut');
    await stage.tween(figure, { y: 0 }, 160, 'Bounce.easeOut');
  }

  /** Lets the hero lean on the balance: to the left (-1), to the middle (0) or to the right (1). */
  lean(side: number) {
    return this.stage.tween(this, { angle: LEAN * side }, 420, 'Back.easeOut');
  }

  private set pose(pose: 'hero' | 'hero-leaps' | 'hero-wins') {
    this.stage.repaint(this.figure, pose);
  }

  private async drop({ x, y, size }: Standing) {
    const { stage, chest, ledge } = this;
    if (chest.x === x) return;
    ledge?.destroy();
    this.parentContainer.bringToTop(chest).bringToTop(this);
    const scale = (chest.scale * size) / chest.displayWidth;
    void stage.tween(chest, { x, scale }, 300);
    await stage.tween(chest, { y }, 300, 'Bounce.easeOut');
  }

  /** Brings the chest's guard down to where the hero was. */
  private async bring() {
    const { stage, pet, place } = this;
    if (place === 'ledge') return;
    const { x, y } = PLACES.start;
    void stage.tween(pet, { x, scale: PET * pet.scale }, 380);
    await stage.tween(pet, { y }, 380, 'Bounce.easeOut');
  }

  /** Lets the hero leap onto the chest. */
  private mount({ x, y, size }: Goal) {
    return this.leap({ x, y: y - CHEST.high * size, size: 0.84 * size }, 150);
  }

  /** Opens the chest. The hero raises his sword, and the treasure flies out. */
  private win({ x, y, size, free = 0 }: Goal, blocks: readonly Phaser.Geom.Rectangle[]) {
    const { stage, chest } = this;
    const high = CHEST.high * size;
    this.pose = 'hero-wins';
    stage.repaint(chest, 'chest-open');
    this.add(stage.picture('sword', 48, -96, 70).setAngle(14));
    sound('pop');
    burst(stage, { x, y: y - high }, [PALETTE.sun, PALETTE.paper]);
    for (let i = 0; i < SKY.count; i++) {
      const spot = { x: SKY.left + i * SKY.pitch, y: SKY.top + SKY.rows[i % SKY.rows.length] };
      const isTaken =
        Math.abs(spot.x - x) < 0.5 * size ||
        blocks.some(({ left, right, top }) => spot.x > left - 24 && spot.x < right + 24 && spot.y > top - 24);
      if (spot.x < free || isTaken) continue;
      const piece = stage.picture(TREASURE[i % TREASURE.length], x, y - high / 2, SKY.size);
      // The treasure is behind the blocks that the child has laid.
      this.parentContainer.moveTo(piece, 1);
      void stage.tween(piece, spot, 380, 'Back.easeOut').then(() => enliven(piece, 'bobs', 40 * i));
    }
    this.parentContainer.bringToTop(this);
  }

  private async leap({ x, y, size }: Standing, ms: number) {
    const { stage } = this;
    const high = Math.max(RUNNER.top - 14, Math.min(y, this.y) - 24);
    this.pose = 'hero-leaps';
    void stage.tween(this, { x, scale: size / 100 }, ms);
    await stage.tween(this, { y: Math.min(high, y) }, ms / 2, 'Sine.easeOut');
    await stage.tween(this, { y }, ms / 2, 'Sine.easeIn');
  }
}

/** Draws a second ledge like the one in the background, at the lower edge of the screen. */
function lowLedge(stage: Stage<'algebra'>, world: World) {
  const { left, y, low, height } = LEDGE;
  const ledge = stage.picture(world, 480, 270 + low - y, 960);
  const [x, top, wide, high] = [left, y, 960 - left, height].map(length => length / ledge.scale);
  return ledge.setCrop(x, top, wide, high);
}

export type Sized = Thing & { displayWidth: number; displayHeight: number };
const roomOf = ({ x, y, displayWidth: width, displayHeight: height }: Sized): Rect => ({ x, y, width, height });

/** The space between the hero and the chest. */
const SITE = { left: 158, right: 742, top: RUNNER.top, low: FLOOR };
/** The y of the top of a wall that the hero runs behind, just below the task. */
const WALL = 146;
const LARGEST = 1.6;

/** Enlarges things to fill the space between hero and chest. `rooms` gives them a new arrangement. */
export async function build(
  stage: Stage<'algebra'>,
  things: readonly Sized[],
  rooms = things.map(roomOf),
  highest = SITE.top,
) {
  const left = Math.min(...rooms.map(({ x, width }) => x - width / 2));
  const right = Math.max(...rooms.map(({ x, width }) => x + width / 2));
  const top = Math.min(...rooms.map(({ y, height }) => y - height / 2));
  const bottom = Math.max(...rooms.map(({ y, height }) => y + height / 2));
  const grown = Math.min(LARGEST, (SITE.right - SITE.left) / (right - left), (SITE.low - highest) / (bottom - top));
  const move = (thing: Sized, i: number) => {
    const { x, y, width, height } = rooms[i];
    return stage.tween(
      thing,
      {
        x: (SITE.left + SITE.right) / 2 + (x - (left + right) / 2) * grown,
        y: SITE.low + (y - bottom) * grown,
        scaleX: (thing.scaleX * grown * width) / thing.displayWidth,
        scaleY: (thing.scaleY * grown * height) / thing.displayHeight,
      },
      400,
    );
  };
  await Promise.all(things.map(move));
}

/** Enlarges the blocks of a rectangle up to the task. */
export const buildWall = (stage: Stage<'algebra'>, blocks: readonly Sized[]) => build(stage, blocks, undefined, WALL);

/** Lets sparks fly in all directions, when a zero pair has vanished. */
export function burst(stage: Stage<'algebra'>, { x, y }: Spot, colors = [PALETTE.plus, PALETTE.minus, PALETTE.sun]) {
  for (let i = 0; i < SPARKS; i++) {
    const turn = (i * 2 * Math.PI) / SPARKS;
    const far = i % 2 ? 120 : 76;
    const spark = stage.rect(x, y, 18, 18, colors[i % colors.length]);
    const [across, down] = [x + far * Math.cos(turn), y + far * Math.sin(turn)];
    // Hints show the stage at a smaller size, so no spark may leave the screen.
    const to = { x: Clamp(across, 12, 948), y: Clamp(down, 12, 528), alpha: 0, scale: 0.4 };
    void stage.tween(spark, to, 600, 'Sine.easeOut').then(() => spark.destroy());
  }
}
