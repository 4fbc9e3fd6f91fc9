// A fraction is read from a bar: how many cubes there are, and how many of them rise and get a colour.
import { rejoice } from '../../widgets/joy';
import { NumberPad } from '../../widgets/pad';
import { play } from '../../widgets/sounds';
import { TaskCard } from '../../widgets/task';
import { BOX, fraction } from '../../widgets/writing';
import type { Activity } from '../activity';
import { written } from '../fractions/fractionCard';
import { layCubes, placeIn, places } from './cubes';
import { lanes, layTable } from './lanes';
import { type Shaded, shadings } from './questions';
import { writeNumbers } from './write';

/** How far the cubes come out. */
const OUT = 44;

export const shaded: Activity<'bars', Shaded> = {
  family: 'bars',
  questions: shadings,

  async play(stage, { direction, coloured: [over, under] }) {
    layTable(stage, 'orchard-pale');
    const task = new TaskCard(stage, [fraction(BOX, BOX)], { size: 'senior' });
    const [upper, lower] = task.boxes;
    const [lane] = lanes(direction, 2, under);
    const isRow = direction === 'row';
    const middle = { ...lane, start: isRow ? { ...lane.start, y: 340 } : { ...lane.start, x: 480 } };
    const cubes = layCubes(stage, middle, places(under), 'blank');

    stage.ask('howManyCubes');
    await writeNumbers(stage, [lower], [under]);

    const chosen = cubes.slice(under - over);
    const move = (way: number) =>
      Promise.all(
        chosen.map(cube =>
          stage.glide(cube, isRow ? { x: cube.x, y: cube.y - way } : { x: cube.x + way, y: cube.y }, 600),
        ),
      );
    await move(OUT);
    play('pop');
    for (const cube of chosen) cube.coat = 'blue';
    await stage.pause(400);
    await move(-OUT);

    stage.ask('howManyColoured');
    const pad = new NumberPad(stage, [upper], { most: 2, marks: true });
    const { right } = await stage.solve(() => pad.typed(over), {
      /** As many cubes as were typed are counted from the end. */
      async act({ typed: [typed] }) {
        const counted = places(Math.min(Number(typed), under)).map(i => placeIn(middle, under - 1 - i));
        const dots = counted.map(({ x, y }) => stage.disc(x, y, 9, 0xe5508f).setVisible(false));
        for (const dot of dots) {
          dot.setVisible(true);
          await stage.pause(90);
        }
        await stage.pause(300);
        for (const dot of dots) dot.destroy();
      },
    });
    if (!right) return;
    task.complete([written([over, under])]);
    rejoice(stage, chosen);
  },
};
