// The drawings of the games on ratios: fruit in lines, photos, and the two who share a cake.
import { box, C, type Drawing, disc, drawing, pictures as drawn, pic, smile, stroke } from '../../../drawing/kit';
import { rect } from '../../../drawing/shared/grounds';
import { lying, outdoors, worktop } from '../../../drawing/shared/worktops';
import { PHOTOS, type Photo } from './photos';

/** A square photo. The round sun shows when it is stretched. */
const photo = (name: string, sky: string, land: string) =>
  drawing(
    300,
    300,
    rect(-150, -150, 300, 210, sky) +
      rect(-150, 60, 300, 90, land) +
      disc(106, -106, 26, '#FFC83D') +
      pic(name, -8, 14, 232),
  );
const PLACES: Record<Photo, Parameters<typeof photo>> = {
  elephant: ['elephant', '#FFF1CC', '#E3C58A'],
  giraffe: ['giraffe', '#FFF1CC', '#B9D98A'],
  whale: ['spouting-whale', '#D8F3FF', '#4FB7E8'],
  bus: ['bus', '#E2ECF7', '#AEB9C6'],
  butterfly: ['butterfly', '#E9F8DF', '#9BD48A'],
  snail: ['snail', '#E4F3FB', '#9BD48A'],
  rocket: ['rocket', '#5874B4', '#3C5590'],
  bear: ['teddy-bear', '#FBE3EC', '#D9A9BE'],
};
const photos = Object.fromEntries(PHOTOS.map(name => [name, photo(...PLACES[name])])) as Record<Photo, Drawing>;

const glad = `<g transform="translate(0 12) scale(.8)">${smile}</g>`;

export const pictures = drawn({
  'photo-table': worktop('photo-table', 'boards', lying(['film-frames', 700, 500, 66, 12])),
  camera: drawing(100, 100, pic('camera', 0, 0, 82)),
  'camera-flash': drawing(100, 100, pic('camera-with-flash', 0, 0, 82)),
  /** The cat wakes up just then. */
  snapshot: drawing(100, 84, box(0, 0, 96, 80, 5, '#fff', C.lockedDark, 3) + pic('cat-face', 0, 0, 62)),
  'fruit-stall': outdoors('fruit-stall'),
  glass: drawing(
    76,
    108,
    '<path d="M-26 -30H26L20 46Q19 50 14 50H-14Q-19 50 -20 46Z" fill="#E3F4FD" stroke="#8CCBEA" stroke-width="4" stroke-linejoin="round"/>',
  ),
  juice: drawing(
    76,
    108,
    '<path d="M-23 -14H23L18 46H-18Z" fill="#FF7A5C"/>' +
      stroke('M8 -8L20 -46', '#F2609A', 5) +
      pic('tangerine', -20, -26, 30) +
      pic('strawberry', 18, -16, 22),
  ),
  'party-table': worktop('party-table', 'cloth', lying(['balloon', 70, 94, 76, -12])),
  popper: drawing(110, 110, pic('party-popper', 0, 0, 96)),
  ribbons: drawing(110, 110, pic('confetti-ball', 0, 0, 96)),

  strawberry: drawing(100, 100, pic('strawberry', 0, 0, 94)),
  'strawberry-glad': drawing(100, 100, pic('strawberry', 0, 0, 94) + glad),
  tangerine: drawing(100, 100, pic('tangerine', 0, 0, 94)),
  'tangerine-glad': drawing(100, 100, pic('tangerine', 0, 0, 94) + glad),
  ...photos,
  girl: drawing(96, 96, pic('girl-medium', 0, 0, 96)),
  boy: drawing(96, 96, pic('boy-medium', 0, 0, 96)),
});
