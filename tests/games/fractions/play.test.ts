// Tests what else a child can do in the games on fractions.
import { expect, test, vi } from 'vitest';
import { Piece } from '../../../src/widgets/fractions/piece';
import { Card } from '../../../src/widgets/look/card';
import { middle } from '../../../src/widgets/stage/thing';
import { Waiting } from '../../../src/widgets/stage/waiting';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';
import { nameOf } from '../../play/names';

const pieces = () => child.touchable().filter(thing => thing instanceof Piece);

test('a piece dropped beside the shape returns and costs nothing, a wrong one in the gap costs a try', async () => {
  await open('grade1_1Blevel1');
  const { thing: right, to } = next();
  const wrong = pieces().find(thing => thing !== right)!;
  const home = middle(wrong);
  await child.drag(home, [{ x: 900, y: 520 }]);
  expect(middle(wrong)).toEqual(home);

  await child.drag(home, to!);
  await ready();
  expect(middle(wrong)).toEqual(home);
  while (child.level!.sceneCount === 1) await child.step();
  expect(reports[0].tries).toBe(2);
});

test('a tap colours only the sail under the finger, and the rubber clears the sails that it passes', async () => {
  await open('grade1_2Clevel1');
  const sails = pieces();
  const coloured = () => [...sails.keys()].filter(i => sails[i].coat !== 'blank');
  expect(sails).toHaveLength(8);
  for (const [i, sail] of sails.entries()) {
    await child.tap(sail);
    expect(coloured()).toEqual([...sails.keys()].slice(0, i + 1));
  }
  await child.drag({ x: 876, y: 340 }, sails.slice(0, 3).map(middle));
  expect(coloured()).toHaveLength(5);
});

test('a tap on any laid plank removes the last one', async () => {
  await open('nsf3_5level1');
  const planks = pieces();
  const laid = () => planks.map(({ coat }) => coat === 'yellow');
  for (let i = 0; i < 3; i++) await child.tap(planks[3]);
  expect(laid().slice(0, 4)).toEqual([true, true, true, false]);
  await child.tap(planks[0]);
  expect(laid().slice(0, 4)).toEqual([true, true, false, false]);
});

test('if the boat is right but the card is wrong, both are asked for again', async () => {
  await open('NSF_9B_G6level1');
  const { thing: boat } = next();
  const home = boat.x;
  await child.step();
  const right = next().thing;
  const wrong = child.touchable().find(thing => thing instanceof Card && thing !== right)!;
  await child.tap(wrong);
  await child.tap(child.named('tick'));
  await ready();
  expect(reports).toEqual([]);
  expect(next().thing).toBe(boat);
  expect(boat.x).toBe(home);
});

test('only one size of pieces fills the place below a bar, and a wrong piece returns', async () => {
  await open('nsf5_5level1');
  for (let question = 1; question <= 6; question++) {
    const { thing: right, to } = await ready();
    const planks = child.touchable().filter(thing => nameOf(thing).startsWith('1/'));
    const place = (to as Piece).width;
    const fits = ({ width }: { width: number }) => Math.abs(place / width - Math.round(place / width)) < 0.001;
    expect(planks.filter(fits)).toEqual([right]);
    const wrong = planks.find(plank => plank !== right)!;
    const home = middle(wrong);
    await child.drag(home, to!);
    await ready();
    expect(middle(wrong)).toEqual(home);
    while (question < 6 && child.level!.sceneCount === question) await child.step();
  }
  expect(reports.map(({ tries }) => tries)).toEqual([1, 1, 1, 1, 1]);
});

test('wrong numbers stay until the child erases them, and can then be typed anew', async () => {
  await open('NSF_3_G6level1');
  while (nameOf((await ready()).thing) !== '3') await child.step();
  const boxes = child.touchable().filter(thing => nameOf(thing) === 'box');
  for (const key of ['5', '3', '7', 'tick']) await child.tap(child.named(key));
  await ready();
  expect(boxes.map(nameOf)).toEqual(['5', '3']);
  expect(nameOf(next().thing)).toBe('erase');
  for (const key of ['erase', 'erase', '3', '5', 'tick']) await child.tap(child.named(key));
  expect(reports).toHaveLength(1);
});

test('when a full box is tapped, the next digit goes to the other box', async () => {
  await open('nsf3_4level1');
  while (nameOf((await ready()).thing) !== '1') await child.step();
  const [above, below] = child.touchable().filter(thing => nameOf(thing) === 'box');
  await child.tap(child.named('7'));
  await child.tap(above);
  await child.tap(child.named('4'));
  expect([above, below].map(nameOf)).toEqual(['7', '4']);
});

test('in a hint one stroke of the crayon colours the whole part', async () => {
  await open('fraction_NSFG_4_1level3');
  const [grab, tap] = (['grab', 'tap'] as const).map(touch => vi.spyOn(Waiting.prototype, touch));
  await child.tap({ x: 690, y: 23 });
  await child.tap({ x: 614, y: 98 });
  await child.until(() => child.at === 'example');
  await child.until(() => tap.mock.calls.length);
  expect(grab).toHaveBeenCalledOnce();
});

test('after the right number of pieces, all of them are marked as counted', async () => {
  await open('nsf2_4level1');
  await untilReported();
  const pieces = child.level!.stage!.box.list.filter(thing => thing instanceof Piece && thing.name !== 'cake');
  await child.wait(800);
  expect(pieces.map(piece => (piece as Piece).coat)).not.toContain('yellow');
});
