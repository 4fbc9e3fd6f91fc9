// Two panels side by side, for a slice and its like; cards or keys lie below.
import type { Stage } from '../../widgets/stage';

export const PANELS = { left: { x: 245, y: 253 }, right: { x: 715, y: 253 } };

export function layPanels(stage: Stage) {
  stage.ground('plain');
  for (const { x, y } of Object.values(PANELS)) stage.panel({ x, y, width: 462, height: 386 });
}
