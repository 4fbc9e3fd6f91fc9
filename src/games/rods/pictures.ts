// The drawings of the games with rods. The rods and their grooves are drawn in code.
import { C, disc, drawing, pictures as drawn, stroke } from '../../../drawing/kit';
import { benches } from './benches';
import { longs } from './longs';

export const pictures = drawn({
  ...benches,
  ...longs,

  'turn-over': drawing(
    92,
    92,
    disc(0, 0, 44, C.sun, C.sunDark) + stroke('M-12 20V-18M-24-7L-12-20L0-7M12-20V18M24 7L12 20L0 7', C.sunInk, 7),
  ),
});
