import { beforeEach, expect, test, vi } from 'vitest';
import { type Total, ZQXdbDetails } from '../../src/outside/page/learningTime';
import { learningTime } from '../../src/records';
import { soon } from '../play/soon';

const total = (hours: string, minutes: string, seconds: string): Total => ({
  totalLearingTimeinHrs: hours,
  totalLearingTimeinMins: minutes,
  totalLearingTimeinSecs: seconds,
});

const integers = { gameId: 'NS_INT_13H_G6', grade: 6, microConcept: 'Number Systems', gradeTopics: `"Integers'` };
const times = () =>
  new Promise<Total[]>(done => void ZQXdbDetails.getTotalLearingTimeofEachGradeTopics(integers, done));
const overwrite = (game_id: string, [hours, minutes, seconds]: readonly string[]) =>
  ZQXdbDetails.updateRecordsUsingGameID({
    game_id,
    totalLearningTimeinHrs: hours,
    totalLearningTimeinMins: minutes,
    totalLearningTimeinSecs: seconds,
  });

beforeEach(async () => {
  ZQXdbDetails.deleteDS();
  ZQXdbDetails.initializeDB();
  await times();
});

test.for([
  [['1', '59', '50'], 3 * 60 + 25, ['2', '3', '15']],
  [['0', '0', '0'], 59, ['0', '0', '59']],
  [['0', '0', '0'], 60, ['0', '1', '0']],
  [['0', '59', '59'], 1, ['1', '0', '0']],
] as const)('%j and %i seconds make %j', async ([stored, played, sum]) => {
  learningTime.seniors.addTime(integers, 7);
  overwrite(integers.gameId, stored);
  learningTime.seniors.addTime(integers, played);
  expect((await times()).map(time => Object.values(time))).toEqual([sum]);
});

test('each game is found with its time, by topic and by strand', async () => {
  learningTime.seniors.addTime(integers, 200);
  learningTime.seniors.addTime({ ...integers, gameId: 'NS_INT_10_G6' }, 5);
  learningTime.seniors.addTime(integers, 3600);
  expect(await times()).toEqual([total('1', '3', '20'), total('0', '0', '5')]);

  const strand = vi.fn();
  ZQXdbDetails.getCountofEachMicroConcept(integers, strand);
  ZQXdbDetails.getCountofEachMicroConcept({ microConcept: 'Algebra' }, strand);
  await soon(() => expect(strand.mock.calls).toEqual([[[{ count: 2 }]], [[{ count: 0 }]]]));
});

test('each game has its seconds and its right answers, even if the answer was stored before the time', async () => {
  learningTime.seniors.addTime({ ...integers, gameId: 'NS_INT_10_G6' }, 4);
  learningTime.seniors.addAnswer(integers.gameId);
  learningTime.seniors.addTime(integers, 3601);
  learningTime.seniors.addAnswer(integers.gameId, 9);
  expect(await learningTime.seniors.playedGames()).toEqual([
    { gameId: 'NS_INT_10_G6', seconds: 4, answers: 0 },
    { gameId: integers.gameId, seconds: 3610, answers: 2 },
  ]);
  expect(await times()).toHaveLength(2);
});

test('an empty value is refused, a zero is not', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  learningTime.seniors.addTime(integers, 9);
  expect(overwrite('', ['0', '0', '0'])).toBe(false);
  expect(overwrite(integers.gameId, ['0', '', '0'])).toBe(false);
  expect(ZQXdbDetails.getCountofEachGradeTopics({ gradeTopics: '' }, () => {})).toBe(false);
  expect(await times()).toEqual([total('0', '0', '9')]);
  overwrite(integers.gameId, ['0', '0', '0']);
  expect(await times()).toEqual([total('0', '0', '0')]);
});
