// Two equal slices, one of them turned. The child finds the measure of a side or an angle of the turned one.
import { direction, distance, ray } from '../../maths/plane';
import { boxOf } from '../../maths/polygons';
import { NumberPad } from '../../widgets/answers/pad';
import { byEdges, SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import { type Corners, cornersIn, drawFood, type Food, labelOf, SLICES, spotBeside } from './food';
import { PARTS, type Sides, type TrianglePart } from './triangle';
import { laughAlike } from './twins';

export interface Turned {
  food: Food;
  sides: Sides;
  missing: TrianglePart;
  /** Degrees by which the second slice is turned anticlockwise. */
  turn: number;
}

const { left, right } = SLICES;
const ROOM = { ...left, width: 300, height: 228 };

const BOX = { width: 96, height: 68, size: 38 };
const CLOTH_WIDTH = 432;
const FREE = byEdges({ left: right.x - 225, low: SCREEN.pad });

/**
 * Moves the small box inwards if it would cover the hem of the cloth, and down by as much, so that it stays clear of the
 * corner.
 */
function onCloth({ x, y }: Spot): Spot {
  const far = CLOTH_WIDTH / 2 - 0.4 * BOX.width;
  const inside = Math.min(Math.max(x, right.x - far), right.x + far);
  return { x: inside, y: y + Math.abs(x - inside) };
}

/** Returns the places of the turned slice and of the box for its measure, and whether both have room on the cloth. */
function layTurned(corners: Corners, { missing, turn }: Pick<Turned, 'missing' | 'turn'>) {
  const turned = corners.map(spot => ray(right, direction(left, spot) + turn, distance(left, spot)));
  const box = spotBeside(turned, missing, 56);
  const ends = [-0.5, 0.5].map(side => ({ x: box.x + side * BOX.width, y: box.y + side * BOX.height }));
  const seen = boxOf([...turned, ...ends]);
  const moved = ({ x, y }: Spot): Spot => ({ x: x + FREE.x - seen.x, y: y + FREE.y - seen.y });
  return { seat: moved(right), box: moved(box), fits: seen.width <= FREE.width && seen.height <= FREE.height };
}

/** Returns the turns, in degrees, with which the second slice and its box have room. */
export const turnsFor = (sides: Sides, missing: TrianglePart) =>
  [80, 120, 160, 200, 250].filter(turn => layTurned(cornersIn(sides, ROOM), { missing, turn }).fits);

export async function findMissing(stage: Stage<'triangles'>, { food, sides, missing, turn }: Turned) {
  const corners = cornersIn(sides, ROOM);
  drawFood(stage.add(stage.scene.add.graphics()), corners, food);
  for (const part of PARTS) {
    const { x, y } = spotBeside(corners, part, 34);
    stage.text(x, y, labelOf(sides, part), { size: 30 });
  }
  const { seat, box: place } = layTurned(corners, { missing, turn });
  const turned = stage.part(seat.x, seat.y);
  const outline = corners.map(({ x, y }) => ({ x: x - left.x, y: y - left.y }));
  drawFood(turned.add(stage.scene.add.graphics()), outline, food, [missing]);
  turned.box.setAngle(-turn);
  const box = stage.card(place.x, place.y, '', BOX);
  stage.ask('sameMeasure');
  const pad = new NumberPad(stage, [box]);
  // The slice turns back by the shorter way and lies down on the other one.
  const back = turn > 180 ? turn - 360 : turn;
  await stage.solve(() => pad.typed(labelOf(sides, missing).replace('°', '')), {
    async act() {
      stage.box.bringToTop(turned.box);
      sound('spin');
      await stage.tween(turned.box, { angle: turned.box.angle + back, ...left }, 1100);
      await stage.pause(700);
    },
    giveBack: () => stage.tween(turned.box, { angle: turned.box.angle - back, ...seat }, 500),
  });
  box.words = labelOf(sides, missing);
  // The equal slices lie side by side, and both laugh.
  const twin = corners.map(({ x, y }) => ({ x: x + right.x - left.x, y }));
  stage.box.bringToTop(box);
  void stage.tween(box, { ...onCloth(spotBeside(twin, missing, 50)), scale: 0.8 }, 500);
  void stage.glide(turned.box, right, 500).then(() => {
    void laughAlike(stage, [corners, twin]);
  });
}
