// A number comes alive: its hundredths gather round two eyes, and it gets off its board. So each decimal is a creature of its own,
// of just as many lamps as it has hundredths. Where something to ride on waits, all of them get on.
import { PALETTE } from '../../colours';
import { rejoice } from '../../widgets/stage/joy';
import { byEdges, type Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Amount, Table } from './amount';
import { ORDER } from './invader';

/** In lamps, from the left upper corner of a board. */
type Lamp = readonly [row: number, column: number];
const mirrored = ([row, column]: Lamp): Lamp => [row, 9 - column];

/** A whole has feet and horns, and each another mouth. */
const MOUTHS: readonly (readonly Lamp[])[] = [
  [
    [6, 2],
    [6, 3],
    [6, 4],
    [7, 3],
    [7, 4],
  ],
  [
    [7, 2],
    [6, 3],
    [7, 4],
    [6, 2],
  ],
  [
    [6, 3],
    [7, 3],
    [6, 4],
    [7, 4],
  ],
  [
    [6, 2],
    [7, 3],
    [7, 4],
  ],
];

/** The lamps of a number. The odd one out is a tuft on its head. */
function lampsOf(count: number): Lamp[] {
  const lamps = Array.from({ length: count - (count % 2) }, (_, i) =>
    i % 2 ? mirrored(ORDER[i >> 1]) : ORDER[i >> 1],
  );
  const top = Math.min(4, ...lamps.filter(([, column]) => column === 4).map(([row]) => row));
  return count % 2 ? [...lamps, [top - 1, 4.5]] : lamps;
}

/** They lie on lamps, and are no larger: whoever counts these must not find some more. A whole is not counted. */
function eyesOf(count: number): readonly Lamp[] {
  if (count === 1) return lampsOf(count);
  const eye: Lamp = count === 100 ? [3.5, 2.5] : ORDER[count < 4 ? 0 : 1];
  return [eye, mirrored(eye)];
}

interface Body {
  lamps: readonly Lamp[];
  top: number;
  /** In lamps. */
  width: number;
  height: number;
}

function bodyOf(count: number): Body {
  if (count === 100) return { lamps: [], top: -1, width: 10, height: 12 };
  const lamps = lampsOf(count);
  const [rows, columns] = [0, 1].map(way => lamps.map(lamp => lamp[way]));
  const top = Math.min(...rows);
  return { lamps, top, width: 10 - 2 * Math.min(...columns), height: Math.max(...rows) - top + 1 };
}

interface Place {
  /** Where its feet are. */
  feet: Spot;
  /** The size of a lamp. */
  size: number;
  /** Neighbours look different. */
  kind?: number;
}

/** So many hundredths of a board, which lie there column by column, gather to a monster. */
export async function awaken(stage: Stage<'decimals'>, board: Rect, count: number, { feet, size, kind = 0 }: Place) {
  const { lamps, top, height } = bodyOf(count);
  const monster = stage.part(feet.x, feet.y);
  const spot = ([row, column]: Lamp) => ({ x: (column - 4.5) * size, y: (row - top - height + 0.5) * size });
  const [x, y, cell] = [board.x - feet.x, board.y - feet.y, board.width / 10];
  if (count === 100) {
    const whole = monster.picture('monster', x, y, 1.2 * board.width);
    await stage.tween(whole, { x: 0, y: -6 * size, scale: (whole.scale * size) / cell }, 450);
  } else {
    await Promise.all(
      lamps.map((lamp, i) => {
        const from = { x: x + (Math.floor(i / 10) - 4.5) * cell, y: y + ((i % 10) - 4.5) * cell };
        const picture = monster.picture(
          i < count - (count % 10) ? 'pixels-tenth' : 'pixels-square',
          from.x,
          from.y,
          cell,
        );
        return stage.tween(picture, { ...spot(lamp), scale: (picture.scale * size) / cell }, 350 + 2 * i);
      }),
    );
  }
  const wide = count === 100 ? 2 * size : size;
  for (const eye of eyesOf(count)) {
    const { x, y } = spot(eye);
    monster.disc(x, y, 0.42 * wide, PALETTE.paper);
    monster.disc(x, y + 0.06 * wide, 0.24 * wide, PALETTE.ink);
  }
  const mouth = count === 100 ? MOUTHS[kind % MOUTHS.length] : [];
  for (const lamp of [...mouth, ...mouth.map(mirrored)]) {
    const { x, y } = spot(lamp);
    monster.rect(x, y, 0.85 * size, 0.85 * size, PALETTE.ink, 0.15 * size);
  }
  return monster.box;
}

/** As large as fits, with the same lamps for all; neighbours stand a lamp apart. */
export const lampFor = (counts: readonly number[], { width, height }: Pick<Rect, 'width' | 'height'>, most = 44) => {
  const bodies = counts.map(bodyOf);
  const wide = bodies.reduce((sum, body) => sum + body.width + 1, -1);
  return Math.min(most, width / wide, height / Math.max(...bodies.map(body => body.height)));
};

/** The deck of what waits there. Without it they stand where their board was. */
const DECK = byEdges({ left: 150, right: 750, top: 144, low: 354 });
const BOARD = byEdges({ left: 212, right: 592, top: 80, low: 480 });

/** Numbers get off their boards, which are not needed any more. */
export async function getOff(stage: Stage<'decimals'>, amounts: readonly Amount[], table?: Table) {
  const room = stage.place === 'board-desk' ? BOARD : DECK;
  const boards = amounts.flatMap(({ ground, first, worth }) =>
    ground.boxes
      .slice(first / 100, Math.ceil((first + worth) / 100))
      .map((box, i) => ({ box, count: Math.min(100, worth - 100 * i) })),
  );
  const counts = boards.map(({ count }) => count);
  const size = lampFor(counts, room);
  const widths = counts.map(count => (bodyOf(count).width + 1) * size);
  let x = room.x - widths.reduce((sum, width) => sum + width, 0) / 2;
  for (const amount of amounts) amount.clear();
  void table?.become({ ...amounts[0].ground, boxes: [] });
  sound('pop');
  const monsters = await Promise.all(
    boards.map(({ box, count }, kind) => {
      x += widths[kind];
      const feet = { x: x - widths[kind] / 2, y: room.y + room.height / 2 };
      return awaken(stage, box, count, { feet, size, kind });
    }),
  );
  rejoice(stage, monsters, 16);
}
