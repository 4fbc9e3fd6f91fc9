// A sum of money that the child types into a card.

import { note } from '../../widgets/answers/note';
import { NumberPad } from '../../widgets/answers/pad';
import type { Card } from '../../widgets/look/card';
import type { Answer, Stage } from '../../widgets/stage/stage';

/** The last step of a question: its answer. */
export function hearAmount(stage: Stage, box: Card, amount: number) {
  const pad = new NumberPad(stage, [box], { most: 4 });
  return async (): Promise<Answer> => {
    const given = await pad.typed(amount);
    if (given.right) pad.putAway();
    return given;
  };
}

/** A step on the way. */
export const typeAmount = (stage: Stage, box: Card, amount: number) => note(stage, [box], [amount], { most: 4 });
