// Triangles, given by their sides: their angles and corners, and which measures are enough to know one.
import { direction, distance, ray } from '../../maths/plane';
import type { Spot } from '../../widgets/stage/stage';

/** The names of the sides, and of the angles opposite them. */
export const SIDES = ['a', 'b', 'c'] as const;
export const ANGLES = ['A', 'B', 'C'] as const;
export type TrianglePart = (typeof SIDES)[number] | (typeof ANGLES)[number];
export const PARTS: readonly TrianglePart[] = [...ANGLES, ...SIDES];
export type Sides = readonly [a: number, b: number, c: number];

export const isSide = (part: TrianglePart) => part === part.toLowerCase();
const opposite = (part: TrianglePart) => (isSide(part) ? part.toUpperCase() : part.toLowerCase()) as TrianglePart;

/** Returns the length of a side, or an angle in degrees. */
export function measure(sides: Sides, part: TrianglePart): number {
  if (isSide(part)) return sides[SIDES.indexOf(part as 'a')];
  const i = ANGLES.indexOf(part as 'A');
  const [far, one, other] = [sides[i], sides[(i + 1) % 3], sides[(i + 2) % 3]];
  const cosine = (one * one + other * other - far * far) / (2 * one * other);
  return (Math.acos(Math.min(1, Math.max(-1, cosine))) * 180) / Math.PI;
}

/** Returns sides for these angles. Their ratio is that of the sines of the opposite angles. */
export const sidesFor = (angles: readonly number[]) =>
  angles.map(angle => 10 * Math.sin((angle * Math.PI) / 180)) as unknown as Sides;

/** Returns whether three lengths make a triangle. Two that together are just as long as the third lie flat on it. */
export function makesTriangle(lengths: readonly number[]): boolean {
  const [short, middle, long] = [...lengths].sort((one, other) => one - other);
  return short + middle > long;
}

/** Returns the corners A, B and C. Side c is level, and C is above it. */
export function cornersOf(sides: Sides): [Spot, Spot, Spot] {
  const [, b, c] = sides;
  return [{ x: 0, y: 0 }, { x: c, y: 0 }, ray({ x: 0, y: 0 }, measure(sides, 'A'), b)];
}

/** Returns the indices of the two corners of a side, or of the corner of an angle and the next one. */
export function endsOf(part: TrianglePart): [number, number] {
  const i = isSide(part) ? SIDES.indexOf(part as 'a') + 1 : ANGLES.indexOf(part as 'A');
  return [i % 3, (i + 1) % 3];
}

/** Moves corners without changing their distances, until two of them lie on the same two of another figure, as far as they can. */
export function laidOn(corners: readonly Spot[], other: readonly Spot[], [one, two]: [number, number]): Spot[] {
  const turn = direction(other[one], other[two]) - direction(corners[one], corners[two]);
  return corners.map(corner =>
    corner === corners[one]
      ? other[one]
      : ray(other[one], direction(corners[one], corner) + turn, distance(corners[one], corner)),
  );
}

const NUDGE = 1e-4;
/** The weight of a degree against a centimetre, so that angles and sides pull about equally. */
const WEIGHT = 0.1;

/**
 * Returns a triangle that has the known measures. It starts from another triangle, and each measure in turn pulls the sides to
 * where it is right. If the known measures allow only one triangle, the result is always that one.
 */
function settle(from: Sides, known: ReadonlyMap<TrianglePart, number>): Sides {
  let sides = [...from] as [number, number, number];
  for (let round = 0; round < 400; round++) {
    let off = 0;
    for (const [part, wanted] of known) {
      const weight = isSide(part) ? 1 : WEIGHT;
      const now = measure(sides, part);
      const slope = sides.map((side, i) => {
        const nudged = sides.with(i, side + NUDGE) as unknown as Sides;
        return ((measure(nudged, part) - now) / NUDGE) * weight;
      });
      const steep = slope.reduce((sum, s) => sum + s * s, 0);
      const miss = (wanted - now) * weight;
      off = Math.max(off, Math.abs(miss));
      if (steep > 0) sides = sides.map((side, i) => side + (miss * slope[i]) / steep) as [number, number, number];
    }
    if (off < 1e-5) break;
  }
  return sides;
}

/** Returns another triangle with the same known measures, if they allow one. A sway of 0 gives the triangle itself. */
export function swayed(sides: Sides, known: readonly TrianglePart[], sway: number): Sides {
  const [a, b, c] = sides;
  return settle(
    [a * (1 + 0.25 * sway), b * (1 - 0.2 * sway), c * (1 + 0.12 * sway)],
    new Map(known.map(part => [part, measure(sides, part)])),
  );
}

/** The rules by which two triangles are the same, each with three measures as an example. */
export const EXAMPLES = {
  SSS: ['a', 'b', 'c'],
  SAS: ['b', 'A', 'c'],
  ASA: ['A', 'c', 'B'],
  RHS: ['A', 'a', 'c'],
} as const satisfies Record<string, readonly TrianglePart[]>;
export type Rule = keyof typeof EXAMPLES;
export const RULES = Object.keys(EXAMPLES) as Rule[];

/**
 * Returns the rule by which the known measures fix a triangle, if any. ASA needs the side between its angles, and SAS the angle
 * between its sides.
 */
export function ruleOf(sides: Sides, known: readonly TrianglePart[]): Rule | undefined {
  if (known.length !== 3) return undefined;
  const lines = known.filter(isSide);
  const angles = known.filter(part => !isSide(part));
  const isBetween = !lines.some(line => angles.includes(opposite(line)));
  if (lines.length === 3) return 'SSS';
  if (lines.length === 1) return isBetween ? 'ASA' : undefined;
  if (lines.length === 2 && isBetween) return 'SAS';
  return lines.length === 2 && Math.round(measure(sides, angles[0])) === 90 ? 'RHS' : undefined;
}

/** Returns the measures that can come next, so that the third one completes a rule. */
export const worthMeasuring = (sides: Sides, known: readonly TrianglePart[]): TrianglePart[] =>
  PARTS.filter(part => {
    const now = [...known, part];
    if (known.includes(part) || now.length > 3) return false;
    return now.length === 3 ? ruleOf(sides, now) !== undefined : worthMeasuring(sides, now).length > 0;
  });
