// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

const crocodile = {
  'mode-practice': 'practice',
  'concept-comparison': 'topic',
  tick: 'tick',
  'tank-floor': 'fishbox',
  'missing-crocodile': 'dropbox',
};

export const keys = keysOf({
  Unity4_1: {
    ...crocodile,
    pond: 'BG_01',
    'tile-crocodile-fish': 'crocodile_grt crocodile_lt crocodileIdle crocodileEyerolling',
  },
  Unity4_2: {
    ...crocodile,
    river: 'BG_01',
    no: 'crossMark',
    'tile-crocodile-equal': 'crocodileEqual crocodileIdle crocodileEyerolling',
  },
  Unity4_3_1: {
    ...crocodile,
    jungle: 'BG_01',
    card: 'NumberPopupBox',
    'tile-crocodile-numbers': 'Crocodile_Equal Crocodile_GreateThan Crocodile_LessThan',
  },
  unity4_6_2: {
    'friend-elephant': 'ElephantIdle',
    'friend-elephant-glad': 'ElephantHappy',
    'friend-mouse': 'MouseIdle',
    'friend-mouse-glad': 'MouseHappy',
    'digit-place': 'square squareGlow',
    'number-key': 'numbers',
    tick: 'rightmark',
  },
});
