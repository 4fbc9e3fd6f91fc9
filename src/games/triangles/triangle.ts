// Triangles by their sides, and what some of their measures tell about the rest.
import { direction, distance, ray } from '../../maths/plane';
import type { Spot } from '../../widgets/stage/stage';

/** Sides and the angles opposite them. */
export const SIDES = ['a', 'b', 'c'] as const;
export const ANGLES = ['A', 'B', 'C'] as const;
export type Part = (typeof SIDES)[number] | (typeof ANGLES)[number];
export const PARTS: readonly Part[] = [...ANGLES, ...SIDES];
export type Sides = readonly [a: number, b: number, c: number];

export const isSide = (part: Part) => part === part.toLowerCase();
const opposite = (part: Part) => (isSide(part) ? part.toUpperCase() : part.toLowerCase()) as Part;

/** A side's length, or an angle in degrees. */
export function measure(sides: Sides, part: Part): number {
  if (isSide(part)) return sides[SIDES.indexOf(part as 'a')];
  const i = ANGLES.indexOf(part as 'A');
  const [far, one, other] = [sides[i], sides[(i + 1) % 3], sides[(i + 2) % 3]];
  const cosine = (one * one + other * other - far * far) / (2 * one * other);
  return (Math.acos(Math.min(1, Math.max(-1, cosine))) * 180) / Math.PI;
}

/** Sides are to each other as the sines of the angles opposite them. */
export const sidesFor = (angles: readonly number[]) =>
  angles.map(angle => 10 * Math.sin((angle * Math.PI) / 180)) as unknown as Sides;

/** Do three lengths make a triangle? Two that only reach as far as the third lie flat on it. */
export function makesTriangle(lengths: readonly number[]): boolean {
  const [short, middle, long] = [...lengths].sort((one, other) => one - other);
  return short + middle > long;
}

/** The corners A, B and C: side c lies level below, C stands above it. */
export function cornersOf(sides: Sides): [Spot, Spot, Spot] {
  const [, b, c] = sides;
  return [{ x: 0, y: 0 }, { x: c, y: 0 }, ray({ x: 0, y: 0 }, measure(sides, 'A'), b)];
}

/** The corners at the ends of a side, or the corner of an angle and the one after it. */
export function endsOf(part: Part): [number, number] {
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
/** An angle counts in the same size as a side. */
const WEIGHT = 0.1;

/**
 * A triangle that has the known measures, found from another one: each measure in turn pulls the sides to where it is right.
 * If the known measures allow only one triangle, that is where all ways end.
 */
function settle(from: Sides, known: ReadonlyMap<Part, number>): Sides {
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

/** Another triangle with the same known measures, as far as they allow one. A sway of 0 is the triangle itself. */
export function swayed(sides: Sides, known: readonly Part[], sway: number): Sides {
  const [a, b, c] = sides;
  return settle(
    [a * (1 + 0.25 * sway), b * (1 - 0.2 * sway), c * (1 + 0.12 * sway)],
    new Map(known.map(part => [part, measure(sides, part)])),
  );
}

/** Three measures by which a triangle can be known, for each rule. */
export const EXAMPLES = {
  SSS: ['a', 'b', 'c'],
  SAS: ['b', 'A', 'c'],
  ASA: ['A', 'c', 'B'],
  RHS: ['A', 'a', 'c'],
} as const satisfies Record<string, readonly Part[]>;
export type Rule = keyof typeof EXAMPLES;
export const RULES = Object.keys(EXAMPLES) as Rule[];

/** The rule by which three measures fix a triangle; a side belongs between its angles, and an angle between its sides. */
export function ruleOf(sides: Sides, known: readonly Part[]): Rule | undefined {
  if (known.length !== 3) return undefined;
  const lines = known.filter(isSide);
  const angles = known.filter(part => !isSide(part));
  const isBetween = !lines.some(line => angles.includes(opposite(line)));
  if (lines.length === 3) return 'SSS';
  if (lines.length === 1) return isBetween ? 'ASA' : undefined;
  if (lines.length === 2 && isBetween) return 'SAS';
  return lines.length === 2 && Math.round(measure(sides, angles[0])) === 90 ? 'RHS' : undefined;
}

/** What can still be measured so that the third measure makes a rule. */
export const worthMeasuring = (sides: Sides, known: readonly Part[]): Part[] =>
  PARTS.filter(part => {
    const now = [...known, part];
    if (known.includes(part) || now.length > 3) return false;
    return now.length === 3 ? ruleOf(sides, now) !== undefined : worthMeasuring(sides, now).length > 0;
  });
