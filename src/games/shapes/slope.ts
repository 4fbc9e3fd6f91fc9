// Rolling or sliding: the child says what a thing will do on a slope, and sees it. After a wrong answer the thing tries and
// cannot.
import { PALETTE } from '../../colours';
import { pick } from '../../widgets/answers/choose';
import { Friend } from '../../widgets/friends/friend';
import { FRIENDS } from '../../widgets/friends/kinds';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { type Random, shuffle } from '../chance';

/** Half of the height of each thing on the slope, in pixels. */
const ROLLING = { football: 82, basketball: 82, orange: 72, wheel: 80, globe: 82 } as const;
const SLIDING = { bread: 72, eraser: 34, gift: 78, key: 38, shoe: 32, spanner: 26 } as const;
/** Things that slide on their flat end and roll on their round side. */
const DRUMS = { drum: 74, tyre: 42, bottle: 74, bucket: 66, cylinder: 74, coin: 26 } as const;
type Everyday = keyof typeof ROLLING | keyof typeof SLIDING;
type Drum = keyof typeof DRUMS;

interface Ride<Rider> {
  rider: Rider;
  rolls: boolean;
}

/** Draws as many things that roll as things that slide, never three alike in a row. */
function rides<Rider>(random: Random, rounds: number, rolling: readonly Rider[], sliding: readonly Rider[]) {
  const [round, flat] = [rolling, sliding].map(riders => shuffle(random, riders));
  const pairs = Array.from({ length: Math.ceil(rounds / 2) }, (_, i): Ride<Rider>[] => [
    { rider: round[i], rolls: true },
    { rider: flat[i], rolls: false },
  ]);
  return pairs.flatMap(pair => shuffle(random, pair)).slice(0, rounds);
}

/** The upper edge of the ramp: its height on the left, and how far it falls for each pixel. */
const TOP = 214;
const FALL = 190 / 960;
const LEAN = Math.atan(FALL);
const DEGREES = (LEAN * 180) / Math.PI;
const START = 480;

/** Returns the middle of a thing that stands on the slope at this place. */
const on = (x: number, half: number): Spot => ({
  x: x + half * Math.sin(LEAN),
  y: TOP + x * FALL - half * Math.cos(LEAN),
});

/** The thing that moves, the part of it that turns, and the friend who rides on it. Of a drum on its side only the end turns. */
interface Rider {
  thing: Thing;
  turns: Thing;
  half: number;
  friend: Friend;
}

/** Seats a friend behind the upper edge of a thing that leans with the slope. `end` is the middle of the thing's far end. */
function seat(stage: Stage<'shapes'>, half: number, guest: number, end = { x: 0, y: 0 }) {
  const { x, y } = on(START, half);
  const part = stage.part(x, y);
  const name = FRIENDS[guest % FRIENDS.length];
  const friend = part.add(
    new Friend(stage, name, { x: end.x, y: end.y + 14 - half }, Math.min(150, 260 + end.y - 2 * half)).lifted(),
  );
  part.box.setSize(2 * half, 2 * half).setAngle(DEGREES);
  return { part, friend };
}

interface SlopePlace {
  ground: 'meadow' | 'harbour';
  host: { name: 'squirrel' | 'duck'; floor: number };
  /** The pictures of the choices. */
  signs: { rolls: 'rolls' | 'like-ball'; slides: 'slides' | 'like-box' };
  prompt: 'rollOrSlide' | 'boxOrRound';
  /** Milliseconds until the question is asked, and for the way down. */
  asksAfter: number;
  goes: number;
  /** A wrong choice can be made again. */
  again?: true;
}

/** Everyday things on a ramp in the meadow. Round things roll in, and the question comes when they lie still. */
export const everydayRides: Activity<'shapes', Ride<Everyday>, boolean> = {
  family: 'shapes',
  questions: (random, rounds) =>
    rides<Everyday>(random, rounds, Object.keys(ROLLING) as Everyday[], Object.keys(SLIDING) as Everyday[]),

  async play(stage, { rider: name, rolls }, wasAsked) {
    const place: SlopePlace = {
      ground: 'meadow',
      host: { name: 'squirrel', floor: 520 },
      signs: { rolls: 'rolls', slides: 'slides' },
      prompt: 'rollOrSlide',
      // Once the child has heard the question, the speaker can repeat it from the start.
      asksAfter: wasAsked ? 0 : rolls ? 3000 : 1600,
      goes: rolls ? 2500 : 1500,
    };
    layRamp(stage, place);
    const halves = { ...ROLLING, ...SLIDING };
    const half = halves[name];
    const { part, friend } = seat(stage, half, Object.keys(halves).indexOf(name));
    const rider: Rider = { thing: part.box, turns: part.picture(`rider-${name}`, 0, 0), half, friend };
    if (!rolls) sound('snap');
    return choose(stage, place, rider, rolls, rolls ? rollIn(stage, rider) : undefined);
  },
};

/** Barrels and coins on their way to a ship, standing or lying. */
export const drumRides: Activity<'shapes', Ride<Drum>> = {
  family: 'shapes',
  questions: (random, rounds) =>
    rides<Drum>(random, rounds, Object.keys(DRUMS) as Drum[], Object.keys(DRUMS) as Drum[]),

  async play(stage, ride) {
    const place: SlopePlace = {
      ground: 'harbour',
      host: { name: 'duck', floor: 436 },
      signs: { rolls: 'like-ball', slides: 'like-box' },
      prompt: 'boxOrRound',
      asksAfter: 0,
      goes: 3500,
      again: true,
    };
    layRamp(stage, place);
    await choose(stage, place, drum(stage, ride), ride.rolls);
  },
};

/** Lays the place, the ramp and a friend under it. */
function layRamp(stage: Stage<'shapes'>, { ground, host }: SlopePlace) {
  stage.ground(ground);
  stage.picture('ramp', 480, 400);
  new Friend(stage, host.name, { x: 148, y: host.floor }, 206);
}

/**
 * Lays two cards below the ramp, and a peg that holds the thing until the child has chosen. Returns whether the question was
 * asked.
 */
async function choose(
  stage: Stage<'shapes'>,
  { signs, prompt, asksAfter, goes, again }: SlopePlace,
  rider: Rider,
  rolls: boolean,
  arrives?: Promise<void>,
) {
  const foot = START + 104;
  const peg = stage.rect(foot, TOP + foot * FALL - 16, 20, 50, 0x7a4b2b, 8);
  const [slide, roll] = [signs.slides, signs.rolls].map((sign, i) => {
    const card = stage.card(370 + i * 284, 462, '', { width: 240, height: 132 }).setName(sign);
    card.add(stage.picture(sign, 0, 0));
    return card;
  });
  const right = rolls ? roll : slide;

  let [isAsked, isSolved] = [false, false];
  void stage.pause(asksAfter).then(() => {
    if (isSolved) return;
    isAsked = true;
    stage.ask(prompt);
  });
  await stage.solve(() => pick(stage, [slide, roll], right, () => (isAsked ? right : undefined)), {
    async act(given) {
      isSolved = given.right;
      if (isSolved) return;
      await arrives;
      await (rolls ? sway(stage, rider) : tip(stage, rider));
    },
    giveBack({ picked }) {
      if (again) picked.mood = 'plain';
    },
  });
  await arrives;
  peg.destroy();
  rider.friend.isGlad = true;
  sound(rolls ? 'spin' : 'snap');
  await move(stage, rider, 1120, rolls, goes, 'Quad.easeIn');
  return isAsked;
}

/** The far end of a drum on its side, seen from its near end. */
const DEEP: Spot = { x: 34, y: -26 };
/** The colour of each drum's round side in the shade. */
const SIDES: Record<Drum, number> = {
  drum: 0xb32b2b,
  tyre: 0x24304a,
  bottle: PALETTE.minusDark,
  bucket: 0x1f6e9c,
  cylinder: 0xd9791c,
  coin: 0xb9770b,
};

/** The colour of the label round a drum. */
const LABELS: Partial<Record<Drum, number>> = { bottle: PALETTE.paper, drum: PALETTE.paper };

function drum(stage: Stage<'shapes'>, { rider, rolls }: Ride<Drum>): Rider {
  const guest = Object.keys(DRUMS).indexOf(rider);
  if (!rolls) {
    const half = DRUMS[rider];
    const { part, friend } = seat(stage, half, guest);
    return { thing: part.box, turns: part.picture(`standing-${rider}`, 0, 0), half, friend };
  }
  const half = rider === 'bottle' ? 62 : 78;
  const deep = rider === 'coin' || rider === 'tyre' ? 0.4 : 1;
  const end = { x: DEEP.x * deep, y: DEEP.y * deep };
  const { part, friend } = seat(stage, half, guest, end);
  const side = SIDES[rider];
  part.line({ x: 0, y: 0 }, end, side, 2 * half);
  // The label goes round the side between its two ends.
  for (const [far, color] of [
    [1, side],
    [0.8, LABELS[rider] ?? side],
    [0.35, side],
  ])
    part.disc(far * end.x, far * end.y, half, color);
  const turns = part.picture(`end-${rider}`, 0, 0);
  return { thing: part.box, turns, half, friend };
}

/** Moves a rider along the slope. A rolling thing turns just as far as it goes. */
function move(stage: Stage, { thing, turns, half }: Rider, to: number, rolls: boolean, ms: number, ease?: string) {
  const way = (to - (thing.x - half * Math.sin(LEAN))) / Math.cos(LEAN);
  return Promise.all([
    stage.tween(thing, { ...on(to, half) }, ms, ease),
    rolls ? stage.tween(turns, { angle: turns.angle + (way / half) * (180 / Math.PI) }, ms, ease) : undefined,
  ]);
}

/** Lets a round thing roll to its place. Then the friend climbs on: before, the bar would hide it. */
async function rollIn(stage: Stage, rider: Rider) {
  const { thing, turns, half, friend } = rider;
  const { y } = friend;
  friend.setY(y + friend.height / 2).setScale(0);
  const from = on(-110, half);
  thing.setPosition(from.x, from.y);
  turns.setAngle((-(START + 110) / half) * (180 / Math.PI));
  sound('spin');
  await move(stage, rider, START, true, 2500, 'Quad.easeOut');
  void stage.tween(friend, { y, scale: 1 }, 300, 'Back.easeOut');
}

/** A round thing cannot lie still to slide: it rocks to and fro. */
async function sway(stage: Stage, rider: Rider) {
  for (const x of [START - 34, START + 14, START]) await move(stage, rider, x, true, 260);
}

/** A thing with flat sides does not roll: it tips and falls back. */
async function tip(stage: Stage, { thing }: Rider) {
  const { x, y } = thing;
  await stage.tween(thing, { angle: DEGREES + 17, x: x + 8, y: y - 16 }, 320, 'Sine.easeOut');
  await stage.tween(thing, { angle: DEGREES, x, y }, 380, 'Bounce.easeOut');
}
