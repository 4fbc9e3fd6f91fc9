// How fish act out an equation: what the child does in each kind, up to the vessels in which the unknown can be counted.
import { oneByOne } from '../../widgets/answers/bring';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { Bowls } from './bowls';
import { type Equation, hasGroups, partsOf, wholeOf } from './equation';
import { bowls, type Fish, Shoal, tank } from './vessels';

const TANKS = [165, 480, 795];

/** Below the tanks. */
const tickBelow = (stage: Stage) => new Tick(stage, 876, 492);

/** Fish of both tanks leave in pairs; those without a partner are the unknown. */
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

/** A blue fish comes for the red one, and both are gone. */
async function leave(stage: Stage, shoal: Shoal, red: Fish, blue: Fish) {
  await shoal.leap(blue, { x: red.x - red.displayWidth * 0.4, y: red.y }, red.displayWidth);
  sound('pop');
  await Promise.all([red, blue].map(fish => stage.tween(fish, { scale: 0, y: red.y - 40 }, 260, 'Back.easeIn')));
  red.destroy();
  blue.destroy();
}

/** The fish have left the tank of the unknown for the others. The child sends them home. */
async function pour(stage: Stage<'equations'>, shoal: Shoal, equation: Equation) {
  const { numbers } = equation;
  const [first, second] = partsOf(equation).map(place => numbers[place]);
  const groups = hasGroups(equation);
  const all = groups ? first * second : first + second;
  const home = tank(shoal.on, TANKS[0], all, groups ? first : undefined);
  const others = groups ? bowls(shoal.on, second, first) : TANKS.slice(1).map(x => tank(shoal.on, x, all));
  const sizes = groups ? others.map(() => first) : [first, second];
  // The last ones leave first.
  for (let i = sizes.length - 1; i >= 0; i--) shoal.fill(home, sizes[i], i % 2 ? 'red-fish' : 'blue-fish');
  for (const [i, other] of others.entries()) await shoal.move(home, other, sizes[i], 60);

  stage.ask(groups ? 'pourBowls' : 'pourTanks');
  const tick = groups ? undefined : tickBelow(stage);
  stage.point(others[0].glass);
  for (let full = others; full.length; full = full.filter(({ fish }) => fish.length)) {
    const glasses = full.map(({ glass }) => glass);
    const tapped = await stage.touch(glasses, () => glasses[0]);
    await shoal.move(full[glasses.indexOf(tapped)], home);
  }
  if (tick) await stage.confirm(tick);
  tick?.destroy();
  return home.fish;
}

/** The first bowl shows how many, and the others do as it does, until the tank is empty and all are equal. */
async function share(stage: Stage<'equations'>, shoal: Shoal, { numbers: [all, count] }: Equation) {
  const home = tank(shoal.on, TANKS[0], all);
  const others = bowls(shoal.on, count, 6, true);
  const glasses = others.map(({ glass }) => glass);
  shoal.fill(home, all, 'blue-fish');
  stage.ask('shareFish');
  const tick = tickBelow(stage);
  stage.point(home.glass);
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
        // A bowl that is like the first already has nothing to do.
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

/** Each tap brings another bowl for one group; a tap on the bowl sends it back. */
async function group(stage: Stage<'equations'>, shoal: Shoal, { numbers: [all, , each] }: Equation) {
  const home = tank(shoal.on, TANKS[0], all);
  const others = bowls(shoal.on, 5, 6);
  for (const { glass } of others) glass.setVisible(false);
  shoal.fill(home, all, 'blue-fish');
  stage.ask('fillBowls', { each });
  const tick = tickBelow(stage);
  stage.point(home.glass);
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

/** The child lets the fish act out the equation. Ends with the fish to be glad when the number is found. */
export async function act(stage: Stage<'equations'>, equation: Equation) {
  const on = stage.part();
  const glad = await wayOf(equation)(stage, new Shoal(stage, on), equation);
  return { glad, clear: () => on.box.destroy() };
}

/** What is to be counted, as the voice asks for it. */
export function counted(equation: Equation) {
  if (!hasGroups(equation) || equation.unknown === wholeOf(equation)) return 'countFish';
  return equation.unknown === 1 ? 'countBowls' : 'countInOne';
}
