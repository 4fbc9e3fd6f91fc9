// The drawings of the games on shapes and everyday things.
import { box, C, drawing, pictures as drawn } from '../../../content/kit';
import { fade, ground, hills, rect } from '../../../content/shared/grounds';
import { drums, ramp, riders, signs } from './riderPictures';
import { forms, things } from './thingPictures';

/** A toy shop: three boards for things, and room at the right. */
const board = (y: number) => rect(0, y, 766, 14, C.wood, 'rx="5"') + rect(0, y + 9, 766, 6, C.woodDark, 'rx="3"');
const shelves = fade('#FFF6E4', '#FDEBCB') + rect(0, 50, 766, 490, '#FBE3BB') + [204, 362, 520].map(board).join('');

/** It stands on a table, where the duster lies. */
const blackboard =
  fade('#FFF8EC', '#FDF0DA') +
  rect(6, 56, 754, 384, C.woodDark, 'rx="14"') +
  rect(18, 66, 730, 364, '#2F7D5B', 'rx="6"') +
  rect(0, 434, 960, 22, C.wood) +
  rect(0, 451, 960, 5, C.woodDark) +
  rect(0, 456, 960, 84, C.shelf);

/** A floor with a light mat to lay things on. */
const mat = fade('#E7F4E4', '#D3EACF') + rect(12, 62, 548, 468, '#FFFAEE', 'rx="28"');

export const pictures = drawn({
  ...forms,
  ...things,
  ...riders,
  ...drums,
  ...signs,
  ramp,
  shelves: ground(shelves),
  blackboard: ground(blackboard),
  mat: ground(mat),
  /** A night without a moon: the stars are the game's. */
  starlight: ground(fade('#1F2F66', '#5A6FB5') + hills(450, '#2F6B4E', '#245741')),
  sponge: drawing(150, 70, box(0, 17, 150, 36, 10, '#5B7694') + box(0, -12, 150, 42, 12, C.sun, C.sunDark)),
});
