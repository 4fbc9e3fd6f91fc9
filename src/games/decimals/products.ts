// Steps that all products of decimals share: the first number moves aside when it is built, and the result is typed.
import type { Stage } from '../../widgets/stage/stage';
import { Amount, Table } from './amount';
import { build } from './build';
import { KINDS } from './hundreds';
import { boards } from './mats';
import { getOff } from './monsters';
import { ASIDE, move, RESULT, type Sum, TRAY, WORK } from './sums';
import { writeAnswer } from './writing';

/** Lets the child build the first number of the task. It then makes room for the second one. */
export async function buildFirst(stage: Stage<'decimals'>, sum: Sum, wanted: number) {
  const table = new Table(stage, boards(1, WORK));
  const amount = new Amount(stage, boards(1, WORK));
  sum.light(0);
  stage.ask('showWholes');
  await build(stage, { amount, wanted, words: sum.line.texts[0], kinds: KINDS, tray: TRAY });
  await move(table, boards(1, ASIDE), amount);
  sum.light(2);
  return { table, amount };
}

/** Asks for the product, which the pieces on the table show. */
export async function writeProduct(stage: Stage<'decimals'>, sum: Sum, table: Table, amount: Amount, worth: number) {
  sum.light();
  await move(table, boards(Math.ceil(worth / 100), RESULT), amount);
  stage.ask('writeDecimal');
  await writeAnswer(stage, sum, {
    right: worth / 100,
    shown: [amount],
    sentence: [...sum.words, '=', String(worth / 100)],
    cheer: () => void getOff(stage, [amount], table),
  });
}
