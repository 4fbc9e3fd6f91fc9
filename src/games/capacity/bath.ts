// A basin that is filled with the measured water at the end. A duckling sits in an empty tub; in the laboratory and the kitchen
// it is a volcano with baking soda, in the orchard a dry plant.
import type * as Phaser from 'phaser';
import { Friend } from '../../widgets/friends/friend';
import { footing } from '../../widgets/stage/footing';
import { popUp } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { TABLE } from './pour';
import type { Vessel } from './vessel';
import { heightOf, widthOf } from './water';

/** The place of the basin while it waits beside the vessels, and when it comes nearer to be filled. */
const WAITS = { x: 818, scale: 1.3 };
const NEAR = { x: 640, scale: 1.75 };
/** The y of the duckling, which looks over the rim. */
const SEAT = -44;
const WIDE = 164;
/** The place of the lip of the vessel that leans over the basin. */
const LIP = { x: 496, y: 236 };
/** The angle of a leaning vessel in degrees, and its largest size in pixels. Water leaves a wide one sooner. */
const LEANS = { high: 68, wide: 50 };
const LARGEST = { high: 165, wide: 205 };
/** The gush of water from the vessel's lip, in the units of the basin. */
const GUSH = { x: (LIP.x - NEAR.x) / NEAR.scale + 1, y: (LIP.y - TABLE) / NEAR.scale - 3, size: 80 };
const CRATER = { x: -44, y: -70 };

type BasinPart = Surface<'capacity'>;
const gush = (place: BasinPart) => place.picture('gush', GUSH.x, GUSH.y, GUSH.size).setOrigin(0);

/** Lays a basin with its friend. Returns the pictures that appear when it is filled. */
const tub = (stage: Stage, place: BasinPart) => {
  footing(place, { x: 0, y: 0 }, 1.05 * WIDE);
  const duck = place.add(new Friend(stage, 'duck', { x: 0, y: SEAT }, 145));
  const water = [gush(place), place.picture('foam', 0, -70, WIDE)];
  duck.holdOn(place.picture('tub', 0, -36, WIDE));
  return [...water, place.picture('foam', 4, -66, 1.08 * WIDE).setFlipX(true)];
};
const volcano = (stage: Stage, place: BasinPart) => {
  footing(place, { x: 0, y: 0 }, 1.05 * WIDE);
  const water = [gush(place), place.picture('eruption', CRATER.x, CRATER.y, 130).setOrigin(0.5, 1)];
  place.picture('volcano', 0, -36, WIDE);
  const lava = place.picture('lava', CRATER.x, CRATER.y, 76).setOrigin(0.5, 0.2);
  leanOn(place.add(new Friend(stage, 'mouse', { x: 42, y: 0 }, 138)), { x: -12, y: -56 });
  return [...water, lava];
};
const plant = (stage: Stage, place: BasinPart) => {
  footing(place, { x: -46, y: -2 }, 96);
  const water = gush(place);
  place.picture('dry-plant', -46, -40, 96);
  const flower = place.picture('sunflower', -46, -64, 146).setOrigin(0.5, 1);
  leanOn(place.add(new Friend(stage, 'squirrel', { x: 40, y: 0 }, 138)), { x: -18, y: -46 });
  return [water, flower];
};
/** Lays one hand on something to the left. */
const leanOn = (friend: Friend, hand: Spot) => friend.holdOn([hand, { x: friend.x + 28, y: -26 }]);

/** The basins of some places. The others have a tub. */
const BASINS: { readonly [ground: string]: typeof tub } = {
  kitchen: volcano,
  'kitchen-wall': volcano,
  'laboratory-wall': volcano,
  'orchard-rows': plant,
};

export class Bath {
  private readonly place: BasinPart;
  private readonly comes: readonly Phaser.GameObjects.Image[];

  constructor(private readonly stage: Stage<'capacity'>) {
    stage.still();
    this.place = stage.part(WAITS.x, TABLE);
    this.place.box.setScale(WAITS.scale);
    this.comes = (BASINS[stage.place!] ?? tub)(stage, this.place);
    for (const thing of this.comes) thing.setVisible(false);
  }

  /** Pours the vessel into the basin until it foams over. The other vessels disappear. */
  async fill(vessel: Vessel, others: readonly Thing[]) {
    const { stage, place, comes } = this;
    const [high, wide] = [heightOf(vessel.shape), widthOf(vessel.shape)];
    const form = wide > high ? 'wide' : 'high';
    const lean = LEANS[form];
    const scale = Math.min(1, LARGEST[form] / wide);
    vessel.wipe();
    for (const other of others) if (other !== vessel) void stage.tween(other, { alpha: 0 }, 200);
    stage.box.bringToTop(place.box);
    stage.box.bringToTop(vessel);
    void stage.tween(place.box, NEAR, 400, 'Back.easeOut');
    const [, rim] = vessel.shape[vessel.shape.length - 1];
    const turn = (lean * Math.PI) / 180;
    const [across, up] = [(scale * rim) / 2, (scale * high) / 2];
    const over = {
      x: LIP.x - across * Math.cos(turn) - up * Math.sin(turn),
      y: LIP.y - across * Math.sin(turn) + up * Math.cos(turn),
    };
    await stage.tween(vessel, { ...over, lean, scale }, 400);
    sound('splash');
    for (const [i, thing] of comes.entries()) void popUp(stage, thing.setVisible(true), i ? 600 : 160);
    await stage.tween(vessel, { water: 0.16 }, 1800, 'Sine.easeOut');
  }
}
