// The highest common factor: the longest lines in which two numbers lie down without anything left over.

import { css, PALETTE } from '../../colours';
import { highestCommonFactor } from '../../maths/numbers';
import { written } from '../../widgets/amounts/inLines';
import { Tray } from '../../widgets/amounts/tray';
import { BY_HAND } from '../../widgets/answers/bring';
import { NumberPad } from '../../widgets/answers/pad';
import { TaskCard } from '../../widgets/look/task';
import { BOX, unknown, write } from '../../widgets/look/writing';
import { byEdges, type Rect, SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { groundOf, guestOf, layBox, layLine, visit, wareOf } from './basket';
import { type Kind, type Two, twoNumbers } from './questions';

/** Each number stands at the top, and below lies what is counted. */
const ROOMS = [163, 467].map((x): Rect => ({ x, y: 276, width: 262, height: 312 }));
/** Beside them are the lengths to try, and the line that the child lays. */
const SIDE = byEdges({ left: 622, low: SCREEN.table });
const SOURCE: Spot = { x: SIDE.x, y: 310 };
export const commonFactor: Activity<'factors', Two> = {
  family: 'factors',
  questions: twoNumbers,
  // Lines that are too long are tried first.
  teaches: [({ numbers, lengths }) => lengths[1] > 1 && highestCommonFactor(...numbers) === lengths[1]],

  async play(stage, { kind, numbers, lengths }) {
    stage.ground(groundOf(kind, 'barn'));
    const signs = numbers.map((number, i) => stage.text(ROOMS[i].x, 94, number, 44));
    const trays = numbers.map((number, i) => {
      const tray = new Tray(stage, ROOMS[i], wareOf(stage, kind), 'lying');
      void tray.heap(number);
      return tray;
    });
    const cards = lengths.map((length, i) =>
      stage.card(SIDE.x + ((i % 3) - 1) * 98, 118 + Math.floor(i / 3) * 98, length, {
        width: 88,
        height: 88,
        size: 44,
      }),
    );
    const guest = guestOf(stage, kind, { x: SIDE.x, y: 442 }, 190);
    const highest = highestCommonFactor(...numbers);
    for (const [i, length] of lengths.entries()) {
      cards[i].mood = 'focus';
      // Lines of one always fill: there is nothing to try.
      if (length === 1) {
        await Promise.all(trays.map((tray, j) => tray.heap(numbers[j])));
        break;
      }
      stage.ask('tapLength');
      const box = layBox(stage, kind, SOURCE, length);
      await stage.touch(cards[i]);
      box.remove();
      sound('click');
      await fillBoth(stage, kind, trays, length);
      for (const [j, sign] of signs.entries()) sign.setText(written(numbers[j], length));
      if (length === highest) break;
      await stage.pause(1200);
      cards[i].mood = 'locked';
    }

    for (const card of cards) card.setVisible(false);
    void visit(stage, kind, { x: SIDE.x, y: 338 }, 190, guest);
    // What both have in common is asked for.
    const sums = numbers.map((number, i) =>
      write(stage, signs[i], [number, '=', unknown('?'), '×', number / highest], { size: 'fraction' }),
    );
    for (const sign of signs) sign.destroy();
    const task = new TaskCard(stage, [unknown('?'), '=', BOX], { place: 'wide', size: 'senior' });
    stage.ask('longestLines');
    const pad = new NumberPad(stage, task.boxes, { most: 1 });
    await stage.solve(() => pad.typed(highest));
    task.complete();
    for (const sum of sums) {
      sum.put(2, unknown(String(highest)));
      for (const words of sum.texts) words.setColor(css(PALETTE.goDark)).setStroke(css(PALETTE.paper), 10);
    }
    for (const [i, tray] of trays.entries()) tray.rejoice(numbers[i]);
    void visit(stage, kind, { x: SIDE.x, y: 302 }, 270, guest);
  },
};

/** The child lays lines of this length into both trays, until both are full or something is left over in one. */
async function fillBoth(stage: Stage<'factors'>, kind: Kind, trays: readonly Tray[], length: number) {
  const most = Math.min(...trays.map(tray => tray.prepare(length).grid.pitch));
  const counts = trays.map(tray => tray.prepare(length, most).count);
  for (const tray of trays) tray.hide(SOURCE);
  const laid = [0, 0];
  const lay = (i: number) => trays[i].layLine(laid[i]++);
  await Promise.all([lay(0), lay(1)]);
  const isOver = () => trays.some(({ lines: { full, rest } }, i) => rest > 0 && laid[i] > full);
  const open = () => (isOver() ? [] : [0, 1].filter(i => laid[i] < counts[i]));
  const piece = layLine(stage, kind, SOURCE, length);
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
      piece.setPosition(SOURCE.x, SOURCE.y);
    }
    await lay(next);
  }
  for (const thing of [piece, ...goals]) thing.destroy();
}
