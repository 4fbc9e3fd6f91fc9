// Amounts in hundredths as pieces: wholes, strips of ten and single squares. Nothing here draws.

/** The largest first: so they lie, each beginning where the one before ends. */
export const KINDS = ['whole', 'strip', 'square'] as const;
export type Kind = (typeof KINDS)[number];

export const WORTH: Record<Kind, number> = { whole: 100, strip: 10, square: 1 };

export const worth = (pieces: readonly Kind[]) => pieces.reduce((sum, kind) => sum + WORTH[kind], 0);

/** How many pieces of a kind an amount has when ten always become one. */
export const digit = (amount: number, kind: Kind) => {
  const count = Math.floor(amount / WORTH[kind]);
  return kind === 'whole' ? count : count % 10;
};

/** The fewest pieces that make an amount. */
export const piecesFor = (amount: number): Kind[] => KINDS.flatMap(kind => Array<Kind>(digit(amount, kind)).fill(kind));

/** What ten of a kind become. */
export const larger = (kind: Kind): Kind | undefined => KINDS[KINDS.indexOf(kind) - 1];
/** What one breaks into ten of. */
export const smaller = (kind: Kind): Kind | undefined => KINDS[KINDS.indexOf(kind) + 1];

/** A kind of which there are ten, the smallest first: so all is done in one go. */
export const full = (pieces: readonly Kind[]) =>
  KINDS.toReversed().find(kind => larger(kind) && pieces.filter(piece => piece === kind).length >= 10);

/** The first hundredth of each piece. They are given in their order. */
export function begins(pieces: readonly Kind[], first = 0): number[] {
  let next = first;
  return pieces.map(kind => {
    next += WORTH[kind];
    return next - WORTH[kind];
  });
}

/** An amount as it is written: 135 hundredths are 1.35, and 140 with one place are 1.4. */
export const decimal = (amount: number, places = 2) => (amount / 100).toFixed(places);
