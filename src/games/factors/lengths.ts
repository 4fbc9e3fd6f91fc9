// The cards with the lengths to try. Below them a friend holds out a box for one line of the next length.
import { Tray } from '../../widgets/amounts/tray';
import type { Friend } from '../../widgets/friends/friend';
import type { Card } from '../../widgets/look/card';
import { byEdges } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { hostOf, wareOf } from './basket';
import type { Kind } from './questions';

/** The x of everything that is beside the trays. */
export const SIDE = byEdges({ left: 632 }).x;
/** The place where the friend holds out a line. */
export const HANDS: Spot = { x: SIDE, y: 378 };
const FLOOR = 412;
/** Up to four lengths lie in one row, and leave more room for the friend. */
const ROWS = [
  { inRow: 4, size: 70, top: 168, friend: 240 },
  { inRow: 3, size: 64, top: 164, friend: 172 },
];

export class Lengths {
  readonly cards: readonly Card[];
  readonly friend: Friend;

  constructor(
    private readonly stage: Stage<'factors'>,
    private readonly kind: Kind,
    private readonly lengths: readonly number[],
  ) {
    const { inRow, size, top, friend } = ROWS[lengths.length > 4 ? 1 : 0];
    const pitch = size + 8;
    this.friend = hostOf(stage, kind, { x: SIDE, y: FLOOR }, friend);
    this.cards = lengths.map((length, i) => {
      const x = SIDE + ((i % inRow) - (Math.min(inRow, lengths.length) - 1) / 2) * pitch;
      return stage.card(x, top + Math.floor(i / inRow) * pitch, length, { width: size, height: size, size: 40 });
    });
  }

  /** Waits for the tap on the next length. An empty box for one line shows what the length means. */
  async take(i: number) {
    const { stage, kind, lengths, friend, cards } = this;
    stage.ask('tapLength');
    const box = new Tray(stage, { ...HANDS, width: 312, height: 64 }, wareOf(stage, kind), 'lying');
    box.cut(lengths[i], 1);
    friend.holdOn([-50, 50].map(aside => ({ x: SIDE + aside, y: HANDS.y - 32 })));
    stage.point(cards[i]);
    await stage.touch(cards[i]);
    box.remove();
    friend.letGo();
    sound('click');
  }

  /** Gives the friend what is left over. */
  give(rest: readonly Thing[]) {
    if (rest.length) void this.friend.hold(rest);
  }
}
