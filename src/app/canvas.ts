// The page's canvas. It is as large as the screen allows, and as sharp as the display.
import * as Phaser from 'phaser';
import { device } from '../device';
import { LANDSCAPE, PORTRAIT } from './state';

declare global {
  /** The page's one game. */
  var game: Phaser.Game;
}

/** Pixels of the canvas, at most, for a pixel of the world. More would cost time and show nothing. */
const DENSEST = 2;

/** Three fingers at once, so that the child can play while its thumb rests on the screen. */
export const input: Phaser.Types.Core.InputConfig = { activePointers: 3 };

/** More than a frame ever saves of the canvas's settings at once. */
const SAVED = 50;

let world = PORTRAIT;

function canvasSize() {
  const { clientWidth, clientHeight } = document.documentElement;
  const fit = Math.min(clientWidth / world.width, clientHeight / world.height);
  const density = Math.min(Math.max(fit * devicePixelRatio, 1), DENSEST);
  return { width: Math.round(world.width * density), height: Math.round(world.height * density) };
}

/** A game that goes on when a frame fails. The framework asks for the next frame only after this one has ended well. */
class SteadyGame extends Phaser.Game {
  private readonly faults = new Set<string>();

  override step(time: number, ms: number) {
    try {
      super.step(time, ms);
    } catch (error) {
      // What was being drawn has left its place and its edges on the canvas.
      for (let i = 0; i < SAVED; i++) (this.context as CanvasRenderingContext2D).restore();
      if (!this.faults.has(String(error))) console.error('A frame has failed:', error);
      this.faults.add(String(error));
    }
  }
}

export function createGame(
  first: Phaser.Types.Scenes.SettingsConfig & Phaser.Types.Scenes.CreateSceneFromObjectConfig,
): Phaser.Game {
  const game = new SteadyGame({
    type: Phaser.CANVAS,
    parent: 'game',
    scale: { mode: Phaser.Scale.FIT, autoCenter: Phaser.Scale.CENTER_BOTH, ...canvasSize() },
    scene: first,
    input,
    transparent: false,
    antialias: true,
    // The last screen stays in sight until the next one covers it, so that nothing flashes black.
    render: { clearBeforeRender: false },
    banner: false,
  });
  window.addEventListener('resize', () => resizeGame(world.width, world.height));
  return game;
}

/** Sets the size of the world, in which screens are laid out. The canvas can have more pixels; only the cameras know. */
function resizeGame(width: number, height: number) {
  world = { width, height };
  document.getElementById('game')?.classList.toggle('wide', width > height);
  const size = canvasSize();
  if (size.width !== game.scale.width || size.height !== game.scale.height) {
    game.scale.setGameSize(size.width, size.height);
  }
}

/** Removes the fish that the page shows until there is a screen. */
export const pageIsReady = () => document.getElementById('waiting')?.remove();

/** Turns the phone upright, for an account screen. */
export function portraitScreen() {
  device.screen.lockOrientation('portrait');
  device.screen.systemBars('lowProfile');
  resizeGame(PORTRAIT.width, PORTRAIT.height);
  void askFullScreen();
}

/** Turns the phone to landscape, for the menus and games. */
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
