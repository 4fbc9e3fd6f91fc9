// Troubles of the account screens, and how the child hears of them.
import { MESSAGES } from '../app/messages';
import { device } from '../device';
import { onOpenedElsewhere, onRefused } from '../records/database';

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
