// The steps of a long division are checked against the division itself.
import { expect, test } from 'vitest';
import { DIVISIONS, stepsOf } from '../../../src/games/written/division';

const numberIn = (digits: readonly { digit: number }[]) => Number(digits.map(({ digit }) => digit).join(''));

test.each(DIVISIONS)('$dividend divided by $divisor', question => {
  const steps = stepsOf(question);
  const quotient = numberIn([...steps.tensEach, ...steps.onesEach]);
  expect(quotient).toBe(Math.floor(question.dividend / question.divisor));
  expect(numberIn(steps.onesLeft)).toBe(question.dividend % question.divisor);
  expect(10 * numberIn(steps.tensShared) + numberIn(steps.onesShared)).toBe(quotient * question.divisor);
  expect(steps.tensLeft).toMatchObject([{ digit: 1 }]);
});
