// A thing leaps from where it is to another place of its surface.
import type { Spot, Stage, Thing } from '../../widgets/stage';

export async function leap(stage: Stage, thing: Thing, { x, y }: Spot, ms = 400) {
  const peak = Math.min(thing.y, y) - 56;
  const rise = async () => {
    await stage.tween(thing, { y: peak }, ms * 0.45, 'Quad.easeOut');
    await stage.tween(thing, { y }, ms * 0.55, 'Quad.easeIn');
  };
  await Promise.all([rise(), stage.tween(thing, { x }, ms, 'Linear')]);
}
