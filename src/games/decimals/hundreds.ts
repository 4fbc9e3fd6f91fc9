// Amounts in hundredths, and the pieces that make them: wholes, strips of ten and single squares.

/** The kinds of pieces from the largest to the smallest, as they lie. */
export const KINDS = ['whole', 'strip', 'square'] as const;
export type Kind = (typeof KINDS)[number];

export const WORTH: Record<Kind, number> = { whole: 100, strip: 10, square: 1 };

export const worth = (pieces: readonly Kind[]) => pieces.reduce((sum, kind) => sum + WORTH[kind], 0);

/** The digit of an amount for this kind of piece. For wholes it can be above 9. */
export const digit = (amount: number, kind: Kind) => {
  const count = Math.floor(amount / WORTH[kind]);
  return kind === 'whole' ? count : count % 10;
};

/** The fewest pieces that make an amount. */
export const piecesFor = (amount: number): Kind[] => KINDS.flatMap(kind => Array<Kind>(digit(amount, kind)).fill(kind));

/** The kind that ten of these merge into. */
export const larger = (kind: Kind): Kind | undefined => KINDS[KINDS.indexOf(kind) - 1];
/** The kind that one of these splits into. */
export const smaller = (kind: Kind): Kind | undefined => KINDS[KINDS.indexOf(kind) + 1];

/** The smallest kind of which there are at least ten pieces. */
export const full = (pieces: readonly Kind[]) =>
  KINDS.toReversed().find(kind => larger(kind) && pieces.filter(piece => piece === kind).length >= 10);

/** The first hundredth of each piece, when they lie one after another. */
export function begins(pieces: readonly Kind[], first = 0): number[] {
  let next = first;
  return pieces.map(kind => {
    next += WORTH[kind];
    return next - WORTH[kind];
  });
}

/** Writes an amount as a decimal: 135 is "1.35", and 140 with one place is "1.4". */
export const decimal = (amount: number, places = 2) => (amount / 100).toFixed(places);
