// The end of a division: a beaver, a ninja or a crab cuts the first number into pieces, which show what dividing means.
import type * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';
import { written } from '../../widgets/look/fractionCard';
import { type Line, write } from '../../widgets/look/writing';
import { popUp } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { type Rect, SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { type Ending, type FramedAnswer, PLACES } from './ending';
import type { Sum } from './questions';
import { heightOf, ROD, rod, type Side } from './rod';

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
    const { stage, friend, size, isShared, behind } = this;
    const { box } = answer.part;
    const pieces = this.cut(answer);
    const [over, under] = answer.typed;
    const isMeasured = !isShared && over > under;
    const beyond = isMeasured ? (pieces.length * under - over) * answer.unit : 0;
    const most = isShared || isMeasured ? LARGEST : LARGEST_ALONE;
    const scale = Math.min(most, (END - SCREEN.left - GAP) / (answer.frame.width + beyond));
    const half = (answer.frame.width / 2) * scale;
    answer.frame.setVisible(false);
    // Leaves room for the numbers above the pieces and the animal beside them.
    const end = half + beyond * scale;
    const [x, y] = [Math.min(MIDDLE, END - end), LOW - ROD * scale];
    void stage.tween(box, { x, y, scale }, 200);
    const room = (y - COUNTED) / scale - (ROD + THICK) / 2 - 6;
    // All whole numbers get the same size.
    const equal = Math.min(...this.counts.slice(0, Math.floor(over / under)).map(({ scale }) => scale));
    for (const count of this.counts) {
      count.setScale(Math.min(count.scale, equal, room / count.height));
      count.setY(-THICK / 2 - 6 - (count.height * count.scale) / 2);
    }
    const [first] = pieces;
    const free = isShared ? answer.frame.width - 14 - pieces.length * first.width : (x - half - SCREEN.left) / scale;
    const gap = Math.min(GAP, free / pieces.length);
    stage.box.bringToTop(friend);
    await stage.tween(friend, { x: x - half + 30, y: y - 70, scale: 1.15 * size }, 300, 'Sine.easeOut');
    const flash = stage.rect(x - half - 20, y + heightOf(0, 0) * scale, 1, 9, PALETTE.paper, 4).setOrigin(0, 0.5);
    sound('spin');
    if (behind) void stage.tween(behind, { alpha: 1 }, 150);
    void stage.tween(flash, { width: 2 * half + 40 }, 200, 'Quad.easeIn');
    await stage.tween(friend, { x: x + end + 78, y: LOW - 41, scale: 0.86 * size }, 220, 'Quad.easeIn');
    await stage.tween(flash, { alpha: 0 }, 250, 'Quad.easeIn');
    sound('crack');
    stage.repaint(friend, `${CUTS[stage.place as Cut].who}-glad`);
    if (stage.place === 'beach-bench') void stage.tween(friend, TOWER, 300, 'Back.easeOut');
    const measure = (box.list as Thing[]).find(({ name, width }) => name && width === first.width);
    for (const [i, piece] of pieces.entries()) {
      const apart = (isShared ? i : i + 1 - pieces.length) * gap;
      // Below each piece is the rod that measured it. The last piece may cover only a part of its rod.
      if (measure && !isShared && (isMeasured || !i)) {
        const at = { x: measure.x + i * first.width, y: measure.y };
        const below = i ? rod(answer.part, at, under, answer.unit) : measure;
        void stage.tween(below, { x: at.x + apart }, 300, 'Back.easeOut');
      }
      void stage.tween(piece, { x: piece.x + apart }, 300, 'Back.easeOut');
    }
    if (!isShared) return;
    // A beaver for each piece.
    const high = Math.min(1.5 * ROD, first.width + gap);
    for (const [i, piece] of pieces.entries()) {
      const there = first.x + i * (first.width + gap);
      void popUp(stage, answer.part.picture('sharer-glad', there, piece.y - (THICK + high) / 2, high));
      await stage.pause(60);
    }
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
      const often = length === short ? String(pieces.length) : written([length, short]);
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
    // Thin pieces have no room for a number.
    if (width > 50) part.text(-8, 0, length, { size: Math.min(30, unit), color: PALETTE.paper }).setStroke(css(rim), 8);
    part.box.setSize(width, THICK);
    return part;
  }
}
