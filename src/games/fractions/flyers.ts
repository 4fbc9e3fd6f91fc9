// The rockets and others that start from the launch site. Their jets are separate pictures.
import { drawing, pic, shape } from '../../../drawing/kit';

/** Removes the jet and nozzle from a rocket's picture. */
const OUT = { '#ff8257': 'none', '#fcd53f': 'none', '#533566': 'none' };

export const flyers = {
  rocket: drawing(106, 190, pic('rocket', 0, 6, 170, { turn: -45, paint: OUT })),
  saucer: drawing(160, 120, pic('flying-saucer', 0, 14, 164, { turn: -15, paint: OUT })),
  monster: drawing(150, 150, pic('alien-monster', 0, 0, 158, { paint: { '#635994': '#B57BFF' } })),
  robot: drawing(150, 150, pic('robot', 0, 0, 150)),
  /** The beam that lifts those who have no jet. */
  beam: drawing(120, 120, shape('M-34 -60H34L60 60H-60Z', '#FFF6D8')),
  jet: drawing(
    64,
    180,
    shape('M-20 -90Q-46 10 0 90Q46 10 20 -90Z', '#FF5A1F') + shape('M-12 -90Q-24 0 0 50Q24 0 12 -90Z', '#fff'),
  ),
};
