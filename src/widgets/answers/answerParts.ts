// An answer in several parts. A wrong part is a wrong answer; the child then tries only that part again.
import type { Card } from '../look/card';
import { sound } from '../stage/sounds';
import type { Acts, Answer, Stage } from '../stage/stage';
import { NumberPad, type PadKeys } from './pad';

export interface AnswerPart extends Pick<Acts, 'act' | 'giveBack'> {
  hear(): Promise<Answer>;
}

/** Asks for one part after another. The answer is right with the last one. Use it as `stage.solve(...inParts(one, other))`. */
export function inParts(...parts: readonly AnswerPart[]) {
  const open = [...parts];
  const hear = async () => {
    for (;;) {
      const given = await open[0].hear();
      if (!given.right || open.length === 1) return given;
      await open[0].act?.(given);
      sound('chime');
      open.shift();
    }
  };
  const acts: Acts = {
    act: given => open[0].act?.(given),
    giveBack: given => open[0].giveBack?.(given),
  };
  return [hear, acts] as const;
}

/** Makes a part of the answer from each box, typed on a number pad of its own. A right box stays green. */
export const typedInTurn = (
  stage: Stage,
  boxes: readonly Card[],
  numbers: readonly (string | number)[],
  keys: PadKeys = {},
): AnswerPart[] =>
  boxes.map((box, i) => {
    let pad: NumberPad | undefined;
    return {
      hear() {
        pad ??= new NumberPad(stage, [box], { ...keys, marks: true });
        return pad.typed(numbers[i]);
      },
      act({ right }) {
        if (!right) return;
        box.mood = 'right';
        pad!.putAway();
      },
    };
  });
