// Lets you play a game yourself, from the state that stands after "#" in the address.
import { drawnFiles } from '../../content/drawnFiles';
import { session } from '../../src/app/session';
import { gameOf } from '../../src/catalogue';
import { device, useDevice } from '../../src/device';
import { withGames } from '../play/child';

const state = location.hash.slice(1);
const row = gameOf(state);
if (!row) throw new Error(`"${state}" is no game`);
useDevice({ ...device, files: await drawnFiles() });
session.baseUrl = '';
const game = await withGames([row]);
game.scene.getScene('menu').scene.start(state, { shown: true });
