// The snake with its numbers, and the frog that hops on it.
import type * as Phaser from 'phaser';
import { coatOf, way } from '../../maths/signed';
import { PALETTE } from '../../widgets/colours';
import { rejoice } from '../../widgets/joy';
import { enliven } from '../../widgets/life';
import { play } from '../../widgets/sounds';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage';
import type { Surface } from '../../widgets/surface';
import { growsLeft, isOnTrack, plain, rowOf, tileOf, track } from './track';

/** Where the frog waits before its first hop. */
const PERCH = { x: 850, y: 230 };
/** Above a number pad the snake is a little smaller. */
const SMALL = { scale: 0.86, x: 4, y: 9 };
/** It stands on the upper edge of a tile, so that its number can be read; in the first row there is no room above. */
const above = (y: number) => Math.max(y - 42, 84);
const MARKED = { fill: PALETTE.sun, rim: PALETTE.sunDark };

export class Snake {
  readonly frog: Phaser.GameObjects.Image;
  private readonly fly: Thing;
  private readonly on: Surface<'frog'>;
  private readonly board: Surface;
  /** What the finger touches. */
  private readonly tiles = new Map<number, Thing>();
  private readonly shown = new Map<number, Surface>();
  private marked: readonly number[] = [];
  private at?: number;
  /** Where there is room for joy: on the pond, or beside the snake. */
  private readonly open;
  /** It looks to the larger numbers, or turned round to the smaller ones. */
  private ahead = true;

  /** The question is about the numbers between these two. Without a place the frog waits beside the snake. */
  constructor(
    private readonly stage: Stage<'frog'>,
    private readonly range: readonly [low: number, high: number],
    at?: number,
    isSmall = false,
    ground: PictureName<'frog'> = 'sand',
  ) {
    stage.ground(ground);
    enliven(stage.picture('ladybird', 700, 524), 'drifts');
    if (isSmall) stage.picture('lily-pond', 784, 296);
    this.open = isSmall ? { x: 910, y: 330, size: 230 } : { x: 790, y: 402, size: 124 };
    this.on = stage.part() as Surface<'frog'>;
    if (isSmall) this.on.box.setScale(SMALL.scale).setPosition(SMALL.x, SMALL.y);
    this.on.picture('snake', 480, 270);
    for (const number of [track.most, ...way(track.most, -track.most)]) {
      const { x, y } = tileOf(number);
      this.tiles.set(number, this.on.zone(x, y, track.width - 7, track.height - 20).setName(`tile ${number}`));
    }
    this.board = this.on.part();
    for (const number of this.tiles.keys()) this.paint(number);
    this.fly = enliven(stage.picture('fly', 926, 168), 'flutters');
    this.frog = this.on.picture('frog', PERCH.x, PERCH.y, at === undefined ? 130 : 74);
    if (at !== undefined) this.sit(at);
  }

  get all(): readonly Thing[] {
    return [...this.tiles.values()];
  }

  tile(number: number): Thing {
    return this.tiles.get(number)!;
  }

  numberOf(tile: Thing) {
    return [...this.tiles].find(([, other]) => other === tile)![0];
  }

  /** Only these are yellow. */
  mark(...numbers: readonly number[]) {
    const changed = [...this.marked, ...numbers];
    this.marked = numbers;
    for (const number of changed) this.paint(number);
  }

  private isPale(number: number) {
    const [low, high] = this.range.map(rowOf);
    return rowOf(number) > low || rowOf(number) < high;
  }

  /** What has no part in the question stays as the snake's picture has it: so many tiles would cost each frame its time. */
  private paint(number: number) {
    this.shown.get(number)?.box.destroy();
    this.shown.delete(number);
    const isMarked = this.marked.includes(number);
    if (!isOnTrack(number) || (this.isPale(number) && !isMarked)) return;
    const { x, y } = tileOf(number);
    const { pale, rim, ink } = coatOf(number);
    const coat = isMarked ? MARKED : { fill: pale, rim };
    const tile = this.board.part(x, y);
    tile.rect(0, 0, track.width - 7, track.height - 20, coat.fill, 10).setStrokeStyle(3, coat.rim);
    tile.text(0, 0, plain(number), { size: 25, color: ink });
    this.shown.set(number, tile);
  }

  private sit(at: number) {
    this.at = at;
    const { x, y } = tileOf(at);
    this.frog.setPosition(x, above(y)).setFlipX(growsLeft(at) === this.ahead);
  }

  /** From its perch onto a tile, or in one leap to another one. */
  async leap(to: number, ms = 700) {
    const { stage, frog } = this;
    const { x, y } = tileOf(to);
    play('spin');
    const scale = frog.scale * (74 / Math.max(frog.displayWidth, frog.displayHeight));
    const top = Math.min(frog.y, y) - 50;
    await stage.tween(frog, { x: (frog.x + x) / 2, y: top, scale }, ms / 2, 'Quad.easeOut');
    await stage.tween(frog, { x, y: above(y) }, ms / 2, 'Quad.easeIn');
    this.sit(to);
  }

  async turn() {
    const { frog } = this;
    const { scaleX } = frog;
    play('spin');
    await this.stage.tween(frog, { scaleX: 0 }, 160);
    this.ahead = !this.ahead;
    this.sit(this.at!);
    await this.stage.tween(frog, { scaleX }, 160);
  }

  /** From tile to tile; each hop is counted. A long way is hurried. What a child typed may lead beyond the ends. */
  async hop(to: number, longest = 2600) {
    if (!isOnTrack(to) || to === this.at) return;
    const { stage, frog, on } = this;
    const count = on.card(0, 0, '', { width: 44, height: 44, size: 27, radius: 22, mood: 'focus' }).setVisible(false);
    const steps = way(this.at!, to);
    const ms = Math.min(260, longest / steps.length);
    for (const [i, number] of steps.entries()) {
      const { x, y }: Spot = tileOf(number);
      play('key');
      await stage.tween(frog, { x: (frog.x + x) / 2, y: Math.min(frog.y, above(y)) - 24 }, ms / 2, 'Quad.easeOut');
      await stage.tween(frog, { x, y: above(y) }, ms / 2, 'Quad.easeIn');
      this.sit(number);
      count.words = String(i + 1);
      count.setVisible(true).setPosition(x, Math.max(y - 104, 80));
    }
    await stage.pause(350);
    count.destroy();
  }

  /** It leaves its number in sight, leaps into the open, and gets the fly that it has looked at all the time. */
  async cheer() {
    const { stage, frog, fly } = this;
    const { x, y, size } = this.open;
    // A right answer grows and shrinks again; this one stays large.
    stage.scene.tweens.killTweensOf(frog);
    play('spin');
    const scale = (frog.scale * size) / frog.displayHeight;
    await stage.tween(
      frog.setFlipX(false),
      { x: (frog.x + x) / 2, y: Math.min(frog.y, y) - 90, scale },
      260,
      'Quad.easeOut',
    );
    await stage.tween(frog, { x, y }, 260, 'Quad.easeIn');
    const { centerX, centerY, width, height } = frog.getBounds();
    const mouth = { x: centerX + 0.4 * width, y: centerY - 0.05 * height };
    const tongue = stage.line(mouth, fly, PALETTE.red, 9);
    await stage.pause(120);
    tongue.destroy();
    play('pop');
    await stage.tween(fly, { ...mouth, scale: 0.3 * fly.scale }, 120);
    fly.destroy();
    rejoice(stage, [frog]);
  }
}

/** A touch on the waiting frog sends it onto the snake. */
export async function enter(stage: Stage<'frog'>, snake: Snake, to: number) {
  stage.ask('tapFrog');
  stage.point(snake.frog);
  await stage.touch(snake.frog);
  await snake.leap(to);
}
