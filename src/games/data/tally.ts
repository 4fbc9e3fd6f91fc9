// The child reads tally marks and draws them as a bar graph.
import { mix, PALETTE } from '../../colours';
import { byEdges } from '../../widgets/stage/screen';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { rising } from '../chance';
import { Bars } from './bars';
import { BARS, drawCounts, type Way } from './kinds';

interface Question {
  by: Way;
  counts: readonly number[];
}

const BUNDLE = 5;
/** The highest number on the scale. */
const MOST: Record<Way, number> = { colour: 25, shape: 40 };
/** The top of the scale: the next ten above the highest bar, so that small numbers get large squares. */
const scaleOf = ({ by, counts }: Question) => Math.min(MOST[by], 10 * Math.ceil((Math.max(...counts) + 1) / 10));
/** The things that the tally marks count: fruit of four colours, or toys of four shapes. */
const THINGS = {
  colour: ['fruit-green', 'fruit-red', 'fruit-yellow', 'fruit-blue'],
  shape: ['circle-green', 'triangle-red', 'oval-yellow', 'square-blue'],
} as const satisfies Record<Way, readonly PictureName<'data'>[]>;
const STEPS: readonly (readonly [Way, least: number, most: number])[] = [
  ['colour', 3, 9],
  ['colour', 6, 16],
  ['colour', 12, 25],
  ['shape', 6, 16],
  ['shape', 12, 28],
  ['shape', 20, 40],
];

/** The chest with four drawers. The marks on a drawer tell how many things are in it. */
const CHEST = byEdges({ right: 436 });
const ROW = (CHEST.height - 8) / 4;
const rowOf = (kind: number) => CHEST.y + (kind - 1.5) * ROW;
/** The distance between two marks, and the width of a bundle, in pixels. */
const MARK = 15;
const ROOM = 5.2 * MARK;
/** The left end of the marks. */
const MARKS = 104;

/** Draws a bundle of up to five marks. The fifth lies across the others. */
function bundle(stage: Stage<'data'>, marks: number, { x, y }: Spot): Thing {
  const part = stage.part(x, y);
  for (let i = 0; i < marks; i++) {
    if (i === BUNDLE - 1) part.rect(0, 0, 6, 72, PALETTE.ink, 3).setAngle(-58);
    else part.rect((i - 1.5) * MARK, 0, 6, 52, PALETTE.ink, 3);
  }
  return part.box.setSize(ROOM, 60);
}

/** Writes the tally marks of one kind. More than four bundles take two lines. */
function write(stage: Stage<'data'>, kind: number, count: number) {
  const bundles = Math.ceil(count / BUNDLE);
  const inLine = bundles > 4 ? Math.ceil(bundles / 2) : bundles;
  return Array.from({ length: bundles }, (_, i) => {
    const line = bundles > inLine ? Math.floor(i / inLine) - 0.5 : 0;
    const at = { x: MARKS + ROOM * ((i % inLine) + 0.5), y: rowOf(kind) + line * 52 };
    const thing = bundle(stage, Math.min(BUNDLE, count - i * BUNDLE), at);
    thing.setScale(bundles > inLine ? 0.82 : 1);
    return { kind, thing, at, scale: thing.scaleX, place: i * BUNDLE };
  });
}

export const tallyGraph: Activity<'data', Question> = {
  family: 'data',
  questions: (random, rounds) =>
    rising(STEPS, rounds, ([by, least, most]) => {
      const four = drawCounts(random, least, most);
      return four && { by, counts: four };
    }),

  async play(stage, question) {
    const { by, counts } = question;
    const things = THINGS[by];
    stage.ground('toy-room');
    const { x, y, width, height } = CHEST;
    stage.rect(x, y, width, height, PALETTE.wood, 18).setStrokeStyle(5, PALETTE.woodDark);
    for (const [i, thing] of things.entries()) {
      const colour = BARS.colour[i];
      const drawer = stage.rect(x, rowOf(i), width - 20, ROW - 12, mix(colour, PALETTE.paper, 0.6), 14);
      drawer.setStrokeStyle(4, colour);
      stage.picture(thing, 62, rowOf(i), 66);
    }
    const bars = new Bars(stage, by, scaleOf(question), { top: 150, base: 396 }, things);
    const bundles = counts.flatMap((count, kind) => write(stage, kind, count));
    stage.ask('readTally');
    const tick = new Tick(stage, 892);
    const giveBack = async () => {
      await Promise.all(bundles.map(({ thing, at, scale }) => stage.tween(thing, { ...at, scale, angle: 0 }, 300)));
    };
    await stage.solve(() => bars.built(counts, tick), {
      /** Lays the bundles on the bars, so that the child sees what is missing or too much. */
      async act() {
        const scale = (BUNDLE * bars.square) / (4.6 * MARK);
        for (const { kind, thing, place } of bundles) {
          stage.box.bringToTop(thing);
          void stage.tween(thing, { ...bars.at(kind, place + 2), scale, angle: -90 }, 450);
          await stage.pause(60);
        }
        await stage.pause(700);
      },
      giveBack,
    });
    // The marks return to their drawers, so that they can be compared with the bars.
    void giveBack();
    bars.cheer();
  },
};
