// A number comes alive: its hundredths gather round two eyes on the board. So each decimal is a creature of its own, of just as
// many lamps as it has hundredths.
import { PALETTE } from '../../widgets/colours';
import type { Room } from '../../widgets/room';
import { play } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';
import { ORDER } from './invader';

const EYES = ORDER.at(-1)!;

/** The place of a lamp on a board: from its middle, in lamps. */
const spot = (row: number, column: number, { x, y, width }: Room) => ({
  x: x + (column - 4.5) * (width / 10),
  y: y + (row - 4.5) * (width / 10),
});
const mirrored = ([row, column]: readonly [number, number], isRight: boolean) =>
  [row, isRight ? 9 - column : column] as const;

/** A whole board has room for slanting eyes and teeth. */
const GRIN = [
  [3, 2],
  [4, 2],
  [6, 1],
  [6, 2],
  [6, 3],
  [6, 4],
  [7, 2],
  [7, 4],
] as const;

/** So many hundredths of a board, which lie there column by column. Who slept there is gone `under` them. */
export async function awaken(stage: Stage<'decimals'>, board: Room, count: number, under: Thing) {
  const monster = stage.part();
  const size = board.width / 10;
  if (count === 100) monster.picture('pixels-whole', board.x, board.y, board.width);
  else {
    stage.box.moveBelow(stage.picture('pixels-off', board.x, board.y, board.width) as Thing, under);
    const lamps = Array.from({ length: count }, (_, i) => {
      const { x, y } = spot(i % 10, Math.floor(i / 10), board);
      return monster.picture(i < count - (count % 10) ? 'pixels-tenth' : 'pixels-square', x, y, size);
    });
    await Promise.all(
      lamps.map((lamp, i) => stage.glide(lamp, spot(...mirrored(ORDER[i >> 1], i % 2 > 0), board), 300 + 4 * i)),
    );
  }
  // Where its face is, lamps are dark.
  const face = count === 100 ? [EYES, ...GRIN] : [EYES];
  for (const lamp of [...face, ...face.map(lamp => mirrored(lamp, true))]) {
    const { x, y } = spot(...lamp, board);
    monster.rect(x, y, size * 0.9, size * 0.9, PALETTE.ink, size / 8);
  }
  play('pop');
  // It dances as they do in the arcade: from lamp to lamp.
  for (const [x, y] of [
    [1, -1],
    [0, 0],
    [-1, -1],
    [0, 0],
  ])
    await stage.tween(monster.box, { x: x * size, y: 0.6 * y * size }, 170, 'Back.easeOut');
  return monster.box;
}
