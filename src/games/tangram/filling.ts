// How pieces fill a figure: where each can lie, which are wrong, and which one comes next. Nothing here draws.
import { distance, type Spot } from '../../maths/plane';
import { centroidOf } from '../../maths/polygons';
import { alike, type Bits, bitsOf, type Form, type Laid, meet, placeOf, turned, within } from './grid';

/**
 * The places where a piece can lie:
 * - `own`: free places of its kind. The piece turns by itself.
 * - `inside`: anywhere within the figure. The piece cannot be turned.
 * - `free`: anywhere on the mat. A tap turns the piece.
 */
export type Rule = 'own' | 'inside' | 'free';

/** A piece with its quarter turns. `at` is its place on the figure's grid, if it lies there. */
export interface Tile {
  form: Form;
  turn: number;
  at?: Spot;
}

const isLaid = <Piece extends Tile>(piece: Piece): piece is Piece & Laid => piece.at !== undefined;

export class Filling<Piece extends Tile> {
  private readonly goal: Bits;

  constructor(
    /** One way to fill the figure. */
    private readonly places: readonly Laid[],
    private readonly rule: Rule,
    private readonly pieces: readonly Piece[],
    /** The edges of the mat, in cells. No piece can lie beyond them. */
    private readonly mat: { left: number; right: number; top: number; bottom: number },
  ) {
    this.goal = bitsOf(...places);
  }

  get laid() {
    return this.pieces.filter(isLaid);
  }

  get isFull() {
    return alike(bitsOf(...this.laid), this.goal);
  }

  /** The pieces that stick out of the figure. */
  get astray() {
    return this.laid.filter(piece => !this.isInside(piece));
  }

  private isInside(laid: Laid) {
    return within(bitsOf(laid), this.goal);
  }

  private isFree(laid: Laid) {
    const bits = bitsOf(laid);
    return this.isOnMat(laid) && !this.laid.some(other => meet(bitsOf(other), bits));
  }

  private isOnMat(laid: Laid) {
    const { left, right, top, bottom } = this.mat;
    return placeOf(laid).every(({ x, y }) => x >= left && x <= right && y >= top && y <= bottom);
  }

  /** Returns the place for a piece that was let go with its middle at a spot on the grid, if there is one. */
  placeFor(piece: Tile, middle: Spot): Laid | undefined {
    return this.rule === 'own' ? this.ownPlace(piece, middle) : this.nearest(piece, middle);
  }

  /** Returns the free place of its kind under the piece. */
  private ownPlace({ form }: Tile, middle: Spot) {
    const [nearest] = this.places
      .filter(place => place.form.kind === form.kind && this.isFree(place) && away(place, middle) < 1.3)
      .sort((one, other) => away(one, middle) - away(other, middle));
    return nearest;
  }

  /** Returns a free place on the grid close by, inside the figure if there is one. */
  private nearest({ form, turn }: Tile, middle: Spot) {
    const outline = turned(form, turn);
    const centre = centroidOf(outline);
    // A piece that is dropped over the edge of the mat lies down inside it.
    const { left, right, top, bottom } = this.mat;
    const x = onto(
      middle.x - centre.x,
      left,
      right,
      outline.map(corner => corner.x),
    );
    const y = onto(
      middle.y - centre.y,
      top,
      bottom,
      outline.map(corner => corner.y),
    );
    const cost = (laid: Laid) => away(laid, middle) + (this.isInside(laid) ? 0 : 0.8);
    return [-1, 0, 1]
      .flatMap(right => [-1, 0, 1].map((down): Laid => ({ form, turn, at: { x: x + right, y: y + down } })))
      .filter(laid => this.isFree(laid) && (this.rule === 'free' || this.isInside(laid)))
      .sort((one, other) => cost(one) - cost(other))[0];
  }

  private isTaken(place: Laid) {
    return this.laid.some(piece => fills(piece, place));
  }

  /** A piece that has to go, so that the others find their places. */
  get misplaced() {
    return this.laid.find(piece => !this.places.some(place => fills(piece, place)));
  }

  /** The next open place with a piece for it. `fits` is false if the piece has to be turned first. */
  get next() {
    const place = this.places.find(place => !this.isTaken(place))!;
    const piece = this.pieces.find(({ form, at }) => !at && form.kind === place.form.kind)!;
    const fits = this.rule !== 'free' || alike(bitsOf({ ...place, turn: piece.turn }), bitsOf(place));
    return { piece, place, fits };
  }
}

/** Returns the whole number next to a place from which all corners stay between two edges. */
const onto = (place: number, from: number, to: number, corners: readonly number[]) =>
  Math.max(Math.ceil(from - Math.min(...corners)), Math.min(Math.round(place), Math.floor(to - Math.max(...corners))));

/** Returns how far the middle of a place is from a spot, in cells. */
const away = (laid: Laid, spot: Spot) => distance(centroidOf(placeOf(laid)), spot);

const fills = (piece: Laid, place: Laid) => piece.form.kind === place.form.kind && alike(bitsOf(piece), bitsOf(place));
