// The steps of a walk on the board. A step back takes the last one away. The child counts its steps itself; their numbers, which
// begin again after each turn, appear with the answer.
import { PALETTE } from '../../colours';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { type Cell, same } from './board';

/** The pixels from the middle of a cell down to the mark of a step. A snake's head stays in sight above it. */
const LOW = 14;

export class Trail {
  private readonly cells: Cell[];
  private readonly prints: Thing[] = [];
  private readonly numbers: Thing[] = [];
  private readonly ground: ReturnType<Stage['part']>;

  constructor(
    stage: Stage<'ways'>,
    start: Cell,
    private readonly middleOf: (cell: Cell) => Spot,
  ) {
    this.cells = [start];
    this.ground = stage.part();
    const { x, y } = middleOf(start);
    this.ground.disc(x, y, 29, PALETTE.paper).setAlpha(0.7).setStrokeStyle(5, PALETTE.sunDark);
  }

  get end() {
    return this.cells.at(-1)!;
  }

  get isLaid() {
    return this.cells.length > 1;
  }

  step(to: Cell) {
    const before = this.cells.at(-2);
    if (before && same(before, to)) this.takeBack();
    else {
      this.cells.push(to);
      this.prints.push(this.print(to));
    }
  }

  /** Shows the numbers of the steps. */
  showNumbers() {
    for (const number of this.numbers) number.setVisible(true);
  }

  /** Takes all steps back, one by one. */
  async back(walk: (cell: Cell) => Promise<unknown>) {
    while (this.isLaid) {
      this.takeBack();
      await walk(this.end);
    }
  }

  private takeBack() {
    this.cells.pop();
    this.numbers.pop();
    this.prints.pop()!.destroy();
  }

  private print(cell: Cell): Thing {
    const { x, y } = this.middleOf(cell);
    const print = this.ground.part(x, y + LOW);
    print.disc(0, 0, 19, PALETTE.sun).setStrokeStyle(3, PALETTE.sunDark);
    this.numbers.push(print.text(0, 0, this.run, 26).setVisible(false));
    return print.box;
  }

  /** The number of last steps that went the same way. */
  private get run() {
    const way = (i: number) => {
      const [from, to] = [this.cells.at(i - 1)!, this.cells.at(i)!];
      return `${to.column - from.column} ${to.row - from.row}`;
    };
    let steps = 1;
    while (steps < this.cells.length - 1 && way(-1 - steps) === way(-1)) steps++;
    return steps;
  }
}
