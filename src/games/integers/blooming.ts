// The happy end of the games with counters: what the child laid becomes what the place is about. Each face looks out of a flower,
// a balloon or a racing car, and some of them then go their way.
import { PALETTE } from '../../widgets/colours';
import type { Counter } from '../../widgets/counters/counter';
import type { Room } from '../../widgets/room';
import { play } from '../../widgets/sounds';
import type { Spot, Stage } from '../../widgets/stage';
import type { Place } from './becoming';

interface End {
  /** How high the face stands in its picture, and how large it is there; 1 is the whole place. */
  face: readonly [y: number, size: number];
  /** It shines, so night falls. */
  isNight?: boolean;
  /** Where it goes in the end. */
  goes?: Spot;
}

const RIGHT = { x: 1000, y: 0 };
const ENDS: Readonly<Record<Place, End>> = {
  'laboratory-shelf': { face: [-0.06, 0.58], isNight: true },
  'balloon-shelf': { face: [-0.08, 0.52], goes: { x: 40, y: -520 } },
  'submarine-shelf': { face: [0, 0.58], goes: RIGHT },
  'workshop-shelf': { face: [0.02, 0.58] },
  'ice-shelf': { face: [0, 0.6] },
  'pit-shelf': { face: [-0.12, 0.42], goes: RIGHT },
  'garden-bed': { face: [0, 0.56] },
  'autumn-bed': { face: [0.02, 0.56], isNight: true },
  'winter-bed': { face: [-0.1, 0.5] },
  'desert-bed': { face: [0, 0.54] },
  'bakery-shelf': { face: [0, 0.62] },
  'pepper-shelf': { face: [0, 0.56] },
  'ice-parlour': { face: [-0.14, 0.52] },
  'popcorn-shelf': { face: [-0.06, 0.58], isNight: true },
};
export const placeOf = ({ place }: Stage) => place as Place;

/** It is read before it goes. */
const STAYS = 900;

export function bloom(stage: Stage<'integers'>, { x, y, width, height }: Room, counters: readonly Counter[]) {
  const { isNight } = ENDS[placeOf(stage)];
  if (isNight) {
    const night = stage.rect(x, y, width - 32, height - 28, PALETTE.ink, 14).setAlpha(0);
    // Over the ground, under all that lies there.
    stage.box.moveTo(night, 1);
    void stage.tween(night, { alpha: 0.88 }, 300);
  }
  const first = Math.min(...counters.map(({ x }) => x));
  play('pop');
  for (const counter of counters) void become(stage, counter, 0.6 * (counter.x - first));
}

async function become(stage: Stage<'integers'>, counter: Counter, after: number) {
  const { x, y, displayWidth: width, scale } = counter;
  const place = placeOf(stage);
  const { face, goes } = ENDS[place];
  const thing = stage.part(x, y).box;
  const picture = stage.picture(`becomes-${place}`, 0, 0, 1.12 * width);
  const size = picture.scale;
  thing.add([picture.setScale(0), counter.setPosition(0, 0)]);
  await stage.pause(after);
  counter.laugh();
  void stage.tween(counter, { alpha: 1, y: face[0] * width, scale: face[1] * scale }, 260, 'Back.easeOut');
  await stage.tween(picture, { scale: size }, 260, 'Back.easeOut');
  await stage.tween(thing, { y: y - 0.2 * width }, 160, 'Sine.easeOut');
  await stage.tween(thing, { y }, 260, 'Bounce.easeOut');
  if (!goes) return;
  await stage.pause(STAYS - after);
  await stage.tween(thing, { x: x + goes.x, y: y + goes.y }, 1100, 'Quad.easeIn');
}
