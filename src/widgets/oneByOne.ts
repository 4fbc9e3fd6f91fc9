// The child takes one thing after another, in any order, until all are taken.
import type { Stage, Thing } from './stage';

/** With a goal they can be dragged there too; a tap will do. */
export async function oneByOne<Piece extends Thing>(
  stage: Stage,
  things: readonly Piece[],
  take: (thing: Piece) => unknown,
  goal?: Thing,
) {
  const left = [...things];
  while (left.length) {
    const thing = goal
      ? (await stage.move({ tap: left, drag: left, to: [goal] }, () => ({ thing: left[0], to: goal }))).thing
      : await stage.touch(left, () => left[0]);
    left.splice(left.indexOf(thing), 1);
    await take(thing);
  }
}
