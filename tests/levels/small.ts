// The smallest possible game, in each of the three frames: tap the card with the asked number.
import type { ChallengeGame, PracticeGame, SeniorGame } from '../../src/catalogue/game';
import type { Activity } from '../../src/games/activity';

export const WRONG = { x: 300, y: 300 };
export const RIGHT = { x: 660, y: 300 };

const pick: Activity<'shared', number> = {
  family: 'shared',
  questions: Array.from({ length: 9 }, (_, i) => i + 1),
  async play(stage, asked) {
    const wrong = stage.card(WRONG.x, WRONG.y, 0, { width: 120, height: 120 });
    const right = stage.card(RIGHT.x, RIGHT.y, asked, { width: 120, height: 120 });
    await stage.solve(async () => ({ right: (await stage.touch([wrong, right], () => right)) === right }));
  },
};
export const activity = async () => pick;

export const challenge: ChallengeGame = {
  frame: 'challenge',
  id: 'NSNG1.1',
  concept: 'numbersense1',
  key: 'number_NSNG_1_1',
  opens: ['number_NSNG_2_1'],
  domain: 'numbersense',
  picture: 'mango',
  levels: [
    { state: 'firstLevel', activity, rounds: 2 },
    { state: 'lastLevel', activity, rounds: 3 },
  ],
};
export const practice: PracticeGame = {
  frame: 'practice',
  id: 'unity1_1',
  end: 'pickScore',
  picture: 'mango',
  levels: [{ state: 'pick', activity }],
};
export const senior: SeniorGame = {
  frame: 'senior',
  id: 'AL_ADD_G7',
  strand: 'AlgebraG7',
  levels: [{ state: 'pick', activity }],
  picture: 'mango',
  places: [{ screen: 'grade7Algebra', topic: 'additionTitle' }],
};
