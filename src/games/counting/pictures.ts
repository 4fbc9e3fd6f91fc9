// The pictures of the counting games.
import { drawing, pic, pictures as all } from '../../../content/kit';

export const pictures = all({
  mango: drawing(56, 56, pic('mango', 0, 0, 56)),
});
