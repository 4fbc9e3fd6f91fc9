// Whole numbers as fractions: the child writes the 1 under the number.
import { note } from '../../widgets/answers/note';
import { NumberPad } from '../../widgets/answers/pad';
import { Slots } from '../../widgets/answers/slots';
import { Friend } from '../../widgets/friends/friend';
import { TaskCard } from '../../widgets/look/task';
import { BOX, fraction, type LinePart, stacked } from '../../widgets/look/writing';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { layGroove } from './bench';
import type { FramedAnswer } from './ending';
import { type Whole, wholes } from './questions';
import { heightOf, layRod, line, ROD, SIDES } from './rod';
import { Shelf, UNIT } from './shelf';
import { Stretcher } from './stretching';

const SHOWN = { x: 480, y: 352 };
const HEIGHT = 2 * ROD + 14;
/** The scale of the rods. Both ends of the snake still fit beside them. */
const BETWEEN = 1.34;
/** The width of the rods when somebody waits beside them, and their largest scale. */
const ALONE = { width: 560, most: 1.8 };

interface Shown {
  alone?: number;
  /** Whether the task is said again, late in a game. */
  isNew?: boolean;
  size?: number;
  /** Puts the fraction, whose denominator is still a box at first, into a longer sentence. */
  read?(under: LinePart): LinePart;
  /** A picture that is shown on each unit. */
  each?: PictureName<'rods'>;
  /** Shows why the 1 is right. */
  prove?(): unknown;
}

/** Shows a whole number for `alone` milliseconds, then lets the child write the 1 under it. A wrong number costs nothing. */
export async function writeUnder(
  stage: Stage<'rods'>,
  task: TaskCard,
  place: number,
  whole: number,
  { alone = 2000, isNew, size = Math.min(ALONE.most, ALONE.width / (whole * UNIT)), read, each, prove }: Shown = {},
) {
  const shown = stage.part(SHOWN.x, SHOWN.y);
  const { hollow, edge } = stage.look;
  const left = (-whole * UNIT) / 2;
  shown.rect(0, 0, whole * UNIT + 14, HEIGHT, hollow, 12).setStrokeStyle(3, edge);
  layRod(shown, { x: 0, y: heightOf(0, 0) }, whole, UNIT);
  if (each)
    for (let i = 0; i < whole; i++)
      enliven(shown.picture(each, left + (i + 0.5) * UNIT, -HEIGHT / 2 - 0.46 * UNIT, 0.94 * UNIT), 'rocks');
  const under = { x: left, y: heightOf(0, 1) };
  // A groove would give the answer away by its length.
  const asked = shown.text(0, under.y, '?', { size: 30 });
  shown.box.setScale(size);
  // Otherwise the task says that the fraction equals the whole number.
  const equals = read ? undefined : stage.text(SHOWN.x + left * size - 30, SHOWN.y, `${whole} =`, 52).setOrigin(1, 0.5);
  if (isNew) stage.askAnew('underWhole');
  else stage.ask('underWhole');
  // The number pad shows at once that a number will be wanted.
  const keys = new NumberPad(stage, []);
  const put = (under: LinePart) => task.put(place, read?.(under) ?? under);
  put(fraction(whole, BOX));
  const [box] = task.boxes;
  task.turnTo([]);
  await stage.pause(alone);
  keys.putAway();
  task.turnTo([box]);
  await note(stage, [box], [1], { most: 2, marks: true, keepsZero: true });
  sound('chime');
  asked.destroy();
  line(shown, under, 1, 1, UNIT);
  void prove?.();
  await stage.pause(1300);
  shown.box.destroy();
  equals?.destroy();
  put(stacked([whole, 1]));
}

/** The part of the snake that shows around the rods, in pixels. */
const SEEN = 20;
/** The y of the snake's back, where the mouse walks, and of the numbers below the snake. */
const BACK = SHOWN.y - ((HEIGHT + SEEN) * BETWEEN) / 2 - 28;
const COUNTS = SHOWN.y + ((HEIGHT + SEEN) * BETWEEN) / 2 + 44;

/** Lets the mouse walk along the snake to the cheese on its head, counting the units. */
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

/** The time for which the finished snake is shown before the verdict, in milliseconds. */
const FEAST = 900;
/** The distance by which the finished snake moves up to stay clear of the tick, in pixels. */
const UP = 14;

/** Lets the mouse eat the cheese on the snake's head. */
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

/** The middle of both grooves while the child lays the rods. */
const PAIR = { x: 466, y: 318 };
const PAIR_LEFT = PAIR.x - 5 * UNIT;
/** The height of the zones above and below the grooves in which a rod can be dropped, in pixels. */
const DROP = 130;

export const wholeNumber: Activity<'rods', Whole> = {
  family: 'rods',
  questions: wholes,

  async play(stage, { whole, isSaid }) {
    stage.ground('measuring-bench');
    const read = (under: LinePart): LinePart => [whole, ' = ', under];
    const task = new TaskCard(stage, [read(fraction(whole, '?'))], { size: 'senior' });
    const snake = new Stretcher(stage);
    const [width, height] = [whole * UNIT + 14, HEIGHT].map(size => (size + SEEN) * BETWEEN);
    void snake.stretch({ ...SHOWN, width, height }, 1);
    const start = { x: SHOWN.x - ((whole - 1) / 2) * UNIT * BETWEEN, y: BACK + 36 };
    const mouse = new Friend(stage, 'mouse', start, 100);
    const cheese = stage.picture('cheese', SHOWN.x + (whole / 2 + 1.1) * UNIT * BETWEEN, BACK, 80);
    const counts = stage.part();
    const prove = () => walkOn(stage, counts, mouse, whole);
    await writeUnder(stage, task, 0, whole, { alone: 2500, isNew: isSaid, size: BETWEEN, read, prove });
    counts.clear();
    snake.hold({ ...PAIR, width: 10 * UNIT + 20, height: HEIGHT + 44 });
    mouse.setPosition(PAIR_LEFT + 30, PAIR.y - 76);
    cheese.setPosition(PAIR_LEFT + 11.6 * UNIT, PAIR.y - 112);

    if (isSaid) stage.askAnew('layRods');
    else stage.ask('layRods');
    const { slots, shelf } = layShelf(stage, whole);
    const filled = async () => {
      const given = await slots.filled();
      // By now the right rods have become the snake's middle, so only wrong ones are shown with the verdict.
      return given.right ? { right: true } : given;
    };
    await stage.solve(filled, {
      async act({ right }) {
        if (!right) return;
        task.complete([whole, '=', stacked([whole, 1])]);
        slots.tick.setVisible(false);
        for (const thing of shelf) thing.destroy();
        await snake.come(enlarge(stage, whole));
        feast(stage, [mouse, cheese], whole);
        await stage.pause(FEAST);
      },
    });
  },
};

/** Lays two grooves and the shelf for them. Returns the slots, and what goes away when they are filled. */
function layShelf(stage: Stage<'rods'>, whole: number) {
  const grooves = SIDES.map(side => layGroove(stage, stage, { x: PAIR_LEFT, y: heightOf(PAIR.y, side) }, 10 * UNIT));
  // A rod goes into the nearer groove, wherever it is dropped beside the shelf.
  const places = SIDES.map(side =>
    stage
      .zone(PAIR.x, heightOf(PAIR.y, side) + (side - 0.5) * (DROP - ROD), 920, DROP)
      .setName(side ? 'lower place' : 'upper place'),
  );
  const shelf = new Shelf(stage);
  const wanted = new Map([
    [places[0], shelf.of(whole)],
    [places[1], shelf.of(1)],
  ]);
  const slots = new Slots(stage, shelf.boxes, wanted, {
    tick: new Tick(stage, 892, 392),
    tray: stage.zone(480, 491, 960, 98).setName('rods'),
    spot: (place, { width }) => ({ x: PAIR_LEFT + width / 2, y: heightOf(PAIR.y, place === places[0] ? 0 : 1) }),
  });
  return { slots, shelf: [shelf.board.box, ...grooves] };
}

/** Shows only the two rods, in the middle of the screen. */
function enlarge(stage: Stage<'rods'>, whole: number): FramedAnswer {
  const width = whole * UNIT;
  const part = stage.part(SHOWN.x, SHOWN.y);
  const frame = part.rect(0, 0, width + 14, HEIGHT, stage.look.hollow, 12);
  for (const side of SIDES) {
    const length = side ? 1 : whole;
    layRod(part, { x: (length * UNIT - width) / 2, y: heightOf(0, side) }, length, UNIT);
  }
  part.box.setScale(BETWEEN);
  return { part, frame, typed: [whole, 1], left: -width / 2, unit: UNIT, to: { y: SHOWN.y - UP, scale: BETWEEN } };
}
