// The rooster that sleeps beside the alarm clock. When the time is right, the clock rings and the rooster crows.
import { footing } from '../../widgets/stage/footing';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

const RINGS = 12;

export class Cock {
  private readonly asleep: Thing;
  private readonly awake: Thing;

  /** (x, y) is the spot of its feet. */
  constructor(
    private readonly stage: Stage<'time'>,
    { x, y }: Spot,
    size = 224,
  ) {
    const middle = y - size / 2;
    // On top of a clock there is no ground.
    if (y >= SCREEN.table) footing(stage, { x, y: y - 4 }, 0.6 * size);
    this.asleep = enliven(stage.picture('cock-asleep', x, middle, size), 'breathes');
    this.awake = stage.picture('cock-crows', x, middle, size).setVisible(false);
    stage.star = { x, y: y - size };
  }

  async crow(clock: Thing) {
    const { stage, asleep, awake } = this;
    asleep.setVisible(false);
    awake.setVisible(true);
    sound('bird');
    rejoice(stage, [awake]);
    for (let ring = RINGS; ring >= 0; ring--) {
      if (ring % 4 === 0) sound('chime');
      await stage.tween(clock, { angle: ring ? 4 * (-1) ** ring : 0 }, 50);
    }
  }
}
