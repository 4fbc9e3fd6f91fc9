// The last step of the games with rods: the child types the answer, and lines compare it with the rods.
import { PALETTE } from '../../colours';
import type { Fraction } from '../../maths/fraction';
import { NumberPad } from '../../widgets/answers/pad';
import { accept } from '../../widgets/answers/typedFraction';
import { BOX, fraction, stacked } from '../../widgets/look/writing';
import { byEdges, SCREEN } from '../../widgets/stage/screen';
import type { Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { type Bench, ROWS, type Step } from './bench';
import type { Ending, FramedAnswer } from './ending';
import { heightOf, layRod, ROD, SIDES } from './rod';

/** The room between the task and the number pad. */
const ROOM = byEdges({ top: 232, low: SCREEN.table });
/** The largest scale of the answer above the number pad, and its place and largest scale at the end. */
const LARGE = 1.6;
const LARGEST = { y: 384, scale: 1.9 };
const PINK = PALETTE.plusDark;

export const writeResult: Step = async bench => {
  const { stage, task, sum, result } = bench;
  const answer = await enlarge(bench);
  task.put(4, fraction(BOX, BOX));
  bench.ask('writeResult');
  const [over, under] = task.boxes;
  const pad = new NumberPad(stage, [under, over], { empties: 'all', again: 'kept' });
  const rulers = stage.part();
  const { right, typed } = await stage.solve(
    async () => {
      const given = await pad.typed(result[1], result[0]);
      const [below, above] = given.typed.map(Number);
      return accept(given, [above, below], result);
    },
    {
      act: ({ right, typed }) => measure(bench, rulers, answer.part, typed, right),
      giveBack: () => rulers.clear(),
    },
  );
  if (!right) return;
  rulers.clear();
  pad.putAway();
  task.complete([stacked(sum.pair[0]), sum.sign, stacked(sum.pair[1]), '=', stacked(typed)]);
  bench.ending.come(unite(bench, answer, typed));
  stage.box.bringToTop(task);
};

/** The scale at which the answer and what comes beside it fit on the screen at the end. */
const sizeOf = ({ width }: FramedAnswer['frame'], { beside, least }: Ending) =>
  Math.min(LARGEST.scale, ROOM.width / (width - 14 + beside), (ROOM.width - least) / width);

/** Clears the bench and enlarges the answer. */
async function enlarge({ stage, table, laid }: Bench): Promise<Pick<FramedAnswer, 'part' | 'frame'>> {
  const ends = laid.flatMap(({ x, width }) => [x - width / 2, x + width / 2]);
  const [left, right] = [Math.min(...ends), Math.max(...ends)];
  const middle = { x: (left + right) / 2, y: ROWS[2] };
  const answer = stage.part(middle.x, middle.y);
  const { hollow, edge } = stage.look;
  const frame = answer.rect(0, 0, right - left + 14, 2 * ROD + 14, hollow, 12).setStrokeStyle(3, edge);
  for (const thing of laid) answer.box.add(thing.setPosition(thing.x - middle.x, thing.y - middle.y));
  const scale = Math.min(LARGE, ROOM.width / frame.width);
  await Promise.all([
    stage.tween(table.box, { alpha: 0 }, 300),
    stage.tween(answer.box, { x: ROOM.x, y: ROOM.y, scaleX: scale, scaleY: scale }, 600),
  ]);
  table.box.destroy();
  return { part: answer, frame };
}

/** Replaces each row of the answer by one rod with the number that the child has typed. */
function unite(
  { stage, rods, result, ending }: Bench,
  answer: Pick<FramedAnswer, 'part' | 'frame'>,
  typed: Fraction,
): FramedAnswer {
  const { part, frame } = answer;
  const united = part.box.list.filter(thing => thing !== frame) as Thing[];
  const left = Math.min(...united.map(({ x, width }) => x - width / 2));
  for (const thing of united) thing.destroy();
  const unit = (rods[0].unit * result[1]) / typed[1];
  for (const side of SIDES) {
    const one = layRod(part, { x: left + (typed[side] * unit) / 2, y: heightOf(0, side) }, typed[side], unit);
    void stage.tween(one.setScale(1, 0.7), { scaleY: 1 }, 250, 'Back.easeOut');
  }
  return { ...answer, typed, left, unit, to: { y: LARGEST.y, scale: sizeOf(frame, ending) } };
}

/**
 * Draws lines as long as the typed numbers, above and below the rods. For a right fraction in other terms, the unit is adjusted.
 */
async function measure({ stage, rods, result }: Bench, on: Surface, answer: Surface, typed: Fraction, right: boolean) {
  const { scale, x, y } = answer.box;
  const unit = rods[0].unit * scale * (right ? result[1] / typed[1] : 1);
  const lower = answer.box.list.filter(thing => (thing as Thing).y > 0) as Thing[];
  const left = x + Math.min(...lower.map(({ x, width }) => x - width / 2)) * scale;
  await Promise.all(
    SIDES.map(side => {
      const ruler = on.rect(left, y + (side ? 1 : -1) * (ROD * scale + 12), 1, 12, PINK, 6).setOrigin(0, 0.5);
      return stage.tween(ruler, { width: Math.min(Math.max(typed[side] * unit, 12), 946 - left) }, 700);
    }),
  );
}
