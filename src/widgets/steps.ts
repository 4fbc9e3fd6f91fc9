// Several steps to one answer: a wrong step is a wrong answer, and the child goes on where it is.
import { play } from './sounds';
import type { Answer } from './stage';

export interface Step {
  hear(): Promise<Answer>;
  /** Acts the step out, right or wrong. */
  act?(given: Answer): void | Promise<void>;
  /** It was wrong, and is asked again. */
  giveBack?(given: Answer): void | Promise<void>;
}

/** One step after another; the answer is right with the last of them. For `stage.solve(...inSteps(one, other))`. */
export function inSteps(...steps: readonly Step[]) {
  const open = [...steps];
  const hear = async () => {
    for (;;) {
      const given = await open[0].hear();
      if (!given.right || open.length === 1) return given;
      await open[0].act?.(given);
      play('chime');
      open.shift();
    }
  };
  const acts = {
    act: (given: Answer) => open[0].act?.(given),
    giveBack: (given: Answer) => open[0].giveBack?.(given),
  };
  return [hear, acts] as const;
}
