// Clocks that are read beside the one that is set: with hands and their half of the day, or with digits.
import * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { Line } from '../../widgets/look/writing';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Clock } from './clock';
import { inDigits } from './colours';
import { badge, halfOf } from './halves';
import { digitsOf, later, type Time } from './time';

export type Kind = 'hands' | 'digits';

/** Set bit by bit, its time runs on. */
type Face = Thing & { time: Time };

class DigitalFace extends Phaser.GameObjects.Container {
  private readonly digits: readonly Phaser.GameObjects.Text[];
  private now = 0;

  constructor(stage: Stage, { x, y }: Spot, time: Time) {
    super(stage.scene, x, y);
    const { scene } = stage;
    const body = scene.add.rectangle(0, 0, 210, 118, PALETTE.paper).setRounded(24).setStrokeStyle(5, PALETTE.inkSoft);
    // Wide digits make room for all others.
    const line = new Line(scene, { x: 0, y: 0 }, [inDigits(stage, 0, 24, 66)]);
    this.digits = line.texts;
    this.add([body, line]).setSize(210, 118);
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
    const [left, , right] = this.digits;
    left.setText(hours);
    right.setText(minutes);
  }
}

class HandsFace extends Clock {
  /** Says AM or PM. */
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
    // A clock has its first time before its label, and may go while it runs.
    if (this.scene) this.half?.setText(halfOf(later(time, 0)));
  }
}

export const face = (stage: Stage, kind: Kind, spot: Spot, radius: number, time: Time): Face =>
  kind === 'digits' ? new DigitalFace(stage, spot, time) : new HandsFace(stage, spot, radius, time);

/** So many minutes pass on it, or come back. */
export const run = (stage: Stage, face: Face, minutes: number, ms = 1800) =>
  stage.tween(face, { time: face.time + minutes }, ms);

/** The time passes on it, and then it shows again what was given: the whole sum can be read. */
export async function runThrough(stage: Stage, face: Face, minutes: number) {
  await run(stage, face, minutes);
  await stage.pause(500);
  await run(stage, face, -minutes, 500);
}
