// Shows two equal slices as twins.
import { popUp, smile } from '../../widgets/stage/joy';
import type { Stage } from '../../widgets/stage/stage';
import { type Corners, centroid } from './food';

/** Lets both slices laugh and gives them the same hat, a little askew on their highest corner. */
export async function laughAlike(stage: Stage<'triangles'>, slices: readonly Corners[]) {
  await Promise.all(slices.map(slice => smile(stage, centroid(slice))));
  for (const slice of slices) {
    const [{ x, y }] = [...slice].sort((one, other) => one.y - other.y);
    const hat = stage.picture('hat', x, y + 14).setOrigin(0.5, 0.85);
    void popUp(stage, hat.setAngle(x < centroid(slice).x ? -12 : 12));
  }
}
