// The child repeats bars until they have the same length; then each shows one fraction.
import { lengthOf, mayGrow } from '../../maths/growingRows';
import { type Growing, layAgain } from '../../widgets/answers/layAgain';
import type { Stage } from '../../widgets/stage/stage';
import type { CubeBar } from './cubes';

export async function makeEqual(stage: Stage<'bars'>, bars: readonly CubeBar[], isKnown = false) {
  const isShorter = ({ row }: Growing) =>
    mayGrow(
      row,
      bars.map(({ row }) => row),
    );
  if (bars.some(isShorter)) stage.ask('levelBars');
  await layAgain(stage, bars, isShorter, isKnown);
  await Promise.all(bars.map(bar => bar.gather(stage)));
}

/** Lets the child repeat one bar until it has this many cubes. */
export async function makeLong(stage: Stage<'bars'>, bar: CubeBar, length: number) {
  const isShorter = ({ row }: Growing) => lengthOf(row) < length;
  if (isShorter(bar)) stage.ask('levelBar');
  await layAgain(stage, [bar], isShorter);
  await bar.gather(stage);
}
