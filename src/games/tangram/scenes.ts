// Pictures made of shapes, one of which is missing. Spots are measured from the middle of the picture. Nothing here draws.
import type { Spot } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';
import { onCircle } from '../../maths/polygons';
import type { Grain } from '../../widgets/fractions/grain';
import type { Coat } from '../../widgets/fractions/piece';
import type { PictureName } from '../../widgets/stage/surface';
import type { Life } from './comeAlive';

const corners = (...places: [x: number, y: number][]): Outline => places.map(([x, y]) => ({ x, y }));
const box = (x: number, y: number, w: number, h: number) =>
  corners([x - w / 2, y - h / 2], [x + w / 2, y - h / 2], [x + w / 2, y + h / 2], [x - w / 2, y + h / 2]);
/** Returns the corners of a triangle that stands on its base. */
const triangle = (x: number, y: number, w: number, h: number) =>
  corners([x, y - h / 2], [x + w / 2, y + h / 2], [x - w / 2, y + h / 2]);
const round = (x: number, y: number, r: number): Outline =>
  Array.from({ length: 48 }, (_, i) => onCircle(i / 48, r)).map(spot => ({ x: spot.x + x, y: spot.y + y }));

export interface ScenePart {
  outline: Outline;
  coat: Coat;
  grain?: Grain;
}

export interface Scene {
  ground: PictureName;
  parts: readonly ScenePart[];
  missing: ScenePart;
  /** The spot where the missing shape lies, and the spot by which a hand first carries a copy of it to its place. */
  start: Spot;
  shown?: Spot;
  life: Life;
}

const LOW: Spot = { x: 480, y: 385 };
const HIGH: Spot = { x: 460, y: 340 };

export const SCENES = {
  house: {
    ground: 'farm',
    parts: [
      { outline: box(0, 95, 180, 170), coat: 'yellow', grain: 'plank' },
      { outline: box(0, 136, 48, 88), coat: 'orange', grain: 'plank' },
      { outline: box(-54, 60, 44, 44), coat: 'blue' },
      { outline: box(54, 60, 44, 44), coat: 'blue' },
    ],
    missing: { outline: triangle(0, -75, 236, 168), coat: 'red', grain: 'waffle' },
    start: { x: 782, y: 378 },
    shown: LOW,
    life: { joy: 'hop', windows: [['dog', 0, -46]] },
  },
  truck: {
    ground: 'shops',
    parts: [
      { outline: box(-60, 20, 230, 150), coat: 'yellow', grain: 'plank' },
      { outline: box(115, 42, 110, 106), coat: 'red' },
      { outline: box(128, 20, 56, 42), coat: 'blue' },
      { outline: round(-110, 122, 48), coat: 'violet' },
    ],
    missing: { outline: round(100, 122, 48), coat: 'violet' },
    start: { x: 130, y: 388 },
    shown: LOW,
    life: {
      joy: 'swim',
      windows: [['bear', 118, 30]],
      deck: [
        ['dog', -112, -52],
        ['rabbit', -8, -52],
      ],
    },
  },
  boat: {
    ground: 'harbour',
    parts: [
      { outline: box(0, -30, 12, 230), coat: 'orange' },
      { outline: corners([-10, -90], [-10, 56], [-104, 56]), coat: 'yellow', grain: 'quilt' },
      { outline: corners([-160, 74], [160, 74], [100, 164], [-100, 164]), coat: 'red', grain: 'plank' },
    ],
    missing: { outline: corners([10, -140], [140, 56], [10, 56]), coat: 'pink', grain: 'quilt' },
    start: { x: 160, y: 330 },
    shown: LOW,
    life: {
      joy: 'swim',
      windows: [
        ['mouse', -58, 118],
        ['cat', 58, 118],
      ],
    },
  },
  fir: {
    ground: 'meadow',
    parts: [
      { outline: box(0, 160, 50, 60), coat: 'orange', grain: 'plank' },
      { outline: triangle(0, 80, 290, 120), coat: 'green', grain: 'needles' },
      { outline: triangle(0, -110, 150, 110), coat: 'green', grain: 'needles' },
    ],
    missing: { outline: corners([-40, -60], [40, -60], [112, 26], [-112, 26]), coat: 'green', grain: 'needles' },
    start: { x: 180, y: 440 },
    shown: HIGH,
    life: { joy: 'hop', face: [0, -24] },
  },
  rocket: {
    ground: 'observatory',
    parts: [
      { outline: corners([-56, 60], [-56, 150], [-116, 150]), coat: 'red' },
      { outline: corners([56, 60], [116, 150], [56, 150]), coat: 'red' },
      { outline: box(0, 40, 116, 200), coat: 'blue', grain: 'jelly' },
    ],
    missing: { outline: triangle(0, -113, 130, 108), coat: 'red' },
    start: { x: 790, y: 398 },
    shown: HIGH,
    life: {
      joy: 'rise',
      windows: [['mouse', 0, 0]],
      flames: [
        [-28, 140],
        [28, 140],
      ],
    },
  },
  cornet: {
    ground: 'playground',
    parts: [{ outline: corners([-84, 0], [84, 0], [0, 180]), coat: 'orange', grain: 'waffle' }],
    missing: { outline: round(0, -72, 82), coat: 'pink', grain: 'needles' },
    start: { x: 200, y: 300 },
    life: { joy: 'hop', face: [0, -84] },
  },
} satisfies Record<string, Scene>;
export type SceneName = keyof typeof SCENES;
