// One column of the coin machine: ten sockets in two rows of five, so that the coins in them are counted at a glance.
import { PALETTE } from '../../colours';
import { TEN } from '../../maths/columns';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

/** The kinds of coins, smallest value first. `pale` and `dark` are the colours of a column's ground and rim. */
export const KINDS = [
  { coin: 'coin-hundredth', pale: 0xffeedd, dark: 0xd3741d },
  { coin: 'coin-tenth', pale: PALETTE.plusPale, dark: PALETTE.plusDark },
  { coin: 'coin-1', pale: PALETTE.sunPale, dark: PALETTE.sunDark },
  { coin: 'coin-10', pale: 0xdcebfa, dark: PALETTE.bar },
  { coin: 'coin-100', pale: PALETTE.goPale, dark: PALETTE.goDark },
] as const;
export type Kind = (typeof KINDS)[number];
/** The index of the ones. The kinds before it are parts of a whole. */
const ONES = 2;
/** Returns the kinds for so many columns, smallest value first. Decimals have two places behind the point. */
export const kindsOf = (columns: number, isDecimal = false) => KINDS.slice(isDecimal ? 0 : ONES).slice(0, columns);

/** The grid of sockets in a column: `wide` by `high` of them. */
export interface Sockets {
  wide: number;
  high: number;
  /** The distances from socket to socket, in pixels. */
  across: number;
  up: number;
}
/** A grid of sockets round its middle. */
interface Frame extends Sockets, Spot {}
/** The height of a coin in sockets. Each lies a little over the one below it, so that its number is larger. */
export const LAP = 1.14;
/** The space round the sockets of a column, in pixels. */
export const RIM = 8;
const GOLD = PALETTE.sun;

export const widthOf = ({ wide, across }: Sockets) => wide * across + 2 * RIM;
export const heightOf = ({ high, up }: Sockets) => high * up + 2 * RIM;

export class Column {
  readonly well: ReturnType<Stage['rect']>;
  readonly coins: Thing[] = [];
  private landing: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly stage: Stage,
    readonly kind: Kind,
    readonly frame: Frame,
    count = 0,
  ) {
    const { x, y } = frame;
    this.well = stage
      .rect(x, y, widthOf(frame), heightOf(frame), kind.pale, this.size * 0.7 + RIM)
      .setName(`${kind.coin} column`);
    for (let i = 0; i < count; i++) this.coins.push(this.coin(this.spot(i)));
  }

  get size() {
    return Math.min(this.frame.across, this.frame.up * LAP) - 2;
  }

  /**
   * Returns the middle of a socket. Fives fill up one after another: from below, or from the left in a column that lies on its
   * side.
   */
  spot(index: number): Spot {
    const { x, y, wide, high, across, up } = this.frame;
    const isLying = wide > high;
    const five = isLying ? wide : high;
    const [along, row] = [index % five, Math.floor(index / five)];
    const [column, floor] = isLying ? [along, row] : [row, along];
    return { x: x + (column - (wide - 1) / 2) * across, y: y - (floor - (high - 1) / 2) * up };
  }

  coin({ x, y }: Spot) {
    return this.stage.picture(this.kind.coin, x, y, this.size);
  }

  /** Lets one more coin fall from a spot into the column. A coin out of a hopper is smaller at first. */
  async drop(from: Spot, size = this.size) {
    const to = this.spot(this.coins.length);
    const coin = this.coin(from);
    const { scale } = coin;
    coin.setScale((scale * size) / this.size);
    this.coins.push(coin);
    sound('coin');
    const { stage } = this;
    this.landing = Promise.all([
      stage.tween(coin, { x: to.x, scale }, 250),
      stage.tween(coin, { y: to.y }, 420, 'Bounce.easeOut'),
    ]);
    await this.landing;
    // If coins were taken out meanwhile, the new one belongs in another socket.
    const place = this.coins.indexOf(coin);
    if (place >= 0) coin.setPosition(this.spot(place).x, this.spot(place).y);
  }

  /** Waits until the last coin lies still. */
  async landed() {
    await this.landing;
  }

  /** Takes a coin out and closes the gap. */
  remove(coin: Thing) {
    this.coins.splice(this.coins.indexOf(coin), 1);
    for (const [i, other] of this.coins.entries()) void this.stage.glide(other, this.spot(i), 150);
  }

  /** Takes a coin to a mouth that bites it into ten coins of the next lower value. */
  async change(coin: Thing, lower: Column, mouth: Spot) {
    this.remove(coin);
    coin.parentContainer.bringToTop(coin);
    await this.stage.tween(coin, { ...mouth, scale: coin.scale * 1.4 }, 450);
    sound('crack');
    coin.destroy();
    for (let i = 0; i < TEN; i++) {
      void lower.drop(mouth, lower.size * 0.4);
      await this.stage.pause(80);
    }
    await lower.landed();
  }

  /** Puts ten coins into a golden frame that is moved as one thing. */
  bundle(): Thing {
    const { scene } = this.stage;
    const { x, y } = this.frame;
    const [width, height] = [widthOf(this.frame), heightOf(this.frame)];
    const frame = scene.add
      .rectangle(0, 0, width - 6, height - 6, this.kind.pale)
      .setRounded(14)
      .setStrokeStyle(6, GOLD);
    const bundle = this.stage.add(scene.add.container(x, y, frame).setSize(width, height));
    bundle.setName(`ten ${this.kind.coin}`);
    for (const coin of this.coins.splice(0, TEN)) bundle.add(coin.setPosition(coin.x - x, coin.y - y));
    return bundle;
  }

  /** Marks the column that the child has to use next. */
  light(on: boolean) {
    if (on) this.well.setStrokeStyle(6, GOLD);
    else this.well.setStrokeStyle();
  }
}
