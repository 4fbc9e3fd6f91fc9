// How far the child has come in the challenge games, and which of them are open.
import { session } from '../app/session';
import { device } from '../device';
import type { ChallengeGame } from './game';
import { gamesOf } from './index';

const STATES = ['canplay', 'playedwithhint', 'fullycomplete', 'cannotplay'] as const;
export type GameProgress = (typeof STATES)[number];

const keyOf = (game: string) => `${session.avatarName}${game}state`;

/** Stores that a game was played to its end. When no star was missed (`clean`), it opens the next games. */
export function keepProgress({ key, opens, domain }: ChallengeGame, clean: boolean) {
  device.store.set(keyOf(key), clean ? 'fullycomplete' : 'playedwithhint');
  device.store.set(`${session.avatarName}${domain}Played`, 'played');
  if (!clean) return;
  // The next game may have been played before this one was added.
  for (const next of opens) if (!device.store.get(keyOf(next))) device.store.set(keyOf(next), 'canplay');
}

/** Returns how far the child has come in a game. The first game of a concept is open from the start. */
export function progressOf(game: ChallengeGame): GameProgress {
  const stored = device.store.get(keyOf(game.key));
  const known = STATES.find(state => state === stored);
  if (known) return known;
  return gamesOf(game.concept).some(({ opens }) => opens.includes(game.key)) ? 'cannotplay' : 'canplay';
}
