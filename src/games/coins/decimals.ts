// Adding and taking away decimals: coins of 1, of a tenth and of a hundredth. Each column's digit is written first, then the
// whole number.
import { columnsOf, TEN } from '../../maths/columns';
import { note } from '../../widgets/note';
import { NumberPad } from '../../widgets/pad';
import type { Stage } from '../../widgets/stage';
import type { Activity } from '../activity';
import { Gifts } from './gifts';
import { differences, type Sum, sums } from './questions';
import type { Sheet } from './sheet';
import { laySum, work } from './sums';

/** Each sign has a box of its own: right ones stay after a wrong answer. */
async function writeNumber(stage: Stage<'coins'>, sheet: Sheet, hundredths: number) {
  const boxes = sheet.askDecimal();
  const pad = new NumberPad(stage, boxes, { signs: '.', most: 1, keeps: true });
  const { right } = await stage.solve(() => pad.typed(...(hundredths / 100).toFixed(2)));
  if (right) sheet.readOnce(boxes);
  return right;
}

const decimals = (sign: 1 | -1): Activity<'coins', Sum, Gifts> => ({
  family: 'coins',
  /** In hundredths. */
  questions: sign > 0 ? sums('decimals') : differences('decimals'),
  // One where ten small coins become a bigger one, or the other way round.
  teaches: [
    ({ first, second }) => {
      const least = (first % TEN) + sign * (second % TEN);
      return least < 0 || least >= TEN;
    },
  ],

  async play(stage, question, gifts = new Gifts()) {
    const laid = laySum(stage, sign > 0 ? 'coin-arcade' : 'coin-studio', question, sign, gifts, {
      columns: 3,
      isDecimal: true,
    });
    const result = question.first + sign * question.second;
    await work(stage, laid);
    laid.sheet.askDigits();
    stage.ask('writeDigits');
    await note(stage, laid.sheet.boxes, columnsOf(result, 3), { most: 1, keeps: true });
    stage.ask('writeDecimal');
    const isRight = await writeNumber(stage, laid.sheet, result);
    return gifts.after(isRight);
  },
});

export const addingDecimals = decimals(1);
export const takingDecimals = decimals(-1);
