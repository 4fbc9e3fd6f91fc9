// The steps of a multiplication: the second fraction is laid several times, and some of its upper rods make the answer.
import { worthOf } from '../../maths/growingRows';
import { Fill } from '../../widgets/answers/fill';
import { layAgain } from '../../widgets/answers/layAgain';
import { sound } from '../../widgets/stage/sounds';
import type { Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { type Bench, LEFT, ROOM, ROWS, type Step } from './bench';
import { heightOf, line, outline, ROD } from './rod';

/** Lets the child lay the second fraction as often as the denominator of the first one says. */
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

/** Lets the child take as many upper rods as the numerator of the first fraction says, and confirm them. */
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
  // Outlines show the rods that were not taken.
  for (let i = count; i < pieces.length; i++) {
    laid.push(outline(table, inAnswer(pieces[0], i), 1, pieces[0].width));
  }
  setProduct(bench);
};

/** Lets the child bring upper rods into the answer until there are enough. */
export const pickOneByOne: Step = async bench => {
  const { stage, sum, places } = bench;
  const [[count]] = sum.pair;
  const pieces = apart(bench);
  const left = [...pieces];
  stage.ask('someUpper', { count });
  for (let i = 0; i < count; i++) {
    const { thing } = await stage.move({ tap: left, drag: left }, () => ({ thing: left[0], to: places[0] }));
    left.splice(left.indexOf(thing), 1);
    await bench.lay(thing, inAnswer(pieces[0], i).x - thing.width / 2);
  }
  setProduct(bench);
};

const inAnswer = ({ width }: Thing, i: number) => ({ x: LEFT + (i + 0.5) * width, y: heightOf(ROWS[2], 0) });

/** Splits the upper line of the second fraction into single rods. */
function apart({ rods: [, second], table }: Bench): Thing[] {
  const { row, unit, lines } = second;
  const [upper] = lines;
  const { y } = upper;
  upper.destroy();
  const length = row.block[0];
  return Array.from({ length: row.times }, (_, i) => line(table, { x: LEFT + i * length * unit, y }, length, 1, unit));
}

function setProduct(bench: Bench) {
  const [[count], [over]] = bench.sum.pair;
  bench.result = [count * over, worthOf(bench.rods[1].row)[1]];
}
