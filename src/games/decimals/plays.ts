// What the states on decimals, grades 5 to 7, play.
import type { Plays } from '../../catalogue/rows';
import { playing } from '../playing';

const play = playing(() => import('./activities'));
const times = playing(() => import('./activities'), { tries: { fromStar: true } });

export const plays = {
  nsd1_5level1: play(all => all.cards, { pause: { right: 1500 } }),
  nsd5_5level1: play(all => all.decimalBoard, { tries: 'wrong', speaks: 'anew' }),
  nsd2_5level1: play(all => all.hundredths, { tries: 'wrong', pause: { right: 2500 } }),
  nsd4_5level1: play(all => all.readingMoney, { tries: 'wrong' }),
  nsd6_5level1: play(all => all.layingMoney, { speaks: 'anew', tries: { step: [1, 0] }, pause: { right: 2500 } }),

  NSD_1_G6level1: play(all => all.placeValue, { speaks: 'once' }),
  NSD_2A_G6level1: play(all => all.equalFractions),
  NSD_2B_G6level1: play(all => all.cubeBars, { pause: { end: 1500 } }),
  NSD_3A_G6level1: play(all => all.readingChart, { explainedBy: 'demonstration' }),
  NSD_3B_G6level1: play(all => all.layingChart, { tries: { step: [1, 1] } }),
  NSD_4A_G6level1: play(all => all.rounding, { speaks: 'once' }),
  NSD_4B_G6level1: play(all => all.readingPoints, { speaks: 'always' }),
  NSD_4C_G6level1: play(all => all.comparingBoards, { tries: 'right' }),
  NSD_4D_G6level1: play(all => all.comparingLines),
  NSD_4E_G6level1: play(all => all.filling),
  NSD_6A_G6level1: play(all => all.fractions, { explainedBy: 'demonstration' }),
  NSD_6B_G6level1: play(all => all.mixedNumbers),

  NSD_1_G7level1: times(all => all.multiplying),
  NSD_2_G7level1: times(all => all.giving),
  NSD_3_G7level1: times(all => all.partOfDecimal),
  NSD_4_G7level1: play(all => all.sharing),
  NSD_5_G7level1: play(all => all.wholeByDecimal),
  NSD_6_G7level1: play(all => all.decimalByDecimal, { tries: { answer: [0, 0], step: [1, 1] } }),
} satisfies Plays;
