// A tray on which things lie in lines, each line in a box. A full box shines and shows how many things there are so far; what is
// left over stands out. Blocks lie on one sheet of paper instead.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { rejoice } from '../stage/joy';
import type { Rect } from '../stage/screen';
import { sound } from '../stage/sounds';
import type { Spot, Stage, Thing } from '../stage/stage';
import type { Surface } from '../stage/surface';
import { Grid, heap, inLines, type Lines } from './inLines';

const LOOKS = {
  wood: { fill: 0xe8c79c, rim: PALETTE.woodDark, hollow: 0xc4935f, ink: PALETTE.sunInk },
  /** Crates in the colours of their fruit. */
  orange: { fill: 0xffd9a3, rim: 0xd97a1e, hollow: 0xffba66, ink: PALETTE.sunInk },
  red: { fill: 0xffd0d6, rim: 0xd0404f, hollow: 0xfb9fab, ink: PALETTE.sunInk },
  paper: { fill: PALETTE.paper, rim: PALETTE.line, hollow: 0xc6d8ec, ink: PALETTE.ink },
};
const SUN = { fill: PALETTE.sun, rim: PALETTE.sunDark, ink: PALETTE.sunInk };
/**
 * In pixels: the rim of the tray, and the strip for the numbers at the ends of vertical lines (STRIP) or horizontal ones (WIDE).
 */
const RIM = 12;
const STRIP = 32;
const WIDE = 50;

/** The floor of a nest as a fraction of its width. */
const NEST_FLOOR = 0.84;

type Image = Phaser.GameObjects.Image;
type Draw = (x: number, y: number, size: number) => Image;

/** The things on a tray: their picture, and the one after a right answer. */
export interface Ware {
  plain: Draw;
  glad: Draw;
  /** The nest in which a heap lies. By default it lies in a bowl. */
  nest?: Draw;
  /** What the tray is made of: by default wood, paper for blocks. */
  on?: keyof typeof LOOKS;
}

export class Tray {
  things: Image[] = [];
  lines: Lines = { length: 1, full: 0, rest: 0 };
  private readonly board: Surface;
  private readonly look: (typeof LOOKS)['wood'];
  private grid?: Grid;
  private counts: Phaser.GameObjects.Text[] = [];
  /** The box of each line. */
  private boxes: Phaser.GameObjects.Rectangle[] = [];
  private holes?: Phaser.GameObjects.Graphics;

  constructor(
    private readonly stage: Stage,
    private readonly room: Rect,
    private readonly ware: Ware,
    /**
     * The direction of the lines. 'either' takes the larger one; 'stack' has horizontal lines that stand on the floor of the
     * room.
     */
    private readonly runs: 'upright' | 'lying' | 'stack' | 'either' = 'upright',
  ) {
    this.board = stage.part();
    this.look = LOOKS[ware.on ?? 'wood'];
  }

  /** Adds things that wait in a basket, unseen. */
  wait(count: number, { x, y }: Spot) {
    for (let i = 0; i < count; i++) this.things.push(this.ware.plain(x, y, 44).setVisible(false));
  }

  /** Hides all things in the basket again. */
  hide({ x, y }: Spot) {
    for (const thing of this.things) thing.setPosition(x, y).setVisible(false);
  }

  /** Shows the things as a heap in a bowl, without lines. */
  heap(count: number) {
    const { board, room, ware, things, look } = this;
    board.clear();
    const floor = ware.nest ? NEST_FLOOR : 1;
    const inside = { ...room, width: floor * room.width, height: floor * room.height };
    const spots = Array.from({ length: count }, (_, i) => heap(i, count, inside));
    const { pitch } = spots[0];
    const far = Math.max(...spots.map(({ x, y }) => Math.hypot(x - room.x, y - room.y)));
    const radius = far + pitch * 0.75;
    if (ware.nest) board.add(ware.nest(room.x, room.y, (2 * radius) / floor));
    else board.disc(room.x, room.y, radius, look.fill).setStrokeStyle(6, look.rim);
    const back = things.map((thing, i) => this.put(thing, spots[i], pitch));
    for (const { x, y } of spots.slice(back.length)) things.push(ware.plain(x, y, pitch));
    return Promise.all(back);
  }

  /** Draws an empty tray. The numbers stand below vertical lines, or to the right of horizontal ones. */
  cut(length: number, count: number, most?: number) {
    const { board, look } = this;
    const grid = this.gridFor(length, count, most);
    this.grid = grid;
    this.lines = { length, full: count, rest: 0 };
    board.clear();
    this.counts = [];
    const isSheet = look === LOOKS.paper;
    // The numbers of blocks stand beside their sheet.
    const [right, below] = grid.upright ? [0, STRIP] : [isSheet ? 0 : WIDE, 0];
    const { x, y } = grid.middle;
    const long = {
      x: x + right / 2,
      y: y + below / 2,
      width: grid.width + 2 * RIM + right,
      height: grid.height + 2 * RIM + below,
    };
    const lay = ({ x, y, width, height }: Rect, round: number) =>
      board.rect(x, y, width, height, look.fill, round).setStrokeStyle(4, look.rim);
    if (!isSheet) {
      const thick = grid.pitch - 4;
      this.boxes = Array.from({ length: count }, (_, line) => {
        const { x, y } = grid.spot(line, 0);
        return lay(
          grid.upright ? { ...long, x, width: thick } : { ...long, y, height: thick },
          Math.min(16, thick / 3),
        );
      });
    } else lay(long, 18);
    this.hollows(grid, length, count);
    return grid;
  }

  /** Draws a hollow for each thing. All are one drawing: a hundred objects would be too slow on a cheap phone. */
  private hollows(grid: Grid, length: number, count: number) {
    const { board, look } = this;
    const pen = board.add(board.scene.add.graphics()).fillStyle(look.hollow);
    this.holes = pen;
    for (let line = 0; line < count; line++) {
      for (let place = 0; place < length; place++) {
        const { x, y } = grid.spot(line, place);
        const size = grid.pitch - 3;
        if (look !== LOOKS.paper) pen.fillCircle(x, y, grid.pitch * 0.4);
        else pen.fillRoundedRect(x - size / 2, y - size / 2, size, size, 4);
      }
    }
  }

  private gridFor(length: number, count: number, most?: number) {
    const { room, runs } = this;
    const [width, height] = [room.width - 2 * RIM, room.height - 2 * RIM];
    const above = { ...room, y: room.y - STRIP / 2, width, height: height - STRIP };
    const upright = new Grid(length, count, above, true, most);
    const lying = new Grid(length, count, { ...room, x: room.x - WIDE / 2, width: width - WIDE, height }, false, most);
    if (runs === 'stack') {
      const { middle, pitch } = lying;
      return new Grid(length, count, { ...middle, y: middle.y + (room.height - lying.height) / 2 - 3 }, false, pitch);
    }
    return runs === 'lying' || (runs === 'either' && lying.pitch > upright.pitch) ? lying : upright;
  }

  /** Fills the first horizontal line and puts a bracket below it. Returns the bracket's middle. */
  bracket(length: number): Spot {
    const { board, grid, ware } = this;
    for (let i = 0; i < length; i++) {
      const { x, y } = grid!.spot(0, i);
      board.add(ware.plain(x, y, grid!.pitch));
    }
    const [first, last] = [grid!.spot(0, 0), grid!.spot(0, length - 1)];
    const half = grid!.pitch / 2;
    const x = (first.x + last.x) / 2;
    frame(board, { x, y: first.y, width: last.x - first.x + 2 * half, height: 2 * half });
    const y = first.y + half + RIM + 14;
    const ends = [first.x - half, last.x + half];
    board.line({ x: ends[0], y }, { x: ends[1], y }, SUN.rim, 5);
    for (const x of ends) board.line({ x, y: y - 8 }, { x, y: y + 8 }, SUN.rim, 5);
    return { x, y };
  }

  remove() {
    this.board.box.destroy();
  }

  /** Removes the empty lines from a stack, so that the lines above them fall. Returns everything that is left. */
  settle(): readonly Thing[] {
    const { boxes, counts, things, board, grid, stage } = this;
    this.holes?.destroy();
    const empty = boxes.splice(counts.length);
    for (const box of empty) box.destroy();
    const left = [board.box, ...things.filter(({ visible }) => visible)];
    const fall = empty.length * grid!.pitch;
    for (const thing of left) void stage.tween(thing, { y: thing.y + fall }, 400, 'Bounce.easeOut');
    return left;
  }

  /** Draws an empty tray that is large enough for all things. */
  prepare(length: number, most?: number) {
    const lines = inLines(this.things.length, length);
    const count = lines.full + (lines.rest ? 1 : 0);
    const grid = this.cut(length, count, most);
    this.lines = lines;
    return { grid, count };
  }

  /** Lays all things in lines of this length, one line after another. */
  async lay(length: number) {
    const { count } = this.prepare(length);
    const pace = Math.min(300, 3200 / count);
    const layLater = async (line: number) => {
      await this.stage.pause(line * pace);
      await this.layLine(line);
    };
    await Promise.all(Array.from({ length: count }, (_, line) => layLater(line)));
  }

  /** Lays one line of things. */
  async layLine(line: number) {
    const { things, lines, grid } = this;
    const inLine = things.slice(line * lines.length, (line + 1) * lines.length);
    await Promise.all(inLine.map((thing, place) => this.put(thing, grid!.spot(line, place), grid!.pitch)));
    sound('snap');
    this.count(line);
  }

  /** Lays one more thing. When it fills its line, the number appears. */
  async add(index: number) {
    const { things, lines, grid } = this;
    const [line, place] = [Math.floor(index / lines.length), index % lines.length];
    await this.put(things[index], grid!.spot(line, place), grid!.pitch, 220);
    sound('snap');
    if (place === lines.length - 1) this.count(line);
  }

  /** Hides the thing that was laid last in the basket again. */
  takeBack(index: number, { x, y }: Spot) {
    this.things[index].setPosition(x, y).setVisible(false);
    if ((index + 1) % this.lines.length) return;
    this.counts.pop()?.destroy();
    this.boxes[Math.floor(index / this.lines.length)]?.setStrokeStyle(4, this.look.rim);
  }

  private put(thing: Image, { x, y }: Spot, pitch: number, ms = 380) {
    thing.setVisible(true);
    this.stage.box.bringToTop(thing);
    return this.stage.tween(thing, { x, y, scale: (thing.scale * pitch) / thing.displayHeight }, ms);
  }

  /** Writes the number at the end of a line: the sum of all lines so far, or what is left over. */
  private count(line: number) {
    const { board, lines, grid, look } = this;
    const { length, full, rest } = lines;
    const end = grid!.spot(line, length - 1);
    const out = grid!.pitch / 2 + RIM / 2;
    const spot = grid!.upright ? { x: end.x, y: end.y + out + STRIP / 2 } : { x: end.x + out + WIDE / 2, y: end.y };
    const isFull = line < full;
    if (isFull) this.boxes[line]?.setStrokeStyle(6, SUN.fill);
    const words = isFull ? length * (line + 1) : `+${rest}`;
    if (!isFull) board.rect(spot.x, spot.y, 44, 28, SUN.fill, 14);
    const size = Math.max(18, Math.min(26, grid!.pitch * 0.5));
    this.counts.push(board.text(spot.x, spot.y, words, { size, color: isFull ? look.ink : SUN.ink }));
  }

  /** The things that are left over. */
  get rest(): readonly Image[] {
    const { full, length } = this.lines;
    return this.things.slice(full * length);
  }

  /** Shows the things in the full lines as happy. Those left over stay as they are. */
  rejoice(lines = this.lines.full) {
    const glad = this.things.slice(0, lines * this.lines.length).map(thing => {
      const { x, y, displayHeight } = thing;
      thing.destroy();
      return this.ware.glad(x, y, displayHeight);
    });
    this.things.splice(0, glad.length, ...glad);
    if (glad.length) rejoice(this.stage, glad);
    return glad;
  }

  /** Adds a place, as large as the tray, where a line can be dropped. */
  goal(name: string): Thing {
    const { x, y, width, height } = this.room;
    return this.stage.zone(x, y, width, height).setName(name);
  }
}

const frame = (on: Surface, { x, y, width, height }: Rect) =>
  on.rect(x, y, width, height, 0, 10).setFillStyle().setStrokeStyle(5, SUN.fill);
