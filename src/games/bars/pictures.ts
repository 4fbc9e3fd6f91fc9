// The drawings of the games on fractions as bars and pieces, grade 6. Bars and pieces are drawn by the games.
import { pictures as all, C, disc, drawing, pic } from '../../../content/kit';

const thumb = (way: 'up' | 'down') =>
  drawing(92, 92, disc(0, 0, 43, C.paper, C.bar) + pic(`thumbs-${way}-medium`, 0, 0, 56));

export const pictures = all({ 'thumb-up': thumb('up'), 'thumb-down': thumb('down') });
