// To divide is to cut: somebody dashes along what was divided, and the pieces tell what dividing means.
import type * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';
import { written } from '../../widgets/look/fractionCard';
import { type Line, write } from '../../widgets/look/writing';
import { popUp } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { type Answer, type Ending, PLACES } from './ending';
import type { Sum } from './questions';
import { heightOf, ROD, rod, type Side } from './rod';

/** Who cuts, and what: a trunk, a roll of rice, a tower of sand. */
const CUTS = {
  'beaver-bench': { who: 'beaver', fill: 0xa8703f, rim: 0x6b4226, grain: 0x8a5a30 },
  'sushi-bench': { who: 'ninja', fill: 0x2c5a46, rim: 0x17382a, grain: 0x3d7059 },
  'beach-bench': { who: 'crab', fill: 0xf0c46c, rim: 0x8f5a22, grain: 0xd39a48 },
} as const;
type Cut = keyof typeof CUTS;

/** Between what has been cut, at most. */
const GAP = 26;
/** Up to here the pieces lie; then somebody stands there. */
const END = 770;
/** With somebody beside them they are in the middle. */
const MIDDLE = 420;
/** So large that they stay on the table, with what is counted or sits above them. */
const LARGEST = 1.7;
const LARGEST_ALONE = 2.4;
/** What is counted above them begins here. */
const COUNTED = 224;
/** On it all stand in the end. */
const LOW = 488;
/** On the tower of its castle. */
const TOWER = { x: 856, y: 200 };
/** How high the pieces are. */
const THICK = 1.24 * ROD;

export class Breaker implements Ending {
  readonly coat = PALETTE.woodDark;
  readonly beside = 5.4 * ROD;
  private readonly friend: Phaser.GameObjects.Image;
  private readonly size: number;
  /** What the pieces stand on, or are a part of, in the end. */
  private readonly behind?: Thing;
  /** Beside a whole number that lies there alone there is room. */
  private home?: Thing;
  /** Above the pieces. */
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

  /** Among so many, and not measured with a part. */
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

  /** It leaps to one end and is at the other one at once. For a moment nothing happens. */
  async come(answer: Answer) {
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
    // Above it is counted, and beside it somebody stands.
    const end = half + beyond * scale;
    const [x, y] = [Math.min(MIDDLE, END - end), LOW - ROD * scale];
    void stage.tween(box, { x, y, scale }, 200);
    const room = (y - COUNTED) / scale - (ROD + THICK) / 2 - 6;
    // Whole numbers are equally large.
    const equal = Math.min(...this.counts.slice(0, Math.floor(over / under)).map(({ scale }) => scale));
    for (const count of this.counts) {
      count.setScale(Math.min(count.scale, equal, room / count.height));
      count.setY(-THICK / 2 - 6 - (count.height * count.scale) / 2);
    }
    // What is shared lies on what it is measured with, from its beginning on.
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
      // Below each piece lies what it is measured with: the last one may cover only a part of it.
      if (measure && !isShared && (isMeasured || !i)) {
        const at = { x: measure.x + i * first.width, y: measure.y };
        const below = i ? rod(answer.part, at, under, answer.unit) : measure;
        void stage.tween(below, { x: at.x + apart }, 300, 'Back.easeOut');
      }
      void stage.tween(piece, { x: piece.x + apart }, 300, 'Back.easeOut');
    }
    if (!isShared) return;
    // Each gets one of them.
    const high = Math.min(1.5 * ROD, first.width + gap);
    for (const [i, piece] of pieces.entries()) {
      const there = first.x + i * (first.width + gap);
      void popUp(stage, answer.part.picture('sharer-glad', there, piece.y - (THICK + high) / 2, high));
      await stage.pause(60);
    }
  }

  /**
   * What was divided falls into the parts that it is divided into, or into pieces as long as the other number: so often it fits.
   * Where the other one is longer, it is cut, and only the first piece fits.
   */
  private cut({ part, typed: [over, under], left, unit }: Answer): Thing[] {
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
      // It is counted how often it fits.
      const often = length === short ? String(pieces.length) : written([length, short]);
      const count = write(piece, { x: 0, y: 0 }, [often], { size: 'senior' });
      this.counts.push(count.setScale(Math.min(1.4, (0.9 * piece.box.width) / count.width)));
    }
    return pieces;
  }

  /** A piece of the whole, with the end where it was cut. */
  private slice(on: Surface<'rods'>, { x, y }: Spot, length: number, unit: number) {
    const place = this.stage.place as Cut;
    const { fill, rim, grain } = CUTS[place];
    const part = on.part(x, y);
    const width = length * unit;
    part.rect(0, 0, width - 4, THICK, fill, 10).setStrokeStyle(4, rim);
    for (const [i, high] of [-0.32, 0.32].entries())
      part.rect(i % 2 ? 4 : -6, high * THICK, Math.max(4, width - 26 - 8 * i), 4, grain, 2);
    part.picture(`cut-${place}`, width / 2 - 9, 0, THICK + 4);
    // On a thin one there is only the cut.
    if (width > 50) part.text(-8, 0, length, { size: Math.min(30, unit), color: PALETTE.paper }).setStroke(css(rim), 8);
    part.box.setSize(width, THICK);
    return part;
  }
}
