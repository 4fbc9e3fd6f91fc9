// Three fields in their fences, as large as they are to each other. The child finds their areas by the formula.
import { sum } from '../../maths/numbers';
import type { Card } from '../../widgets/look/card';
import { INK } from '../../widgets/look/letters';
import { rejoice } from '../../widgets/stage/joy';
import type { Rect } from '../../widgets/stage/screen';
import type { Stage } from '../../widgets/stage/stage';
import { FENCE, GRASS } from './squaredPaper';

/** The room for the fields: their left end, the y of their lower edges, and the pixels between them. */
const ROOM = { left: 28, width: 676, low: 352, apart: 28 };

/** Draws the squares of a field, hidden at first. */
function ruled(stage: Stage<'area'>, { x, y, width, height }: Rect, [length, breadth]: readonly number[]) {
  const pen = stage.add(stage.scene.add.graphics({ x: x - width / 2, y: y - height / 2 })).lineStyle(3, FENCE);
  for (let i = 1; i < length; i++) pen.lineBetween((i * width) / length, 0, (i * width) / length, height);
  for (let i = 1; i < breadth; i++) pen.lineBetween(0, (i * height) / breadth, width, (i * height) / breadth);
  return pen.setVisible(false);
}

/** Draws the fields with their length and breadth below them. The first one shows its area; the others have boxes for it. */
export function layFields(stage: Stage<'area'>, sides: readonly (readonly number[])[]) {
  const unit = (ROOM.width - ROOM.apart * (sides.length - 1)) / sum(sides.map(([length]) => length));
  let { left } = ROOM;
  const fields = sides.map(([length, breadth]) => {
    const [width, height] = [length * unit, breadth * unit];
    const field = { x: left + width / 2, y: ROOM.low - height / 2, width, height };
    left += width + ROOM.apart;
    stage.rect(field.x, field.y, width, height, GRASS, 8).setStrokeStyle(10, FENCE);
    stage.text(field.x, ROOM.low + 32, `L = ${length}`, 34);
    stage.text(field.x, ROOM.low + 70, `B = ${breadth}`, 34);
    return { ...field, squares: ruled(stage, field, [length, breadth]) };
  });
  const [first, ...others] = fields;
  stage.text(first.x, first.y, sides[0][0] * sides[0][1], { size: 44, color: INK });
  const boxes: Card[] = others.map(({ x, y }) => stage.card(x, y, '', { width: 104, height: 60, size: 42 }));
  return { fields, boxes };
}

/** Lets a sheep come running to each field. */
export async function graze(stage: Stage<'area'>, fields: ReturnType<typeof layFields>['fields']) {
  for (const { x, y, width, height } of [...fields].reverse()) {
    const sheep = stage.picture('sheep', -110, y - height / 2, 104);
    void stage.glide(sheep, { x: x + width / 2 - 52, y: y - height / 2 - 36 }, 700).then(() => rejoice(stage, [sheep]));
    await stage.pause(160);
  }
}
