// The games of grade 7.
import { senior } from '../row';

/**
 * Lists the games of grade 7 by domain and topic, one call of senior for each topic. The grade and
 * domain give the screen and strand, so "Number Systems" becomes "grade7NumberSystems" and "Number
 * SystemsG7", and topics of one domain share a screen. Each row makes one game with one state:
 * "INT_ML1_G7" plays in "INT_ML1_G7level1". Where the telemetry id is spelled otherwise than the
 * state, as in "INT_ML_1_G7", the row gives it; elsewhere the name serves as both. Tiles carry no
 * number of their own, so moving a row moves its tile.
 */
export const grade7 = [
  ...senior(7, 'Number Systems', 'numbersTitle', [
    ['INT_ML1_G7', 'counters-times', { id: 'INT_ML_1_G7' }],
    ['INT_ML2_G7', 'counters-times-minus', { id: 'INT_ML_2_G7' }],
    ['INT_ML3_G7', 'counters-times-both', { id: 'INT_ML_3_G7' }],
    ['INT_ML4_G7', 'counters-times-first', { id: 'INT_ML_4_G7' }],
    ['INT_DI1_G7', 'counters-divide', { id: 'INT_DI_1_G7' }],
    ['INT_DI2_G7', 'counters-divide-minus', { id: 'INT_DI_2_G7' }],
    ['INT_DI3_G7', 'counters-divide-both', { id: 'INT_DI_3_G7' }],
    ['INT_DI4_G7', 'counters-divide-first', { id: 'INT_DI_4_G7' }],
  ]),
  ...senior(7, 'Number Systems', 'fractionTitle', [
    ['NSF_CUIS_G7', 'rods-whole'],
    ['NSF_ADSB_G7', 'rods-like'],
    ['NSF_UNLAD_G7', 'rods-unlike-add'],
    ['NSF_UNLSB_G7', 'rods-unlike-take'],
    ['NSF_MLP_01_G7', 'rods-times-1'],
    ['NSF_MLP_02_G7', 'rods-times-2'],
    ['NSF_MLP_03_G7', 'rods-times-3'],
    ['NSF_DFW_G7', 'rods-divide-whole'],
    ['NSF_DWF_G7', 'whole-divide-rods'],
    ['NSF_DFF_G7', 'rods-divide'],
  ]),
  ...senior(7, 'Number Systems', 'decimalsTitle', [
    ['NSD_1_G7', 'decimal-times-whole'],
    ['NSD_2_G7', 'decimal-copies'],
    ['NSD_3_G7', 'decimal-area'],
    ['NSD_4_G7', 'decimal-share'],
    ['NSD_5_G7', 'whole-by-decimal'],
    ['NSD_6_G7', 'decimal-by-decimal'],
  ]),
  ...senior(7, 'Algebra', 'operationsTitle', [
    ['AL_ADD_G7', 'tiles-add'],
    ['AL_SUB_G7', 'tiles-subtract'],
    ['AL_SIM_G7', 'tiles-simplify'],
    ['AL_SORT1_G7', 'cannons'],
    ['AL_SORT2_G7', 'term-baskets'],
  ]),
  ...senior(7, 'Algebra', 'equationsTitle', [
    ['AL_ES_G7', 'balance-tiles'],
    ['AL_TAR_G7', 'triangle-puzzle'],
  ]),
  ...senior(7, 'Geometry', 'linesTitle', [
    ['GMLA_01_G7', 'protractor-turned'],
    ['GMLA_02_G7', 'angle-pairs'],
    ['GMLA_03_G7', 'angle-crossing'],
    ['GMLA_04_G7', 'parallels'],
    ['GMLA_05_G7', 'triangle-angles'],
    ['GMLA_06_G7', 'congruence'],
    ['GMLA_07_G7', 'triangle-sticks'],
  ]),
  ...senior(7, 'Geometry', 'shapesTitle', [
    ['GMSS_01_G7', 'solid-net'],
    ['GMSS_02_G7', 'solid-nets'],
    ['GMSS_03_G7', 'cross-section'],
    ['GMSS_04_G7', 'shape-kinds'],
  ]),
  ...senior(7, 'Geometry', 'mensurationTitle', [['GMPYTH_G7', 'pythagoras', { id: 'GM_PYTH_G7' }]]),
];
