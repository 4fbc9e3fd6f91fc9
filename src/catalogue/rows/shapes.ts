// Shapes, grades 1 to 5.
import { practice } from '../row';

export const shapes = practice('spatialRelationshipTitle', [
  ['sg1_1_1', 'SG1_1_1', 'picture-tiles', { grade1Shapes: true }],
  ['sg2_1_1', 'SG2_1_1', 'roll-slide', { grade1Shapes: true }],
  ['sg2_2_1', 'SG2_2_1', 'box-round', { grade1Shapes: true }],
  ['sg3_1_1', 'SG3_1_1', 'shape-eraser', { grade1Shapes: true }],
  ['sg3_2_1', 'SG3_2_1', 'shape-things', { grade1Shapes: true }],
  ['sg4_1_1', 'SG4_1_1', 'solids', { grade1Shapes: true }],
  ['sg4_2_1', 'SG4_2_1', 'solid-things', { grade1Shapes: true }],

  ['sg5_1_2', 'SG5_1_2', 'shape-right', { grade2Shapes: true }],
  ['sg7_1_2', 'SG7_1_2', 'cookie-shapes', { grade2Shapes: true }],
  ['sg7_2_2', 'SG7_2_2', 'hung-shapes', { grade2Shapes: true }],
  ['sg7_2_2x', 'SG7_2_2x', 'baked-shapes', { grade2Shapes: true }],
  ['sg8_1_2', 'SG8_1_2', 'house-lines', { grade2Shapes: true }],
  ['sg8_2_2', 'SG8_2_2', 'angle-piece', { grade2Shapes: true }],
  ['sg8_2_2x', 'SG8_2_2x', 'kite-corners', { grade2Shapes: true }],

  ['sg11_1_3', 'SG11_1_3', 'shape-slide', { grade3Shapes: true }],
  ['sg12_1_3', 'SG12_1_3', 'tangram', { grade3Shapes: true }],
  ['sg14_1_3', 'SG14_1_3', 'cells', { grade3Shapes: true }],
  ['sg15_1_3', 'SG15_1_3', 'snakes-ladders', { grade3Shapes: true }],
  ['sg15_2_3', 'SG15_2_3', 'directions', { grade3Shapes: true }],

  ['sg16_1_4', 'SG16_1_4', 'ferris-wheel', { grade4Shapes: true }],
  ['sg16_2_4', 'SG16_2_4', 'orange-slices', { grade4Shapes: true }],
  ['sg17_1_4', 'SG17_1_4', 'tangram-cat', { grade4Shapes: true }],
  ['sg20_1_4', 'SG20_1_4', 'mirror', { grade4Shapes: true }],
  ['sg20_2_4', 'SG20_2_4', 'dot-symmetry', { grade4Shapes: true }],
  ['sg24_1_4', 'SG24_1_4', 'perimeter', { grade4Shapes: true }],
  ['sg24_2_4', 'SG24_2_4', 'area', { grade4Shapes: true }],

  ['sg21_1_5', 'SG21_1_5', 'protractor', { grade5Shapes: true }],
  ['sg21_2_5', 'SG21_2_5', 'angle-make', { grade5Shapes: true }],
  ['sg21_3_5', 'SG21_3_5', 'angle-draw', { grade5Shapes: true }],
  ['sg21_3_6', 'SG21_3_6', 'constellations', { grade5Shapes: true }],
  ['sg22_1_5', 'SG22_1_5', 'turns', { grade5Shapes: true }],
  ['sg23_1_5', 'SG23_1_5', 'turns-half', { grade5Shapes: true }],
]);
