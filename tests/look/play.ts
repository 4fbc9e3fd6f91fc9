// Lets you play a game yourself, from the state that stands after "#" in the address. What the child would hear is written below.
import { drawnFiles } from '../../content/drawnFiles';
import { lettersReady } from '../../src/app/fonts';
import { session } from '../../src/app/session';
import { gameOf } from '../../src/catalogue';
import { device, useDevice } from '../../src/device';
import { Voice } from '../../src/levels/voice';
import { type Prompt, spoken } from '../../src/words/prompt';
import { withGames } from '../play/child';

const words = import.meta.glob<Record<string, Prompt>>('../../src/games/*/words.ts', { import: 'words' });

const state = location.hash.slice(1);
const row = gameOf(state);
if (!row) throw new Error(`"${state}" is no game`);
useDevice({ ...device, files: await drawnFiles() });
session.baseUrl = '';
await lettersReady();
const game = await withGames([row]);
const said = document.body.appendChild(document.createElement('p'));
said.style.font = '26px myfont';
Voice.prototype.getVoice = async (path, values) => {
  const [family, name] = path.split('/');
  const prompts = await words[`../../src/games/${family}/words.ts`]();
  said.textContent = spoken(prompts[name], 'English', values);
};
game.scene.getScene('menu').scene.start(state, { shown: true });
