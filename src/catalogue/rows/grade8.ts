// The games of grade 8.
import { senior } from '../row';

/**
 * Lists the games of grade 8 by domain and topic; without options, each name is also the telemetry
 * id and leads to one state, as "GMM_04_G8" to "GMM_04_G8level1". The rows set the order of the
 * tiles, not the numbers in the names: "GMM_04_G8" comes second in its topic.
 */
export const grade8 = [
  ...senior(8, 'Number Systems', 'numbersTitle', [
    ['NS_RN_G8', 'rational-line'],
    ['NS_DIN_G8', 'proportion'],
    ['NS_SQ_CUB_G8', 'squares-cubes'],
  ]),
  ...senior(8, 'Algebra', 'operationsTitle', [
    ['AL_MUL1_G8', 'tiles-multiply-1'],
    ['AL_MUL_2_G8', 'tiles-multiply-2'],
    ['AL_MUL3_G8', 'tiles-multiply-3'],
    ['AL_DIV_G8', 'tiles-divide'],
    ['AL_FACT_G8', 'tiles-factors'],
    ['AL_IDE_G8', 'identities'],
  ]),
  ...senior(8, 'Algebra', 'equationsTitle', [['AL_ES1_G8', 'balance-both']]),
  ...senior(8, 'Geometry', 'shapesTitle', [
    ['GMSS_01_G8', 'cube-views'],
    ['GMSS_02_G8', 'map'],
    ['GMSS_03_G8', 'faces-edges'],
  ]),
  ...senior(8, 'Geometry', 'mensurationTitle', [
    ['GMM_01_G8', 'border-walk'],
    ['GMM_04_G8', 'border-circle'],
    ['GMM_02_G8', 'nets'],
    ['GMM_03_G8', 'unit-cubes'],
    ['GMM_05_G8', 'cylinder-volume'],
  ]),
];
