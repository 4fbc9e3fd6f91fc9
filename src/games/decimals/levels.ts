// The states of the games on decimals and their activities.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));
const times = levelsWith(() => import('./activities'), { tries: { fromStar: true } });

export const levels = {
  nsd1_5level1: level(all => all.cards, { pause: { right: 1500 } }),
  nsd5_5level1: level(all => all.decimalBoard, { tries: 'wrong', speaks: 'anew' }),
  nsd2_5level1: level(all => all.hundredths, { tries: 'wrong', pause: { right: 2500 } }),
  nsd4_5level1: level(all => all.readingMoney, { tries: 'wrong' }),
  nsd6_5level1: level(all => all.layingMoney, { speaks: 'anew', tries: { step: [1, 0] }, pause: { right: 2500 } }),

  NSD_1_G6level1: level(all => all.placeValue, { speaks: 'once' }),
  NSD_2A_G6level1: level(all => all.equalFractions),
  NSD_2B_G6level1: level(all => all.cubeBars, { pause: { end: 1500 } }),
  NSD_3A_G6level1: level(all => all.readingChart, { explainedBy: 'demonstration' }),
  NSD_3B_G6level1: level(all => all.layingChart, { tries: { step: [1, 1] } }),
  NSD_4A_G6level1: level(all => all.rounding, { speaks: 'once' }),
  NSD_4B_G6level1: level(all => all.readingPoints, { speaks: 'always' }),
  NSD_4C_G6level1: level(all => all.comparingBoards, { tries: 'right' }),
  NSD_4D_G6level1: level(all => all.comparingLines),
  NSD_4E_G6level1: level(all => all.filling),
  NSD_6A_G6level1: level(all => all.fractions, { explainedBy: 'demonstration' }),
  NSD_6B_G6level1: level(all => all.mixedNumbers),

  NSD_1_G7level1: times(all => all.multiplying),
  NSD_2_G7level1: times(all => all.giving),
  NSD_3_G7level1: times(all => all.partOfDecimal),
  NSD_4_G7level1: level(all => all.sharing),
  NSD_5_G7level1: level(all => all.wholeByDecimal),
  NSD_6_G7level1: level(all => all.decimalByDecimal, { tries: { answer: [0, 0], step: [1, 1] } }),
} satisfies LevelSetups;
