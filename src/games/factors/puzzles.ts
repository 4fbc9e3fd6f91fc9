// The pictures of the puzzles with products.
import { portrait } from '../../../drawing/friends';
import { box, type Drawing, drawing } from '../../../drawing/kit';
import { type Lying, lying } from '../../../drawing/shared/worktops';
import { FIGURE } from '../../widgets/friends/kinds';
import { HERO, SCENES, type Scene } from './scenes';

const SIZE = 450;
const SCALE = HERO.size / FIGURE.height;
/** The scenery of each picture. It fills all nine pieces, so that no two are alike. */
const SCENERY: Record<Scene, { sky: string; land: string; seen: readonly Lying[] }> = {
  owl: {
    sky: '#2B3F86',
    land: '#3F6E4F',
    seen: [
      ['crescent-moon', 150, -140, 110],
      ['bat', -150, -150, 100],
      ['glowing-star', 20, -196, 36],
      ['evergreen-tree', -160, 60, 230],
      ['evergreen-tree', 176, 80, 190],
      ['mouse', -160, 180, 76],
      ['mushroom', 160, 186, 70],
    ],
  },
  seal: {
    sky: '#4FB9EA',
    land: '#F1D9A0',
    seen: [
      ['tropical-fish', -150, -150, 110],
      ['jellyfish', 140, -130, 150],
      ['dolphin', -10, -130, 110],
      ['coral', -160, 50, 150],
      ['octopus', 166, 60, 110],
      ['crab', 164, 184, 80],
      ['spiral-shell', -170, 184, 70],
    ],
  },
  lion: {
    sky: '#FFC98A',
    land: '#E3B45E',
    seen: [
      ['sun', 0, -160, 130],
      ['giraffe', -160, -50, 230],
      ['deciduous-tree', 160, -50, 200],
      ['zebra', 164, 140, 130],
      ['elephant', -164, 150, 120],
    ],
  },
  dragon: {
    sky: '#B79BF0',
    land: '#6DB27A',
    seen: [
      ['castle', 140, -20, 210],
      ['cloud', -150, -160, 120],
      ['evergreen-tree', -170, 30, 170],
      ['fire', -164, 170, 96],
      ['crown', 160, 176, 90],
    ],
  },
  robot: {
    sky: '#1F2F6B',
    land: '#7C8FB8',
    seen: [
      ['ringed-planet', -140, -140, 140],
      ['rocket', 150, -130, 150],
      ['glowing-star', 10, -190, 40],
      ['satellite', -166, 40, 110],
      ['flying-saucer', 166, 30, 110],
      ['gear', -160, 170, 100],
      ['battery', 166, 170, 90],
    ],
  },
  dinosaur: {
    sky: '#FFB37A',
    land: '#8BAF4E',
    seen: [
      ['volcano', 100, -70, 260],
      ['comet', -150, -150, 110],
      ['palm-tree', -164, 40, 210],
      ['sauropod', 166, 110, 130],
      ['egg', -164, 180, 66],
    ],
  },
};
/** Clips a drawing at the edges of the picture. */
const within = (parts: string) =>
  `<svg x="${-SIZE / 2}" y="${-SIZE / 2}" width="${SIZE}" height="${SIZE}" viewBox="${-SIZE / 2} ${-SIZE / 2} ${SIZE} ${SIZE}">${parts}</svg>`;
const scene = (name: Scene, who = '') => {
  const { sky, land, seen } = SCENERY[name];
  return drawing(
    SIZE,
    SIZE,
    within(
      box(0, 0, SIZE, SIZE, 0, sky) +
        `<path d="M-225 90Q-80 50 60 84T225 70V225H-225Z" fill="${land}"/>` +
        lying(...seen) +
        who,
    ),
  );
};
/** Each picture with its hero, and without it for the end, when a friend stands there instead. */
export const puzzles = Object.fromEntries(
  SCENES.flatMap(name => {
    const hero = `<g transform="translate(0 ${HERO.feet - FIGURE.feet * SCALE}) scale(${SCALE})">${portrait(name, 'waits')}</g>`;
    return [
      [name, scene(name, hero)],
      [`${name}-home`, scene(name)],
    ];
  }),
) as Record<Scene | `${Scene}-home`, Drawing>;
