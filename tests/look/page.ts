// The browser's side of `npm run look`: plays one game by its own next moves, step by step, with its real pictures.
import { lettersReady } from '../../src/app/fonts';
import { session } from '../../src/app/session';
import { games } from '../../src/catalogue';
import { device, useDevice } from '../../src/device';
import type { Files } from '../../src/device/device';
import { rounds } from '../../src/levels/level';
import { Child } from '../child';

/** Drawn pictures and frame lists by their path, as addresses that hold them. */
const filesOf = (drawn: Record<string, string>): Files => ({
  ...device.files,
  read: async path => (drawn[path] ? (await fetch(drawn[path])).blob() : undefined),
  address: async path => drawn[path],
  exists: async path => path in drawn,
  list: async folder =>
    Object.keys(drawn).flatMap(path => (path.startsWith(`${folder}/`) ? [path.slice(folder.length + 1)] : [])),
});

let child: Child;

const look = {
  async open(drawn: Record<string, string>, state: string, seed: string) {
    useDevice({ ...device, files: filesOf(drawn) });
    session.baseUrl = '';
    const game = games.find(({ levels }) => levels.some(level => level.state === state));
    if (!game?.levels[0].activity) throw new Error(`"${state}" is no built game`);
    await lettersReady('0123');
    child = await Child.opens(game, { seed });
    return rounds(game);
  },
  /** Makes the next touches; tells where the game stands then. */
  async play(touches: number) {
    for (let i = 0; i < touches; i++) await child.step();
    return { at: child.at, question: child.level?.sceneCount ?? 0 };
  },
  wait: (ms: number) => child.wait(ms),
};
export type Look = typeof look;

Object.assign(window, { look });
