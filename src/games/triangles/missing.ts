// Two equal slices, one of them turned: the child finds the measure that belongs to a side or an angle of the turned one.
import { direction, distance, ray } from '../../maths/plane';
import { bite } from '../../widgets/joy';
import { NumberPad } from '../../widgets/pad';
import { play } from '../../widgets/sounds';
import type { Spot, Stage } from '../../widgets/stage';
import { besides, bitesOf, cornersIn, drawFood, type Food, written } from './food';
import { PANELS } from './panels';
import { PARTS, type Part, type Sides } from './triangle';

export interface Turned {
  food: Food;
  sides: Sides;
  missing: Part;
  /** How far the second slice is turned, against the clock. */
  turn: number;
}

const { left, right } = PANELS;
const ROOM = { ...left, width: 300, height: 228 };

export async function findMissing(stage: Stage<'triangles'>, { food, sides, missing, turn }: Turned) {
  const corners = cornersIn(sides, ROOM);
  drawFood(stage.add(stage.scene.add.graphics()), corners, food);
  for (const part of PARTS) {
    const { x, y } = besides(corners, part, 34);
    stage.text(x, y, written(sides, part), { size: 30 });
  }
  const copy = stage.part(right.x, right.y);
  const own = corners.map(({ x, y }) => ({ x: x - left.x, y: y - left.y }));
  drawFood(copy.add(stage.scene.add.graphics()), own, food, [missing]);
  copy.box.setAngle(-turn);
  const turned = (spot: Spot) => ray(right, direction(left, spot) + turn, distance(left, spot));
  const { x, y } = besides(corners.map(turned), missing, 56);
  const box = stage.card(x, y, '', { width: 96, height: 68, size: 38 });
  stage.ask('sameMeasure');
  const pad = new NumberPad(stage, [box]);
  // The slice turns back by the shorter way and lies down on the other one.
  const back = turn > 180 ? turn - 360 : turn;
  await stage.solve(() => pad.typed(written(sides, missing).replace('°', '')), {
    async act({ right }) {
      stage.box.bringToTop(copy.box);
      play('spin');
      await stage.tween(copy.box, { angle: copy.box.angle + back, ...left }, 1100);
      if (!right) await stage.pause(700);
    },
    giveBack: () => stage.tween(copy.box, { angle: copy.box.angle - back, ...right }, 500),
  });
  void bite(stage, bitesOf(corners));
}
