// An angle as data: where it starts, which way it turns, and how far. So 280 degrees never look like 80.
import { wrap } from './plane';

/** The way of its second arm from the first one, against the clock (1) or with it (-1). */
export interface Angle {
  first: number;
  sense: 1 | -1;
  turn: number;
}
export type Arm = 'first' | 'second';

/** Where an arm points. */
export const armOf = ({ first, sense, turn }: Angle, arm: Arm) => wrap(arm === 'first' ? first : first + sense * turn);

/** The other angle between the same arms. */
const otherOf = ({ first, sense, turn }: Angle): Angle => ({ first, sense: sense > 0 ? -1 : 1, turn: 360 - turn });

/** Two arms enclose two angles. Whoever wants less than half a turn means the smaller one; closed arms can be a whole turn. */
export const meant = (angle: Angle, wanted: number): Angle =>
  (wanted < 180 && angle.turn > 180) || (wanted === 360 && angle.turn === 0) ? otherOf(angle) : angle;

/** A whole turn holds the arm so long: a finger that shows it is seldom exact. */
const HOLD = 15;
/** Arms rest at every fifth degree: a finger is no finer. */
const REST = 5;

/**
 * The angle after one arm is led towards a direction, by the shorter way. Where it opens no further than `most`, an arm that is
 * led beyond lies at the nearer end; where it may open all the way round, an arm that passes the other one goes on.
 */
export function led(angle: Angle, arm: Arm, towards: number, most = 180): Angle {
  const { first, sense, turn } = angle;
  const way = wrap(towards - armOf(angle, arm) + 180) - 180;
  const opened = turn + sense * way * (arm === 'second' ? 1 : -1);
  const rested = Math.round(opened / REST) * REST;
  const [least, far] = most < 360 ? [most / 2 - 180, most / 2 + 180] : [0, 360 + HOLD];
  const passed = rested < least ? 360 : rested > far ? -360 : 0;
  const now = Math.min(most, Math.max(0, rested + passed));
  return { first: arm === 'second' ? first : wrap(first + sense * (turn - now)), sense, turn: now };
}
