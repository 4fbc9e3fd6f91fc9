// Pouring: a large vessel on the left of the table, and small ones that are emptied into it.
import { PALETTE } from '../../colours';
import { SCREEN } from '../../widgets/stage/screen';
import type { Stage, Thing } from '../../widgets/stage/stage';
import { FORMS, type Form } from './forms';
import type { Cup, Kind } from './pours';
import { Vessel } from './vessel';
import { area, fitting, heightOf, holding, level, widthAt, widthOf } from './water';

export const TABLE = SCREEN.table;
/** The x of the large vessel. */
export const TANK_X = 222;
const TANK = { width: 360, height: 286 };
const CUPS = { width: 300, height: 250 };
/** The mark up to which a vessel is filled, as a fraction of what it holds. */
export const MARK = 0.9;

/** The area of a measured litre on the screen, in square pixels. Smaller vessels are drawn larger than to this scale. */
const LITRE = 66000;

function standing(stage: Stage, kind: Kind, x: number, amount: number): Vessel {
  return stage.add(new Vessel(stage.scene, { x, y: TABLE }, kind, holding(FORMS[kind[1]].shape, amount))).stand(stage);
}

/** Lays a vessel that holds this many millilitres up to its mark. */
export const measuredVessel = (stage: Stage, kind: Kind, x: number, millilitres: number, mark = MARK) =>
  standing(stage, kind, x, (LITRE * (millilitres / 1000) ** 0.6) / mark);

/** Lays the large vessel, as large as fits beside the small ones. */
export function largeVessel(stage: Stage, kind: Kind, cups: readonly Cup[]): Vessel {
  const { shape } = FORMS[kind[1]];
  const room = { width: CUPS.width / cups.length, height: CUPS.height };
  const most = cups.map(
    ({ cup, times }) => (times * area(fitting(FORMS[cup[1]].shape, room.width, room.height))) / MARK,
  );
  const largest = Math.min(area(fitting(shape, TANK.width, TANK.height)), ...most);
  return standing(stage, kind, TANK_X, largest);
}

/** Lays a full vessel that fills the large one up to its mark when it is poured this many times. */
export function smallVessel(stage: Stage, kind: Kind, x: number, large: Vessel, times: number, mark = MARK): Vessel {
  const vessel = standing(stage, kind, x, (area(large.shape) * mark) / times);
  vessel.water = 1;
  return vessel;
}

/** Makes a full vessel for a line of text. */
export function tinyVessel(stage: Stage, kind: Kind): Vessel {
  const { shape, handle }: Form = FORMS[kind[1]];
  const vessel = new Vessel(stage.scene, { x: 0, y: 0 }, kind, fitting(shape, 62, 62));
  vessel.water = 1;
  // Its handles need room between the signs.
  return handle ? vessel.setSize(vessel.width + 24, vessel.height) : vessel;
}

/** Draws an arrow at the side of a vessel that shows how high the water has to be. It moves with the vessel. */
export function showMark(stage: Stage, large: Vessel, share = MARK, color = PALETTE.plus): Thing {
  const y = large.at(share).y - large.y;
  const width = widthAt(large.shape, level(large.shape, share));
  const arrow = stage.scene.add.triangle(-width / 2 - 22, y, 0, 0, 28, 15, 0, 30, color);
  large.add([stage.rect(0, y, width, 4, color).setAlpha(0.7), arrow]);
  return arrow;
}

const TAG = PALETTE.plusDark;

/** Marks a vessel, with the amount written on the arrow. */
export function writeMark(stage: Stage, large: Vessel, words: string) {
  const arrow = showMark(stage, large, MARK, TAG);
  const label = stage.text(0, arrow.y, words, { size: 26, color: PALETTE.paper });
  const width = label.width + 22;
  label.setX(arrow.x - 13 - width / 2);
  large.add([stage.rect(label.x, arrow.y, width, 42, TAG, 10), label]);
}

/** Returns the milliseconds for one pour. Many pours are faster. */
const paceOf = (times: number) => Math.max(260, Math.min(850, 5200 / times));

/** Empties the small vessel into the large one until this `share` of the large one is full, and refills the small one. */
export async function pour(stage: Stage, small: Vessel, large: Vessel, share: number, times: number) {
  const ms = paceOf(times);
  stage.box.bringToTop(small);
  const [high, wide] = [heightOf(small.shape), widthOf(small.shape)];
  const rim = large.at(1);
  // The lip of the small vessel comes over the opening.
  const over = { x: large.x + high / 2 + 14, y: Math.max(50 + wide / 2, rim.y - wide / 2 - 8), lean: -100 };
  await stage.tween(small, over, ms * 0.4);
  const lip = over.y + wide / 2 - 4;
  const stream = stage.rect(large.x + 8, lip, 12, large.at(large.water).y - lip, PALETTE.water, 6).setOrigin(0.5, 0);
  stage.box.moveBelow(stream as Thing, large as Thing);
  await Promise.all([
    stage.tween(small, { water: 0 }, ms * 0.35, 'Linear'),
    stage.tween(large, { water: share }, ms * 0.35, 'Linear'),
  ]);
  stream.destroy();
  await stage.tween(small, { ...small.home, lean: 0 }, ms * 0.25);
  void stage.tween(small, { water: 1 }, 160);
}
