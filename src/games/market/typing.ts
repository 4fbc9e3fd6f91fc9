// Lets the child type a sum of money into a card.
import { note } from '../../widgets/answers/note';
import { NumberPad } from '../../widgets/answers/pad';
import type { Card } from '../../widgets/look/card';
import type { Answer, Stage } from '../../widgets/stage/stage';

/** Returns a function that waits for the amount as the answer of a question. */
export function hearAmount(stage: Stage, box: Card, amount: number) {
  const pad = new NumberPad(stage, [box], { most: 4 });
  return async (): Promise<Answer> => {
    const given = await pad.typed(amount);
    if (given.right) pad.putAway();
    return given;
  };
}

/** Waits for the amount as a step of a question. */
export const typeAmount = (stage: Stage, box: Card, amount: number) => note(stage, [box], [amount], { most: 4 });
