// Sharing: the child brings fish into three tanks until too few are left for another round, and all tanks have the same number.
import { countTo, hop, inRows, leap, uncount } from '../../widgets/amounts/crowd';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import { TaskCard } from '../../widgets/look/task';
import { BOX, type LinePart } from '../../widgets/look/writing';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { homesOf } from '../../widgets/stage/thing';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { shuffle } from '../chance';

const TANKS = [170, 480, 790];
const MIDDLE = 352;
/** The numbers of fish without a rest, and with one. */
const FISH = [
  [3, 6, 9],
  [5, 8, 10],
];
/** The friends, one for each tank. */
const GUESTS = ['cat', 'dog', 'bear'] as const;
/**
 * The friends' height, and the y of their feet: at `carries` while the child shares, at `waits` behind the tanks when the keys are
 * there, and at `laughs` for joy. `base` is the lower edge of the tanks, and `reach` how far aside their hands are on it.
 */
const GUEST = { size: 158, carries: 540, waits: 325, laughs: 286, base: 432, reach: 78 };

class Tank {
  readonly fish: Thing[] = [];
  readonly box: Thing;

  constructor(
    stage: Stage<'groups'>,
    private readonly x: number,
  ) {
    this.box = stage.picture('tank', x, MIDDLE);
  }

  /** The places of the fish. There is room for all of them. */
  get places(): { spots: Spot[]; size: number } {
    const room = { x: this.x, y: MIDDLE - 4, width: 240, height: 120 };
    const count = Math.max(1, this.fish.length);
    return inRows(count, count > 3 ? Math.ceil(count / 2) : 3, room, 78);
  }
}

class Pond {
  private readonly start: ReadonlyMap<Thing, Spot>;

  constructor(
    private readonly stage: Stage<'groups'>,
    private readonly fish: readonly Thing[],
    private readonly tanks: readonly Tank[],
    private readonly water: Thing,
  ) {
    this.start = homesOf(fish);
  }

  get loose(): Thing[] {
    return this.fish.filter(one => !this.tankOf(one));
  }

  private tankOf(fish: Thing) {
    return this.tanks.find(tank => tank.fish.includes(fish));
  }

  /** The tank with the fewest fish. The next one goes there. */
  private get emptiest() {
    return [...this.tanks].sort((a, b) => a.fish.length - b.fish.length)[0];
  }

  /** Lets the child share until all tanks are alike and too few fish are left for another round. */
  async share() {
    const { stage, tanks, fish, water } = this;
    const tick = new Tick(stage, 876, 498, 76);
    const boxes = tanks.map(({ box }) => box);
    const hear = () =>
      stage.untilTick(tick, {
        choice: () => ({ tap: fish, drag: fish, to: [...boxes, water], isReady: this.loose.length < tanks.length }),
        use: ({ thing, to }) =>
          this.bring(thing, to ? tanks[boxes.indexOf(to)] : this.tankOf(thing) ? undefined : this.emptiest),
        next: () => this.next(),
      });
    await stage.step(hear, {
      giveBack: () => {
        const least = this.emptiest.fish.length;
        const more = tanks.flatMap(({ fish }) => fish.slice(least));
        return hop(stage, more, 40);
      },
    });
    tick.destroy();
  }

  private next() {
    const { tanks, emptiest, loose } = this;
    const each = Math.floor(this.fish.length / tanks.length);
    const full = tanks.find(({ fish }) => fish.length > each);
    if (full) return full.fish[0];
    return emptiest.fish.length < each ? { thing: loose[0], to: emptiest.box } : undefined;
  }

  /** Brings a fish into a tank, or back into the water. */
  private async bring(fish: Thing, tank?: Tank) {
    const { stage, tanks } = this;
    const before = this.tankOf(fish);
    before?.fish.splice(before.fish.indexOf(fish), 1);
    tank?.fish.push(fish);
    sound('splash');
    stage.box.bringToTop(fish);
    const { size } = this.tanks[0].places;
    const moves = tanks.flatMap(({ fish: inside, places }) =>
      inside.filter(one => one !== fish).map(one => stage.glide(one, places.spots[inside.indexOf(one)], 120)),
    );
    const place = tank ? tank.places.spots[tank.fish.length - 1] : this.start.get(fish)!;
    const scale = tank ? Math.min(1, (0.94 * size) / fish.height) : 1;
    await Promise.all([...moves, leap(stage, fish, place, { ms: 120, high: 10, scale })]);
  }
}

/** Lets fish swim side by side in the water. */
function release(stage: Stage<'groups'>, count: number): Thing[] {
  const { size, spots } = inRows(count, count, { x: 480, y: 190, width: 920, height: 84 }, 84);
  return spots.map(({ x, y }, i) => {
    const one = stage.part(x, y + (i % 2 ? 8 : -8));
    const { displayWidth, displayHeight } = enliven(one.picture('fish', 0, 0, size * 0.94), 'swims', 170 * i);
    return one.box.setSize(displayWidth, displayHeight).setName('fish');
  });
}

/** Lets a friend come up behind its tank. */
async function lookOver(stage: Stage, guest: Friend, tank: Thing) {
  guest.letGo();
  stage.box.moveBelow<Thing>(guest, tank);
  await guest.come({ x: tank.x, y: GUEST.waits }, GUEST.size, 300);
  guest.holdOn(tank);
}

export const tanks = (
  ground: 'lake' | 'evening-lake',
  order: 'rest last' | 'mixed',
): Activity<'groups', { fish: number }> => ({
  family: 'groups',
  questions(random) {
    const counts = FISH.flatMap(some => shuffle(random, some));
    return (order === 'mixed' ? shuffle(random, counts) : counts).map(fish => ({ fish }));
  },
  teaches: FISH.map(
    counts =>
      ({ fish }) =>
        counts.includes(fish),
  ),

  async play(stage, { fish: count }) {
    stage.ground(ground);
    const water = stage.zone(480, 190, 960, 110).setName('water');
    const tanks = TANKS.map(x => new Tank(stage, x));
    const guests = TANKS.map((x, i) => new Friend(stage, GUESTS[i], { x, y: GUEST.carries }, GUEST.size));
    for (const guest of guests) guest.holdOn([-1, 1].map(side => ({ x: guest.x + side * GUEST.reach, y: GUEST.base })));
    const rest = count % tanks.length;
    const picture = (name: 'tank' | 'fish') => stage.picture(name, 0, 0, 52);
    const left: LinePart[] = rest ? [picture('fish'), BOX] : [];
    const task = new TaskCard(stage, [count, '÷', tanks.length, '=', picture('tank'), BOX, ...left]);
    const fish = release(stage, count);
    const pond = new Pond(stage, fish, tanks, water);
    stage.ask('shareFish');
    stage.point(fish[0]);
    await pond.share();
    for (const [i, guest] of guests.entries()) void lookOver(stage, guest, tanks[i].box);

    stage.ask(rest ? 'howManyEachAndLeft' : 'howManyEach');
    const pad = new NumberPad(stage, task.boxes, { most: 1, called: true, waits: 'always' });
    const each = (count - rest) / tanks.length;
    const answers = rest ? [each, rest] : [each];
    const [one] = tanks;
    const { right } = await stage.solve(() => pad.typed(...answers), {
      async act({ typed }) {
        await countTo(stage, one.fish, Number(typed[0]));
        if (rest) await countTo(stage, pond.loose, Number(typed[1]));
      },
      giveBack: () => uncount(fish),
      reveal: () => Promise.all([one.fish, pond.loose].map((things, i) => countTo(stage, things, answers[i] ?? 0))),
    });
    if (!right) return;
    task.complete();
    uncount(fish);
    for (const { fish } of tanks) rejoice(stage, fish);
    for (const guest of guests) void stage.tween(guest, { y: GUEST.laughs - GUEST.size / 2 }, 350, 'Back.easeOut');
    // The fish that are left over swim between the tanks.
    for (const [i, one] of pond.loose.entries()) void stage.glide(one, { x: (TANKS[i] + TANKS[i + 1]) / 2, y: 204 });
  },
});
