// Runs inside the page: opens games as a menu does, and compares the time with that of simple work.
import type * as Phaser from 'phaser';
import { drawnFiles } from '../content/drawnFiles';
import { pictureFolders } from '../src/app/pictureFolders';
import { makeRoom } from '../src/app/pictures';
import { picturesHere } from '../src/app/sheet';
import { games } from '../src/catalogue';
import { device, useDevice } from '../src/device';
import type { Level } from '../src/levels/level';
import { registerMenus } from '../src/menus';
import { Menu } from '../src/menus/menu';
import { withGames } from '../tests/play/child';
import { median } from './figure';

useDevice({ ...device, files: await drawnFiles() });
const game = await withGames(games, 2);
/** A picture as large as the screen. */
const ground = (await device.files.read(`${pictureFolders('shared').pictures}/bench.webp`))!;

const running = () => game.scene.getScenes(true).at(-1);
const stage = (state: string) => (running()?.scene.key === state ? (running() as Level).stage : undefined);

// Frames follow one another without a pause. Nothing is painted: on a phone that is the work of the graphics chip.
game.loop.stop();
for (const way of ['drawImage', 'fillRect', 'fill', 'stroke']) Object.assign(game.context, { [way]() {} });

let now = performance.now();
function step() {
  now += 16;
  game.step(now, 16);
}

const { port1: here, port2: there } = new MessageChannel();
const breath = () =>
  new Promise<void>(done => {
    here.onmessage = () => done();
    there.postMessage(null);
  });

/** Runs the game until something is true. Returns the milliseconds that it took. */
async function until(so: () => unknown) {
  const start = performance.now();
  for (; !so(); step()) {
    if (performance.now() - start > 60_000) throw new Error(`Stuck for a minute at "${running()?.scene.key}"`);
    await breath();
  }
  return performance.now() - start;
}

/** Returns the typical milliseconds of eight frames: other work of the machine disturbs only some of the parts. */
function frames() {
  const parts = Array.from({ length: 25 }, () => {
    const start = performance.now();
    for (let i = 0; i < 8; i++) step();
    return performance.now() - start;
  });
  return median(parts);
}

/** Decodes ten pictures as large as the screen. Returns the milliseconds that it took. */
function decoding() {
  let decoded = 0;
  const decode = async () => {
    (await createImageBitmap(ground)).close();
    decoded++;
  };
  for (let i = 0; i < 10; i++) void decode();
  return until(() => decoded === 10);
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
    running()!.scene.start('menu');
    await until(() => running()?.scene.key === 'menu');
    makeRoom(0);
    running()!.scene.start(state, { shown: true });
    return until(() => stage(state)?.box.list.length && running()!.scene.isVisible());
  },

  /** Compares the opening of a game with the decoding of ten large pictures, and its frames with those of 400 small pictures. */
  async cost(state: string) {
    running()!.scene.start('menu');
    await until(() => running()?.scene.key === 'menu');
    for (let i = 0; i < 400; i++) running()!.add.image((i * 37) % 960, (i * 53) % 540, '__DEFAULT');
    const plain = frames();
    const decoded = await decoding();
    const opening = (await bench.open(state)) / decoded;
    await until(() => stage(state)?.next());
    return { opening, frame: frames() / plain };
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
