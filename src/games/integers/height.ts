// A window beside the task that shows the sum of all counters as a height. Zero is the water line. Above it something flies,
// and below it something dives.
import type { Stage, Thing } from '../../widgets/stage/stage';

const AT = { x: 160, y: 98 };
/** How far something can get from the water line, in pixels. */
const MOST = 28;

export class Height {
  private readonly riders: readonly Thing[];

  constructor(
    private readonly stage: Stage<'integers'>,
    /** The largest number that the window shows, above or below zero. */
    private readonly most: number,
  ) {
    stage.picture('height', AT.x, AT.y);
    this.riders = (['flies', 'dives'] as const).map(name => stage.picture(name, AT.x, AT.y));
    this.show(0);
  }

  show(number: number) {
    const { riders, stage, most } = this;
    const [flying, diving] = riders;
    // At zero it shows the vehicle that the counters get into.
    const isLow = number < 0 || (!number && stage.place === 'submarine-shelf');
    flying.setVisible(!isLow);
    diving.setVisible(isLow);
    // The child may lay too many counters, or the wrong sign. Then the number is larger than the window can show.
    const seen = Math.max(-most, Math.min(most, number));
    const [side, edge] = isLow ? [-1, 14] : [1, 12];
    const y = AT.y - side * edge - (seen * (MOST - edge)) / most;
    for (const rider of riders) void stage.tween(rider, { y }, 300, 'Sine.easeOut');
  }
}
