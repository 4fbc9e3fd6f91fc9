// What a child is told when something goes wrong.
import { device } from '../device';

export const MESSAGES = {
  offline: 'please check your internet connection and try again',
  login: 'Login failed, please try again',
  getchild: 'Fetching profile failed, please try again',
  packs: 'Download Failed please try again',
  other: 'something went wrong Try Again',
};

/** Its message is for the child. */
export class Trouble extends Error {}

export function tell(error: unknown) {
  if (!(error instanceof Trouble)) console.warn('An account screen failed:', error);
  device.dialogs.toast(error instanceof Trouble ? error.message : MESSAGES.other, 3000);
}
