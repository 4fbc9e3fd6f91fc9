// Things are brought to their places, or taken one by one.
import type { Choice, Move, Stage, Thing } from '../stage/stage';

/** What is the same again and again the child does so often; then it has seen how it goes, and the others follow. */
export const BY_HAND = 3;

/** One that was brought rightly. What does not belong there goes back to where it lay, and costs nothing. */
export async function bring<Piece extends Thing>(
  stage: Stage,
  choice: Choice<Piece, Piece, Thing> & { drag: readonly Piece[]; to: readonly Thing[] },
  next: Move,
  /** Without a place it was tapped. */
  belongs: (piece: Piece, to?: Thing) => boolean,
): Promise<Piece> {
  const homes = new Map(choice.drag.map(piece => [piece, { x: piece.x, y: piece.y }]));
  for (;;) {
    const { thing, to } = await stage.move(choice, () => next);
    if (stage.check(belongs(thing, to), thing)) return thing;
    await stage.glide(thing, homes.get(thing)!, 250);
  }
}

/**
 * All of them, in any order, as fast as the child likes; ends when all are there. With a goal they can be dragged there too, or
 * `anywhere`; a tap will do.
 */
export async function oneByOne<Piece extends Thing>(
  stage: Stage,
  things: readonly Piece[],
  take: (thing: Piece) => unknown,
  goal?: Thing,
  drop: 'there' | 'anywhere' = 'there',
) {
  const left = [...things];
  const taken: unknown[] = [];
  while (left.length) {
    const drag = goal ? left : [];
    const choice = { tap: left, drag, to: goal && drop === 'there' ? [goal] : undefined };
    const { thing } = await stage.move(choice, () => ({ thing: left[0], to: goal }));
    left.splice(left.indexOf(thing), 1);
    taken.push(take(thing));
  }
  await Promise.all(taken);
}
