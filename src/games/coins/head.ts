// The head of a column: a hopper with coins to drop in, or a tray with places for coins to take out.
import * as Phaser from 'phaser';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Kind } from './column';

/** What the child does with the head of a column. A hopper that `pours` never runs out. */
export type HeadWork = 'drops' | 'takes' | 'pours';

const FIVE = 5;
/** The number of coins in the picture of a hopper that never runs out. */
const PLENTY = 1;

/** The size of the arrow in pixels. It hangs below the hopper and is touched together with it. */
const ARROW = 36;

interface HeadBox extends Spot {
  width: number;
  height: number;
}

/**
 * Returns the places for coins round the middle of a box, and their size in pixels. There are five in a row, or half of them in
 * two short rows if that lets the coins be larger.
 */
function arrange(count: number, { width, height }: HeadBox) {
  const sizeIn = (inRow: number) =>
    Math.min((width - 8) / Math.max(2.5, Math.min(inRow, count)), (height - 10) / Math.ceil(count / inRow));
  const half = Math.ceil(count / 2);
  const inRow = count > 3 && half < FIVE && sizeIn(half) > sizeIn(FIVE) ? half : FIVE;
  const size = sizeIn(inRow);
  const rows = Math.ceil(count / inRow);
  const spots = Array.from({ length: count }, (_, i): Spot => {
    const row = Math.floor(i / inRow);
    const inThisRow = Math.min(inRow, count - row * inRow);
    return { x: ((i % inRow) - (inThisRow - 1) / 2) * size, y: (row - (rows - 1) / 2) * size };
  });
  return { size, spots };
}

export class Head extends Phaser.GameObjects.Container {
  /** The coins in the hopper, or the free places in the tray. */
  private readonly small: Thing[];
  /** The size of a coin in pixels. Few coins are larger. */
  readonly size: number;
  private readonly plate: Phaser.GameObjects.Rectangle;
  private readonly arrow: Phaser.GameObjects.Image;

  constructor(
    stage: Stage<'coins'>,
    kind: Kind,
    box: HeadBox,
    private readonly work: HeadWork,
    count = PLENTY,
  ) {
    super(stage.scene, box.x, box.y + ARROW / 2);
    const { size, spots } = arrange(count, box);
    this.size = size;
    this.plate = stage.rect(0, -ARROW / 2, box.width - 4, box.height - 4, kind.pale, 14).setStrokeStyle(4, kind.dark);
    this.arrow = stage.picture('pull', 0, box.height / 2 - 5, ARROW);
    this.small = spots.map(({ x, y }) => {
      if (work !== 'takes') return stage.picture(kind.coin, x, y - ARROW / 2, size);
      // A free place for a coin that is to be paid.
      return stage.disc(x, y - ARROW / 2, size / 2 - 4, kind.pale).setStrokeStyle(3, kind.dark, 0.6);
    });
    this.add([this.plate, ...this.small, this.arrow]).setSize(box.width, box.height + ARROW);
    stage.add(this.setName(`${kind.coin} hopper`)).setVisible(count > 0);
    this.awake = false;
  }

  /** Shows that the head can be touched, or is to be filled. */
  set awake(on: boolean) {
    this.plate.setVisible(on);
    this.arrow.setVisible(on && this.work !== 'takes');
  }

  /**
   * Takes a coin out of the hopper. Returns where it begins to fall, and its size: that of the coin in the picture, or nothing if
   * it comes out of the arrow.
   */
  give(): { from: Spot; size?: number } {
    const { x, y } = this;
    if (this.work === 'pours') return { from: { x, y: y + this.height / 2 } };
    const coin = this.small.pop()!;
    const from = { x: x + coin.x, y: y + coin.y };
    coin.destroy();
    return { from, size: this.size };
  }

  /** Takes up the next free place in the tray and returns it. */
  take(): Spot {
    const { x, y } = this.small.shift()!;
    return { x: this.x + x, y: this.y + y };
  }
}
