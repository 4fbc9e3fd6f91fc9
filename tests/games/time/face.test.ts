// A clock that is read shows the right half of the day when it runs on with the answer.
import { afterEach, expect, test } from 'vitest';
import { face } from '../../../src/games/time/face';
import { at } from '../../../src/games/time/time';
import { Stage } from '../../../src/widgets/stage/stage';
import { Child, withGames } from '../../play/child';

let child: Child;
afterEach(() => child.leave());

test.for([
  ['noon', at(11, 30), at(13), 'PM'],
  ['noon on its way back', at(14), at(10, 30), 'AM'],
  ['midnight', at(23), at(24, 30), 'AM'],
] as const)('the label changes between AM and PM when the clock passes %s', async ([, from, to, half]) => {
  const game = await withGames([]);
  child = new Child(game);
  const judge = { answer: () => true, verdict() {}, ask() {}, say: async () => {} };
  const stage = new Stage(game.scene.getScene('menu'), 'time', judge);
  const clock = face(stage, 'hands', { x: 300, y: 200 }, 100, from);
  expect(() => child.named(half)).toThrow();
  clock.time = to;
  expect(child.named(half)).toBeDefined();
});
