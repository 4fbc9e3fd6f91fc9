// The scenes of a story. Each stays until the child taps the arrow, and lies behind the things that go on to the next one.
import type { FamilyName } from '../../app/pictures';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';

export function openScene<Family extends FamilyName>(stage: Stage<Family>) {
  const scene = stage.part();
  stage.box.sendToBack(scene.box);
  return scene;
}

/** Waits for a tap on the arrow to the next scene. */
export async function goOn(stage: Stage) {
  const arrow = stage.picture('next', 876, 458, 92);
  stage.point(arrow, 'arrow');
  await stage.touch(enliven(arrow, 'bobs'));
  sound('click');
  arrow.destroy();
}
