// The figures that the seven pieces of the old puzzle make. Each is given by one way to lay them: piece, quarter turns, place.
import type { Outline } from '../../maths/polygons';
import type { PictureName } from '../../widgets/stage/surface';
import type { Life } from './comeAlive';
import type { Form, Laid } from './grid';

const corners = (...places: [x: number, y: number][]): Outline => places.map(([x, y]) => ({ x, y }));

const PIECES = {
  large: corners([2, 0], [4, 2], [0, 2]),
  medium: corners([0, 0], [2, 2], [0, 2]),
  small: corners([1, 0], [2, 1], [0, 1]),
  square: corners([1, 0], [2, 1], [1, 2], [0, 1]),
  slant: corners([1, 0], [3, 0], [2, 1], [0, 1]),
  /** The slanted piece turned over. */
  slope: corners([0, 0], [2, 0], [3, 1], [1, 1]),
};
type Row = readonly [piece: keyof typeof PIECES, turn: number, x: number, y: number];

const formOf = (kind: keyof typeof PIECES): Form => ({ kind, outline: PIECES[kind] });
const lay = (rows: readonly Row[]): Laid[] =>
  rows.map(([piece, turn, x, y]) => ({ form: formOf(piece), turn, at: { x, y } }));

interface Figure {
  pieces: readonly Row[];
  ground: PictureName;
  /** A puzzle for older children. */
  isHard?: true;
  life: Life;
}

// biome-ignore format: a piece a column
export const FIGURES = {
  boat: { ground: 'harbour-sea', life: { joy: 'swim', deck: [['dog', 1.3, 2], ['rabbit', 6.7, 2]] }, pieces: [['small', 0, 3, 0], ['slant', 0, 2, 1], ['square', 0, 4, 1], ['large', 2, 0, 2], ['large', 0, 2, 2], ['small', 3, 5, 2], ['medium', 1, 6, 2]] },
  fish: { ground: 'sea', life: { joy: 'swim', face: [1.75, 3.95] }, pieces: [['small', 0, 0, 0], ['medium', 1, 0, 1], ['square', 0, 1, 1], ['large', 3, 2, 1], ['small', 3, 0, 2], ['large', 1, 1, 2], ['slant', 1, 0, 3]] },
  bell: { ground: 'market', life: { joy: 'hop', face: [3.35, 1.9] }, pieces: [['square', 0, 1, 0], ['small', 2, 2, 0], ['large', 3, 2, 0], ['slant', 1, 4, 0], ['small', 1, 1, 1], ['large', 0, 0, 2], ['medium', 0, 4, 2]] },
  heart: { ground: 'pond', life: { joy: 'rise', face: [3, 3.5] }, pieces: [['large', 0, 0, 0], ['square', 0, 3, 0], ['medium', 3, 3, 1], ['small', 1, 5, 1], ['small', 2, 0, 2], ['slant', 0, 1, 2], ['large', 2, 1, 3]] },
  fir: { ground: 'meadow', life: { joy: 'hop', face: [2, 4.3] }, pieces: [['large', 0, 0, 0], ['small', 3, 0, 2], ['medium', 1, 1, 2], ['square', 0, 2, 2], ['large', 0, 0, 3], ['slant', 0, 0, 5], ['small', 0, 2, 5]] },
  lamp: { ground: 'night', life: { joy: 'hop', face: [3, 1.3] }, pieces: [['large', 0, 1, 0], ['medium', 1, 2, 2], ['small', 3, 3, 2], ['square', 0, 2, 3], ['small', 0, 1, 4], ['large', 0, 2, 4], ['slant', 0, 0, 5]] },
  mushroom: { ground: 'jungle', life: { joy: 'hop', face: [3, 5.1] }, pieces: [['square', 0, 2, 0], ['small', 0, 1, 1], ['large', 0, 2, 1], ['slant', 0, 0, 2], ['medium', 1, 2, 3], ['small', 3, 3, 3], ['large', 0, 1, 4]] },
  saucer: { ground: 'night', life: { joy: 'rise', face: [4, 1.8] }, pieces: [['small', 0, 3, 0], ['medium', 3, 0, 1], ['large', 2, 2, 1], ['small', 1, 2, 1], ['large', 0, 4, 1], ['square', 0, 2, 2], ['slant', 0, 3, 3]] },

  cat: { ground: 'meadow', isHard: true, life: { joy: 'hop', face: [3, 1.8] }, pieces: [['small', 1, 2, 0], ['small', 3, 3, 0], ['square', 0, 2, 1], ['large', 1, 2, 2], ['medium', 3, 0, 4], ['large', 0, 2, 4], ['slope', 0, 5, 5]] },
  squirrel: { ground: 'jungle', isHard: true, life: { joy: 'hop', face: [4, 1.8] }, pieces: [['small', 1, 3, 0], ['small', 3, 4, 0], ['large', 1, 0, 1], ['square', 0, 3, 1], ['slant', 1, 3, 2], ['large', 0, 0, 3], ['medium', 1, 4, 3]] },
  rocket: { ground: 'night', isHard: true, life: { joy: 'rise', windows: [['mouse', 3, 2.2]], flames: [[2, 6], [3, 6], [4, 6]] }, pieces: [['square', 0, 2, 0], ['small', 1, 2, 1], ['large', 3, 2, 1], ['large', 0, 0, 3], ['medium', 0, 4, 3], ['small', 2, 1, 5], ['slant', 0, 2, 5]] },
  tree: { ground: 'playground', isHard: true, life: { joy: 'hop', face: [3, 3.5] }, pieces: [['square', 0, 2, 0], ['small', 0, 1, 1], ['large', 0, 2, 1], ['slant', 0, 0, 2], ['large', 2, 1, 3], ['small', 1, 2, 4], ['medium', 3, 2, 4]] },
  fox: { ground: 'farm', isHard: true, life: { joy: 'hop', face: [2, 4.5] }, pieces: [['slant', 1, 0, 0], ['large', 3, 2, 0], ['small', 1, 1, 1], ['medium', 0, 0, 2], ['square', 0, 1, 2], ['small', 0, 2, 3], ['large', 2, 0, 4]] },
  plane: { ground: 'night', isHard: true, life: { joy: 'rise', windows: [['bear', 3, 2.2]], flames: [[2, 6], [3, 6], [4, 6]] }, pieces: [['small', 3, 2, 0], ['slant', 1, 3, 0], ['large', 1, 2, 1], ['medium', 3, 0, 3], ['square', 0, 3, 3], ['large', 0, 1, 4], ['small', 0, 4, 4]] },
  doll: { ground: 'market', isHard: true, life: { joy: 'hop', face: [3, 0.85] }, pieces: [['square', 0, 2, 0], ['medium', 2, 0, 1], ['large', 1, 2, 1], ['slant', 0, 3, 1], ['small', 2, 3, 2], ['small', 3, 3, 3], ['large', 0, 1, 4]] },
  lighthouse: { ground: 'harbour', isHard: true, life: { joy: 'hop', windows: [['mouse', 2, 2]] }, pieces: [['small', 0, 1, 0], ['medium', 1, 1, 1], ['large', 3, 1, 1], ['square', 0, 0, 3], ['slant', 1, 3, 3], ['small', 1, 0, 4], ['large', 0, 0, 4]] },
} satisfies Record<string, Figure>;
export type FigureName = keyof typeof FIGURES;
export const figureOf = (name: FigureName): Figure => FIGURES[name];

export const piecesOf = (name: FigureName): Laid[] => lay(FIGURES[name].pieces as readonly Row[]);

/** The square from which the pieces are cut, with the slanted piece on either side. */
// biome-ignore format: a piece a column
const SQUARES: Record<'slant' | 'slope', readonly Row[]> = {
  slant: [['small', 2, 0, 0], ['large', 1, 0, 0], ['square', 0, 1, 0], ['medium', 2, 2, 0], ['small', 3, 2, 1], ['slant', 1, 3, 1], ['large', 0, 0, 2]],
  slope: [['slope', 0, 0, 0], ['large', 1, 0, 0], ['medium', 2, 2, 0], ['small', 2, 1, 1], ['square', 0, 2, 1], ['large', 0, 0, 2], ['small', 3, 3, 2]],
};
export const squareFor = (pieces: readonly Laid[]): Laid[] =>
  lay(SQUARES[pieces.some(({ form }) => form.kind === 'slope') ? 'slope' : 'slant']);
