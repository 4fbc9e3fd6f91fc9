// Friends who fit on what was measured: for each unit there is a seat.
import { arrive } from '../../widgets/friend';
import { SCREEN } from '../../widgets/room';
import type { Spot, Stage } from '../../widgets/stage';

const LARGEST = 150;

/** `pitch` is how wide a unit is, `top` the upper edge of what they sit on. */
export function board(stage: Stage, spots: readonly Spot[], pitch: number, top: number) {
  const size = Math.min(LARGEST, 1.25 * pitch);
  const y = Math.max(top + 16, SCREEN.top + size);
  return arrive(
    stage,
    spots.map(({ x }) => ({ x, y })),
    size,
    { falls: true },
  );
}
