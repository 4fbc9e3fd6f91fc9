// The slip of a purchase: the price as a strip in equal parts, and below it the money as strips of its own. As long as each
// other: paid. What sticks out comes back.
import type * as Phaser from 'phaser';
import type { Card } from '../../widgets/card';
import { play } from '../../widgets/sounds';
import type { PictureName, Stage } from '../../widgets/stage';
import type { Surface } from '../../widgets/surface';
import { type Notes, total } from './money';
import { NOTES } from './notes';

const LEFT = 46;
const LENGTH = 430;
const PRICE = { y: 356, height: 40 };
const MONEY = { y: 392, height: 26 };
const BOX = { x: 572, y: 372 };

export class Slip {
  /** Where the child types. */
  readonly box: Card;
  private readonly paper: Surface<'market'>;
  private readonly strips: Surface<'market'>;
  private readonly money: Surface<'market'>;

  constructor(
    private readonly stage: Stage<'market'>,
    /** What is bought, once for each piece; without it there is only money to count. */
    private readonly bought: { picture: PictureName<'market'>; count: number; rate: number } = {
      picture: 'card',
      count: 0,
      rate: 0,
    },
  ) {
    this.paper = stage.part();
    this.paper.rect(330, 372, 600, 78, 0xffffff, 18).setStrokeStyle(3, 0xc9dcef);
    this.strips = this.paper.part();
    this.money = this.paper.part();
    this.paper.text(508, BOX.y, '₹', 34);
    this.box = this.paper.card(BOX.x, BOX.y, '', { width: 92, height: 56, size: 34 });
    this.parts(LENGTH, false);
  }

  get price() {
    return this.bought.count * this.bought.rate;
  }

  /** Each part shows what it costs. */
  tell() {
    this.parts(LENGTH, true);
    play('snap');
  }

  /** The money lies down below the price, note after note; the first ones may lie there already. */
  async measure(notes: Notes, known = 0) {
    const { stage, price } = this;
    this.money.clear();
    const unit = LENGTH / Math.max(total(notes), price);
    this.parts(unit * price, true);
    let left = LEFT;
    for (const [i, value] of notes.entries()) {
      const width = value * unit;
      this.segment(this.money, left, width, MONEY, NOTES[value], String(value));
      left += width;
      if (i < known) continue;
      play('coin');
      await stage.pause(240);
    }
  }

  /** What is missing or too much stands out. */
  rest(paid: number) {
    const { price } = this;
    const unit = LENGTH / Math.max(paid, price);
    const [from, to] = [paid, price].sort((one, other) => one - other).map(sum => LEFT + sum * unit);
    const row = paid > price ? PRICE : MONEY;
    const gap = this.money.rect((from + to) / 2, row.y, to - from - 4, 22, 0xffffff, 6);
    return gap.setStrokeStyle(3, 0xe39a12);
  }

  /** Below what sticks out the child writes how much that is. */
  change(paid: number): Card {
    return this.money.card(this.rest(paid).x, 430, '', { width: 92, height: 50, size: 32 });
  }

  putAway() {
    this.paper.box.destroy();
  }

  forget() {
    this.money.clear();
    this.parts(LENGTH, true);
  }

  private parts(length: number, told: boolean) {
    const { picture, count, rate } = this.bought;
    this.strips.clear();
    const width = length / count;
    for (let i = 0; i < count; i++) {
      const left = LEFT + i * width;
      this.segment(this.strips, left, width, PRICE, { fill: 0xd6e4f2, rim: 0x2f6fb0 }, '');
      const x = left + width / 2;
      const wide = told && width > 84;
      this.strips.picture(picture, wide ? x - 22 : x, PRICE.y, Math.min(36, width - 4));
      if (wide) this.strips.text(x + 20, PRICE.y, rate, 26);
    }
  }

  private segment(
    on: Surface<'market'>,
    left: number,
    width: number,
    { y, height }: { y: number; height: number },
    { fill, rim }: { fill: number; rim: number },
    words: string,
  ): Phaser.GameObjects.Rectangle {
    const strip = on.rect(left + width / 2, y, Math.max(2, width - 2), height, fill, Math.min(6, width / 3));
    strip.setStrokeStyle(2, rim);
    if (width > 12 * words.length + 4 && words) on.text(left + width / 2, y, words, 20);
    return strip;
  }
}
