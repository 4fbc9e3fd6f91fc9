// The figures that the seven pieces of the old puzzle make. Each is one way to lay them: name, quarter turns, place.
import type { Spot } from '../../maths/plane';
import type { Outline } from '../../maths/polygons';
import type { PictureName } from '../../widgets/surface';
import type { Form, Laid } from './grid';

const corners = (...places: [x: number, y: number][]): Outline => places.map(([x, y]) => ({ x, y }));

const PIECES = {
  large: corners([2, 0], [4, 2], [0, 2]),
  medium: corners([0, 0], [2, 2], [0, 2]),
  small: corners([1, 0], [2, 1], [0, 1]),
  square: corners([1, 0], [2, 1], [1, 2], [0, 1]),
  slant: corners([1, 0], [3, 0], [2, 1], [0, 1]),
  /** The slanted piece, turned over. */
  slope: corners([0, 0], [2, 0], [3, 1], [1, 1]),
};
type Row = readonly [piece: keyof typeof PIECES, turn: number, x: number, y: number];

const formOf = (kind: keyof typeof PIECES): Form => ({ kind, outline: PIECES[kind] });
const lay = (rows: readonly Row[]): Laid[] =>
  rows.map(([piece, turn, x, y]) => ({ form: formOf(piece), turn, at: { x, y } }));

interface Figure {
  pieces: readonly Row[];
  /** It opens them when it is whole. */
  eyes?: readonly (readonly [x: number, y: number])[];
  /** How it shows its joy. */
  joy: 'hop' | 'rise' | 'swim';
  /** Where the younger children meet it; the others are puzzles for the older ones. */
  ground?: PictureName;
}

// biome-ignore format: a piece a column
export const FIGURES = {
  boat: { ground: 'sea', joy: 'swim', pieces: [['small', 0, 3, 0], ['slant', 0, 2, 1], ['square', 0, 4, 1], ['large', 2, 0, 2], ['large', 0, 2, 2], ['small', 3, 5, 2], ['medium', 1, 6, 2]] },
  fish: { ground: 'sea', joy: 'swim', eyes: [[0.8, 2.2]], pieces: [['small', 0, 0, 0], ['medium', 1, 0, 1], ['square', 0, 1, 1], ['large', 3, 2, 1], ['small', 3, 0, 2], ['large', 1, 1, 2], ['slant', 1, 0, 3]] },
  bell: { ground: 'market', joy: 'hop', pieces: [['square', 0, 1, 0], ['small', 2, 2, 0], ['large', 3, 2, 0], ['slant', 1, 4, 0], ['small', 1, 1, 1], ['large', 0, 0, 2], ['medium', 0, 4, 2]] },
  heart: { ground: 'pond', joy: 'rise', eyes: [[2.3, 1.9], [3.7, 1.9]], pieces: [['small', 0, 1, 0], ['medium', 3, 2, 0], ['large', 1, 4, 0], ['slant', 0, 0, 1], ['large', 2, 0, 2], ['small', 3, 3, 2], ['square', 0, 2, 3]] },
  fir: { ground: 'meadow', joy: 'hop', pieces: [['large', 0, 0, 0], ['small', 3, 0, 2], ['medium', 1, 1, 2], ['square', 0, 2, 2], ['large', 0, 0, 3], ['slant', 0, 0, 5], ['small', 0, 2, 5]] },
  lamp: { ground: 'night', joy: 'hop', pieces: [['large', 0, 1, 0], ['medium', 1, 2, 2], ['small', 3, 3, 2], ['square', 0, 2, 3], ['small', 0, 1, 4], ['large', 0, 2, 4], ['slant', 0, 0, 5]] },
  mushroom: { ground: 'jungle', joy: 'hop', eyes: [[2.5, 4.2], [3.5, 4.2]], pieces: [['square', 0, 2, 0], ['small', 0, 1, 1], ['large', 0, 2, 1], ['slant', 0, 0, 2], ['medium', 1, 2, 3], ['small', 3, 3, 3], ['large', 0, 1, 4]] },
  saucer: { ground: 'night', joy: 'rise', eyes: [[3.6, 1.8], [4.4, 1.8]], pieces: [['small', 0, 3, 0], ['medium', 3, 0, 1], ['large', 2, 2, 1], ['small', 1, 2, 1], ['large', 0, 4, 1], ['square', 0, 2, 2], ['slant', 0, 3, 3]] },

  cat: { joy: 'hop', eyes: [[2.6, 1.8], [3.4, 1.8]], pieces: [['small', 1, 2, 0], ['small', 3, 3, 0], ['square', 0, 2, 1], ['large', 1, 2, 2], ['medium', 3, 0, 4], ['large', 0, 2, 4], ['slope', 0, 5, 5]] },
  squirrel: { joy: 'hop', eyes: [[3.6, 1.8], [4.4, 1.8]], pieces: [['small', 1, 3, 0], ['small', 3, 4, 0], ['large', 1, 0, 1], ['square', 0, 3, 1], ['slant', 1, 3, 2], ['large', 0, 0, 3], ['medium', 1, 4, 3]] },
  rocket: { joy: 'rise', eyes: [[3, 2]], pieces: [['square', 0, 2, 0], ['small', 1, 2, 1], ['large', 3, 2, 1], ['large', 0, 0, 3], ['medium', 0, 4, 3], ['small', 2, 1, 5], ['slant', 0, 2, 5]] },
  tree: { joy: 'hop', pieces: [['square', 0, 2, 0], ['small', 0, 1, 1], ['large', 0, 2, 1], ['slant', 0, 0, 2], ['large', 2, 1, 3], ['small', 1, 2, 4], ['medium', 3, 2, 4]] },
  drum: { joy: 'hop', pieces: [['small', 2, 0, 0], ['square', 0, 1, 0], ['large', 2, 2, 0], ['small', 3, 2, 1], ['slant', 1, 3, 1], ['large', 0, 0, 2], ['medium', 0, 4, 2]] },
  plane: { joy: 'rise', pieces: [['small', 3, 2, 0], ['slant', 1, 3, 0], ['large', 1, 2, 1], ['medium', 3, 0, 3], ['square', 0, 3, 3], ['large', 0, 1, 4], ['small', 0, 4, 4]] },
  trophy: { joy: 'hop', pieces: [['square', 0, 2, 0], ['medium', 2, 0, 1], ['large', 1, 2, 1], ['slant', 0, 3, 1], ['small', 2, 3, 2], ['small', 3, 3, 3], ['large', 0, 1, 4]] },
  bottle: { joy: 'hop', pieces: [['small', 0, 1, 0], ['medium', 1, 1, 1], ['large', 3, 1, 1], ['square', 0, 0, 3], ['slant', 1, 3, 3], ['small', 1, 0, 4], ['large', 0, 0, 4]] },
} satisfies Record<string, Figure>;
export type FigureName = keyof typeof FIGURES;
export const figureOf = (name: FigureName): Figure => FIGURES[name];

export const piecesOf = (name: FigureName): Laid[] => lay(FIGURES[name].pieces as readonly Row[]);

/** The square from which the pieces are cut, with the slanted one on either side. */
// biome-ignore format: a piece a column
const SQUARES: Record<'slant' | 'slope', readonly Row[]> = {
  slant: [['small', 2, 0, 0], ['large', 1, 0, 0], ['square', 0, 1, 0], ['medium', 2, 2, 0], ['small', 3, 2, 1], ['slant', 1, 3, 1], ['large', 0, 0, 2]],
  slope: [['slope', 0, 0, 0], ['large', 1, 0, 0], ['medium', 2, 2, 0], ['small', 2, 1, 1], ['square', 0, 2, 1], ['large', 0, 0, 2], ['small', 3, 3, 2]],
};
export const squareFor = (pieces: readonly Laid[]): Laid[] =>
  lay(SQUARES[pieces.some(({ form }) => form.kind === 'slope') ? 'slope' : 'slant']);

export const eyesOf = (name: FigureName): Spot[] => (figureOf(name).eyes ?? []).map(([x, y]) => ({ x, y }));
