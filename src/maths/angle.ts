// An angle as data. Two directions alone could not tell 280 degrees from 80, so an angle also knows which way it turns, and how
// far.
import { wrap } from './plane';

/**
 * An angle whose first arm points to `first`. Its second arm lies `turn` degrees further, anticlockwise (1) or clockwise (-1).
 */
export interface Angle {
  first: number;
  sense: 1 | -1;
  turn: number;
}
export type Arm = 'first' | 'second';

/** Returns the direction of an arm. */
export const armOf = ({ first, sense, turn }: Angle, arm: Arm) => wrap(arm === 'first' ? first : first + sense * turn);

/** Returns the other angle between the same arms. */
const otherOf = ({ first, sense, turn }: Angle): Angle => ({ first, sense: sense > 0 ? -1 : 1, turn: 360 - turn });

/** Two arms have two angles between them. Returns the one that the child means when it is to make the angle `wanted`. */
export const meant = (angle: Angle, wanted: number): Angle =>
  (wanted < 180 && angle.turn > 180) || (wanted === 360 && angle.turn === 0) ? otherOf(angle) : angle;

/** A full turn stays full until the arm is moved further than this. A finger is seldom exact. */
const FULL_TURN_HOLD = 15;
/** Arms stop at multiples of this, since a finger is no more exact. */
const STEP = 5;

/**
 * Returns the angle after one arm has been moved to another direction, by the shorter way. The angle opens to `most` degrees:
 * an arm that is moved further stays at the nearer end. With 360 it can open all the way round.
 */
export function moveArm(angle: Angle, arm: Arm, towards: number, most = 180): Angle {
  const { first, sense, turn } = angle;
  const way = wrap(towards - armOf(angle, arm) + 180) - 180;
  const opened = turn + sense * way * (arm === 'second' ? 1 : -1);
  const rested = Math.round(opened / STEP) * STEP;
  const [least, far] = most < 360 ? [most / 2 - 180, most / 2 + 180] : [0, 360 + FULL_TURN_HOLD];
  const passed = rested < least ? 360 : rested > far ? -360 : 0;
  const now = Math.min(most, Math.max(0, rested + passed));
  return { first: arm === 'second' ? first : wrap(first + sense * (turn - now)), sense, turn: now };
}
