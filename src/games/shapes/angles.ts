// Slices of cake with eight angles: one fits the marked corner. Laid on it, a piece fills the corner, leaves a gap or sticks out.
import { PALETTE } from '../../colours';
import { distance, ray, turned } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';
import type { Grain } from '../../widgets/fractions/grain';
import { type Coat, Piece } from '../../widgets/fractions/piece';
import { Friend } from '../../widgets/friends/friend';
import { rejoice } from '../../widgets/stage/joy';
import { byEdges } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { Dot } from './drawn';
import { cornersOf, outlineOf, polygon, regular, type Shape } from './plane';

const ANGLES = [30, 45, 60, 75, 90, 120, 135, 150];
const COATS: readonly Coat[] = ['pink', 'green', 'yellow', 'orange', 'violet', 'red', 'blue', 'chocolate'];

/** Returns a parallelogram with this angle at its lower left. */
const slanted = (angle: number, long: number, short: number): Shape => {
  const [x, y] = [short * Math.cos((angle * Math.PI) / 180), short * Math.sin((angle * Math.PI) / 180)];
  const [left, low] = [-(long + x) / 2, y / 2];
  return polygon([left + x, low - y], [left + x + long, low - y], [left + long, low], [left, low]);
};

/** Nine shapes in a box from -1 to 1, each with the index of its marked corner. */
const SCENES = {
  triangle: { shape: polygon([0, -0.87], [1, 0.87], [-1, 0.87]), corner: 0 },
  half: { shape: polygon([-0.8, -0.8], [0.8, 0.8], [-0.8, 0.8]), corner: 1 },
  rectangle: { shape: polygon([-1, -0.65], [1, -0.65], [1, 0.65], [-1, 0.65]), corner: 2 },
  hexagon: { shape: regular(6), corner: 1 },
  octagon: { shape: regular(8), corner: 5 },
  flat: { shape: slanted(30, 1.25, 1.25), corner: 0 },
  steep: { shape: slanted(75, 1.3, 1.3), corner: 2 },
  slanted: { shape: slanted(45, 1.2, 1.1), corner: 2 },
  ramp: { shape: polygon([-1, -0.58], [1, 0.58], [-1, 0.58]), corner: 0 },
} satisfies Record<string, { shape: Shape; corner: number }>;
type SceneName = keyof typeof SCENES;

const MIDDLE: Spot = { x: 350, y: 236 };
const SIZE = 166;
const TRAY = byEdges({ left: 572 });

/** The mouse beside the cheese. `near` is its scale when it comes for its slice. */
const MOUSE = { x: 90, y: 520, size: 200, near: 2.15 };
/** The plates of the pieces. */
const PLATE = { width: 178, height: 110 };

/** The length of the arms of a piece, in pixels. */
const LONG = 84;
/** Returns the spots round a corner from its first arm to its second one. Angles count clockwise. */
const arc = (corner: Spot, arm: number, angle: number) =>
  Array.from({ length: 13 }, (_, i) => ray(corner, -arm - (angle * i) / 12, LONG));

const POINT: Spot = { x: 0, y: 0 };
/** Returns the outline of a piece whose first arm goes to the right from its point. */
const wedge = (angle: number): Outline => [POINT, ...arc(POINT, 0, angle)];

/** Returns an outline without the wedge at its corner. */
function withoutCorner(outline: Outline, corner: Spot, arm: number, angle: number): Outline {
  const start = outline.findIndex(spot => distance(spot, corner) < 1);
  const rest = [...outline.slice(start), ...outline.slice(0, start)].filter(spot => distance(spot, corner) > LONG);
  return [...rest, ...arc(corner, arm, angle).reverse()];
}

const trayOf = (i: number): Spot => ({ x: 674 + (i % 2) * 184, y: 122 + Math.floor(i / 2) * 116 });

/** Returns the angles of the pieces that fill the marked corner. */
function fitting(scene: SceneName) {
  const { shape, corner } = SCENES[scene];
  return ANGLES.filter(size => Math.abs(size - cornersOf(shape)[corner].angle) < 3);
}

export const angles: Activity<'shapes', SceneName> = {
  family: 'shapes',
  questions: Object.keys(SCENES) as SceneName[],
  fitting,

  async play(stage, scene) {
    stage.ground('mat');
    const { shape, corner } = SCENES[scene];
    const enlarge = ({ x, y }: Spot) => ({ x: x * SIZE, y: y * SIZE });
    const outline = outlineOf(shape).map(enlarge);
    // The mouse comes for the corner of the cheese.
    const mouse = new Friend(stage, 'mouse', MOUSE, MOUSE.size);
    const figure = stage.add(new Piece(stage.scene, MIDDLE, outline, 'yellow', undefined, 'cheese'));

    // A line ends in its corner, and the next one leads on from there.
    const { at, angle } = cornersOf(shape)[corner];
    const [, on] = shape[(corner + 1) % shape.length].spots;
    const arm = (Math.atan2(on.y - at.y, on.x - at.x) * 180) / Math.PI;
    const tip = enlarge(at);
    const point: Spot = { x: MIDDLE.x + tip.x, y: MIDDLE.y + tip.y };
    const target = stage.zone(point.x, point.y, 190, 190).setName('corner');
    const dot = stage.add(new Dot(stage.scene, point, 13));
    dot.mood = 'focus';
    const { plates, pieces } = layTray(stage);
    const right = pieces[ANGLES.indexOf(fitting(scene)[0])];
    stage.ask('whichAngle');

    const { laid } = await stage.solve(
      async () => {
        const { thing: laid } = await stage.move({ drag: pieces, to: [target] }, () => ({ thing: right, to: target }));
        return { laid, right: laid === right };
      },
      {
        async act({ laid }) {
          sound('snap');
          await stage.tween(laid, { ...standing(laid, point, arm), angle: arm }, 300);
          await stage.pause(300);
        },
        giveBack: ({ laid }) => stage.tween(laid, { ...trayOf(pieces.indexOf(laid)), angle: 0 }, 320),
      },
    );
    rejoice(stage, [figure, laid]);
    await stage.pause(700);
    // The corner is gone: the mouse has it.
    const rest = withoutCorner(outline, tip, arm, angle);
    for (const thing of [figure, dot]) thing.setVisible(false);
    stage.add(new Piece(stage.scene, MIDDLE, rest, 'yellow', undefined, 'cheese'));
    plates.setVisible(false);
    serve(stage, mouse, pieces, laid);
  },
};

/** Lays the tray with a plate for each piece. */
function layTray(stage: Stage) {
  stage.rect(TRAY.x, TRAY.y, TRAY.width, TRAY.height, 0xf0ce97, 28);
  const plates = stage.part();
  const pieces = ANGLES.map((angle, i) => {
    const { x, y } = trayOf(i);
    plates.rect(x, y, PLATE.width, PLATE.height, PALETTE.paper, 50).setStrokeStyle(4, PALETTE.waterLight);
    return layPiece(stage, angle, COATS[i], 'biscuit').setPosition(x, y);
  });
  return { plates: plates.box, pieces };
}

/** Gives the mouse a slice of cheese with the angle that fits, and hides the pieces to make room for it. */
function serve(stage: Stage, mouse: Friend, pieces: readonly Wedge[], laid: Wedge) {
  for (const piece of pieces) piece.setVisible(false);
  stage.box.bringToTop(mouse);
  const slice = layPiece(stage, ANGLES[pieces.indexOf(laid)], 'yellow', 'cheese')
    .copyPosition(laid)
    .setAngle(laid.angle);
  void mouse.take(slice, 120, { x: TRAY.x, y: 306, scale: MOUSE.near });
}

/** A piece, and where its point lies from its middle. */
type Wedge = Piece & { point: Spot };

function layPiece(stage: Stage, angle: number, coat: Coat, grain: Grain): Wedge {
  const piece = stage.add(new Piece(stage.scene, { x: 0, y: 0 }, wedge(angle), coat, undefined, grain));
  return Object.assign(piece.setName(`${angle} degrees`), { point: { x: -piece.x, y: -piece.y } });
}

/** Returns the place of a piece whose point lies on the corner and whose first arm lies along the line. */
function standing({ point }: Wedge, corner: Spot, degrees: number): Spot {
  const { x, y } = turned(point, degrees);
  return { x: corner.x - x, y: corner.y - y };
}
