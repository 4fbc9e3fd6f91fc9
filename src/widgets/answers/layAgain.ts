// Laying something again and again, until two rows are equally long.
import type { GrowingRow } from '../../maths/growingRows';
import { sound } from '../stage/sounds';
import type { Stage, Thing } from '../stage/stage';
import { bring } from './bring';

/** A row on the table that grows by whole blocks. */
export interface Growing {
  readonly row: GrowingRow;
  /** What the child takes to lay its block once more: it lies over the last one, which stays. */
  readonly hand?: Thing;
  /** Where the next block will lie; a pale one stands there. */
  readonly gap?: Thing;
  /** A block that is dropped anywhere here comes to the gap as well. */
  readonly band?: Thing;
  /** Draws the row as it is. */
  draw(): void;
  /** The child may take up a block, and sees where it goes if the row may grow. */
  offer(grows: boolean): void;
  grow(): void;
}

/** The child lays fractions again and again, as long as one of them may grow. No hand shows what it has just done. */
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

/** The row that the child makes longer. A block that does not fit goes back to where it lay. */
async function longer(stage: Stage, all: readonly Growing[], growing: readonly Growing[]): Promise<Growing> {
  const hands = all.map(({ hand }) => hand!);
  const placesOf = ({ gap, band }: Growing) => [gap!, ...(band ? [band] : [])];
  const choice = { tap: hands, drag: hands, to: growing.flatMap(placesOf) };
  const rowOf = (hand: Thing) => all[hands.indexOf(hand)];
  const fits = (hand: Thing, to?: Thing) =>
    growing.includes(rowOf(hand)) && (!to || placesOf(rowOf(hand)).includes(to));
  return rowOf(await bring(stage, choice, { thing: growing[0].hand!, to: growing[0].gap! }, fits));
}
