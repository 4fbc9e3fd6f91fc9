// Two parts of an answer that several games ask for: a formula to choose among three, and a number to type.
import type { AnswerPart } from '../../widgets/answers/answerParts';
import { choose } from '../../widgets/answers/choose';
import { NumberPad } from '../../widgets/answers/pad';
import type { Card } from '../../widgets/look/card';
import { sound } from '../../widgets/stage/sounds';
import type { Answer, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { Tick } from '../../widgets/stage/tick';
import { isWhole } from './figure';

/** The middle of the column beside the picture. */
export const COLUMN = 784;

interface Formula {
  /** The letter for what the formula gives, such as "A". */
  name: string;
  formula: string;
  /** The formula with numbers instead of letters. */
  numbers: string;
}

/** Lets the child choose the formula. The right one moves up, and numbers replace its letters. */
export function formulaStep(
  stage: Stage,
  /** Holds the cards, which stay until the game clears it. */
  desk: Surface,
  { name, formula, numbers }: Formula,
  formulas: readonly string[],
  top = 62,
): AnswerPart {
  const look = { width: 308, height: 84, size: 34 };
  let laid: { cards: readonly Card[]; tick: Tick } | undefined;
  const lay = () => ({
    cards: formulas.map((other, i) => desk.card(COLUMN, top + 44 + i * 96, `${name} = ${other}`, look)),
    tick: new Tick(desk),
  });
  return {
    hear: () => {
      laid ??= lay();
      return choose(stage, laid.cards, laid.tick, laid.cards[formulas.indexOf(formula)]);
    },
    act: async ({ right }) => {
      if (!right) return;
      const { cards, tick } = laid!;
      const found = cards[formulas.indexOf(formula)];
      tick.destroy();
      for (const card of cards) if (card !== found) card.destroy();
      found.mood = 'right';
      await stage.glide(found, { x: COLUMN, y: top + 44 }, 400);
      sound('spin');
      found.words = `${name} = ${numbers}`;
      await stage.pause(300);
    },
  };
}

/** The rules of the number pad. Two digits are enough, since results with π are rounded. */
export const KEYS = { most: 2 };

/** Lets the child type a whole number into a new box. After the right number the pad disappears. */
export function numberStep(stage: Stage, desk: Surface, y: number, number: number, unit: string) {
  let laid: { box: Card; pad: NumberPad } | undefined;
  const lay = () => {
    const box = desk.card(COLUMN - 14, y, '', { width: 156, height: 96, size: 54 });
    desk.text(COLUMN + 104, y, unit, 44);
    if (!isWhole(number)) desk.text(COLUMN - 120, y, '≈', 44);
    return { box, pad: new NumberPad(stage, [box], KEYS) };
  };
  return {
    hear: () => {
      laid ??= lay();
      return laid.pad.typed(Math.round(number));
    },
    act: ({ right }: Answer) => {
      if (!right) return;
      laid!.box.mood = 'right';
      laid!.pad.putAway();
    },
  };
}
