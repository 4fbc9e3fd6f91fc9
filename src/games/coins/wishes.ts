// The gifts that the animals wish for in each place.
export const WISHES = {
  'coin-workshop': ['rocket', 'robot', 'kick-scooter', 'flying-saucer', 'helicopter', 'skateboard'],
  'coin-toyshop': ['teddy-bear', 'drum', 'racing-car', 'kite', 'yo-yo', 'balloon'],
  'coin-sweets': ['lollipop', 'cupcake', 'doughnut', 'ice-cream', 'shortcake', 'birthday-cake'],
  'coin-post': ['bone', 'love-letter', 'package', 'postal-horn', 'soccer-ball', 'yo-yo'],
  'coin-museum': ['crown', 't-rex', 'gem-stone', 'sauropod', 'trophy', 'moai'],
  'coin-arcade': ['joystick', 'video-game', 'game-die', 'teddy-bear', 'trophy', 'puzzle-piece'],
  'coin-studio': ['guitar', 'trumpet', 'drum', 'saxophone', 'microphone', 'violin'],
  station: ['locomotive', 'luggage', 'automobile', 'umbrella', 'tractor', 'package'],
  farm: ['sunflower', 'tractor', 'watermelon', 'ear-of-corn'],
  workshop: ['soccer-ball', 'drum', 'rocket', 'teddy-bear'],
  kitchen: ['doughnut', 'lollipop', 'cupcake', 'watermelon'],
  'harbour-sea': ['sailboat', 'anchor', 'speedboat', 'spiral-shell', 'canoe', 'ring-buoy'],
} as const;
export type Shop = keyof typeof WISHES;

/** The seat on a gift: its distance from the middle and its height above the ground, as fractions of the gift's size. */
export interface Seat {
  aside: number;
  high: number;
  /** Whether the gift hides the body, as a cab does. */
  isInside?: true;
}

/** The way to use a gift: somebody holds it, wears it, sits in it, or rides on its seat. */
export type Way = 'held' | 'worn' | 'boarded' | Seat;

/** The gifts that are not held. */
const WAYS: Readonly<Partial<Record<string, Way>>> = {
  crown: 'worn',
  'racing-car': 'boarded',
  sailboat: 'boarded',
  speedboat: 'boarded',
  canoe: 'boarded',
  'kick-scooter': { aside: 0.08, high: 0.14 },
  locomotive: { aside: 0.2, high: 0.43, isInside: true },
  automobile: { aside: 0.12, high: 0.31, isInside: true },
  tractor: { aside: 0.12, high: 0.4, isInside: true },
  't-rex': { aside: 0.14, high: 0.42 },
  sauropod: { aside: 0.04, high: 0.48 },
};

/** Returns what somebody does with a gift, by the name of the gift's picture. */
export const wayOf = (picture: string): Way => WAYS[picture.replace('wish-', '')] ?? 'held';
