// The board on which a thing is measured. It stands on two legs at the edge of the table, and a friend leans on its right end.
import { PALETTE } from '../../colours';
import { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import { SCREEN } from '../../widgets/stage/screen';
import type { Stage } from '../../widgets/stage/stage';

const BOARD = { left: 30, right: 930 };
const HOST = { x: 866, hands: 66 };
/** The wish between the task and the friend's head, in units of the friend's drawing. */
const DREAM = { x: 0, y: -148, radius: 24 };

/** Lays the board, with a friend who wishes for the measured thing: `dream` is its picture. */
export function layBoard(
  stage: Stage<'length'>,
  top: number,
  name: FriendName,
  dream: Parameters<Stage<'length'>['picture']>[0],
): Friend {
  const { left, right } = BOARD;
  for (const leg of [left + 22, right - 22]) {
    stage.rect(leg, (top + SCREEN.table) / 2, 18, SCREEN.table - top, PALETTE.woodDark, 4);
  }
  const middle = (left + right) / 2;
  stage.rect(middle, top + 11, right - left, 22, PALETTE.woodDark, 8);
  stage.rect(middle, top + 7, right - left - 8, 12, PALETTE.wood, 5);
  const { x, hands } = HOST;
  const host = new Friend(stage, name, { x, y: SCREEN.table + 2 });
  return host
    .wish(stage.picture(dream, 0, 0), 'there', DREAM)
    .holdOn([-hands, hands].map(aside => ({ x: x + aside, y: top + 8 })));
}
