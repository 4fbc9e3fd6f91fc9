// Who waits for the answer: first large below the rods, then beside the task. As a rule it is too short, until the rods lie in its
// middle: then it goes its way. Where fractions are divided, somebody strikes, and the pieces tell what dividing means.
import type * as Phaser from 'phaser';
import type { Fraction } from '../../maths/fraction';
import { PALETTE } from '../../widgets/colours';
import { written } from '../../widgets/fractionCard';
import { enliven } from '../../widgets/life';
import type { Room } from '../../widgets/room';
import { play } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';
import type { Surface } from '../../widgets/surface';
import { write } from '../../widgets/writing';
import type { Long } from './longs';
import type { Sum } from './questions';
import { heightOf, ROD, rod, type Side } from './rod';

const BESIDE = { x: 790, y: 138, size: 0.8 };
/** The place of the answer is free while the child builds. */
const BELOW = { x: 700, y: 480, size: 0.76 };
/** Behind a whole number that lies there alone. */
const BEHIND = { x: 822, y: 176, size: 1.25 };
const PLACES = { BESIDE, BELOW, BEHIND };
/** How high the joint of an end is drawn. */
const JOINT = 100;

/** Its middle has its colour. */
const COATS: Readonly<Record<Long, number>> = {
  'measuring-bench': 0x3fb34f,
  'guitar-bench': 0x5e3a22,
  'bus-bench': 0xf4575b,
  'log-bench': 0x3f9a55,
  'magic-bench': 0x7a4fc4,
  'dog-bench': 0xb9814f,
  'cat-bench': 0xffa23a,
  'shark-bench': 0x6d8db0,
};

/** Some want what is just before them, and are too short. */
const CHASES = ['log-bench', 'dog-bench', 'cat-bench', 'shark-bench'] as const;
/** From the joint to what is chased. */
const NOSE = 156;

/** How each tool is turned before it strikes and after. */
const TOOLS = {
  'axe-bench': ['axe', 24, -60],
  'karate-bench': ['ninja', 0, 14],
  'nut-bench': ['hammer', 30, -60],
} as const;

/** Between what has been cut, and all gaps together. */
const GAP = { one: 14, all: 80 };

/** The answer in its frame. */
export interface Answer {
  part: Surface<'rods'>;
  frame: Phaser.GameObjects.Rectangle;
  /** As the child has written it; its rods are in the part, from `left` on. */
  typed: Fraction;
  left: number;
  unit: number;
}

export interface Ending {
  /** The colour of what rods lie in. */
  readonly coat: number;
  /** The room that it needs beside the rods. */
  readonly beside: number;
  wait(place: keyof typeof PLACES): void;
  come(answer: Answer): void;
}

export const layEnding = (stage: Stage<'rods'>, sum: Sum): Ending =>
  stage.place in TOOLS ? new Breaker(stage, sum) : new Stretcher(stage);

export class Stretcher implements Ending {
  readonly coat: number;
  readonly beside: number;
  private readonly ends: readonly Phaser.GameObjects.Image[];
  private readonly chased?: Phaser.GameObjects.Image;
  private readonly size: number;

  constructor(private readonly stage: Stage<'rods'>) {
    const place = stage.place as Long;
    this.coat = COATS[place];
    this.ends = (['left', 'right'] as const).map(side => stage.picture(`${side}-${place}`, BESIDE.x, BESIDE.y));
    this.size = this.ends[0].scale;
    for (const end of this.ends) enliven(end.setScale(BESIDE.size * this.size), 'rocks');
    const chase = CHASES.find(chase => chase === place);
    this.beside = (chase ? 7.6 : 6.3) * ROD;
    if (chase) this.chased = stage.picture(`before-${chase}`, BESIDE.x + NOSE * BESIDE.size, BESIDE.y + 12);
  }

  /** Without a middle it is short. */
  wait(place: keyof typeof PLACES) {
    const { x, y, size } = PLACES[place];
    for (const end of this.ends) void this.stage.tween(end, { x, y, scale: size * this.size }, 450);
    if (this.chased) void this.stage.tween(this.chased, { x: x + NOSE * size, y: y + 12 }, 380);
  }

  /** Round what lies in the middle. */
  stretch({ x, y, width, height }: Room, ms = 300) {
    const { stage, ends, size } = this;
    stage.scene.tweens.killTweensOf([...ends]);
    for (const end of ends) stage.box.bringToTop(end.setAngle(0));
    const scale = (size * height) / JOINT;
    return Promise.all(
      ends.map((end, i) => stage.tween(end, { x: x + (i - 0.5) * width, y, scale }, ms, 'Back.easeOut')),
    );
  }

  async come({ part: { box }, frame }: Answer) {
    const { stage, ends, coat, chased } = this;
    frame.setRounded(0).setFillStyle(coat).setStrokeStyle();
    const { y, scale } = box;
    const [width, height] = [frame.width * scale, frame.height * scale];
    // With what is chased it stands in the middle.
    const x = box.x - (chased ? 0.34 * height : 0);
    void stage.tween(box, { x }, 300, 'Back.easeOut');
    if (chased) void stage.tween(chased, { x: x + width / 2 + (NOSE * height) / JOINT, y: y + 12 }, 300);
    await this.stretch({ x, y, width, height });
    const all = [box, ...ends, ...(chased ? [chased] : [])];
    const move = (to: Record<'x' | 'y', number>, ms: number, ease: string) =>
      Promise.all(all.map(thing => stage.tween(thing, { x: thing.x + to.x, y: thing.y + to.y }, ms, ease)));
    await move({ x: 0, y: -22 }, 170, 'Sine.easeOut');
    await move({ x: 0, y: 22 }, 260, 'Bounce.easeOut');
    await stage.pause(900);
    await move({ x: 1000, y: 0 }, 1000, 'Quad.easeIn');
  }
}

class Breaker implements Ending {
  readonly coat = PALETTE.woodDark;
  readonly beside = 2 * ROD;
  private readonly tool: Phaser.GameObjects.Image;
  private readonly size: number;
  private readonly turns: readonly [before: number, after: number];

  constructor(
    private readonly stage: Stage<'rods'>,
    private readonly sum: Sum,
  ) {
    const [name, ...turns] = TOOLS[stage.place as keyof typeof TOOLS];
    this.turns = turns;
    this.tool = stage.picture(name, BESIDE.x, BESIDE.y).setAngle(turns[0]);
    this.size = this.tool.scale;
  }

  wait(place: keyof typeof PLACES) {
    const { x, y, size } = PLACES[place];
    const scale = place === 'BESIDE' ? this.size : size * this.size;
    void this.stage.tween(this.tool, { x, y, scale }, 450);
  }

  async come(answer: Answer) {
    const { stage, tool, size, turns } = this;
    const { box } = answer.part;
    answer.frame.setVisible(false);
    // Above it is counted.
    box.y += 0.4 * ROD * box.scale;
    const pieces = this.cut(answer);
    stage.scene.tweens.killTweensOf(tool);
    stage.box.bringToTop(tool);
    const ms = Math.min(300, 1300 / pieces.length);
    const gap = Math.min(GAP.one, GAP.all / pieces.length);
    for (const [i, piece] of pieces.entries()) {
      if (!i) continue;
      const spot = { x: box.x + (piece.x - piece.width / 2) * box.scale, y: box.y + piece.y * box.scale - 74 };
      await stage.tween(tool, { x: spot.x, y: spot.y - 50, angle: turns[0], scale: size }, 0.6 * ms, 'Sine.easeOut');
      await stage.tween(tool, { ...spot, angle: turns[1] }, 0.4 * ms, 'Quad.easeIn');
      play('crack');
      const flash = stage.picture('flash', spot.x, spot.y + 60);
      stage.box.moveBelow(flash as Thing, tool);
      void stage.tween(flash, { alpha: 0 }, 350, 'Quad.easeOut');
      for (const other of pieces.slice(i)) other.x += gap;
      box.x -= (gap * box.scale) / 2;
    }
    await stage.tween(tool, { x: BESIDE.x, y: BESIDE.y, scale: size, angle: turns[0] }, 400);
  }

  /**
   * What was divided falls into the parts that it is divided into, or into pieces as long as the other number: so often it fits.
   * Where the other one is longer, it is cut, and only the first piece fits.
   */
  private cut({ part, typed: [over, under], left, unit }: Answer): Thing[] {
    const [, [count, ones]] = this.sum.pair;
    const isShared = ones === 1;
    const side: Side = isShared || over > under ? 0 : 1;
    const [long, short] = isShared ? [count * over, over] : side ? [under, over] : [over, under];
    const middle = heightOf(0, side);
    for (const thing of part.box.list.filter(thing => thing.name && (thing as Thing).y === middle)) thing.destroy();
    const pieces: ReturnType<typeof rod>[] = [];
    for (let laid = 0; laid < long; laid += short) {
      const length = side && laid ? long - laid : Math.min(short, long - laid);
      pieces.push(rod(part, { x: left + (laid + length / 2) * unit, y: middle }, length, unit));
      if (side && laid) break;
      if (isShared || side) continue;
      // It is counted how often it fits.
      const often = length === short ? String(pieces.length) : written([length, short]);
      const count = write(part, { x: 0, y: -1.08 * ROD }, [often], { size: 'senior' });
      const piece = pieces[pieces.length - 1];
      piece.add(count.setScale(Math.min(1, (1.06 * ROD) / count.height, (0.9 * piece.width) / count.width)));
    }
    // The answer is one of them.
    if (isShared) for (const piece of pieces.slice(1)) piece.setAlpha(0.55);
    return pieces;
  }
}
