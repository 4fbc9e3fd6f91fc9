// The table of a puzzle: a figure to fill on the left, its pieces on a tray at the right. The child drags them onto the grid,
// takes them back, and in some puzzles turns them with a tap.
import { areaOf, boxOf, heartOf, type Outline } from '../../widgets/cuts';
import { type Coat, Piece } from '../../widgets/piece';
import { play } from '../../widgets/sounds';
import type { Move, Spot, Stage, Thing } from '../../widgets/stage';
import type { Tick } from '../../widgets/tick';
import { alike, type Bits, bitsOf, type Laid, meet, placeOf, turned, within } from './grid';

const MAT = { x: 286, y: 296, width: 520, height: 448 };
export const TRAY = { x: 760, y: 296, width: 376, height: 468 };
/** Where the tick lies in the tray, the pieces lie above it. */
const ABOVE_TICK = { ...TRAY, y: 232, height: 340 };
/** What is dropped left of here lies on the mat. */
const EDGE = 566;
const COATS: readonly Coat[] = ['blue', 'pink', 'green', 'yellow', 'violet', 'orange', 'red'];

interface Puzzle {
  /** One way to lay the pieces, and how they lie in the tray. */
  pieces: readonly Laid[];
  tray: readonly Laid[];
  /** How large the figure's grid is, in cells; as large as the figure as a rule. */
  grid?: { width: number; height: number };
  /** At most so many pixels for a cell. */
  cell: number;
  /**
   * `own`: a piece turns by itself and goes to a free place of its kind. `inside`: it lies as it is, and only within the
   * figure. `free`: anywhere, and a tap turns it.
   */
  rule: 'own' | 'inside' | 'free';
}

/** How it is turned now, and where it lies on the figure's grid, if it does. */
interface Tile {
  thing: Piece;
  form: Laid['form'];
  turn: number;
  at?: Spot;
  home: Spot;
}

const isLaid = (tile: Tile): tile is Tile & Laid => tile.at !== undefined;

export class Table {
  readonly unit: number;
  private readonly corner: Spot;
  private readonly goal: Bits;
  private readonly tiles: readonly Tile[];

  constructor(
    private readonly stage: Stage,
    private readonly puzzle: Puzzle,
    /** Draws the figure to be filled. */
    draw: (table: Table) => void,
  ) {
    const { pieces, cell } = puzzle;
    const { width, height } = puzzle.grid ?? boxOf(pieces.flatMap(placeOf));
    this.unit = Math.min(cell, MAT.width / width, MAT.height / height);
    this.corner = { x: MAT.x - (width / 2) * this.unit, y: MAT.y - (height / 2) * this.unit };
    this.goal = bitsOf(...pieces);
    draw(this);
    this.tiles = this.layTray();
    this.pile();
  }

  /** From the grid to the stage. */
  on({ x, y }: Spot): Spot {
    return { x: this.corner.x + x * this.unit, y: this.corner.y + y * this.unit };
  }

  draw(outline: Outline, coat: Coat) {
    return this.cut(this.corner, outline, coat);
  }

  private cut(at: Spot, outline: Outline, coat: Coat) {
    const { stage, unit } = this;
    const large = outline.map(({ x, y }) => ({ x: x * unit, y: y * unit }));
    return stage.add(new Piece(stage.scene, at, large, coat));
  }

  private get room() {
    return this.puzzle.rule === 'free' ? ABOVE_TICK : TRAY;
  }

  private layTray(): Tile[] {
    const { room } = this;
    const { tray } = this.puzzle;
    const box = boxOf(tray.flatMap(placeOf));
    // They do not touch, as far as there is room; what is turned there must not hide the others.
    const apart = this.puzzle.rule === 'free' ? 1.28 : 1.13;
    const step = Math.min(apart * this.unit, (room.width - 8) / box.width, (room.height - 20) / box.height);
    return tray.map(({ form, turn, at }, i) => {
      const { x, y } = heartOf(placeOf({ form, turn, at }));
      const home = { x: room.x + (x - box.x) * step, y: room.y + (y - box.y) * step };
      const thing = this.cut({ x: 0, y: 0 }, form.outline, COATS[i % COATS.length]);
      thing
        .setPosition(home.x, home.y)
        .setAngle(turn * 90)
        .setName(`${thing.coat} piece`);
      return { thing, form, turn, home };
    });
  }

  get things(): readonly Piece[] {
    return this.tiles.map(({ thing }) => thing);
  }

  private get laid() {
    return this.tiles.filter(isLaid);
  }

  get isFull() {
    return alike(bitsOf(...this.laid), this.goal);
  }

  /** The pieces that stick out of the figure. */
  get astray() {
    return this.laid.filter(tile => !within(bitsOf(tile), this.goal)).map(({ thing }) => thing);
  }

  /** Until the figure is full; with a tick until the child touches it, which it can when all pieces lie on the mat. */
  async filled(tick?: Tick) {
    for (;;) {
      if (!tick && this.isFull) return;
      if (tick) tick.awake = this.laid.length === this.tiles.length;
      const taps: Thing[] = this.puzzle.rule === 'free' ? [...this.things] : [];
      const { thing, to } = await this.stage.move<Thing, Thing>(
        { tap: tick ? [...taps, tick] : taps, drag: this.things, laid: this.laid.map(({ thing }) => thing) },
        () => this.next(tick),
      );
      if (thing === tick) return play('click');
      const tile = this.tiles.find(tile => tile.thing === thing)!;
      if (to) await this.drop(tile);
      else await this.turn(tile);
      this.pile();
    }
  }

  /** Pieces in the tray may overlap when they are turned: the smaller ones lie on top, so that each can be touched. */
  private pile() {
    const size = ({ form }: Tile) => areaOf(form.outline);
    for (const { thing } of [...this.tiles].sort((a, b) => size(b) - size(a))) this.stage.box.bringToTop(thing);
  }

  private async turn(tile: Tile) {
    play('key');
    const { thing } = tile;
    await this.stage.tween(thing, { angle: thing.angle + 90 }, 160);
    tile.turn = (tile.turn + 1) % 4;
    if (tile.at) await this.drop(tile);
    else await this.keepInTray(thing);
  }

  /** A long piece would reach over the tray's edge. */
  private async keepInTray(thing: Piece) {
    const { room } = this;
    const { left, right, top, bottom } = thing.getBounds();
    const [wide, high] = [room.width / 2 - 4, room.height / 2 - 4];
    const x = Math.max(0, room.x - wide - left) + Math.min(0, room.x + wide - right);
    const y = Math.max(0, room.y - high - top) + Math.min(0, room.y + high - bottom);
    if (x || y) await this.stage.glide(thing, { x: thing.x + x, y: thing.y + y }, 90);
  }

  /** It goes where it fits, as near as can be; else home. */
  private async drop(tile: Tile) {
    tile.at = undefined;
    const { thing } = tile;
    const place = thing.x < EDGE ? (this.puzzle.rule === 'own' ? this.ownPlace(tile) : this.nearest(tile)) : undefined;
    play(place ? 'snap' : 'key');
    if (!place) {
      await this.stage.glide(thing, tile.home, 260);
      await this.keepInTray(thing);
      return;
    }
    const quarters = (place.turn - tile.turn + 4) % 4;
    tile.at = place.at;
    tile.turn = place.turn;
    const angle = thing.angle + (quarters === 3 ? -90 : quarters * 90);
    await this.stage.tween(thing, { ...this.spot(place), angle }, quarters ? 220 : 90);
  }

  /** Where a piece stands when it lies on the grid. */
  private spot(laid: Laid): Spot {
    return this.on(heartOf(placeOf(laid)));
  }

  private away({ thing }: Tile, laid: Laid) {
    const { x, y } = this.spot(laid);
    return Math.hypot(thing.x - x, thing.y - y) / this.unit;
  }

  private isFree(laid: Laid) {
    const bits = bitsOf(laid);
    return !this.laid.some(other => meet(bitsOf(other), bits));
  }

  /** The free place of its kind under the piece. */
  private ownPlace(tile: Tile) {
    const places = this.puzzle.pieces.filter(({ form }) => form.kind === tile.form.kind);
    const [nearest] = places
      .filter(place => this.isFree(place) && this.away(tile, place) < 1.3)
      .sort((a, b) => this.away(tile, a) - this.away(tile, b));
    return nearest;
  }

  /** A free place on the grid close by; inside the figure, if there is one. */
  private nearest(tile: Tile): Laid | undefined {
    const { form, turn, thing } = tile;
    const off = heartOf(turned(form, turn));
    const x = Math.round((thing.x - this.corner.x) / this.unit - off.x);
    const y = Math.round((thing.y - this.corner.y) / this.unit - off.y);
    const isInside = (laid: Laid) => within(bitsOf(laid), this.goal);
    const cost = (laid: Laid) => this.away(tile, laid) + (isInside(laid) ? 0 : 0.8);
    return [-1, 0, 1]
      .flatMap(dx => [-1, 0, 1].map((dy): Laid => ({ form, turn, at: { x: x + dx, y: y + dy } })))
      .filter(laid => this.isFree(laid) && (this.puzzle.rule === 'free' || isInside(laid)))
      .sort((a, b) => cost(a) - cost(b))[0];
  }

  /** What lies wrong goes home; then each piece is turned and brought to its place. */
  private next(tick?: Tick): Thing | Move {
    if (this.isFull && tick) return tick;
    const { pieces, rule } = this.puzzle;
    const holds = (place: Laid) =>
      this.laid.find(tile => tile.form.kind === place.form.kind && alike(bitsOf(tile), bitsOf(place)));
    const settled = new Set(pieces.map(holds));
    const wrong = this.laid.find(tile => !settled.has(tile));
    if (wrong) return { thing: wrong.thing, to: wrong.home };
    const place = pieces.find(place => !holds(place))!;
    const tile = this.tiles.find(tile => !tile.at && tile.form.kind === place.form.kind)!;
    const asItLies = { ...place, turn: tile.turn };
    const fits = rule !== 'free' || alike(bitsOf(asItLies), bitsOf(place));
    return fits ? { thing: tile.thing, to: this.spot(place) } : tile.thing;
  }
}
