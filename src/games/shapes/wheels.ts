// Wheels with spokes and circles cut into parts: the child counts them and writes the number. Then the game counts along, and an
// orange is shared.
import { PALETTE } from '../../colours';
import { equal, onCircle } from '../../maths/polygons';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import { drawPath } from '../../widgets/look/paper';
import { TaskCard } from '../../widgets/look/task';
import { BOX } from '../../widgets/look/writing';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { some } from '../chance';
import { DrawnLine } from './drawn';
import { straight } from './plane';

interface Round {
  kind: 'wheel' | 'circle';
  parts: number;
  place: 'farm' | 'orchard-rows' | 'kitchen' | 'bakery';
}

const FIRST: readonly Round[] = [
  { kind: 'wheel', parts: 4, place: 'farm' },
  { kind: 'wheel', parts: 6, place: 'farm' },
  { kind: 'circle', parts: 2, place: 'kitchen' },
  { kind: 'circle', parts: 3, place: 'kitchen' },
  { kind: 'circle', parts: 6, place: 'kitchen' },
];
const LATER: readonly Round[] = [
  { kind: 'wheel', parts: 4, place: 'orchard-rows' },
  { kind: 'wheel', parts: 8, place: 'orchard-rows' },
  { kind: 'wheel', parts: 10, place: 'orchard-rows' },
  { kind: 'circle', parts: 5, place: 'bakery' },
  { kind: 'circle', parts: 10, place: 'bakery' },
];

const RADIUS = 178;
const START: Spot = { x: 383, y: SCREEN.table - RADIUS };
/** The limits for the middle of the wheel when the child moves it. */
const BOUNDS = { left: 14 + RADIUS, right: 752 - RADIUS, top: 56 + RADIUS, low: SCREEN.table - RADIUS };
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
    // The card would cover half of the thing that moves there.
    stage.still();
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
    void count(stage, wheel, kind, parts).then(() =>
      slices.length ? openOrange(stage, slices, friend) : ride(stage, wheel.box, friend),
    );
  },
};

/** Opens the orange. The friend gets a slice into its mouth, which makes a very large smile. */
async function openOrange(stage: Stage<'shapes'>, slices: readonly Phaser.GameObjects.Graphics[], friend: Friend) {
  sound('pop');
  for (const [i, slice] of slices.entries())
    void stage.tween(slice as never, onCircle((i + 0.5) / slices.length, 24), 300, 'Back.easeOut');
  friend.add(stage.picture('peel-smile', 0, 40, 100));
  await stage.tween(friend, { x: 826, y: friend.y - 34, scale: 1.34 }, 350, 'Back.easeOut');
}

/** The cart that gets the wheel: its axle, the feet and the height of the friend on it, and the scale of the wheel. */
const CART = { x: 383, axle: 313, friend: { x: 246, y: 260, size: 220 }, wheel: 0.68 };

/** Mounts the wheel on a cart, and lets the friend climb on. */
async function ride(stage: Stage<'shapes'>, wheel: Thing, friend: Friend) {
  const { x, axle, friend: seat, wheel: scale } = CART;
  const cart = stage.picture('cart', x, axle);
  stage.box.moveBelow<Thing>(cart, wheel);
  void stage.tween(cart.setAlpha(0), { alpha: 1 }, 250);
  await stage.tween(wheel, { x, y: axle, scale }, 250);
  sound('snap');
  await friend.come(seat, seat.size, 350);
}

/** Draws a wheel with its spokes, or an orange that is cut into slices. */
function draw(stage: Stage<'shapes'>, kind: Round['kind'], parts: number) {
  const wheel = stage.part(START.x, START.y);
  wheel.box.setSize(2 * RADIUS, 2 * RADIUS).setName(kind);
  const turns = equal(parts).map((_, i) => i / parts);
  if (kind === 'circle') {
    // A drawing by a pen has no bounds of its own.
    wheel.zone(0, 0, 2 * RADIUS, 2 * RADIUS);
    return { wheel, slices: turns.map(turn => sliceOf(wheel, turn, 1 / parts)) };
  }
  for (const turn of turns) {
    const spoke = straight({ x: 0, y: 0 }, onCircle(turn, RADIUS - 20));
    wheel.add(new DrawnLine(stage.scene, spoke, 20, PALETTE.woodDark));
  }
  const ring = (radius: number, width: number, color: number) =>
    wheel.disc(0, 0, radius, 0).setFillStyle().setStrokeStyle(width, color);
  ring(RADIUS - 26, 26, PALETTE.wood);
  ring(RADIUS - 7, 14, 0x3c4660);
  wheel.disc(0, 0, 36, 0x7a4b2b);
  wheel.disc(0, 0, 15, 0xb9c4d2).setStrokeStyle(5, 0x3c4660);
  return { wheel, slices: [] };
}

/** The number of drops of juice in the whole orange. */
const PULP = 60;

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
  // The pulp continues from slice to slice, so that nobody counts it.
  const drops = Math.round(PULP * share);
  for (let i = 0; i < drops; i++) {
    const turn = from + ((i + 0.5) * share) / drops;
    drawPath(pen, [onCircle(turn, i % 2 ? 84 : 62), onCircle(turn, i % 2 ? 126 : 98)], 0xffc070, 9);
  }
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
