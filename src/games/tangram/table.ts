// The table of a puzzle: a figure to fill on the left, its pieces on a tray at the right. The child drags the pieces onto the
// grid, takes them back, and in some puzzles turns them with a tap.
import * as Phaser from 'phaser';
import { areaOf, boxOf, centroidOf, type Outline } from '../../maths/polygons';
import type { Grain } from '../../widgets/fractions/grain';
import { type Coat, Piece } from '../../widgets/fractions/piece';
import { byEdges, type Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Move, Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Tick } from '../../widgets/stage/tick';
import { Filling, type Rule, type Tile } from './filling';
import { type Laid, placeOf, turned } from './grid';

const MAT = { x: 286, y: 296, width: 520, height: 448 };
export const TRAY = byEdges({ left: 572 });
/** The room for pieces in a tray with a tick. */
const ABOVE_TICK = { ...TRAY, y: 232, height: 340 };
/** Pieces that are dropped left of this x lie on the mat. */
const EDGE = 566;
/** How long a piece takes to turn, in milliseconds: a quick finger taps again. */
const TURN = 80;
const COATS: readonly Coat[] = ['blue', 'pink', 'green', 'yellow', 'violet', 'orange', 'red'];

interface Puzzle {
  /** One way to lay the pieces, and how they lie in the tray at first. */
  pieces: readonly Laid[];
  tray: readonly Laid[];
  /** The size of the figure's grid in cells; by default that of the figure. */
  grid?: { width: number; height: number };
  /** The largest size of a cell, in pixels. */
  cell: number;
  rule: Rule;
  /** The material of the pieces. */
  grain?: Grain;
}

/** A piece that the child can touch, with its home in the tray and how it lies there. */
interface Loose extends Tile {
  thing: Piece;
  home: Spot & Pick<Tile, 'turn'>;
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

  /** Converts a spot on the grid to the stage. */
  on({ x, y }: Spot): Spot {
    return { x: this.corner.x + x * this.unit, y: this.corner.y + y * this.unit };
  }

  draw(outline: Outline, coat: Coat) {
    return this.cut(this.corner, outline, coat);
  }

  private cut(at: Spot, outline: Outline, coat: Coat) {
    const { stage, unit } = this;
    const large = outline.map(({ x, y }) => ({ x: x * unit, y: y * unit }));
    return stage.add(new Piece(stage.scene, at, large, coat, undefined, this.puzzle.grain));
  }

  /** The box of the figure on the stage. */
  get figure(): Rect {
    const { x, y, width, height } = boxOf(this.puzzle.pieces.flatMap(placeOf));
    return { ...this.on({ x, y }), width: width * this.unit, height: height * this.unit };
  }

  private get room() {
    return this.puzzle.rule === 'free' ? ABOVE_TICK : TRAY;
  }

  private layTray(): Loose[] {
    const { room } = this;
    const { tray } = this.puzzle;
    const box = boxOf(tray.flatMap(placeOf));
    // The pieces lie apart if there is room, and more so if they can be turned, since they must not hide each other.
    const apart = this.puzzle.rule === 'free' ? 1.28 : 1.13;
    const step = Math.min(apart * this.unit, (room.width - 8) / box.width, (room.height - 20) / box.height);
    return tray.map(({ form, turn, at }, i) => {
      const { x, y } = centroidOf(placeOf({ form, turn, at }));
      const home = { x: room.x + (x - box.x) * step, y: room.y + (y - box.y) * step, turn };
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

  /** Lets the child lay pieces until the figure is full. */
  async filled() {
    while (!this.isFull) await this.use(await this.stage.move(this.choice, () => this.next()));
  }

  /** Lets the child lay pieces until it taps the tick, which works once all pieces lie on the mat. */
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

  /** Puts smaller pieces on top. Turned pieces may overlap in the tray, and each must be touchable. */
  private pile() {
    const size = ({ form }: Tile) => areaOf(form.outline);
    for (const { thing } of [...this.tiles].sort((a, b) => size(b) - size(a))) this.stage.box.bringToTop(thing);
  }

  private async turn(tile: Loose) {
    sound('key');
    const turn = (tile.turn + 1) % 4;
    if (!tile.at) return this.bring(tile, this.homeOf(tile, turn), turn, TURN);
    await this.bring(tile, tile.thing, turn, TURN);
    await this.drop(tile);
  }

  /** Returns a piece's place in the tray, moved so that a long piece does not reach over the edge when it is turned. */
  private homeOf({ form, home }: Loose, turn: number): Spot {
    const { room, unit } = this;
    const outline = turned(form, turn);
    const [box, centre] = [boxOf(outline), centroidOf(outline)];
    const inside = (axis: 'x' | 'y', size: 'width' | 'height') => {
      const spare = (room[size] - 8 - box[size] * unit) / 2;
      const off = (box[axis] - centre[axis]) * unit;
      return Phaser.Math.Clamp(home[axis] + off, room[axis] - spare, room[axis] + spare) - off;
    };
    return { x: inside('x', 'width'), y: inside('y', 'height') };
  }

  /** Lets a piece lie down at the nearest place where it fits, or go home. */
  private async drop(tile: Loose) {
    tile.at = undefined;
    const { thing } = tile;
    const place = thing.x < EDGE ? this.filling.placeFor(tile, this.under(thing)) : undefined;
    sound(place ? 'snap' : 'key');
    if (!place) {
      // A piece that turned by itself turns back, so that it does not hide its neighbours.
      const turn = this.puzzle.rule === 'free' ? tile.turn : tile.home.turn;
      return this.bring(tile, this.homeOf(tile, turn), turn, 260);
    }
    tile.at = place.at;
    await this.bring(tile, this.spot(place), place.turn, place.turn === tile.turn ? 90 : 220);
  }

  private async bring(tile: Loose, { x, y }: Spot, turn: number, ms: number) {
    const quarters = (turn - tile.turn + 4) % 4;
    tile.turn = turn;
    const angle = tile.thing.angle + (quarters === 3 ? -90 : quarters * 90);
    await this.stage.tween(tile.thing, { x, y, angle }, ms);
  }

  /** Returns the spot of a piece that lies on the grid. */
  private spot(laid: Laid): Spot {
    return this.on(centroidOf(placeOf(laid)));
  }

  /** Converts a spot on the stage to the grid. */
  private under({ x, y }: Spot): Spot {
    return { x: (x - this.corner.x) / this.unit, y: (y - this.corner.y) / this.unit };
  }

  /** Returns the child's next move: first wrong pieces go home, then each piece is turned and brought to its place. */
  private next(): Thing | Move {
    const { misplaced } = this.filling;
    if (misplaced) return { thing: misplaced.thing, to: misplaced.home };
    const { piece, place, fits } = this.filling.next;
    return fits ? { thing: piece.thing, to: this.spot(place) } : piece.thing;
  }
}
