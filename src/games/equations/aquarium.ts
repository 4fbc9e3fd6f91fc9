// Shows the fish of an equation once more while the child solves it: in one long tank with a wall between the parts, or in
// bowls with as many in each.
import type * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';
import { enliven } from '../../widgets/stage/life';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { type Equation, hasGroups, partsOf, wholeOf } from './equation';
import { shelf } from './vessels';

const TANK = { left: 26, width: 908, y: 230, height: 128 };
/** The heights at which fish swim in turn, so that there is room for large ones. */
const DEPTHS = [-6, 30];
const LARGEST = 92;
const BOWL = { width: 196, scale: 1.1, y: 215 };
const WHOLE = 147;
const LETTER = PALETTE.sunInk;

export class Aquarium {
  private readonly glad: Thing[] = [];
  private readonly asked: Phaser.GameObjects.Text[] = [];

  constructor(
    private readonly stage: Stage<'equations'>,
    private readonly equation: Equation,
  ) {
    if (hasGroups(equation)) this.fillBowls();
    else this.fillTank();
  }

  /** Replaces the letter with its number. Returns the fish or bowls that it stands for. */
  solve() {
    const { equation, asked, glad } = this;
    for (const text of asked) text.setText(String(equation.numbers[equation.unknown])).setColor(css(PALETTE.goDark));
    return glad;
  }

  /** Writes a number or the letter on a white badge, since fish swim behind it. */
  private label(place: number, x: number, y: number, on: Surface = this.stage) {
    const { unknown, letter, numbers } = this.equation;
    const isAsked = place === unknown;
    on.rect(x, y, 56, 32, PALETTE.paper, 16);
    const text = on.text(x, y, isAsked ? letter : numbers[place], {
      size: 32,
      color: isAsked ? LETTER : undefined,
    });
    if (isAsked) this.asked.push(text);
  }

  /**
   * Returns the picture of the fish for a number. Those of the unknown are golden. When the unknown is the whole, one of its
   * parts is blue, as the fish were before.
   */
  private coat(place: number): PictureName<'equations'> {
    const { equation } = this;
    if (place === equation.unknown) return 'gold-fish';
    return equation.unknown === wholeOf(equation) && place === partsOf(equation)[0] ? 'blue-fish' : 'red-fish';
  }

  private swim(place: number, x: number, y: number, size: number, i: number, on: Surface<'equations'> = this.stage) {
    const fish = enliven(on.picture(this.coat(place), x, y, size), 'sways', 170 * (i % 5));
    if ([place, wholeOf(this.equation)].includes(this.equation.unknown)) this.glad.push(fish);
    return fish;
  }

  private fillTank() {
    const { stage, equation } = this;
    const { left, width, y, height } = TANK;
    const { numbers } = equation;
    const unit = width / numbers[wholeOf(equation)];
    // The fish are so small that even those in the smaller part swim clear of the glass.
    const few = Math.min(...partsOf(equation).map(place => numbers[place]));
    const size = Math.min(LARGEST, 1.65 * unit, (few * unit - 12) / (0.5 + 0.42 * few));
    this.measure();
    shelf(stage, 480, y + height / 2 + 4, 948);
    stage.picture('long-tank', 480, y);
    let from = 0;
    for (const place of partsOf(equation)) {
      const count = numbers[place];
      if (from) stage.rect(left + from * unit, y, 8, height - 8, PALETTE.paper, 4);
      const room = count * unit - 12 - 0.92 * size;
      for (let i = 0; i < count; i++) {
        const across = count > 1 ? (i / (count - 1) - 0.5) * room : 0;
        this.swim(place, left + (from + count / 2) * unit + across, y + DEPTHS[i % 2], size, i);
      }
      this.label(place, left + (from + count / 2) * unit, y - 46);
      from += count;
    }
  }

  /** Draws a line as long as the tank, with the number of all fish. */
  private measure() {
    const { left, width } = TANK;
    const ends = [
      [left, 440],
      [520, left + width],
    ];
    for (const [from, to] of ends) this.stage.rect((from + to) / 2, WHOLE, to - from, 5, PALETTE.paper, 2);
    this.label(wholeOf(this.equation), 480, WHOLE);
  }

  private fillBowls() {
    const { stage, equation } = this;
    const { numbers, signs, unknown } = equation;
    const parts = partsOf(equation);
    // One number is that of the groups, the other that of the fish in each. Their order differs between "3 × 4" and "12 ÷ 3".
    const [count, each] = signs[1] === '×' ? parts : [parts[1], parts[0]];
    const pitch = Math.min(300, TANK.width / numbers[count]);
    const scale = Math.min(BOWL.scale, (pitch - 6) / BOWL.width);
    shelf(stage, 480, BOWL.y + 68 * scale, numbers[count] * pitch + 12);
    for (let i = 0; i < numbers[count]; i++) {
      const x = 480 + (i - (numbers[count] - 1) / 2) * pitch;
      // A bowl hops with its fish and its number.
      const on = stage.part(x, BOWL.y);
      on.picture('bowl', 0, 0, BOWL.width * scale);
      for (let k = 0; k < numbers[each]; k++) {
        const inRow = Math.min(3, numbers[each] - 3 * Math.floor(k / 3));
        const across = ((k % 3) - (inRow - 1) / 2) * 52;
        const down = numbers[each] > 3 ? 38 * Math.floor(k / 3) - 4 : 14;
        this.swim(each, across * scale, down * scale, 62 * scale, k, on);
      }
      // The unknown is the number of bowls.
      if (unknown === count) this.glad.push(on.box);
      this.label(each, 0, -60 * scale, on);
    }
  }
}
