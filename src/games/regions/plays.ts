// What the states on areas within areas, surfaces and volumes play.
import type { Plays } from '../../catalogue/plays';

export const plays: Plays = {
  GMM_01_G8level1: { activity: async () => (await import('./areas')).inShapes, pause: { next: 0, end: 500 } },
  GMM_04_G8level1: { activity: async () => (await import('./areas')).inCircle, pause: { next: 0, end: 500 } },
  GMM_02_G8level1: { activity: async () => (await import('./surface')).surface, pause: { next: 0, end: 500 } },
  GMM_03_G8level1: {
    activity: async () => (await import('./volume')).cuboid,
    tries: 'right',
    pause: { right: 3000, next: 800, end: 0 },
  },
  GMM_05_G8level1: { activity: async () => (await import('./cylinder')).cylinder, pause: { next: 500, end: 500 } },
  GMPYTH_G7level1: {
    activity: async () => (await import('./pythagoras')).pythagoras,
    pause: { right: 1200, next: 500, end: 1000 },
  },
};
