// Friends who get on a measured thing, one for each unit.
import type { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import { arrive, peek } from '../../widgets/friends/visits';
import { popUp } from '../../widgets/stage/joy';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

/** Returns the height of a friend for units of this width, both in pixels. */
const riderOn = (pitch: number) => Math.min(150, 1.25 * pitch);

/** The upper edge of uneven things from left to right: distances from the top, as fractions of the height. */
const HOLLOWS: Record<string, readonly number[]> = {
  crocodile: [0.55, 0.29, 0.17, 0.15, 0.11, 0.15, 0.09, 0.26, 0.26],
  guitar: [0.13, 0, 0.14, 0.08, 0.41, 0.41, 0.32],
  toothbrush: [0.03, 0.02, 0.53, 0.39, 0.39, 0.39],
  snake: [0.26, 0.34, 0.2, 0.19, 0.06],
  skateboard: [0.21, 0.25, 0.25, 0.25, 0.21],
  toolbox: [0.17, 0, 0.17],
  broom: [0.08, 0.25, 0.43, 0.46, 0.45, 0.43],
  saw: [0.18, 0.02, 0.15, 0.34],
};

/** Those who look out of a car or a bus. They have no tails, whose ends would float beside them. */
const PASSENGERS: readonly FriendName[] = ['rabbit', 'bear', 'frog', 'panda', 'koala', 'hedgehog'];
/** The edge over which passengers look out: its distance from the top, as a fraction of the height. */
const EDGES: Record<string, number> = { bus: 0.5, car: 0.29 };

/** Returns a seat over each unit, on the thing's upper edge and low enough for the ears to stay below the bar. */
function seatsOn(name: string, thing: Thing, units: readonly Spot[], size: number): Spot[] {
  const { top, height } = thing.getBounds();
  const hollows = HOLLOWS[name] ?? [0];
  return units.map(({ x }, i) => {
    const hollow = hollows[Math.floor(((i + 0.5) / units.length) * hollows.length)];
    return { x, y: Math.max(SCREEN.top + size, top + hollow * height + 16) };
  });
}

/**
 * Returns how friends get on a measured thing. In a car or a bus they look out, and the `host` stays where it is. On other things
 * they sit, and the `host` has the last seat.
 */
export function riders(stage: Stage, host: Friend, name: string, thing: Thing, units: readonly Spot[]) {
  const size = riderOn(units[1].x - units[0].x);
  if (name in EDGES) {
    host.party = { x: host.x, y: host.y + host.height / 2, size: host.height, star: stage.star };
    return () => lookOut(stage, thing, { units, edge: EDGES[name], size });
  }
  const seats = seatsOn(name, thing, units, size);
  host.party = { ...seats[units.length - 1], size, star: stage.star };
  return () => arrive(stage, seats.slice(0, -1), size, { falls: true });
}

async function lookOut(
  stage: Stage,
  thing: Thing,
  { units, edge, size }: { units: readonly Spot[]; edge: number; size: number },
) {
  const { top, height } = thing.getBounds();
  for (const [i, { x }] of units.entries()) {
    sound('pop');
    void popUp(stage, peek(stage, PASSENGERS[i % PASSENGERS.length], { x, y: top + edge * height }, size));
    await stage.pause(85);
  }
}
