// What each kind of friend does for joy, besides laughing and lifting its arms.
import { leaping, thereAndBack } from '../stage/joy';
import type { FriendName } from './kinds';

/**
 * How a friend stands at one moment. Its feet are `aside` and `high` from their place, in units of the drawing. `lean` turns its
 * body and `head` only its head, in degrees.
 */
export interface Pose {
  aside: number;
  high: number;
  lean: number;
  head: number;
}
/** Returns the pose at a moment of the joy, from 0 to 1. */
type Joy = (t: number) => Partial<Pose>;

/** The height of the middle of the body, in units of the drawing. */
const BELLY = 55;
const TURN = 2 * Math.PI;
/** The highest leap, in units of the drawing. */
const HIGHEST = 62;

const hops: Joy = t => ({ high: 26 * leaping(t) });
const leaps: Joy = t => ({ high: HIGHEST * thereAndBack(t) });
const skips: Joy = t => ({ aside: 16 * Math.sin(TURN * t), high: 16 * thereAndBack((2 * t) % 1) });
const sways: Joy = t => ({ lean: 11 * Math.sin(2 * TURN * t) });
const flutters: Joy = t => ({ high: 34 * thereAndBack(t), lean: 7 * Math.sin(4 * TURN * t) });
/** Rolls over once, round its belly. */
const rolls: Joy = t => ({
  aside: -BELLY * Math.sin(TURN * t),
  high: BELLY * (1 - Math.cos(TURN * t)) + 12 * thereAndBack(t),
  lean: 360 * t,
});
const turnsHead: Joy = t => ({ head: 360 * t });

const JOYS: { readonly [kind in FriendName]?: Joy } = {
  frog: leaps,
  rabbit: leaps,
  kangaroo: leaps,
  squirrel: leaps,
  panda: rolls,
  hedgehog: rolls,
  pig: rolls,
  otter: rolls,
  owl: turnsHead,
  bear: sways,
  'polar-bear': sways,
  koala: sways,
  elephant: sways,
  giraffe: sways,
  cow: sways,
  robot: sways,
  octopus: sways,
  duck: flutters,
  hen: flutters,
  rooster: flutters,
  parrot: flutters,
  kingfisher: flutters,
  bee: flutters,
  ladybird: flutters,
  dragon: flutters,
  penguin: skips,
  monkey: skips,
  crocodile: skips,
  dinosaur: skips,
  monster: skips,
  girl: skips,
  boy: skips,
};

/** The room for joy: whether there is any beside the friend, and how much there is above it, in units of the drawing. */
interface Room {
  beside: boolean;
  above: number;
}
/** Returns the pose of a friend at a moment of its joy. Nobody rolls off the screen or leaps behind the bar. */
export function poseOf(kind: FriendName, t: number, { beside, above }: Room): Pose {
  const joy = JOYS[kind] ?? hops;
  const pose = { aside: 0, high: 0, lean: 0, head: 0, ...(joy === rolls && !beside ? sways : joy)(t) };
  if (joy !== rolls) pose.high *= Math.min(1, Math.max(0.2, above / HIGHEST));
  return pose;
}
