// The things that are compared by eye: two side by side, or in a scene where one is higher up or bigger than the other.
import type { PictureName } from '../../widgets/stage/stage';

type Picture = PictureName<'length'>;
type Thing = Picture extends infer Name ? (Name extends `thing-${infer Short}` ? Short : never) : never;
/** How two things differ. */
type Kind = 'size' | 'length' | 'width' | 'sleeves';
export type Asked = 'higher' | 'lower' | 'bigger' | 'smaller' | 'longer' | 'shorter' | 'wider' | 'narrower';

/** The word for the greater thing, then for the lesser one. */
export const WORDS = {
  size: ['bigger', 'smaller'],
  length: ['longer', 'shorter'],
  width: ['wider', 'narrower'],
  sleeves: ['longer', 'shorter'],
  height: ['higher', 'lower'],
} as const satisfies Record<Kind | 'height', readonly [Asked, Asked]>;

/** A thing and the pixels of its longer side. */
type Sized = readonly [Thing, number];
/** How two things differ, the greater one and the lesser one. */
const pair = (kind: Kind, ...things: [Sized, Sized]) => ({ kind, things });

export const PAIRS = {
  buildings: pair('size', ['office-building', 330], ['office-building', 160]),
  ladders: pair('size', ['ladder', 330], ['ladder', 180]),
  'giraffe and cat': pair('size', ['giraffe', 340], ['cat', 110]),
  bottles: pair('size', ['bottle', 320], ['bottle', 160]),
  gates: pair('size', ['gate', 330], ['gate', 170]),
  umbrellas: pair('size', ['umbrella', 310], ['umbrella', 150]),
  chairs: pair('size', ['chair', 320], ['chair', 170]),
  rivers: pair('width', ['river-wide', 330], ['river-narrow', 228]),
  'dog and cat': pair('size', ['dog', 300], ['cat', 130]),
  shirts: pair('sleeves', ['shirt-long', 300], ['shirt-short', 260]),
  snakes: pair('length', ['snake-long', 400], ['snake-short', 210]),
  birds: pair('size', ['bird', 290], ['bird', 120]),
  pots: pair('size', ['pot', 290], ['pot', 130]),
  'thick snakes': pair('size', ['snake-long', 400], ['snake-long', 190]),
  books: pair('size', ['book', 280], ['book', 140]),
  tyres: pair('width', ['tyre-wide', 260], ['tyre-narrow', 260]),
  breads: pair('size', ['bread', 290], ['bread', 130]),
  ropes: pair('length', ['rope-long', 410], ['rope-short', 160]),
  trees: pair('size', ['deciduous-tree', 350], ['deciduous-tree', 180]),
};

/** A thing, the spot of its middle, and the pixels of its longer side. */
type Placed = readonly [Thing, x: number, y: number, size: number];
interface Scene {
  /** The number in reports of the question for the greater thing. The question for the lesser one has the next number. */
  number: number;
  kind: 'height' | 'size';
  ground: PictureName;
  behind?: readonly Placed[];
  /** The things that can be tapped, the greater or higher one first. */
  things: readonly [Placed, Placed];
}
const scenes = <Name extends string>(all: Record<Name, Scene>) => all;

export const SCENES = scenes({
  sofa: {
    number: 8,
    kind: 'height',
    ground: 'tailor',
    behind: [
      ['sofa', 560, 336, 420],
      ['board', 230, 210, 190],
    ],
    things: [
      ['clock', 230, 140, 140],
      ['book', 340, 372, 120],
    ],
  },
  keys: {
    number: 12,
    kind: 'size',
    ground: 'workshop-wall',
    things: [
      ['key', 640, 250, 320],
      ['key', 300, 350, 150],
    ],
  },
  table: {
    number: 16,
    kind: 'height',
    ground: 'kitchen',
    behind: [['table', 480, 318, 420]],
    things: [
      ['cat', 420, 134, 150],
      ['book', 500, 372, 120],
    ],
  },
  flower: {
    number: 30,
    kind: 'height',
    ground: 'greenhouse',
    behind: [['sunflower', 440, 250, 200]],
    things: [
      ['honeybee', 640, 130, 110],
      ['pot', 440, 374, 170],
    ],
  },
  mugs: {
    number: 40,
    kind: 'size',
    ground: 'kitchen',
    things: [
      ['mug', 270, 304, 270],
      ['mug', 650, 370, 130],
    ],
  },
  tree: {
    number: 50,
    kind: 'height',
    ground: 'burrow',
    behind: [
      ['cloud', 190, 150, 200],
      ['deciduous-tree', 380, 326, 310],
    ],
    things: [
      ['bird', 380, 130, 96],
      ['honeybee', 610, 410, 110],
    ],
  },
});
