// Runs inside the page: opens games as a menu does, and measures them.
import type * as Phaser from 'phaser';
import { drawnFiles } from '../content/drawnFiles';
import { makeRoom } from '../src/app/pictures';
import { picturesHere } from '../src/app/sheet';
import { games } from '../src/catalogue';
import { device, useDevice } from '../src/device';
import type { Level } from '../src/levels/level';
import { registerMenus } from '../src/menus';
import { Menu } from '../src/menus/menu';
import { withGames } from '../tests/play/child';

useDevice({ ...device, files: await drawnFiles() });
const game = await withGames(games, 2);

const running = () => game.scene.getScenes(true).at(-1);
const stage = (state: string) => (running()?.scene.key === state ? (running() as Level).stage : undefined);

/** Waits until something is true, and returns the milliseconds that it took. */
async function until(so: () => unknown) {
  const start = performance.now();
  while (!so()) {
    if (performance.now() - start > 20_000) throw new Error(`Waited in vain at "${running()?.scene.key}"`);
    await new Promise(requestAnimationFrame);
  }
  return performance.now() - start;
}

/**
 * Switches painting off and on. On a phone the graphics chip paints, which is missing here, so nothing is painted while a game
 * is measured.
 */
function paint(on: boolean) {
  const canvas = game.context as unknown as Record<string, unknown>;
  for (const way of ['drawImage', 'fillRect', 'fill', 'stroke']) {
    if (on) delete canvas[way];
    else canvas[way] = () => {};
  }
}

/** Returns the first state of each family. */
async function oneOfEach() {
  const states = new Map<string, string>();
  for (const { levels } of games) {
    const { family } = await levels[0].activity();
    if (!states.has(family)) states.set(family, levels[0].state);
  }
  return [...states.values()];
}

const bench = {
  states: () => games.map(({ levels }) => levels[0].state),

  /** Returns the milliseconds from the tap in the menu until the first question can be seen. No picture is decoded before. */
  async open(state: string) {
    running()?.scene.start('menu');
    await until(() => running()?.scene.key === 'menu');
    makeRoom(0);
    paint(false);
    running()!.scene.start(state, { shown: true });
    const took = await until(() => stage(state)?.box.list.length && running()!.scene.isVisible());
    paint(true);
    return took;
  },

  /** Returns the mean milliseconds that the processor needs for a frame, once the child can touch something. */
  async frame(state: string) {
    await until(() => stage(state)?.next());
    game.loop.stop();
    paint(false);
    const start = performance.now();
    const frames = 60;
    for (let i = 1; i <= frames; i++) game.step(start + 16 * i, 16);
    const cost = (performance.now() - start) / frames;
    paint(true);
    game.loop.start(game.loop.callback);
    return cost;
  },

  /** Opens all menus and a game of each of ten families. Returns the most bytes that decoded pictures took on the way. */
  async tour() {
    globalThis.game = game;
    registerMenus(game);
    const menus = game.scene.scenes.filter(scene => scene instanceof Menu).map(({ sys }) => sys.settings.key);
    let most = 0;
    for (const state of [...menus, ...(await oneOfEach()).slice(0, 10)]) {
      running()!.scene.start(state, { shown: true });
      // A progress bar may be there first. The screen itself lies in containers.
      await until(() => running()?.scene.key === state && running()!.children.getFirst('type', 'Container'));
      await picturesHere();
      most = Math.max(most, bench.pictures());
    }
    return most;
  },

  /** Returns the bytes of the decoded pictures in the game. */
  pictures: () =>
    Object.values(game.textures.list as Record<string, Phaser.Textures.Texture>)
      .flatMap(({ source }) => source)
      .filter(({ image }) => (image as unknown) instanceof ImageBitmap)
      .reduce((bytes, { width, height }) => bytes + 4 * width * height, 0),
};
export type Bench = typeof bench;

Object.assign(window, { bench });
