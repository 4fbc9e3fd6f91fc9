// To multiply: the second fraction is laid several times, and of its upper rods some make the answer.
import { worthOf } from '../../maths/growingRows';
import { Fill } from '../../widgets/answers/fill';
import { layAgain } from '../../widgets/answers/layAgain';
import { sound } from '../../widgets/stage/sounds';
import type { Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { type Bench, LEFT, ROOM, ROWS, type Step } from './bench';
import { heightOf, line, outline, ROD } from './rod';

/** The second fraction is laid as often as the first one has parts. */
export const copy: Step = async bench => {
  const { stage, rods, sum } = bench;
  const [[, times]] = sum.pair;
  stage.ask('copyRods', { times });
  const [, second] = rods;
  await layAgain(stage, [second], ({ row }) => row.times < times);
  stage.ask('allLower');
  stage.point(second.lines[1]);
  await bench.bring(second.lines, [second.lines[1]]);
};

/** Of the upper rods the child takes as many as the first fraction says. */
export const pickSome: Step = async bench => {
  const { stage, table, places, laid, sum } = bench;
  const [[count]] = sum.pair;
  const pieces = apart(bench);
  stage.ask('someUpper', { count });
  const home = stage.zone(LEFT + ROOM / 2, ROWS[1], ROOM, 2 * ROD).setName('rods');
  const tick = new Tick(stage);
  const fill = new Fill(stage, {
    pieces,
    home,
    places: new Map([[places[0], count]]),
    tick,
    spot: (_, i) => inAnswer(pieces[0], i),
  });
  await stage.step(() => fill.filled());
  sound('chime');
  tick.destroy();
  const taken = pieces.filter(({ y }) => y === places[0].y);
  laid.push(...taken);
  // The others leave their outlines: so many of so many.
  for (let i = count; i < pieces.length; i++) {
    laid.push(outline(table, inAnswer(pieces[0], i), 1, pieces[0].width));
  }
  tellProduct(bench);
};

/** Each rod is looked at as it comes, until there are enough. */
export const pickOneByOne: Step = async bench => {
  const { stage, sum, places } = bench;
  const [[count]] = sum.pair;
  const pieces = apart(bench);
  const left = [...pieces];
  stage.ask('someUpper', { count });
  for (let i = 0; i < count; i++) {
    // Wherever it is dropped, it goes into the answer.
    const { thing } = await stage.move({ tap: left, drag: left }, () => ({ thing: left[0], to: places[0] }));
    left.splice(left.indexOf(thing), 1);
    await bench.lay(thing, inAnswer(pieces[0], i).x - thing.width / 2);
  }
  tellProduct(bench);
};

const inAnswer = ({ width }: Thing, i: number) => ({ x: LEFT + (i + 0.5) * width, y: heightOf(ROWS[2], 0) });

/** The upper line of the second fraction falls into its parts. */
function apart({ rods: [, second], table }: Bench): Thing[] {
  const { row, unit, lines } = second;
  const [upper] = lines;
  const { y } = upper;
  upper.destroy();
  const length = row.block[0];
  return Array.from({ length: row.times }, (_, i) => line(table, { x: LEFT + i * length * unit, y }, length, 1, unit));
}

function tellProduct(bench: Bench) {
  const [[count], [over]] = bench.sum.pair;
  bench.result = [count * over, worthOf(bench.rods[1].row)[1]];
}
