// The materials of fraction pieces: biscuit, cheese, wood and so on. The pattern lies on the piece's colour and continues from
// piece to piece.
import type { Spot } from '../../maths/plane';
import { boxOf, type Outline } from '../../maths/polygons';

/** One layer of a pattern: filled, or drawn as a line if it has a width. */
interface Layer {
  path: Path2D;
  colour: string;
  width?: number;
  dash?: number[];
}

const LIGHT = '#FFFFFFB0';
const SHADE = '#00000022';

/**
 * Draws something all over an area, 400 high and `wide` wide, around the middle. The places look random but are the same every
 * time.
 */
const strewn = (
  pitch: number,
  draw: (path: Path2D, x: number, y: number, i: number) => void,
  shift = 0,
  wide = 400,
) => {
  const path = new Path2D();
  const [across, down] = [wide, 400].map(size => Math.ceil(size / 2 / pitch));
  let i = 0;
  for (let row = -down; row <= down; row++) {
    for (let column = -across; column <= across; column++, i++) {
      const [aside, below] = [Math.sin(i * 12.9 + shift), Math.sin(i * 78.2 + shift)];
      draw(path, (column + 0.5 * (row & 1) + 0.3 * aside) * pitch, (row + 0.3 * below) * pitch, i);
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

/** The grain of wood, from left to right. */
const boards = new Path2D(
  Array.from({ length: 12 }, (_, i) => `M-400 ${34 * i - 200}q100 ${i % 3 ? 9 : -9} 200 0t200 0 200 0 200 0`).join(''),
);

/** The ribs of a container, so close together that nobody counts them. */
const ribs = new Path2D(Array.from({ length: 67 }, (_, i) => `M${12 * i - 396} -200v400`).join(''));
/** The doors of a container, with their handles. */
const doors = new Path2D('M-24 -200v400M-9 -200v400M9 -200v400M24 -200v400');
const handles = new Path2D('M-24 3h11M24 3h-11');

const lattice = new Path2D(
  Array.from({ length: 24 }, (_, i) => `M${36 * i - 620} -200l400 400M${36 * i - 220} -200l-400 400`).join(''),
);

const ripples = strewn(44, (path, x, y) => {
  path.moveTo(x - 14, y);
  path.quadraticCurveTo(x - 7, y - 8, x, y);
  path.quadraticCurveTo(x + 7, y + 8, x + 14, y);
});
/** Draws dots in rows, none of them on the middle lines. With `ways`, each is a ring of dots at the distance `from` its place. */
const inRows = (pitch: number, radius: number, ways = 1, from = 0) => {
  const path = new Path2D();
  for (let x = -14.5 * pitch; x <= 400; x += pitch) {
    for (let y = -14.5 * pitch; y <= 400; y += pitch) {
      for (let way = 0; way < ways; way++) {
        const turn = (2 * Math.PI * way) / ways;
        dots(radius)(path, x + from * Math.sin(turn), y - from * Math.cos(turn), 0);
      }
    }
  }
  return path;
};

/** The width in pixels of the longest cakes. */
const LONG = 740;
const sugar = strewn(34, sticks, 0, LONG);
const spice = strewn(47, sticks, 2, LONG);
const holes = strewn(58, dots(15, 6, 10, 4));
const pores = strewn(41, dots(3, 5), 3);
const bubbles = strewn(62, dots(9, 4, 12, 6));
const polka = strewn(40, dots(6));
const tomatoes = strewn(46, dots(11));
const herbs = strewn(46, dots(5), 4);
/** The knots in bamboo, and the light on them. */
const nodes = new Path2D(Array.from({ length: 7 }, (_, i) => `M-400 ${66 * i - 222}h800`).join(''));
const glints = new Path2D(Array.from({ length: 7 }, (_, i) => `M-400 ${66 * i - 215}h800`).join(''));
const needles = strewn(26, sticks);
const snow = strewn(52, sticks, 2);
const petals = inRows(28, 5, 5, 6);
const blossoms = inRows(28, 4);

/** Draws a border inside an outline. The line is twice as wide, since its outer half is cut off. */
const edge = (path: Path2D, colour: string, width: number): Layer => ({ path, colour, width: 2 * width });

/** The outlines and measures that a pattern is made from. */
interface Shape {
  outline: Path2D;
  /** The width of the piece, in pixels. */
  wide: number;
  /** The outline of the piece, a little smaller. */
  seam: Path2D;
  /** A circle around the whole. */
  ring: Path2D;
  /** The width of the brown crust, in pixels. Small pieces have less. */
  crust: number;
}
const SEAM = 0.82;

const GRAINS = {
  /** With icing and sugar sticks. */
  biscuit: ({ outline, crust }) => [
    { path: sugar, colour: LIGHT, width: 5 },
    { path: spice, colour: SHADE, width: 5 },
    edge(outline, '#DFA05A', crust),
    edge(outline, '#A8642A', 3),
  ],
  /** Pizza from a baking tray, with a crust on all sides. */
  slab: ({ outline }) => [
    { path: tomatoes, colour: '#B8343E' },
    { path: herbs, colour: '#2F8F45' },
    edge(outline, '#E8B266', 9),
    edge(outline, '#A8642A', 3),
  ],
  bamboo: ({ outline }) => [
    edge(outline, '#3F732655', 8),
    { path: nodes, colour: '#3F7326', width: 5 },
    { path: glints, colour: '#FFFFFF88', width: 3 },
  ],
  cheese: ({ outline }) => [{ path: holes, colour: SHADE }, { path: pores, colour: LIGHT }, edge(outline, SHADE, 9)],
  jelly: ({ outline }) => [edge(outline, '#FFFFFF66', 9), { path: bubbles, colour: '#FFFFFF77' }],
  /** Cloth with a seam. */
  quilt: ({ seam }) => [
    { path: polka, colour: LIGHT },
    { path: seam, colour: '#FFFFFF', width: 5, dash: [13, 12] },
  ],
  /** A launch pad with lamps around it. */
  pad: ({ outline, seam }) => [edge(outline, SHADE, 7), { path: seam, colour: '#FFFFFF', width: 8, dash: [0, 20] }],
  /** Round pizza, with a crust only on the outside. */
  pizza: ({ ring, outline }) => [
    { path: tomatoes, colour: '#D9432F' },
    { path: herbs, colour: '#3FA34D' },
    edge(ring, '#E8603F', 17),
    edge(ring, '#D9984F', 12),
    edge(outline, '#A8642A', 2),
  ],
  /** A tart under a lattice of dough, with a crust only on the outside. */
  tart: ({ ring, outline }) => [
    { path: lattice, colour: '#A8642A88', width: 14 },
    { path: lattice, colour: '#FBE0A8', width: 10 },
    edge(ring, '#D9984F', 16),
    edge(outline, '#A8642A', 3),
  ],
  waffle: ({ outline }) => [{ path: lattice, colour: '#54301A66', width: 6 }, edge(outline, '#54301A66', 6)],
  pond: () => [{ path: ripples, colour: LIGHT, width: 4 }],
  /** Flowers in rows. */
  crop: () => [
    { path: petals, colour: LIGHT },
    { path: blossoms, colour: SHADE },
  ],
  needles: () => [
    { path: needles, colour: SHADE, width: 5 },
    { path: snow, colour: '#FFFFFF55', width: 5 },
  ],
  /** Containers. Narrow ones have no doors, which would look like further parts. */
  freight: ({ outline, wide }) => [
    { path: ribs, colour: '#00000016', width: 5 },
    ...(wide < 64
      ? []
      : [
          { path: doors, colour: '#FFFFFF99', width: 4 },
          { path: handles, colour: '#1F2F4A88', width: 5 },
        ]),
    edge(outline, SHADE, 5),
  ],
  plank: ({ outline }) => [{ path: boards, colour: SHADE, width: 4 }, edge(outline, SHADE, 5)],
} satisfies Record<string, (part: Shape) => Layer[]>;
export type Grain = keyof typeof GRAINS;

/** The pixels drawn for each pixel of the game, since phones have finer screens. */
const SHARP = 2;

/**
 * Draws the pattern of a piece once, and returns a function that puts it on the piece around its heart. `outline` is measured
 * from the middle of the whole.
 */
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

  const { x, y, width, height } = boxOf(outline);
  const [left, top] = [x - width / 2, y - height / 2];
  const picture = document.createElement('canvas');
  picture.width = Math.ceil(SHARP * width);
  picture.height = Math.ceil(SHARP * height);
  const pen = picture.getContext('2d')!;
  pen.scale(SHARP, SHARP);
  pen.translate(-left, -top);
  pen.clip(path);
  pen.lineCap = 'round';
  const layers: readonly Layer[] = GRAINS[grain]({
    outline: path,
    wide: width,
    seam: around(SEAM),
    ring,
    crust: Math.min(13, 0.15 * Math.min(width, height)),
  });
  for (const { path, colour, width, dash = [] } of layers) {
    pen.setLineDash(dash);
    pen.lineWidth = width ?? 0;
    pen.strokeStyle = colour;
    pen.fillStyle = colour;
    if (width) pen.stroke(path);
    else pen.fill(path);
  }
  return (on: CanvasRenderingContext2D) => on.drawImage(picture, left - heart.x, top - heart.y, width, height);
}
