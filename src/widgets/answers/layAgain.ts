// Lets the child lay blocks again and again, until two rows are equally long.
import type { GrowingRow } from '../../maths/growingRows';
import { sound } from '../stage/sounds';
import type { Stage, Thing } from '../stage/stage';
import { bring } from './bring';

/** A row on the table that grows by one block at a time. */
export interface Growing {
  readonly row: GrowingRow;
  /** The block that the child takes to make the row longer. It lies on top of the last one, which stays. */
  readonly hand?: Thing;
  /** The pale block that shows where the next one belongs. */
  readonly gap?: Thing;
  /** The area of the whole row. A block that is dropped here goes to the gap. */
  readonly band?: Thing;
  draw(): void;
  /** Lets the child take a block, and shows the gap if the row can grow. */
  offer(grows: boolean): void;
  grow(): void;
}

/**
 * Lets the child lay blocks as long as a row can grow. `isKnown`: the child has just done the same, so the hand doesn't show it.
 */
export async function layAgain(
  stage: Stage,
  all: readonly Growing[],
  mayGrow: (one: Growing) => boolean,
  isKnown = false,
) {
  for (let laid = 0; ; laid++) {
    const growing = all.filter(mayGrow);
    if (!growing.length) break;
    for (const one of all) one.offer(growing.includes(one));
    if (!laid && !isKnown) stage.point(growing[0].hand!);
    const one = await longer(stage, all, growing);
    sound('snap');
    one.grow();
  }
  for (const one of all) one.draw();
}

/** Waits until the child lays a block, and returns its row. A block that does not fit goes back to where it lay. */
async function longer(stage: Stage, all: readonly Growing[], growing: readonly Growing[]): Promise<Growing> {
  const hands = all.map(({ hand }) => hand!);
  const placesOf = ({ gap, band }: Growing) => [gap!, ...(band ? [band] : [])];
  const choice = { tap: hands, drag: hands, to: growing.flatMap(placesOf) };
  const rowOf = (hand: Thing) => all[hands.indexOf(hand)];
  const fits = (hand: Thing, to?: Thing) =>
    growing.includes(rowOf(hand)) && (!to || placesOf(rowOf(hand)).includes(to));
  return rowOf(await bring(stage, choice, { thing: growing[0].hand!, to: growing[0].gap! }, fits));
}
