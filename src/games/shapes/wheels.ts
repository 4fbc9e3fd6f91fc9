// Wheels with spokes and circles cut into parts: count and write the number. Then they are counted aloud in numbers, and the
// wheel rolls away.
import { onCircle } from '../../maths/polygons';
import { PALETTE } from '../../widgets/colours';
import { Friend } from '../../widgets/friend';
import { NumberPad } from '../../widgets/pad';
import type { Spot, Stage } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';
import { BOX } from '../../widgets/writing';
import type { Activity } from '../activity';
import { some } from '../chance';
import { DrawnLine } from './drawn';
import { straight } from './plane';

interface Round {
  kind: 'wheel' | 'circle';
  parts: number;
  /** The later ones stand in another place. */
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
/** The wheel can be moved about in this box. */
const BOUNDS = { left: 14 + RADIUS, right: 752 - RADIUS, top: 56 + RADIUS, low: 434 - RADIUS };
const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

export const wheels: Activity<'shapes', Round> = {
  family: 'shapes',
  /** Three of each; no wheel of four spokes comes twice. */
  questions(random) {
    const first = some(random, FIRST, 3);
    const isNew = ({ kind, parts }: Round) => !first.some(other => other.kind === kind && other.parts === parts);
    return [...first, ...some(random, LATER.filter(isNew), 3)];
  },

  async play(stage, { kind, parts, place }) {
    stage.ground(place);
    const friend = new Friend(stage, kind === 'wheel' ? 'dog' : 'bear', { x: 850, y: 436 }, 210);
    const wheel = draw(stage, kind, parts);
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
    void count(stage, wheel, kind, parts);
  },
};

function draw(stage: Stage<'shapes'>, kind: Round['kind'], parts: number) {
  const wheel = stage.part(START.x, START.y);
  const isWheel = kind === 'wheel';
  if (isWheel) wheel.disc(0, 0, RADIUS - 12, PALETTE.sunPale).setStrokeStyle(24, 0x3c4660);
  else {
    // An orange.
    wheel.disc(0, 0, RADIUS - 8, 0xffedcc).setStrokeStyle(16, 0xf07d1e);
    wheel.disc(0, 0, RADIUS - 30, 0xffa23e);
  }
  for (let i = 0; i < parts; i++) {
    const end = onCircle(i / parts, RADIUS - (isWheel ? 20 : 4));
    const line = straight({ x: 0, y: 0 }, end);
    wheel.add(new DrawnLine(stage.scene, line, isWheel ? 14 : 10, isWheel ? PALETTE.woodDark : 0xffedcc));
  }
  if (isWheel) wheel.disc(0, 0, 28, 0x7a4b2b);
  wheel.box.setSize(2 * RADIUS, 2 * RADIUS).setName(kind);
  return wheel;
}

/** A number on each spoke or part, one after another. */
async function count(stage: Stage, wheel: ReturnType<typeof draw>, kind: Round['kind'], parts: number) {
  const beside = kind === 'wheel' ? 0 : 0.5;
  for (let i = 0; i < parts; i++) {
    const { x, y } = onCircle((i + beside) / parts, RADIUS * 0.66);
    wheel.disc(x, y, 24, PALETTE.go).setStrokeStyle(4, PALETTE.goDark);
    wheel.text(x, y, i + 1, { size: 28, color: PALETTE.paper });
    await stage.pause(1500 / parts);
  }
}
