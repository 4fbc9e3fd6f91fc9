// A pop-up over the open question. It stays until the child closes it.
import type * as Phaser from 'phaser';
import type { State } from '../app/state';
import { PALETTE } from '../colours';
import { Surface } from '../widgets/stage/surface';
import type { Thing } from '../widgets/stage/thing';
import { pressable } from '../widgets/stage/touch';

/** The button that opened the pop-up. */
export type Helper = 'wand' | 'bulb';

const SCALE = 0.84;

interface Popup {
  /** The container for what is shown, a little smaller than the screen. */
  floor: Phaser.GameObjects.Container;
  /** The surface above the floor, for buttons. */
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
  // The mask hides whatever leaves the small screen.
  const screen = state.add
    .graphics()
    .fillRect(floor.x, floor.y, 960 * SCALE, 540 * SCALE)
    .setVisible(false);
  floor.setMask(screen.createGeometryMask());
  const frame = new Surface(state);
  // The zone keeps touches from the examples, which the child only watches.
  frame.zone(480, 270, 960, 540).setInteractive();
  frame.picture(helper, 44, 40);
  return { floor, frame, cross: pressable(frame.picture('close', 918, 40), close) };
}
