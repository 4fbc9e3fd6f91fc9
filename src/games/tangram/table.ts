// The table of a puzzle: a figure to fill on the left, its pieces on a tray at the right. The child drags them onto the grid,
// takes them back, and in some puzzles turns them with a tap.
import { areaOf, boxOf, heartOf, type Outline } from '../../maths/polygons';
import { type Coat, Piece } from '../../widgets/piece';
import { byEdges } from '../../widgets/room';
import { play } from '../../widgets/sounds';
import type { Move, Spot, Stage, Thing } from '../../widgets/stage';
import type { Tick } from '../../widgets/tick';
import { Filling, type Rule, type Tile } from './filling';
import { type Laid, placeOf } from './grid';

const MAT = { x: 286, y: 296, width: 520, height: 448 };
export const TRAY = byEdges({ left: 572 });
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
  rule: Rule;
}

/** A piece that the child can touch, with its home in the tray. */
interface Loose extends Tile {
  thing: Piece;
  home: Spot;
}

export class Table {
  readonly unit: number;
  private readonly corner: Spot;
  private readonly tiles: readonly Loose[];
  private readonly filling: Filling<Loose>;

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
    draw(this);
    this.tiles = this.layTray();
    const { x: left, y: top } = this.under({ x: MAT.x - MAT.width / 2, y: MAT.y - MAT.height / 2 });
    const { x: right, y: bottom } = this.under({ x: MAT.x + MAT.width / 2, y: MAT.y + MAT.height / 2 });
    this.filling = new Filling(pieces, puzzle.rule, this.tiles, { left, right, top, bottom });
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

  private layTray(): Loose[] {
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

  get isFull() {
    return this.filling.isFull;
  }

  /** The pieces that stick out of the figure. */
  get astray() {
    return this.filling.astray.map(({ thing }) => thing);
  }

  /** Until the figure is full. */
  async filled() {
    while (!this.isFull) await this.use(await this.stage.move(this.choice, () => this.next()));
  }

  /** Until the child touches the tick, which it can when all pieces lie on the mat. */
  ticked(tick: Tick) {
    return this.stage.untilTick(tick, {
      choice: () => ({ ...this.choice, isReady: this.filling.laid.length === this.tiles.length }),
      use: move => this.use(move),
      next: () => (this.isFull ? undefined : this.next()),
    });
  }

  private get choice() {
    const { things } = this;
    const laid = this.filling.laid.map(({ thing }) => thing);
    return { tap: this.puzzle.rule === 'free' ? things : [], drag: things, laid };
  }

  private async use({ thing, to }: Move) {
    const tile = this.tiles.find(tile => tile.thing === thing)!;
    if (to) await this.drop(tile);
    else await this.turn(tile);
    this.pile();
  }

  /** Pieces in the tray may overlap when they are turned: the smaller ones lie on top, so that each can be touched. */
  private pile() {
    const size = ({ form }: Tile) => areaOf(form.outline);
    for (const { thing } of [...this.tiles].sort((a, b) => size(b) - size(a))) this.stage.box.bringToTop(thing);
  }

  private async turn(tile: Loose) {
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
  private async drop(tile: Loose) {
    tile.at = undefined;
    const { thing } = tile;
    const place = thing.x < EDGE ? this.filling.placeFor(tile, this.under(thing)) : undefined;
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

  /** From the stage to the grid. */
  private under({ x, y }: Spot): Spot {
    return { x: (x - this.corner.x) / this.unit, y: (y - this.corner.y) / this.unit };
  }

  /** What lies wrong goes home; then each piece is turned and brought to its place. */
  private next(): Thing | Move {
    const { misplaced } = this.filling;
    if (misplaced) return { thing: misplaced.thing, to: misplaced.home };
    const { piece, place, fits } = this.filling.next;
    return fits ? { thing: piece.thing, to: this.spot(place) } : piece.thing;
  }
}
