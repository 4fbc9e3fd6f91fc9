// All is paid: the board is cleared, and the money stands beside who has bought something, in piles, one for each digit.

import { PALETTE } from '../../colours';
import { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import type { Card } from '../../widgets/look/card';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';

/** Only the last of a pile shows its number: of the others just their edges are seen. */
const PILES = { left: 412, pitch: 108, step: 9, note: 98, coin: 76 };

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

/** Below the piles stands, close together, how many there are. The point belongs before one of them. */
export function price(stage: Stage, boxes: readonly Card[], point: Thing, before: number) {
  const { left, pitch } = PILES;
  const board = stage.rect(left + 1.5 * pitch, boxes[0].y, 4 * pitch + 12, 80, PALETTE.paper, 16);
  stage.box.moveBelow(board.setStrokeStyle(4, PALETTE.woodDark) as Thing, boxes[0]);
  const wide = 4 / boxes.length;
  for (const [i, box] of boxes.entries())
    void stage.glide(box, { x: left + ((i + 0.5) * wide - 0.5) * pitch, y: box.y });
  stage.box.bringToTop(point);
  void stage.glide(point, { x: left + (before - 0.5) * pitch, y: point.y });
}

/** Above the friend, and below the task. */
const DREAM = { x: 0, y: -146, radius: 38 };

/** A friend beside the chart, with a hand on its edge, wishes for what is to be paid. */
export function customer(
  stage: Stage<'decimals'>,
  name: FriendName,
  gift: PictureName<'decimals'>,
  place: Parameters<Friend['wish']>[1],
  x = 850,
) {
  const friend = new Friend(stage, name, { x, y: 436 }, 215).wish(stage.picture(gift, 0, 0), place, DREAM);
  return friend.holdOn([
    { x: 744, y: 330 },
    { x: x + 50, y: 400 },
  ]);
}

const SHELF = 366;
const FRONT = { x: 262, y: SHELF, size: 280, star: { x: 262, y: 120 } };

/** The friend gets there what it wished for. */
export function payUp(stage: Stage, friend: Friend, board: Thing, piles: Piles) {
  friend.party = FRONT;
  stage.box.moveBelow(stage.rect(480, SHELF + 8, 960, 16, PALETTE.woodDark), board);
  pileUp(stage, board, piles, SHELF);
}
