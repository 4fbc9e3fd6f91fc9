// The last step of most games on decimals: the number is written, and outlined on the pieces that show it.
import { PALETTE } from '../../colours';
import { NumberPad } from '../../widgets/answers/pad';
import type { TaskCard } from '../../widgets/look/task';
import type { LinePart } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { Answer, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Amount } from './amount';
import type { Ground } from './grounds';

interface Written {
  /** What is typed, and the amounts that show it. */
  right: number;
  shown: readonly Amount[];
  /** The task as a whole, once it is solved. */
  sentence: readonly LinePart[];
  /** So many characters at most. */
  most?: number;
  /** So many of them before a point. */
  wholes?: number;
  /** A wrong number stays, to be corrected. */
  keeps?: true;
  /** Forms that are refused though their value is right. */
  refused?: RegExp;
  /** Joy after the answer: a wave through the pieces as a rule. */
  cheer?(): void;
  /** Hundredths that one stands for, where the answer tells how often something fits. */
  unit?: number;
}

/** The game's answer, with a decimal point. The typed number runs over the pieces: too little or too much is seen. */
export async function writeAnswer(stage: Stage<'decimals'>, task: TaskCard, answer: Written) {
  const { right, shown, sentence, most = 4, wholes, keeps, refused, unit = 100 } = answer;
  const { cheer = () => shown.forEach(amount => void amount.shine()) } = answer;
  const box = task.boxes.at(-1)!;
  const pad = new NumberPad(stage, [box], { signs: '.', most, wholes, empties: keeps && 'none' });
  const marks = stage.part();
  const hear = async (): Promise<Answer & { typed: readonly string[] }> => {
    const given = await pad.typed(right);
    return { ...given, right: given.right && !refused?.test(given.typed[0]) };
  };
  await stage.solve(hear, {
    async act({ typed: [words] }) {
      for (const { ground, first } of shown) outline(marks, ground, Math.round(Number(words) * unit), first);
      sound('key');
      await stage.pause(600);
    },
    giveBack: () => marks.clear(),
  });
  marks.clear();
  task.complete(sentence);
  cheer();
}

/** Frames round all that an amount covers. */
export function outline(on: Surface, ground: Ground, amount: number, first = 0) {
  for (const { x, y, width, height } of ground.round(first, amount))
    on.rect(x, y, width - 4, height - 4, PALETTE.paper, 4)
      .setFillStyle()
      .setStrokeStyle(5, PALETTE.ink);
}
