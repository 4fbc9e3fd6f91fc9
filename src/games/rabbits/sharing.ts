// Division: every rabbit eats the same number of carrots. The child feeds them one after another, and writes how many can eat.
import { countTo, uncount } from '../../widgets/amounts/crowd';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import { TaskCard } from '../../widgets/look/task';
import { BOX, type LinePart } from '../../widgets/look/writing';
import type { Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { Basket } from './basket';
import { type Division, divisions } from './divisions';
import { feed, type Garden, hungryRabbit, plant, think } from './garden';

/** The divisions. At most six rabbits can eat. */
// biome-ignore format: sums side by side
const DIVISIONS: Record<'whole' | 'rest', readonly Division[]> = {
  whole: [[4, 2], [6, 2], [8, 2], [6, 3], [9, 3], [8, 4], [10, 2], [12, 2], [12, 3], [12, 4]],
  /** Some carrots are left. */
  rest: [[5, 2], [7, 2], [9, 2], [5, 3], [7, 3], [8, 3], [7, 4], [9, 4], [10, 3], [10, 4]],
};

const PICTURE = 46;

/** The seats of rabbits that have eaten, while others are still hungry. */
const FED = { left: 96, width: 370, apart: 92 };

/** Invites rabbits to eat `share` carrots each. The child feeds one after another, as long as there are enough. */
async function invite(
  stage: Stage<'rabbits'>,
  { home, carrots }: ReturnType<typeof plant>,
  eater: Friend,
  share: number,
) {
  const { cloud, places, size, fade } = await think(stage, { wishes: share });
  for (const carrot of carrots) stage.box.bringToTop(carrot);
  const apart = Math.min(FED.apart, FED.width / Math.floor(carrots.length / share));
  const fed: Friend[] = [];
  const meals: Promise<void>[] = [];
  let allFed: Promise<unknown> | undefined;
  /** Lets a rabbit sit down beside the others and take its carrots. The child need not wait for that. */
  const full = () => {
    const one = new Friend(stage, 'rabbit', { x: FED.left + apart * (fed.length + 1), y: 440 }, 130);
    fed.push(one);
    meals.push(feed(one, basket.takeMeal()));
    if (basket.left.length >= share) return;
    basket.close();
    allFed = Promise.all(meals).then(() => {
      fade();
      eater.setVisible(false);
      return lineUp(stage, fed);
    });
  };
  const basket = new Basket(stage, { carrots, home, goal: cloud, places, size, full });
  return {
    fed,
    basket,
    /** Quickly feeds those who are still hungry. */
    async finish() {
      while (!allFed) await basket.fill();
      await allFed;
    },
  };
}

export const sharing = (
  kind: keyof typeof DIVISIONS,
  garden: Garden,
  /** The largest number of carrots. */
  most = 12,
): Activity<'rabbits', Division> => ({
  family: 'rabbits',
  questions: (random, rounds) =>
    divisions(
      DIVISIONS[kind].filter(([carrots]) => carrots <= most),
      random,
      rounds,
    ),

  async play(stage, [count, share]) {
    const bed = plant(stage, garden, count);
    const eater = hungryRabbit(stage);
    // Each box has a picture of what it counts.
    const rabbits: LinePart[] = [stage.picture('rabbit', 0, 0, PICTURE), BOX];
    const rest: LinePart[] = kind === 'rest' ? [stage.picture('carrot', 0, 0, PICTURE), BOX] : [];
    const task = new TaskCard(stage, [count, '÷', share, '=', ...rabbits, ...rest]);
    const pad = new NumberPad(stage, task.boxes, { most: 1 });
    stage.ask(kind === 'rest' ? 'shareWithRest' : 'share', { share });
    const { fed, basket, finish } = await invite(stage, bed, eater, share);

    const answers = [Math.floor(count / share), count % share].slice(0, task.boxes.length);
    const { right } = await stage.solve(() => pad.typed(...answers), {
      async act({ typed }) {
        await finish();
        await countTo(stage, fed, Number(typed[0]));
        if (typed[1]) await countTo(stage, basket.left, Number(typed[1]));
      },
      giveBack: () => uncount([...fed, ...basket.left]),
      reveal: () => Promise.all([fed, basket.left].map((things, i) => countTo(stage, things, answers[i] ?? 0))),
    });
    if (!right) return;
    task.complete();
    uncount(fed);
    // The rabbits leap behind the sentence.
    stage.box.bringToTop(task);
    for (const rabbit of fed) rabbit.cheer();
  },
});

/** Lines all fed rabbits up in place of the cloud, as large as there is room beside the bed. */
function lineUp(stage: Stage, fed: readonly Friend[]) {
  const scale = Math.min(2, 490 / (79 * fed.length + 26));
  const place = (i: number) => ({ x: 252 + 79 * scale * (i - (fed.length - 1) / 2), y: 434 - 65 * scale, scale });
  return Promise.all(fed.map((thing, i) => stage.tween(thing, place(i), 300)));
}
