// The pictures that are put together from nine pieces.
export const SCENES = ['owl', 'turtle', 'lion', 'sailboat', 'castle', 'octopus'] as const;
export type Scene = (typeof SCENES)[number];
