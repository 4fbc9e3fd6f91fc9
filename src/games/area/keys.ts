// The keys under which programs made elsewhere know these pictures.
import { keysOf } from '../../../drawing/keys';

export const keys = keysOf({ sg24_2_4: { pasture: 'table', 'tile-area': 'd1 d2 d3 d4 d5 d6 d7 square' } });
