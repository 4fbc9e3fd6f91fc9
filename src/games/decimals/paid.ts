// All is paid: the board is cleared, and the money stands beside who has bought something, in piles, one for each digit.
import { PALETTE } from '../../widgets/colours';
import type { Host } from '../../widgets/host';
import type { Stage, Thing } from '../../widgets/stage';

const PILES = { left: 410, pitch: 98, step: 21, note: 90, coin: 60 };

/** The notes and coins of each digit. */
export type Piles = readonly (readonly Thing[])[];

/** Each note and coin lies on the one before. */
export function pileUp(stage: Stage, board: Thing, piles: Piles, floor: number) {
  const { left, pitch, step, note, coin } = PILES;
  void stage.tween(board, { alpha: 0 }, 250);
  for (const [i, things] of piles.entries())
    for (const [j, thing] of things.entries()) {
      const isNote = thing.width > thing.height;
      const scale = (isNote ? note : coin) / thing.width;
      const spot = { x: left + i * pitch, y: floor - (scale * thing.height) / 2 - j * step };
      void stage.tween(thing, { ...spot, scale }, 350 + 30 * j, 'Back.easeOut');
    }
}

const SHELF = 366;
const FRONT = { x: 230, y: SHELF, scale: 2.1, star: { x: 230, y: 120 } };

/** The host gets there what it wished for. */
export function payUp(stage: Stage, board: Thing, piles: Piles) {
  (stage.host as Host).party = FRONT;
  stage.box.moveBelow(stage.rect(480, SHELF + 8, 960, 16, PALETTE.woodDark), board);
  pileUp(stage, board, piles, SHELF);
}
