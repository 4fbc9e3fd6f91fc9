// The slip of a purchase: the price is a strip with a part for each piece, and the money lies below it as strips of its own.
// The part of the money that sticks out is the change.
import type * as Phaser from 'phaser';
import { NOTES, PALETTE } from '../../colours';
import type { Card } from '../../widgets/look/card';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { type Notes, priceOf, total } from './money';

const LEFT = 46;
const LENGTH = 430;
const PRICE = { y: 360, height: 48 };
const MONEY = { y: 401, height: 28 };
const BOX = { x: 572, y: 376 };
/** The largest size of a picture in a part. */
const PICTURE = 44;

/** The least width of a part with a picture and a price, and of one with a price alone. */
const [ROOMY, ENOUGH] = [90, 38];

interface Bought {
  picture: PictureName<'market'>;
  count: number;
  /** The price of one of them. */
  rate: number;
}

export class Slip {
  /** The box for the child's number. */
  readonly box: Card;
  readonly price: number;
  private readonly paper: Surface<'market'>;
  private readonly strips: Surface<'market'>;
  private readonly money: Surface<'market'>;

  constructor(
    private readonly stage: Stage<'market'>,
    /** The goods. There are none where the child only counts money. */
    private readonly bought: readonly Bought[] = [],
  ) {
    this.price = priceOf(bought);
    this.paper = stage.part();
    this.paper.rect(330, BOX.y, 600, 88, PALETTE.paper, 18).setStrokeStyle(3, PALETTE.line);
    this.strips = this.paper.part();
    this.money = this.paper.part();
    this.paper.text(508, BOX.y, '₹', 34);
    this.box = this.paper.card(BOX.x, BOX.y, '', { width: 92, height: 56, size: 34 });
    this.parts(LENGTH, false);
  }

  /** Shows the price of each part. */
  showPrices() {
    this.parts(LENGTH, true);
    sound('snap');
  }

  /** Lays the money below the price, note after note. The first `known` notes lie there already. */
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
      sound('coin');
      await stage.pause(240);
    }
  }

  /** Marks the money that is missing or too much. */
  rest(paid: number) {
    const { price } = this;
    const unit = LENGTH / Math.max(paid, price);
    const [from, to] = [paid, price].sort((one, other) => one - other).map(sum => LEFT + sum * unit);
    const row = paid > price ? PRICE : MONEY;
    const gap = this.money.rect((from + to) / 2, row.y, to - from - 4, 22, PALETTE.paper, 6);
    return gap.setStrokeStyle(3, PALETTE.sunDark);
  }

  /** Adds a box for the change. */
  change(paid: number): Card {
    return this.money.card(this.rest(paid).x, 434, '', { width: 92, height: 42, size: 30 });
  }

  putAway() {
    this.paper.box.destroy();
  }

  forget() {
    this.money.clear();
    this.parts(LENGTH, true);
  }

  /** Draws a part for each piece, as long as it is dear. When `told`, parts show their prices if there is room. */
  private parts(length: number, told: boolean) {
    this.strips.clear();
    let left = LEFT;
    for (const { picture, count, rate } of this.bought) {
      const width = (length * rate) / this.price;
      const shift = told && width > ROOMY ? 23 : 0;
      const isPriced = told && width > ENOUGH;
      for (let i = 0; i < count; i++, left += width) {
        this.segment(this.strips, left, width, PRICE, { fill: PALETTE.shelf, rim: PALETTE.bar }, '');
        const x = left + width / 2;
        if (shift || !isPriced) this.strips.picture(picture, x - shift, PRICE.y, Math.min(PICTURE, width - 4));
        if (isPriced) this.strips.text(x + shift, PRICE.y, rate, 30);
      }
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
    if (width > 12 * words.length + 4 && words) on.text(left + width / 2, y, words, 22);
    return strip;
  }
}
