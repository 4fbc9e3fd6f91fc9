// A cat that looks up at the tanks and dreams of diving. Once the equation is solved, it has its diving mask on and its nose at
// the glass.
import { dreamOf } from '../../widgets/friends/dream';
import { Eyes } from '../../widgets/friends/eyes';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';

/** The fur of the cat in each hall. */
const FURS = {
  'blue-hall': 'ginger',
  'red-hall': 'white',
  'green-hall': 'brown',
  'yellow-hall': 'grey',
  'coral-hall': 'grey',
  'lagoon-hall': 'ginger',
} as const;
export type Hall = keyof typeof FURS;

/**
 * The place of the cat's head behind the lower edge of the screen. `ducked` is its height while there are number keys: then
 * only its ears are seen.
 */
const LURKS = { x: 262, y: 500, ducked: 590 };
const MASK = { x: 196, y: -8, radius: 40 };

export class Cat {
  private readonly head: Thing;

  constructor(
    private readonly stage: Stage<'equations'>,
    private readonly hall: Hall,
  ) {
    const on = stage.part(LURKS.x, LURKS.y);
    on.picture(`curious-${FURS[hall]}`, 0, 0);
    on.add(new Eyes(stage, -22, 2.5));
    const { bubble, gift } = dreamOf(on.picture('diving-mask', 0, 0), MASK, { x: 60, y: -10 });
    on.box.add(bubble).bringToTop(gift);
    this.head = on.box;
    stage.prepare(`nosy-${FURS[hall]}`);
  }

  duck() {
    void this.stage.tween(this.head, { y: LURKS.ducked });
  }

  async wake() {
    const { stage, head, hall } = this;
    head.destroy();
    const cat = stage.part(800, 412);
    cat.picture(`nosy-${FURS[hall]}`, 0, 0);
    cat.add(new Eyes(stage, -22, 2.5)).cheer();
    sound('pop');
    await stage.tween(cat.box.setScale(0.3), { scale: 1 }, 420, 'Back.easeOut');
  }
}
