// A pop-up over the open question, which waits below. It stays until the child closes it.
import type * as Phaser from 'phaser';
import type { State } from '../app/state';
import { PALETTE } from '../colours';
import { Surface } from '../widgets/stage/surface';
import type { Thing } from '../widgets/stage/thing';
import { pressable } from '../widgets/stage/touch';

/** What the child asked for help. */
export type Helper = 'wand' | 'bulb';

const SCALE = 0.84;

interface Popup {
  /** What is shown lies here, a little smaller than the screen. */
  floor: Phaser.GameObjects.Container;
  /** Above it. */
  frame: Surface;
  cross: Thing;
}

export function openPopup(state: State, helper: Helper, done: () => void): Popup {
  const close = () => void state.scene.stop();
  state.onBack(close);
  state.events.once('shutdown', done);
  state.add.rectangle(480, 270, 960, 540, PALETTE.ink, 0.7);
  state.add.rectangle(480, 286, 960 * SCALE + 12, 540 * SCALE + 12, PALETTE.paper).setRounded(10);
  const floor = state.add.container(480 - 480 * SCALE, 286 - 270 * SCALE).setScale(SCALE);
  // Who leaves the screen is seen no more.
  const screen = state.add
    .graphics()
    .fillRect(floor.x, floor.y, 960 * SCALE, 540 * SCALE)
    .setVisible(false);
  floor.setMask(screen.createGeometryMask());
  const frame = new Surface(state);
  // The child watches: touches on what is shown end here.
  frame.zone(480, 270, 960, 540).setInteractive();
  frame.picture(helper, 44, 40);
  return { floor, frame, cross: pressable(frame.picture('close', 918, 40), close) };
}
