// How far the child is with the challenge games, and what that opens.
import { session } from '../app/session';
import { gamesOf, isBuilt } from '../catalogue';
import type { ChallengeGame, ConceptScreen } from '../catalogue/game';
import { device } from '../device';

const STATES = ['canplay', 'playedwithhint', 'fullycomplete', 'cannotplay'] as const;
export type Progress = (typeof STATES)[number];

/** The first game of a concept is open from the start, the others once a game before them has been played without a miss. */
export function progressOf(game: ChallengeGame): Progress {
  const stored = device.store.get(`${session.avatarName}${game.key}state`);
  const known = STATES.find(state => state === stored);
  if (known) return known;
  const before = gamesOf(game.concept).filter(({ opens }) => opens.includes(game.key));
  // A game that is still to come cannot be played: it passes on what it was opened by.
  const open = !before.length || before.some(other => !isBuilt(other) && progressOf(other) !== 'cannotplay');
  return open ? 'canplay' : 'cannotplay';
}

/** The games of a concept that can be played, in the order in which they open one another. */
export const builtGames = (concept: ConceptScreen) => gamesOf(concept).filter(isBuilt);
