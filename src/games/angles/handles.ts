// Handles with which the child turns the arms of an angle, and the tick that takes the angle.
import type * as Phaser from 'phaser';
import { type Angle, type Arm, armOf, moveArm } from '../../maths/angle';
import { direction, distance, ray } from '../../maths/plane';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { homesOf } from '../../widgets/stage/thing';
import { Tick } from '../../widgets/stage/tick';

/** What the handles turn: an angle, or anything else that opens round a corner. */
interface Turned {
  corner: Spot;
  /** The distance from the corner to the handles, in pixels. */
  grip: number;
  /** The arms that the child can turn. The last one leads to the answer. */
  arms: readonly Arm[];
  /** The widest angle, in degrees. */
  most: number;
  /** The tick is awake from the start. By default it wakes with the first turn. */
  isReady?: boolean;
  get(): Angle;
  set(angle: Angle): void;
}

export class Handles {
  private readonly table: Surface<'angles'>;
  private readonly handles: ReadonlyMap<Thing, Arm>;
  private readonly tick: Tick;
  private readonly home: Angle;
  /** The hand points at the tick after the first turn, and never again. */
  private isTickNew = true;

  constructor(
    private readonly stage: Stage<'angles'>,
    private readonly turned: Turned,
  ) {
    this.table = stage.part();
    const pictures = turned.arms.map(arm => this.table.picture('handle', 0, 0).setName(`${arm} arm`));
    this.handles = new Map(pictures.map((picture, i) => [picture, turned.arms[i]]));
    this.tick = new Tick(this.table);
    this.tick.awake = !!turned.isReady;
    this.home = turned.get();
    this.place();
  }

  /** Waits for the tick and returns how far the angle is open, in degrees. `wanted` is a right answer. */
  async ticked(wanted: number): Promise<number> {
    const { stage, turned, tick } = this;
    await stage.untilTick(tick, {
      choice: () => ({ drag: this.reachable, follow: this.follow(), stays: true, isReady: tick.awake }),
      use: () => {
        tick.awake = true;
        if (this.isTickNew) stage.point(tick, 'tick');
        this.isTickNew = false;
      },
      next: () =>
        turned.get().turn === wanted && tick.awake ? undefined : { thing: this.leader, to: this.wayTo(wanted) },
    });
    return turned.get().turn;
  }

  /** Turns the arms back to where they were at first. */
  giveBack() {
    this.turned.set(this.home);
    this.tick.awake = !!this.turned.isReady;
    this.place();
  }

  /** Removes the handles and the tick. */
  putAway() {
    this.table.box.destroy();
  }

  private get leader() {
    return [...this.handles.keys()].at(-1)!;
  }

  /** The handles that can be taken. Where two cover each other, that is only the one that leads to the answer. */
  private get reachable() {
    const { leader, table } = this;
    table.box.bringToTop(leader);
    return [...this.handles.keys()].filter(
      handle => handle === leader || distance(handle, leader) > leader.width * leader.scaleX,
    );
  }

  /** Lets an arm follow the finger round the corner. A handle that is put back takes its arm along. */
  private follow() {
    const { turned, handles } = this;
    const start = turned.get();
    const homes = homesOf([...handles.keys()]);
    return (handle: Thing, finger: Spot) => {
      // After a full turn the handle is where it began, but has not been put back.
      const isBack = distance(homes.get(handle)!, finger) === 0 && start.turn % 360 > 0;
      const before = turned.get();
      const towards = direction(turned.corner, finger);
      turned.set(isBack ? start : moveArm(before, handles.get(handle)!, towards, turned.most));
      if (turned.get().turn !== before.turn) sound('key');
      this.place();
    };
  }

  /** Returns the way to the wanted angle in several pieces, so that the arm never takes the short way back. */
  private wayTo(wanted: number): Spot[] {
    const { corner, grip, get } = this.turned;
    const { turn } = get();
    const pieces = Math.max(1, Math.ceil(Math.abs(wanted - turn) / 60));
    return Array.from({ length: pieces }, (_, i) => {
      const angle = { ...get(), turn: turn + ((wanted - turn) * (i + 1)) / pieces };
      return ray(corner, armOf(angle, this.handles.get(this.leader)!), grip);
    });
  }

  private place() {
    const { corner, grip, get } = this.turned;
    for (const [handle, arm] of this.handles) {
      const way = armOf(get(), arm);
      const { x, y } = ray(corner, way, grip);
      (handle as Phaser.GameObjects.Image).setPosition(x, y).setAngle(90 - way);
    }
  }
}
