// A fraction is read from a bar: how many cubes there are, and how many of them rise and get a colour.
import { written } from '../../widgets/fractionCard';
import { rejoice } from '../../widgets/joy';
import { NumberPad } from '../../widgets/pad';
import { play } from '../../widgets/sounds';
import { TaskCard } from '../../widgets/task';
import { BOX, fraction } from '../../widgets/writing';
import type { Activity } from '../activity';
import { layCubes, places } from './cubes';
import { lanes, layTable } from './lanes';
import { type Shaded, shadings } from './questions';
import { writeNumbers } from './write';

/** How far the cubes come out. */
const OUT = 44;

export const shaded: Activity<'bars', Shaded> = {
  family: 'bars',
  questions: shadings,

  async play(stage, { direction, coloured: [over, under], at }) {
    layTable(stage, 'orchard-pale');
    const task = new TaskCard(stage, [fraction(BOX, BOX)], { size: 'senior' });
    const [upper, lower] = task.boxes;
    const [lane] = lanes(direction, 2, under);
    const isRow = direction === 'row';
    const middle = { ...lane, start: isRow ? { ...lane.start, y: 340 } : { ...lane.start, x: 480 } };
    const cubes = layCubes(stage, middle, places(under), 'blank');

    const chosen = at.map(place => cubes[place]);
    const move = (way: number) =>
      Promise.all(
        chosen.map(cube =>
          stage.glide(cube, isRow ? { x: cube.x, y: cube.y - way } : { x: cube.x + way, y: cube.y }, 600),
        ),
      );

    /** All cubes are counted; then some get a colour, and the pad waits for their number. */
    const begin = async () => {
      stage.ask('howManyCubes');
      await writeNumbers(stage, [lower], [under]);
      await move(OUT);
      play('pop');
      for (const cube of chosen) cube.coat = 'blue';
      await stage.pause(400);
      await move(-OUT);
      stage.ask('howManyColoured');
      return new NumberPad(stage, [upper], { most: 2, marks: true });
    };
    let pad = await begin();
    const { right } = await stage.solve(() => pad.typed(over), {
      /** As many cubes as were typed are counted, the coloured ones first. */
      async act({ typed: [typed] }) {
        const counted = [...chosen, ...cubes.filter(cube => !chosen.includes(cube))].slice(0, Number(typed));
        const dots = counted.map(({ x, y }) => stage.disc(x, y, 9, 0xe5508f).setVisible(false));
        for (const dot of dots) {
          dot.setVisible(true);
          await stage.pause(90);
        }
        await stage.pause(300);
        for (const dot of dots) dot.destroy();
      },
      /** The bar is read again from the beginning. */
      async giveBack() {
        pad.putAway();
        for (const cube of cubes) cube.coat = 'blank';
        for (const box of [upper, lower]) {
          box.words = '';
          box.mood = 'plain';
        }
        pad = await begin();
      },
    });
    if (!right) return;
    task.complete([written([over, under])]);
    // The coloured ones come together at the end.
    for (const [i, cube] of cubes.entries()) cube.coat = i < under - over ? 'blank' : 'blue';
    rejoice(stage, cubes.slice(under - over));
  },
};
