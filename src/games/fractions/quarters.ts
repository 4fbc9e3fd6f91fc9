// Whole cakes and some loose pieces: how many quarters are they, or thirds? A tap cuts a cake.
import { cut, equal } from '../../widgets/cuts';
import { written } from '../../widgets/fractionCard';
import { NumberPad } from '../../widgets/pad';
import { lay, type Piece } from '../../widgets/piece';
import { play } from '../../widgets/sounds';
import type { Stage } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';
import { BOX, fraction } from '../../widgets/writing';
import type { Activity } from '../activity';
import { easyFirst } from './easyFirst';

interface Mixed {
  wholes: number;
  /** So many loose pieces; so many would be a whole. */
  loose: number;
  parts: number;
}

const CAKES = [
  [1, 1, 2],
  [1, 1, 3],
  [1, 3, 4],
  [2, 1, 2],
  [2, 2, 3],
  [2, 1, 4],
  [2, 3, 4],
  [3, 1, 3],
  [3, 3, 4],
].map(([wholes, loose, parts]): Mixed => ({ wholes, loose, parts }));

const ROOM = { left: 14, right: 946, bottom: 434, most: 98 };

export const quarters = (ground: 'kitchen' | 'kitchen-pale'): Activity<'fractions', Mixed> => ({
  family: 'fractions',
  questions: (random, rounds) => easyFirst(CAKES, random, rounds),

  async play(stage, mixed) {
    const { wholes, loose, parts } = mixed;
    stage.ground(ground);
    const task = new TaskCard(stage, [[wholes, written([loose, parts])], '=', fraction(BOX, parts)]);
    const cakes = layCakes(stage, mixed);
    stage.meanwhile(
      { tap: cakes.map(({ whole }) => whole) },
      ({ thing }) => cutCake(cakes.find(({ whole }) => whole === thing)!),
      () => cakes.find(({ whole }) => whole.visible)?.whole,
    );
    stage.ask('howManyParts', { parts });
    const pad = new NumberPad(stage, task.boxes, { most: 2 });
    const count = wholes * parts + loose;
    const pieces = () => cakes.flatMap(({ pieces }) => pieces);
    const { right } = await stage.solve(() => pad.typed(count), {
      /** As many pieces as were typed are counted. */
      async act({ typed }) {
        for (const cake of cakes) cutCake(cake);
        for (const piece of pieces().slice(0, Number(typed[0]))) {
          piece.coat = 'blue';
          await stage.pause(90);
        }
      },
      giveBack() {
        for (const piece of pieces()) piece.coat = 'yellow';
      },
    });
    if (right) task.complete([[wholes, written([loose, parts])], '=', written([count, parts])]);
  },
});

interface Cake {
  /** Covers its pieces until it is cut. */
  whole: Piece;
  pieces: readonly Piece[];
}

function layCakes(stage: Stage<'fractions'>, { wholes, loose, parts }: Mixed): Cake[] {
  const { left, right, bottom, most } = ROOM;
  const pitch = Math.min(2 * most + 16, (right - left) / (wholes + 1));
  const radius = pitch / 2 - 8;
  return Array.from({ length: wholes + 1 }, (_, i) => {
    const middle = { x: (left + right) / 2 + pitch * (i - wholes / 2), y: bottom - radius };
    stage.disc(middle.x, middle.y, radius, 0xffffff).setStrokeStyle(4, 0xc9dcef);
    const size = 2 * radius - 24;
    const pieces = lay(stage, middle, cut('circle', size, equal(parts)).slice(0, i < wholes ? parts : loose), 'yellow');
    const [whole] = lay(stage, middle, cut('circle', size), 'yellow');
    return { whole: whole.setName('cake').setVisible(i < wholes), pieces };
  });
}

function cutCake({ whole }: Cake) {
  if (!whole.visible) return;
  play('snap');
  whole.setVisible(false);
}
