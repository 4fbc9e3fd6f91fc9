// Pictures that every family of games uses.
import { drawing, pic, pictures } from '../kit';

export const shared = pictures({
  hand: drawing(90, 90, pic('backhand-index-pointing-up-medium', 0, 0, 84, { halo: true })),
});
