// The things in the lockers.
export const TREASURES = ['teddy-bear', 'soccer-ball', 'crown', 'kite', 'guitar', 'trophy'] as const;
export type Treasure = (typeof TREASURES)[number];
