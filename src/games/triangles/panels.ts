// A picnic cloth on which two slices lie side by side. Below it there is room for cards or keys.
import type { Stage } from '../../widgets/stage/stage';

export const PANELS = { left: { x: 245, y: 244 }, right: { x: 715, y: 244 } };

export function layPanels(stage: Stage) {
  stage.ground('picnic');
}
