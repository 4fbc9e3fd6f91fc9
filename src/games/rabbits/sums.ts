// Sums within ten: the child gives the rabbit the carrots that it wants, counts, and writes the missing number.
import { countTo, uncount } from '../../widgets/amounts/crowd';
import { NumberPad } from '../../widgets/answers/pad';
import { TaskCard } from '../../widgets/look/task';
import { BOX, type LinePart } from '../../widgets/look/writing';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { allNew, type Random, some } from '../chance';
import { Basket, type Carrot } from './basket';
import { feed, type Garden, humAllAlong, hungryRabbit, plant, serve, think } from './garden';

interface Sum {
  first: number;
  second: number;
}

interface Setup {
  /** Carrots that the rabbit has already. */
  has?: number;
  /** Carrots in the bed. */
  grow: number;
  written: readonly LinePart[];
  answer: number;
  ask(stage: Stage<'rabbits'>): void;
  /** Returns the things that the answer counts. */
  counts(had: readonly Thing[], basket: Basket): readonly Thing[];
}

const KINDS = {
  plus: ({ first, second }: Sum): Setup => ({
    has: first,
    grow: 9,
    written: [first, '+', second, '=', BOX],
    answer: first + second,
    ask: stage => stage.ask('giveMore', { second }),
    counts: (had, { given }) => [...had, ...given],
  }),
  /** The second number is missing. */
  more: ({ first, second }: Sum): Setup => ({
    has: first,
    grow: 9,
    written: [first, '+', BOX, '=', first + second],
    answer: second,
    ask: stage => stage.ask('howManyMore', { sum: first + second }),
    counts: (_, { given }) => given,
  }),
  minus: ({ first, second }: Sum): Setup => ({
    grow: first,
    written: [first, '−', second, '=', BOX],
    answer: first - second,
    ask: stage => stage.ask('howManyLeft', { second }),
    counts: (_, { left }) => left,
  }),
};
type Kind = keyof typeof KINDS;

/** The most carrots that the rabbit holds in its arms at the end. More lie in a box. */
const MOST_HELD = 3;
/** The middle of the rabbit that holds its carrots, and its scale. */
const FRONT = { x: 260, y: 286, scale: 1.2 };

const EIGHT = [1, 2, 3, 4, 5, 6, 7, 8];
/** The most carrots in a sum. */
const MOST = 9;

/** How often a run may have the same answer. If each came only once, nearly all sums would end with + 1. */
const MOST_ALIKE = { plus: 2, more: 1, minus: 2 };

/**
 * Draws sums in which each first number comes once. A difference is drawn as the sum that proves it. A large first number leaves
 * little to choose from, so it chooses before the others.
 */
function draw(kind: Kind, random: Random, rounds: number): Sum[] {
  const answerOf = ({ first, second }: Sum) => (kind === 'more' ? second : first + second);
  const drawn: Sum[] = [];
  const firsts = some(random, EIGHT, rounds);
  for (const first of firsts.toSorted((one, other) => other - one)) {
    const sums = EIGHT.map(second => ({ first, second })).filter(({ second }) => first + second <= MOST);
    const alike = (sum: Sum) => drawn.filter(other => answerOf(other) === answerOf(sum)).length;
    drawn.push(random.pick(sums.filter(sum => alike(sum) < MOST_ALIKE[kind])));
  }
  // In the order in which the first numbers were drawn.
  const all = firsts.map(first => drawn.find(sum => sum.first === first)!);
  return kind === 'minus' ? all.map(({ first, second }) => ({ first: first + second, second })) : all;
}

/** Returns the parts of a sum. Two sums or differences with the same parts are too similar: 7 − 2 and 7 − 5. */
const partsOf = (kind: Kind, { first, second }: Sum) => [kind === 'minus' ? first - second : first, second].sort();

/** No sum comes twice in a game. With `always` every question takes away the same number, and the rabbit hums. */
export const sums = (kind: Kind, garden: Garden, always?: number): Activity<'rabbits', Sum, true> => ({
  family: 'rabbits',
  questions: (random, rounds, before) =>
    allNew(
      () =>
        always
          ? some(random, EIGHT, rounds).map(number => ({ first: number + 1, second: always }))
          : draw(kind, random, rounds),
      sum => partsOf(kind, sum),
      before as readonly unknown[] as readonly Sum[],
    ),

  async play(stage, sum, isGoingOn) {
    const { has, grow, written, answer, ask, counts } = KINDS[kind](sum);
    if (always && !isGoingOn) humAllAlong(stage);
    const { home, carrots } = plant(stage, garden, grow);
    const rabbit = hungryRabbit(stage);
    const task = new TaskCard(stage, written);
    const pad = new NumberPad(stage, task.boxes, { most: 1 });
    ask(stage);
    const { cloud, had, places, size, fade } = await think(stage, { has, wishes: sum.second });
    for (const carrot of carrots) stage.box.bringToTop(carrot);
    const basket = new Basket(stage, { carrots, home, goal: cloud, places, wants: sum.second, size });

    let counted: readonly Thing[] = [];
    let meal: readonly Carrot[] = [];
    const { right } = await stage.solve(() => pad.typed(answer), {
      async act({ right, typed: [number] }) {
        await basket.fill();
        // Until the answer is right, the child can go on with the same carrots.
        if (right && kind === 'minus' && basket.given.length) {
          meal = basket.takeMeal();
          fade();
          await feed(rabbit, meal);
          basket.close();
        }
        counted = counts(had, basket);
        await countTo(stage, counted, Number(number));
      },
      giveBack: () => uncount(counted),
      reveal: () => countTo(stage, counted, answer),
    });
    if (!right) return true;
    task.complete();
    uncount(counted);
    const all = meal.length ? meal : [...had, ...basket.given];
    if (all.length > MOST_HELD) void serve(stage, rabbit, all);
    else {
      if (!meal.length) void feed(rabbit, all);
      stage.box.bringToTop(rabbit).bringToTop(task);
      void stage.tween(rabbit, FRONT, 250, 'Back.easeOut');
    }
    fade();
    return true;
  },
});
