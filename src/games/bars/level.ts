// Two bars become equally long, and each reads as one fraction.
import { mayGrow } from '../../maths/growingRows';
import { type Growing, layAgain } from '../../widgets/layAgain';
import type { Stage } from '../../widgets/stage';
import type { CubeBar } from './cubes';

export async function makeEqual(stage: Stage<'bars'>, bars: readonly CubeBar[]) {
  const isShorter = ({ row }: Growing) =>
    mayGrow(
      row,
      bars.map(({ row }) => row),
    );
  if (bars.some(isShorter)) stage.ask('levelBars');
  await layAgain(stage, bars, isShorter);
  await Promise.all(bars.map(bar => bar.gather(stage)));
}
