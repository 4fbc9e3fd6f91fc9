// A bag for all goods that the child has paid for.
import { leap } from '../../widgets/amounts/crowd';
import { footing } from '../../widgets/stage/footing';
import { popUp, rejoice } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';

/** Shows a bag with all goods on top. The things on the scale leap into it. */
export async function pack(
  stage: Stage<'market'>,
  bought: readonly PictureName<'market'>[],
  { x, y, scale = 1 }: Spot & { scale?: number },
  weighed: readonly Thing[] = [],
) {
  const bag = stage.part(x, y);
  bag.box.setScale(scale);
  footing(stage, { x: 0, y: 104 }, 230, bag.box);
  const step = Math.min(74, 116 / (bought.length - 1));
  for (const [i, piece] of bought.entries())
    bag.picture(piece, (i - (bought.length - 1) / 2) * step, i % 2 ? -104 : -88, 84);
  bag.picture('bag', 0, 0);
  await popUp(stage, bag.box);
  for (const piece of [...weighed].reverse()) {
    const inside = { x, y: y - 60 * scale };
    void leap(stage, piece, inside, { ms: 300, high: 110, scale: 0.5 * piece.scale }).then(() => piece.destroy());
    await stage.pause(50);
  }
  sound('cash');
  rejoice(stage, [bag.box]);
}
