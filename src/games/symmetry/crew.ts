// The pirates who look into the water and into the mirror.

/** The side of the square in which they are drawn, in pixels. */
export const SQUARE = 190;

type Face = readonly [x: number, y: number, size: number];
/** The place and the size of each pirate's face. */
const faces = {
  boot: [-28, 2, 0.9],
  banana: [-18, 26, 0.7],
  can: [0, -2, 0.9],
  comb: [0, -12, 0.85],
  cup: [-16, -14, 0.85],
  hammer: [14, -58, 0.62],
  palm: [-8, 30, 0.95],
  key: [24, -36, 0.78],
  leg: [-8, -22, 0.74],
  'triangle-ruler': [-46, -28, 0.56],
  umbrella: [10, 4, 0.8],
  'watering-can': [12, 40, 0.85],
} satisfies Record<string, Face>;
export type Pirate = keyof typeof faces;
export const FACES: Readonly<Record<Pirate, Face>> = faces;
export const PIRATES = Object.keys(FACES) as Pirate[];
