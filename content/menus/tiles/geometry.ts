// The tiles of grades 7 and 8 on geometry.
import { coats, cube, cylinder, polygon, write } from '../../../drawing/figures';
import { box, C, disc, pic, stroke } from '../../../drawing/kit';
import { pictures as angles } from '../../../src/games/angles/pictures';
import { pictures as maps } from '../../../src/games/maps/pictures';
import { pictures as regions } from '../../../src/games/regions/pictures';
import { pictures as solids } from '../../../src/games/solids/pictures';
import { own } from './parts';
import { at } from './places';

/** A road between fields. */
const road = (d: string) => stroke(d, '#FFF6DF', 8);

const field = box(0, 0, 96, 96, 9, '#4FAE4A');

/** Four fields round a crossing, seen from above. */
const fields = (...colours: string[]) =>
  [
    'M0 0L-48 -23V-39Q-48 -48 -39 -48H28Z',
    'M0 0L28 -48H39Q48 -48 48 -39V23Z',
    'M0 0L48 23V39Q48 48 39 48H-28Z',
    'M0 0L-28 48H-39Q-48 48 -48 39V-23Z',
  ]
    .map((d, i) => `<path d="${d}" fill="${colours[i]}"/>`)
    .join('');

/** A slice of watermelon with three corners. */
const melon = (points: string) => {
  const corners = points.split(' ').map(corner => corner.split(',').map(Number));
  const at = (...shares: number[]) =>
    [0, 1].map(axis => corners.reduce((sum, corner, i) => sum + corner[axis] * shares[i], 0)) as [number, number];
  return (
    polygon(points, { fill: C.red, rim: C.goDark }, 5) +
    [at(0.5, 0.25, 0.25), at(0.25, 0.5, 0.25), at(0.25, 0.25, 0.5)].map(([x, y]) => disc(x, y, 3, C.black)).join('')
  );
};

const prism = (x: number, y: number, fill: string, rim: string, top: string) =>
  polygon(`${x - 20},${y - 16} ${x},${y - 4} ${x},${y + 34} ${x - 20},${y + 22}`, { fill, rim }, 2.5) +
  polygon(`${x},${y - 4} ${x + 20},${y - 16} ${x + 20},${y + 22} ${x},${y + 34}`, { fill, rim }, 2.5) +
  polygon(`${x - 20},${y - 16} ${x + 20},${y - 16} ${x},${y - 4}`, { fill: top, rim }, 2.5);

/** Draws the net of a prism. */
const net = (side: number, coat: typeof coats.sun) =>
  [-1, 0, 1].map(i => box(i * side, 0, side + 2, side + 2, 1, coat.fill, coat.rim, 2.5)).join('') +
  polygon(`${-side / 2},${-side / 2} ${side / 2},${-side / 2} 0,${-side * 1.3}`, coat, 2.5) +
  polygon(`${-side / 2},${side / 2} ${side / 2},${side / 2} 0,${side * 1.3}`, coat, 2.5);

const tan: [string, string, string] = ['#F5DDB4', '#E3BE88', '#C99A5E'];

export const geometry = {
  // Lines and angles, grade 7
  'protractor-turned':
    box(0, 0, 96, 96, 9, '#2F8A57', C.woodDark, 6) +
    `<g transform="rotate(-24)">${own(angles.protractor, 0, -6, 72)}</g>` +
    own(angles['white-ball'], -26, 26, 16) +
    own(angles['eight-ball'], 28, 26, 20),
  'angle-pairs':
    at.mat +
    `<path d="M-34 30V-34A64 64 0 0 1 30 30Z" fill="#fff" stroke="${C.waterLight}" stroke-width="3"/><path d="M-34 30V-34A64 64 0 0 1 11.300 -15.300Z" fill="${C.sun}" stroke="#D9984F" stroke-width="4" stroke-linejoin="round"/>` +
    disc(-22, -12, 5, '#D9432F') +
    disc(-8, -20, 5, '#D9432F'),
  'angle-crossing': fields('#8A5A44', '#4FAE4A', '#6E56A8', '#C79A2E') + road('M-47 -22L47 22M-28 47L28 -47'),
  parallels:
    field +
    road('M-47 -20H47M-47 20H47M-30 47L30 -47') +
    [
      [-30, -36],
      [-32, 0],
      [30, 0],
      [32, 36],
    ]
      .map(([x, y]) => box(x, y, 16, 12, 2, '#F28B82', '#C23A3E', 2))
      .join(''),
  'triangle-angles': at.mat + melon('-36,30 -16,-34 38,30'),
  congruence:
    at.mat +
    melon('-42,24 -28,-26 -2,24') +
    `<path d="M6 24L20 -26L46 24Z" fill="none" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>`,
  'triangle-sticks':
    at.mat +
    stroke('M-34 30H34', C.sun, 9) +
    stroke('M-34 30L-2 -32', '#FF9F45', 9) +
    stroke('M34 30L8 -26', C.wood, 9),
  pythagoras:
    at.lawn +
    polygon('-16,12 14,12 -16,-18', coats.sun, 3) +
    polygon('-16,12 14,12 14,42 -16,42', coats.blue, 3) +
    polygon('-16,12 -16,-18 -46,-18 -46,12', coats.go, 3) +
    polygon('14,12 -16,-18 14,-48 44,-18', coats.plus, 3),

  // Solids and measures, grades 7 and 8
  'solid-net':
    prism(-22, -16, C.blue, C.bar, '#A9D4F5') +
    `<g transform="translate(20 16)">${net(15, coats.blue)}</g>` +
    write('=', 24, -30, 18),
  'solid-nets':
    prism(-22, -16, '#F287B4', C.plusDark, '#F9BBD5') +
    `<g transform="translate(20 16)">${net(15, { fill: '#F287B4', rim: C.plusDark })}</g>` +
    write('?', 26, -30, 22, C.plusDark),
  'cross-section':
    own(solids['whole star fruit'], -8, 0, 84) +
    `<path d="M-46 0H34" stroke="${C.ink}" stroke-width="4" stroke-dasharray="7 6"/>` +
    own(solids['star fruit across star'], 26, 26, 46),
  'shape-kinds':
    own(solids.wheel, -14, -14, 64) +
    own(solids['shape circle'], 30, 28, 30) +
    own(solids['shape triangle'], -6, 34, 30) +
    own(solids['shape square'], 32, -20, 28),
  'cube-views':
    at.meadow + cube(-16, 16, 38, tan) + cube(-16, -6, 38, tan) + cube(4, 27, 38, tan) + pic('camera', 26, -22, 42),
  map:
    at.lawn +
    stroke('M-34 -28H10V8H34M-34 -28V30H34V-28', '#FFF6DF', 9) +
    own(maps.school, -30, -28, 28) +
    own(maps.temple, 30, -26, 28) +
    own(maps['compass-rose'], 20, 24, 44),
  'faces-edges': cube(0, 0, 78) + disc(0, -43.7, 7, C.plus) + stroke('M39 -22V22', C.sun, 6),
  'border-walk':
    at.mat +
    polygon('-36,28 -18,-24 14,-24 -4,28', { fill: '#8FD9A0', rim: C.plus }, 9) +
    polygon('14,8 38,8 38,28 14,28', { fill: C.blue, rim: C.sunDark }, 7) +
    own(regions['snake-pink'], -12, -24, 30) +
    own(regions['snake-sun'], 26, 8, 22),
  nets:
    cube(-20, -22, 48, ['#F9BBD5', '#F287B4', '#D9578F']) +
    `<g transform="translate(14 20)">` +
    [
      [-1, 0],
      [0, 0],
      [1, 0],
      [2, 0],
      [0, -1],
      [0, 1],
    ]
      .map(([x, y]) => box(x * 15 - 7, y * 15, 17, 17, 1, '#F287B4', C.plusDark, 2.5))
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
    disc(-10, -4, 36, '#FFE58A', C.plus, 9) +
    stroke('M-10 -4H18', C.ink, 3) +
    box(32, 32, 24, 24, 3, '#F7B05B', C.sunDark, 6) +
    own(regions['snake-pink'], -10, -36, 32),
  'cylinder-volume': cylinder(0, 4, 56, 60, C.water, C.waterLight) + stroke('M0 -26H28', C.plus, 5),
};
