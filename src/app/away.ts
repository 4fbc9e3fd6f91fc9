// What runs by its own clock, as a sound does, stands still while the app is away.
import type * as Phaser from 'phaser';

/** Hears of the app's leaving and coming back for as long as the screen stays. */
export function whenAway(screen: Phaser.Scene, hold: () => void, goOn: () => void) {
  const { events } = screen.game;
  events.on('pause', hold).on('resume', goOn);
  screen.events.once('shutdown', () => events.off('pause', hold).off('resume', goOn));
}
