// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

const counting = { 'mode-practice': 'practice', 'concept-numbers': 'topic', tick: 'Tick', 'number-key': 'NumberKey' };

const caterpillar = (ground: 'lake' | 'space', coat: 'pink' | 'silver') => ({
  [ground]: 'BG_01',
  'mode-practice': 'practice',
  'concept-sequence': 'topic',
  tick: 'Tick',
  [`${coat}-neutral`]: 'Caterpillar Caterpillar_Neutral start',
  [`${coat}-happy`]: 'Caterpillar_Happy',
  [`${coat}-sad`]: 'Caterpillar_Sad wrong',
  [`${coat}-body`]: 'Caterpillar_Body1',
  [`${coat}-bead`]: 'Caterpillar_Body2',
  [`${coat}-gap`]: 'Caterpillar_body3',
});

export const keys = keysOf({
  'unity1_1 unity1_4': {
    ...counting,
    meadow: 'BG_01',
    card: 'backgrd',
    'ice-cream': 'ice_1 ice_anim',
    flower: 'flowe_aim flowe_aim2',
    ball: 'ball_anim ball_anim2',
  },
  'unity1_2 unity15_': {
    ...counting,
    'mango-tree': 'tree',
    mango: 'mango mangoCeleb',
    basket: 'basket shadow',
    'basket-back': 'Basket_Back',
  },
  unity13_: { ...counting, fish: 'fish fishCeleb', 'fish-pink': 'fish1 fish1Celeb', 'fish-yellow': 'fish2 fish2Celeb' },
  unity16_: { ...counting, sea: 'BG_01', bubble: 'Bubble BubbleAni' },

  Unity2_7_3: caterpillar('space', 'silver'),
  'unity2_1_1a_ unity2_2_1a_ Unity2_3_1a Unity2_4_1a_ Unity2_5_1a': caterpillar('lake', 'pink'),
  'unity2_1_2a_ unity2_2_2a_ Unity2_3_2a Unity2_4_2a_ Unity2_5_2a': caterpillar('lake', 'pink'),
  'unity2_1_3a_ unity2_2_3a_ Unity2_3_3a_ Unity2_4_3a_ Unity2_5_3a Unity2_7_3a': caterpillar('lake', 'pink'),
});
