// What is measured lies on a board, which stands on two legs at the edge of the table.
import { PALETTE } from '../../colours';
import type { Stage } from '../../widgets/stage/stage';

const FLOOR = 436;

export function layBoard(stage: Stage, x: number, top: number, width: number) {
  for (const side of [-1, 1]) {
    const leg = x + side * (width / 2 - 22);
    stage.rect(leg, (top + FLOOR) / 2, 18, FLOOR - top, PALETTE.woodDark, 4);
  }
  stage.rect(x, top + 11, width, 22, PALETTE.woodDark, 8);
  stage.rect(x, top + 7, width - 8, 12, PALETTE.wood, 5);
}
