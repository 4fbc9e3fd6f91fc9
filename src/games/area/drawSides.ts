// The child draws the sides that are written, one unit with each tap of the pencil. Then the game draws the rest of the figure.
import { PALETTE } from '../../colours';
import { between, distance } from '../../maths/plane';
import { TaskCard } from '../../widgets/look/task';
import { column, type Line } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Asked } from './questions';
import { cornersOf, lettersOf } from './shapes';
import { isOnPaper, type SquaredPaper } from './squaredPaper';
import { wayRound } from './squares';

const INK = { now: PALETTE.ink, done: PALETTE.goDark, later: PALETTE.lockedDark };

export async function drawSides(stage: Stage<'area'>, paper: SquaredPaper, { what, shape, isFirst }: Asked) {
  const corners = cornersOf(shape);
  const sides = column(
    stage,
    lettersOf(shape).map((letter, i) => [`${letter} = ${shape.sides[i]}`]),
    { size: 'senior' },
  );
  const lines = sides.list as Line[];
  const task = new TaskCard(stage, [sides], { place: 'right' });
  const tools = layTools(stage);
  stage[isFirst ? 'askAnew' : 'ask']('drawSides');
  stage.point(tools.pencil);
  let way: readonly Spot[] = [corners[0]];
  for (const [i, length] of shape.sides.entries()) {
    for (const [k, line] of lines.entries()) line.dye(k < i ? INK.done : k > i ? INK.later : INK.now);
    way = await drawSide(stage, paper, tools, { way, goal: corners[i + 1], length, task });
  }
  for (const thing of [tools.on.box, task]) thing.destroy();
  // The game draws the other sides.
  const round = wayRound(corners);
  if (what === 'steps') paper.sheep.goIn();
  else paper.sheep.goOut();
  for (let end = way.length; end <= round.length; end++) {
    paper.drawSteps(round.slice(0, end));
    await stage.pause(60);
  }
  sound('pop');
  paper.drawFigure();
}

function layTools(stage: Stage<'area'>) {
  const on = stage.part();
  return {
    on,
    pencil: on.picture('pencil', 806, 330),
    eraser: on.picture('erase', 908, 330, 76),
    tick: new Tick(on),
  };
}

/** The side that the child draws now. */
interface Side {
  /** The spots that are drawn already. */
  way: readonly Spot[];
  /** The corner towards which the side goes. */
  goal: Spot;
  length: number;
  /** The task card. It trembles when the side has the wrong length. */
  task: Thing;
}

/** Lets the child draw one side until the tick is tapped. Returns all that is drawn. */
async function drawSide(
  stage: Stage,
  paper: SquaredPaper,
  { pencil, eraser, tick }: ReturnType<typeof layTools>,
  { way, goal, length, task }: Side,
) {
  const from = way.at(-1)!;
  const after = (units: number) => between(from, goal, units / distance(from, goal));
  let drawn = 0;
  const all = () => [...way, ...Array.from({ length: drawn }, (_, n) => after(n + 1))];
  const hear = () =>
    stage.untilTick(tick, {
      choice() {
        paper.drawSteps(all());
        return { tap: [pencil, eraser], isReady: drawn > 0 };
      },
      use({ thing }) {
        if (thing === pencil && !isOnPaper(paper.at(after(drawn + 1)))) return;
        sound(thing === pencil ? 'snap' : 'pop');
        drawn = Math.max(0, drawn + (thing === pencil ? 1 : -1));
      },
      next: () => (drawn === length ? undefined : drawn < length ? pencil : eraser),
      things: () => [task],
    });
  // A side of the wrong length is removed.
  const giveBack = () => {
    drawn = 0;
  };
  await stage.step(hear, { giveBack });
  return all();
}
