// What the parts of a whole are made of. It lies on their colour, and runs on from part to part: whoever cuts a biscuit cuts
// its pearls, too.
import type { Spot } from '../maths/plane';
import type { Outline } from '../maths/polygons';

/** One tone of it: filled, or drawn as a line of some width. */
interface Layer {
  path: Path2D;
  colour: string;
  width?: number;
  dash?: number[];
}

const LIGHT = '#FFFFFFB0';
const SHADE = '#00000022';

/** Spots all over a place of 400 by 400 round the middle, never in rows, and the same every time. */
const strewn = (pitch: number, draw: (path: Path2D, x: number, y: number, i: number) => void, shift = 0) => {
  const path = new Path2D();
  const across = Math.ceil(200 / pitch);
  let i = 0;
  for (let row = -across; row <= across; row++) {
    for (let column = -across; column <= across; column++, i++) {
      const [aside, down] = [Math.sin(i * 12.9 + shift), Math.sin(i * 78.2 + shift)];
      draw(path, (column + 0.5 * (row & 1) + 0.3 * aside) * pitch, (row + 0.3 * down) * pitch, i);
    }
  }
  return path;
};
const dots =
  (...radii: readonly number[]) =>
  (path: Path2D, x: number, y: number, i: number) => {
    const radius = radii[i % radii.length];
    path.moveTo(x + radius, y);
    path.arc(x, y, radius, 0, 2 * Math.PI);
  };
const sticks = (path: Path2D, x: number, y: number, i: number) => {
  path.moveTo(x - 5 * Math.cos(i), y - 5 * Math.sin(i));
  path.lineTo(x + 5 * Math.cos(i), y + 5 * Math.sin(i));
};

/** Long lines in the wood, from left to right. */
const boards = new Path2D(
  Array.from({ length: 12 }, (_, i) => `M-400 ${34 * i - 200}q100 ${i % 3 ? 9 : -9} 200 0t200 0 200 0 200 0`).join(''),
);

const lattice = new Path2D(
  Array.from({ length: 24 }, (_, i) => `M${36 * i - 620} -200l400 400M${36 * i - 220} -200l-400 400`).join(''),
);

const ripples = strewn(44, (path, x, y) => {
  path.moveTo(x - 14, y);
  path.quadraticCurveTo(x - 7, y - 8, x, y);
  path.quadraticCurveTo(x + 7, y + 8, x + 14, y);
});
const inRows = (pitch: number, radius: number) => {
  const path = new Path2D();
  for (let x = -400; x <= 400; x += pitch) for (let y = -400; y <= 400; y += pitch) dots(radius)(path, x, y, 0);
  return path;
};

/** Along the outline of each part, inside it: drawn twice as wide, for its outer half is cut off. */
const edge = (path: Path2D, colour: string, width: number, dash?: number[]): Layer => ({
  path,
  colour,
  width: 2 * width,
  dash,
});

/** What a part is drawn with. */
interface Shape {
  outline: Path2D;
  /** The same a little smaller. */
  seam: Path2D;
  /** Round the whole. */
  ring: Path2D;
}
const SEAM = 0.82;

const GRAINS = {
  /** With icing and sugar sticks. */
  biscuit: ({ outline }) => [
    { path: strewn(34, sticks), colour: LIGHT, width: 5 },
    { path: strewn(47, sticks, 2), colour: SHADE, width: 5 },
    edge(outline, '#DFA05A', 13),
    edge(outline, '#A8642A', 3),
  ],
  cheese: ({ outline }) => [
    { path: strewn(58, dots(15, 6, 10, 4)), colour: SHADE },
    { path: strewn(41, dots(3, 5), 3), colour: LIGHT },
    edge(outline, SHADE, 9),
  ],
  jelly: ({ outline }) => [edge(outline, '#FFFFFF66', 9), { path: strewn(62, dots(9, 4, 12, 6)), colour: '#FFFFFF77' }],
  /** With a seam. */
  quilt: ({ seam }) => [
    { path: strewn(40, dots(6)), colour: LIGHT },
    { path: seam, colour: '#FFFFFF', width: 5, dash: [13, 12] },
  ],
  /** Round ones have their crust outside. */
  pizza: ({ ring, outline }) => [
    { path: strewn(46, dots(11)), colour: '#D9432F' },
    { path: strewn(46, dots(5), 4), colour: '#3FA34D' },
    edge(ring, '#E8603F', 17),
    edge(ring, '#D9984F', 12),
    edge(outline, '#A8642A', 2),
  ],
  waffle: ({ outline }) => [{ path: lattice, colour: SHADE, width: 6 }, edge(outline, SHADE, 6)],
  pond: () => [{ path: ripples, colour: LIGHT, width: 4 }],
  /** Plants in rows. */
  crop: () => [
    { path: inRows(26, 9), colour: SHADE },
    { path: inRows(26, 5), colour: LIGHT },
  ],
  needles: () => [
    { path: strewn(26, sticks), colour: SHADE, width: 5 },
    { path: strewn(52, sticks, 2), colour: '#FFFFFF55', width: 5 },
  ],
  plank: ({ outline }) => [{ path: boards, colour: SHADE, width: 4 }, edge(outline, SHADE, 5)],
} satisfies Record<string, (part: Shape) => Layer[]>;
export type Grain = keyof typeof GRAINS;

/** The grain of a part whose outline counts from the middle of the whole, drawn round the spot by which the part is held. */
export function grainOf(grain: Grain, outline: Outline, heart: Spot) {
  const around = (size: number) => {
    const path = new Path2D();
    for (const { x, y } of outline) path.lineTo(heart.x + size * (x - heart.x), heart.y + size * (y - heart.y));
    path.closePath();
    return path;
  };
  const path = around(1);
  const ring = new Path2D();
  ring.arc(0, 0, Math.max(...outline.map(({ x, y }) => Math.hypot(x, y))), 0, 2 * Math.PI);
  const layers: readonly Layer[] = GRAINS[grain]({ outline: path, seam: around(SEAM), ring });
  return (pen: CanvasRenderingContext2D) => {
    pen.translate(-heart.x, -heart.y);
    pen.clip(path);
    pen.lineCap = 'round';
    for (const { path, colour, width, dash = [] } of layers) {
      pen.setLineDash(dash);
      if (width) {
        pen.strokeStyle = colour;
        pen.lineWidth = width;
        pen.stroke(path);
      } else {
        pen.fillStyle = colour;
        pen.fill(path);
      }
    }
  };
}
