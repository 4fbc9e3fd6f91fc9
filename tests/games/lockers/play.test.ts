// What a child can do at the lockers besides answering right.
import { expect, test } from 'vitest';
import { child, open, ready, reports, untilReported } from '../../play/atPlay';

/** Turns the wheels of some rows, the longest first, until they show these numbers. */
async function dial(...rows: string[]) {
  for (const row of rows) {
    for (const [i, digit] of [...row].entries()) {
      const wheel = child.named(`wheel ${i + 1} of ${10 ** (row.length - 1)}`);
      for (let turn = 0; turn < Number(digit); turn++) await child.tap(wheel);
    }
  }
}

test.for([
  { is: 'on the longest strip alone', rows: ['6542'] },
  { is: 'in every row as far as it goes', rows: ['6542', '542', '42', '2'] },
  { is: 'digit by digit', rows: ['6000', '500', '40', '2'] },
])('the biggest number of 4, 5, 2 and 6 can be set $is', async ({ rows }) => {
  await open('pv1_4level1');
  await dial(...rows);
  await child.tap(child.named('tick'));
  await child.until(() => reports.length);
  expect(reports[0].tries).toBe(0);
});

test.for([
  { is: 'in another order', rest: '0024' },
  { is: 'with a digit that was not given', rest: '0044' },
])('the tick does nothing while a digit is missing, and a number $is is wrong', async ({ rest }) => {
  await open('pv1_4level1');
  await dial('6500');
  expect(child.touchable()).not.toContain(child.named('tick'));
  await dial(rest);
  await child.tap(child.named('tick'));
  await ready();
  await untilReported();
  expect(reports[0].tries).toBe(1);
});
