// The happy end of the games with counters: what the child laid becomes what the place is about. Each face looks out of a flower,
// a balloon or a racing car, and some of them then go their way.
import type * as Phaser from 'phaser';
import { coatOf, signed } from '../../maths/signed';
import { PALETTE } from '../../widgets/colours';
import type { Counter } from '../../widgets/counters/counter';
import type { Room } from '../../widgets/room';
import { play } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';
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
  'workshop-shelf': { face: [0.02, 0.58], goes: RIGHT },
  'ice-shelf': { face: [0, 0.6], goes: RIGHT },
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
  return counters.map(counter => become(stage, counter, 0.6 * (counter.x - first)));
}

/** The face in what it has become, which grows by itself. */
function become(stage: Stage<'integers'>, counter: Counter, after: number): Thing {
  const thing = stage.part(counter.x, counter.y).box;
  void grow(stage, thing, counter, after);
  return thing;
}

async function grow(stage: Stage<'integers'>, thing: Thing, counter: Counter, after: number) {
  const { x, y, displayWidth: width, scale } = counter;
  const place = placeOf(stage);
  const { face, goes } = ENDS[place];
  const picture = stage.picture(`becomes-${place}`, 0, 0, 1.12 * width);
  const size = picture.scale;
  (thing as Phaser.GameObjects.Container).add([picture.setScale(0), counter.setPosition(0, 0)]);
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

/** They lie there in rows, each row beside who has waited for it. */
const inRows = (things: readonly Thing[], guests: readonly Thing[]) => {
  const size = things.length / guests.length;
  return guests.map((guest, i) => ({ guest, row: things.slice(i * size, (i + 1) * size) }));
};

/** Who has waited for a row goes along it and looks at all. */
export async function visit(stage: Stage, things: readonly Thing[], guests: readonly Thing[]) {
  await stage.pause(STAYS);
  for (const { guest, row } of inRows(things, guests)) {
    stage.add(guest);
    void stage.tween(guest, { x: row.at(-1)!.x }, 1800);
  }
}

/** Who has waited for a row eats it, one after another. How much each has got stays in its tray. */
export async function eat(stage: Stage<'integers'>, things: readonly Thing[], guests: readonly Thing[], each: number) {
  await stage.pause(STAYS);
  for (const { guest, row } of inRows(things, guests)) void eatRow(stage, guest, row, each);
}

async function eatRow(stage: Stage<'integers'>, guest: Thing, row: readonly Thing[], each: number) {
  const { x, y, scale } = guest;
  const size = guest.height * scale;
  const middle = (row[0].x + row.at(-1)!.x) / 2;
  for (const thing of row) {
    await stage.tween(thing, { x, y, scale: 0.2 }, 900 / row.length);
    thing.destroy();
    void stage.tween(guest, { scale: 1.12 * scale }, 60).then(() => stage.tween(guest, { scale }, 60));
  }
  const { ink } = coatOf(each);
  const words = stage.text(middle, y, signed(each), { size: 0.8 * size, color: ink });
  void stage.tween(words.setScale(0), { scale: 1 }, 250, 'Back.easeOut');
  if (placeOf(stage) !== 'pepper-shelf') return;
  // That was hot.
  const fire = stage.picture('fire', x, y - 0.16 * size, 1.6 * size);
  stage.box.moveTo(fire, 1);
  void stage.tween(fire.setAlpha(0), { alpha: 1 }, 150);
}
