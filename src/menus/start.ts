// From a tile to its game.
import type { State } from '../app/state';
import type { Tile } from '../catalogue';

/** The game begins at once. A demonstration of the tile's place would play here first. */
export function startGame(menu: State, { game }: Tile) {
  menu.go(game.levels[0].state);
}
