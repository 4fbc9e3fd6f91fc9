// Things and their true weights.
import type { FriendName } from '../../widgets/friends/kinds';

/** Weights in tangerines. */
export const IN_FRUIT = {
  eggplant: 3,
  mango: 4,
  'honey-pot': 5,
  coconut: 6,
  melon: 7,
  teapot: 8,
  pineapple: 9,
} as const;

/** Weights in kilograms. */
export const IN_KILOGRAMS = {
  duck: 2,
  rooster: 3,
  cat: 4,
  television: 5,
  backpack: 6,
  dog: 7,
  wheel: 8,
  'shopping-bags': 9,
  package: 10,
  bucket: 11,
  wood: 12,
  basket: 13,
  pig: 14,
  toolbox: 15,
  luggage: 16,
  rock: 17,
  'oil-drum': 18,
} as const;

/** Weights in grams, several for each thing. None is a whole kilogram, so that there is something to add up. */
export const IN_GRAMS = {
  handbag: [1150, 1250, 1600],
  laptop: [1350, 1700, 2150],
  radio: [1150, 2600, 3050],
  guitar: [1800, 2250, 3100],
  books: [2350, 3200, 5150],
  'potted-plant': [3550, 5300, 6750],
  drum: [3700, 5250, 7050],
  chair: [5750, 6600],
  cooker: [5650, 7150],
  bicycle: [11_300, 12_500],
} as const;

/** Weights of small things in grams. */
export const SMALL = {
  leaf: 1,
  balloon: 3,
  pencil: 6,
  key: 20,
  glasses: 30,
  spoon: 45,
  carrot: 80,
  tomato: 110,
  banana: 130,
  screwdriver: 160,
  mug: 300,
  shoe: 380,
  ball: 430,
  can: 450,
  book: 700,
  bottle: 1000,
  melon: 1400,
} as const;
export type Small = keyof typeof SMALL;
/** The sizes of small things beside the others, as fractions. */
export const LOOKS: { readonly [thing in Small]?: number } = {
  leaf: 0.6,
  pencil: 0.75,
  key: 0.5,
  glasses: 0.7,
  spoon: 0.75,
  carrot: 0.75,
  tomato: 0.55,
  banana: 0.75,
  mug: 0.65,
  can: 0.65,
};

/** A heavier and a lighter thing, each with the pixels of its longer side on the seesaw. */
const pair = <Heavy extends string, Light extends string>(heavy: Heavy, large: number, light: Light, small: number) =>
  [
    [heavy, large],
    [light, small],
  ] as const;

/** Pairs for guessing: everybody knows which is heavier. */
export const KNOWN = {
  'watermelon and cherries': pair('watermelon', 200, 'cherries', 80),
  'leaf and bottle': pair('bottle', 220, 'leaf', 90),
  'crow and lizard': pair('blackbird', 210, 'lizard', 80),
  'car and chair': pair('automobile', 260, 'chair', 110),
  'dog and bird': pair('dog', 220, 'bird', 80),
  'bee and elephant': pair('elephant', 280, 'honeybee', 70),
  'bottle and key': pair('bottle', 220, 'key', 90),
  'suitcase and spanner': pair('luggage', 220, 'wrench', 100),
  'scooter and bulb': pair('motor-scooter', 240, 'light-bulb', 80),
  'tree and bird': pair('deciduous-tree', 250, 'bird', 80),
  'crocodile and snake': pair('crocodile', 240, 'snake', 100),
  'books and bread': pair('books', 200, 'bread', 80),
};
export type Known = keyof typeof KNOWN;

export type ThingName =
  keyof typeof IN_FRUIT | keyof typeof IN_KILOGRAMS | keyof typeof IN_GRAMS | Small | (typeof KNOWN)[Known][number][0];

/** The animals among the things. They are friends and have no pictures of their own here. */
export const ANIMALS = {
  duck: 'duck',
  rooster: 'rooster',
  cat: 'cat',
  dog: 'dog',
  pig: 'pig',
  honeybee: 'bee',
  elephant: 'elephant',
  crocodile: 'crocodile',
} as const satisfies { [thing in ThingName]?: FriendName };
type Animal = keyof typeof ANIMALS;
export const isAnimal = (name: ThingName): name is Animal => name in ANIMALS;
/** The things that have a picture. */
export type Lifeless = Exclude<ThingName, Animal>;
