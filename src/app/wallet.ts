// The child's wallet, whose points are won and spent in challenges. Every change is stored, so closing the app loses nothing.
import { device } from '../device';
import { session } from './session';

/** The points in a new wallet. */
const FIRST = 50;
/** The points that it costs to play a challenge again. */
export const REPLAY_COST = 5;

const key = () => `${session.avatarName}Score`;

export function storeWallet(points: number) {
  session.score = points;
  device.store.set(key(), String(points));
}

/**
 * Reads the wallet of the child. An empty one is filled again. A missing one is not stored yet, since its copy may still come.
 */
export function restoreWallet() {
  const stored = device.store.get(key());
  session.score = Number.parseInt(stored ?? '', 10) || FIRST;
  if (stored !== null && !Number.parseInt(stored, 10)) storeWallet(FIRST);
}
