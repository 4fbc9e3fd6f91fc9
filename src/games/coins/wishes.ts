// What is dreamt of in each place: by the parrot, one after another, or by friends who share.
export const WISHES = {
  'coin-workshop': ['rocket', 'robot', 'kick-scooter'],
  'coin-toyshop': ['teddy-bear', 'drum', 'racing-car'],
  'coin-sweets': ['lollipop', 'cupcake', 'doughnut'],
  'coin-post': ['love-letter', 'package', 'postal-horn'],
  'coin-museum': ['crown', 't-rex', 'gem-stone'],
  'coin-arcade': ['joystick', 'video-game', 'game-die'],
  'coin-studio': ['guitar', 'headphone', 'trumpet'],
  station: ['locomotive', 'bicycle', 'umbrella'],
  farm: ['sunflower', 'watermelon', 'ear-of-corn'],
  workshop: ['soccer-ball', 'drum', 'rocket', 'teddy-bear'],
  kitchen: ['doughnut', 'lollipop', 'cupcake', 'watermelon'],
  harbour: ['sailboat', 'anchor', 'spiral-shell'],
} as const;
export type Shop = keyof typeof WISHES;

const RIDDEN = ['kick-scooter', 'racing-car', 'locomotive', 'bicycle', 'sailboat', 't-rex'];

/** What is done with it, by the name of its picture. */
export function wayOf(picture: string) {
  const wish = picture.replace('wish-', '');
  if (wish === 'crown') return 'worn';
  return RIDDEN.includes(wish) ? 'ridden' : 'held';
}
