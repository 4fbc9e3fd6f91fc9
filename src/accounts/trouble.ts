// What a child is told when something goes wrong.
import { device } from '../device';
import { onOpenedElsewhere, onRefused } from '../records/database';

export const MESSAGES = {
  offline: 'please check your internet connection and try again',
  login: 'Login failed, please try again',
  getchild: 'Fetching profile failed, please try again',
  packs: 'Download Failed please try again',
  other: 'something went wrong Try Again',
  noRoom: 'This phone has no room to remember you. You can play, but next time you start anew.',
  otherWindow: 'The games are open in another window. Press OK to play here.',
};

/** Its message is for the child. */
export class Trouble extends Error {}
/** The backend has answered, and the answer is no. */
export class Refusal extends Trouble {}

export function tell(error: unknown) {
  if (!(error instanceof Trouble)) console.warn('An account screen failed:', error);
  device.dialogs.toast(error instanceof Trouble ? error.message : MESSAGES.other, 3000);
}

export const tellNoRoom = () => device.dialogs.toast(MESSAGES.noRoom, 6000);

/** Tells what happens to the phone's records, wherever the child is. */
export function watchRecords() {
  onRefused(tellNoRoom);
  onOpenedElsewhere(async () => {
    await device.dialogs.alert(MESSAGES.otherWindow);
    device.reload();
  });
}
