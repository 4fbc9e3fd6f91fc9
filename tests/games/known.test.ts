// No question of a game repeats an earlier one, neither with its numbers swapped nor with a value that was just found.
import { expect, test } from 'vitest';
import { games } from '../../src/catalogue';
import { draw } from '../../src/games/activity';
import { multiply, simplify, textOf } from '../../src/games/algebra/polynomial';
import { roundsOf } from '../../src/levels/run';
import { worth } from '../../src/maths/fraction';
import { dice } from '../play/draws';

const either = (one: unknown, other: unknown) => [one, other].map(String).sort().join(' and ');

// biome-ignore lint/suspicious/noExplicitAny: questions of every family
type NameOf = (question: any) => unknown;
const bothOf: NameOf = ({ pair: [one, other] }) => either(one, other);
const levelOf: NameOf = ({ level }) => level;
const productOf: NameOf = ({ first, second }) => textOf(simplify(multiply(first, second)));

test.each<[string, NameOf]>([
  ['AL_ES_G7', ({ x }) => x],
  ['AL_ES1_G8', ({ x }) => x],
  ['AL_MUL1_G8', productOf],
  ['AL_MUL3_G8', productOf],
  ['AL_SORT1_G7', ([one, other]) => either(one.letters, other.letters)],
  ['GMAN_01_G6', asked => ({ right: 90, straight: 180, complete: 360 })[asked as string] ?? asked],
  ['GMLA_01_G7', ({ whole, given }) => either(given, whole - given)],
  ['GMM_04_G8', ({ outer, order }) => `${outer.sizes.r} ${order ? 'compared' : 'cut'}`],
  ['NS_FM_1_G6', ({ things }) => things],
  ['NS_FM_4A_G6', ({ number }) => number],
  ['NS_INT_1_G6', levelOf],
  ['NS_INT_3_G6', levelOf],
  ['NS_INT_14H_G6', ({ from, jump }) => either(from, from + jump)],
  ['NSD_3_G7', ({ part, of }) => either(part, of)],
  ['NSD_4C_G6', pair => either(pair[0], pair[1])],
  ['NSD_4D_G6', pair => either(pair[0], pair[1])],
  ['NSF_7_G6', ({ pair: [one, other] }) => either(worth(one), worth(other))],
  ['NSF_9A_G6', question => (question.asked ?? question)[1]],
  ['NSF_12_G6', bothOf],
  ['NSF_15_G6', ({ direction, pair: [one] }) => `${one} ${direction}`],
  ['NSF_UNLAD_G7', bothOf],
  ['NSF_UNLSB_G7', ({ pair: [one] }) => one],
  ['NSF_MLP_02_G7', bothOf],
  ['NSF_DFF_G7', bothOf],
  ['NSRP_02_G6', ({ ratio: [one, other] }) => either(one, other)],
  ['NSRP_03_G6', ({ ratio: [one, other] }) => either(one, other)],
])('%s asks nothing that is already known', async (id, nameOf) => {
  const { levels } = games.find(({ levels: [first] }) => first.state === `${id}level1`)!;
  for (const random of dice()) {
    const asked: Record<string, unknown>[] = [];
    for (const level of levels) asked.push(...draw(await level.activity(), random, roundsOf(level), asked));
    const names = asked.map(question => String(nameOf(question)));
    expect(new Set(names).size, names.join('; ')).toBe(asked.length);
  }
});
