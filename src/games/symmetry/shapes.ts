// Shapes to fold, and the dots where a child can begin a line.
import { between, distance, ray } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';
import type { Spot } from '../../widgets/stage/stage';
import { type Dot, type Path, pathOf } from './dots';
import { isOn, type Line } from './fold';

export interface Shape {
  corners: Path;
  dots: Path;
}

const spot = ([x, y]: Dot): Spot => ({ x, y });
const dotAt = ({ x, y }: Spot): Dot => [x, y];

/** Returns a shape with dots at even steps along its outline. One dot is halfway along each side. */
function polygon(corners: string | Path): Shape {
  const dots = typeof corners === 'string' ? pathOf(corners) : corners;
  const along = dots.flatMap((from, i) => {
    const [one, other] = [from, dots[(i + 1) % dots.length]].map(spot);
    const steps = 2 * Math.max(1, Math.round(distance(one, other) / 2));
    return Array.from({ length: steps }, (_, n) => dotAt(between(one, other, n / steps)));
  });
  return { corners: dots, dots: along };
}

/** The outline of a flower with four round petals. */
const flower = Array.from({ length: 64 }, (_, i): Dot => {
  const turn = (i * 360) / 64;
  const off = (((turn % 90) - 45) * Math.PI) / 180;
  const far = Math.SQRT2 * Math.cos(off) + Math.sqrt(1.25 ** 2 - 2 * Math.sin(off) ** 2);
  return dotAt(ray({ x: 0, y: 0 }, turn, far));
});

/** Returns a path with its mirror image. It begins and ends on the mirror. */
const twice = (half: string): Path => {
  const right = pathOf(half);
  const left = right.slice(1, -1).map(([x, y]): Dot => [-x, y]);
  return [...right, ...left.reverse()];
};

export const SHAPES = {
  flower: { corners: flower, dots: flower.filter((_, i) => i % 4 === 0) },
  square: polygon('-2,-2 2,-2 2,2 -2,2'),
  rhombus: polygon('-4,2 1,2 4,-2 -1,-2'),
  hexagon: polygon('-1,-2 1,-2 3,0 1,2 -1,2 -3,0'),
  slimTriangle: polygon('-2,2 2,2 0,-3'),
  kite: polygon('0,2 -2,-2 0,-3 2,-2'),
  cross: polygon('-1,-2 1,-2 1,-1 2,-1 2,1 1,1 1,2 -1,2 -1,1 -2,1 -2,-1 -1,-1'),
  lyingTriangle: polygon('3,-2 3,2 -3,0'),
  hangingTriangle: polygon('-2,-3 2,-3 0,2'),
  butterfly: {
    corners: twice('0,-1 1,-2 1.6,-2.2 2.1,-2 2.1,-1.5 2,0 1.1,0.4 1.7,1.2 1.6,1.8 1,2 0,1'),
    dots: twice('0,-1 1,-2 2.1,-2 2,0 1.1,0.4 1.7,1.2 1,2 0,1'),
  },
  equalTriangle: polygon([...pathOf('-2,2 2,2'), [0, 2 - 2 * Math.sqrt(3)]]),
  crookedTriangle: polygon('-3,1 -1,-2 3,1'),
} satisfies Record<string, Shape>;
export type ShapeName = keyof typeof SHAPES;

/** Returns the dots between which a child draws a line. */
export function dotsOn({ dots }: Shape, line: Line): Path {
  const on = dots.filter(dot => isOn(line, spot(dot)));
  const [from] = on;
  const to = on.reduce((best, dot) =>
    distance(spot(dot), spot(from)) > distance(spot(best), spot(from)) ? dot : best,
  );
  return [from, to];
}

export const outlineOf = ({ corners }: Shape): Outline => corners.map(spot);
