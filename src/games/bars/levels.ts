// The states of the games with bars and pieces, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'), { speaks: 'once', explainedBy: 'demonstration' });

export const levels = {
  NSF_2_G6level1: level(all => all.shaded, {
    tries: { answer: [0, 1], restarts: 'both' },
    pause: { right: 2500, next: 0, end: 2450 },
  }),
  NSF_5_G6level1: level(all => all.equalPair, { pause: { right: 3000, next: 0, end: 1950 } }),
  NSF_7_G6level1: level(all => all.compare, { pause: { right: 1500, next: 0, end: 50 } }),
  NSF_8_G6level1: level(all => all.mixedNumber, { pause: { next: 0, end: 1000 } }),
  NSF_10_G6level1: level(all => all.joinPieces, {
    tries: { step: [1, 0] },
    pause: { next: 0, end: 1000 },
  }),
  NSF_11_G6level1: level(all => all.joinLike, { pause: { next: 0, end: 1500 } }),
  NSF_12_G6level1: level(all => all.joinUnlike, {
    pause: { right: 3000, next: 2000, end: 7000 },
  }),
  NSF_13_G6level1: level(all => all.takePieces, {
    tries: { restarts: 'step' },
    pause: { next: 0, end: 1000 },
  }),
  NSF_14_G6level1: level(all => all.takeLike, {
    speaks: 'first',
    points: ['bars/matchCubes'],
    pause: { right: 1500, next: 0, end: 1500 },
  }),
  NSF_15_G6level1: level(all => all.takeUnlike, {
    pause: { right: 3000, next: 2000, end: 5000 },
  }),
} satisfies LevelSetups;
