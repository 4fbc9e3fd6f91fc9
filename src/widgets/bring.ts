// A thing is brought to its place. What does not belong there goes back to where it lay, and costs nothing.
import type { Choice, Move, Stage, Thing } from './stage';

/** The thing that was brought rightly. `next` is one that would be right. */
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
