// The gifts that the animals wish for in each place.
export const WISHES = {
  'coin-workshop': ['rocket', 'robot', 'kick-scooter', 'flying-saucer', 'helicopter', 'skateboard'],
  'coin-toyshop': ['teddy-bear', 'drum', 'racing-car', 'kite', 'yo-yo', 'balloon'],
  'coin-sweets': ['lollipop', 'cupcake', 'doughnut', 'ice-cream', 'shortcake', 'birthday-cake'],
  'coin-post': ['bone', 'love-letter', 'package', 'postal-horn', 'meat-on-bone', 'bicycle'],
  'coin-museum': ['crown', 't-rex', 'gem-stone', 'sauropod', 'trophy', 'moai'],
  'coin-arcade': ['joystick', 'video-game', 'game-die', 'teddy-bear', 'trophy', 'puzzle-piece'],
  'coin-studio': ['guitar', 'trumpet', 'drum', 'saxophone', 'microphone', 'violin'],
  station: ['locomotive', 'bicycle', 'umbrella', 'motorcycle', 'automobile', 'luggage'],
  farm: ['sunflower', 'tractor', 'watermelon', 'ear-of-corn'],
  workshop: ['soccer-ball', 'drum', 'rocket', 'teddy-bear'],
  kitchen: ['doughnut', 'lollipop', 'cupcake', 'watermelon'],
  'harbour-sea': ['sailboat', 'anchor', 'speedboat', 'spiral-shell', 'canoe', 'ring-buoy'],
} as const;
export type Shop = keyof typeof WISHES;

const RIDDEN = [
  'kick-scooter',
  'racing-car',
  'locomotive',
  'bicycle',
  'motorcycle',
  'automobile',
  'tractor',
  'sailboat',
  'speedboat',
  'canoe',
  't-rex',
  'sauropod',
];

/** Returns what a friend does with a gift, by the name of the gift's picture. */
export function wayOf(picture: string) {
  const wish = picture.replace('wish-', '');
  if (wish === 'crown') return 'worn';
  return RIDDEN.includes(wish) ? 'ridden' : 'held';
}
