// A digit on a wheel. The finger turns it up or down, and a tap turns it by one.
import type { letters } from '../../widgets/look/letters';
import { sound } from '../../widgets/stage/sounds';
import type { Move, Spot, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

/** The way of the finger for one digit, in pixels. */
const STEP = 36;
const DIGITS = 10;
/** A finger above this height turns the wheel down, since it has more room there. */
const MIDDLE = 290;

const round = (turn: number) => ((Math.round(turn) % DIGITS) + DIGITS) % DIGITS;

export class Wheel {
  /** The thing that the finger touches. It moves with the finger, and back when the wheel settles. */
  readonly touched: Thing;
  private readonly faces: ReturnType<typeof letters>[];
  /** The turn of the wheel, in digits. */
  private turned = 0;
  /** The turn at the first touch. */
  private held = 0;

  constructor(
    on: Surface,
    private readonly middle: Spot,
    private readonly size: number,
    name: string,
    /** False for the wheels of zeros, which are pale. */
    private readonly leads: boolean,
  ) {
    const { x, y } = middle;
    this.faces = [-1, 0, 1].map(() => on.text(x, y, '', size * 0.62));
    this.touched = on.zone(x, y, size, size).setName(name);
    this.draw();
  }

  get digit() {
    return round(this.turned);
  }
  set digit(digit: number) {
    this.turned = digit;
    this.settle();
  }

  tap() {
    sound('key');
    this.digit = this.digit + 1;
  }

  /** Turns with the finger. Its place counts on the wheel's own surface. */
  follow({ y }: Spot) {
    const before = this.digit;
    this.turned = this.held + (this.middle.y - y) / STEP;
    this.touched.y = y;
    if (this.digit !== before) sound('key');
    this.draw();
  }

  settle() {
    this.turned = this.held = this.digit;
    this.touched.y = this.middle.y;
    this.draw();
  }

  /** Returns the drag that leads to a digit, up or down where there is room. */
  to(digit: number): Move {
    const { x, y } = this.touched.getBounds();
    const middle = { x: x + this.size / 2, y: y + this.size / 2 };
    const isDown = middle.y < MIDDLE;
    const steps = round(isDown ? this.digit - digit : digit - this.digit);
    return { thing: this.touched, to: { x: middle.x, y: middle.y + (isDown ? steps : -steps) * STEP } };
  }

  /** Draws the digit in front, and a part of its neighbours. */
  private draw() {
    const front = Math.round(this.turned);
    for (const [i, face] of this.faces.entries()) {
      const place = front + i - 1;
      const away = place - this.turned;
      const far = Math.abs(away);
      const digit = round(place);
      const ink = this.leads || digit ? 1 : 0.55;
      face
        .setText(String(digit))
        .setPosition(this.middle.x, this.middle.y + away * this.size * 0.4)
        .setScale(1 - 0.45 * far, Math.max(0.1, 1 - 0.62 * far))
        .setAlpha(Math.max(0, ink - 0.72 * far));
    }
  }
}
