// The drawings of the games on shapes and everyday things.
import { C, pictures as drawn } from '../../../content/kit';
import { fade, ground, rect } from '../../../content/shared/grounds';
import { drums, ramp, riders, signs } from './riderPictures';
import { forms, things } from './thingPictures';

/** A toy shop: three boards for things, and room at the right. */
const board = (y: number) => rect(0, y, 766, 14, C.wood, 'rx="5"') + rect(0, y + 9, 766, 6, C.woodDark, 'rx="3"');
const shelves = fade('#FFF6E4', '#FDEBCB') + rect(0, 50, 766, 490, '#FBE3BB') + [204, 362, 520].map(board).join('');

export const pictures = drawn({
  ...forms,
  ...things,
  ...riders,
  ...drums,
  ...signs,
  ramp,
  shelves: ground(shelves),
});
