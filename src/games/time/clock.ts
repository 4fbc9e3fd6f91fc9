// A clock with a short pink hand for the hours and a long blue one for the minutes. The child turns each hand by itself. When
// time passes, the hands turn together.
import * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';
import { Card } from '../../widgets/look/card';
import { letters } from '../../widgets/look/letters';
import { sound } from '../../widgets/stage/sounds';
import type { Answer, Move, Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Tick } from '../../widgets/stage/tick';
import { HOURS, MINUTES } from './colours';
import type { Halves } from './halves';
import { HANDS, type Hands, handsAt, isAfterNoon, isRight, shorterTurn, showsTime, type Time } from './time';

/** Distances from the middle of the face, as fractions of its radius. */
const RING = { middle: 0.9, width: 0.18 };
const NUMBERS = 0.66;
const DAY_HOURS = 0.46;
const GRIPS: Hands = { hour: 0.39, minute: 0.9 };
/** The radius in pixels below which a clock has thin hands: the clocks beside the one to be set. */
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
  /** The arc from the full hour to the long hand. */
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
    // The tip of the long hand reaches these numbers, so they have an outline.
    for (const minute of this.minutes) minute.setStroke(css(PALETTE.paper), 6).setVisible(false);
    this.day = this.numbers(DAY_HOURS, 0.11, PALETTE.inkSoft, () => '');
    // The outline keeps the numbers readable above a hand.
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

  /** Writes a text at each hour, from 1 to 12. */
  private numbers(share: number, size: number, color: number, text: (hour: number) => string | number) {
    return Array.from({ length: 12 }, (_, i) => {
      const { x, y } = onFace(this.radius * share, (i + 1) * 30);
      return letters(this.scene, x, y, text(i + 1), { size: this.radius * size, color });
    });
  }

  /** Replaces a number by an open place. */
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

  /** The time in minutes since midnight. A tween of it lets the hands run. */
  get time() {
    return this.now;
  }
  set time(time: Time) {
    this.now = time;
    this.turnTo(handsAt(time));
  }

  /** The angle of the short hand, in degrees from the 12. */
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
    // A tween can go on after the clock has been removed.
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

  /** Ticks every second until the question ends. */
  async ticks() {
    for (;;) {
      sound('tick');
      await this.stage.pause(1000);
    }
  }

  /** Shows the minutes on the ring. */
  explain() {
    for (const minute of this.minutes) minute.setVisible(true);
  }

  /** Shows the minutes and the hours of the whole day. After noon 13 stands by the 1; midnight is 0. */
  explainDay(time: Time) {
    for (const [i, hour] of this.day.entries()) hour.setText(String(((i + 1) % 12) + (isAfterNoon(time) ? 12 : 0)));
    this.explain();
  }

  /** Lets the child turn the hands until the tick, and choose AM or PM if `half` is given. */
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
    const isShown = showsTime(this.turned, time);
    const wrong = [...(isShown ? [] : [this]), ...(half?.wrong ?? [])];
    return { right: !wrong.length, things: wrong };
  }

  /** Turns the hands to a time, each on the shorter way. */
  async settle(time: Time | Hands) {
    const goal = typeof time === 'number' ? handsAt(time) : time;
    const [hour, minute] = HANDS.map(name => this.turned[name] + shorterTurn(this.turned[name], goal[name]));
    this.isTouched = false;
    await this.stage.tween(this, { hour, minute }, 400);
  }

  private follow(grip: Thing, { x, y }: Spot) {
    const name = grip === this.grips.hour ? 'hour' : 'minute';
    // Tenths of a degree are exact enough for a finger.
    const angle = Math.round((Math.atan2(x, -y) * 1800) / Math.PI) / 10;
    this.turnTo({ [name]: (angle + 360) % 360 });
    this.isTouched = true;
  }

  /** Returns the move that corrects a wrong hand, the short one first. */
  private nextTurn(time: Time): Move | undefined {
    const name = HANDS.find(hand => !isRight(hand, this.turned, time));
    if (!name) return undefined;
    const from = this.turned[name];
    const turn = shorterTurn(from, handsAt(time)[name]);
    const steps = Math.ceil(Math.abs(turn) / 40);
    const path = Array.from({ length: steps }, (_, i) => {
      const { x, y } = onFace(this.radius * GRIPS[name], from + (turn * (i + 1)) / steps);
      return { x: this.x + x, y: this.y + y };
    });
    return { thing: this.grips[name], to: path };
  }
}
