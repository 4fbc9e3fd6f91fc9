// The pictures that are put together from nine pieces, named after the friend in the middle of each.
export const SCENES = ['owl', 'seal', 'lion', 'dragon', 'robot', 'dinosaur'] as const;
export type Scene = (typeof SCENES)[number];

/** The friend in the picture: the distance of its feet below the middle, and its size. */
export const HERO = { feet: 200, size: 320 };
