// The wishes of the grounds of grades 6 to 8. They are in sight beside the task from the start, and come true with the right
// answer: a bulb lights up, a rocket flies near. That takes a second at most.
import type { FamilyName } from '../../app/pictures';
import type { PictureName } from './surface';

/** Place, angle in degrees, scale and transparency of a picture. */
export interface Pose {
  x: number;
  y: number;
  turn: number;
  size: number;
  alpha: number;
}

/** One picture of a wish, and how it changes with the right answer. */
export interface Act {
  picture: PictureName<FamilyName>;
  from: Pose;
  to: Pose;
  /** How high it leaps on its way, in pixels. */
  leap: number;
  /** The delay after the right answer, and the duration, in milliseconds. */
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
/** Flies from beside the task to the middle, where it is large enough for others to get on. */
const nears = (picture: Act['picture'], [x, y, turn]: Place = [160, 79], size = 0.3): Act => ({
  ...goes(picture, [x, y], [480, 290], { ms: 500 }),
  from: pose([x, y, turn], size),
  ease: 'Back.easeOut',
});
/** Does not move. Other pictures go behind it or into it. */
const stays = (picture: Act['picture'], at: Place): Act => ({ ...goes(picture, at, at), ms: 0 });
const leaves = (picture: Act['picture'], at: Place, after = 0): Act => ({
  ...comes(picture, at, after),
  from: pose(at),
  to: pose(at, 0),
  ms: 200,
  ease: 'Back.easeIn',
});

/** Appears at once. */
export const wakes = (picture: Act['picture'], at: Place): Act => ({ ...comes(picture, at), ms: 1 });

/** The pictures of each ground. Later ones are drawn on top. */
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
  'tower-desk': [nears('ride-rover', [876, 384], 0.17)],
  'base-desk': [nears('ride-rocket', [876, 384], 0.17)],
};
