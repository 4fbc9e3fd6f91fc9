// Algebra tiles on the screen: pink ones are plus, green ones minus, and their sign is written on them.
import * as Phaser from 'phaser';
import { coloursOf, css, mix, PALETTE } from '../../colours';
import { letters } from '../../widgets/look/letters';
import type { Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { extentOf, type Rule } from './board';
import type { Hero } from './hero';
import { type Kind, NAMES, SIDES, type Tile } from './polynomial';

const MARK = PALETTE.sun;

/** The approximate lengths of x, y and 1, in unit tiles. */
const LONG = { x: 3, y: 2, 1: 1 };
/** The smallest unit sizes for the bright edge and for the rivets, in pixels. */
const PLAIN = 28;
const BARE = 48;
/** The corners, each of which has a rivet. */
const CORNERS = [
  [-1, -1],
  [1, -1],
  [1, 1],
  [-1, 1],
] as const;

export class LaidTile<Of extends Kind = Kind> extends Phaser.GameObjects.Container implements Tile {
  readonly kind: Of;
  times: 1 | -1;
  private isSide = false;
  private readonly face: Phaser.GameObjects.Rectangle;
  private readonly label: Phaser.GameObjects.Text;
  private readonly relief: Phaser.GameObjects.Graphics;

  constructor(scene: Phaser.Scene, tile: Tile & { kind: Of }, { x, y, width, height }: Rect) {
    super(scene, x, y);
    this.kind = tile.kind;
    this.times = tile.times;
    const size = Math.min(48, height * 0.78, (width * 1.42) / this.words.length);
    this.face = scene.add.rectangle(0, 0, width - 3, height - 3).setRounded(5);
    this.label = letters(scene, 0, 0, this.words, { size, color: PALETTE.paper });
    this.relief = scene.add.graphics();
    this.add([this.face, this.relief, this.label]).setSize(width, height);
    this.paint();
  }

  private get words() {
    return (this.times > 0 ? '+' : '−') + (NAMES[this.kind] || '1');
  }

  /** Marks the tile as part of a zero pair, with a golden rim. */
  mark() {
    this.face.setStrokeStyle(5, MARK);
  }

  /** Moves the tile into a box and gives it the same size. */
  put({ x, y, width, height }: Rect) {
    this.setPosition(x, y).setScale(width / this.width, height / this.height);
  }

  /** Shows the tile as a length along a side, in pale colours: it isn't counted. */
  measure() {
    this.isSide = true;
    this.paint();
    return this;
  }

  /** Turns the tile over, which changes its sign. */
  async turn(stage: Stage, ms: number) {
    const { scaleX } = this;
    await stage.tween(this, { scaleX: 0 }, ms / 2);
    this.times = this.times > 0 ? -1 : 1;
    this.paint();
    await stage.tween(this, { scaleX }, ms / 2);
  }

  private paint() {
    const coat = coloursOf(this.times);
    const { rim } = coat;
    const { fill, pale } = this.isSide ? { fill: coat.pale, pale: PALETTE.paper } : coat;
    this.face.setFillStyle(fill).setStrokeStyle(3, rim);
    this.label.setText(this.words).setColor(css(this.isSide ? rim : PALETTE.paper));
    this.relief.clear();
    const unit = Math.max(this.width, this.height) / LONG[SIDES[this.kind][0]];
    if (unit < PLAIN) return;
    const [right, low, thick] = [this.width / 2 - 3, this.height / 2 - 3, 0.08 * unit];
    this.relief.fillStyle(mix(fill, pale, 0.4)).fillRect(-right, -low, 2 * right, thick);
    this.relief.fillStyle(rim).fillRect(-right, low - thick, 2 * right, thick);
    // On a unit tile, rivets would look like a part of the number.
    if (unit < BARE || this.kind === '1') return;
    this.relief.fillStyle(pale);
    for (const [across, down] of CORNERS) {
      const [x, y] = [across * (right - 2 * thick), down * (low - 2.4 * thick)];
      this.relief.fillRect(x - thick / 2, y - thick / 2, thick, thick);
    }
  }
}

/** Whether the spot is on the box, or at most `reach` pixels away from it. */
export const isNear = ({ x, y, width, height }: Rect, spot: Spot, reach: number) =>
  Math.abs(x - spot.x) <= width / 2 + reach && Math.abs(y - spot.y) <= height / 2 + reach;

/** The tick and the eraser. Dragged onto tiles, the eraser removes them; a tap on it removes the tile that was laid last. */
export class Tools {
  readonly tick: Tick;
  readonly eraser: Thing;
  private readonly plate: Thing;
  private laid: Phaser.GameObjects.Container[] = [];

  constructor(private readonly stage: Stage<'algebra'>) {
    this.tick = new Tick(stage);
    this.plate = stage.card(876, 340, '', { width: 92, height: 92, radius: 46 });
    this.eraser = stage.picture('eraser', 876, 340);
  }

  /** Adds a tile to those that the eraser can remove. */
  remember(tile: Phaser.GameObjects.Container) {
    this.laid.push(tile);
    void this.stage.box.getByName<Hero>('hero')?.cheer();
  }

  wipe(at?: Spot) {
    const { x, y } = this.plate;
    this.eraser.setPosition(x, y);
    const gone = at ? this.under(at) : this.laid.slice(-1);
    if (gone.length) sound('pop');
    for (const tile of gone) tile.destroy();
    this.laid = this.laid.filter(tile => tile.active);
  }

  /** Whether any tile has been laid. */
  get areUsed() {
    return this.laid.length > 0;
  }

  /** The tiles at a spot: two neighbours if it is between them, or the nearest if it misses all by a little. */
  private under(spot: Spot) {
    const within = (reach: number) =>
      this.laid.filter(({ x, y, displayWidth: width, displayHeight: height }) =>
        isNear({ x, y, width, height }, spot, reach),
      );
    const hit = within(6);
    return hit.length ? hit : within(20).slice(0, 1);
  }

  /** Removes the tools. The pause keeps a second tap on the tick from reaching what comes next. */
  putAway() {
    for (const thing of [this.tick, this.plate, this.eraser]) thing.destroy();
    return this.stage.pause(400);
  }
}

/** A space on the board, with tiles that lie by a rule. If there are more than fit, they become smaller. */
export class Space {
  tiles: LaidTile[] = [];

  constructor(
    private readonly stage: Stage,
    /** The upper left corner. */
    private readonly corner: Spot,
    private readonly rule: Rule,
    private readonly room: { width: number; height: number },
  ) {}

  /** Lays a tile, if there is room. */
  lay(tile: Tile): LaidTile | undefined {
    if (!this.rule.takes(this.tiles, tile)) return;
    const laid = [...this.tiles, tile];
    const picture = this.stage.add(new LaidTile(this.stage.scene, tile, this.boxes(laid).at(-1)!));
    this.tiles.push(picture);
    this.stand();
    return picture;
  }

  /** Forgets tiles that were wiped off. The others move together. */
  tidy() {
    this.tiles = this.tiles.filter(tile => tile.active);
    this.stand();
  }

  /** Moves tiles into this space, or its own tiles to a new order. */
  async gather(tiles: readonly LaidTile[]) {
    this.tiles = [...tiles];
    const move = ({ x, y, width, height }: Rect, i: number) =>
      this.stage.tween(tiles[i], { x, y, scaleX: width / tiles[i].width, scaleY: height / tiles[i].height }, 800);
    await Promise.all(this.boxes(tiles).map(move));
  }

  /** Turns all tiles over. */
  async turn(ms: number) {
    await Promise.all(this.tiles.map(tile => tile.turn(this.stage, ms)));
  }

  private stand() {
    for (const [i, box] of this.boxes(this.tiles).entries()) this.tiles[i].put(box);
  }

  private boxes(tiles: readonly Tile[]): Rect[] {
    const boxes = this.rule.boxes(tiles);
    const { width, height } = extentOf(boxes);
    const scale = Math.min(1, this.room.width / width, this.room.height / height);
    const { x: left, y: top } = this.corner;
    return boxes.map(({ x, y, width, height }) => ({
      x: left + x * scale,
      y: top + y * scale,
      width: width * scale,
      height: height * scale,
    }));
  }
}
