// The snake with its numbers, and the frog that hops on it.
import type * as Phaser from 'phaser';
import { coloursOf, css, PALETTE } from '../../colours';
import { numbersTo } from '../../maths/signed';
import { Eyes } from '../../widgets/friends/eyes';
import { Friend } from '../../widgets/friends/friend';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { middle } from '../../widgets/stage/waiting';
import { growsLeft, HEAD, isOnTrack, plain, rowOf, tileOf, track } from './track';

/** The place where the frog waits before its first hop. */
const PERCH = { x: 846, y: 226 };
/** The scale and place of the snake above a number pad, where there is less room. */
const SMALL = { scale: 0.86, x: 4, y: 9 };
const FROG = 190;
/**
 * The places where the large frog stands at the end, with its number in its arms: beside the snake, or in the pond if there is
 * one.
 */
const SHORE = { x: 850, y: 404 };
const POND = { x: 784, y: 388 };
const LARGE_FROG = 250;
/** The scale of the frog on the snake, and when it puffs itself up there. Even then it hides no number but its own. */
const SMALL_FROG = 0.34;
const PUFFED = 0.44;
/** The distance from the frog's middle down to its belly, in units of its drawing. */
const BELLY = 20;
const MARKED = { fill: PALETTE.sun, rim: PALETTE.sunDark };

export class Snake {
  /** The frog. Its belly shows the number on which it sits. */
  readonly frog: Thing;
  private readonly figure: Phaser.GameObjects.Image;
  private readonly number: Phaser.GameObjects.Text;
  private readonly fly: Thing;
  private readonly eyes: Eyes;
  private readonly on: Surface<'frog'>;
  private readonly board: Surface;
  /** The areas that the child touches. */
  private readonly tiles = new Map<number, Thing>();
  private readonly shown = new Map<number, Surface>();
  private marked: readonly number[] = [];
  private at?: number;
  private ahead = true;
  private isLured = false;

  /** Draws the snake for a question on the numbers in `range`. The frog sits on `at`; without it, it waits beside the snake. */
  constructor(
    private readonly stage: Stage<'frog'>,
    private readonly range: readonly [low: number, high: number],
    at?: number,
    private readonly isSmall = false,
    ground: PictureName<'frog'> = 'sand',
  ) {
    stage.ground(ground);
    if (isSmall) stage.picture('lily-pond', 784, 296);
    this.on = stage.part() as Surface<'frog'>;
    if (isSmall) this.on.box.setScale(SMALL.scale).setPosition(SMALL.x, SMALL.y);
    this.on.picture('snake', 480, 270);
    enliven(this.on.picture('ladybird', 124, HEAD.y - 2), 'drifts');
    for (const number of [track.most, ...numbersTo(track.most, -track.most)]) {
      const { x, y } = tileOf(number);
      this.tiles.set(number, this.on.zone(x, y, track.width - 7, track.thick).setName(`tile ${number}`));
    }
    this.board = this.on.part();
    for (const number of this.tiles.keys()) this.paint(number);
    // The eyes of the snake also follow the fly.
    this.eyes = this.on.add(new Eyes(stage, HEAD.y - 9, 0.82)).setX(HEAD.x + 5);
    this.fly = enliven(this.on.picture('fly', HEAD.x + 150, HEAD.y - 4), 'flutters');
    this.eyes.look({ x: 960, y: 200 });
    const frog = this.on.part(PERCH.x, PERCH.y);
    this.figure = frog.picture('frog', 0, 0, FROG);
    this.number = frog.text(0, BELLY, '', 58);
    this.frog = frog.box.setSize(FROG, FROG).setName('frog');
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

  /** Marks these numbers in yellow, and no others. */
  mark(...numbers: readonly number[]) {
    const changed = [...this.marked, ...numbers];
    this.marked = numbers;
    for (const number of changed) this.paint(number);
  }

  /** Whether a number is in a row that has no part in the question. */
  private isPale(number: number) {
    const [low, high] = this.range.map(rowOf);
    return rowOf(number) > low || rowOf(number) < high;
  }

  private paint(number: number) {
    this.shown.get(number)?.box.destroy();
    if (!isOnTrack(number)) return;
    const { x, y } = tileOf(number);
    const height = track.thick - 10;
    const tile = this.board.part(x, y);
    const isMarked = this.marked.includes(number);
    if (isMarked) tile.rect(0, 0, track.width - 3, height, MARKED.fill, height / 2).setStrokeStyle(4, MARKED.rim);
    const words = tile.text(0, 0, plain(number), { size: 26, color: coloursOf(number).ink });
    if (this.isPale(number) && !isMarked) words.setAlpha(0.75);
    this.shown.set(number, tile);
  }

  /** Returns the place of the frog on a number, with its belly where the number was. */
  private seat(number: number, scale = SMALL_FROG): Spot {
    const { x, y } = tileOf(number);
    return { x, y: y - BELLY * scale };
  }

  private sit(at: number) {
    this.at = at;
    const { x, y } = this.seat(at);
    this.frog.setScale(SMALL_FROG).setPosition(x, y);
    this.figure.setFlipX(growsLeft(at) === this.ahead);
    this.number.setText(plain(at)).setColor(css(coloursOf(at).ink));
    this.eyes.look(middle(this.frog));
  }

  /** Lets the frog leap onto a tile, from its perch or from another tile. */
  async leap(to: number, ms = 700) {
    this.number.setText('');
    await this.jump(this.seat(to), SMALL_FROG, ms);
    this.sit(to);
  }

  private async jump({ x, y }: Spot, scale: number, ms: number) {
    const { stage, frog } = this;
    sound('spin');
    const top = Math.max(90, Math.min(frog.y, y) - 50);
    await stage.tween(frog, { x: (frog.x + x) / 2, y: top, scale }, ms / 2, 'Quad.easeOut');
    await stage.tween(frog, { x, y }, ms / 2, 'Quad.easeIn');
  }

  /** Whether the frog looks to the larger numbers, and not back to the smaller ones. */
  get looksAhead() {
    return this.ahead;
  }

  async turn() {
    const { figure } = this;
    const { scaleX } = figure;
    sound('spin');
    await this.stage.tween(figure, { scaleX: 0 }, 160);
    this.ahead = !this.ahead;
    figure.setFlipX(!figure.flipX);
    await this.stage.tween(figure, { scaleX }, 160);
  }

  /**
   * Lets the frog hop from tile to tile, and counts the hops. The whole way takes `longest` milliseconds at most. The frog
   * stays where it is if the child has typed a number beyond the ends of the snake.
   */
  async hop(to: number, longest = 2600) {
    const { stage, frog, on } = this;
    const from = this.at!;
    const steps = numbersTo(from, to);
    if (!steps.length || !isOnTrack(to)) return;
    const count = on.card(0, 0, '', { width: 44, height: 44, size: 27, radius: 22, mood: 'focus' }).setVisible(false);
    const ms = Math.min(260, longest / steps.length);
    for (const number of steps) {
      const { x, y } = this.seat(number);
      sound('key');
      await stage.tween(frog, { x: (frog.x + x) / 2, y: Math.min(frog.y, y) - 24 }, ms / 2, 'Quad.easeOut');
      await stage.tween(frog, { x, y }, ms / 2, 'Quad.easeIn');
      this.sit(number);
      count.words = String(Math.abs(number - from));
      count.setVisible(true).setPosition(x, Math.max(y - 62, 80));
    }
    await stage.pause(350);
    count.destroy();
  }

  /** Puts the fly on the number where the frog has to land. */
  lure(to: number) {
    const { fly } = this;
    const { x, y } = tileOf(to);
    this.stage.scene.tweens.killTweensOf(fly);
    fly.setPosition(x, y - 34).setScale(0.55 * fly.scaleY);
    this.isLured = true;
  }

  /** Lets the fly escape when the frog lands, but not far. */
  private async flee() {
    const { x, y } = this.fly;
    const away = { x: x + (x < 400 ? 120 : -120), y: Math.max(y - 50, 84), scale: this.fly.scaleY / 0.55 };
    await this.stage.tween(this.fly, away, 260, 'Quad.easeOut');
  }

  /** Lets the frog puff itself up, catch the fly with its tongue, and leap to where it has room. */
  async cheer() {
    const { stage, frog, fly, on, figure } = this;
    if (this.isLured) await this.flee();
    // Stops the usual joy over a right answer, in which the frog would shrink again.
    stage.scene.tweens.killTweensOf(frog);
    const { x, y } = this.seat(this.at!, PUFFED);
    const isLeft = fly.x < x;
    sound('spin');
    stage.repaint(figure.setFlipX(isLeft), 'frog-glad');
    await stage.tween(frog.setX(x), { y, scale: PUFFED }, 300, 'Back.easeOut');
    const mouth = { x: x + (isLeft ? -0.4 : 0.4) * PUFFED * FROG, y: y - 0.05 * PUFFED * FROG };
    const tongue = on.line(mouth, fly, PALETTE.red, 10);
    await stage.pause(140);
    sound('pop');
    tongue.destroy();
    await stage.tween(fly, { ...mouth, scale: 0.3 * fly.scale }, 140);
    fly.destroy();
    this.mark(this.at!);
    await this.leapOff();
  }

  /** Lets the frog leave the snake with its number, and grow. */
  private leapOff() {
    const { stage, frog } = this;
    const from = middle(frog.setVisible(false));
    const tile = stage.card(from.x, from.y, plain(this.at!), { width: 110, height: 72, mood: 'focus' }).setScale(0.4);
    const friend = new Friend(stage, 'frog', this.isSmall ? POND : SHORE, LARGE_FROG);
    const { x, y } = friend;
    sound('spin');
    return friend
      .setPosition(from.x, from.y)
      .setScale(0.25)
      .take(tile, 0.44 * LARGE_FROG, { x, y, scale: 1 });
  }
}

/** Lets the child touch the waiting frog, which then leaps onto the snake. Dots show its way. */
export async function enter(stage: Stage<'frog'>, snake: Snake, to: number) {
  snake.mark(to);
  const way = stage.part();
  const { x, y } = tileOf(to);
  // The dots run between the rows, so that they hide no number.
  for (let dot = x; dot < PERCH.x - 70; dot += 26) way.disc(dot, y - track.pitch / 2, 6, PALETTE.goDark);
  stage.ask('tapFrog');
  stage.point(snake.frog);
  await stage.touch(snake.frog);
  way.box.destroy();
  snake.mark();
  await snake.leap(to);
}
