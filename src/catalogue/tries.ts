// What a report counts as tries. The kinds come from the games: reports of long ago must stay comparable with new ones.

/** How many tries a wrong one is, and a right one. */
type Each = readonly [wrong: number, right: number];

interface Counted {
  answer: Each;
  /** A step on the way to the answer. */
  step?: Each;
  /** Each piece that is taken up is a try. */
  pieces?: true;
  /** The seconds are the time to think: they end when the first piece is taken up. */
  thinks?: true;
}

const COUNTED = {
  all: { answer: [1, 1] },
  wrong: { answer: [1, 0] },
  right: { answer: [0, 1] },
  twice: { answer: [2, 2] },

  pieces: { answer: [0, 0], pieces: true, thinks: true },
  /** The seconds go on to the last piece. */
  allPieces: { answer: [0, 0], pieces: true },
  moves: { answer: [1, 1], pieces: true },
  plannedMoves: { answer: [1, 1], pieces: true, thinks: true },
  /** After a wrong answer the scene counts as a new one, and its seconds begin again. */
  picks: { answer: [1, 1], pieces: true },

  steps: { answer: [1, 1], step: [0, 1] },
  slips: { answer: [1, 1], step: [1, 0] },
  checks: { answer: [1, 1], step: [1, 1] },
  building: { answer: [0, 0], step: [1, 1] },
  mistakes: { answer: [1, 0], step: [1, 1] },
} satisfies Record<string, Counted>;

export type Tries = keyof typeof COUNTED;
export const TRIES: Readonly<Record<Tries, Counted>> = COUNTED;
