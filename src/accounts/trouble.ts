// The errors of the account screens, and the messages that tell the child.
import { MESSAGES } from '../app/messages';
import type { Language } from '../app/session';
import { device } from '../device';
import { onOpenedElsewhere, onRefused } from '../device/database';

/** An error whose message is for the child. */
export class Trouble extends Error {}
/** The backend has answered, but refuses. */
export class Refusal extends Trouble {}

/** Shows the child what has gone wrong. */
export function showTrouble(error: unknown) {
  if (!(error instanceof Trouble)) console.warn('An account screen failed:', error);
  device.dialogs.toast(error instanceof Trouble ? error.message : MESSAGES.other, 3000);
}

/** Tells the child that its records are lost when the app closes. */
export const tellNotStored = (language?: Language) =>
  device.dialogs.toast(isSecureContext ? MESSAGES.full(language) : MESSAGES.withoutHttps, 6000);

/** Tells the child, on whatever screen it is, when its records cannot be stored or another window takes them. */
export function watchRecords() {
  onRefused(() => tellNotStored());
  onOpenedElsewhere(async () => {
    await device.dialogs.alert(MESSAGES.otherWindow());
    device.reload();
  });
}
