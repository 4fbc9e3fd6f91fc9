// The child's wallet of the challenges. It is stored at every change, so that closing the app loses nothing.
import { device } from '../device';
import { session } from './session';

const FIRST = 50;
/** For playing a challenge again. */
export const REPLAY_COST = 5;

const key = () => `${session.avatarName}Score`;

export function storeWallet(points: number) {
  session.score = points;
  device.store.set(key(), String(points));
}

/** An empty wallet is filled again. A missing one is not stored before it changes: its copy may only be late. */
export function restoreWallet() {
  const stored = device.store.get(key());
  session.score = Number.parseInt(stored ?? '', 10) || FIRST;
  if (stored !== null && !Number.parseInt(stored, 10)) storeWallet(FIRST);
}
