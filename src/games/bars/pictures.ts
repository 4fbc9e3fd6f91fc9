// The drawings of the games with bars and pieces. Bars and pieces themselves are drawn in code.
import { box, drawing, pictures as drawn, each, stroke } from '../../../drawing/kit';
import { ripple } from '../../../drawing/shared/grounds';
import { land, worktop } from '../../../drawing/shared/worktops';
import { vehicles } from './vehicles';

const waves = [
  [40, 214, 20],
  [900, 236, 22],
  [300, 320, 18],
  [520, 334, 18],
  [180, 500, 24],
  [640, 484, 20],
]
  .map(([x, y, size]) => ripple(x, y, size))
  .join('');

/** The road for vehicles with wheels or legs. */
const road =
  box(480, 437, 960, 24, 0, 'rgba(52,30,84,.3)') +
  each(12, i => box(40 + 80 * i, 437, 40, 4, 2, 'rgba(255,255,255,.75)'));

export const pictures = drawn({
  // Places where guests eat pieces.
  'joining-table': worktop('joining-table', 'cloth'),
  'taking-table': worktop('taking-table', 'cloth'),
  'sharing-table': worktop('sharing-table', 'cloth'),

  // Places where vehicles carry bars.
  ...vehicles,
  'loading-quay': land('loading-quay', waves, ['building-construction', 90, 138, 130], ['factory', 910, 128, 120]),
  'whale-quay': land(
    'whale-quay',
    waves,
    ['snow-capped-mountain', 90, 130, 160],
    ['snow-capped-mountain', 880, 136, 150],
  ),
  'evening-sea': land('evening-sea', waves, ['desert-island', 100, 130, 130], ['volcano', 870, 130, 130]),
  'truck-yard': land(
    'truck-yard',
    road,
    ['factory', 70, 130, 130],
    ['houses', 190, 146, 90],
    ['office-building', 890, 124, 130],
  ),
  'dog-park': land(
    'dog-park',
    road,
    ['deciduous-tree', 60, 118, 150],
    ['evergreen-tree', 160, 130, 120],
    ['fountain', 890, 138, 110],
  ),
  /** The magnet on the cable of a crane. */
  magnet: drawing(
    90,
    220,
    stroke('M0 -106V76M0 76L-30 96M0 76L30 96', '#2B3746', 6) + box(0, 99, 76, 20, 6, '#E0524F', '#7A1F28', 4),
  ),
  'paint-yard': land('paint-yard', road, ['building-construction', 90, 130, 130], ['factory', 880, 130, 130]),
  'dog-street': land(
    'dog-street',
    road,
    ['house-with-garden', 80, 134, 130],
    ['deciduous-tree', 180, 134, 110],
    ['houses', 880, 132, 130],
  ),
});
