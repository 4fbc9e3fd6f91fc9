// Finds the menu that a game's back button leads to.
import { session } from '../app/session';
import type { Game } from '../catalogue/game';

/** The menu that the child was in last, or the entry screen before any menu was opened. */
export const lastMenu = () => session.menu || 'mainScreen';

/** The menu that the child came from, if the game is in it; otherwise the first one that shows the game. */
export function menuOf(game: Game): string {
  if (game.frame === 'challenge') return game.concept;
  const screens = (game.places ?? []).map(place => place.screen);
  return screens.find(screen => screen === session.menu) ?? screens[0] ?? lastMenu();
}
