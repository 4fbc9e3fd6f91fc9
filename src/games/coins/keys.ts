// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  unity3_1_2: {
    'coin-workshop': 'backg',
    'coin-1': 'coin coinanim',
    'tile-coin-boxes': 'box boxanim',
    card: 'scorebox tbox b2 ansbox',
    'number-key': 'numberpad',
    erase: 'eraser',
    tick: 'rightmark',
  },
});
