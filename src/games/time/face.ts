// The clocks that a child reads beside the one that it sets: with hands and AM or PM, or with digits.
import * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { Line } from '../../widgets/look/writing';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Clock } from './clock';
import { inDigits } from './colours';
import { badge, halfOf } from './halves';
import { digitsOf, later, type Time } from './time';

/** How a clock shows the time. */
export type ClockKind = 'hands' | 'digits';

/** A clock whose time can be tweened. */
type Face = Thing & { time: Time };

class DigitalFace extends Phaser.GameObjects.Container {
  private readonly line: Line;
  private now = 0;

  constructor(stage: Stage, { x, y }: Spot, time: Time) {
    super(stage.scene, x, y);
    const { scene } = stage;
    const body = scene.add.rectangle(0, 0, 210, 118, PALETTE.paper).setRounded(24).setStrokeStyle(5, PALETTE.inkSoft);
    // The line is laid out for wide digits, so that all others fit.
    this.line = new Line(scene, { x: 0, y: 0 }, [inDigits(stage, 0, 24, 66)]);
    // Narrow digits stay beside the colon.
    const [hours, , minutes] = this.line.texts;
    hours.setOrigin(1, 0.5).setX(hours.x + hours.width / 2);
    minutes.setOrigin(0, 0.5).setX(minutes.x - minutes.width / 2);
    this.add([body, this.line]).setSize(210, 118);
    this.time = time;
    stage.add(this);
  }

  get time() {
    return this.now;
  }
  set time(time: Time) {
    this.now = time;
    if (!this.scene) return;
    const [hours, minutes] = digitsOf(later(Math.round(time), 0));
    const [left, , right] = this.line.texts;
    left.setText(hours);
    right.setText(minutes);
    // The colon keeps its place while the time runs. Then the whole time is in the middle again.
    if (Number.isInteger(time)) this.line.x = (left.width - right.width) / 2;
  }
}

class HandsFace extends Clock {
  /** The label with AM or PM. */
  private readonly half: Phaser.GameObjects.Text;

  constructor(stage: Stage, spot: Spot, radius: number, time: Time) {
    super(stage, spot, radius, time);
    const { box, words } = badge(stage, { x: 0, y: radius }, time, 26);
    this.add(box);
    this.half = words;
  }

  override get time() {
    return super.time;
  }
  override set time(time: Time) {
    super.time = time;
    // The first time is set before there is a label, and a tween can go on after the clock has been removed.
    if (this.scene) this.half?.setText(halfOf(later(time, 0)));
  }
}

export const face = (stage: Stage, kind: ClockKind, spot: Spot, radius: number, time: Time): Face =>
  kind === 'digits' ? new DigitalFace(stage, spot, time) : new HandsFace(stage, spot, radius, time);

/** Lets minutes pass on a clock, or run back. */
export const run = (stage: Stage, face: Face, minutes: number, ms = 1800) =>
  stage.tween(face, { time: face.time + minutes }, ms);

/** Lets minutes pass on a clock, then shows the first time again, so that the child can read the whole sum. */
export async function runThrough(stage: Stage, face: Face, minutes: number) {
  await run(stage, face, minutes);
  await stage.pause(500);
  await run(stage, face, -minutes, 500);
}
