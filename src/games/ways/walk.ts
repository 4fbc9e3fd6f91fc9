// A walk on the board with snakes and ladders: some steps to the side, then up or down. The next task begins where the last one
// ended, after the snake or ladder that was there.
import { type Language, session } from '../../app/session';
import { between } from '../../maths/plane';
import { Eyes } from '../../widgets/friends/eyes';
import { Friend } from '../../widgets/friends/friend';
import { TaskCard } from '../../widgets/look/task';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { arrowKeys, WAYS } from './arrows';
import {
  CELL,
  type Cell,
  carried,
  goalOf,
  HEAD,
  isSnake,
  onBoard,
  SNAKES,
  same,
  type Task,
  walk as tasks,
} from './board';
import type { SnakeName } from './pictures';
import { Trail } from './trail';

const LEFT = 16;
const TOP = 66;
export const middleOf = ({ column, row }: Cell): Spot => ({
  x: LEFT + (column - 0.5) * CELL,
  y: TOP + (row - 0.5) * CELL,
});
const standing = (cell: Cell): Spot => ({ x: middleOf(cell).x, y: middleOf(cell).y - 8 });

/** Milliseconds for the word on the arrows, before the first task is said. It takes longer in some languages. */
const LISTENING: { readonly [language in Language]?: number } = { Gujarati: 9000, Hindi: 8000 };
const USUAL = 6000;

export const walk: Activity<'ways', Task> = {
  family: 'ways',
  questions: tasks,

  async play(stage, task) {
    const { start } = task;
    stage.ground('meadow');
    stage.picture('snake-board', LEFT + 5 * CELL, TOP + 3 * CELL);
    const snakes = SNAKES.map((_, i) => laySnake(stage, i));
    const trail = new Trail(stage, start, middleOf);
    const kid = new Friend(stage, 'girl', { x: 0, y: 0 }, KID);
    const { x, y } = standing(start);
    kid.setPosition(x, y);
    const sign = signpost(stage, task);
    const keys = arrowKeys(stage, { x: 850, y: 300 });
    const tick = new Tick(stage);
    const asked = ask(stage, task);

    const goal = goalOf(task);
    const next = () => {
      if (!asked.isSaid && !trail.isLaid) return;
      const [dx, dy] = [Math.sign(goal.column - trail.end.column), Math.sign(goal.row - trail.end.row)];
      const step = WAYS.findIndex(({ column, row }) => (dx ? column === dx : dy && row === dy));
      return keys[step];
    };
    const walked = async () => {
      await stage.untilTick(tick, {
        choice: () => ({ tap: keys, isReady: trail.isLaid }),
        use({ thing }) {
          const { column, row } = WAYS[keys.indexOf(thing)];
          const to = { column: trail.end.column + column, row: trail.end.row + row };
          if (!onBoard(to)) return;
          sound('click');
          trail.step(to);
          return stage.glide(kid, standing(to), 160);
        },
        next,
      });
      return { right: same(trail.end, goal) };
    };
    let comeNear = () => {};
    await stage.solve(walked, {
      async act({ right }) {
        trail.showNumbers();
        if (!right) return;
        asked.isSolved = true;
        // The star rises beside the girl and her task.
        stage.star = { x: 756, y: 300 };
        comeNear = await arrive(stage, kid, goal);
      },
      giveBack: () => trail.back(cell => stage.glide(kid, standing(cell), 130)),
    });
    sign.complete();
    for (const thing of [...keys, tick]) thing.setVisible(false);
    comeNear();
    rejoice(stage, snakes);
  },
};

/** Says the task. Before the first one it explains the arrows; if the child has solved it by then, the task is not said. */
function ask(stage: Stage<'ways'>, { opens, across, side, along, way }: Task) {
  const asked = { isSaid: false, isSolved: false };
  const say = () => {
    asked.isSaid = true;
    if (!asked.isSolved) stage.ask('walk', { across, side, along, way });
  };
  if (opens) {
    stage.ask('arrows');
    void stage.pause(LISTENING[session.languageSelected] ?? USUAL).then(say);
  } else say();
  return asked;
}

/** Shows the task for children without sound: how many steps, and which way. */
function signpost(stage: Stage<'ways'>, { across, side, along, way }: Task) {
  const part = stage.part();
  const rows = [
    { steps: across, way: side },
    { steps: along, way },
  ];
  for (const [i, row] of rows.entries()) {
    const y = (i - 0.5) * 58;
    part.text(-34, y, row.steps, 48);
    part.picture('way-arrow', 34, y, 50).setAngle(WAYS.find(known => known.way === row.way)!.angle);
  }
  part.box.setSize(140, 112);
  return new TaskCard(stage, [part.box], { place: 'right' });
}

/** Draws a snake between two cells. Its eyes follow the girl. */
function laySnake(stage: Stage<'ways'>, i: number) {
  const [head, tail] = [headOf(SNAKES[i].from), middleOf(SNAKES[i].to)];
  const { x, y } = between(head, tail);
  const snake = stage.part(x, y);
  snake.picture(`snake-${i}` as SnakeName, 0, 0);
  snake.add(new Eyes(stage, head.y - y - 4, 0.5).setX(head.x - x));
  return enliven(snake.box, 'rocks', 300 * i);
}
const headOf = (cell: Cell): Spot => ({ x: middleOf(cell).x, y: middleOf(cell).y - HEAD });

/**
 * The height of the girl in pixels, which is more than a cell. At the end she stands beside the board, with what she has found in
 * her arms.
 */
const KID = 118;
const NEAR = { x: 850, y: 378, height: 270, find: 110 };

/**
 * Lets the girl find a treasure, and climb a ladder or slide down a snake if there is one. Returns a function that lets her come
 * near.
 */
async function arrive(stage: Stage<'ways'>, kid: Friend, goal: Cell) {
  const { x, y } = kid;
  kid.isGlad = true;
  const find = stage.picture('treasure', x, y - 20, 74);
  void stage.tween(find.setScale(0.2 * find.scale), { y: y - 74, scale: 5 * find.scale }, 300, 'Back.easeOut');
  await stage.tween(kid, { y: y - 34 }, 170, 'Sine.easeOut');
  await stage.tween(kid, { y }, 240, 'Bounce.easeOut');
  const to = carried(goal);
  if (to) {
    find.setVisible(false);
    sound(isSnake(goal) ? 'spin' : 'pop');
    await stage.tween(kid, { ...standing(to), angle: isSnake(goal) ? 360 : 0 }, 1590);
  }
  return () => {
    const { x, y, height, find: size } = NEAR;
    for (const thing of [kid, find.setVisible(true)]) stage.box.bringToTop(thing);
    void kid.take(find, size, { x, y, scale: height / KID });
  };
}
