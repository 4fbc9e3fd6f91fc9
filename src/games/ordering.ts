// Four things are put in order of size, in a row of boxes: crocodiles between them open their mouths to the larger one.
import { Crocodile } from '../widgets/crocodile';
import { Slots } from '../widgets/slots';
import type { Spot, Stage, Thing } from '../widgets/stage';
import { type Random, shuffle } from './chance';

export const FIRST = ['smallest', 'largest'] as const;
export type First = (typeof FIRST)[number];

const BOX = { width: 164, height: 206, y: 165 };
const PITCH = BOX.width + 92;
const boxAt = (i: number) => 96 + PITCH * i;
/** Things stand in a box on its step. */
const STEP = 14;
const FLOOR = BOX.y + BOX.height / 2 - 12;
/** In a box there is so much room for a thing, and as much for it on the table. */
export const ROOM = { width: 148, height: 160 };
/** Where things stand on the table before they are put in order. */
export const looseAt = (i: number): Spot => ({ x: 92 + 168 * i, y: 436 });

/**
 * All sets that can be put in order by eye, the smallest first: each is at least `near` times the one before it, and the
 * largest at most `far` times the smallest, so that both can be drawn to scale.
 */
export function apart<Name extends string>(
  sizes: Readonly<Record<Name, number>>,
  count: number,
  { near, far }: { near: number; far: number },
): Name[][] {
  const all = (Object.keys(sizes) as Name[]).sort((one, other) => sizes[one] - sizes[other]);
  const fits = (row: readonly Name[], name: Name) =>
    !row.length || (sizes[name] >= near * sizes[row.at(-1)!] && sizes[name] <= far * sizes[row[0]]);
  const grow = (row: readonly Name[]): Name[][] =>
    row.length === count ? [[...row]] : all.filter(name => fits(row, name)).flatMap(name => grow([...row, name]));
  return grow([]);
}

/** Another order than from small to large or back: that would be solved already. */
export function muddled<Name>(things: readonly Name[], random: Random): Name[] {
  const order = shuffle([...things], random);
  const isSolved = [things, [...things].reverse()].some(row => row.every((name, i) => name === order[i]));
  return isSolved ? muddled(things, random) : order;
}

const high = ({ height, scaleY }: Thing) => height * scaleY;

interface Row {
  /** The right order, from left to right. */
  pieces: readonly Thing[];
  first: First;
  /** The right order has been found: shows why it is right, from the smallest thing to the largest. */
  celebrate(pieces: readonly Thing[]): Promise<void>;
}

export async function putInOrder(stage: Stage, { pieces, first, celebrate }: Row) {
  const grows = first === 'smallest';
  const boxes = pieces.map((_, i) =>
    stage
      .rect(boxAt(i), BOX.y, BOX.width, BOX.height, 0xffffff, 20)
      .setStrokeStyle(5, 0x2f6fb0)
      .setName(`box ${i + 1}`),
  );
  // Steps show the way without a word.
  const steps = pieces.map((_, i) => {
    const height = STEP + 36 * (grows ? i : pieces.length - 1 - i);
    return stage.rect(boxAt(i), FLOOR - height / 2, BOX.width - 44, height, 0xe3edf7, 8);
  });
  const signs = pieces.slice(1).map((_, i) => new Crocodile(stage, boxAt(i + 0.5), BOX.y, grows ? '<' : '>', 88));
  for (const piece of pieces) stage.box.bringToTop(piece);

  const inBox = (i: number): Spot => ({ x: boxAt(i), y: FLOOR - high(pieces[i]) / 2 });
  const slots = new Slots(stage, pieces, new Map(boxes.map((box, i) => [box as Thing, pieces[i]])), {
    spot: (slot, piece) => ({ x: slot.x, y: FLOOR - high(piece) / 2 }),
    replaces: true,
  });
  const { right } = await stage.solve(() => slots.filled(), {
    reveal: async () => void (await Promise.all(pieces.map((piece, i) => stage.glide(piece, inBox(i), 500)))),
  });
  if (!right) return;
  for (const step of steps) void stage.tween(step, { alpha: 0 });
  for (const sign of signs) void sign.snap(2);
  const ordered = grows ? pieces : [...pieces].reverse();
  void celebrate(ordered);
}
