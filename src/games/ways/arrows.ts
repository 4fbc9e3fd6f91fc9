// Draws four keys with arrows round a middle, each on the side to which it leads.
import type { Spot, Stage } from '../../widgets/stage/stage';

export const WAYS = [
  { way: 'up', column: 0, row: -1, angle: -90 },
  { way: 'down', column: 0, row: 1, angle: 90 },
  { way: 'right', column: 1, row: 0, angle: 0 },
  { way: 'left', column: -1, row: 0, angle: 180 },
] as const;

export const arrowKeys = (stage: Stage<'ways'>, { x, y }: Spot) =>
  WAYS.map(({ way, column, row, angle }) =>
    stage
      .picture('step', x + column * 68, y + row * 70, 68)
      .setAngle(angle)
      .setName(way),
  );
