// Two bars become equally long, and each reads as one fraction.
import type { Stage } from '../../widgets/stage';
import { layAgain } from '../rods/again';
import { mayGrow } from '../rods/rows';
import type { CubeBar } from './cubes';

export async function makeEqual(stage: Stage<'bars'>, bars: readonly CubeBar[]) {
  stage.ask('levelBars');
  await layAgain(stage, bars, ({ row }) =>
    mayGrow(
      row,
      bars.map(({ row }) => row),
    ),
  );
  await Promise.all(bars.map(bar => bar.gather(stage)));
}
