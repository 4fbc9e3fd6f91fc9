// What every state plays. Families tell it, so that those who build them side by side never meet.
import type { FamilyName } from '../app/pictures';
import { plays as algebra } from '../games/algebra/plays';
import { plays as angles } from '../games/angles/plays';
import { plays as area } from '../games/area/plays';
import { plays as bars } from '../games/bars/plays';
import { plays as capacity } from '../games/capacity/plays';
import { plays as coins } from '../games/coins/plays';
import { plays as comparing } from '../games/comparing/plays';
import { plays as counting } from '../games/counting/plays';
import { plays as data } from '../games/data/plays';
import { plays as decimals } from '../games/decimals/plays';
import { plays as equations } from '../games/equations/plays';
import { plays as expressions } from '../games/expressions/plays';
import { plays as factors } from '../games/factors/plays';
import { plays as fractions } from '../games/fractions/plays';
import { plays as frog } from '../games/frog/plays';
import { plays as groups } from '../games/groups/plays';
import { plays as integers } from '../games/integers/plays';
import { plays as length } from '../games/length/plays';
import { plays as lines } from '../games/lines/plays';
import { plays as lockers } from '../games/lockers/plays';
import { plays as maps } from '../games/maps/plays';
import { plays as market } from '../games/market/plays';
import { plays as patterns } from '../games/patterns/plays';
import { plays as powers } from '../games/powers/plays';
import { plays as puzzles } from '../games/puzzles/plays';
import { plays as rabbits } from '../games/rabbits/plays';
import { plays as ratio } from '../games/ratio/plays';
import { plays as regions } from '../games/regions/plays';
import { plays as river } from '../games/river/plays';
import { plays as rods } from '../games/rods/plays';
import { plays as shapes } from '../games/shapes/plays';
import { plays as solids } from '../games/solids/plays';
import { plays as symmetry } from '../games/symmetry/plays';
import { plays as tangram } from '../games/tangram/plays';
import { plays as time } from '../games/time/plays';
import { plays as triangles } from '../games/triangles/plays';
import { plays as ways } from '../games/ways/plays';
import { plays as weight } from '../games/weight/plays';
import { plays as written } from '../games/written/plays';
import type { Play } from './game';
import type { Plays } from './rows';

/** What tells a state's game where its code is. */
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
} satisfies Partial<Record<FamilyName, Plays>>;

/**
 * Collects the state names of a union of families. The test "extends unknown" is always true and
 * is there only to make the type go through the union member by member. A plain keyof on a union
 * gives just the keys that all members share: for { a: Play } | { b: Play } that is never, while
 * this gives "a" | "b".
 */
type StatesOf<Family> = Family extends unknown ? keyof Family : never;
/**
 * Every state that some family tells, as a union of literal names. It relies on "satisfies" above,
 * which checks the families but keeps their exact keys; an annotation there would widen them to
 * those of Plays. The union has to carry the type of the merged record below, because
 * Object.assign returns any here and the compiler does not check the merge itself. A state should
 * be told by one family only: with a duplicate, the merge keeps the play of the family listed
 * last, while familyOf names the one listed first.
 */
type Told = StatesOf<(typeof families)[keyof typeof families]>;

/** What every state plays. */
export const plays: Readonly<Record<Told, Play>> = Object.assign({}, ...Object.values(families));

/** The family that tells what a state plays. */
export const familyOf = (state: string) =>
  (Object.keys(families) as (keyof typeof families)[]).find(family => state in families[family]);
