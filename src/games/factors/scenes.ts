// The pictures that are put together from nine pieces.
export const SCENES = ['owl', 'turtle', 'lion', 'dragon', 'robot', 't-rex'] as const;
export type Scene = (typeof SCENES)[number];
