// Troubles of the account screens, and how the child hears of them.
import { MESSAGES } from '../app/messages';
import type { Language } from '../app/session';
import { device } from '../device';
import { onOpenedElsewhere, onRefused } from '../device/database';

/** Its message is for the child. */
export class Trouble extends Error {}
/** The backend has answered, and the answer is no. */
export class Refusal extends Trouble {}

export function tell(error: unknown) {
  if (!(error instanceof Trouble)) console.warn('An account screen failed:', error);
  device.dialogs.toast(error instanceof Trouble ? error.message : MESSAGES.other, 3000);
}

/** Records live for this run only. */
export const tellForgotten = (language?: Language) =>
  device.dialogs.toast(isSecureContext ? MESSAGES.full(language) : MESSAGES.withoutHttps, 6000);

/** Tells what happens to the phone's records, wherever the child is. */
export function watchRecords() {
  onRefused(() => tellForgotten());
  onOpenedElsewhere(async () => {
    await device.dialogs.alert(MESSAGES.otherWindow());
    device.reload();
  });
}
