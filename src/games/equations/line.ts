// The equation at the top of the screen. The unknown has a letter until its number is found.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import type { Card } from '../../widgets/look/card';
import { grow } from '../../widgets/stage/joy';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { answerOf, type Equation, hasGroups } from './equation';

const LETTER = PALETTE.sunInk;
const Y = 92;

/** Returns the places of the five words: each number above its tank, or all close together above a tank and its bowls. */
const placesOf = (equation: Equation) =>
  hasGroups(equation)
    ? { places: [-184, -92, 0, 92, 184], width: 480 }
    : { places: [-315, -158, 0, 158, 315], width: 932 };

export class EquationLine {
  /** The box for the number of the unknown. */
  readonly box: Card;
  private readonly on: Surface;
  private readonly face: Phaser.GameObjects.Rectangle;
  private readonly letter: Surface;
  /** The ring round the letter while it is at the corner of the box. */
  private readonly ring: Thing;

  constructor(
    private readonly stage: Stage,
    private readonly equation: Equation,
  ) {
    const { numbers, signs, unknown, letter } = equation;
    this.on = stage.part(480, Y);
    const { places, width } = placesOf(equation);
    this.face = this.on.panel({ x: 0, y: 0, width, height: 64 });
    for (const [i, sign] of signs.entries()) this.on.text(places[2 * i + 1], 0, sign, 44);
    for (const [i, number] of numbers.entries()) if (i !== unknown) this.on.text(places[2 * i], 0, number, 44);
    this.box = this.on.card(places[2 * unknown], 0, '', { width: 80, height: 54, size: 42, mood: 'focus' });
    this.letter = this.on.part(this.box.x, 0);
    this.ring = this.letter.disc(0, 1, 25, PALETTE.sunPale).setStrokeStyle(4, PALETTE.sunDark).setVisible(false);
    this.letter.text(0, 0, letter, { size: 42, color: LETTER });
  }

  /** Opens the box for the number. The letter moves to its corner, as its name. */
  open() {
    this.ring.setVisible(true);
    return this.stage.tween(this.letter.box, { x: this.box.x - 38, y: -25, scale: 0.62 }, 250);
  }

  /** Puts the letter back into the box, since the child now looks for the expression that gives its number. */
  close() {
    this.box.words = '';
    this.box.mood = 'focus';
    this.ring.setVisible(false);
    return this.stage.tween(this.letter.box, { x: this.box.x, y: 0, scale: 1 }, 250);
  }

  complete() {
    if (!this.box.words) void this.open();
    this.box.words = String(answerOf(this.equation));
    this.box.mood = 'right';
    this.face.setFillStyle(PALETTE.goPale).setStrokeStyle(3, PALETTE.go);
    grow(this.stage, this.box);
  }
}
