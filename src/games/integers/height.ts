// A window beside the counters: every plus lifts, every minus pulls down, and zero is the water line. What is above it flies, and
// what is below it dives. When a plus and a minus meet, nothing changes there.
import type { Stage, Thing } from '../../widgets/stage';
import { BOARD } from './board';

const X = 886;
/** As high as the window is. */
const MOST = 84;

export class Height {
  private readonly riders: readonly Thing[];

  constructor(
    private readonly stage: Stage<'integers'>,
    /** The highest or lowest number that it will show. */
    private readonly most: number,
  ) {
    stage.picture('height', X, BOARD.y);
    this.riders = (['flies', 'dives'] as const).map(name => stage.picture(name, X, BOARD.y));
    this.show(0);
  }

  show(number: number) {
    const { riders, stage, most } = this;
    const [flying, diving] = riders;
    stage.scene.tweens.killTweensOf([...riders]);
    flying.setVisible(number >= 0);
    diving.setVisible(number < 0);
    const [above, below] = [22, 16];
    const y =
      BOARD.y - (number < 0 ? (number * (MOST - below)) / most - below : (number * (MOST - above)) / most + above);
    for (const rider of riders) void stage.tween(rider, { y }, 300, 'Sine.easeOut');
  }
}
