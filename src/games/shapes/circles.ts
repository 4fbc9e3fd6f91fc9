// The parts of a circle: its centre, radii, diameters and chords, by their names. First the child finds one, then all of a kind.
import { PALETTE } from '../../colours';
import { between } from '../../maths/plane';
import { onCircle } from '../../maths/polygons';
import { Friend } from '../../widgets/friends/friend';
import { laughing } from '../../widgets/friends/twoFaces';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import { circleParts } from '../../words/circle';
import { translated } from '../../words/names';
import type { Activity } from '../activity';
import { shuffle } from '../chance';
import { Dot, DrawnLine } from './drawn';
import { bentLine, type Line, type Shape, straight } from './plane';
import { drawDots, drawLines, markAll, onSheet, UNIT } from './sheet';
import { Wanted } from './wanted';

type CirclePart = keyof typeof circleParts;

/** The radius of the circle and its centre, in units of the sheet. There is room for the cabins above it. */
const RIM = 0.92;
const CENTRE = { x: 0, y: 0.1 };
/** Returns a spot on the rim. `turn` is a fraction of a full turn. */
const onRim = (turn: number) => ({
  x: RIM * Math.cos(turn * 2 * Math.PI),
  y: CENTRE.y + RIM * Math.sin(turn * 2 * Math.PI),
});
const radius = (turn: number): Line => straight(CENTRE, onRim(turn), 0.6);
const chord = (from: number, to: number): Line => straight(onRim(from), onRim(to));
/** The finger marks a diameter beside the centre, where no other lines meet. */
const diameter = (turn: number): Line => straight(onRim(turn), onRim(turn + 0.5), 0.2);

type Lines = Readonly<Record<Exclude<CirclePart, 'centre'>, readonly number[]>>;

/**
 * The lines of each question: the places of its radii and diameters, and the beginnings of its chords, as fractions of a turn.
 * Questions with a diameter don't ask for chords, since a diameter is a chord too.
 */
// biome-ignore format: a table is read by its columns
const QUESTIONS = {
  centre:        { part: 'centre',   radius: [0.1],             diameter: [],          chord: [0.55] },
  radius:        { part: 'radius',   radius: [0.12],            diameter: [0.3],       chord: [0.52] },
  diameter:      { part: 'diameter', radius: [0.04, 0.62],      diameter: [0.3],       chord: [0.84] },
  everyChord:    { part: 'chord',    radius: [0.04, 0.3, 0.62], diameter: [],          chord: [0.08, 0.36, 0.7] },
  everyRadius:   { part: 'radius',   radius: [0.04, 0.4, 0.74], diameter: [0.12],      chord: [0.45] },
  everyDiameter: { part: 'diameter', radius: [0.22, 0.48],      diameter: [0.1, 0.35], chord: [0.63] },
} satisfies Record<string, Lines & { part: CirclePart }>;
type Question = keyof typeof QUESTIONS;
/** The part of the rim that a chord spans. */
const SPAN = 0.18;

interface Asked {
  question: Question;
  /** The turn of the whole figure, as a fraction of a full turn. */
  turn: number;
}

const [ONE, ALL] = [
  ['centre', 'radius', 'diameter'],
  ['everyChord', 'everyRadius', 'everyDiameter'],
] as const;

/** The colours and the width of the wheel at each place. */
const WHEELS = {
  fair: { inside: 0xdff1ff, rim: 0xf4575b, broad: 16, lines: PALETTE.bar, lamp: 0xb02f38 },
  'space-station': { inside: 0x1b2558, rim: 0xa9b9dc, broad: 34, lines: 0x6fc8ff, lamp: 0x3c4a7a },
};

export const circles = (place: keyof typeof WHEELS): Activity<'shapes', Asked> => ({
  family: 'shapes',
  kind: ({ question }) => question,
  questions: random =>
    [...shuffle(random, ONE), ...shuffle(random, ALL)].map(question => ({
      question,
      turn: random.between(0, 19) / 20,
    })),

  async play(stage, { question, turn: by }) {
    stage.ground(place);
    const { part, ...figure } = QUESTIONS[question];
    const shapes: Record<Exclude<CirclePart, 'centre'>, Shape> = {
      chord: figure.chord.map(from => chord(from + by, from + SPAN + by)),
      diameter: figure.diameter.map(at => diameter(at + by)),
      radius: figure.radius.map(at => radius(at + by)),
    };
    const { x, y } = onSheet(CENTRE);
    const { inside, rim, broad, lines: color, lamp } = WHEELS[place];
    const tyre = stage.disc(x, y, RIM * UNIT + broad / 2, inside).setStrokeStyle(broad, rim);
    const lamps = hangLamps(stage, broad, lamp);
    const lines = {
      chord: drawLines(stage, shapes.chord, 'chord', color),
      diameter: drawLines(stage, shapes.diameter, 'diameter', color),
      radius: drawLines(stage, shapes.radius, 'radius', color),
    };
    const cabins = place === 'fair' ? hangCabins(stage, by) : [];
    const alien = place === 'space-station' && enliven(laughing(stage, stage.picture('saucer', 706, 350, 250)), 'bobs');
    if (!alien) new Friend(stage, 'rabbit', { x: 700, y: 490 }, 250);
    const others = part === 'centre' ? [onRim(by + 0.1), onRim(by + 0.55), halfWay(by + 0.8)] : [];
    const dots = [...drawDots(stage, [CENTRE], 'centre'), ...drawDots(stage, others, 'point')];
    // The centre would cut a diameter in two, so that it looked like two radii.
    for (const line of lines.diameter) stage.box.bringToTop(line);
    const right = part === 'centre' ? [dots[0]] : lines[part];
    const all = [...lines.chord, ...lines.radius, ...dots, ...lines.diameter];
    const wanted = new Wanted(stage, signOf(stage, part), { name: translated(circleParts[part]) });
    stage.ask(question);
    await markAll(stage, all, right, wanted);
    for (const lamp of lamps) lamp.setFillStyle(PALETTE.sun);
    const bulbs = part === 'centre' ? [] : shapes[part].flatMap(line => hangBulbs(stage, line));
    void turnWheel(stage, [tyre, ...lamps, ...all, ...bulbs, ...cabins], cabins);
    if (!alien) return;
    // It comes to the light.
    void stage.tween(alien, { x: 690, y: 336, scale: 1.1 * alien.scale }, 600, 'Back.easeOut');
  },
});

/** The height of a cabin in pixels. The highest one stays below the bar while the wheel turns. */
const CABIN = 50;

/** Hangs the cabins outside the rim, where they cover no line. */
const hangCabins = (stage: Stage<'shapes'>, by: number) =>
  Array.from({ length: 8 }, (_, i) => {
    const { x, y } = onSheet(onRim(by + i / 8));
    const { x: middleX, y: middleY } = onSheet(CENTRE);
    const cabin = (['cabin-cat', 'cabin-panda', 'cabin-dog', 'cabin-frog'] as const)[i % 4];
    return laughing(stage, stage.picture(cabin, x + 0.26 * (x - middleX), y + 0.26 * (y - middleY), CABIN));
  });

/** Hangs lamps round the rim, which are dark while the wheel stands still. */
const hangLamps = (stage: Stage, broad: number, color: number) =>
  Array.from({ length: 16 }, (_, i) => {
    const { x, y } = onCircle(i / 16, RIM * UNIT + broad / 2);
    const middle = onSheet(CENTRE);
    return stage.disc(middle.x + x, middle.y + y, Math.max(6, broad / 4), color);
  });

/** Hangs bulbs along a line that was found. */
const hangBulbs = (stage: Stage<'shapes'>, { spots }: Shape[number]) =>
  [0.08, 0.22, 0.36, 0.5, 0.64, 0.78, 0.92].map(far => {
    const { x, y } = onSheet(between(spots[0], spots.at(-1)!, far));
    return stage.disc(x, y, 7, PALETTE.sun);
  });

/** Turns the wheel once, while everybody in the cabins stays upright. Then all of them cheer. */
async function turnWheel(stage: Stage, parts: readonly Thing[], cabins: readonly Thing[]) {
  const { x, y } = onSheet(CENTRE);
  const wheel = stage.part(x, y).box;
  for (const part of parts) wheel.add(part.setPosition(part.x - x, part.y - y));
  sound('spin');
  const turns = [[wheel, 360], ...cabins.map(cabin => [cabin, -360] as const)] as const;
  await Promise.all(turns.map(([thing, angle]) => stage.tween(thing, { angle }, 1600)));
  if (cabins.length) rejoice(stage, cabins);
}

/** Returns a point inside the circle that is not its centre. */
const halfWay = (turn: number) => between(CENTRE, onRim(turn), 0.5);

/** Draws a small circle with the part that is asked for. */
function signOf(stage: Stage<'shapes'>, part: CirclePart) {
  const sign = stage.part();
  const middle = { x: 0, y: 0 };
  sign.disc(0, 0, 54, PALETTE.paper);
  sign.add(new DrawnLine(sign.scene, bentLine(middle, 54, 54), 7));
  const lines = { centre: [], radius: [[0, 0, 54, 0]], diameter: [[-54, 0, 54, 0]], chord: [[-40, -36, 40, -36]] };
  for (const [x, y, toX, toY] of lines[part]) {
    sign.add(new DrawnLine(sign.scene, straight({ x, y }, { x: toX, y: toY }), 10)).mood = 'focus';
  }
  sign.add(new Dot(sign.scene, middle, part === 'centre' ? 16 : 6)).mood = part === 'centre' ? 'focus' : 'plain';
  sign.box.setSize(130, 130);
  return sign.box;
}
