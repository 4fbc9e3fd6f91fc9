// From a tile to its game.
import type { State } from '../app/state';
import type { Tile } from '../catalogue';
import { demonstrate } from '../levels/demo';

/** The game begins with its demonstration. Those of grades 6 to 8 show theirs themselves. */
export async function startGame(menu: State, { game, place }: Tile) {
  const shown = game.frame !== 'senior' && (await demonstrate(menu, game, place.demo));
  if (!shown) menu.go(game.levels[0].state);
}
