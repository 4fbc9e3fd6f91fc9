// A window beside the counters: every plus lifts, every minus pulls down, and zero is the water line. What is above it flies, and
// what is below it dives. When a plus and a minus meet, nothing changes there.
import type { Stage, Thing } from '../../widgets/stage';
import { BOARD } from './board';

const X = 886;
/** As high as the window is. */
const MOST = 84;

export class Height {
  private readonly window: Thing;
  private readonly riders: readonly Thing[];

  constructor(
    private readonly stage: Stage<'integers'>,
    /** The highest or lowest number that it will show. */
    private readonly most: number,
  ) {
    this.window = stage.picture('height', X, BOARD.y);
    this.riders = (['balloon-shelf', 'submarine-shelf'] as const).map(name =>
      stage.picture(`waits-${name}`, X, BOARD.y, 72),
    );
    this.show(0);
  }

  show(number: number) {
    const { riders, stage, most } = this;
    const [flying, diving] = riders;
    stage.scene.tweens.killTweensOf([...riders]);
    flying.setVisible(number >= 0);
    diving.setVisible(number < 0);
    // The child may lay too many, or the wrong sign: the window ends there.
    const seen = Math.max(-most, Math.min(most, number));
    const [side, edge] = number < 0 ? [-1, 16] : [1, 22];
    const y = BOARD.y - side * edge - (seen * (MOST - edge)) / most;
    for (const rider of riders) void stage.tween(rider, { y }, 300, 'Sine.easeOut');
  }
  /** The real one needs the room. */
  end() {
    for (const thing of [this.window, ...this.riders]) thing.destroy();
  }
}
