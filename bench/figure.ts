/** A measured figure, and the most that it should be. */
export interface Figure {
  name: string;
  figure: number;
  most: number;
}

export const median = (numbers: number[]) => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];
