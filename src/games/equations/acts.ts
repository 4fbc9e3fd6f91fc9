// How fish act out each kind of equation, up to the tanks and bowls in which the child can count the unknown.
import { oneByOne } from '../../widgets/answers/bring';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { Bowls } from './bowls';
import { type Equation, hasGroups, partsOf, wholeOf } from './equation';
import { bowls, type Fish, Shoal, tank } from './vessels';

const TANKS = [165, 480, 795];

/** Draws a tick below the tanks. */
const tickBelow = (stage: Stage) => new Tick(stage, 876, 492);

/** Lets the fish of both tanks leave in pairs. Those without a partner are the unknown. */
async function pairOff(stage: Stage<'equations'>, shoal: Shoal, { numbers, unknown }: Equation) {
  const tanks = TANKS.map(x => tank(shoal.on, x, numbers[0]));
  const few = tanks[3 - unknown];
  shoal.fill(tanks[0], numbers[0], 'blue-fish');
  shoal.fill(few, numbers[3 - unknown], 'red-fish-to-tap');
  stage.ask('tapRedFish');
  const tick = tickBelow(stage);
  stage.point(few.fish.at(-1)!);
  await oneByOne(stage, few.fish, red => leave(stage, shoal, red, tanks[0].fish.shift()!));
  await stage.confirm(tick);
  tick.destroy();
  await shoal.move(tanks[0], tanks[unknown]);
  return tanks[unknown].fish;
}

/** Lets a blue fish come for the red one, and both disappear. */
async function leave(stage: Stage, shoal: Shoal, red: Fish, blue: Fish) {
  await shoal.leap(blue, { x: red.x - red.displayWidth * 0.4, y: red.y }, red.displayWidth);
  sound('pop');
  await Promise.all([red, blue].map(fish => stage.tween(fish, { scale: 0, y: red.y - 40 }, 260, 'Back.easeIn')));
  red.destroy();
  blue.destroy();
}

/** Moves the fish from the tank of the unknown to the others. The child sends them back, and can then count them. */
async function pour(stage: Stage<'equations'>, shoal: Shoal, equation: Equation) {
  const { numbers } = equation;
  const [first, second] = partsOf(equation).map(place => numbers[place]);
  const groups = hasGroups(equation);
  const all = groups ? first * second : first + second;
  const home = tank(shoal.on, TANKS[0], all, groups ? first : undefined);
  const others = groups ? bowls(shoal.on, second, first) : TANKS.slice(1).map(x => tank(shoal.on, x, all));
  const sizes = groups ? others.map(() => first) : [first, second];
  // The last fish of the tank leave first.
  for (let i = sizes.length - 1; i >= 0; i--) shoal.fill(home, sizes[i], i % 2 ? 'red-fish' : 'blue-fish');
  for (const [i, other] of others.entries()) await shoal.move(home, other, sizes[i], 60);

  stage.ask(groups ? 'pourBowls' : 'pourTanks');
  const tick = groups ? undefined : tickBelow(stage);
  stage.point(others[0].fish.at(-1)!);
  for (let full = others; full.length; full = full.filter(({ fish }) => fish.length)) {
    const glasses = full.map(({ glass }) => glass);
    const tapped = await stage.touch(glasses, () => glasses[0]);
    await shoal.move(full[glasses.indexOf(tapped)], home);
  }
  if (tick) await stage.confirm(tick);
  tick?.destroy();
  return home.fish;
}

/**
 * Lets the child share the fish equally. It fills the first bowl, and each other bowl takes as many when it is tapped, until
 * the tank is empty and all bowls are equal.
 */
async function share(stage: Stage<'equations'>, shoal: Shoal, { numbers: [all, count] }: Equation) {
  const home = tank(shoal.on, TANKS[0], all);
  const others = bowls(shoal.on, count, 6, true);
  const glasses = others.map(({ glass }) => glass);
  shoal.fill(home, all, 'blue-fish');
  stage.ask('shareFish');
  const tick = tickBelow(stage);
  stage.point(home.fish.at(-1)!);
  const model = new Bowls(all, count);
  const hear = () =>
    stage.untilTick(tick, {
      // Fish of the first bowl can be tapped, and dragged back.
      choice() {
        const { fish } = others[0];
        return { tap: [home.glass, ...glasses, ...fish], drag: [...fish], to: [home.glass], isReady: !model.tank };
      },
      async use({ thing }) {
        // The fish that was touched is the one that leaves.
        const first = others[0].fish;
        const touched = first.indexOf(thing);
        if (touched >= 0) first.push(...first.splice(touched, 1));
        const { bowl, fish } = model.tap(thing === home.glass ? 'tank' : Math.max(0, glasses.indexOf(thing)));
        if (fish > 0) await shoal.move(home, others[bowl], fish, 70);
        else if (fish < 0) await Promise.all([shoal.move(others[bowl], home, -fish, 70), shoal.closeUp(others[bowl])]);
        // The first bowl shakes when it is full. Other bowls do nothing when they are already like the first one.
        else if (thing === home.glass) stage.refuse(glasses[bowl]);
      },
      next() {
        const tap = model.next();
        if (tap === 'tick') return;
        return tap === 'tank' ? home.glass : tap === 0 ? others[0].fish[0] : glasses[tap];
      },
      things: () => glasses.filter((_, i) => model.bowls[i] !== model.bowls[0]),
    });
  await stage.step(hear);
  tick.destroy();
  return others[0].fish;
}

/** Lets the child form groups. Each tap on the tank fills another bowl, and a tap on a bowl sends its fish back. */
async function group(stage: Stage<'equations'>, shoal: Shoal, { numbers: [all, , each] }: Equation) {
  const home = tank(shoal.on, TANKS[0], all);
  const others = bowls(shoal.on, 5, 6);
  for (const { glass } of others) glass.setVisible(false);
  shoal.fill(home, all, 'blue-fish');
  stage.ask('fillBowls', { each });
  const tick = tickBelow(stage);
  stage.point(home.fish.at(-1)!);
  const goBack = async (bowl: (typeof others)[0]) => {
    await shoal.move(bowl, home, each, 50);
    bowl.glass.setVisible(false);
  };
  const full = () => others.filter(({ fish }) => fish.length);
  const next = () => (home.fish.length ? home.glass : undefined);
  const hear = () =>
    stage.untilTick(tick, {
      choice() {
        const glasses = [home, ...others].filter(({ fish }) => fish.length).map(({ glass }) => glass);
        return { tap: glasses, isReady: full().length > 0 };
      },
      async use({ thing }) {
        const bowl = others.find(({ glass }) => glass === thing);
        if (bowl) return goBack(bowl);
        const free = others.find(({ fish }) => !fish.length)!;
        free.glass.setVisible(true);
        await shoal.move(home, free, each, 70);
      },
      next,
      things: () => [home.glass],
    });
  await stage.step(hear, {
    async giveBack() {
      for (const bowl of full()) await goBack(bowl);
    },
  });
  tick.destroy();
  return others.flatMap(({ fish }) => fish);
}

function wayOf(equation: Equation) {
  if (equation.unknown === wholeOf(equation)) return pour;
  if (!hasGroups(equation)) return pairOff;
  return equation.unknown === 1 ? group : share;
}

/** Lets the child act out the equation with fish. Returns the fish that rejoice when the number is found. */
export async function act(stage: Stage<'equations'>, equation: Equation) {
  const on = stage.part();
  const glad = await wayOf(equation)(stage, new Shoal(stage, on), equation);
  return { glad, clear: () => on.box.destroy() };
}

/** Returns the prompt that asks for the number. */
export function counted(equation: Equation) {
  if (!hasGroups(equation) || equation.unknown === wholeOf(equation)) return 'countFish';
  return equation.unknown === 1 ? 'countBowls' : 'countInOne';
}
