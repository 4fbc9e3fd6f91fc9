// The levels of the games at the market.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

export const levels = {
  conversion: level(all => all.market, {
    reports: 'once',
    tries: { answer: [1, 0], step: [1, 0] },
    pause: { end: 1000 },
  }),
  NS_DIN_G8level1: level(all => all.proportion, {
    tries: { step: [1, 0] },
    pause: { end: 1000 },
    explainedBy: 'demonstration',
  }),
} satisfies LevelSetups;
