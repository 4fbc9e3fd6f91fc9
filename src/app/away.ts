// Pauses what has its own clock, such as a sound, while the app is in the background.
import type * as Phaser from 'phaser';

/** Calls `hold` when the app goes to the background and `goOn` when it comes back, until the screen closes. */
export function whenAway(screen: Phaser.Scene, hold: () => void, goOn: () => void) {
  const { events } = screen.game;
  events.on('pause', hold).on('resume', goOn);
  screen.events.once('shutdown', () => events.off('pause', hold).off('resume', goOn));
}
