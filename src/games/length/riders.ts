// Friends who sit on a measured thing, one for each unit.

import { arrive } from '../../widgets/friends/visits';
import { SCREEN } from '../../widgets/stage/screen';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

/** Returns the height of a friend for units of this width, both in pixels. */
export const riderOn = (pitch: number) => Math.min(150, 1.25 * pitch);

/** The upper edge of uneven things from left to right: distances from the top, as fractions of the height. */
const HOLLOWS: Record<string, readonly number[]> = {
  crocodile: [0.55, 0.29, 0.17, 0.15, 0.11, 0.15, 0.09, 0.26, 0.26],
  guitar: [0.13, 0, 0.14, 0.08, 0.41, 0.41, 0.32],
  toothbrush: [0.03, 0.02, 0.53, 0.39, 0.39, 0.39],
  snake: [0.26, 0.34, 0.2, 0.19, 0.06],
  car: [0.42, 0.07, 0, 0.03],
  skateboard: [0.21, 0.25, 0.25, 0.25, 0.21],
  toolbox: [0.17, 0, 0.17],
  broom: [0.08, 0.25, 0.43, 0.46, 0.45, 0.43],
  saw: [0.18, 0.02, 0.15, 0.34],
};

/** Returns a seat over each unit, on the thing's upper edge and low enough for the ears to stay below the bar. */
export function seatsOn(name: string, thing: Thing, units: readonly Spot[]): Spot[] {
  const highest = SCREEN.top + riderOn(units[1].x - units[0].x);
  const { top, height } = thing.getBounds();
  const hollows = HOLLOWS[name] ?? [0];
  return units.map(({ x }, i) => {
    const hollow = hollows[Math.floor(((i + 0.5) / units.length) * hollows.length)];
    return { x, y: Math.max(highest, top + hollow * height + 16) };
  });
}

/** Lets friends land on the free seats. */
export const board = (stage: Stage, seats: readonly Spot[], pitch: number) =>
  arrive(stage, seats, riderOn(pitch), { falls: true });
