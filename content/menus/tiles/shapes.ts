// The tiles on shapes, in all grades.
import { arrow, card, coats, grid, pie, polygon, protractor } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { box, C, disc, drawing, pic, stroke } from '../../../drawing/kit';
import { pictures as angles } from '../../../src/games/angles/pictures';
import { pictures as area } from '../../../src/games/area/pictures';
import { pictures as forms } from '../../../src/games/shapes/pictures';
import { pictures as symmetry } from '../../../src/games/symmetry/pictures';
import { bend, own, rowsOf } from './parts';
import { at } from './places';

/** Draws the eyes of a shape that is alive. */
const eyes = (x: number, y: number, r: number) =>
  [-1.1, 1.1]
    .map(side => disc(x + side * r, y, r, '#fff') + disc(x + side * r, y + r * 0.15, r * 0.55, C.black))
    .join('');

/** Draws a fence on the meadow. */
const fence = (d: string) => stroke(d, '#fff', 6) + stroke(d, C.woodDark, 6, 'stroke-dasharray="0.1 15"');

const biscuit = { fill: '#F7B05B', rim: '#A8642A' };

const brick = drawing(20, 20, box(0, 0, 20, 20, 4, '#A0714F', '#7A4B2E', 2));

const turf = drawing(20, 20, box(0, 0, 20, 20, 2, '#A5DE8A'));

const constellation = (stars: [x: number, y: number][]) =>
  stroke(`M${stars.map(spot => spot.join(' ')).join('L')}Z`, '#C9D6FF', 2.5) +
  stars.map(([x, y]) => disc(x, y, 4, '#FFF3B0')).join('');

export const shapes = {
  'picture-tiles':
    at.meadow +
    own(forms.door, -24, -24, 42) +
    own(forms['wall-clock'], 24, -24, 42) +
    own(forms['pizza-slice'], -24, 25, 42) +
    own(forms.chessboard, 24, 24, 42),
  'roll-slide':
    at.meadow +
    stroke('M-46 4L46 40', C.woodDark, 6) +
    own(forms['rider-football'], -24, -12, 38) +
    bend('M0 -30a26 22 0 0 1 36 18M38 -28L36 -12L22 -14'),
  'box-round':
    own(forms['standing-drum'], -24, -12, 46) +
    own(forms['end-drum'], 24, -12, 44) +
    own(forms.slides, -23, 32, 44) +
    own(forms['like-ball'], 25, 32, 44),
  'shape-eraser':
    box(0, -4, 96, 82, 6, '#2F7D5A', C.woodDark, 5) +
    stroke('M-34 -30H-4V-8H-34Z', '#fff', 4) +
    stroke('M22 -30L36 -8H8Z', '#FFB0CF', 4) +
    stroke('M-34 20a14 9 0 1 0 28 0a14 9 0 1 0 -28 0', '#FFE37A', 4) +
    own(forms.sponge, 22, 28, 46),
  'shape-things':
    at.sea +
    disc(0, 0, 48, C.water) +
    `<path d="M-40 -20H4A22 22 0 0 1 -40 -20Z" fill="#F2609A"/><path d="M-4 14H40A22 22 0 0 1 -4 14Z" fill="${C.go}"/>` +
    polygon('24,-34 38,-12 10,-12', coats.sun, 3) +
    polygon('-32,10 -14,10 -14,32 -32,32', { fill: C.red, rim: '#C23A3E' }, 3) +
    eyes(-18, -12, 5) +
    eyes(18, 22, 5) +
    eyes(24, -18, 3.6) +
    eyes(-23, 19, 4),
  solids:
    at.rose +
    own(forms['form-cube'], -24, -24, 46) +
    own(forms['form-sphere'], 24, -24, 44) +
    own(forms['form-cone'], -24, 25, 44) +
    own(forms['form-cylinder'], 24, 25, 44),
  'solid-things':
    at.lilac +
    own(forms['form-cube'], -20, -22, 48) +
    own(forms.die, 28, -16, 38) +
    own(forms['magic-cube'], -26, 28, 38) +
    own(forms['toy-block'], 18, 26, 40),
  'shape-right':
    [
      ['-40,-38 -10,-30 -14,-2 -44,-10', coats.sun, -27],
      ['28,-42 46,-26 38,-2 14,-4 8,-28', { fill: C.red, rim: '#C23A3E' }, 27],
    ]
      .map(
        ([points, coat, x]) =>
          polygon(points as string, coat as typeof coats.sun) +
          stroke(`M${x} 2l8 6l-16 8l16 8l-16 8l8 6`, C.inkSoft, 4),
      )
      .join('') + stroke('M-44 44H44', C.go, 6),
  'cookie-shapes':
    at.pink +
    box(0, 0, 96, 88, 8, '#FBD3E4', '#E9A6C6', 4) +
    polygon('-22,-32 -6,-6 -38,-6', { fill: C.red, rim: '#C23A3E' }, 3) +
    polygon('8,-30 38,-30 38,-8 8,-8', { fill: '#FF9F45', rim: '#B4520B' }, 3) +
    disc(-22, 20, 14, C.go, C.goDark, 3) +
    polygon('23,4 39,17 33,34 13,34 7,17', { fill: '#BC97F5', rim: '#7A4FC4' }, 3),
  'hung-shapes':
    at.street +
    [-32, 0, 32]
      .map(
        (x, i) =>
          box(x, 6, 32, 84, 0, ['#FAC9B8', '#FBE7A1', '#C9D3F5'][i]) + box(x, -40, 32, 14, 4, i % 2 ? '#fff' : C.red),
      )
      .join('') +
    polygon('-44,-22 -20,-22 -20,2 -44,2', coats.blue, 3) +
    polygon('-8,-24 8,-24 8,12 -8,12', coats.blue, 3) +
    disc(32, -8, 12, C.blue, C.bar, 3) +
    polygon('-32,14 -18,38 -46,38', coats.blue, 3) +
    polygon('-12,22 12,22 12,38 -12,38', coats.blue, 3) +
    polygon('32,14 45,27 32,40 19,27', coats.blue, 3),
  'baked-shapes':
    [-25, 25].map(y => box(0, y, 96, 46, 8, '#B4BFCC', '#7C8A9C', 3)).join('') +
    [
      polygon('-36,-36 -16,-36 -16,-14 -36,-14', biscuit, 3),
      `<ellipse cx="6" cy="-25" rx="15" ry="10" fill="${biscuit.fill}" stroke="${biscuit.rim}" stroke-width="3"/>`,
      polygon('34,-38 42,-14 26,-14', biscuit, 3),
      disc(-28, 25, 13, biscuit.fill, biscuit.rim, 3),
      polygon('2,12 15,22 10,37 -6,37 -11,22', biscuit, 3),
      polygon('26,16 42,16 36,36 24,36', biscuit, 3),
    ].join(''),
  'house-lines':
    box(0, 0, 96, 90, 5, '#CDEBFB', C.sunDark, 6) +
    `<path d="M-22 32V0H22V32Z" fill="#FFF4C9"/><path d="M-30 0L0 -28L30 0Z" fill="#F28B82"/><path d="M-9 32V16a9 9 0 0 1 18 0V32Z" fill="${C.wood}"/>` +
    stroke('M-22 32V0M22 32V0M-30 0L0 -28L30 0ZM-22 32H22M-9 32V16a9 9 0 0 1 18 0V32', C.ink, 4),
  'angle-piece':
    polygon('-46,32 -12,-14 46,-14 12,32', biscuit) +
    `<path d="M-46 32L-28 7.6A30 30 0 0 1 -16 32Z" fill="${C.plus}"/>` +
    `<path d="M18 -26V-46A30 30 0 0 1 42 -30Z" fill="${C.go}"/>`,
  'kite-corners':
    at.meadow +
    polygon('-16,-40 16,-40 34,2 -34,2', coats.sun, 5) +
    [
      [-16, -40],
      [16, -40],
      [34, 2],
      [-34, 2],
    ]
      .map(([x, y]) => disc(x, y, 7, '#fff', C.bar, 3))
      .join('') +
    stroke('M0 4Q16 22 -4 30T-2 46', C.plus, 3) +
    polygon('-8,22 4,26 4,18', coats.plus, 2) +
    pic('dog', 30, 32, 30),
  'shape-slide':
    `<path d="M2 0H42L22 46Z" fill="${biscuit.fill}" stroke="${biscuit.rim}" stroke-width="4" stroke-linejoin="round"/><circle cx="22" cy="-16" r="17" fill="#fff" stroke="${C.lockedDark}" stroke-width="3" stroke-dasharray="6 5"/>` +
    disc(-28, -16, 18, '#F287B4', C.plusDark, 3) +
    arrow(-26, 14, -8, 4),
  tangram:
    polygon('-42,-42 42,-42 0,0', coats.plus, 3) +
    polygon('-42,-42 0,0 -42,42') +
    polygon('42,-42 42,0 21,21 21,-21', coats.sun, 3) +
    polygon('0,0 21,-21 21,21', coats.go, 3) +
    polygon('0,0 21,21 0,42 -21,21', coats.wood, 3),
  'tangram-cat':
    polygon('-24,-44 -4,-24 -24,-4 -44,-24', coats.sun, 3) +
    polygon('-24,-4 16,36 -24,36', coats.plus, 3) +
    polygon('-4,16 36,36 16,-4', coats.blue, 3) +
    polygon('16,36 46,36 46,6', coats.go, 3),
  cells: at.garden + rowsOf(brick, 0, 0, 19, 5, 5) + box(9.5, -19, 38, 38, 3, C.blue, C.bar, 3),
  'snakes-ladders':
    at.garden + grid(0, 0, 22, 4, 4, 0, coats.sun) + pic('ladder', -18, 6, 62) + pic('snake', 24, -2, 50),
  directions:
    own(portraits['friend-robot'], 0, 0, 44) +
    arrow(0, -24, 0, -42) +
    arrow(0, 24, 0, 42) +
    arrow(-24, 0, -42, 0) +
    arrow(24, 0, 42, 0),
  'space-wheel':
    at.night +
    disc(-6, 4, 36, '#1B2558', '#A9B9DC', 8) +
    stroke('M-34 4H22M-6 4L8 -20', '#6FC8FF', 5) +
    disc(-6, 4, 5, '#fff') +
    own(forms.saucer, 26, -30, 38),
  'ferris-wheel':
    at.meadow +
    stroke('M-22 46L0 0L22 46', C.inkSoft, 5) +
    disc(0, -4, 38, '#EAF5FE', C.red, 6) +
    stroke('M-33 -4H33M-16 -33L16 25M16 -33L-16 25', C.bar, 3.5) +
    [forms['cabin-cat'], forms['cabin-panda'], forms['cabin-frog'], forms['cabin-dog']]
      .map((cabin, i) => own(cabin, [-34, 0, 34, 0][i], [0, -36, 0, 34][i], 20))
      .join('') +
    disc(0, -4, 5, '#fff', C.bar, 3),
  'orange-slices':
    at.rose +
    pie(-6, -6, 40, 6, 6, { fill: '#FF9F45', rim: '#FFE9CF' }) +
    disc(-6, -6, 42, 'none', '#F08A24', 6) +
    card(6, 30, 30, 34, 38),
  mirror:
    at.sea +
    own(symmetry['triangle-ruler'], -25, 0, 42) +
    `<g transform="scale(-1 1)" opacity=".55">${own(symmetry['triangle-ruler'], -25, 0, 42)}</g>` +
    stroke('M0 -44V44', C.waterDark, 5),
  'dot-symmetry':
    at.mat +
    stroke('M0 -36L-34 -8L-20 0L-34 26L0 36', '#fff', 5) +
    `<path d="M0 -42V42" stroke="${C.waterLight}" stroke-width="3.5" stroke-dasharray="6 6"/><path d="M0 -36L34 -8L20 0L34 26L0 36" fill="none" stroke="#FF9BC6" stroke-width="5" stroke-dasharray="7 8"/>`,
  'symmetry-lines':
    at.mat +
    polygon('-30,-30 30,-30 30,30 -30,30', coats.sun, 3) +
    `<path d="M0 -42V42M-42 0H42M-38 -38L38 38M-38 38L38 -38" stroke="#fff" stroke-width="3.5" stroke-dasharray="6 6"/>`,
  'symmetry-kinds':
    at.mat +
    polygon('0,0 -18,-38 16,-38', coats.blue, 3) +
    polygon('0,0 18,38 -16,38', coats.blue, 3) +
    bend('M28 -12a30 30 0 0 1 -4 30M36 10L23 20L18 5', C.sun),
  perimeter:
    at.lawn +
    polygon('-36,-34 -14,-34 -14,-4 14,-4 14,-34 36,-34 36,34 -36,34', { fill: '#A5DE8A', rim: '#A5DE8A' }, 2) +
    fence('M-36 -34H-14V-4H14V-34H36V34H-36Z') +
    own(area.sheep, 0, 16, 34),
  area: at.lawn + rowsOf(turf, 0, 0, 21, 4, 4),
  'perimeter-area': at.lawn + rowsOf(turf, 0, 0, 21, 3, 3) + fence('M-34 -34H34V34H-34Z'),
  protractor: at.lawn + protractor(0, 22, 42, 0, 60),
  'angle-make':
    at.lawn + protractor(0, 22, 42, 0, 45) + pic('backhand-index-pointing-up-medium', 28, 10, 36, { halo: true }),
  'angle-draw': at.night + protractor(0, 22, 42, 0, 40) + pic('pencil', 26, -14, 42),
  'angle-kinds':
    at.lawn +
    own(angles['protractor-round'], -4, 4, 82) +
    stroke('M-4 4H26M-4 4L16 -18', '#fff', 4) +
    own(angles.flower, -32, 32, 34),
  constellations:
    at.night +
    constellation([
      [-26, -30],
      [-8, -12],
      [-30, 0],
    ]) +
    constellation([
      [16, -34],
      [36, -26],
      [34, -6],
      [12, -8],
    ]) +
    constellation([
      [-22, 16],
      [-4, 26],
      [-10, 40],
      [-34, 40],
      [-38, 26],
    ]) +
    constellation([
      [18, 14],
      [38, 20],
      [28, 38],
    ]),
  /** The lock of a safe. */
  turns:
    box(0, 0, 96, 96, 12, '#4F6379') +
    disc(0, 0, 44, '#DFE7F0', '#7D92AA', 4) +
    polygon('-32,4 -8,-12 16,4 -8,20', { fill: '#FF8A2B', rim: '#D3541D' }, 3) +
    polygon('16,4 32,-10 32,18', { fill: '#FF8A2B', rim: '#D3541D' }, 3) +
    bend('M-26 -18a32 32 0 0 1 44 -4M22 -36L19 -22L5 -25', C.bar),
  'turns-half':
    at.mat +
    polygon('0,-30 8,-10 30,-9 13,4 19,26 0,13 -19,26 -13,4 -30,-9 -8,-10', coats.sun, 3) +
    bend('M-34 -24a42 42 0 0 0 -2 46M-44 10L-35 24L-23 12', '#fff'),
};
