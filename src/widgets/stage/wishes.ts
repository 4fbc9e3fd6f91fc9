// The wishes of the grounds of grades 6 to 8. They are in sight beside the task from the start, and come true with the right
// answer: a bulb lights up, a rocket flies near. That takes a second at most.
import type { FamilyName } from '../../app/pictures';
import type { ByGround, PictureName } from './surface';

/** The place and the scale of a picture. */
interface Pose {
  x: number;
  y: number;
  size: number;
}

/** One picture of a wish, and how it changes with the right answer. */
interface Act {
  picture: PictureName<FamilyName>;
  from: Pose;
  to: Pose;
  /** The delay after the right answer, and the duration, in milliseconds. */
  after: number;
  ms: number;
  ease: string;
}

type Place = readonly [x: number, y: number];
const pose = ([x, y]: Place, size = 1): Pose => ({ x, y, size });

const comes = (picture: Act['picture'], at: Place, after = 0): Act => ({
  picture,
  from: pose(at, 0),
  to: pose(at),
  after,
  ms: 350,
  ease: 'Back.easeOut',
});
const leaves = (picture: Act['picture'], at: Place, after = 0): Act => ({
  picture,
  from: pose(at),
  to: pose(at, 0),
  after,
  ms: 200,
  ease: 'Back.easeIn',
});
/** Does not change. The next picture appears in front of it. */
const stays = (picture: Act['picture'], at: Place): Act => ({ ...comes(picture, at), from: pose(at) });
/** Flies from beside the task to the middle, where it is large enough for others to get on. */
const nears = (picture: Act['picture'], at: Place = [160, 79], size = 0.3): Act => ({
  picture,
  from: pose(at, size),
  to: pose([480, 290]),
  after: 0,
  ms: 500,
  ease: 'Back.easeOut',
});

/** The pictures of each ground. Later ones are drawn on top. */
export const WISHES: ByGround<readonly Act[]> = {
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
