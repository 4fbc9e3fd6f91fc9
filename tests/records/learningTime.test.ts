import { beforeEach, expect, test, vi } from 'vitest';
import { addLearningTime, ZQXdbDetails } from '../../src/records';
import { type Total, timeAfter } from '../../src/records/learningTime';
import { soon } from '../soon';

const total = (hours: string, minutes: string, seconds: string): Total => ({
  totalLearingTimeinHrs: hours,
  totalLearingTimeinMins: minutes,
  totalLearingTimeinSecs: seconds,
});

test.each([
  [['1', '59', '50'], 3 * 60 + 25, ['2', '3', '15']],
  [['0', '0', '0'], 59, ['0', '0', '59']],
  [['0', '0', '0'], 60, ['0', '1', '0']],
  [['0', '59', '59'], 1, ['1', '0', '0']],
])('%j and %i seconds make %j', ([hours, minutes, seconds], played, sum) => {
  expect(Object.values(timeAfter(total(hours, minutes, seconds), played))).toEqual(sum);
});

const integers = { gameId: 'NS_INT_13H_G6', grade: 6, microConcept: 'Number Systems', gradeTopics: `"Integers'` };
const times = () =>
  new Promise<Total[]>(done => void ZQXdbDetails.getTotalLearingTimeofEachGradeTopics(integers, done));

beforeEach(async () => {
  ZQXdbDetails.deleteDS();
  ZQXdbDetails.initializeDB();
  await times();
});

test('a game that has been played is found with its time', async () => {
  addLearningTime(integers, 200);
  addLearningTime({ ...integers, gameId: 'NS_INT_10_G6' }, 5);
  await soon(async () => expect(await times()).toEqual([total('0', '3', '20'), total('0', '0', '5')]));
  addLearningTime(integers, 3600);
  await soon(async () => expect((await times())[0]).toEqual(total('1', '3', '20')));

  const strand = vi.fn();
  ZQXdbDetails.getCountofEachMicroConcept(integers, strand);
  ZQXdbDetails.getCountofEachMicroConcept({ microConcept: 'Algebra' }, strand);
  await soon(() => expect(strand.mock.calls).toEqual([[[{ count: 2 }]], [[{ count: 0 }]]]));
});

test('an empty value is refused, a zero is not', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const zero = { totalLearningTimeinHrs: '0', totalLearningTimeinMins: '0', totalLearningTimeinSecs: '0' };
  addLearningTime(integers, 9);
  await soon(async () => expect(await times()).toEqual([total('0', '0', '9')]));
  expect(ZQXdbDetails.updateRecordsUsingGameID({ game_id: '', ...zero })).toBe(false);
  expect(ZQXdbDetails.getCountofEachGradeTopics({ gradeTopics: '' }, () => {})).toBe(false);
  expect(await times()).toEqual([total('0', '0', '9')]);
  ZQXdbDetails.updateRecordsUsingGameID({ game_id: integers.gameId, ...zero });
  expect(await times()).toEqual([total('0', '0', '0')]);
});
