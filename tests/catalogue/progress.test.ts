// A finished game opens the next one, and never resets the child's progress there.
import { expect, test } from 'vitest';
import { session } from '../../src/app/session';
import { gamesOf } from '../../src/catalogue';
import { keepProgress, progressOf } from '../../src/catalogue/progress';

test.each([
  { clean: true, later: undefined, now: ['fullycomplete', 'canplay'] },
  { clean: false, later: undefined, now: ['playedwithhint', 'cannotplay'] },
  { clean: true, later: true, now: ['fullycomplete', 'fullycomplete'] },
])('clean: $clean, the next one finished before: $later', ({ clean, later, now }) => {
  // A new name for each case keeps the progress of one case out of the next.
  session.avatarName = crypto.randomUUID();
  const [first, next] = gamesOf('numbersense1');
  // The next game is finished first here, so finishing the first one afterwards would show if it
  // lowered 'fullycomplete' to 'canplay'.
  if (later) keepProgress(next, true);
  keepProgress(first, clean);
  expect([progressOf(first), progressOf(next)]).toEqual(now);
});
