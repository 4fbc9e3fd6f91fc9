// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  Level13A_: {
    'kitchen-wall': 'background',
    'tile-missing-slice':
      'flagmain11 flagmain41 flagmain51 flagmain71 Ans1 Ans2 Ans3 Ans41 Ans42 Ans43 Ans51 Ans52 Ans53 Ans71 Ans72 Ans73',
  },
  nsf1_5_: {
    'orchard-rows': 'bg1',
    apple: 'apple',
    'apple-basket': 'basket shadow',
    'tile-apple-set': 'line cloud',
    card: 'box',
    'number-key': 'calNum',
    erase: 'EraseButton',
    tick: 'RightButton',
  },
  // The keys of the number line for grade 6 have no prefix.
  '': {
    'treasure-sea': 'bg',
    'tile-fraction-line': 'BlueLine WhiteLine',
    card: 'QuesBox TextBox2',
    again: 'replay',
    play: 'btn',
    tick: 'Rightbtn',
  },
});
