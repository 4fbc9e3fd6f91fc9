// The numbers beside the levels: on the ruler at the river, or on the steps.
import type * as Phaser from 'phaser';
import { coloursOf, PALETTE } from '../../colours';
import { numbersTo, signed } from '../../maths/signed';
import type { Card } from '../../widgets/look/card';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';

export const LEVELS = [5, 4, 3, 2, 1, 0, -1, -2, -3, -4, -5];
const PLATE = PALETTE.paper;

/** The measures of a plate and of its number. The box for the child's number is small enough to hide no neighbouring one. */
interface Box {
  width: number;
  height: number;
  size: number;
}

interface Mark {
  spot: Spot;
  plate: Phaser.GameObjects.Rectangle;
  number: Phaser.GameObjects.Text;
  /** The number can be read before the levels are counted. */
  isKnown: boolean;
}

export class Marks {
  private readonly all: ReadonlyMap<number, Mark>;
  private readonly written: Box;

  /** Writes only the `known` numbers. The others appear when the levels are counted. */
  constructor(
    private readonly stage: Stage<'river'>,
    place: (level: number) => Spot,
    { width, height, size, box }: Box & { box: Box },
    known: readonly number[],
  ) {
    this.written = box;
    const mark = (level: number): Mark => {
      const spot = place(level);
      const plate = stage.rect(spot.x, spot.y, width, height, PLATE, 7);
      const number = stage.text(spot.x, spot.y, signed(level), { size, color: coloursOf(level).ink });
      return { spot, plate, number, isKnown: known.includes(level) };
    };
    this.all = new Map(LEVELS.map(level => [level, mark(level)]));
    this.clear();
  }

  /** Replaces a number with a box for the child's answer. */
  box(level: number): Card {
    const mark = this.all.get(level)!;
    mark.isKnown = false;
    this.clear();
    return this.stage.card(mark.spot.x, mark.spot.y, '', this.written);
  }

  /** Counts from zero to a level. If the child has typed a larger number, the count ends with the last level. */
  async count(to: number) {
    this.clear();
    for (const level of [0, ...numbersTo(0, to)]) {
      const mark = this.all.get(level);
      if (!mark) return;
      sound('key');
      mark.plate.setFillStyle(level ? coloursOf(level).pale : PALETTE.sunPale).setStrokeStyle(4, coloursOf(level).fill);
      mark.number.setVisible(true);
      await this.stage.pause(200);
    }
  }

  /** Hides the numbers that were counted, since they would tell where the asked level is. */
  clear() {
    for (const { plate, number, isKnown } of this.all.values()) {
      plate.setFillStyle(PLATE).setStrokeStyle();
      number.setVisible(isKnown);
    }
  }
}
