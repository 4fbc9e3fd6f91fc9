// The shape of the monsters, which have as many lamps as their number has hundredths.

/** The row and column of each lamp in the left half, in the order in which they are lit. The right half mirrors them. */
export const ORDER =
  `44 43 34 54 33 53 42 52 32 63 62 23 24 41 51 72 22 64 31 12 61 82 02 50 40 30 13 71 81 60 14 73 21 74 91 11 92 70 20 83 01 80
  10 90 00 03 84 04 93 94`
    .split(/\s+/)
    .map(([row, column]) => [Number(row), Number(column)] as const);
