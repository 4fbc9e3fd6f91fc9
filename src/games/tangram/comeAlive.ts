// Brings a finished figure to life: it moves to the middle and opens its eyes, or friends look out of it. Other friends come to
// see it.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import type { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import { arrive, peek } from '../../widgets/friends/visits';
import type { Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

type FigurePlace = readonly [x: number, y: number];
type Crew = readonly (readonly [who: FriendName, x: number, y: number])[];

/** How a figure comes to life. */
export interface Life {
  joy: 'hop' | 'rise' | 'swim';
  /** The spot between its eyes. */
  face?: FigurePlace;
  /** Friends in round windows, by the middles of the windows. */
  windows?: Crew;
  /** Friends who stand behind an edge. */
  deck?: Crew;
  /** The spots where fire comes out of it. */
  flames?: readonly FigurePlace[];
}

/** The largest size of a figure at the end, in pixels. */
const MOST = { width: 520, height: 430 };
const TOP = 64;
const FLYING = 0.78;
const FLOOR = 520;
const VISITOR = 190;

/** Brings the figure to life. `on` converts a place on the figure to a spot on the stage. */
export async function comeAlive(
  stage: Stage,
  pieces: readonly Thing[],
  life: Life,
  room: Rect,
  on: (place: Spot) => Spot,
  /** A friend who was there from the start, at either side. */
  waiting?: Friend,
) {
  // The small thing that moves on the ground would look out from behind the figure.
  stage.still();
  const { box, fire } = join(stage, pieces, life, room, on);
  const { joy, deck } = life;
  const { y, width, height } = room;
  const most = deck ? 1 : 1.25;
  // A figure that drives or swims stays as low as it was.
  const low = joy === 'swim' ? y + height / 2 : FLOOR;
  const high = Math.min(MOST.height, low - TOP);
  const scale = Math.min(most, MOST.width / width, high / height) * (joy === 'rise' ? FLYING : 1);
  const middle = joy === 'rise' ? 290 : low - (scale * height) / 2;
  await stage.tween(box, { x: 480, y: middle, scale }, 350, 'Back.easeOut');
  if (joy !== 'swim') {
    stage.sleeper?.setVisible(false);
    const aside = Math.min(370, (scale * width) / 2 + 90);
    const spots = [-aside, aside].map(x => ({ x: 480 + x, y: FLOOR }));
    if (waiting) void waiting.come(waiting.x < 480 ? spots.shift()! : spots.pop()!, VISITOR);
    void arrive(stage, spots, VISITOR);
  }
  await move(stage, box, joy, fire);
}

/** Joins the pieces to one figure, with its face, its friends and its flames. */
function join(
  stage: Stage,
  pieces: readonly Thing[],
  { face, windows = [], deck = [], flames = [] }: Life,
  { x, y }: Spot,
  on: (place: Spot) => Spot,
) {
  const figure = stage.part(x, y);
  const at = ([across, down]: FigurePlace): Spot => {
    const spot = on({ x: across, y: down });
    return { x: spot.x - x, y: spot.y - y };
  };
  const fire = flames.map(place => burn(figure, at(place)));
  for (const [who, ...place] of deck) peek(figure, who, at(place), 150);
  for (const piece of pieces) figure.adopt(piece);
  for (const [who, ...place] of windows) {
    const { x, y } = at(place);
    figure.disc(x, y, 40, PALETTE.skyLow).setStrokeStyle(6, PALETTE.ink);
    peek(figure, who, { x, y: y + 31 }, 92);
  }
  if (face) lookUp(figure, at(face));
  return { box: figure.box, fire };
}

/** Lets the figure fly, swim to and fro, or hop. */
async function move(stage: Stage, box: Thing, joy: Life['joy'], fire: readonly Thing[]) {
  const { x, y } = box;
  const go = (aside: number, down: number, ms: number, ease?: string) =>
    stage.tween(box, { x: x + aside, y: y + down }, ms, ease);
  if (joy === 'rise') {
    sound('engine');
    for (const flame of fire) void stage.tween(flame, { scaleY: 1 }, 300, 'Back.easeOut');
    for (const down of [-44, 0, -30]) await go(0, down, 400);
  }
  if (joy === 'swim') for (const aside of [-70, 70, 0]) await go(aside, aside / -7, 450);
  if (joy === 'hop')
    for (const high of [44, 22]) {
      await go(0, -high, 190, 'Sine.easeOut');
      await go(0, 0, 230, 'Bounce.easeOut');
    }
}

/** Draws two large eyes and a laughing mouth. */
function lookUp(on: Surface, { x, y }: Spot) {
  for (const side of [-24, 24]) {
    on.disc(x + side, y, 17, PALETTE.paper).setStrokeStyle(2, PALETTE.ink);
    on.disc(x + side, y + 2, 10, PALETTE.black);
    on.disc(x + side + 4, y - 2, 3.5, PALETTE.paper);
  }
  on.add(on.scene.add.arc(x, y + 22, 15, 0, 180, false, 0x8c2340)).setStrokeStyle(2, PALETTE.paper);
}

/** Draws a flame that is hidden until the figure rises. */
function burn(on: Surface, { x, y }: Spot): Phaser.GameObjects.Container {
  const flame = on.part(x, y - 6);
  for (const [wide, high, color] of [
    [28, 110, PALETTE.red],
    [17, 74, PALETTE.sun],
  ])
    flame.add(on.scene.add.triangle(0, 0, -wide, 0, wide, 0, 0, high, color).setOrigin(0));
  flame.box.scaleY = 0;
  return flame.box;
}
