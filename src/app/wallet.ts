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

/** An empty wallet is filled again, like a missing one. */
export function restoreWallet() {
  const stored = Number.parseInt(device.store.get(key()) ?? '', 10);
  if (stored) session.score = stored;
  else storeWallet(FIRST);
}
