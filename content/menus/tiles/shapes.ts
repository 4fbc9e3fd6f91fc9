// The tiles on shapes, in all grades.
import { arrow, card, coats, grid, pie, polygon, protractor } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { box, C, disc, drawing, each, pic, stroke } from '../../../drawing/kit';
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

/**
 * The coat that two tiles share: the parallelogram of 'angle-piece' and all six biscuits of
 * 'baked-shapes', so a new colour here changes both. It has the two keys that `polygon` takes as
 * one object, like the entries of `coats`. The round biscuits can't pass it whole: `disc` wants
 * fill and rim as separate arguments, and the ellipse is written out as markup, so both read the
 * two keys one by one. Keep both keys, or those two shapes would get the word "undefined" as a
 * colour.
 */
const biscuit = { fill: '#F7B05B', rim: '#A8642A' };

/**
 * One square for the heap in 'cells'. It is 20 wide and is drawn at size 20, so `own` leaves its
 * scale at 1. The heap steps by 19, one less than the width, so that neighbours overlap by 1 and
 * their rims merge into a single line. The white dashed patch there depends on that step: it is 38
 * wide and high, two steps of 19, and from x = -8.5 to 29.5 it hides rows 1 and 2 of the last two
 * columns, whose centres are x = 1 and 20. If the step changes, the patch must change with it.
 */
const cell = drawing(20, 20, box(0, 0, 20, 20, 3, C.sun, C.sunDark, 2));

/**
 * One square of grass without a rim, for 'area' and 'perimeter-area'. `rowsOf` draws it at nine
 * tenths of the step, so strips of the lawn stay visible between the squares and they can be
 * counted. With step 24 a square is 21.6 wide and the strip 2.4. Three in a row then reach 24 +
 * 10.8 = 34.8 from the middle, which keeps them inside the fence at 40, whose inner edge is at 37.
 * A larger step or another column needs a wider fence. 'perimeter' writes the same green out for
 * its field, so change it there too if they are to match.
 */
const turf = drawing(20, 20, box(0, 0, 20, 20, 2, '#A5DE8A'));

/**
 * Draws stars and the closed line through them. The line follows the order of the list, and the Z
 * leads from the last star back to the first, so swapping two stars can make the lines cross. The
 * list [-26, -30], [-8, -12], [-30, 0] becomes "M-26 -30L-8 -12L-30 0Z", a triangle. The discs
 * come after the line, so they cover its corners. The coordinates are those of the whole tile, not
 * relative to a first star, so moving a figure means changing each of its points. An empty list
 * would give "MZ", which is not a valid path.
 */
const constellation = (stars: [x: number, y: number][]) =>
  stroke(`M${stars.map(spot => spot.join(' ')).join('L')}Z`, '#C9D6FF', 2.5) +
  stars.map(([x, y]) => disc(x, y, 4, '#FFF3B0')).join('');

/**
 * Each value is a finished piece of SVG, put together once when the module loads. Later parts
 * cover earlier ones, so the place from `at` must come first: it fills the window. The middle is 0
 * 0, y grows downwards and the edges are at 55. Some tiles hold the same outline twice, and both
 * copies must change together: field and fence in 'perimeter', and in 'dot-symmetry' the left half
 * and its dashed twin with the sign of x turned. In 'mirror' the flip puts the boot from x = 27 at
 * 52 - 27 = 25, right on the mirror.
 */
export const shapes = {
  'picture-tiles':
    at.meadow +
    own(forms['picture-frame'], -24, -24, 46) +
    own(forms['wall-clock'], 22, -22, 44) +
    own(forms['pizza-slice'], -24, 25, 46) +
    own(forms.chessboard, 24, 25, 44),
  'roll-slide':
    at.meadow +
    stroke('M-46 4L46 40', C.woodDark, 6) +
    own(forms['rider-football'], -24, -12, 38) +
    bend('M0 -30a26 22 0 0 1 36 18M38 -28L36 -12L22 -14'),
  'box-round':
    at.river +
    own(forms['standing-drum'], -24, -18, 48) +
    own(forms['end-drum'], 22, -16, 44) +
    own(forms.slides, -24, 32, 48) +
    own(forms['like-ball'], 25, 32, 48),
  'shape-eraser':
    at.board +
    stroke('M-42 -38H-8V-12H-42Z', '#fff', 4) +
    stroke('M16 -38L34 -10H-2Z', '#FFB0CF', 4) +
    stroke('M-40 18a16 10 0 1 0 32 0a16 10 0 1 0 -32 0', '#FFE37A', 4) +
    own(forms.sponge, 22, 22, 58),
  'shape-things':
    at.sea +
    `<path d="M-44 -24H6A25 25 0 0 1 -44 -24Z" fill="#F2609A"/><path d="M-4 14H44A24 24 0 0 1 -4 14Z" fill="${C.go}"/>` +
    polygon('26,-38 44,-10 8,-10', coats.sun, 3) +
    polygon('-38,8 -16,8 -16,36 -38,36', { fill: C.red, rim: '#C23A3E' }, 3) +
    eyes(-19, -15, 5.5) +
    eyes(20, 23, 5.5) +
    eyes(26, -18, 4) +
    eyes(-27, 18, 4.5),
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
    at.meadow +
    [
      ['-40,-38 -10,-30 -14,-2 -44,-10', coats.sun, -27],
      ['28,-42 46,-26 38,-2 14,-4 8,-28', { fill: C.red, rim: '#C23A3E' }, 27],
    ]
      .map(
        ([points, coat, x]) =>
          polygon(points as string, coat as typeof coats.sun) +
          eyes(x as number, -22, 5) +
          stroke(`M${x} 2l8 6l-16 8l16 8l-16 8l8 6`, C.inkSoft, 4),
      )
      .join('') +
    stroke('M-42 44H42', C.go, 6),
  'cookie-shapes':
    at.pink +
    polygon('-24,-40 -4,-8 -44,-8', { fill: C.red, rim: '#C23A3E' }, 3) +
    polygon('6,-38 44,-38 44,-10 6,-10', { fill: '#FF9F45', rim: '#B4520B' }, 3) +
    disc(-24, 20, 18, C.go, C.goDark, 3) +
    polygon('25,0 45,16 37,38 13,38 5,16', { fill: '#BC97F5', rim: '#7A4FC4' }, 3),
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
    at.apricot +
    [-25, 25].map(y => box(0, y, 102, 46, 8, '#5B6D85', '#3F4E63', 3)).join('') +
    [
      polygon('-40,-37 -18,-37 -18,-14 -40,-14', biscuit, 3),
      `<ellipse cx="4" cy="-25" rx="16" ry="11" fill="${biscuit.fill}" stroke="${biscuit.rim}" stroke-width="3"/>`,
      polygon('36,-39 45,-14 27,-14', biscuit, 3),
      disc(-29, 25, 14, biscuit.fill, biscuit.rim, 3),
      polygon('2,11 16,21 11,38 -7,38 -12,21', biscuit, 3),
      polygon('27,14 44,14 38,37 25,37', biscuit, 3),
    ].join(''),
  'house-lines':
    at.butter +
    box(0, -4, 100, 90, 5, '#CDEBFB', C.sunDark, 6) +
    `<path d="M-22 30V-2H22V30Z" fill="#FFF4C9"/><path d="M-30 -2L0 -32L30 -2Z" fill="#F28B82"/><path d="M-9 30V14a9 9 0 0 1 18 0V30Z" fill="${C.wood}"/>` +
    stroke('M-22 30V-2M22 30V-2M-30 -2L0 -32L30 -2ZM-22 30H22M-9 30V14a9 9 0 0 1 18 0V30', C.ink, 4),
  'angle-piece':
    at.garden +
    polygon('-48,20 -14,-28 46,-28 12,20', biscuit) +
    `<path d="M-48 20L-29 -6.7A32 32 0 0 1 -16 20Z" fill="${C.plus}"/>` +
    `<path d="M-32 50L-13 23.3A32 32 0 0 1 0 50Z" fill="${C.plus}"/>` +
    own(portraits['friend-mouse'], 30, 24, 56),
  'kite-corners':
    at.meadow +
    polygon('-18,-46 16,-46 36,0 -36,0', coats.sun, 5) +
    [
      [-18, -46],
      [16, -46],
      [36, 0],
      [-36, 0],
    ]
      .map(([x, y]) => disc(x, y, 8, '#fff', C.bar, 3))
      .join('') +
    stroke('M0 2Q14 18 -4 28T-6 48', C.plus, 3) +
    polygon('-9,20 4,25 4,16', coats.plus, 2) +
    own(portraits['friend-dog'], 28, 26, 54),
  'shape-slide':
    at.river +
    `<path d="M-16 24H46L36 42H-6Z" fill="#D9434A"/>` +
    stroke('M14 24V-40', C.woodDark, 4) +
    polygon('20,-34 20,16 46,16', coats.sun, 3) +
    `<path d="M8 -34V16H-18Z" fill="#ffffffaa" stroke="${C.bar}" stroke-width="3" stroke-dasharray="6 5" stroke-linejoin="round"/>` +
    polygon('-24,-36 -24,8 -47,8', coats.plus, 3) +
    arrow(-38, 22, -22, 22),
  tangram:
    at.apricot +
    polygon('-44,-46 44,-46 0,-2', coats.plus, 3) +
    polygon('-44,-46 0,-2 -44,42') +
    polygon('44,-46 44,-2 22,20 22,-24', coats.sun, 3) +
    polygon('0,-2 22,-24 22,20', coats.go, 3) +
    polygon('0,-2 22,20 0,42 -22,20', { fill: '#BC97F5', rim: '#7A4FC4' }, 3),
  'tangram-cat':
    at.meadow +
    polygon('-44,-46 -30,-34 -16,-46 -16,-22 -30,-10 -44,-22', coats.sun, 3) +
    eyes(-30, -26, 4) +
    polygon('-30,-10 14,34 -30,34', coats.plus, 3) +
    polygon('-10,10 14,-12 14,34', coats.blue, 3) +
    polygon('14,34 44,34 44,4', coats.go, 3),
  cells:
    at.meadow +
    each(4, i => each([2, 4, 4, 3][i], row => own(cell, 19 * i - 37, 38 - 19 * row, 20))) +
    `<path d="M-8.5 -9V29H29.5V-9Z" fill="#fff" stroke="${C.lockedDark}" stroke-width="3" stroke-dasharray="6 5"/>` +
    box(31, -24, 36, 36, 3, C.blue, C.bar, 3),
  'snakes-ladders':
    at.garden +
    grid(0, 0, 25, 4, 4, 0, { fill: C.go, rim: C.go }) +
    pic('ladder', -20, 6, 72) +
    pic('snake', 24, -2, 56),
  directions:
    at.asphalt +
    each(4, i => box(i % 2 ? 34 : -34, i < 2 ? -34 : 34, 32, 32, 7, '#8ACB6C')) +
    own(portraits['friend-robot'], 0, -2, 48) +
    arrow(0, -28, 0, -44, '#fff') +
    arrow(0, 28, 0, 44, '#fff') +
    arrow(-28, 0, -44, 0, '#fff') +
    arrow(28, 0, 44, 0, '#fff'),
  'space-wheel':
    at.night +
    disc(-6, -4, 42, '#1B2558', '#A9B9DC', 9) +
    stroke('M-38 -4H26M-6 -4L10 -32', '#6FC8FF', 6) +
    disc(-6, -4, 6, '#fff') +
    own(forms.saucer, 26, 32, 52),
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
    at.river +
    own(symmetry.boot, -27, 2, 50) +
    own(symmetry.mirror, 25, 0, 58) +
    `<g transform="translate(52 0) scale(-1 1)" opacity=".7">${own(symmetry.boot, 27, 2, 44)}</g>`,
  'dot-symmetry':
    at.asphalt +
    each(25, i => disc(20 * (i % 5) - 40, 20 * Math.floor(i / 5) - 40, 1.8, '#8FA0B5')) +
    polygon('0,-30 -14,-30 -24,-44 -42,-32 -36,-10 -42,12 -24,34 0,40', { fill: '#FF9F45', rim: '#fff' }) +
    disc(-18, -8, 6, C.black) +
    `<path d="M0 8H-9Q-9 20 0 20Z" fill="${C.woodDark}"/>` +
    `<path d="M0 -46V48" stroke="${C.sun}" stroke-width="3.5" stroke-dasharray="6 6"/><path d="M0 -30H14L24 -44L42 -32L36 -10L42 12L24 34L0 40" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="7 8"/>`,
  'symmetry-lines':
    at.lawn +
    polygon('0,-10 38,-42 46,-8 24,4 36,34 0,16 -36,34 -24,4 -46,-8 -38,-42', coats.sun, 3) +
    `<path d="M0 -48V48" stroke="#fff" stroke-width="4" stroke-dasharray="7 7"/>`,
  'symmetry-kinds':
    at.asphalt +
    disc(-4, 2, 42, 'none', C.sun, 4) +
    each(
      3,
      i =>
        `<path transform="translate(-4 2) rotate(${120 * i})" d="M0 0C-20 -10 -16 -38 0 -38S20 -10 0 0Z" fill="${C.go}" stroke="#fff" stroke-width="2.5"/>`,
    ) +
    disc(-4, 2, 7, C.sun, C.sunDark, 2) +
    bend('M28 26a36 36 0 0 1 -26 16M14 34L1 43L13 51', '#fff'),
  perimeter:
    at.lawn +
    polygon('-36,-34 -14,-34 -14,-4 14,-4 14,-34 36,-34 36,34 -36,34', { fill: '#A5DE8A', rim: '#A5DE8A' }, 2) +
    fence('M-36 -34H-14V-4H14V-34H36V34H-36Z') +
    own(area.sheep, 0, 16, 34),
  area: at.lawn + rowsOf(turf, 0, 0, 23, 4, 4) + own(area.sheep, 24, 26, 44),
  'perimeter-area': at.lawn + rowsOf(turf, 0, 0, 24, 3, 3) + fence('M-40 -40H40V40H-40Z') + own(area.sheep, 0, 2, 36),
  protractor: at.lawn + protractor(0, 24, 46, 0, 60) + pic('lady-beetle', 20, -30, 22),
  'angle-make':
    at.lawn + protractor(0, 24, 46, 0, 45) + pic('backhand-index-pointing-up-medium', 28, 10, 42, { halo: true }),
  'angle-draw': at.night + protractor(0, 24, 46, 0, 40) + pic('pencil', 20, -10, 44),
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
    at.asphalt +
    disc(0, 0, 48, '#DFE7F0', '#7D92AA', 4) +
    polygon('-34,4 -8,-12 18,4 -8,20', { fill: '#FF8A2B', rim: '#D3541D' }, 3) +
    polygon('18,4 34,-10 34,18', { fill: '#FF8A2B', rim: '#D3541D' }, 3) +
    bend('M-26 -22a34 34 0 0 1 44 -4M22 -40L19 -26L5 -29', C.bar),
  'turns-half':
    at.mat +
    polygon('0,-30 8,-10 30,-9 13,4 19,26 0,13 -19,26 -13,4 -30,-9 -8,-10', coats.sun, 3) +
    bend('M-34 -24a42 42 0 0 0 -2 46M-44 10L-35 24L-23 12', '#fff'),
};
