// The task: a white card at the top with a line to read or to fill. After a right answer it turns green and shows the complete
// sentence.
import * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { grow } from '../stage/joy';
import type { Stage } from '../stage/stage';
import type { Card } from './card';
import { CARDS } from './looks';
import { Line, type LineLook, type LinePart } from './writing';

const TOP = 60;
/**
 * The places of the card, with its least and greatest width in pixels: in the middle above the game, on the left above a
 * friend, or on the right above the tick. With a number pad below, a card on the right can be 'wide' or take 'half' of the screen.
 */
const PLACES = {
  over: { least: 0, most: 932, side: 0 },
  left: { least: 0, most: 340, side: -1 },
  right: { least: 152, most: 190, side: 1 },
  wide: { least: 152, most: 326, side: 1 },
  half: { least: 152, most: 490, side: 1 },
};
/** The distance from the middle of the screen to the outer edge of a card at a side, in pixels. */
const ASIDE = 472;
const FAINT = 0.3;
const ROUND = { x: 20, y: 10 };
const COATS = { open: { fill: PALETTE.paper, rim: PALETTE.line }, right: CARDS.right };

interface TaskLook extends Pick<LineLook, 'size'> {
  place?: keyof typeof PLACES;
}

export class TaskCard extends Phaser.GameObjects.Container {
  line!: Line;
  private readonly face: Phaser.GameObjects.Rectangle;

  constructor(
    private readonly stage: Stage,
    parts: readonly LinePart[],
    private readonly look: TaskLook = {},
  ) {
    super(stage.scene);
    this.face = stage.scene.add.rectangle(0, 0, 1, 1).setRounded(20);
    this.add(this.face);
    this.write(parts);
    this.paint('open');
    stage.add(this);
  }

  /** The boxes to fill. */
  get boxes() {
    return this.line.boxes;
  }

  /**
   * Fades all boxes except these, which are to be filled now, and those that are already right. Many boxes at once would look
   * like a form.
   */
  turnTo(boxes: readonly Card[]) {
    for (const box of this.boxes) box.setAlpha(boxes.includes(box) || box.mood === 'right' ? 1 : FAINT);
  }

  /** Replaces a part of the line. */
  put(place: number, part: LinePart) {
    const put = this.line.put(place, part);
    this.stand();
    return put;
  }

  /** Shows that the answer is right, with the complete sentence in place of the task if there is one. */
  complete(sentence?: readonly LinePart[]) {
    const { ink } = COATS.right;
    if (sentence) this.write(sentence, ink);
    else this.line.dye(ink);
    this.paint('right');
    grow(this.stage, this);
  }

  private get place() {
    return this.look.place ?? 'over';
  }

  /** Replaces the whole line. */
  write(parts: readonly LinePart[], color?: number) {
    this.line?.destroy();
    const width = PLACES[this.place].most - 2 * ROUND.x;
    this.line = new Line(this.scene, { x: 0, y: 0 }, parts, { size: this.look.size, color, width });
    this.add(this.line);
    this.stand();
  }

  private stand() {
    const { displayWidth, displayHeight } = this.line;
    const width = Math.max(displayWidth + 2 * ROUND.x, PLACES[this.place].least);
    // The card never becomes lower, so that nothing below has to move.
    const height = Math.max(displayHeight + 2 * ROUND.y, this.height);
    this.face.setSize(width, height);
    const x = 480 + PLACES[this.place].side * (ASIDE - width / 2);
    this.setSize(width, height).setPosition(x, TOP + height / 2);
  }

  private paint(coat: keyof typeof COATS) {
    const { fill, rim } = COATS[coat];
    this.face.setFillStyle(fill).setStrokeStyle(3, rim);
  }
}
