// The highest common factor. The child lays two numbers of things in lines, and finds the longest lines that leave nothing over
// in both trays.
import { css, PALETTE } from '../../colours';
import { highestCommonFactor } from '../../maths/numbers';
import { equationOf } from '../../widgets/amounts/inLines';
import { Tray } from '../../widgets/amounts/tray';
import { BY_HAND } from '../../widgets/answers/bring';
import { NumberPad } from '../../widgets/answers/pad';
import type { Friend } from '../../widgets/friends/friend';
import { TaskCard } from '../../widgets/look/task';
import { BOX, unknown, write } from '../../widgets/look/writing';
import { type Rect, SCREEN } from '../../widgets/stage/screen';
import type { Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { groundOf, layLine, wareOf } from './basket';
import { HANDS, Lengths, SIDE } from './lengths';
import { type Kind, type NumberPair, twoNumbers } from './questions';

/** The rooms of the two trays. Each number is written above its tray. */
const ROOMS = [162, 474].map((x): Rect => ({ x, y: 280, width: 294, height: 316 }));
/** The place of the friend at the end, when it comes nearer above the number pad. */
const PARTY = { x: SIDE, y: SCREEN.table, size: 310 };

export const commonFactor: Activity<'factors', NumberPair> = {
  family: 'factors',
  questions: twoNumbers,
  // The demonstration also shows lines that are too long.
  teaches: [({ numbers, lengths }) => lengths[1] > 1 && highestCommonFactor(...numbers) === lengths[1]],

  async play(stage, { kind, numbers, lengths }) {
    stage.ground(groundOf(kind, 'barn'));
    const signs = numbers.map((number, i) => stage.text(ROOMS[i].x, 90, `${number} = ? × …`, 46));
    const task = new TaskCard(stage, [unknown('?'), '=', BOX], { place: 'wide', size: 'senior' });
    task.turnTo([]);
    const trays = numbers.map((number, i) => {
      const tray = new Tray(stage, ROOMS[i], wareOf(stage, kind), 'lying');
      void tray.heap(number);
      return tray;
    });
    const tried = new Lengths(stage, kind, lengths);
    const { cards, friend } = tried;
    const highest = highestCommonFactor(...numbers);
    for (const [i, length] of lengths.entries()) {
      cards[i].mood = 'focus';
      // Lines of one always fill: there is nothing to try.
      if (length === 1) {
        await Promise.all(trays.map((tray, j) => tray.heap(numbers[j])));
        break;
      }
      await tried.take(i);
      await fillBoth(stage, kind, trays, length, friend);
      for (const [j, sign] of signs.entries()) sign.setText(equationOf(numbers[j], length));
      if (length === highest) break;
      await stage.pause(1200);
      cards[i].mood = 'locked';
    }

    for (const card of cards) card.setVisible(false);
    friend.party = PARTY;
    // Both products have the same gap, which is the number that is asked for.
    const sums = numbers.map((number, i) =>
      write(stage, signs[i], [number, '=', unknown('?'), '×', number / highest], { size: 'fraction' }),
    );
    for (const sign of signs) sign.destroy();
    task.turnTo(task.boxes);
    stage.ask('longestLines');
    const pad = new NumberPad(stage, task.boxes, { most: 1 });
    await stage.solve(() => pad.typed(highest));
    task.complete();
    stage.box.bringToTop(task);
    for (const sum of sums) {
      sum.put(2, unknown(String(highest)));
      for (const words of sum.texts) words.setColor(css(PALETTE.goDark)).setStroke(css(PALETTE.paper), 10);
    }
    for (const [i, tray] of trays.entries()) tray.rejoice(numbers[i]);
  },
};

/** Lets the child lay lines of this length into both trays, until both are full or something is left over in one. */
async function fillBoth(stage: Stage<'factors'>, kind: Kind, trays: readonly Tray[], length: number, friend: Friend) {
  const most = Math.min(...trays.map(tray => tray.prepare(length).grid.pitch));
  const counts = trays.map(tray => tray.prepare(length, most).count);
  for (const tray of trays) tray.hide(HANDS);
  const laid = [0, 0];
  const lay = (i: number) => trays[i].layLine(laid[i]++);
  await Promise.all([lay(0), lay(1)]);
  const isOver = () => trays.some(({ lines: { full, rest } }, i) => rest > 0 && laid[i] > full);
  const open = () => (isOver() ? [] : [0, 1].filter(i => laid[i] < counts[i]));
  const piece = layLine(stage, kind, HANDS, length);
  friend.holdOn(piece);
  stage.point(piece, 'lay lines');
  const goals = trays.map((tray, i) => tray.goal(i ? 'right tray' : 'left tray'));
  for (let byHand = 0; open().length; byHand++) {
    let next = open()[0];
    if (byHand < BY_HAND) {
      const to = open().map(i => goals[i]);
      const move = await stage.move({ tap: [piece], drag: [piece], to }, () => ({
        thing: piece,
        to: goals[next],
      }));
      if (move.to) next = goals.indexOf(move.to);
      piece.setPosition(HANDS.x, HANDS.y);
    }
    await lay(next);
  }
  for (const thing of [piece, ...goals]) thing.destroy();
  friend.letGo();
}
