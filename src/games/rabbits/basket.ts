// Carrots that the child can carry to a rabbit and back while the number pad waits. They help it to count; the number is the
// answer.
import type * as Phaser from 'phaser';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

export type Carrot = Phaser.GameObjects.Image;

interface Way {
  /** The carrots that can be carried. */
  carrots: readonly Carrot[];
  /** The places where they grow, and where the rabbit wants them. */
  home: Thing;
  goal: Thing;
  /** The places at the goal, one after another. */
  places: readonly Spot[];
  /** The number of carrots that the rabbit wants; by default one for each place. */
  wants?: number;
  /** The height of a carrot at the goal, in pixels. */
  size: number;
  /** Called when the rabbit has all that it wants. */
  full?(): void;
}

/** The milliseconds that a carrot takes to its place, and when many go there one after another. */
const MOVE = 120;
const QUICK = 60;

export class Basket {
  /** The carrots that the rabbit has, in the order of the places. */
  readonly given: Carrot[] = [];
  /** The carrots that can still be carried. */
  private readonly loose: Carrot[];
  private standing: readonly Carrot[];
  private readonly start: ReadonlyMap<Carrot, Spot & { scale: number }>;

  /** The pointing hand gives the rabbit what it wants before it writes the answer. */
  constructor(
    private readonly stage: Stage,
    private readonly way: Way,
  ) {
    const { carrots, home, goal } = way;
    this.loose = [...carrots];
    this.standing = carrots;
    this.start = new Map(carrots.map(carrot => [carrot, { x: carrot.x, y: carrot.y, scale: carrot.scaleX }]));
    const { given, loose } = this;
    stage.meanwhile(
      { tap: loose, drag: loose, to: [home, goal] },
      ({ thing, to = given.includes(thing) ? home : goal }) => (to === goal ? this.give(thing) : this.takeBack(thing)),
      () => {
        if (!loose.length) return undefined;
        if (given.length > this.wants) return given.at(-1);
        return given.length < this.wants && this.left.length ? { thing: this.left[0], to: goal } : undefined;
      },
    );
    stage.point(carrots[0]);
  }

  /** The carrots that are still in the bed. */
  get left(): Carrot[] {
    return this.standing.filter(carrot => !this.given.includes(carrot));
  }

  private get wants() {
    return this.way.wants ?? this.way.places.length;
  }

  /** Quickly gives what the rabbit still wants, and takes back what is too much, so that the child can count. */
  async fill() {
    if (!this.loose.length) return;
    for (const carrot of this.given.slice(this.wants)) await this.takeBack(carrot);
    const missing = this.wants - this.given.length;
    for (const carrot of this.left.slice(0, missing)) await this.give(carrot, QUICK);
  }

  /** Ends the carrying. The carrots stay where they are. */
  close() {
    this.loose.length = 0;
  }

  private async give(carrot: Carrot, ms = MOVE) {
    const { given, way, stage } = this;
    if (!given.includes(carrot) && given.length < way.places.length) given.push(carrot);
    if (!given.includes(carrot)) return this.takeBack(carrot);
    sound('pop');
    await stage.tween(carrot, { ...way.places[given.indexOf(carrot)], scale: way.size / carrot.height }, ms);
    if (given.length === way.places.length) way.full?.();
  }

  /** Takes a carrot back, and closes the gap between the others. */
  private async takeBack(carrot: Carrot) {
    const { given, way, stage, start } = this;
    if (given.includes(carrot)) given.splice(given.indexOf(carrot), 1);
    sound('snap');
    await Promise.all([
      stage.tween(carrot, { ...start.get(carrot)! }, MOVE),
      ...given.map((other, i) => stage.glide(other, way.places[i], MOVE)),
    ]);
  }

  /** Takes away the carrots that the rabbit has, so that they can no longer be carried, and returns them. */
  takeMeal(): Carrot[] {
    const meal = this.given.splice(0);
    this.standing = this.standing.filter(carrot => !meal.includes(carrot));
    for (const carrot of meal) this.loose.splice(this.loose.indexOf(carrot), 1);
    return meal;
  }
}
