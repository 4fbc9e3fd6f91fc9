// Where a game's way back leads.
import { session } from '../app/session';
import type { Game } from '../catalogue/game';

/** The menu that the child came from; before any was opened, the entry. */
export const lastMenu = () => session.menu || 'mainScreen';

/** The menu that the child came from, if the game stands there; else the first that shows it. */
export function menuOf(game: Game): string {
  if (game.frame === 'challenge') return game.concept;
  const screens = (game.places ?? []).map(place => place.screen);
  return screens.find(screen => screen === session.menu) ?? screens[0] ?? lastMenu();
}
