// Two panels side by side over the kitchen table, for a slice and its like; cards or keys lie on the table.
import type { Stage } from '../../widgets/stage';

export const PANELS = { left: { x: 245, y: 244 }, right: { x: 715, y: 244 } };

export function layPanels(stage: Stage) {
  stage.ground('kitchen-pale');
  for (const { x, y } of Object.values(PANELS)) stage.panel({ x, y, width: 462, height: 368 });
}
