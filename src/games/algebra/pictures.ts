// The pictures of the games on algebra tiles: the eraser and the buttons. The tiles are drawn by the games.
import { algebraTile, write } from '../../../content/figures';
import { pictures as all, C, disc, drawing, pic, sign, stroke } from '../../../content/kit';

const button = (drawn: string) => drawing(92, 92, disc(0, 0, 46, C.sun, C.sunDark) + drawn);

/** A pink and a green tile, this far from each other. */
const pair = (y: number, apart: number) =>
  algebraTile('+', -apart / 2, y, 26, 26) + algebraTile('-', apart / 2, y, 26, 26, false);

export const pictures = all({
  eraser: drawing(60, 60, pic('eraser', 0, 0, 56)),
  'turn-tiles': button(`<g transform="translate(0 -16)">${sign.again(18, C.sunInk)}</g>${pair(16, 30)}`),
  'zero-pairs': button(pair(-12, 30) + write('= 0', 0, 18, 18, C.sunInk)),
  'merge-pairs': button(pair(0, 16) + stroke('M-35 -7l7 7l-7 7M35 -7l-7 7l7 7', C.sunInk, 5)),
});
