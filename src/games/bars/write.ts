// The child types fractions into the task: those that bars or pieces show, and the answer.
import { areEqual, type Fraction } from '../../maths/fraction';
import { type AnswerPart, inParts } from '../../widgets/answers/answerParts';
import { type Noting, note } from '../../widgets/answers/note';
import { NumberPad, type PadKeys } from '../../widgets/answers/pad';
import { accept } from '../../widgets/answers/typedFraction';
import type { Card } from '../../widgets/look/card';
import type { TaskCard } from '../../widgets/look/task';
import { BOX, type LinePart } from '../../widgets/look/writing';
import type { Stage } from '../../widgets/stage/stage';

/** Waits until the child has typed the numbers. Wrong ones cost nothing. */
export const writeNumbers = (stage: Stage, boxes: readonly Card[], numbers: readonly number[], look: Noting = {}) =>
  note(stage, boxes, numbers, { most: 2, marks: true, again: 'kept', ...look });

/** Asks for the fraction that a bar shows, counted in its cubes: for two of six cubes, 2/6 is right and 1/3 isn't. */
export const writeCubes = (stage: Stage, boxes: readonly Card[], shown: Fraction) =>
  writeNumbers(stage, boxes, shown, { empties: 'all' });

/**
 * Asks for the fraction that a bar shows, in any terms. The fraction in the task isn't accepted for a bar that was repeated. Then
 * the typed numbers change to those of the cubes, with which the sum goes on.
 */
export async function writeBar(
  stage: Stage,
  boxes: readonly Card[],
  shown: Fraction,
  [, printed]: Fraction,
  again: PadKeys['again'],
) {
  await note(stage, boxes, shown, {
    most: 2,
    marks: true,
    empties: 'all',
    again,
    fits: ([over, under]) => areEqual([over, under], shown) && under !== printed,
  });
  for (const [i, box] of boxes.entries()) box.words = String(shown[i]);
}

export interface AnswerKeys extends PadKeys {
  /** The largest denominator that is accepted. By default there is none. */
  mostParts?: number;
}

/** Asks for the answer, in any terms. */
export async function writeAnswer(
  stage: Stage,
  boxes: readonly Card[],
  right: Fraction,
  act: (typed: Fraction) => Promise<void>,
  { mostParts, ...keys }: AnswerKeys,
) {
  const pad = new NumberPad(stage, boxes, { most: 2, empties: 'all', ...keys });
  return stage.solve(
    async () => {
      const given = await pad.typed(...right);
      const [over, under] = given.typed.map(Number);
      return accept(given, [over, under], right, mostParts);
    },
    { act: ({ typed }) => act(typed) },
  );
}

/** Asks for an answer of zero: first as a fraction with any denominator, then as the number 0. */
export async function writeNothing(
  stage: Stage<'bars'>,
  task: TaskCard,
  boxes: readonly Card[],
  [, parts]: Fraction,
  sentence: (typed: Fraction) => LinePart[],
  { mostParts = Number.POSITIVE_INFINITY, ...keys }: AnswerKeys = {},
) {
  const pad = new NumberPad(stage, boxes, { most: 2, empties: 'all', again: 'kept', ...keys });
  let last: NumberPad;
  const done: LinePart[] = [];
  const asFraction: AnswerPart = {
    async hear() {
      const given = await pad.typed(0, parts);
      const [over, under] = given.typed.map(Number);
      return { ...given, right: over === 0 && under > 0 && under <= mostParts };
    },
    act({ right }) {
      if (!right) return;
      done.push(...sentence([0, Number(boxes[1].words)]), '=');
      pad.putAway();
      task.write([...done, BOX]);
      stage.askAnew('writeWhole');
      last = new NumberPad(stage, task.boxes, { most: 1, marks: true });
    },
  };
  await stage.solve(...inParts(asFraction, { hear: () => last.typed(0) }));
  task.complete([...done, 0]);
}
