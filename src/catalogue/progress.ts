// How far the child is with the challenge games, and what that opens.
import { session } from '../app/session';
import { device } from '../device';
import type { ChallengeGame } from './game';
import { gamesOf } from './index';

const STATES = ['canplay', 'playedwithhint', 'fullycomplete', 'cannotplay'] as const;
export type Reached = (typeof STATES)[number];

const keyOf = (game: string) => `${session.avatarName}${game}state`;

/** Keeps that a game was played to its end; `clean` when no star was missed. */
export function keepProgress({ key, opens, domain }: ChallengeGame, clean: boolean) {
  device.store.set(keyOf(key), clean ? 'fullycomplete' : 'playedwithhint');
  device.store.set(`${session.avatarName}${domain}Played`, 'played');
  if (!clean) return;
  // A game that was played before this one existed keeps what the child has reached there.
  for (const next of opens) if (!device.store.get(keyOf(next))) device.store.set(keyOf(next), 'canplay');
}

/** The first game of a concept is open from the start, the others once a game before them has been played without a miss. */
export function progressOf(game: ChallengeGame): Reached {
  const stored = device.store.get(keyOf(game.key));
  const known = STATES.find(state => state === stored);
  if (known) return known;
  return gamesOf(game.concept).some(({ opens }) => opens.includes(game.key)) ? 'cannotplay' : 'canplay';
}
