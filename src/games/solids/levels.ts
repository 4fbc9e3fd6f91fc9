// The states of the games on solids, their nets and views, and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'), { explainedBy: 'bulb', pause: { next: 0, end: 1000 } });

export const levels = {
  GMSS_01_G7level1: level(all => all.judgeNet),
  GMSS_02_G7level1: level(all => all.findNets),
  // The pause after a right answer includes what is acted out then: the cut, or the drone's flight round the stack.
  GMSS_03_G7level1: level(all => all.cutting, {
    speaks: 'once',
    pause: { right: 2100, next: 800, end: 0 },
  }),
  GMSS_04_G7level1: level(all => all.shapes, { speaks: 'once' }),
  GMSS_01_G8level1: level(all => all.views, {
    tries: { answer: [0, 1], fromStar: true },
    pause: { right: 1750, next: 1000, end: 0 },
  }),
  GMSS_03_G8level1: level(all => all.parts),
} satisfies LevelSetups;
