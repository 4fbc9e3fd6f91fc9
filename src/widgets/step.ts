// A step inside a question: the child tries until it is right, and a wrong try costs nothing.
import { Card } from './card';
import type { Answer, Stage } from './stage';

/** Hears answers and has them acted out until it is over: `stage.solve` does so for the question, `step` for a step. */
export type Judging = <Given extends Answer>(
  hear: () => Promise<Given>,
  acts?: { act?(given: Given): void | Promise<void>; giveBack?(given: Given): void | Promise<void> },
) => Promise<Given>;

/** In some reports steps count as tries; not all of them do. */
export const step =
  (stage: Stage, counted: 'all' | 'wrong' | 'none' = 'all'): Judging =>
  async (hear, acts = {}) => {
    for (;;) {
      const given = await hear();
      const { right, things = [] } = given;
      await acts.act?.(given);
      for (const thing of things) if (thing instanceof Card) thing.mood = right ? 'right' : 'locked';
      const isCounted = counted === 'all' || (counted === 'wrong' && !right);
      if (stage.check(right, things[0], isCounted)) return given;
      await acts.giveBack?.(given);
    }
  };

/** The question itself. */
export const last =
  (stage: Stage): Judging =>
  (hear, acts) =>
    stage.solve(hear, acts);
