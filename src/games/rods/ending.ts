// What waits beside the task for the answer. As a rule it is too short, until the rods lie in its middle: then it goes its way.
// Where fractions are divided, somebody is about to strike, and breaks them apart.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../widgets/colours';
import { enliven } from '../../widgets/life';
import type { Room } from '../../widgets/room';
import { play } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import type { Surface } from '../../widgets/surface';
import type { Long } from './longs';

const PLACE: Spot = { x: 822, y: 138 };
const SHORT = 0.8;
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

/** How each tool is turned before it strikes and after. */
const TOOLS = {
  'axe-bench': ['axe', 24, -60],
  'karate-bench': ['fist', 0, 0],
  'nut-bench': ['hammer', 30, -60],
} as const;

/** The answer in its frame. */
export interface Answer {
  part: Surface<'rods'>;
  frame: Phaser.GameObjects.Rectangle;
}

export interface Ending {
  /** The colour of what rods lie in. */
  readonly coat: number;
  come(answer: Answer): void;
}

export const layEnding = (stage: Stage<'rods'>): Ending =>
  stage.place in TOOLS ? new Breaker(stage) : new Stretcher(stage);

export class Stretcher implements Ending {
  readonly coat: number;
  private readonly ends: readonly Phaser.GameObjects.Image[];
  private readonly size: number;

  constructor(private readonly stage: Stage<'rods'>) {
    const place = stage.place as Long;
    this.coat = COATS[place];
    this.ends = (['left', 'right'] as const).map(side => stage.picture(`${side}-${place}`, PLACE.x, PLACE.y));
    this.size = this.ends[0].scale;
    for (const end of this.ends) enliven(end.setScale(SHORT * this.size), 'rocks');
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

  /** Without a middle it is short again. */
  shrink() {
    return Promise.all(this.ends.map(end => this.stage.tween(end, { ...PLACE, scale: SHORT * this.size }, 450)));
  }

  async come({ part: { box }, frame }: Answer) {
    const { stage, ends, coat } = this;
    frame.setRounded(0).setFillStyle(coat).setStrokeStyle();
    const { x, y, scale } = box;
    await this.stretch({ x, y, width: frame.width * scale, height: frame.height * scale });
    const all = [box, ...ends];
    const move = (to: Record<'x' | 'y', number>, ms: number, ease: string) =>
      Promise.all(all.map(thing => stage.tween(thing, { x: thing.x + to.x, y: thing.y + to.y }, ms, ease)));
    await move({ x: 0, y: -22 }, 170, 'Sine.easeOut');
    await move({ x: 0, y: 22 }, 260, 'Bounce.easeOut');
    await stage.pause(500);
    await move({ x: 1000, y: 0 }, 1000, 'Quad.easeIn');
  }
}

class Breaker implements Ending {
  readonly coat = PALETTE.woodDark;
  private readonly tool: Phaser.GameObjects.Image;
  private readonly turns: readonly [before: number, after: number];

  constructor(private readonly stage: Stage<'rods'>) {
    const [name, ...turns] = TOOLS[stage.place as keyof typeof TOOLS];
    this.turns = turns;
    this.tool = enliven(stage.picture(name, PLACE.x, PLACE.y).setAngle(turns[0]), 'bobs');
  }

  async come(answer: Answer) {
    const { stage, tool, turns } = this;
    const { x, y } = answer.part.box;
    const { scale } = tool;
    stage.scene.tweens.killTweensOf(tool);
    stage.box.bringToTop(tool);
    await stage.tween(tool, { x: x + 150, y: y - 100, scale: 1.4 * scale }, 350);
    await stage.tween(tool, { x, y: y - 30, angle: turns[1] }, 110, 'Quad.easeIn');
    play('crack');
    const flash = stage.picture('flash', x, y);
    stage.box.moveBelow(flash as Thing, tool);
    void stage.tween(flash, { scale: 1.7 * flash.scale, alpha: 0 }, 500, 'Quad.easeOut');
    await breakApart(stage, answer);
    await stage.tween(tool, { ...PLACE, scale, angle: turns[0] }, 400);
  }
}

/** Both halves sink in the middle, and each holds what lay on its side. */
function breakApart(stage: Stage, { part, frame }: Answer) {
  const things = part.box.list.flatMap(thing => (thing === frame ? [] : singly(thing as Thing)));
  frame.setVisible(false);
  const sides = [things.filter(({ x }) => x < 0), things.filter(({ x }) => x >= 0)];
  return Promise.all(
    sides.map((held, i) => {
      const side = i ? 1 : -1;
      const corner = { x: (side * frame.width) / 2, y: frame.height / 2 };
      const half = part.part(corner.x, corner.y);
      for (const thing of held) half.box.add(thing.setPosition(thing.x - corner.x, thing.y - corner.y));
      return stage.tween(half.box, { angle: -7 * side }, 260, 'Bounce.easeOut');
    }),
  );
}

/** A line of rods breaks between two of them. */
const singly = (thing: Thing): Thing[] =>
  thing.name.startsWith('rod')
    ? [thing]
    : ((thing as Phaser.GameObjects.Container).list as Thing[]).map(rod =>
        rod.setPosition(rod.x + thing.x, rod.y + thing.y),
      );
