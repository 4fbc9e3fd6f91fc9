// A window beside the task: every plus lifts, every minus pulls down, and zero is the water line. What is above it flies, and
// what is below it dives. When a plus and a minus meet, nothing changes there.
import type { Stage, Thing } from '../../widgets/stage/stage';

const AT = { x: 160, y: 98 };
/** As high as the window is. */
const MOST = 28;

export class Height {
  private readonly riders: readonly Thing[];

  constructor(
    private readonly stage: Stage<'integers'>,
    /** The highest or lowest number that it will show. */
    private readonly most: number,
  ) {
    stage.picture('height', AT.x, AT.y);
    this.riders = (['flies', 'dives'] as const).map(name => stage.picture(name, AT.x, AT.y));
    this.show(0);
  }

  show(number: number) {
    const { riders, stage, most } = this;
    const [flying, diving] = riders;
    stage.scene.tweens.killTweensOf([...riders]);
    // At zero waits whoever the counters get into.
    const isLow = number < 0 || (!number && stage.place === 'submarine-shelf');
    flying.setVisible(!isLow);
    diving.setVisible(isLow);
    // The child may lay too many, or the wrong sign: the window ends there.
    const seen = Math.max(-most, Math.min(most, number));
    const [side, edge] = isLow ? [-1, 14] : [1, 12];
    const y = AT.y - side * edge - (seen * (MOST - edge)) / most;
    for (const rider of riders) void stage.tween(rider, { y }, 300, 'Sine.easeOut');
  }
}
