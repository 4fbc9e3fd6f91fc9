// The drawings of the games on capacity. Vessels and their water are drawn by the games.
import { disc, drawing, pictures as drawn, goldfish, pic, stroke } from '../../../drawing/kit';

export const pictures = drawn({
  /** Too small for the fish in it. */
  bowl: drawing(
    112,
    96,
    disc(0, 2, 44, '#E6F6FD') +
      '<path d="M-43 8H43Q36 46 0 46T-43 8Z" fill="#7CCBF2"/>' +
      stroke('M-30-32Q-46-18-44 4Q-40 45 0 45T44 4Q46-18 30-32', '#5B93BF', 5) +
      stroke('M-36-34H36', '#5B93BF', 7),
  ),
  fish: drawing(72, 72, pic('fish', 0, 0, 66, { paint: goldfish, halo: '#B8400F', flip: true })),
});
