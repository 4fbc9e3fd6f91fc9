// What a place of grades 6 to 8 wishes for. It is in sight beside the task from the first second on, and comes with the right
// answer: a bulb lights up, a rocket comes near. That takes a second at most.
import type { FamilyName } from '../../app/pictures';
import type { PictureName } from './surface';

/** Where a picture is and how it is turned; 1 is its own size. */
export interface Pose {
  x: number;
  y: number;
  turn: number;
  size: number;
  alpha: number;
}

/** One picture, as it is at first and in the end. */
export interface Act {
  picture: PictureName<FamilyName>;
  from: Pose;
  to: Pose;
  /** How high it leaps on its way. */
  leap: number;
  /** Milliseconds from the right answer until it begins, and that it takes. */
  after: number;
  ms: number;
  ease: string;
}

type Place = readonly [x: number, y: number, turn?: number];
const pose = ([x, y, turn = 0]: Place, size = 1, alpha = 1): Pose => ({ x, y, turn, size, alpha });

const goes = (picture: Act['picture'], from: Place, to: Place, { after = 0, ms = 700, leap = 0 } = {}): Act => ({
  picture,
  from: pose(from),
  to: pose(to),
  leap,
  after,
  ms,
  ease: 'Sine.easeInOut',
});
const comes = (picture: Act['picture'], at: Place, after = 0): Act => ({
  picture,
  from: pose(at, 0),
  to: pose(at),
  leap: 0,
  after,
  ms: 350,
  ease: 'Back.easeOut',
});
/** From beside the task it comes into the middle, and is so large that others get on. */
const nears = (picture: Act['picture'], [x, y, turn]: Place = [160, 79], size = 0.3): Act => ({
  ...goes(picture, [x, y], [480, 290], { ms: 500 }),
  from: pose([x, y, turn], size),
  ease: 'Back.easeOut',
});
/** What others go behind, or into. */
const stays = (picture: Act['picture'], at: Place): Act => ({ ...goes(picture, at, at), ms: 0 });
const leaves = (picture: Act['picture'], at: Place, after = 0): Act => ({
  ...comes(picture, at, after),
  from: pose(at),
  to: pose(at, 0),
  ms: 200,
  ease: 'Back.easeIn',
});

/** All at once. */
export const wakes = (picture: Act['picture'], at: Place): Act => ({ ...comes(picture, at), ms: 1 });

/** By the ground. What lies further down is drawn later. */
export const WISHES: Readonly<Record<string, readonly Act[]>> = {
  // Counters.
  'laboratory-shelf': [stays('lamp', [798, 106]), comes('lamp-lit', [798, 106])],
  'submarine-shelf': [leaves('chest-closed', [900, 104], 400), comes('chest-open', [900, 104], 400)],

  // Ratios.
  'party-table': [leaves('popper', [900, 94]), comes('ribbons', [900, 94], 100)],
  'photo-table': [stays('camera', [480, 488]), comes('camera-flash', [480, 488])],

  // Decimals.
  'moon-desk': [nears('ride-rocket')],
  'mars-desk': [leaves('rover-rock', [156, 131]), nears('ride-rover')],
  'saturn-desk': [nears('ride-ring', [160, 96], 0.28)],
  'saucer-desk': [nears('ride-saucer', [160, 96], 0.28)],
  'rocket-desk': [leaves('lift-rocket-desk', [838, 344]), comes('ride-rocket', [480, 290], 100)],
  'tower-desk': [nears('ride-rover', [872, 390], 0.15)],
  'base-desk': [nears('ride-rocket', [872, 390], 0.15)],
};
