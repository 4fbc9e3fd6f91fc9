// The equation at the top of the screen: each number stands over its tank, and the unknown has a letter until it is found.
// Below it the same fish in long tanks: the whole, and the parts that make it.
import type * as Phaser from 'phaser';
import type { Card } from '../../widgets/card';
import { css, PALETTE } from '../../widgets/colours';
import { grow } from '../../widgets/joy';
import { enliven } from '../../widgets/life';
import type { Stage } from '../../widgets/stage';
import type { Surface } from '../../widgets/surface';
import { type Equation, hasGroups, partsOf, wholeOf } from './equation';

const LETTER = PALETTE.sunInk;
const Y = 92;

/** Where the five words stand: over three tanks, over a tank and its bowls, or side by side. */
const placesOf = (equation: Equation) =>
  !hasGroups(equation)
    ? [165, 322, 480, 638, 795]
    : equation.signs[1] === '×'
      ? [165, 340, 550, 635, 720]
      : [310, 395, 480, 565, 650];

export class EquationLine {
  /** Takes the number of the unknown. */
  readonly box: Card;
  private readonly on: Surface;
  private readonly face: Phaser.GameObjects.Rectangle;
  private readonly letter: Surface;

  constructor(
    private readonly stage: Stage,
    equation: Equation,
  ) {
    const { numbers, signs, unknown, letter } = equation;
    this.on = stage.part(480, Y);
    this.face = this.on.panel({ x: 0, y: 0, width: 932, height: 64 });
    const places = placesOf(equation).map(x => x - 480);
    for (const [i, sign] of signs.entries()) this.on.text(places[2 * i + 1], 0, sign, 44);
    for (const [i, number] of numbers.entries()) if (i !== unknown) this.on.text(places[2 * i], 0, number, 44);
    this.box = this.on.card(places[2 * unknown], 0, '', { width: 80, height: 54, size: 42, mood: 'focus' });
    this.letter = this.on.part(this.box.x, 0);
    this.letter.text(0, 0, letter, { size: 42, color: LETTER });
  }

  /** The letter makes room for the number, and stays at its corner as its name. */
  open() {
    const { box } = this.letter;
    box.sendToBack(this.letter.disc(0, 1, 25, PALETTE.sunPale).setStrokeStyle(4, PALETTE.sunDark));
    return this.stage.tween(box, { x: this.box.x - 48, y: -14, scale: 0.62 }, 250);
  }

  complete() {
    this.face.setFillStyle(PALETTE.goPale).setStrokeStyle(3, PALETTE.go);
    grow(this.stage, this.box);
  }
}

const BARS = { width: 900, top: 168, height: 84 };
const COATS = {
  blue: { fish: 'blue-fish', rim: 0x2f7be0, ink: 0x1b4a99 },
  red: { fish: 'red-fish', rim: 0xf4553f, ink: 0xa32417 },
  unknown: { fish: 'gold-fish', rim: PALETTE.sunDark, ink: LETTER },
} as const;
const WATER = 0xbfe6fa;

/** The whole as a long tank, over its parts: as many fish in both. Solved, each letter becomes its number, and its fish are glad. */
export function bars(on: Surface<'equations'>, equation: Equation) {
  const whole = wholeOf(equation);
  const parts = partsOf(equation);
  const { numbers, unknown, letter } = equation;
  const unit = BARS.width / numbers[whole];
  // As the fish were: one number is blue, the other red.
  const blue = unknown === whole ? parts[0] : whole;
  const bar = (from: number, place: number) => {
    const coat = COATS[place === unknown ? 'unknown' : place === blue ? 'blue' : 'red'];
    const width = numbers[place] * unit;
    const x = 480 - BARS.width / 2 + from * unit + width / 2;
    const strip = on.part(x, BARS.top + (place === whole ? 0 : BARS.height + 2));
    const face = strip.rect(0, 0, width - 6, BARS.height - 6, WATER, 16).setStrokeStyle(5, coat.rim);
    const fish = Array.from({ length: numbers[place] }, (_, i) =>
      enliven(
        strip.picture(coat.fish, (i + 0.5) * unit - width / 2, 13, Math.min(72, unit * 1.15)),
        'sways',
        170 * (i % 5),
      ),
    );
    const text = strip.text(0, -24, place === unknown ? letter : numbers[place], { size: 32, color: coat.ink });
    const solve = () => {
      if (place !== unknown) return [];
      face.setStrokeStyle(7, PALETTE.go);
      text.setText(String(numbers[place])).setColor(css(PALETTE.goDark));
      return fish;
    };
    return solve;
  };
  const all = [bar(0, whole)];
  if (hasGroups(equation)) {
    // Of "3 × 4" and of "12 ÷ 3" one number tells how many groups there are, the other how many are in each.
    const [count, each] = equation.signs[1] === '×' ? parts : [parts[1], parts[0]];
    for (let i = 0; i < numbers[count]; i++) all.push(bar(i * numbers[each], each));
  } else all.push(bar(0, parts[0]), bar(numbers[parts[0]], parts[1]));
  return () => all.flatMap(solve => solve());
}
