// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({
  Level13_: { garden: 'background', 'tile-grid-array': 'grid Hintgrid gridpieces blankpieces' },
  Level15_1_: {
    lake: 'bg1',
    tank: 'fishBigBox fishSmallBox',
    fish: 'fish1 fish1Celeb',
    card: 'inputBox',
    shelf: 'numbg base',
    'number-key': 'NumberKey NumberSmall',
    erase: 'erase',
    tick: 'rightmark',
  },
  // These packs have keys without a prefix.
  '': { 'concept-division': 'topic topicOutline' },
});
