// The browser's side of `npm run look`: plays one game by its own next moves, step by step, with its real pictures.
import { drawnFiles } from '../../content/drawnFiles';
import { lettersReady } from '../../src/app/fonts';
import { session } from '../../src/app/session';
import { picturesHere } from '../../src/app/sheet';
import { games } from '../../src/catalogue';
import { device, useDevice } from '../../src/device';
import { rounds } from '../../src/levels/level';
import { Child } from '../child';

let child: Child;

const look = {
  async open(state: string, seed: string) {
    useDevice({ ...device, files: await drawnFiles() });
    session.baseUrl = '';
    const game = games.find(({ levels }) => levels.some(level => level.state === state));
    if (!game?.levels[0].activity) throw new Error(`"${state}" is no built game`);
    await lettersReady('0123');
    child = await Child.opens(game, { seed, drawn: true });
    return rounds(game);
  },
  /** Makes the next touches; tells which question is open then, and whether it waits for the child. */
  async play(touches: number) {
    for (let i = 0; i < touches; i++) await child.step();
    await look.wait(16);
    return { question: child.level?.sceneCount ?? 0, waits: child.level?.stage?.next() !== undefined };
  },
  /** What came or was dropped last is in its place from the next frame on. */
  async wait(ms: number) {
    await picturesHere();
    await child.wait(ms);
  },
};
export type Look = typeof look;

Object.assign(window, { look });
