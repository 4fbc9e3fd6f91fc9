// What the parrot dreams of, one after another: in each place what can be had there.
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
  harbour: ['sailboat', 'anchor', 'spiral-shell'],
} as const;
export type Shop = keyof typeof WISHES;
