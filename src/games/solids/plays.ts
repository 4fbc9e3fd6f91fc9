// What the states on solids, their nets and views play.
import type { Plays } from '../../catalogue/plays';

const nets = () => import('./nets');

export const plays: Plays = {
  GMSS_01_G7level1: { activity: async () => (await nets()).judgeNet, pause: { next: 0, end: 1000 } },
  GMSS_02_G7level1: { activity: async () => (await nets()).findNets, pause: { next: 0, end: 1000 } },
  GMSS_03_G7level1: {
    activity: async () => (await import('./cutting')).cutting,
    pause: { right: 4000, next: 800, end: 0 },
  },
  GMSS_04_G7level1: { activity: async () => (await import('./shapes')).shapes, pause: { next: 0, end: 1000 } },
  GMSS_01_G8level1: {
    activity: async () => (await import('./views')).views,
    tries: 'right',
    pause: { right: 3000, next: 1000, end: 0 },
  },
  GMSS_03_G8level1: { activity: async () => (await import('./parts')).parts, pause: { next: 0, end: 1000 } },
};
