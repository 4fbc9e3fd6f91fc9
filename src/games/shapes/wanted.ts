// The card at the upper right that shows what is looked for. Below it stands how many there are, a place for each, or, where
// the child is to find that out, how many are marked.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../widgets/colours';
import type { Stage, Thing } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';

const WIDTH = 146;
/** So many places stand side by side. */
const IN_ROW = 5;

interface Look {
  /** How many there are to find. */
  places?: number;
  /** How many are marked, as a number. */
  counts?: boolean;
  /** The name of what is looked for. */
  name?: string;
}

export class Wanted {
  private readonly card: TaskCard;
  private readonly places: readonly Phaser.GameObjects.Arc[];
  private readonly number?: Phaser.GameObjects.Text;

  /** The sign is drawn round its middle, at most 130 wide. */
  constructor(stage: Stage, sign: Thing, { places = 0, counts = false, name }: Look) {
    const part = stage.part();
    const rows = Math.ceil(places / IN_ROW);
    const high = 140 + (name ? 40 : 0) + rows * 38 + (counts ? 84 : 0);
    part.add(sign).setPosition(0, 70 - high / 2);
    if (name) {
      const words = part.text(0, 160 - high / 2, name, 28);
      words.setScale(Math.min(1, WIDTH / words.width));
    }
    this.places = Array.from({ length: places }, (_, i) => {
      const row = Math.floor(i / IN_ROW);
      const inRow = Math.min(IN_ROW, places - IN_ROW * row);
      const x = (i - IN_ROW * row - (inRow - 1) / 2) * 30;
      return part.disc(x, high / 2 - (rows - row - 0.5) * 38, 11, PALETTE.paper);
    });
    if (counts) this.number = part.text(0, high / 2 - 42, 0, 74);
    part.box.setSize(WIDTH, high);
    this.card = new TaskCard(stage, [part.box], { place: 'right' });
    this.marked(0);
  }

  marked(count: number) {
    this.number?.setText(String(count));
    for (const [i, place] of this.places.entries()) {
      const isFull = i < count;
      place
        .setFillStyle(isFull ? PALETTE.sun : PALETTE.paper)
        .setStrokeStyle(4, isFull ? PALETTE.sunDark : PALETTE.lockedDark);
    }
  }

  complete() {
    this.card.complete();
  }
}
