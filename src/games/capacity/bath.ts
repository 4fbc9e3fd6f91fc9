// The duckling sits in an empty tub. What the child has measured is poured in, and it splashes.
import { PALETTE } from '../../widgets/colours';
import { Host } from '../../widgets/host';
import { play } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';
import type { Surface } from '../../widgets/surface';
import { TABLE } from './pour';
import type { Vessel } from './vessel';
import { heightOf, widthOf } from './water';

const X = 870;
/** The duckling looks over the rim. */
const SEAT = -44;
const WIDE = 164;
/** A vessel that is poured out is no wider. */
const WIDEST = 120;
/** Under the task. */
const HIGH = 152;
/** Full, it comes nearer. */
const NEAR = { x: 620, scale: 1.75 };

export class Bath {
  private readonly place: Surface<'capacity'>;
  private readonly foam: Thing;
  private readonly full: number;

  constructor(private readonly stage: Stage<'capacity'>) {
    this.place = stage.part(X, TABLE);
    this.place.add(new Host(stage, 'duck', 0, SEAT));
    this.foam = this.place.picture('foam', 0, -70, WIDE);
    this.full = this.foam.scale;
    this.foam.setScale(0);
    this.place.picture('tub', 0, -36, WIDE);
  }

  /** The water goes over into the tub. */
  async fill(vessel: Vessel) {
    const { stage, place, foam } = this;
    const [high, wide] = [heightOf(vessel.shape), widthOf(vessel.shape)];
    const scale = Math.min(1, WIDEST / wide);
    const { x, y } = vessel;
    // As the right answer it has begun to grow.
    stage.scene.tweens.killTweensOf(vessel);
    stage.box.bringToTop(vessel);
    vessel.wipe();
    const over = { x: X - 40 - (scale * high) / 2, y: HIGH + (scale * wide) / 2, angle: 100, scale };
    await stage.tween(vessel, over, 300);
    const lip = over.y + (scale * wide) / 2 - 8;
    const stream = stage.rect(X - 34, lip, 20, TABLE - 50 - lip, PALETTE.water, 8).setOrigin(0.5, 0);
    stage.box.moveBelow(stream as Thing, place.box as Thing);
    play('splash');
    void stage.tween(foam, { scale: this.full }, 450, 'Back.easeOut');
    await stage.tween(vessel, { water: 0 }, 450, 'Linear');
    stream.destroy();
    void stage.tween(vessel, { x, y, angle: 0, scale: 1 }, 300);
    stage.box.bringToTop(place.box);
    await stage.tween(place.box, NEAR, 400, 'Back.easeOut');
  }
}
