// Handles that turn the arms of an angle, and the tick, which wakes with the first turn if not before.
import type * as Phaser from 'phaser';
import { type Angle, type Arm, armOf, moveArm } from '../../maths/angle';
import { direction, distance, ray } from '../../maths/plane';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { Tick } from '../../widgets/stage/tick';

/** Whatever turns round a corner like an arm. */
interface Turned {
  corner: Spot;
  /** How far from the corner the handles are. */
  grip: number;
  /** The arms that the child can turn; the last one is the one that leads to the answer. */
  arms: readonly Arm[];
  most: number;
  /** The tick takes the angle as it lies, before the first turn. */
  isReady?: boolean;
  get(): Angle;
  set(angle: Angle): void;
}

export class Handles {
  private readonly table: Surface<'angles'>;
  private readonly handles: ReadonlyMap<Thing, Arm>;
  private readonly tick: Tick;
  private readonly home: Angle;
  /** The hand shows the tick after the first turn, and never again. */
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

  /** How far the angle is open at the tick. `wanted` is one that would be right. */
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

  /** The arms lie as at first. */
  giveBack() {
    this.turned.set(this.home);
    this.tick.awake = !!this.turned.isReady;
    this.place();
  }

  /** Nothing turns any more. */
  putAway() {
    this.table.box.destroy();
  }

  private get leader() {
    return [...this.handles.keys()].at(-1)!;
  }

  /** Arms may lie on each other: then only the one that leads to the answer can be taken. */
  private get reachable() {
    const { leader, table } = this;
    table.box.bringToTop(leader);
    return [...this.handles.keys()].filter(
      handle => handle === leader || distance(handle, leader) > leader.width * leader.scaleX,
    );
  }

  /** An arm follows the finger round the corner. A handle that is put back takes its arm along. */
  private follow() {
    const { turned, handles } = this;
    const start = turned.get();
    const homes = new Map([...handles.keys()].map(handle => [handle, { x: handle.x, y: handle.y }]));
    return (handle: Thing, finger: Spot) => {
      // A whole turn ends where it began: that is no way back.
      const isBack = distance(homes.get(handle)!, finger) === 0 && start.turn % 360 > 0;
      const before = turned.get();
      const towards = direction(turned.corner, finger);
      turned.set(isBack ? start : moveArm(before, handles.get(handle)!, towards, turned.most));
      if (turned.get().turn !== before.turn) sound('key');
      this.place();
    };
  }

  /** Round the corner in pieces, so that the arm never takes the short way back. */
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
