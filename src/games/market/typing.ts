// A sum of money that the child types into a card.
import type { Card } from '../../widgets/card';
import { NumberPad } from '../../widgets/pad';
import type { Answer, Stage } from '../../widgets/stage';

/** The last step of a question: its answer. Asked again, the child types anew. */
export function typing(stage: Stage, box: Card, amount: number) {
  const pad = new NumberPad(stage, [box]);
  return async (): Promise<Answer> => {
    const given = await pad.typed(amount);
    if (given.right) pad.putAway();
    return given;
  };
}

/** A step on the way: the child goes on until the sum is right. */
export async function type(stage: Stage, box: Card, amount: number) {
  const typed = typing(stage, box, amount);
  while (!stage.check((await typed()).right));
  box.mood = 'right';
}
