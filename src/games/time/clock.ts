// The clock: a short pink hand for the hours, a long blue one for the minutes. A child turns each by itself; when time
// passes, the hands go together.
import * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';
import { Card } from '../../widgets/look/card';
import { letters } from '../../widgets/look/letters';
import { sound } from '../../widgets/stage/sounds';
import type { Answer, Move, Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Tick } from '../../widgets/stage/tick';
import { HOURS, MINUTES } from './colours';
import type { Halves } from './halves';
import { HANDS, type Hands, handsAt, isAfterNoon, isRight, show, type Time, way } from './time';

/** Places on the face, as shares of its radius. */
const RING = { middle: 0.9, width: 0.18 };
const NUMBERS = 0.66;
const DAY_HOURS = 0.46;
const GRIPS: Hands = { hour: 0.44, minute: 0.9 };
/** The small clocks beside the one to be set. */
const SMALL = 130;

const onFace = (radius: number, degrees: number): Spot => {
  const turn = (degrees * Math.PI) / 180;
  return { x: radius * Math.sin(turn), y: -radius * Math.cos(turn) };
};

export class Clock extends Phaser.GameObjects.Container {
  /** The numbers of the hours from 1 to 12, or their empty places. */
  readonly places: readonly Thing[];
  private readonly turned: Hands = { hour: 0, minute: 0 };
  private readonly hands: Record<keyof Hands, Phaser.GameObjects.Rectangle>;
  private readonly grips: Record<keyof Hands, Phaser.GameObjects.Arc>;
  /** How far the long hand has gone since the full hour. */
  private readonly passed: Phaser.GameObjects.Arc;
  private readonly minutes: readonly Phaser.GameObjects.Text[];
  private readonly day: readonly Phaser.GameObjects.Text[];
  private now = 0;
  private isTouched = false;

  constructor(
    private readonly stage: Stage,
    { x, y }: Spot,
    readonly radius: number,
    time: Time | Hands,
    missing: readonly number[] = [],
  ) {
    super(stage.scene, x, y);
    this.setSize(2 * radius, 2 * radius);
    const { scene } = stage;
    this.passed = scene.add.arc(0, 0, radius * RING.middle, -90, 0).setClosePath(false);
    this.passed.setStrokeStyle(radius * RING.width, 0x8fc1ee);
    this.minutes = this.numbers(RING.middle, 0.11, MINUTES.ink, hour => (hour % 12) * 5);
    // The long hand ends among them.
    for (const minute of this.minutes) minute.setStroke(css(PALETTE.paper), 6).setVisible(false);
    this.day = this.numbers(DAY_HOURS, 0.11, PALETTE.inkSoft, () => '');
    // They stay readable when a hand lies below them.
    const hours = this.numbers(NUMBERS, 0.21, HOURS.ink, hour => hour).map(hour =>
      hour.setStroke(css(PALETTE.paper), 8),
    );
    this.places = hours.map((number, i) => (missing.includes(i + 1) ? this.open(number) : number));

    const thick = radius < SMALL ? 0.6 : 1;
    this.hands = { hour: this.hand('hour', 18 * thick, HOURS), minute: this.hand('minute', 10 * thick, MINUTES) };
    this.grips = { hour: this.grip('hour', HOURS), minute: this.grip('minute', MINUTES) };
    const paper = scene.add.circle(0, 0, radius * (RING.middle - RING.width / 2), PALETTE.paper);
    const pin = this.disc(13 * thick, PALETTE.sun, PALETTE.sunDark);
    this.add([
      this.disc(radius - 2, PALETTE.shelf, PALETTE.inkSoft),
      this.passed,
      paper,
      this.hands.minute,
      this.hands.hour,
      pin,
    ]);
    this.add([...this.minutes, ...this.day, ...this.places, this.grips.minute, this.grips.hour]);
    stage.add(this);
    if (typeof time === 'number') this.time = time;
    else this.turnTo(time);
  }

  private disc(radius: number, fill: number, rim: number) {
    return this.scene.add.circle(0, 0, radius, fill).setStrokeStyle(5, rim);
  }

  /** Something at each hour, from 1 to 12. */
  private numbers(share: number, size: number, color: number, text: (hour: number) => string | number) {
    return Array.from({ length: 12 }, (_, i) => {
      const { x, y } = onFace(this.radius * share, (i + 1) * 30);
      return letters(this.scene, x, y, text(i + 1), { size: this.radius * size, color });
    });
  }

  /** An open place instead of a number. */
  private open(number: Phaser.GameObjects.Text) {
    const { x, y, text } = number;
    number.destroy();
    const place = this.scene.add.circle(x, y, this.radius * 0.17, PALETTE.ground).setStrokeStyle(4, PALETTE.lockedDark);
    return place.setName(`place of ${text}`);
  }

  private hand(name: keyof Hands, width: number, { fill }: typeof HOURS) {
    const hand = this.scene.add.rectangle(0, 0, width, this.radius * GRIPS[name], fill);
    return hand.setRounded(width / 2).setOrigin(0.5, 1);
  }

  private grip(name: keyof Hands, { fill, rim }: typeof HOURS) {
    return this.disc(24, fill, rim).setVisible(false).setName(`${name} hand`);
  }

  /** Set bit by bit, the hands run on. */
  get time() {
    return this.now;
  }
  set time(time: Time) {
    this.now = time;
    this.turnTo(handsAt(time));
  }

  /** In degrees from the 12. */
  get hour() {
    return this.turned.hour;
  }
  set hour(hour: number) {
    this.turnTo({ hour });
  }
  get minute() {
    return this.turned.minute;
  }
  set minute(minute: number) {
    this.turnTo({ minute });
  }

  private turnTo(hands: Partial<Hands>) {
    // It may go while its hands still run.
    if (!this.scene) return;
    Object.assign(this.turned, hands);
    for (const name of HANDS) {
      const angle = this.turned[name];
      this.hands[name].setAngle(angle);
      const { x, y } = onFace(this.radius * GRIPS[name], angle);
      this.grips[name].setPosition(x, y);
    }
    const minutes = ((this.turned.minute % 360) + 360) % 360;
    this.passed.setEndAngle(minutes - 90).setVisible(minutes > 0);
  }

  /** Is heard as long as the question is there. */
  async ticks() {
    for (;;) {
      sound('tick');
      await this.stage.pause(1000);
    }
  }

  /** The ring tells the minutes, for whoever needs it. */
  explain() {
    for (const minute of this.minutes) minute.setVisible(true);
  }

  /** After noon the hours go on counting: 13 stands by the 1, and midnight is 0. */
  explainDay(time: Time) {
    for (const [i, hour] of this.day.entries()) hour.setText(String(((i + 1) % 12) + (isAfterNoon(time) ? 12 : 0)));
    this.explain();
  }

  /** The child turns the hands, and chooses the half of the day where that is asked too. */
  async set(time: Time, tick: Tick, half?: Halves): Promise<Answer> {
    const grips = HANDS.map(name => this.grips[name]);
    for (const grip of grips) grip.setVisible(true);
    if (!this.isTouched) this.stage.point(this.grips.hour as Thing, 'hand');
    await this.stage.untilTick(tick, {
      choice: () => ({
        tap: half?.open,
        drag: grips,
        follow: (grip, finger) => this.follow(grip, finger),
        stays: true,
        isReady: this.isTouched && (!half || half.isChosen),
      }),
      use({ thing }) {
        sound('snap');
        if (thing instanceof Card) half?.choose(thing);
      },
      next: () => this.nextTurn(time) ?? half?.next(),
    });
    for (const grip of grips) grip.setVisible(false);
    const isShown = show(this.turned, time);
    const wrong = [...(isShown ? [] : [this]), ...(half?.wrong ?? [])];
    return { right: !wrong.length, things: wrong };
  }

  /** The hands go to where they stand at this time, on the shorter way. */
  async settle(time: Time | Hands) {
    const goal = typeof time === 'number' ? handsAt(time) : time;
    const [hour, minute] = HANDS.map(name => this.turned[name] + way(this.turned[name], goal[name]));
    this.isTouched = false;
    await this.stage.tween(this, { hour, minute }, 400);
  }

  private follow(grip: Thing, { x, y }: Spot) {
    const name = grip === this.grips.hour ? 'hour' : 'minute';
    // A finger is no more exact than this.
    const angle = Math.round((Math.atan2(x, -y) * 1800) / Math.PI) / 10;
    this.turnTo({ [name]: (angle + 360) % 360 });
    this.isTouched = true;
  }

  /** Turns a hand that is wrong, the short one first. */
  private nextTurn(time: Time): Move | undefined {
    const name = HANDS.find(hand => !isRight(hand, this.turned, time));
    if (!name) return undefined;
    const from = this.turned[name];
    const turn = way(from, handsAt(time)[name]);
    const steps = Math.ceil(Math.abs(turn) / 40);
    const path = Array.from({ length: steps }, (_, i) => {
      const { x, y } = onFace(this.radius * GRIPS[name], from + (turn * (i + 1)) / steps);
      return { x: this.x + x, y: this.y + y };
    });
    return { thing: this.grips[name], to: path };
  }
}
