// A step inside a question: the child tries until it is right, and a wrong try costs nothing.
import { Card } from './card';
import type { Answer, Stage } from './stage';

/** As `stage.solve`, but for the verdict, which is the last step's. */
export async function step<Given extends Answer>(
  stage: Stage,
  hear: () => Promise<Given>,
  acts: { act?(given: Given): void | Promise<void>; giveBack?(given: Given): void | Promise<void> } = {},
): Promise<Given> {
  for (;;) {
    const given = await hear();
    const { right, things = [] } = given;
    await acts.act?.(given);
    for (const thing of things) if (thing instanceof Card) thing.mood = right ? 'right' : 'locked';
    if (stage.check(right, things[0])) return given;
    await acts.giveBack?.(given);
  }
}
