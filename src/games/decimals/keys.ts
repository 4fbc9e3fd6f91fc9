// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  NSD4_5_: {
    shops: 'BG Table',
    'money-1': 'OneReNote',
    'money-10': 'TenRsNote',
    'coin-1': 'OneReCoin',
    'coin-10': 'TenRsCoin',
    'tile-rupee-point': 'Dot',
    card: 'AnsBox Txtbox',
    shelf: 'Bottombar',
    'number-key': 'numberpad',
    erase: 'Eraser',
    tick: 'TickMark',
  },
  nsd5_5: {
    bakery: 'background',
    'board-empty': 'grid whiteBox',
    'board-strip': 'tensBar',
    'board-square': 'singleBar singleBar1',
    'tile-decimal-board': 'divisionline',
    card: 'scorebox fractionscorebox fractionscorebox2',
    shelf: '_numBG',
    'number-key': 'numberpad',
    erase: '_erase',
    tick: 'tick _rightmark',
  },
  nsd6_5_: {
    'money-1': 'note_1 note_1frame 1_note',
    'money-10': 'note_10 note_10frame 10_note',
    'coin-1': 'coin_1 coin_1frame 1_coin',
    'coin-10': 'coin_10 coin_10frame 10_coin',
    'tile-notes-chart': 'currency chart dot div',
    card: 'box1 box2',
  },
});
