// The rules of sharing a cake in a ratio such as 2 : 3. In each round one plate gets 2 pieces and the other 3.
import { highestCommonFactor } from '../../maths/numbers';
import { cut, equal, type Outline, strips } from '../../maths/polygons';
import { inLines } from '../../widgets/amounts/inLines';
import { allNew, type Random, shuffle } from '../chance';

/** The width of a whole cake, in pixels. */
const SIZE = 196;

/** The numbers of pieces in a round cake, and the columns and rows of a square one. */
const ROUND = [3, 5, 7, 8] as const;
const SQUARE = { 4: [2, 2], 8: [4, 2], 16: [4, 4] } as const;
type Pieces = (typeof ROUND)[number] | keyof typeof SQUARE;

export interface Share {
  /** The ratio in lowest terms. */
  ratio: readonly [number, number];
  pieces: Pieces;
  round: boolean;
}

/** The number of full rounds, the pieces on each plate after them, and the pieces that are left over. */
export function sharesOf({ ratio: [first, second], pieces }: Share) {
  const { full: rounds, rest } = inLines(pieces, first + second);
  return { rounds, shares: [first * rounds, second * rounds] as const, rest };
}

/** All combinations of a cake and a ratio that the game can ask. The terms go up to 5: a plate has no room for longer rows. */
function cakes(): Share[] {
  const sizes = [
    ...ROUND.map(pieces => ({ pieces, round: true })),
    ...([4, 8, 16] as const).map(pieces => ({ pieces, round: false })),
  ];
  return sizes.flatMap(size =>
    [1, 2, 3, 4, 5].flatMap(first =>
      [1, 2, 3, 4, 5]
        .filter(second => first !== second && highestCommonFactor(first, second) === 1 && first + second <= size.pieces)
        .map(second => ({ ...size, ratio: [first, second] as const })),
    ),
  );
}

/**
 * Draws the questions: first cakes that are enough for one round, then for several. No ratio comes twice, not even reversed.
 */
export const sharesIn = (random: Random, rounds: number): Share[] =>
  allNew(
    () => {
      const all = shuffle(random, cakes());
      const once = all.filter(share => sharesOf(share).rounds === 1);
      const often = all.filter(share => sharesOf(share).rounds > 1);
      return [...once.slice(0, 3), ...often.slice(0, 3)].slice(0, rounds);
    },
    ({ ratio }) => [...ratio].sort(),
  );

/** The outlines of the pieces in the cake, around its middle. */
export function piecesOf({ pieces, round }: Share): Outline[] {
  if (round) return cut('circle', SIZE, equal(pieces));
  const [columns, rows] = SQUARE[pieces as keyof typeof SQUARE];
  const side = SIZE / columns;
  return Array.from({ length: rows }, (_, row) =>
    strips(SIZE, side, equal(columns)).map(piece =>
      piece.map(({ x, y }) => ({ x, y: y + (row - (rows - 1) / 2) * side })),
    ),
  ).flat();
}

/** The angle of a piece on a plate, where its tip points up, and its width at that angle. */
export function onPlate({ pieces, round }: Share, index: number) {
  if (!round) return { angle: 0, width: SIZE / SQUARE[pieces as keyof typeof SQUARE][0] };
  const half = Math.PI / pieces;
  return { angle: 180 - (360 * (index + 0.5)) / pieces, width: (SIZE / 2) * Math.max(1, 2 * Math.sin(half)) };
}
