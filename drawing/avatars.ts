// The pictures of children who are named after one.
import { fish } from './friends/fish';
import { drawing, pic } from './kit';

export const avatars = {
  'avatar-fish': drawing(92, 92, `<g transform="scale(.44)">${fish}</g>`),
  'avatar-butterfly': drawing(92, 92, pic('butterfly', 0, 0, 92)),
  'avatar-flower': drawing(92, 92, pic('blossom', 0, 0, 92, { paint: { '#d3d3d3': '#F78CA6' } })),
  'avatar-parrot': drawing(92, 92, pic('parrot', 0, 0, 92)),
  'avatar-sun': drawing(92, 92, pic('sun', 0, 0, 92)),
  'avatar-tree': drawing(92, 92, pic('mango-tree', 0, 0, 92)),
};
