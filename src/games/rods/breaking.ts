// The end of a division: a beaver, a ninja or a crab cuts the first number into pieces, which show what dividing means.
import type * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';
import { type Line, stacked, write } from '../../widgets/look/writing';
import { popUp } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { type Rect, SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { type Ending, type FramedAnswer, PLACES } from './ending';
import type { Sum } from './questions';
import { heightOf, layRod, ROD, type Side } from './rod';

/** The animal that cuts, and the colours of its trunk, roll of rice or wall of sand. */
const CUTS = {
  'beaver-bench': { who: 'beaver', fill: 0xa8703f, rim: 0x6b4226, grain: 0x8a5a30 },
  'sushi-bench': { who: 'ninja', fill: 0x2c5a46, rim: 0x17382a, grain: 0x3d7059 },
  'beach-bench': { who: 'crab', fill: 0xf0c46c, rim: 0x8f5a22, grain: 0xd39a48 },
} as const;
type Cut = keyof typeof CUTS;

/** The widest gap between two pieces, in pixels. */
const GAP = 26;
/** The right end of the pieces. The animal stands beyond it. */
const END = 770;
/** The x of the pieces' middle, where they leave room for the animal. */
const MIDDLE = 420;
/** The largest scales at which the pieces fit on the tray, with and without numbers or beavers above them. */
const LARGEST = 1.7;
const LARGEST_ALONE = 2.4;
/** The upper edge of the numbers above the pieces. */
const COUNTED = 224;
/** The y of the floor on which everything stands at the end. */
const LOW = 488;
/** The crab's place on the tower of its castle. */
const TOWER = { x: 856, y: 200 };
/** The height of a piece, in pixels. */
const THICK = 1.24 * ROD;

export class Breaker implements Ending {
  readonly coat = PALETTE.woodDark;
  readonly beside = 5.4 * ROD;
  readonly least = 0;
  private readonly friend: Phaser.GameObjects.Image;
  private readonly size: number;
  /** The background of the pieces at the end. */
  private readonly behind?: Thing;
  /** The thing beside a whole number that is shown alone, such as the beaver's lodge. */
  private home?: Thing;
  /** The number above each piece. */
  private readonly counts: Line[] = [];

  constructor(
    private readonly stage: Stage<'rods'>,
    private readonly sum: Sum,
  ) {
    const { x, y } = PLACES.BESIDE;
    const place = stage.place as Cut;
    if (place !== 'beaver-bench') this.behind = stage.picture(`behind-${place}`, 480, 295).setAlpha(0);
    this.friend = enliven(stage.picture(CUTS[place].who, x, y), 'rocks');
    this.size = this.friend.scale;
  }

  /** Whether something is shared equally, as in 2/3 ÷ 4. Otherwise the question is how often a fraction fits. */
  private get isShared() {
    return this.sum.pair[1][1] === 1;
  }

  wait(place: keyof typeof PLACES, ms = 250) {
    const { x, y, size } = PLACES[place];
    void this.stage.tween(this.friend, { x, y, scale: size * this.size }, ms);
    this.home?.destroy();
    const bench = this.stage.place as Cut;
    if (place === 'ALONE' && bench !== 'beach-bench') this.home = this.stage.picture(`alone-${bench}`, 104, 356);
  }

  hold({ x, y, width }: Rect) {
    this.home?.destroy();
    this.friend.setPosition(x + width / 2 + 126, y).setScale(1.3 * this.size);
  }

  /** Lets the animal dash along the answer. After a moment the pieces fall apart. */
  async come(answer: FramedAnswer) {
    const { stage, friend } = this;
    const pieces = this.cut(answer);
    const { gap, ...line } = this.enlarge(answer, pieces);
    await this.dash(line);
    sound('crack');
    stage.repaint(friend, `${CUTS[stage.place as Cut].who}-glad`);
    if (stage.place === 'beach-bench') void stage.tween(friend, TOWER, 300, 'Back.easeOut');
    this.spread(answer, pieces, gap);
    if (this.isShared) await this.giveAway(answer, pieces, gap);
  }

  /** Whether the divisor fits at least once, so that its rod is shown below each piece. */
  private isMeasured({ typed: [over, under] }: FramedAnswer) {
    return !this.isShared && over > under;
  }

  /** Makes the pieces as large as they fit beside the animal, with room for the numbers above them. */
  private enlarge(answer: FramedAnswer, pieces: readonly Thing[]) {
    const { stage, isShared } = this;
    const { part, frame, typed, unit } = answer;
    const [over, under] = typed;
    const isMeasured = this.isMeasured(answer);
    /** The length by which the last rod is longer than its piece. */
    const beyond = isMeasured ? (pieces.length * under - over) * unit : 0;
    const most = isShared || isMeasured ? LARGEST : LARGEST_ALONE;
    const scale = Math.min(most, (END - SCREEN.left - GAP) / (frame.width + beyond));
    const half = (frame.width / 2) * scale;
    frame.setVisible(false);
    const end = half + beyond * scale;
    const [x, y] = [Math.min(MIDDLE, END - end), LOW - ROD * scale];
    void stage.tween(part.box, { x, y, scale }, 200);
    this.fitCounts((y - COUNTED) / scale - (ROD + THICK) / 2 - 6, Math.floor(over / under));
    const free = isShared ? frame.width - 14 - pieces.length * pieces[0].width : (x - half - SCREEN.left) / scale;
    return { left: x - half, right: x + half, end: x + end, y, scale, gap: Math.min(GAP, free / pieces.length) };
  }

  /** Makes the numbers above the pieces no higher than `room`. The first ones are whole numbers and get the same size. */
  private fitCounts(room: number, wholes: number) {
    const equal = Math.min(...this.counts.slice(0, wholes).map(({ scale }) => scale));
    for (const count of this.counts) {
      count.setScale(Math.min(count.scale, equal, room / count.height));
      count.setY(-THICK / 2 - 6 - (count.height * count.scale) / 2);
    }
  }

  /** Lets the animal dash from the left end of the pieces to its place beside them. */
  private async dash({ left, right, end, y, scale }: Record<'left' | 'right' | 'end' | 'y' | 'scale', number>) {
    const { stage, friend, size, behind } = this;
    stage.box.bringToTop(friend);
    await stage.tween(friend, { x: left + 30, y: y - 70, scale: 1.15 * size }, 300, 'Sine.easeOut');
    // The flash is above the pieces, so that it does not cross out their numbers.
    const top = y + (heightOf(0, 0) - THICK / 2) * scale - 10;
    const flash = stage.rect(left - 20, top, 1, 9, PALETTE.paper, 4).setOrigin(0, 0.5);
    sound('spin');
    if (behind) void stage.tween(behind, { alpha: 1 }, 150);
    void stage.tween(flash, { width: right - left + 40 }, 200, 'Quad.easeIn');
    await stage.tween(friend, { x: end + 78, y: LOW - 41, scale: 0.86 * size }, 220, 'Quad.easeIn');
    await stage.tween(flash, { alpha: 0 }, 250, 'Quad.easeIn');
  }

  /** Moves the pieces apart, each with the rod that measured it. The last piece may cover only a part of its rod. */
  private spread(answer: FramedAnswer, pieces: readonly Thing[], gap: number) {
    const { stage, isShared } = this;
    const { part, typed, unit } = answer;
    const [first] = pieces;
    const measure = (part.box.list as Thing[]).find(({ name, width }) => name && width === first.width);
    for (const [i, piece] of pieces.entries()) {
      const apart = (isShared ? i : i + 1 - pieces.length) * gap;
      if (measure && !isShared && (this.isMeasured(answer) || !i)) {
        const at = { x: measure.x + i * first.width, y: measure.y };
        const below = i ? layRod(part, at, typed[1], unit) : measure;
        void stage.tween(below, { x: at.x + apart }, 300, 'Back.easeOut');
      }
      void stage.tween(piece, { x: piece.x + apart }, 300, 'Back.easeOut');
    }
  }

  /** Puts a small beaver above each piece. What one of them gets is the answer, so the other pieces turn pale. */
  private async giveAway({ part }: FramedAnswer, pieces: readonly Thing[], gap: number) {
    const [first] = pieces;
    const high = Math.min(1.5 * ROD, first.width + gap);
    for (const [i, piece] of pieces.entries()) {
      const there = first.x + i * (first.width + gap);
      void popUp(this.stage, part.picture('sharer-glad', there, piece.y - (THICK + high) / 2, high));
      await this.stage.pause(60);
    }
    for (const piece of pieces.slice(1)) void this.stage.tween(piece, { alpha: 0.4 }, 300);
  }

  /**
   * Cuts what was divided: into equal parts if it is shared, else into pieces as long as the divisor, since the answer says how
   * often that fits. A longer divisor is cut instead, and only its first piece fits.
   */
  private cut({ part, typed: [over, under], left, unit }: FramedAnswer): Thing[] {
    const { isShared } = this;
    const [, [count]] = this.sum.pair;
    const side: Side = isShared || over > under ? 0 : 1;
    const [long, short] = isShared ? [count * over, over] : side ? [under, over] : [over, under];
    const middle = heightOf(0, side);
    for (const thing of part.box.list.filter(thing => thing.name && (thing as Thing).y === middle)) thing.destroy();
    const pieces: Phaser.GameObjects.Container[] = [];
    for (let laid = 0; laid < long; laid += short) {
      const length = side && laid ? long - laid : Math.min(short, long - laid);
      const piece = this.slice(part, { x: left + (laid + length / 2) * unit, y: middle }, length, unit);
      pieces.push(piece.box);
      if (side && laid) break;
      if (isShared || side) continue;
      // Numbers the pieces, so that the child sees how often the divisor fits.
      const often = length === short ? String(pieces.length) : stacked([length, short]);
      const count = write(piece, { x: 0, y: 0 }, [often], { size: 'senior' });
      this.counts.push(count.setScale(Math.min(1.4, (0.9 * piece.box.width) / count.width)));
    }
    return pieces;
  }

  /** Draws a piece with its cut end. */
  private slice(on: Surface<'rods'>, { x, y }: Spot, length: number, unit: number) {
    const place = this.stage.place as Cut;
    const { fill, rim, grain } = CUTS[place];
    const part = on.part(x, y);
    const width = length * unit;
    part.rect(0, 0, width - 4, THICK, fill, 10).setStrokeStyle(4, rim);
    for (const [i, high] of [-0.32, 0.32].entries())
      part.rect(i % 2 ? 4 : -6, high * THICK, Math.max(4, width - 26 - 8 * i), 4, grain, 2);
    part.picture(`cut-${place}`, width / 2 - 9, 0, THICK + 4);
    // Thin pieces have no room for a number. It is drawn twice as large, since pieces grow at the end.
    if (width > 50) part.text(-8, 0, length, { size: 60, color: PALETTE.paper }).setStroke(css(rim), 16).setScale(0.5);
    part.box.setSize(width, THICK);
    return part;
  }
}
