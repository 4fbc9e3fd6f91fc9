// Ordering: five numbers make steps for a boy, from small to big or from big to small.
import { bring } from '../../widgets/answers/bring';
import { Slots } from '../../widgets/answers/slots';
import type { Card } from '../../widgets/look/card';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { firstMeetings, muddled, rising } from '../chance';
import { COUNT, PLATE, Steps, type Way } from './steps';

type Grade = 1 | 2 | 3;

/** The range of the numbers in each question. They come closer to each other. */
// biome-ignore format: ranges side by side
const RANGES: Record<Grade, readonly (readonly [from: number, to: number])[]> = {
  1: [[1, 9], [1, 12], [3, 15], [5, 18], [8, 20], [11, 20]],
  2: [[11, 99], [21, 89], [30, 69], [41, 70], [52, 75], [81, 99]],
  3: [[101, 999], [201, 799], [350, 649], [401, 520], [610, 680], [890, 930]],
};

const isInOrder = (a: number, b: number, way: Way) => (way === 'up' ? a < b : a > b);

/** Counts the numbers that are in order, from the first on. */
export function inOrder(numbers: readonly number[], way: Way): number {
  const stop = numbers.findIndex((number, i) => i > 0 && !isInOrder(numbers[i - 1], number, way));
  return stop < 0 ? numbers.length : stop;
}

/**
 * Asks to put five numbers in order. `in turn`: a number that is taken too early goes back. `at will`: the child lays all five as
 * it likes, and the tick judges them.
 */
export const order = (
  grade: Grade,
  way: Way,
  laid: 'in turn' | 'at will',
): Activity<'comparing', readonly number[]> => ({
  family: 'comparing',
  questions(random, rounds, before) {
    const isNew = firstMeetings(before);
    return rising(RANGES[grade], rounds, ([from, to]) => {
      const drawn = new Set<number>();
      while (drawn.size < COUNT) drawn.add(random.between(from, to));
      const numbers = [...drawn].sort((one, other) => one - other);
      return isNew(numbers) ? muddled(random, numbers) : undefined;
    });
  },

  async play(stage, numbers) {
    const steps = new Steps(stage, way);
    const cards = numbers.map((number, i) =>
      stage.card(96 + i * 136, 498, number, { width: PLATE.width, height: PLATE.height, size: 42 }),
    );
    const sorted = [...cards].sort((a, b) => (isInOrder(Number(a.words), Number(b.words), way) ? -1 : 1));
    stage.ask(way === 'up' ? 'smallToBig' : 'bigToSmall');
    await (laid === 'in turn' ? layInTurn(stage, steps, sorted) : layAtWill(stage, steps, cards, sorted, way));
  },
});

/** Lets the boy follow from number to number, however fast the child lays them. */
async function layInTurn(stage: Stage<'comparing'>, steps: Steps, sorted: readonly Card[]) {
  const tick = new Tick(stage);
  let way = Promise.resolve();
  stage.point(sorted[0]);
  for (const [i, next] of sorted.entries()) {
    const loose = sorted.slice(i);
    const place = steps.places[i];
    const choice = { tap: loose, drag: loose, to: steps.places };
    await bring(stage, choice, { thing: next, to: place }, card => {
      if (card !== next) way = way.then(() => steps.slip(i));
      return card === next;
    });
    sound('snap');
    void stage.glide(next, place, 160);
    way = way.then(() => steps.hopTo(steps.tops[i]));
  }
  await stage.solve(
    async () => {
      await stage.confirm(tick);
      return { right: true, things: sorted };
    },
    {
      async act() {
        await way;
        await steps.arrive();
      },
    },
  );
  steps.holdOn();
}

async function layAtWill(
  stage: Stage<'comparing'>,
  steps: Steps,
  cards: readonly Card[],
  sorted: readonly Card[],
  way: Way,
) {
  const { places } = steps;
  const slots = new Slots(stage, cards, new Map(places.map((place, i) => [place, sorted[i]])));
  const { right } = await stage.solve(() => slots.filled(), {
    async act() {
      const numbers = places.map(place => Number((slots.on(place) as Card).words));
      await steps.climb(inOrder(numbers, way));
    },
    reveal: () => steps.back(),
  });
  if (right) void steps.arrive().then(() => steps.holdOn());
}
