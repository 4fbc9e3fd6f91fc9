// Sums and differences with bars of cubes: the child makes the bars equally long, reads them, and joins or takes away the
// coloured cubes.
import { PALETTE } from '../../colours';
import type { Fraction } from '../../maths/fraction';
import { worthOf } from '../../maths/growingRows';
import { lowestCommonMultiple } from '../../maths/numbers';
import { oneByOne } from '../../widgets/answers/bring';
import type { Coat, Piece } from '../../widgets/fractions/piece';
import { TaskCard } from '../../widgets/look/task';
import { BOX, fraction, type LinePart, stacked } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { type Carrier, Vehicle } from './carriers';
import { block, CubeBar, type Lane, layCubes, placeIn, placesFrom, zoneOf } from './cubes';
import { makeLong } from './equalLength';
import { carryHome } from './home';
import { BESIDE_TASK, lanes, signs } from './lanes';
import { type Bars, type FractionPair, likeDifferences, likeSums, unlikeDifferences, unlikeSums } from './questions';
import { type AnswerKeys, writeAnswer, writeBar, writeCubes, writeNothing } from './write';

type Sign = '+' | '−';
const BOXES: LinePart = fraction(BOX, BOX);
/** The colours of the two bars. The box to fill is yellow too, so a bar is yellow only where a prompt calls it so. */
const COATS = { '+': ['blue', 'pink'], '−': ['blue', 'yellow'] } as const;

const isLike = ([[, one], [, other]]: FractionPair) => one === other;

const game = (
  ground: PictureName<'bars'>,
  questions: Activity<'bars', Bars>['questions'],
  sign: Sign,
  /** The vehicles of the first two bars, and that of the answer, which carries all bars if they are rows. */
  [gives, takes]: readonly [Carrier, Carrier],
  /** Whether all fractions are counted in cubes. Then an equal fraction with other parts isn't accepted. */
  isCounted = false,
): Activity<'bars', Bars> => ({
  family: 'bars',
  questions,

  async play(stage, { direction, pair }) {
    stage.ground(ground);
    const [one, other] = pair;
    const length = lowestCommonMultiple(one[1], other[1]);
    const task = new TaskCard(stage, taskOf(pair, sign), { size: 'senior' });
    const all = lanes(direction, 3, length);
    if (direction === 'column') for (const lane of all.slice(0, 2)) new Vehicle(stage, gives, lane);
    new Vehicle(stage, takes, all[2]);
    signs(stage, all, [sign, '=']);
    const bars = pair.map((one, i) => new CubeBar(stage, all[i], one, COATS[sign][i]));
    for (const place of layCubes(stage, all[2], placesFrom(length), 'gap')) place.setAlpha(0.5);

    task.turnTo([]);
    if (isLike(pair)) stage.ask('writeShown');
    const again = isLike(pair) ? 'kept' : 'anew';
    const shown: Fraction[] = [];
    for (const [i, bar] of bars.entries()) {
      if (!isLike(pair)) {
        await makeLong(stage, bar, length);
        stage.ask(bar.row.times > 1 ? 'writeEqual' : 'writeBar');
      }
      shown.push(worthOf(bar.row));
      const boxes = task.boxes.slice(2 * i, 2 * i + 2);
      task.turnTo(boxes);
      await (isCounted ? writeCubes(stage, boxes, shown[i]) : writeBar(stage, boxes, shown[i], pair[i], again));
    }

    const answer = sign === '+' ? await join(stage, bars, all[2]) : await takeAway(stage, bars, all[2], task);
    const [[first], [second]] = shown;
    const result: Fraction = [sign === '+' ? first + second : first - second, length];
    stage.ask('writeAnswer');
    const boxes = task.boxes.slice(4);
    task.turnTo(boxes);
    const sentence = (typed: Fraction): LinePart[] => [stacked(one), sign, stacked(other), '=', stacked(typed)];
    const keys: AnswerKeys = { again, mostParts: isCounted ? length : undefined };
    if (result[0]) {
      const measured = (typed: Fraction) => measure(stage, all[2], typed, length);
      const { right, typed } = await writeAnswer(stage, boxes, result, measured, keys);
      if (!right) return;
      task.complete(sentence(typed));
    } else {
      await writeNothing(stage, task, boxes, result, sentence, keys);
    }
    const [vehicle] = carryHome(stage, task, direction, [
      [takes, [...Array<Coat>(length - answer.length).fill('pale'), ...answer]],
    ]);
    void vehicle.cheer(stage);
  },
});

function taskOf(pair: FractionPair, sign: Sign): LinePart[] {
  const shown: LinePart[] = [BOXES, sign, BOXES, '=', BOXES];
  const [one, other] = pair.map(stacked);
  return isLike(pair) ? shown : [one, sign, other, '=', ...shown];
}

const coloured = ({ cubes }: CubeBar) => cubes.filter(({ coat }) => coat !== 'pale' && coat !== 'gap');

/** Turns the coloured cubes of a bar into one thing that the child can drag. */
function loosen(stage: Stage, bar: CubeBar): Thing {
  const cubes = coloured(bar);
  const coats = cubes.map(({ coat }) => coat);
  for (const cube of cubes) cube.leave();
  return block(stage, bar.lane, bar.cubes.indexOf(cubes[0]), coats);
}

/** Lets the child bring the coloured cubes of both bars into the empty one. Returns their colours. */
async function join(stage: Stage<'bars'>, bars: readonly CubeBar[], to: Lane): Promise<Coat[]> {
  stage.ask('joinParts');
  const loose = bars.map(bar => loosen(stage, bar));
  const length = bars[0].cubes.length;
  const zone = zoneOf(stage, to, length);
  const laid: Coat[] = [];
  const lay = (thing: Thing) => {
    const [first, second] = loose;
    if (thing === first && !laid.length) stage.point(second, 'second bar');
    const coats = Array<Coat>(cubesIn(thing, to)).fill(COATS['+'][loose.indexOf(thing)]);
    const landed = land(stage, thing, to, length - laid.length);
    laid.unshift(...coats);
    return landed;
  };
  stage.point(loose[0]);
  await oneByOne(stage, loose, lay, zone);
  return laid;
}

const cubesIn = ({ width, height }: Thing, { direction, unit }: Lane) =>
  Math.round((direction === 'row' ? width : height) / unit);

/** Moves a block of cubes so that it ends at this place of the bar. */
function land(stage: Stage, thing: Thing, lane: Lane, end: number) {
  const [first, last] = [placeIn(lane, end - cubesIn(thing, lane)), placeIn(lane, end - 1)];
  sound('snap');
  return stage.glide(thing, { x: (first.x + last.x) / 2, y: (first.y + last.y) / 2 }, 250);
}

/**
 * Lets the child touch the cubes of the second bar. Each takes one away from the first bar; the child then brings the rest into
 * the empty bar.
 */
async function takeAway(stage: Stage<'bars'>, bars: readonly CubeBar[], to: Lane, task: Thing): Promise<Coat[]> {
  stage.ask('matchCubes');
  const [first, second] = bars;
  const [partners, taking] = [coloured(first), coloured(second)];
  for (const cube of taking) cube.setName('cube');
  stage.point(taking[0]);
  const layer = stage.box.getIndex(task);
  await oneByOne(stage, taking, async cube => {
    const partner = partners[taking.indexOf(cube)];
    const home = { x: cube.x, y: cube.y };
    stage.box.bringToTop(cube);
    await stage.glide(cube, partner, 250);
    sound('pop');
    void lift(stage, partner);
    // The rope of the crane hangs behind the task.
    stage.box.bringToTop(task);
    cube.setPosition(home.x, home.y).leave();
  });
  // At the end only what lies above the task is cleared away.
  stage.box.moveTo(task, layer);
  if (!coloured(first).length) return [];
  stage.ask('restParts');
  const rest = loosen(stage, first);
  const zone = zoneOf(stage, to, first.cubes.length);
  stage.point(rest);
  await stage.move({ tap: [rest], drag: [rest], to: [zone] }, () => ({ thing: rest, to: zone }));
  await land(stage, rest, to, first.cubes.length);
  return Array(cubesIn(rest, to)).fill('blue');
}

/** Lets a crane pull up the cube that was taken away. */
async function lift(stage: Stage<'bars'>, cube: Piece) {
  const taken = stage.add(cube.takeOff());
  const magnet = stage.picture('magnet', cube.x, cube.y - cube.height / 2 + 12).setOrigin(0.5, 1);
  await Promise.all(
    [magnet, taken].map(thing => stage.tween(thing, { y: thing.y - 150, alpha: 0 }, 700, 'Quad.easeIn')),
  );
  for (const thing of [magnet, taken]) thing.destroy();
}

/** Draws a line as long as the fraction that the child has typed, from the end of the bar. */
async function measure(stage: Stage, lane: Lane, [over, under]: Fraction, length: number) {
  stage.star = BESIDE_TASK;
  const long = Math.max(8, lane.unit * length * Math.min(1, under ? over / under : 0));
  const end = placeIn(lane, length - 0.5);
  const isRow = lane.direction === 'row';
  const ruler = isRow
    ? stage.rect(end.x, end.y + lane.thick / 2, 1, 10, PALETTE.plus, 5).setOrigin(0, 0.5)
    : stage.rect(end.x + lane.thick / 2 + 10, end.y, 10, 1, PALETTE.plus, 5).setOrigin(0.5, 0);
  await stage.tween(ruler, isRow ? { x: end.x - long, width: long } : { height: long }, 700);
  await stage.pause(300);
  ruler.destroy();
}

export const joinLike = game('loading-quay', likeSums, '+', ['ship', 'ship']);
export const joinUnlike = game('whale-quay', unlikeSums, '+', ['ship', 'whale']);
export const takeLike = game('truck-yard', likeDifferences, '−', ['lorry', 'lorry'], true);
export const takeUnlike = game('dog-street', unlikeDifferences, '−', ['lorry', 'dachshund']);
