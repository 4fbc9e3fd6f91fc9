// The one canvas: it fills the screen as far as the picture's shape allows, and is as dense as the display.
import * as Phaser from 'phaser';
import { device } from '../device';
import { LANDSCAPE, PORTRAIT } from './state';

declare global {
  /** The page's one game. */
  var game: Phaser.Game;
}

/** More dots for one of the picture's would only cost time. */
const DENSEST = 2;

/** A thumb that rests on the screen must not keep the other fingers from playing. */
export const input: Phaser.Types.Core.InputConfig = { activePointers: 3 };

let world = PORTRAIT;

function canvasSize() {
  const { clientWidth, clientHeight } = document.documentElement;
  const fit = Math.min(clientWidth / world.width, clientHeight / world.height);
  const density = Math.min(Math.max(fit * devicePixelRatio, 1), DENSEST);
  return { width: Math.round(world.width * density), height: Math.round(world.height * density) };
}

export function createGame(
  first: Phaser.Types.Scenes.SettingsConfig & Phaser.Types.Scenes.CreateSceneFromObjectConfig,
): Phaser.Game {
  const game = new Phaser.Game({
    type: Phaser.CANVAS,
    parent: 'game',
    scale: { mode: Phaser.Scale.FIT, autoCenter: Phaser.Scale.CENTER_BOTH, ...canvasSize() },
    scene: first,
    input,
    transparent: false,
    antialias: true,
    // The last screen stays in sight until the next one is laid over it: no change of screens flashes black.
    render: { clearBeforeRender: false },
    banner: false,
  });
  window.addEventListener('resize', () => resizeGame(world.width, world.height));
  return game;
}

/** Sets the size of the world. The canvas may hold more dots; only the cameras know. */
function resizeGame(width: number, height: number) {
  world = { width, height };
  document.getElementById('game')?.classList.toggle('wide', width > height);
  const size = canvasSize();
  if (size.width !== game.scale.width || size.height !== game.scale.height) {
    game.scale.setGameSize(size.width, size.height);
  }
}

/** The page shows a fish of its own until the first screen stands. */
export const pageIsReady = () => document.getElementById('waiting')?.remove();

/** What the account screens open with. */
export function portraitScreen() {
  device.screen.lockOrientation('portrait');
  device.screen.systemBars('lowProfile');
  resizeGame(PORTRAIT.width, PORTRAIT.height);
  void askFullScreen();
}

/** What the menus open with. */
export function landscapeScreen() {
  device.screen.lockOrientation('landscape');
  device.screen.systemBars('fullScreen');
  resizeGame(LANDSCAPE.width, LANDSCAPE.height);
}

export async function askFullScreen() {
  try {
    await device.screen.immersive();
    console.log('Immersive mode set successfully.');
  } catch (error) {
    console.log('Error setting immersive mode:', error);
  }
}
