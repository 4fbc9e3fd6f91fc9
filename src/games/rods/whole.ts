// A whole number is a fraction too: 1 stands under it.

import { note } from '../../widgets/answers/note';
import { NumberPad } from '../../widgets/answers/pad';
import { Slots } from '../../widgets/answers/slots';
import { Friend } from '../../widgets/friends/friend';
import { written } from '../../widgets/look/fractionCard';
import { TaskCard } from '../../widgets/look/task';
import { BOX, fraction, type LinePart } from '../../widgets/look/writing';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { groove, label } from './bench';
import { type Answer, PLACES } from './ending';
import { type Whole, wholes } from './questions';
import { heightOf, line, ROD, rod, SIDES } from './rod';
import { Shelf, UNIT } from './shelf';
import { Stretcher } from './stretching';

const SHOWN = { x: 480, y: 358 };
const HEIGHT = 2 * ROD + 14;
/** So large that both ends of a snake fit beside it. */
const BETWEEN = 1.16;
/** Beside somebody who waits. */
const ALONE = { width: 560, most: 1.5 };

interface Shown {
  alone?: number;
  /** Late in a game it is said once more. */
  isNew?: boolean;
  size?: number;
  /** What is read with a number, or a place for it, under the whole one. */
  read?(under: LinePart): LinePart;
  /** What there are so many of: one on each unit. */
  each?: PictureName<'rods'>;
  /** Shows that it is right. */
  prove?(): unknown;
}

/**
 * The whole number stands alone for a while. Then a line and a box come under it, and the child writes the 1. A wrong number
 * costs nothing.
 */
export async function writeUnder(
  stage: Stage<'rods'>,
  task: TaskCard,
  place: number,
  whole: number,
  {
    alone = 2000,
    isNew,
    size = Math.min(ALONE.most, ALONE.width / (whole * UNIT)),
    read = under => under,
    each,
    prove,
  }: Shown = {},
) {
  const shown = stage.part(SHOWN.x, SHOWN.y);
  const { hollow, edge } = stage.look;
  const left = (-whole * UNIT) / 2;
  shown.rect(0, 0, whole * UNIT + 14, HEIGHT, hollow, 12).setStrokeStyle(3, edge);
  rod(shown, { x: 0, y: heightOf(0, 0) }, whole, UNIT);
  if (each)
    for (let i = 0; i < whole; i++)
      enliven(shown.picture(each, left + (i + 0.5) * UNIT, -HEIGHT / 2 - 0.46 * UNIT, 0.94 * UNIT), 'rocks');
  const under = { x: left, y: heightOf(0, 1) };
  // A place for the rod would be as long as the answer.
  const asked = shown.text(0, under.y, '?', { size: 30 });
  shown.box.setScale(size);
  if (isNew) stage.askAnew('underWhole');
  else stage.ask('underWhole');
  // The keys tell from the first second on that a number is wanted.
  const keys = new NumberPad(stage, []);
  await stage.pause(alone);
  keys.putAway();
  const others = task.boxes;
  task.put(place, read(fraction(whole, BOX)));
  const box = task.boxes.find(box => !others.includes(box))!;
  await note(stage, [box], [1], { most: 2, marks: true, keepsZero: true });
  sound('chime');
  asked.destroy();
  line(shown, under, 1, 1, UNIT);
  void prove?.();
  await stage.pause(1300);
  shown.box.destroy();
  task.put(place, read(written([whole, 1])));
}

/** So much of the snake is seen round them. */
const SEEN = 20;
/** Where a mouse walks, as long as one unit. */
const BACK = SHOWN.y - ((HEIGHT + SEEN) * BETWEEN) / 2 - 28;
const COUNTS = SHOWN.y + ((HEIGHT + SEEN) * BETWEEN) / 2 + 44;

/** It counts along the snake, so many times one, up to the cheese on its head. */
async function walkOn(stage: Stage, counts: Surface, mouse: Thing, whole: number) {
  const { y } = mouse;
  const ms = Math.min(60, 350 / whole);
  for (let i = 0; i < whole; i++) {
    const x = SHOWN.x + (i + 0.5 - whole / 2) * UNIT * BETWEEN;
    await stage.tween(mouse, { x, y: y - 14 }, ms, 'Sine.easeOut');
    await stage.tween(mouse, { y }, ms, 'Sine.easeIn');
    sound('key');
    counts.text(x, COUNTS, i + 1, 36);
  }
}

/** How long the whole snake is seen before the verdict, in milliseconds: the next question comes soon after it. */
const FEAST = 900;
/** In the end it lies above the tick. */
const UP = 14;

/** On the head of the whole snake there is room for a feast. */
function feast(stage: Stage, [mouse, cheese]: readonly Thing[], whole: number) {
  const head = SHOWN.x + (whole / 2) * UNIT * BETWEEN;
  sound('pop');
  for (const [thing, x, size] of [
    [mouse, 34, 1.2],
    [cheese, 124, 1.1],
  ] as const) {
    stage.box.bringToTop(thing);
    const larger = { x: head + x, y: BACK - 12 - UP, scale: size * thing.scale };
    void stage.tween(thing, larger, 300, 'Back.easeOut').then(() => rejoice(stage, [thing], 12));
  }
}

const PAIR = { x: 528, y: 322 };
/** How high above and below them a rod may be dropped. */
const DROP = 200;

export const wholeNumber: Activity<'rods', Whole> = {
  family: 'rods',
  questions: wholes,

  async play(stage, { whole, isSaid }) {
    stage.ground('measuring-bench');
    const task = new TaskCard(stage, [whole], { size: 'senior' });
    const snake = new Stretcher(stage);
    const [width, height] = [whole * UNIT + 14, HEIGHT].map(size => (size + SEEN) * BETWEEN);
    void snake.stretch({ ...SHOWN, width, height }, 1);
    const start = { x: SHOWN.x - ((whole - 1) / 2) * UNIT * BETWEEN, y: BACK + 36 };
    const mouse = new Friend(stage, 'mouse', start, 100);
    const cheese = stage.picture('cheese', SHOWN.x + (whole / 2 + 1.1) * UNIT * BETWEEN, BACK, 80);
    const read = (under: LinePart): LinePart => [whole, ' = ', under];
    const counts = stage.part();
    const prove = () => walkOn(stage, counts, mouse, whole);
    await writeUnder(stage, task, 0, whole, { alone: 2500, isNew: isSaid, size: BETWEEN, read, prove });
    counts.clear();
    // At once: the rods come where it was.
    snake.wait('BELOW', 0);
    const { x, y } = PLACES.BELOW;
    mouse.setPosition(x - 30, y - 56);
    cheese.setPosition(x + 34, y - 56);

    if (isSaid) stage.askAnew('layRods');
    else stage.ask('layRods');
    const shownPair = [
      label(stage, { x: 486, y: PAIR.y }, [whole, 1]),
      ...SIDES.map(side => groove(stage, stage, { x: PAIR.x, y: heightOf(PAIR.y, side) }, 10 * UNIT)),
    ];
    // Wherever a rod is dropped beside its box, it comes into the nearer place.
    const places = SIDES.map(side =>
      stage
        .zone(700, heightOf(PAIR.y, side) + (side - 0.5) * (DROP - ROD), 520, DROP)
        .setName(side ? 'lower place' : 'upper place'),
    );
    const shelf = new Shelf(stage);
    const slots = new Slots(
      stage,
      shelf.boxes,
      new Map([
        [places[0], shelf.of(whole)],
        [places[1], shelf.of(1)],
      ]),
      {
        tray: stage.zone(230, 375, 420, 320).setName('rods'),
        spot: (place, { width }) => ({ x: PAIR.x + width / 2, y: heightOf(PAIR.y, place === places[0] ? 0 : 1) }),
      },
    );
    const filled = async () => {
      const given = await slots.filled();
      // Right rods have become the snake by the time of the verdict.
      return given.right ? { right: true } : given;
    };
    await stage.solve(filled, {
      async act({ right }) {
        if (!right) return;
        task.complete([whole, '=', written([whole, 1])]);
        for (const thing of [shelf.board.box, ...shownPair]) thing.destroy();
        await snake.come(enlarge(stage, whole));
        feast(stage, [mouse, cheese], whole);
        await stage.pause(FEAST);
      },
    });
  },
};

/** Only the pair of rods stays, in the middle. */
function enlarge(stage: Stage<'rods'>, whole: number): Answer {
  const width = whole * UNIT;
  const part = stage.part(SHOWN.x, SHOWN.y);
  const frame = part.rect(0, 0, width + 14, HEIGHT, stage.look.hollow, 12);
  for (const side of SIDES) {
    const length = side ? 1 : whole;
    rod(part, { x: (length * UNIT - width) / 2, y: heightOf(0, side) }, length, UNIT);
  }
  part.box.setScale(BETWEEN);
  return { part, frame, typed: [whole, 1], left: -width / 2, unit: UNIT, to: { y: SHOWN.y - UP, scale: BETWEEN } };
}
