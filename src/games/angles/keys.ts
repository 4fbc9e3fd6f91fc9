// The keys by which programs made elsewhere know the pictures of these games.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  SG21_1_5: {
    protractor: 'protractor',
    'tile-protractor': 'angle angle1 angle2 line degree',
    card: 'ansbox',
    shelf: 'bottombar',
    'number-key': 'numbers numberpad',
    erase: 'erase',
    tick: 'rightmark',
  },
  SG21_2_5: {
    protractor: 'protractor',
    'tile-angle-make': 'angle1 angle2 line graphic degree',
    'number-key': 'numbers',
    tick: 'rightmark',
  },
  sg21_3_5_: {
    protractor: 'protracter',
    'tile-angle-draw': 'angle line graphic degree',
    'number-key': 'numbers',
    tick: 'tick',
  },
});
