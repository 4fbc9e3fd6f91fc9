// The table of what every state plays, put together from the `levels.ts` of all families.
import type { FamilyName } from '../app/pictures';
import { levels as algebra } from '../games/algebra/levels';
import { levels as angles } from '../games/angles/levels';
import { levels as area } from '../games/area/levels';
import { levels as bars } from '../games/bars/levels';
import { levels as capacity } from '../games/capacity/levels';
import { levels as coins } from '../games/coins/levels';
import { levels as comparing } from '../games/comparing/levels';
import { levels as counting } from '../games/counting/levels';
import { levels as data } from '../games/data/levels';
import { levels as decimals } from '../games/decimals/levels';
import { levels as equations } from '../games/equations/levels';
import { levels as expressions } from '../games/expressions/levels';
import { levels as factors } from '../games/factors/levels';
import { levels as fractions } from '../games/fractions/levels';
import { levels as frog } from '../games/frog/levels';
import { levels as groups } from '../games/groups/levels';
import { levels as integers } from '../games/integers/levels';
import { levels as length } from '../games/length/levels';
import { levels as lines } from '../games/lines/levels';
import { levels as lockers } from '../games/lockers/levels';
import { levels as maps } from '../games/maps/levels';
import { levels as market } from '../games/market/levels';
import { levels as patterns } from '../games/patterns/levels';
import { levels as powers } from '../games/powers/levels';
import { levels as puzzles } from '../games/puzzles/levels';
import { levels as rabbits } from '../games/rabbits/levels';
import { levels as ratio } from '../games/ratio/levels';
import { levels as regions } from '../games/regions/levels';
import { levels as river } from '../games/river/levels';
import { levels as rods } from '../games/rods/levels';
import { levels as shapes } from '../games/shapes/levels';
import { levels as solids } from '../games/solids/levels';
import { levels as symmetry } from '../games/symmetry/levels';
import { levels as tangram } from '../games/tangram/levels';
import { levels as time } from '../games/time/levels';
import { levels as triangles } from '../games/triangles/levels';
import { levels as ways } from '../games/ways/levels';
import { levels as weight } from '../games/weight/levels';
import { levels as written } from '../games/written/levels';
import type { LevelSetup } from './game';
import type { LevelSetups } from './rows';

/** The states of each family. */
export const families = {
  algebra,
  angles,
  area,
  bars,
  capacity,
  coins,
  comparing,
  counting,
  data,
  decimals,
  equations,
  expressions,
  factors,
  fractions,
  frog,
  groups,
  integers,
  length,
  lines,
  lockers,
  maps,
  market,
  patterns,
  powers,
  puzzles,
  rabbits,
  ratio,
  regions,
  river,
  rods,
  shapes,
  solids,
  symmetry,
  tangram,
  time,
  triangles,
  ways,
  weight,
  written,
} satisfies Partial<Record<FamilyName, LevelSetups>>;

/**
 * Makes the conditional run once for each member of a union, which a plain `keyof` would not do:
 * for `{ a: X } | { b: X }`, `keyof` leaves only the shared keys, here `never`, while this gives
 * `'a' | 'b'`. The condition holds for every type, so it is there only to split the union.
 */
type StatesOf<Family> = Family extends unknown ? keyof Family : never;
/**
 * The union of the state names in all the tables above. It stays exact because `satisfies` checks
 * `families` without widening its type. If a family's table had plain `string` keys, this union
 * would become `string` too, and looking up a misspelt state in `setups` would compile.
 */
type PlayedState = StatesOf<(typeof families)[keyof typeof families]>;

/**
 * Merges the tables into a new object once, when the module loads, so the families' own tables
 * stay unchanged, though the setups themselves are shared with them. `Object.assign` returns `any`
 * here, so the compiler takes the declared type on trust. A state's name must belong to one family
 * only: if both `algebra` and `angles` had it, the later `angles` setup would stand here, while
 * `familyOf` would answer `algebra`, the first match.
 */
export const setups: Readonly<Record<PlayedState, LevelSetup>> = Object.assign({}, ...Object.values(families));

/** Returns the family that plays a state. */
export const familyOf = (state: string) =>
  (Object.keys(families) as (keyof typeof families)[]).find(family => state in families[family]);
