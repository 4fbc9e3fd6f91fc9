// Small movements without end, so that something lives in every scene.
import type { Stage, Thing } from '../../widgets/stage';

/** Changes a thing and changes it back, as long as the question lasts. */
export async function toAndFro(
  stage: Stage,
  thing: Thing,
  one: Record<string, number>,
  other: Record<string, number>,
  ms: number,
) {
  for (;;) {
    await stage.tween(thing, one, ms);
    await stage.tween(thing, other, ms);
  }
}
