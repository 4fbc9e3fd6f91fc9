// Counters for plus and minus one: pink is plus, green is minus, and each shows its sign. After a right answer they laugh.
import * as Phaser from 'phaser';
import { coloursOf, PALETTE } from '../../colours';
import { signed } from '../../maths/signed';
import { letters } from '../look/letters';
import { sound } from '../stage/sounds';
import type { Spot, Stage } from '../stage/stage';

export const PLUS_MINUS = [1, -1] as const;
type PlusMinus = (typeof PLUS_MINUS)[number];
export const plusOrMinus = (number: number): PlusMinus => (number < 0 ? -1 : 1);

/** The size of a counter as a fraction of its place. */
const FULL = 0.92;
const EYES = [-0.18, 0.18];

export class Counter extends Phaser.GameObjects.Container {
  sign: PlusMinus;
  private readonly face: Phaser.GameObjects.Arc;
  private readonly label: Phaser.GameObjects.Text;

  /** `pitch` is the size of its place. */
  constructor(stage: Stage, { x, y }: Spot, pitch: number, sign: PlusMinus) {
    super(stage.scene, x, y);
    const size = FULL * pitch;
    this.sign = sign;
    this.face = stage.scene.add.circle(0, 0, size / 2 - 3);
    this.label = letters(stage.scene, 0, 0, '', { size: size * 0.94, color: PALETTE.paper });
    this.add([this.face, this.label]).setSize(size, size);
    this.paint();
    stage.add(this);
  }

  turn() {
    this.sign = this.sign > 0 ? -1 : 1;
    this.paint();
  }

  /** Writes how many counters the child lays with this one. */
  tell(count: number) {
    const words = count > 1 ? signed(this.sign * count) : signed(this.sign)[0];
    this.label.setText(words).setScale(words.length > 1 ? 0.48 : 1);
  }

  /** Returns the scale at which the counter fits a place of this size. */
  scaleIn(pitch: number) {
    return (FULL * pitch) / this.width;
  }

  /** Gives it a laughing face, with the sign as the nose. */
  laugh() {
    const { scene, width: size, label } = this;
    label.setScale(0.5).setY(0.02 * size);
    const bows = EYES.map(x => scene.add.arc(x * size, -0.17 * size, 0.1 * size, 190, 350));
    const mouth = scene.add.arc(0, 0.1 * size, 0.22 * size, 25, 155);
    this.add([...bows, mouth].map(bow => bow.setClosePath(false).setStrokeStyle(0.06 * size, PALETTE.paper)));
  }

  private paint() {
    const { fill, rim } = coloursOf(this.sign);
    this.setName(this.sign > 0 ? 'plus' : 'minus');
    this.face.setFillStyle(fill).setStrokeStyle(Math.max(3, this.width * 0.06), rim);
    this.tell(1);
  }
}

/** Turns a counter over, so that its sign changes. */
export async function turnOver(stage: Stage, counter: Counter) {
  const { scaleY: size } = counter;
  await stage.tween(counter, { scaleX: 0 }, 180, 'Sine.easeIn');
  counter.turn();
  await stage.tween(counter, { scaleX: size }, 180, 'Sine.easeOut');
}

/** Turns all counters over, one after another. */
export async function turnAll(stage: Stage, counters: readonly Counter[]) {
  sound('spin');
  const step = Math.min(80, 1200 / counters.length);
  const turn = async (counter: Counter, i: number) => {
    await stage.pause(i * step);
    await turnOver(stage, counter);
  };
  await Promise.all(counters.map(turn));
}

/** Moves counters to other places, and changes their size to fit. */
export async function gather(
  stage: Stage,
  counters: readonly Counter[],
  pitch: number,
  place: (index: number) => Spot,
  ms = 700,
) {
  await Promise.all(counters.map((one, i) => stage.tween(one, { ...place(i), scale: one.scaleIn(pitch) }, ms)));
}
