// A cat sleeps in front of the tanks and dreams of diving, until the equation is solved: then it has its mask on, and its nose at the glass.
import { dreamOf } from '../../widgets/friends/dream';
import { Eyes } from '../../widgets/friends/eyes';
import { enliven } from '../../widgets/life';
import { play } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';

/** Each hall has its own. */
const FURS = {
  'blue-hall': 'ginger',
  'red-hall': 'white',
  'green-hall': 'brown',
  'yellow-hall': 'grey',
  'coral-hall': 'grey',
  'lagoon-hall': 'ginger',
} as const;
export type Hall = keyof typeof FURS;

export class Cat {
  private readonly asleep: Thing;

  constructor(
    private readonly stage: Stage<'equations'>,
    private readonly hall: Hall,
  ) {
    const on = stage.part(150, 492);
    enliven(on.picture(`cat-${FURS[hall]}`, 0, 0), 'breathes');
    const { bubble, gift } = dreamOf(on.picture('diving-mask', 0, 0), { x: 118, y: 4, radius: 34 }, { x: 0, y: 8 });
    on.box.add(bubble).bringToTop(gift);
    this.asleep = on.box;
    stage.prepare(`nosy-${FURS[hall]}`);
  }

  async wake(prey: Thing) {
    const { stage, asleep, hall } = this;
    asleep.destroy();
    const cat = stage.part(800, 412);
    cat.picture(`nosy-${FURS[hall]}`, 0, 0);
    const eyes = cat.add(new Eyes(stage, -22, 2.5));
    play('pop');
    await stage.tween(cat.box.setScale(0.3), { scale: 1 }, 420, 'Back.easeOut');
    eyes.look(prey);
  }
}
