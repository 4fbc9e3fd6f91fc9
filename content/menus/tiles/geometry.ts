// The tiles of grades 7 and 8 on geometry.
import { coats, cone, cube, cylinder, polygon, write } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { box, C, disc, pic, stroke } from '../../../drawing/kit';
import { pictures as angles } from '../../../src/games/angles/pictures';
import { pictures as maps } from '../../../src/games/maps/pictures';
import { pictures as regions } from '../../../src/games/regions/pictures';
import { pictures as forms } from '../../../src/games/shapes/pictures';
import { pictures as solids } from '../../../src/games/solids/pictures';
import { own } from './parts';
import { at } from './places';

/** A road between fields. */
const road = (d: string) => stroke(d, '#FFF6DF', 8);

/** Four fields round a crossing, seen from above. */
const fields = (...colours: string[]) =>
  [
    'M0 0L-48 -23V-33.5Q-48 -48 -33.5 -48H28Z',
    'M0 0L28 -48H33.5Q48 -48 48 -33.5V23Z',
    'M0 0L48 23V33.5Q48 48 33.5 48H-28Z',
    'M0 0L-28 48H-33.5Q-48 48 -48 33.5V-23Z',
  ]
    .map((d, i) => `<path d="${d}" fill="${colours[i]}"/>`)
    .join('');

/** A slice of watermelon with three corners. */
const melon = (points: string) => {
  // Turns '-44,34 -18,-42 46,34' into [[-44, 34], [-18, -42], [46, 34]], keeping the order of the
  // corners, which the shares below rely on. Corners must be parted by exactly one space: a
  // doubled space yields an extra entry [0] without a y, and the sums in seed become NaN.
  const corners = points.split(' ').map(corner => corner.split(',').map(Number));
  // Finds a point as a weighted mean of the corners, first for x (axis 0), then for y (axis 1).
  // Shares must add up to 1 and follow the corners' order; while they are positive the point stays
  // inside the triangle. With the corners above, seed(0.5, 0.25, 0.25) gives x = -22 - 4.5 + 11.5
  // = -15 and y = 17 - 10.5 + 8.5 = 15. A corner without a share would make the result NaN. The
  // cast restores the pair type that map widens to number[].
  const seed = (...shares: number[]) =>
    [0, 1].map(axis => corners.reduce((sum, corner, i) => sum + corner[axis] * shares[i], 0)) as [number, number];
  // The flesh is painted before the seeds, or it would hide them. Each seed leans to a different
  // corner, halfway between it and the middle of the opposite side, so the three spread out in a
  // triangle of any shape. Their radius stays 3 whatever the size of the slice, so a much smaller
  // slice would look crowded.
  return (
    polygon(points, { fill: C.red, rim: C.goDark }, 5) +
    [seed(0.5, 0.25, 0.25), seed(0.25, 0.5, 0.25), seed(0.25, 0.25, 0.5)]
      .map(([x, y]) => disc(x, y, 3, C.black))
      .join('')
  );
};

/**
 * Draws a three-sided prism standing on end, with two side faces meeting at the front edge x and a
 * triangular top. The point (x, y) is not the middle: the shape reaches 20 to either side, 16 up
 * and 34 down, so prism(-26, -16, …) covers x from -46 to -6 and y from -32 to 18. Both sides are
 * 38 high and share corners with the top, so an offset changed in one polygon must change in its
 * neighbours. The top comes last, and its rim lies over the upper edges of the sides.
 */
const prism = (x: number, y: number, fill: string, rim: string, top: string) =>
  polygon(`${x - 20},${y - 16} ${x},${y - 4} ${x},${y + 34} ${x - 20},${y + 22}`, { fill, rim }, 2.5) +
  polygon(`${x},${y - 4} ${x + 20},${y - 16} ${x + 20},${y + 22} ${x},${y + 34}`, { fill, rim }, 2.5) +
  polygon(`${x - 20},${y - 16} ${x + 20},${y - 16} ${x},${y - 4}`, { fill: top, rim }, 2.5);

/** Draws the net of a prism. */
const net = (side: number, coat: typeof coats.sun) =>
  [-1, 0, 1].map(i => box(i * side, 0, side + 2, side + 2, 1, coat.fill, coat.rim, 2.5)).join('') +
  polygon(`${-side / 2},${-side / 2} ${side / 2},${-side / 2} 0,${-side * 1.3}`, coat, 2.5) +
  polygon(`${-side / 2},${side / 2} ${side / 2},${side / 2} 0,${side * 1.3}`, coat, 2.5);

/**
 * Three colours for one cube, in the order cube expects them. The tuple type is needed because a
 * plain array constant would be inferred as string[] and lose its length. The three cubes of
 * cube-views share it, so a change recolours them together.
 */
const tan: [string, string, string] = ['#F5DDB4', '#E3BE88', '#C99A5E'];

/**
 * Later pieces cover earlier ones here too, so backgrounds lead and stacks run from back to front.
 * Angle-crossing has no place from `at`: its fields fill the tile instead, scaled so that 48 ×
 * 1.146 is about 55, half of the 132 / 1.2 = 110 units in index.ts. Some coordinates are worked
 * out by hand and must move together. In pythagoras both short sides are 30, and the slanted
 * square has sides of (30, 30), so 900 + 900 = 1800 holds in the drawing. In nets, squares of 19
 * sit 17 apart, so neighbouring borders overlap into one line.
 */
export const geometry = {
  // Lines and angles, grade 7
  'protractor-turned':
    at.felt +
    `<g transform="rotate(-24)">${own(angles.protractor, 0, -8, 84)}</g>` +
    own(angles['white-ball'], -32, 32, 20) +
    own(angles['eight-ball'], 32, 30, 24),
  'angle-pairs':
    at.terracotta +
    `<path d="M-38 36V-38A74 74 0 0 1 36 36Z" fill="#fff" stroke="#E9C79B" stroke-width="3"/><path d="M-38 36V-38A74 74 0 0 1 14.3 -16.3Z" fill="${C.sun}" stroke="#D9984F" stroke-width="4" stroke-linejoin="round"/>` +
    disc(-24, -14, 6, '#D9432F') +
    disc(-7, -20, 6, '#D9432F') +
    disc(-28, 8, 5, '#D9432F'),
  'angle-crossing':
    `<g transform="scale(1.146)">${fields('#8A5A44', '#4FAE4A', '#6E56A8', '#C79A2E')}</g>` +
    road('M-50 -24L50 24M-30 50L30 -50') +
    own(forms.saucer, 2, -2, 46),
  parallels:
    at.lawn +
    road('M-50 -20H50M-50 20H50M-34 50L34 -50') +
    [
      [-34, -38],
      [-36, 0],
      [32, 0],
      [34, 38],
    ]
      .map(([x, y]) => box(x, y, 20, 15, 3, '#F28B82', '#C23A3E', 2.5))
      .join(''),
  'triangle-angles': at.mat + melon('-44,34 -18,-42 46,34'),
  congruence:
    at.mat +
    melon('-49,28 -33,-32 -5,28') +
    `<path d="M4 28L20 -32L48 28Z" fill="none" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>`,
  'triangle-sticks':
    at.night +
    stroke('M-38 34H38', C.sun, 11) +
    stroke('M-38 34L-2 -36', '#FF9F45', 11) +
    stroke('M38 34L9 -28', C.wood, 11) +
    own(portraits['friend-owl'], 0, 10, 40),
  pythagoras:
    at.lawn +
    polygon('-16,12 14,12 -16,-18', coats.sun, 3) +
    polygon('-16,12 14,12 14,42 -16,42', coats.blue, 3) +
    polygon('-16,12 -16,-18 -46,-18 -46,12', coats.go, 3) +
    polygon('14,12 -16,-18 14,-48 44,-18', coats.plus, 3),

  // Solids and measures, grades 7 and 8
  'solid-net':
    at.blue +
    prism(-26, -16, '#B97F54', '#7A4B2E', '#E0B482') +
    `<g transform="translate(22 12)">${net(18, { fill: '#D9A06B', rim: '#7A4B2E' })}</g>` +
    write('=', 14, -34, 18),
  'solid-nets':
    at.pink +
    cone(-26, -10, 44, 62) +
    `<path d="M24 -28L44 16A44 44 0 0 1 4 16Z" fill="#F287B4" stroke="${C.plusDark}" stroke-width="3" stroke-linejoin="round"/>` +
    disc(24, 32, 12, '#F9BBD5', C.plusDark, 3),
  'cross-section':
    at.leaf +
    own(solids['whole star fruit'], -14, -6, 92) +
    `<path d="M-50 -6H24" stroke="${C.ink}" stroke-width="4" stroke-dasharray="7 6"/>` +
    own(solids['star fruit across star'], 28, 26, 56),
  'shape-kinds':
    at.meadow +
    own(solids.wheel, -16, -16, 68) +
    own(solids['shape circle'], 32, 30, 34) +
    own(solids['shape triangle'], -8, 36, 34) +
    own(solids['shape square'], 32, -10, 32),
  'cube-views':
    at.meadow + cube(-16, 16, 38, tan) + cube(-16, -6, 38, tan) + cube(4, 27, 38, tan) + pic('camera', 26, -22, 42),
  map:
    at.lawn +
    stroke('M-36 -28H8V10H36M-36 -28V34H36V10', '#FFF6DF', 10) +
    own(maps.school, -32, -28, 36) +
    own(maps.temple, 28, -20, 36) +
    own(maps['compass-rose'], 18, 30, 44),
  'faces-edges': at.blue + cube(0, -2, 80) + disc(0, -46.8, 8, C.plus, '#fff', 2) + stroke('M40 -24.4V20.4', C.sun, 7),
  'border-walk':
    at.mat +
    polygon('-42,34 -20,-30 18,-30 -4,34', { fill: '#8FD9A0', rim: C.plus }, 10) +
    polygon('16,8 46,8 46,36 16,36', { fill: C.blue, rim: C.sunDark }, 8) +
    own(regions['snake-pink'], -12, -30, 38) +
    own(regions['snake-sun'], 31, 6, 28),
  nets:
    at.leaf +
    cube(-22, -22, 54, ['#F9BBD5', '#F287B4', '#D9578F']) +
    `<g transform="translate(16 20)">` +
    [
      [-1, 0],
      [0, 0],
      [1, 0],
      [2, 0],
      [0, -1],
      [0, 1],
    ]
      .map(([x, y]) => box(x * 17 - 8, y * 17, 19, 19, 1, '#F287B4', C.plusDark, 2.5))
      .join('') +
    '</g>',
  'unit-cubes':
    at.meadow +
    [
      [0, 6],
      [-20, 17],
      [20, 17],
      [0, 28],
      [0, -16],
    ]
      .map(([x, y]) => cube(x, y, 40, ['#A5DE6A', '#B5814F', '#8F6238']))
      .join(''),
  'border-circle':
    at.mat +
    disc(-8, 0, 42, '#FFE58A', C.plus, 10) +
    stroke('M-8 0H26', C.ink, 3) +
    box(36, 36, 28, 28, 3, '#F7B05B', C.sunDark, 6) +
    own(regions['snake-pink'], -8, -36, 38),
  'cylinder-volume':
    at.rose +
    [30, 18, 6].map(y => cylinder(14, y, 64, 9, '#D9984F', '#F7D089')).join('') +
    cylinder(14, 0, 66, 66, '#ffffff55', '#ffffffaa') +
    stroke('M14 -33H47', C.plus, 5) +
    own(portraits['friend-dinosaur'], -30, 16, 68),
};
