// Friends who fit on what was measured: for each unit there is a seat.
import { arrive } from '../../widgets/friend';
import { SCREEN } from '../../widgets/room';
import type { Spot, Stage, Thing } from '../../widgets/stage';

const LARGEST = 150;
/** How far down an uneven thing begins, from its left end to its right one, in parts of its height. */
const HOLLOWS: Record<string, readonly number[]> = {
  crocodile: [0.55, 0.29, 0.17, 0.15, 0.11, 0.15, 0.09, 0.26, 0.26],
  guitar: [0.13, 0, 0.14, 0.08, 0.41, 0.41, 0.32],
  toothbrush: [0.03, 0.02, 0.53, 0.39, 0.39, 0.39],
  snake: [0.26, 0.34, 0.2, 0.19, 0.06],
  car: [0.42, 0.07, 0, 0.03],
  skateboard: [0.21, 0.25, 0.25, 0.25, 0.21],
};

/** Over each unit, where the thing begins: nobody sits in the air. */
export function seatsOn(name: string, thing: Thing, units: readonly Spot[]): Spot[] {
  const { top, height } = thing.getBounds();
  const hollows = HOLLOWS[name] ?? [0];
  return units.map(({ x }, i) => {
    const hollow = hollows[Math.floor(((i + 0.5) / units.length) * hollows.length)];
    return { x, y: top + hollow * height + 16 };
  });
}

/** `pitch` is how wide a unit is. */
export function board(stage: Stage, seats: readonly Spot[], pitch: number) {
  const size = Math.min(LARGEST, 1.25 * pitch);
  return arrive(
    stage,
    seats.map(({ x, y }) => ({ x, y: Math.max(y, SCREEN.top + size) })),
    size,
    { falls: true },
  );
}
