/** A measured figure, and the most that it should be. */
export interface Figure {
  name: string;
  figure: number;
  most: number;
}
