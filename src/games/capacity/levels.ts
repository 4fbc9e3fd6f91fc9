// The levels of the games on capacity.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

const WRONG = { tries: 'wrong' } as const;
/** Only the first question says its task, since all are alike. */
const ALIKE = { ...WRONG, speaks: 'first' } as const;
/** The levels of challenges have three questions. */
const THREE = { rounds: 3, speaks: 'first', pause: { wrong: 1500 } } as const;

export const levels = {
  grade4_1Alevel1: level(all => all.shares, WRONG),
  grade4_1Blevel1: level(all => all.inOrder('seen', 'greenhouse'), WRONG),
  grade4_1Clevel1: level(all => all.inOrder('written', 'kitchen'), WRONG),
  grade4_2Alevel1: level(all => all.filling(all.ONE_CUP, 'orchard-rows'), ALIKE),
  grade4_2Blevel1: level(all => all.most('bakery-wall'), { tries: 'right', pause: { end: 0 } }),
  grade4_2Clevel1: level(all => all.filling(all.TWO_CUPS, 'bakery-wall'), ALIKE),
  grade4_3Alevel1: level(all => all.measuring(all.BEAKERS, 'jars', 'laboratory-wall'), ALIKE),
  grade4_3Blevel1: level(all => all.measuring(all.KITCHEN, 'millilitres', 'kitchen-wall'), ALIKE),
  grade4_3Clevel1: level(all => all.jarSum('laboratory-wall'), { ...WRONG, speaks: 'once', pause: { wrong: 1000 } }),

  volume_MVG_1_4level1: level(all => all.inOrder('seen', 'shed'), { rounds: 4, pause: { wrong: 1500, next: 0 } }),
  volume_MVG_1_4level2: level(all => all.inOrder('written', 'shed'), {
    rounds: 5,
    pause: { wrong: 1500, next: 0 },
    replayAfter: 3500,
  }),
  volume_MVG_2_4level1: level(all => all.filling(all.ONE_CUP, 'farm'), THREE),
  volume_MVG_2_4level2: level(all => all.most('farm'), { rounds: 3, pause: { next: 800, end: 1000 } }),
  volume_MVG_2_4level3: level(all => all.filling(all.ALWAYS_TWO, 'farm'), { ...THREE, replayAfter: 3500 }),
  volume_MVG_3_4level1: level(all => all.measuring(all.BEAKERS, 'jars', 'bakery-wall', 'at once'), THREE),
  volume_MVG_3_4level2: level(all => all.measuring(all.KITCHEN, 'millilitres', 'bakery-wall', 'at once'), THREE),
  volume_MVG_3_4level3: level(all => all.toTheMark('bakery-wall'), {
    rounds: 3,
    speaks: 'once',
    pause: { wrong: 2000, next: 0 },
    replayAfter: 3500,
  }),
} satisfies LevelSetups;
