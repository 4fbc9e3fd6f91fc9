// Signs for what is looked for, for children who cannot read: the shape itself, a number of corners, a bent line.
import { PALETTE } from '../../colours';
import { ray } from '../../maths/plane';
import { Piece } from '../../widgets/fractions/piece';
import type { Stage, Thing } from '../../widgets/stage/stage';
import { Dot, DrawnLine } from './drawn';
import { bentLine, laid, outlineOf, SHAPES, type ShapeName, straight, type Trait } from './plane';

/** Draws a sign round the middle of a box of 130 pixels. */
type Draw = (part: ReturnType<Stage['part']>) => void;

const line = (part: Parameters<Draw>[0], x: number, y: number, toX: number, toY: number, thick = 11) =>
  part.add(new DrawnLine(part.scene, straight({ x, y }, { x: toX, y: toY }), thick));

/** Draws a pointed corner of a shape that goes on. A right angle would look as if only right angles counted. */
const corner = (part: Parameters<Draw>[0], x: number, y: number, size: number, dot: number) => {
  const [up, right] = [60, 0].map(degrees => ray({ x, y }, degrees, size));
  part.add(part.scene.add.graphics()).fillStyle(0xd3e8fb).fillTriangle(x, y, up.x, up.y, right.x, right.y);
  for (const end of [up, right]) line(part, x, y, end.x, end.y);
  part.add(new Dot(part.scene, { x, y }, dot)).mood = 'focus';
};

const corners =
  (count: number): Draw =>
  part => {
    part.text(-36, 0, count, 96);
    corner(part, 16, 24, 48, 14);
  };

const SIGNS: { readonly [trait in Trait | 'corners' | 'sides']?: Draw } = {
  'no-corner': corners(0),
  'three-corners': corners(3),
  'four-corners': corners(4),
  'five-corners': corners(5),
  'six-corners': corners(6),
  'bent-line': part => {
    part.add(new DrawnLine(part.scene, bentLine({ x: 0, y: 32 }, 54, 66, 0.5, 1), 13)).mood = 'focus';
  },
  'straight-lines': part => {
    line(part, -48, 34, 48, -34, 13).mood = 'focus';
  },
  'right-angle': part => {
    part.rect(-24, 24, 32, 32, PALETTE.sun).setStrokeStyle(4, PALETTE.sunDark);
    line(part, -42, 42, -42, -50);
    line(part, -42, 42, 52, 42);
  },
  'obtuse-angle': part => {
    part.add(new DrawnLine(part.scene, bentLine({ x: -12, y: 32 }, 34, 34, 0.645, 1), 9)).mood = 'focus';
    line(part, -12, 32, -54, -40);
    line(part, -12, 32, 58, 32);
  },
  'equal-sides': part => {
    for (const side of laid(SHAPES.triangle, 62)) {
      part.add(new DrawnLine(part.scene, side, 11));
      const { x, y } = side.spots[10];
      line(part, 0.8 * x, 0.8 * y, 1.25 * x, 1.25 * y, 7).mood = 'focus';
    }
  },
  corners: part => {
    corner(part, -38, 34, 92, 20);
  },
  sides: part => {
    line(part, -50, 0, 50, 0, 14).mood = 'focus';
    for (const x of [-54, 54]) part.add(new Dot(part.scene, { x, y: 0 }, 13));
  },
};

/** Draws the sign for a trait. Kinds of shapes show the shape itself. */
export function signOf(stage: Stage<'shapes'>, wanted: keyof typeof SIGNS): Thing {
  const part = stage.part();
  const draw = SIGNS[wanted];
  if (draw) draw(part);
  else {
    const outline = outlineOf(laid(SHAPES[wanted as ShapeName], 58));
    part.add(new Piece(part.scene, { x: 0, y: 0 }, outline, 'blue'));
  }
  part.box.setSize(130, 130);
  return part.box;
}
