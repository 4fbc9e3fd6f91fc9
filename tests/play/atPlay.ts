// Opens a game for tests of what a child can do there besides playing it right. In a file that imports this, each test hears what
// the game reports, and no voices.
import { afterEach, beforeEach, vi } from 'vitest';
import { gameOf } from '../../src/catalogue';
import type { Game } from '../../src/catalogue/game';
import { Voice } from '../../src/levels/voice';
import { hearRecords, type Report } from '../records/heard';
import { Child } from './child';

export let child: Child;
/** The answers that the game has reported. */
export let reports: Report[];

beforeEach(() => {
  reports = [];
  hearRecords({ answers: report => void reports.push(report) });
  vi.spyOn(Voice.prototype, 'getVoice').mockResolvedValue();
});
afterEach(() => {
  child.leave();
  vi.restoreAllMocks();
});

/** Opens a game at one of its states, and returns the first right touch. Tests with two fingers need `byTouch`. */
export async function open(state: string, seed?: string, byTouch?: boolean) {
  const game = gameOf(state)!;
  const first = game.levels.findIndex(level => level.state === state);
  child = await Child.opens({ ...game, levels: game.levels.slice(first) } as Game, { seed, byTouch });
  return ready();
}

/** Returns what a child who knows the answer touches now. */
export const next = () => child.level!.stage!.next()!;

/** Waits until the game waits for a touch again, and returns the right one. */
export async function ready() {
  await child.until(() => child.level?.stage?.next());
  return next();
}

/** Plays on until the game has reported this many answers. */
export async function untilReported(count = 1) {
  while (reports.length < count) await child.step();
}
