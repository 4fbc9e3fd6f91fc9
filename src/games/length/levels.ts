// The levels of the games on length.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  grade2_1Alevel1: level(all => all.position, { tries: 'wrong', speaksOn: 'wrong' }),
  grade2_1Blevel1: level(all => all.larger('playground'), { speaksOn: 'always', pause: { right: 2500 } }),
  grade2_2level1: level(all => all.inOrder('workshop'), { pause: { right: 2400 } }),
  grade2_3level1: level(all => all.units('shops'), { tries: 'wrong' }),
  grade2_4Alevel1: level(all => all.tape('short', 'kitchen'), { tries: 'wrong' }),
  grade2_4Blevel1: level(all => all.toMetres, { tries: 'wrong' }),

  length_MLG_1_1level1: level(all => all.comparing, { rounds: 4, pause: { wrong: 1000, next: 2000, end: 2000 } }),
  length_MLG_1_1level2: level(all => all.inOrder('museum'), {
    rounds: 5,
    pause: { right: 2400, wrong: 1500, next: 0 },
    replayAfter: 3500,
  }),
  // There are no wands: the units are all the help.
  length_MLG_2_1level1: level(all => all.units('farm'), {
    rounds: 9,
    wands: 'none',
    pause: { next: 2000 },
    replayAfter: 3500,
  }),
  length_MLG_3_2level1: level(all => all.tape('school', 'workshop'), {
    rounds: 4,
    pause: { wrong: 1500, next: 0 },
  }),
  length_MLG_3_2level2: level(all => all.toMetresInWorkshop, {
    speaks: 'anew',
    rounds: 5,
    pause: { wrong: 1500, next: 0 },
    replayAfter: 3500,
  }),
} satisfies LevelSetups;
