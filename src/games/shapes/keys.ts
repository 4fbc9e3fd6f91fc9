// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  sg2_2_1_: {
    'standing-drum': 'Drum',
    'standing-tyre': 'Tyre',
    'standing-bottle': 'Bottle',
    'standing-bucket': 'Bucket',
    'standing-cylinder': 'Cylinder',
    'standing-coin': 'Coin',
    'end-drum': 'DrumAnim1',
    'end-tyre': 'TyreAnim2',
    'end-bottle': 'BottleAnim3',
    'end-bucket': 'BucketAnim4',
    'end-cylinder': 'CylinderAnim5',
    'end-coin': 'CoinAnim6',
    'like-box': 'boxIcon',
    'like-ball': 'roundIcon',
    tick: 'TickMark',
  },
  'sg16.1.4_': { bakery: 'table', 'form-circle': 'circle circle1 circle2', tick: 'rightBtn' },
  sg16_2_4_: {
    workshop: 'table table1',
    'cart-wheel': 'wheel wheel1 circle circle1',
    card: 'box',
    shelf: 'footer',
    'number-key': 'calNum',
    erase: 'eraser',
    tick: 'rightBtn',
  },
});
