// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  '15_1_3_': {
    'snake-board': 'GreenBoard Ladder1 Ladder2 Snake1 Snake2 Snake3 Snake4 Snake5',
    step: 'Arrow1 Arrow2 Arrow3 Arrow4',
    'friend-girl': 'Kiddanim5',
    'friend-girl-glad': 'Kiddanim6',
    card: 'box',
    tick: 'rightmark',
  },
});
