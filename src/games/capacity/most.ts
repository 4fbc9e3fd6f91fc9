// Comparing vessels: the same cup fills three of them, and each counts how many times. The child taps the one that holds most.
import { standInRow } from '../../widgets/amounts/crowd';
import { oneByOne } from '../../widgets/answers/bring';
import { pick } from '../../widgets/answers/choose';
import type { Card } from '../../widgets/look/card';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { shuffle, some } from '../chance';
import { Bath } from './bath';
import { FORMS } from './forms';
import { TABLE } from './pour';
import type { Kind } from './pours';
import { Vessel } from './vessel';
import { area, heightOf, holding, type Shape, widthOf } from './water';

/** A vessel with the number of cups that go in. */
type Counted = readonly [Kind, cups: number];

const SCENES: readonly (readonly Counted[])[] = [
  [
    [['blue', 'bottle'], 7],
    [['orange', 'cooker'], 11],
    [['green', 'bucket'], 13],
  ],
  [
    [['pink', 'mug'], 6],
    [['violet', 'bottle'], 5],
    [['yellow', 'bowl'], 9],
  ],
  [
    [['red', 'jug'], 8],
    [['blue', 'tank'], 12],
    [['green', 'can'], 10],
  ],
  [
    [['violet', 'soda'], 4],
    [['grey', 'pot'], 8],
    [['orange', 'mug'], 6],
  ],
  [
    [['green', 'drum'], 13],
    [['pink', 'bucket'], 9],
    [['yellow', 'jug'], 6],
  ],
  [
    [['blue', 'can'], 7],
    [['red', 'bowl'], 8],
    [['violet', 'glass'], 5],
  ],
  [
    [['orange', 'tank'], 11],
    [['green', 'pot'], 12],
    [['blue', 'jug'], 7],
  ],
  [
    [['grey', 'cooker'], 9],
    [['pink', 'can'], 10],
    [['yellow', 'bottle'], 8],
  ],
];

/** The row in which the vessels stand side by side, below their counters. */
const ROW = { floor: TABLE, from: 20, to: 716 };
const HIGHEST = 274;
const BETWEEN = 68;
/** The scale of the vessels beside their counters at the end. */
const SMALL = 0.22;

function shapesOf(vessels: readonly Counted[]): Shape[] {
  const shapes = vessels.map(([[, form], cups]) => holding(FORMS[form].shape, cups));
  const wide = shapes.reduce((sum, shape) => sum + widthOf(shape), 0);
  const scale = Math.min(
    (ROW.to - ROW.from - BETWEEN * shapes.length) / wide,
    HIGHEST / Math.max(...shapes.map(heightOf)),
  );
  return shapes.map(shape => holding(shape, area(shape) * scale ** 2));
}

export const most = (ground: PictureName): Activity<'capacity', { vessels: readonly Counted[] }> => ({
  family: 'capacity',
  questions: (random, rounds) => some(random, SCENES, rounds).map(vessels => ({ vessels: shuffle(random, vessels) })),
  fitting: ({ vessels }) => vessels.filter(([, cups]) => vessels.every(([, others]) => others <= cups)),

  async play(stage, { vessels }) {
    stage.ground(ground);
    const bath = new Bath(stage);
    const shapes = shapesOf(vessels);
    const tanks = shapes.map((shape, i) =>
      stage.add(new Vessel(stage.scene, { x: 0, y: TABLE }, vessels[i][0], shape)).stand(stage),
    );
    standInRow(tanks, ROW);
    const counters = tanks.map(({ x }) =>
      stage.card(x, 104, '', { width: 92, height: 76, size: 48 }).setVisible(false),
    );
    const one = holding(FORMS.cup.shape, area(shapes[0]) / vessels[0][1]);
    const cup = stage.add(new Vessel(stage.scene, { x: 780, y: 532 }, ['blue', 'cup'], one));
    cup.water = 1;

    stage.ask('fillEach');
    stage.point(tanks[0]);
    const counts = vessels.map(([, cups]) => cups);
    // The child can tap the next vessel while the cup is still busy. A counter shows that the tap was heard.
    let filled = Promise.resolve();
    await oneByOne(stage, tanks, tank => {
      const place = tanks.indexOf(tank);
      const counter = counters[place].setVisible(true);
      counter.words = '0';
      filled = filled.then(() => fill(stage, cup, tank, counts[place], counter));
      return filled;
    });

    stage.ask('holdsMost');
    const largest = counts.indexOf(Math.max(...counts));
    const answer = await stage.solve(
      async () => {
        const { picked, right } = await pick(stage, tanks, tanks[largest]);
        return { right, things: [picked], place: tanks.indexOf(picked) };
      },
      {
        act({ right, place }) {
          if (right) counters[place].mood = 'right';
        },
        reveal() {
          counters[largest].mood = 'right';
        },
      },
    );
    if (!answer.right) return;
    void bath.fill(tanks[largest], tanks);
    // The counters move away from the vessel that is poured out. A small picture shows what each has counted.
    for (const [i, counter] of counters.entries()) {
      const x = 596 + 148 * i;
      void stage.tween(counter, { x, scale: 0.8 }, 400);
      const small = new Vessel(
        stage.scene,
        { x: x - 74, y: 134 },
        vessels[i][0],
        holding(shapes[i], area(shapes[i]) * SMALL ** 2),
      );
      stage.add(small).water = 1;
    }
  },
});

/** Fills a vessel with cup after cup, faster than a child could pour. */
async function fill(stage: Stage, cup: Vessel, tank: Vessel, cups: number, counter: Card) {
  stage.box.bringToTop(cup);
  const rim = tank.at(1);
  await stage.tween(cup, { x: tank.x + 44, y: rim.y - 44, lean: -70 }, 300);
  for (let poured = 1; poured <= cups; poured++) {
    void stage.tween(cup, { water: 0.15 }, 90);
    await stage.tween(tank, { water: poured / cups }, 150, 'Linear');
    if (poured < cups) tank.mark();
    cup.water = 1;
    counter.words = String(poured);
    sound('pop');
  }
  sound('splash');
  await stage.tween(cup, { ...cup.home, lean: 0 }, 250);
}
