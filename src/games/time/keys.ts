// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  Level72_: {
    'kitchen-wall': 'bg1',
    kitchen: 'bg2',
    'tile-clock-set': 'clock hr mn hourHand minHand circleToCover',
    card: 'inputBox',
    'number-key': 'showNumbers',
    tick: 'tickMark',
  },
  // These packs have keys without a prefix.
  '': { shelf: 'numbg', tick: 'rightBtn', erase: 'wrongBtn' },
});
