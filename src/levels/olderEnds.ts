// Old names of end states in grades 6 to 8, from the time when each game had its own. The app no longer opens them; games that a
// page around the app brings along still do.
import type { StateName } from '../catalogue/rows';

export const olderEnds: { readonly [state: string]: string | undefined } = {
  NSF_8_G6level1: 'NSF_8_G6Score',
  NSF_14_G6level1: 'NSF_14_G6Score',
  NSD_6_G7level1: 'NSD_6_G7Score',
  NSF_MLP_01_G7level1: 'NSF_MLP_01_G7Score',
  NSF_MLP_02_G7level1: 'NSF_MLP_02_G7Score',
  NSF_MLP_03_G7level1: 'NSF_MLP_03_G7Score',
  AL_SORT1_G7level1: 'AL_SORT1_G7Score',
  AL_SORT2_G7level1: 'AL_SORT2_G7Score',
  AL_TAR_G7level1: 'AL_TAR_G7Score',
  AL_FACT_G8level1: 'AL_FACT_G8Score',
  GMPYTH_G7level1: 'GMPYTH_G7Score',
  GMLA_01_G7level1: 'GMLA_01_G7Score',
  // This name belongs to another game.
  GMLA_02_G7level1: 'GMPAR_01_G6Score',
  GMLA_03_G7level1: 'GMLA_03_G7Score',
  GMLA_04_G7level1: 'GMLA_04_G7Score',
  GMLA_05_G7level1: 'GMLA_05_G7Score',
  GMLA_06_G7level1: 'GMLA_06_G7Score',
  GMLA_07_G7level1: 'GMLA_07_G7Score',
  GMSS_01_G7level1: 'GMSS_01_G7Score',
  GMSS_02_G7level1: 'GMSS_02_G7Score',
  GMSS_03_G7level1: 'GMSS_03_G7Score',
  GMSS_04_G7level1: 'GMSS_04_G7Score',
} satisfies { [state in StateName]?: string };
