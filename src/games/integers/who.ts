// The vehicles and friends at each place of the games with counters.
import type { FriendName } from '../../widgets/friends/kinds';

/** The vehicles that the counters of a sum ride in: their windows and eyes, measured from the middle. */
export const VESSELS = {
  'laboratory-shelf': { window: { x: -14, y: -2, width: 640, height: 180 }, eyes: [374, -34, 1.35] },
  'balloon-shelf': { window: { x: -10, y: -46, width: 640, height: 166 }, eyes: [370, -62, 1.2] },
  'submarine-shelf': { window: { x: -14, y: 14, width: 640, height: 180 }, eyes: [370, -12, 1.3] },
  'workshop-shelf': { window: { x: 0, y: 50, width: 660, height: 146 }, eyes: [0, -74, 1.1] },
  'ice-shelf': { window: { x: -96, y: -30, width: 560, height: 172 }, eyes: [330, -62, 1.1] },
  'pit-shelf': { window: { x: -24, y: -46, width: 600, height: 162 }, eyes: [372, 0, 1.1] },
} as const;
export type Aboard = keyof typeof VESSELS;

/** The friends that carry the heaps where counters are multiplied or divided. */
export const CARRIERS = {
  'garden-bed': ['bee', 'ladybird'],
  'autumn-bed': ['ghost'],
  'winter-bed': ['penguin', 'polar-bear', 'fox'],
  'desert-bed': ['giraffe', 'lion', 'kangaroo'],
  'bakery-shelf': ['raccoon', 'fox', 'robot'],
  'pepper-shelf': ['dragon', 'dinosaur', 'monster'],
  'ice-parlour': ['seal', 'otter', 'koala'],
  'popcorn-shelf': ['alien', 'robot', 'tiger', 'monster'],
} as const satisfies Record<string, readonly FriendName[]>;
export type Carried = keyof typeof CARRIERS;
/** The places where counters become something. In the laboratory they light a lamp instead. */
export type Becoming = Carried | Exclude<Aboard, 'laboratory-shelf'>;
