// The drawings of the games on ratios: fruit in lines, photos, and the two who share a cake.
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
import { rect } from '../../../drawing/shared/grounds';
import { lying, outdoors, worktop } from '../../../drawing/shared/worktops';
import { PHOTOS, type Photo } from './photos';

/** Who is on a photo. Faces are funny when they are squeezed. */
const FACES: Record<Photo, string> = {
  cat: 'grinning-cat',
  monkey: 'monkey-face',
  clown: 'clown-face',
  frog: 'frog',
  tiger: 'tiger-face',
  cowboy: 'cowboy-hat-face',
  nerd: 'nerd-face',
  reveller: 'partying-face',
};
const photos = Object.fromEntries(PHOTOS.map(name => [name, drawing(240, 240, pic(FACES[name], 0, 0, 236))])) as Record<
  Photo,
  Drawing
>;

/** By the head, as small pictures. */
const child = (name: 'girl' | 'boy') =>
  drawing(160, 160, `<g transform="translate(0 0) scale(1.36)">${portrait(name, 'laughs', 'down')}</g>`);

/** What it drank is seen in it. */
const ghost = (drunk = '') =>
  drawing(
    140,
    170,
    shape('M-62 82V-14Q-62 -80 0 -80Q62 -80 62 -14V82L40 64 20 82 0 64 -20 82 -40 64Z', '#fff') +
      drunk +
      [-22, 22].map(x => disc(x, -38, 13, C.ink) + disc(x + 4, -42, 5, '#fff')).join('') +
      (drunk ? shape('M-22 -18H22Q18 4 0 4T-22 -18Z', '#A8303A') : disc(0, -10, 8, C.ink)),
  );

export const pictures = drawn({
  'photo-table': worktop('photo-table', 'boards', lying(['film-frames', 700, 500, 66, 12])),
  camera: drawing(100, 100, pic('camera', 0, 0, 82)),
  'camera-flash': drawing(100, 100, pic('camera-with-flash', 0, 0, 82)),
  /** The cat wakes up just then. */
  snapshot: drawing(100, 84, box(0, 0, 96, 80, 5, '#fff', C.lockedDark, 3) + pic('cat-face', 0, 0, 62)),
  /** On a picnic table. */
  'fruit-stall': outdoors('fruit-stall', [
    stroke('M200 456L150 550M760 456L810 550', C.woodDark, 22),
    rect(0, 434, 960, 18, C.wood),
    rect(0, 452, 960, 5, C.woodDark),
  ]),
  'ghost-thirsty': ghost(),
  'ghost-glad': ghost(
    shape('M-56 6Q-28 -8 0 6T56 6V72L36 56 18 72 0 56 -18 72 -36 56 -56 72Z', '#FF7A5C') +
      pic('strawberry', -24, 34, 34) +
      pic('tangerine', 22, 30, 34),
  ),
  juice: drawing(
    150,
    210,
    stroke('M14 -10L42 -92', '#F2609A', 10) +
      shape('M-52 -60H52L40 92Q38 100 28 100H-28Q-38 100 -40 92Z', '#E3F4FD') +
      shape('M-47 -32H47L37 92H-37Z', '#FF7A5C') +
      pic('tangerine', -40, -52, 58) +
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
  /** It rises in the blender. */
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
