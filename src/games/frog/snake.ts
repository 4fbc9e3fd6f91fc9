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
import { drawBody, markScale } from './body';
import { growsLeft, isOnTrack, plain, Track } from './track';

/** The place where the frog waits before its first hop. */
const PERCH = { x: 846, y: 226 };
const FROG = 190;
/**
 * The places where the large frog stands at the end, with its number in its arms: beside the snake, or in the pond if there is
 * one.
 */
const SHORE = { x: 850, y: 404 };
const POND = { x: 784, y: 388 };
const LARGE_FROG = 250;
/** The scales of the frog on a large and on a small snake, where it hides no number but its own. */
const SMALL_FROG = { large: 0.34, small: 0.29 };
/** How many times larger the frog is when it puffs itself up. */
const PUFFED = 1.25;
/** The distance from the frog's middle down to its belly, in units of its drawing. */
const BELLY = 20;
/** The sizes of the numbers in thin and thick rows, in pixels. */
const WORDS = { thin: 22, thick: 34 };
/** The size of numbers with a sign and two digits, as a fraction of that of the others. */
const LONG = 0.82;

export class Snake {
  /** The frog. Its belly shows the number on which it sits. */
  readonly frog: Thing;
  private readonly figure: Phaser.GameObjects.Image;
  private readonly number: Phaser.GameObjects.Text;
  private readonly fly: Thing;
  private readonly eyes: Eyes;
  readonly track: Track;
  private readonly on: Surface<'frog'>;
  /** The yellow scales under some of the numbers. */
  private readonly marks: Surface;
  /** The areas that the child touches. */
  private readonly tiles = new Map<number, Thing>();
  private at?: number;
  private ahead = true;
  private isLured = false;
  /** Waits in the pond for the small frog. */
  private readonly mother?: Friend;

  /**
   * Draws the snake for a question on these numbers, whose rows are thick. The frog sits on `at`; without it, it waits beside
   * the snake.
   */
  constructor(
    private readonly stage: Stage<'frog'>,
    asked: readonly number[],
    at?: number,
    private readonly isSmall = false,
    ground: PictureName<'frog'> = 'sand',
  ) {
    stage.ground(ground);
    if (isSmall) stage.picture('lily-pond', 784, 296);
    if (isSmall && at !== undefined) this.mother = new Friend(stage, 'frog', POND, LARGE_FROG);
    this.track = new Track(asked, isSmall ? 'small' : 'large');
    const { head, numbers } = this.track;
    this.on = stage.part() as Surface<'frog'>;
    drawBody(this.on, this.track);
    enliven(this.on.picture('ladybird', 124, head.y), 'drifts');
    this.marks = this.on.part();
    for (const number of numbers) {
      const { x, y, width, height, isThick } = this.track.tileOf(number);
      this.tiles.set(number, this.on.zone(x, y, width - 7, height).setName(`tile ${number}`));
      const size = isThick ? Math.min(WORDS.thick, 0.57 * width) : WORDS.thin;
      this.on.text(x, y, plain(number), { size: number < -9 ? LONG * size : size, color: coloursOf(number).ink });
    }
    // The eyes of the snake also follow the fly.
    this.eyes = this.on.add(new Eyes(stage, head.y - 9, 0.82)).setX(head.x + 5);
    this.fly = enliven(this.on.picture('fly', head.x + 150, head.y - 4), 'flutters');
    this.eyes.look({ x: 960, y: 200 });
    const frog = this.on.part(PERCH.x, PERCH.y);
    this.figure = frog.picture('frog', 0, 0, FROG);
    this.number = frog.text(0, BELLY, '', 62);
    this.frog = frog.box.setSize(FROG, FROG).setName('frog');
    if (at !== undefined) this.sit(at);
  }

  private get scale() {
    return SMALL_FROG[this.isSmall ? 'small' : 'large'];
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
    this.marks.clear();
    for (const number of numbers) if (isOnTrack(number)) markScale(this.marks, this.track.tileOf(number));
  }

  /** Returns the place of the frog on a number, with its belly where the number was. */
  private seat(number: number, scale = this.scale): Spot {
    const { x, y } = this.track.tileOf(number);
    return { x, y: y - BELLY * scale };
  }

  private sit(at: number) {
    this.at = at;
    const { x, y } = this.seat(at);
    this.frog.setScale(this.scale).setPosition(x, y);
    this.figure.setFlipX(growsLeft(at) === this.ahead);
    this.number.setText(plain(at)).setColor(css(coloursOf(at).ink));
    this.eyes.look(middle(this.frog));
  }

  /** Lets the frog leap onto a tile, from its perch or from another tile. */
  async leap(to: number, ms = 700) {
    this.number.setText('');
    await this.jump(this.seat(to), this.scale, ms);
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
    const { x, y } = this.track.tileOf(to);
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
    const puffed = PUFFED * this.scale;
    const { x, y } = this.seat(this.at!, puffed);
    const isLeft = fly.x < x;
    sound('spin');
    stage.repaint(figure.setFlipX(isLeft), 'frog-glad');
    await stage.tween(frog.setX(x), { y, scale: puffed }, 300, 'Back.easeOut');
    const mouth = { x: x + (isLeft ? -0.4 : 0.4) * puffed * FROG, y: y - 0.05 * puffed * FROG };
    const tongue = on.line(mouth, fly, PALETTE.red, 10);
    await stage.pause(140);
    sound('pop');
    tongue.destroy();
    await stage.tween(fly, { ...mouth, scale: 0.3 * fly.scale }, 140);
    fly.destroy();
    this.mark(this.at!);
    await this.leapOff();
  }

  /** Lets the frog leap into the arms of its mother. Without her, it leaves the snake with its number, and grows. */
  private leapOff() {
    const { stage, frog, mother } = this;
    if (mother) return mother.take(frog, 0.5 * LARGE_FROG);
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
  const { x, y, height } = snake.track.tileOf(to);
  // The dots run between the rows, so that they hide no number.
  for (let dot = x; dot < PERCH.x - 70; dot += 26) way.disc(dot, y - height / 2, 6, PALETTE.goDark);
  stage.ask('tapFrog');
  stage.point(snake.frog);
  await stage.touch(snake.frog);
  way.box.destroy();
  snake.mark();
  await snake.leap(to);
}
