// Runs inside the page: opens games as a menu does and tells what it took.
import type * as Phaser from 'phaser';
import { drawnFiles } from '../content/drawnFiles';
import { unloadPictures } from '../src/app/pictures';
import { games, isBuilt } from '../src/catalogue';
import { device, useDevice } from '../src/device';
import type { Level } from '../src/levels/level';
import { withGames } from '../tests/child';

const built = games.filter(isBuilt);
useDevice({ ...device, files: await drawnFiles() });
const game = await withGames(built, 2);

const running = () => game.scene.getScenes(true).at(-1);
const stage = (state: string) => (running()?.scene.key === state ? (running() as Level).stage : undefined);

/** Runs frame by frame, at most as long as a child would wait. */
async function until(so: () => unknown) {
  const start = performance.now();
  while (!so()) {
    if (performance.now() - start > 20_000) throw new Error(`Waited in vain at "${running()?.scene.key}"`);
    await new Promise(requestAnimationFrame);
  }
  return performance.now() - start;
}

const bench = {
  states: () => built.map(({ levels }) => levels[0].state),

  /** Milliseconds from the tap in the menu to the first question, with the game's own pictures still in their files. */
  async open(state: string) {
    running()?.scene.start('menu');
    await until(() => running()?.scene.key === 'menu');
    for (const family of ['counting', 'algebra'] as const) unloadPictures(family);
    running()!.scene.start(state, { shown: true });
    return until(() => stage(state)?.next());
  },

  /** The mean milliseconds that a frame takes the processor. Its dots are the graphics chip's work, which is missing here. */
  frame() {
    game.loop.stop();
    const start = performance.now();
    const frames = 60;
    for (let i = 1; i <= frames; i++) game.step(start + 16 * i, 16);
    const cost = (performance.now() - start) / frames;
    game.loop.start(game.loop.callback);
    return cost;
  },

  /** Bytes of the pictures in the game. */
  pictures: () =>
    Object.values(game.textures.list as Record<string, Phaser.Textures.Texture>)
      .flatMap(({ source }) => source)
      .reduce((bytes, { width, height }) => bytes + 4 * width * height, 0),
};
export type Bench = typeof bench;

Object.assign(window, { bench });
