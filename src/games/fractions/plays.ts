// What the states on fractions, grades 1 to 6 play.
import type { Play } from '../../catalogue/game';
import type { Plays } from '../../catalogue/plays';
import type { AnyActivity } from '../activity';

type Activities = typeof import('./activities');

/** The code behind a game is fetched when its state opens. */
const play = (choose: (all: Activities) => AnyActivity, more: Omit<Play, 'activity'> = {}): Play => ({
  activity: async () => choose(await import('./activities')),
  ...more,
});

/** A new question comes soon. */
const SOON = { pause: { right: 500, wrong: 500, next: 0 } } as const;

export const plays: Plays = {
  grade1_1Alevel1: play(all => all.equalParts('biscuits'), { tries: 'wrong' }),
  grade1_2Alevel1: play(all => all.equalParts('flags'), { tries: 'wrong' }),
  grade1_1Blevel1: play(all => all.missingPiece('parts'), SOON),
  grade1_2Blevel1: play(all => all.missingPiece('halves'), SOON),
  grade1_3Alevel1: play(all => all.missingPiece('slices'), SOON),
  grade1_3Blevel1: play(all => all.missingPiece('several'), SOON),

  fraction_NSFG_1_1level1: play(all => all.equalParts('biscuits'), { rounds: 4 }),
  fraction_NSFG_1_1level2: play(all => all.missingPiece('parts'), { rounds: 5, ...SOON }),
  fraction_NSFG_2_1level1: play(all => all.equalParts('flags'), { rounds: 4 }),
  fraction_NSFG_2_1level2: play(all => all.missingPiece('halves'), { rounds: 5, ...SOON }),
  fraction_NSFG_3_1level1: play(all => all.missingPiece('slices'), { rounds: 4, ...SOON }),
  fraction_NSFG_3_1level2: play(all => all.missingPiece('several'), { rounds: 5, ...SOON }),
};
