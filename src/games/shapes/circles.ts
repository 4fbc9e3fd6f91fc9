// The parts of a circle: its centre, radii, diameters and chords, by their names. First one is to be found, then all.
import { PALETTE } from '../../widgets/colours';
import type { PictureName } from '../../widgets/stage';
import { circleParts } from '../../words/circle';
import { written } from '../../words/names';
import type { Activity } from '../activity';
import { shuffle } from '../chance';
import { Dot, DrawnLine } from './drawn';
import { bent, type Line, type Shape, straight } from './plane';
import { drawDots, drawLines, laySheet, markAll, onSheet } from './sheet';
import { Wanted } from './wanted';

type Part = keyof typeof circleParts;

const RIM = 0.96;
/** Places on the rim, in parts of a turn. */
const onRim = (turn: number) => ({
  x: RIM * Math.cos(turn * 2 * Math.PI),
  y: RIM * Math.sin(turn * 2 * Math.PI),
});
const CENTRE = { x: 0, y: 0 };
const radius = (turn: number): Line => straight(CENTRE, onRim(turn), 0.6);
const chord = (from: number, to: number): Line => straight(onRim(from), onRim(to));
/** It is taken up beside the centre, where the others meet. */
const diameter = (turn: number): Line => straight(onRim(turn), onRim(turn + 0.5), 0.2);

type Lines = Readonly<Record<Exclude<Part, 'centre'>, readonly number[]>>;

/** What each question shows: where radii and diameters lie, and where chords begin. No chord is asked for beside a diameter. */
// biome-ignore format: a table is read by its columns
const QUESTIONS = {
  centre:        { part: 'centre',   radius: [0.1],             diameter: [],          chord: [0.55] },
  radius:        { part: 'radius',   radius: [0.12],            diameter: [0.3],       chord: [0.52] },
  diameter:      { part: 'diameter', radius: [0.04, 0.62],      diameter: [0.3],       chord: [0.84] },
  everyChord:    { part: 'chord',    radius: [0.04, 0.3, 0.62], diameter: [],          chord: [0.08, 0.36, 0.7] },
  everyRadius:   { part: 'radius',   radius: [0.04, 0.4, 0.74], diameter: [0.12],      chord: [0.45] },
  everyDiameter: { part: 'diameter', radius: [0.22, 0.48],      diameter: [0.1, 0.35], chord: [0.63] },
} satisfies Record<string, Lines & { part: Part }>;
type Question = keyof typeof QUESTIONS;
/** A chord spans this much of the rim. */
const SPAN = 0.18;

interface Asked {
  question: Question;
  /** The whole figure is turned. */
  turn: number;
}

const [ONE, ALL] = [
  ['centre', 'radius', 'diameter'],
  ['everyChord', 'everyRadius', 'everyDiameter'],
] as const;

export const circles = (ground: PictureName): Activity<'shapes', Asked> => ({
  family: 'shapes',
  questions: random =>
    [...shuffle(random, ONE), ...shuffle(random, ALL)].map(question => ({
      question,
      turn: random.between(0, 19) / 20,
    })),

  async play(stage, { question, turn }) {
    laySheet(stage, ground);
    const { part, ...figure } = QUESTIONS[question];
    const shapes: Record<Exclude<Part, 'centre'>, Shape> = {
      chord: figure.chord.map(from => chord(from + turn, from + SPAN + turn)),
      diameter: figure.diameter.map(at => diameter(at + turn)),
      radius: figure.radius.map(at => radius(at + turn)),
    };
    const { x, y } = onSheet(CENTRE);
    // The wheel of a bicycle.
    stage.disc(x, y, RIM * 160 + 8, 0xdff1ff).setStrokeStyle(16, 0x3c4660);
    const lines = {
      chord: drawLines(stage, shapes.chord, 'chord'),
      diameter: drawLines(stage, shapes.diameter, 'diameter'),
      radius: drawLines(stage, shapes.radius, 'radius'),
    };
    const others = part === 'centre' ? [onRim(turn + 0.1), onRim(turn + 0.55), halfWay(turn + 0.8)] : [];
    const dots = [...drawDots(stage, [CENTRE], 'centre'), ...drawDots(stage, others, 'point')];
    const right = part === 'centre' ? [dots[0]] : lines[part];
    const marks = [...Object.values(lines).flat(), ...dots];
    const wanted = new Wanted(stage, signOf(stage, part), {
      name: written(circleParts[part]),
      places: right.length,
    });
    stage.ask(question);
    await markAll(stage, marks, right, wanted);
  },
});

/** A point inside that is no centre. */
const halfWay = (turn: number) => {
  const { x, y } = onRim(turn);
  return { x: x / 2, y: y / 2 };
};

/** A small circle with the part that is meant. */
function signOf(stage: Parameters<typeof laySheet>[0], part: Part) {
  const sign = stage.part();
  sign.disc(0, 0, 54, PALETTE.paper);
  sign.add(new DrawnLine(sign.scene, bent(CENTRE, 54, 54), 7));
  const lines = { centre: [], radius: [[0, 0, 54, 0]], diameter: [[-54, 0, 54, 0]], chord: [[-40, -36, 40, -36]] };
  for (const [x, y, toX, toY] of lines[part]) {
    sign.add(new DrawnLine(sign.scene, straight({ x, y }, { x: toX, y: toY }), 10)).mood = 'focus';
  }
  sign.add(new Dot(sign.scene, CENTRE, part === 'centre' ? 16 : 6)).mood = part === 'centre' ? 'focus' : 'plain';
  sign.box.setSize(130, 130);
  return sign.box;
}
