// The pictures that are put together from nine pieces, named after the friend in the middle of each.
export const SCENES = ['owl', 'seal', 'lion', 'dragon', 'robot', 'dinosaur'] as const;
export type Scene = (typeof SCENES)[number];

/** Where the friend stands, below the middle of the picture, and its size. */
export const HERO = { feet: 200, size: 320 };
