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

/** Arms rest at every fifth degree: a finger is no finer. */
const REST = 5;

/** The angle after one arm is led towards a direction, by the shorter way. It never opens past `most`, nor closes past 0. */
export function led(angle: Angle, arm: Arm, towards: number, most = 180): Angle {
  const { first, sense, turn } = angle;
  const way = wrap(towards - armOf(angle, arm) + 180) - 180;
  const opened = turn + sense * way * (arm === 'second' ? 1 : -1);
  const now = Math.min(most, Math.max(0, Math.round(opened / REST) * REST));
  return { first: arm === 'second' ? first : wrap(first + sense * (turn - now)), sense, turn: now };
}
