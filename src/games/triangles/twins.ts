// Two slices that are alike in everything are twins.
import { popUp, smile } from '../../widgets/stage/joy';
import type { Stage } from '../../widgets/stage/stage';
import { type Corners, heart } from './food';

/** Both laugh, and wear the same hat: on the highest corner, a little askew. */
export async function laughAlike(stage: Stage<'triangles'>, slices: readonly Corners[]) {
  await Promise.all(slices.map(slice => smile(stage, heart(slice))));
  for (const slice of slices) {
    const [{ x, y }] = [...slice].sort((one, other) => one.y - other.y);
    const hat = stage.picture('hat', x, y + 14).setOrigin(0.5, 0.85);
    void popUp(stage, hat.setAngle(x < heart(slice).x ? -12 : 12));
  }
}
