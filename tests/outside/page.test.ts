// What the page around the app, and games that it brings along, find on the page.
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import '../../src/outside';
import { session } from '../../src/app/session';
import { gameOf } from '../../src/catalogue';
import type { Game } from '../../src/catalogue/game';
import { DEMO } from '../../src/levels/demo';
import { LOADERS } from '../../src/levels/loaders';
import { practiceRecords } from '../../src/records';
import { Child, withGames } from '../play/child';
import { hearRecords, type Report } from '../records/heard';

/** The page, as its scripts see it. */
const page = globalThis as unknown as Record<string, unknown> & {
  parser: { printkeys(): string[] };
  telInitializer: { tele_end(): void };
};
const before = { ...session };
afterEach(() => void Object.assign(session, before));

test.each([
  ['#a=1?b=2', ['1', '2']],
  ['#uid=7?language=Tamil&url=#x=3', ['7', 'Tamil', '']],
  ['#menu', []],
  ['', []],
])('the address "%s" hands over %j', (hash, values) => {
  history.replaceState(null, '', hash || location.pathname);
  expect(page.parser.printkeys()).toEqual(values);
  history.replaceState(null, '', location.pathname);
});

test('the session is shared, but takes no value that would break a game', () => {
  page.user = { uid: 'token', name: 'Fish', language: 'Tamil', deviceId: 'phone', grade: '6th Grade' };
  expect(session).toMatchObject({ acctkn: 'token', avatarName: 'Fish', languageSelected: 'Tamil', deviceId: 'phone' });
  expect(page.user).toMatchObject({ uid: 'token', deviceid: 'phone' });
  Object.assign(page, { score: '35', languageSelected: 'Latin', quizQuest: true, quizText: 'Quiz', mode: 'practice' });
  expect(session).toMatchObject({ score: 35, languageSelected: 'English', quizQuest: true, mode: 'practice' });
  session.score += 5;
  expect(page.score).toBe(40);
});

/** Starts a state as the page does, with these games. */
async function starts(state: string, ...rows: Game[]) {
  const child = new Child(await withGames(rows));
  onTestFinished(() => child.leave());
  child.game.scene.getScene('menu').scene.start(state);
  return child;
}

test("the home button of a game's own end screen leads to the last menu", async () => {
  const child = await starts('score');
  await child.until(() => child.at === 'score');
  Object.assign(page, { game: child.game });
  session.menu = 'menu';
  page.telInitializer.tele_end();
  await child.until(() => child.at === 'menu');
});

test.each(Object.entries(LOADERS))('%s leads to %s', async (loader, state) => {
  const child = await starts(loader, gameOf(state)!);
  await child.until(() => [state, DEMO].includes(child.at));
});

test('a game that begins in its middle reports its questions as ever', async () => {
  const reports: Report[] = [];
  hearRecords({ answers: report => void reports.push(report) });
  const begun = vi.spyOn(practiceRecords.seniors, 'begin').mockReturnValue();
  const child = await starts('preloader_nsf_9b', gameOf('NSF_9B_G6level1')!);
  await child.until(() => child.level?.stage?.next());
  expect(begun).toHaveBeenCalledWith('NSF_9A_G6', 'NSF_9A_G6level1');
  while (child.at !== 'score') {
    await child.until(() => child.at === 'score' || child.level?.stage?.next());
    await child.step();
  }
  expect(reports.map(({ scene }) => scene)).toEqual([4, 5, 6]);
});
