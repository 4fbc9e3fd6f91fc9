// A centipede with two bare feet on each part of its body. If their number is odd, the last part has only one.
import type * as Phaser from 'phaser';
import { inLines } from '../../widgets/amounts/inLines';
import { Eyes } from '../../widgets/friends/eyes';
import { footing } from '../../widgets/stage/footing';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Shoe } from './questions';

/** The size of a shoe, as a fraction of a part of the body. */
const SHOE = 0.68;
/** Where the two legs of a part end, from its middle, as fractions of its size. */
const LEGS: readonly Spot[] = [
  { x: 0.22, y: 0.78 },
  { x: -0.22, y: 0.82 },
];

/** The legs of a part of the body. */
const legsOf = (feet: number, part: number) => LEGS.slice(0, feet - 2 * part);

interface Body {
  /** The middle of the head. The body follows on the right. */
  head: Spot;
  /** The distance from one part of the body to the next, in pixels. */
  size: number;
}

export class Centipede {
  private readonly eyes: Eyes;
  private readonly head: Surface<'factors'>;
  private readonly parts: readonly Surface<'factors'>[];
  /** The bare feet. Each hides when its shoe is on. */
  private readonly feet: readonly Phaser.GameObjects.Image[];
  private readonly shoes: Phaser.GameObjects.Image[];
  private readonly counts: readonly Phaser.GameObjects.Text[];

  /** Draws a centipede for this number of shoes. They are at the heap, and hidden at first. */
  constructor(
    private readonly stage: Stage<'factors'>,
    private readonly kind: Shoe,
    private readonly things: number,
    private readonly body: Body,
    heap: Spot,
  ) {
    const { head, size } = body;
    const count = Math.ceil(things / 2);
    footing(stage, { x: head.x + ((count + 1) / 2) * size, y: head.y + 0.94 * size }, (count + 0.4) * size);
    // Each part covers the one behind it.
    this.parts = Array.from({ length: count }, (_, i) => {
      const place = count - i;
      const part = stage.part(head.x + place * size, head.y);
      for (const { x } of legsOf(things, place - 1)) part.picture('centipede-leg', x * size, 0.61 * size, 0.56 * size);
      part.picture('centipede-part', 0, 0, 2.3 * size);
      return part;
    }).reverse();
    this.feet = this.parts.flatMap((part, i) =>
      legsOf(things, i).map(({ x }) => part.picture('centipede-foot', (x - 0.06) * size, 0.86 * size, 0.4 * size)),
    );
    this.counts = this.parts.map(part => part.text(0, 0, '', 0.46 * size));
    this.head = stage.part(head.x, head.y);
    this.head.picture('centipede-head', 0, 0, 1.9 * size);
    this.eyes = this.head.add(new Eyes(stage, -0.1 * size, size / 62));
    this.shoes = Array.from({ length: things }, (_, i) => {
      const { box } = this.parts[i >> 1];
      return this.parts[i >> 1]
        .picture(kind, heap.x - box.x, heap.y - box.y, SHOE * size)
        .setFlipX(true)
        .setVisible(false);
    });
  }

  /** Puts the first two shoes where the child has brought them. */
  start({ x, y }: Spot) {
    const [{ box }] = this.parts;
    for (const shoe of this.shoes.slice(0, 2)) shoe.setPosition(x - box.x, y - box.y);
  }

  /** Returns the place of a shoe, measured from the middle of its part. */
  private foot(index: number): Spot {
    const { size } = this.body;
    const { x, y } = LEGS[index];
    return { x: x * size, y: y * size };
  }

  /** Puts on the shoes pair by pair. Each part shows how many there are so far. */
  async dress() {
    const { stage, shoes, parts, counts, things } = this;
    const { full } = inLines(things, 2);
    for (const count of counts) count.setText('');
    const pace = Math.min(300, 3200 / parts.length);
    const dressPart = async (i: number) => {
      await stage.pause(i * pace);
      this.eyes.look(parts[i].box);
      const pair = shoes.slice(2 * i, 2 * i + 2);
      await Promise.all(pair.map((shoe, j) => stage.tween(shoe.setVisible(true), { ...this.foot(j) }, 380)));
      for (const j of pair.keys()) this.feet[2 * i + j].setVisible(false);
      sound('snap');
      counts[i].setText(i < full ? String(2 * (i + 1)) : '+1');
    };
    await Promise.all(parts.map((_, i) => dressPart(i)));
  }

  /** Lets the centipede dance on the spot with dark glasses on. Pairs of shoes become skates; a single shoe stays as it is. */
  async dance() {
    const { stage, shoes, parts, head, kind, body } = this;
    const shades = head.picture('shades', 0, -1.6 * body.size, 1.16 * body.size);
    void stage.tween(shades, { y: -0.1 * body.size }, 350, 'Bounce.easeOut');
    this.eyes.setVisible(false);
    enliven(head.box, 'rocks');
    for (const [i, part] of parts.entries()) {
      sound('pop');
      const pair = shoes.slice(2 * i, 2 * i + 2);
      for (const shoe of pair.length === 2 ? pair : []) {
        const { x, y, displayWidth, flipX } = shoe;
        shoe.destroy();
        part.picture(`${kind}-glad`, x, y, displayWidth).setFlipX(flipX);
      }
      enliven(part.box, 'bobs');
      await stage.pause(90);
    }
  }

  /** Returns the area where a pair can be dropped. */
  goal(name: string): Thing {
    const { head, size } = this.body;
    const { length } = this.parts;
    return this.stage.zone(head.x + (length * size) / 2, head.y, (length + 1) * size, 2 * size).setName(name);
  }
}
