// A large picture with one figure on it, whose lines and points can be marked. When they are found, the figure comes to life.
import { PALETTE } from '../../colours';
import { chooseAll, type Markable } from '../../widgets/answers/choose';
import { rejoice } from '../../widgets/stage/joy';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { mouth } from './alive';
import { Dot, DrawnLine } from './drawn';
import type { Shape } from './plane';
import { still } from './still';
import type { Wanted } from './wanted';

const MIDDLE: Spot = { x: 383, y: 246 };
/** The spot where the star rises, so that it doesn't fly over the number of marks. */
const STAR: Spot = { x: 700, y: 130 };
/** The length of one unit of a figure on the sheet, in pixels. */
export const UNIT = 160;

/** Converts a spot of a figure's own box, which goes from -1 to 1, to the sheet. */
export const onSheet = ({ x, y }: Spot): Spot => ({ x: MIDDLE.x + x * UNIT, y: MIDDLE.y + y * UNIT });

/** Draws a painting in its frame, with sky above and a floor below. */
export function layPainting(stage: Stage<'shapes'>, ground: PictureName, floor: number) {
  stage.ground(ground);
  stage.still();
  const { x, y } = MIDDLE;
  stage.rect(x, y, 738, 372, 0xe0a030, 16).setStrokeStyle(4, 0x9a6410);
  stage.rect(x, y, 702, 336, 0xcdeeff);
  stage.rect(x, y + 134, 702, 68, floor);
  stage.rect(x, y, 702, 336, 0, 6).setFillStyle().setStrokeStyle(5, 0xb97b1c);
}

/** Draws the lines of a shape. Points where several meet must be drawn later, to lie on top. */
export const drawLines = (stage: Stage, shape: Shape, name?: string, colour?: number) =>
  shape.map(line => {
    const drawn = new DrawnLine(stage.scene, { ...line, spots: line.spots.map(onSheet) }, 16, colour);
    return stage.add(drawn.setName(name ?? (line.bent ? 'curve' : 'line')));
  });
export const drawDots = (stage: Stage, spots: readonly Spot[], name: string) =>
  spots.map(spot => stage.add(new Dot(stage.scene, onSheet(spot)).setName(name)));

/** Lets the child mark lines and points until just the right ones are marked. A wrong tick removes all marks. */
export async function markAll(
  stage: Stage,
  marks: readonly Markable[],
  right: readonly Markable[],
  wanted: Wanted,
  /**
   * `again` is called after a wrong tick, when the figure is laid out again and does not shake. `shown` is called when marks have
   * changed.
   */
  { again, shown }: { again?: () => void; shown?: () => void } = {},
) {
  const tick = new Tick(stage);
  stage.star = STAR;
  const count = (marked: number) => {
    wanted.marked(marked);
    shown?.();
  };
  const hear = () => chooseAll(stage, marks, tick, right, count);
  await stage.solve(() => (again ? still(hear()) : hear()), {
    giveBack() {
      for (const mark of marks) mark.mood = 'plain';
      again?.();
    },
  });
  for (const mark of right) mark.mood = 'right';
  wanted.complete();
}

/** Lets the figure open its eyes, laugh and hop. */
export function wake(stage: Stage, parts: readonly Thing[], at: Spot) {
  const { x, y } = onSheet(at);
  const face = stage.part(x, y);
  for (const side of [-24, 24]) {
    face.disc(side, 0, 19, PALETTE.paper).setStrokeStyle(3, PALETTE.ink);
    face.disc(side + 2, 2, 10, PALETTE.black);
    face.disc(side + 5, -2, 3, PALETTE.paper);
  }
  face.add(mouth(stage.scene)).setPosition(0, 20).setScale(1.7);
  rejoice(stage, [...parts, face.box]);
}
