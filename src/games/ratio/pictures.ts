// The drawings of the games on ratios: fruit, photos of animals, and the two children who share a cake.
import { portrait } from '../../../drawing/friends';
import {
  box,
  C,
  type Drawing,
  disc,
  drawing,
  pictures as drawn,
  goldfish,
  pic,
  shape,
  stroke,
} from '../../../drawing/kit';
import { fade, ground, hills, rect } from '../../../drawing/shared/grounds';
import { land, lying, worktop } from '../../../drawing/shared/worktops';
import { SCREEN } from '../../widgets/stage/screen';
import { PHOTOS, type Photo } from './photos';

const photos = Object.fromEntries(
  PHOTOS.map(name => [
    `photo-${name}`,
    drawing(240, 240, `<g transform="translate(0 9) scale(1.95)">${portrait(name, 'laughs')}</g>`),
  ]),
) as Record<`photo-${Photo}`, Drawing>;

/** Draws the head of a child. */
const child = (name: 'girl' | 'boy') =>
  drawing(160, 160, `<g transform="translate(0 0) scale(1.36)">${portrait(name, 'laughs', 'down')}</g>`);

export const pictures = drawn({
  /** A meadow with sights far away, where one takes photos. */
  'photo-table': land('photo-table', 'grass', {
    far: [
      ['mount-fuji', 60, 140, 150],
      ['tokyo-tower', 352, 120, 120],
      ['castle', 620, 134, 104],
      ['moai', 900, 140, 96],
    ],
    near: '',
  }),
  /** A picture that grows without changing its shape. */
  'grow-alike': drawing(
    120,
    68,
    stroke('M-54 30V-30H54V30Z', C.bar, 4, 'stroke-dasharray="9 8"') +
      box(-32, 18, 44, 25, 4, C.sun, C.sunDark, 4) +
      stroke('M-2 0L38 -21M20 -23L38 -21L33 -5', C.bar, 5),
  ),
  camera: drawing(100, 100, pic('camera', 0, 0, 82)),
  'camera-flash': drawing(100, 100, pic('camera-with-flash', 0, 0, 82)),
  /** A picnic table outdoors. */
  'fruit-stall': ground(
    fade(C.skyTop, C.skyLow) +
      hills(350) +
      stroke('M200 456L150 550M760 456L810 550', C.woodDark, 22) +
      rect(0, SCREEN.table, 960, 18, C.wood) +
      rect(0, 452, 960, 5, C.woodDark),
  ),
  juice: drawing(
    150,
    210,
    stroke('M14 -10L42 -92', '#F2609A', 10) +
      shape('M-52 -60H52L40 92Q38 100 28 100H-28Q-38 100 -40 92Z', '#E3F4FD') +
      shape('M-47 -32H47L37 92H-37Z', '#FF7A5C') +
      stroke('M-52 -60H52L40 92Q38 100 28 100H-28Q-38 100 -40 92Z', '#8CCBEA', 6),
  ),
  blender: drawing(
    200,
    280,
    stroke('M70 -92Q96 -84 88 -30Q84 10 58 18', '#8CCBEA', 13) +
      shape('M-80 -128H80L56 60H-56Z', '#E3F4FD') +
      stroke('M-80 -128H80L56 60H-56Z', '#8CCBEA', 7) +
      shape('M-58 62H58L76 134H-76Z', '#3D4F73') +
      disc(0, 98, 19, C.sun, C.sunDark, 4),
  ),
  /** The juice that rises in the blender. */
  blended: drawing(
    150,
    172,
    shape('M-72 -86H72L50 86H-50Z', '#FF7A5C') + stroke('M-66 -62Q-30 -76 0 -62T66 -62', '#FFB39F', 7),
  ),
  'party-table': worktop('party-table', 'cloth', lying(['balloon', 70, 94, 76, -12])),
  fish: drawing(150, 150, pic('fish', 0, 0, 144, { paint: goldfish })),
  popper: drawing(110, 110, pic('party-popper', 0, 0, 96, { paint: { '#f9c23c': C.minus } })),
  ribbons: drawing(110, 110, pic('confetti-ball', 0, 0, 96, { paint: { '#f9c23c': C.minus } })),

  strawberry: drawing(100, 100, pic('strawberry', 0, 0, 94)),
  tangerine: drawing(100, 100, pic('tangerine', 0, 0, 94)),
  ...photos,
  girl: child('girl'),
  boy: child('boy'),
});
