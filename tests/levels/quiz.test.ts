// A quiz: single questions of the challenge games, one after another.
import { afterEach, expect, test, vi } from 'vitest';
import { session } from '../../src/app/session';
import { games } from '../../src/catalogue';
import { challengeRecords } from '../../src/records';
import { Child, withGames } from '../play/child';

let child: Child;

afterEach(() => {
  child.leave();
  session.quizQuest = false;
  vi.restoreAllMocks();
});

test('asks nine questions, never the same game twice in a row, and ends in the first menu', async () => {
  const answers: string[] = [];
  vi.spyOn(challengeRecords, 'answered').mockImplementation(() => void answers.push(child.at));
  const challenges = games.filter(game => game.frame === 'challenge');
  const game = await withGames(challenges);
  game.scene.add('gameModeSelectionScreen', {});
  child = new Child(game);
  Object.assign(session, { quizQuest: true, quizText: 'Quiz' });
  game.scene.getScene('menu').scene.start(challenges[0].levels[0].state, { score: 0 });
  const isOver = () => child.at === 'gameModeSelectionScreen';
  while (!isOver()) {
    await child.until(() => isOver() || child.level?.stage?.next());
    await child.step();
  }
  expect(answers).toHaveLength(9);
  expect(answers.filter((state, i) => state === answers[i - 1])).toEqual([]);
  expect(session.quizQuest).toBe(false);
});
