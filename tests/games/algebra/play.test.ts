import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rows } from '../../../src/games/algebra/rows';
import { TilePicture } from '../../../src/games/algebra/tiles';
import { telInitializerzqx } from '../../../src/records';
import { Child, middle } from '../../child';

let child: Child;
beforeEach(() => {
  vi.spyOn(telInitializerzqx, 'gameIdInit').mockImplementation(() => {});
});
afterEach(() => {
  child.leave();
  vi.restoreAllMocks();
});

const opens = async (name: string) => {
  child = await Child.opens(rows.find(({ id }) => id === name)!);
};
const next = () => child.level!.stage!.next()!;

test('a tile laid by mistake is refused at the tick and can be wiped off', async () => {
  await opens('AL_ADD_G7');
  const right = next().thing;
  const wrong = child.touchable().find(thing => thing instanceof TilePicture && thing !== right)!;
  await child.tap(middle(wrong));
  await child.tap({ x: 876, y: 458 });
  const wipe = next();
  expect(wipe.to).toBeInstanceOf(TilePicture);
  await child.do(wipe);
  expect((wipe.to as TilePicture).active).toBe(false);
  expect(next().thing).toBe(right);
});

test('a product tile counts only when it is dropped on the grid', async () => {
  await opens('AL_MUL1_G8');
  while (!next()?.to) await child.step();
  const { thing, to } = next();
  const home = middle(thing);
  await child.drag(home, [{ x: 700, y: 500 }]);
  expect(next().to).toBe(to);
  expect(middle(thing)).toEqual(home);
  await child.do(next());
  expect(next().to).not.toBe(to);
});
