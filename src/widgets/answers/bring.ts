// Lets the child bring pieces to their places, or collect things one by one.
import type { Choice, Move, Stage, Thing } from '../stage/stage';
import { homesOf } from '../stage/thing';

/** In a long row of equal moves the child makes this many. The game makes the rest by itself. */
export const BY_HAND = 3;

/**
 * Waits until the child brings a piece to where it belongs, and returns that piece. A wrong one glides back and costs nothing.
 */
export async function bring<Piece extends Thing>(
  stage: Stage,
  choice: Choice<Piece, Piece, Thing> & { drag: readonly Piece[]; to: readonly Thing[] },
  next: Move,
  /** Whether the piece belongs there. A tapped piece comes without a place. */
  belongs: (piece: Piece, to?: Thing) => boolean,
): Promise<Piece> {
  const homes = homesOf(choice.drag);
  for (;;) {
    const { thing, to } = await stage.move(choice, () => next);
    if (stage.check(belongs(thing, to), thing)) return thing;
    await stage.glide(thing, homes.get(thing)!, 250);
  }
}

/**
 * Lets the child collect all the things, in any order and as fast as it likes. A tap on a thing is enough. With a `goal` it can
 * also be dragged: onto the goal, or to any place if `drop` is 'anywhere'.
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
