// The picture of each game in the menus, drawn in a box of 100 x 100 from what the game itself shows, in front of its place.
// Games that are alike in several grades share one.
import { type Drawing, drawing } from '../../../drawing/kit';
import { algebra } from './algebra';
import { geometry } from './geometry';
import { measures } from './measures';
import { numberSystems } from './numberSystems';
import { numbers } from './numbers';
import { shapes } from './shapes';

const svg = { ...numbers, ...measures, ...shapes, ...numberSystems, ...algebra, ...geometry };

/** The tiles as pictures of the menus' pack: "tile-mango" is the picture of "mango". */
export const tiles = Object.fromEntries(
  Object.entries(svg).map(([name, body]) => [
    `tile-${name}`,
    drawing(132, 132, `<g transform="scale(1.2)">${body}</g>`),
  ]),
) as { [name in keyof typeof svg as `tile-${name}`]: Drawing };
