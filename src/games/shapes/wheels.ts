// Wheels with spokes and circles cut into parts: the child counts them and writes the number. Then the game counts along, and an
// orange is shared.

import { PALETTE } from '../../colours';
import { onCircle } from '../../maths/polygons';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import { drawPath } from '../../widgets/look/paper';
import { TaskCard } from '../../widgets/look/task';
import { BOX } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { some } from '../chance';
import { DrawnLine } from './drawn';
import { straight } from './plane';

interface Round {
  kind: 'wheel' | 'circle';
  parts: number;
  /** The later questions take place in the bakery. */
  place: 'shed' | 'bakery';
}

const FIRST: readonly Round[] = [
  { kind: 'wheel', parts: 4, place: 'shed' },
  { kind: 'wheel', parts: 6, place: 'shed' },
  { kind: 'circle', parts: 2, place: 'shed' },
  { kind: 'circle', parts: 3, place: 'shed' },
  { kind: 'circle', parts: 6, place: 'shed' },
];
const LATER: readonly Round[] = [
  { kind: 'wheel', parts: 4, place: 'bakery' },
  { kind: 'wheel', parts: 8, place: 'bakery' },
  { kind: 'wheel', parts: 10, place: 'bakery' },
  { kind: 'circle', parts: 5, place: 'bakery' },
  { kind: 'circle', parts: 10, place: 'bakery' },
];

const RADIUS = 178;
const START: Spot = { x: 383, y: 434 - RADIUS };
/** The limits for the middle of the wheel when the child moves it. */
const BOUNDS = { left: 14 + RADIUS, right: 752 - RADIUS, top: 56 + RADIUS, low: 434 - RADIUS };
const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

export const wheels: Activity<'shapes', Round> = {
  family: 'shapes',
  kind: ({ kind }) => kind,
  /** Draws three questions from each list. No wheel with the same number of spokes comes twice. */
  questions(random) {
    const first = some(random, FIRST, 3);
    const isNew = ({ kind, parts }: Round) => !first.some(other => other.kind === kind && other.parts === parts);
    return [...first, ...some(random, LATER.filter(isNew), 3)];
  },

  async play(stage, { kind, parts, place }) {
    stage.ground(place);
    const friend = new Friend(stage, kind === 'wheel' ? 'dog' : 'bear', { x: 850, y: 436 }, 210);
    const { wheel, slices } = draw(stage, kind, parts);
    const task = new TaskCard(stage, [BOX], { place: 'right' });
    const pad = new NumberPad(stage, task.boxes, { most: 2 });
    stage.ask(kind === 'wheel' ? 'howManySpokes' : 'howManyParts');
    stage.meanwhile(
      {
        drag: [wheel.box],
        follow: (thing, { x, y }) =>
          void thing.setPosition(within(x, BOUNDS.left, BOUNDS.right), within(y, BOUNDS.top, BOUNDS.low)),
      },
      () => {},
    );
    await stage.solve(() => pad.typed(parts));
    task.complete([parts]);
    friend.cheer();
    void count(stage, wheel, kind, parts).then(() => {
      if (slices.length) void share(stage, slices, friend);
    });
  },
};

/** Opens the orange. The friend gets a slice into its mouth, which makes a very large smile. */
async function share(stage: Stage<'shapes'>, slices: readonly Phaser.GameObjects.Graphics[], friend: Friend) {
  sound('pop');
  for (const [i, slice] of slices.entries())
    void stage.tween(slice as never, onCircle((i + 0.5) / slices.length, 24), 300, 'Back.easeOut');
  friend.add(stage.picture('peel-smile', 0, 40, 100));
  await stage.tween(friend, { x: 826, y: friend.y - 34, scale: 1.34 }, 350, 'Back.easeOut');
}

function draw(stage: Stage<'shapes'>, kind: Round['kind'], parts: number) {
  const wheel = stage.part(START.x, START.y);
  const isWheel = kind === 'wheel';
  if (isWheel) wheel.disc(0, 0, RADIUS - 12, PALETTE.sunPale).setStrokeStyle(24, 0x3c4660);
  // A drawing by a pen has no bounds of its own.
  else wheel.zone(0, 0, 2 * RADIUS, 2 * RADIUS);
  const slices: Phaser.GameObjects.Graphics[] = [];
  for (let i = 0; i < parts; i++) {
    const end = onCircle(i / parts, RADIUS - 20);
    if (isWheel) wheel.add(new DrawnLine(stage.scene, straight({ x: 0, y: 0 }, end), 14, PALETTE.woodDark));
    else slices.push(sliceOf(wheel, i / parts, 1 / parts));
  }
  if (isWheel) wheel.disc(0, 0, 28, 0x7a4b2b);
  wheel.box.setSize(2 * RADIUS, 2 * RADIUS).setName(kind);
  return { wheel, slices };
}

/** Draws a slice of an orange with its peel and white skin. */
function sliceOf(wheel: Surface, from: number, share: number) {
  const pen = wheel.add(wheel.scene.add.graphics());
  const [start, end] = [from, from + share].map(turn => (turn - 0.25) * 2 * Math.PI);
  for (const [radius, color] of [
    [RADIUS, 0xf07d1e],
    [RADIUS - 16, 0xffedcc],
    [RADIUS - 30, 0xffa23e],
  ])
    pen.fillStyle(color).slice(0, 0, radius, start, end).fillPath();
  const edge = [onCircle(from, RADIUS - 16), { x: 0, y: 0 }, onCircle(from + share, RADIUS - 16)];
  drawPath(pen, edge, 0xffedcc, 6);
  return pen;
}

/** Writes a number on each spoke or part, one after another. */
async function count(stage: Stage, wheel: Surface, kind: Round['kind'], parts: number) {
  const beside = kind === 'wheel' ? 0 : 0.5;
  for (let i = 0; i < parts; i++) {
    const { x, y } = onCircle((i + beside) / parts, RADIUS * 0.66);
    wheel.disc(x, y, 24, PALETTE.go).setStrokeStyle(4, PALETTE.goDark);
    wheel.text(x, y, i + 1, { size: 28, color: PALETTE.paper });
    await stage.pause(1000 / parts);
  }
}
