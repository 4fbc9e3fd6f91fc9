// The levels of the games on shapes and everyday things.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

/** A wrong answer stays for a second, then the question begins again. Reports count only wrong answers. */
const REBUILT = { tries: 'wrong', pause: { wrong: 1000, next: 1000 } } as const;

export const levels = {
  // Everyday things.
  sg1_1_1level1: level(all => all.whichThing, { pause: { right: 1600, next: 700 } }),
  sg4_1_1level1: level(all => all.whichSolid, { pause: { right: 3000 } }),
  sg4_2_1level1: level(all => all.everydayThings, { pause: { right: 3500 } }),
  // The pause begins when the thing has left the ramp.
  sg2_1_1level1: level(all => all.everydayRides, { speaks: 'once', tries: 'wrong', pause: { right: 300, end: 300 } }),
  sg2_2_1level1: level(all => all.drumRides, { pause: { right: 0 } }),

  // Shapes of a kind, with a number of corners, or with curved or straight lines.
  sg3_2_1level1: level(
    all =>
      all.shapes(
        'sea',
        ['circle', 'square', 'triangle', 'rectangle', 'oval', 'half-circle'],
        ['no-corner', 'three-corners', 'bent-line', 'straight-lines'],
      ),
    REBUILT,
  ),
  sg5_1_2level1: level(
    all =>
      all.shapes(
        'kites',
        ['circle', 'triangle', 'square', 'rectangle'],
        ['no-corner', 'three-corners', 'four-corners', 'bent-line', 'straight-lines'],
      ),
    REBUILT,
  ),
  sg7_2_2level1: level(
    all =>
      all.shapes(
        'street',
        ['circle', 'triangle', 'square', 'rectangle'],
        ['no-corner', 'three-corners', 'four-corners', 'five-corners', 'six-corners', 'bent-line'],
      ),
    { tries: 'wrong', pause: { right: 2500 } },
  ),
  sg7_2_2xlevel1: level(
    all =>
      all.shapes(
        'kitchen',
        ['circle', 'triangle', 'square', 'rectangle', 'half-circle', 'oval'],
        ['quarter-circle', 'rhombus', 'slanted', 'trapezium', 'pentagon', 'hexagon'],
      ),
    { tries: 'wrong', pause: { right: 2500 } },
  ),
  sg21_3_6level1: level(
    all =>
      all.shapes(
        'stars',
        ['three-corners', 'four-corners', 'five-corners', 'six-corners', 'bent-line', 'straight-lines'],
        ['right-angle', 'obtuse-angle', 'equal-sides', 'rhombus', 'slanted', 'trapezium'],
      ),
    { pause: { right: 3000, wrong: 1000, next: 1000 } },
  ),

  sg3_1_1level1: level(all => all.eraser, { pause: { wrong: 1000 } }),

  // Lines, sides and corners, one by one. Three questions on whole shapes come before three on corners.
  sg7_1_2level1: level(all => {
    const shapes = all.shapes('cloth', ['square', 'rectangle', 'triangle']);
    const corners = all.polygonParts('patch', 'corners');
    return all.inTurn(shapes, shapes, shapes, corners, corners, corners);
  }),
  sg8_1_2level1: level(all => all.curvesAndLines, { pause: { right: 2500 } }),
  sg8_2_2level1: level(all => all.angles, { pause: { right: 3000 } }),
  sg8_2_2xlevel1: level(all => all.polygonParts('kite', 'corners', 'sides'), { pause: { right: 3000 } }),
  sg16_1_4level1: level(all => all.circles('fair'), { pause: { right: 2500 } }),
  sg16_2_4level1: level(all => all.wheels, { pause: { right: 2500 } }),
  GMCR_01_G6level1: level(all => all.circles('space-station'), {
    speaks: 'always',
    explainedBy: 'demonstration',
    pause: { right: 2500, next: 0, end: 0 },
  }),
} satisfies LevelSetups;
