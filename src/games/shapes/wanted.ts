// The card at the upper right that shows what is looked for. It does not tell how many there are, but it can count what is
// marked.
import type * as Phaser from 'phaser';
import { TaskCard } from '../../widgets/look/task';
import type { Stage, Thing } from '../../widgets/stage/stage';

const WIDTH = 146;

interface CardLook {
  /** Shows the number of marks. */
  counts?: boolean;
  /** The name of what is looked for. */
  name?: string;
}

export class Wanted {
  private readonly card: TaskCard;
  private readonly number?: Phaser.GameObjects.Text;

  /** The sign is drawn round its middle, and is 130 pixels wide at most. */
  constructor(stage: Stage, sign: Thing, { counts = false, name }: CardLook = {}) {
    const part = stage.part();
    const high = 140 + (name ? 40 : 0) + (counts ? 84 : 0);
    part.add(sign).setPosition(0, 70 - high / 2);
    if (name) {
      const words = part.text(0, 160 - high / 2, name, 28);
      words.setScale(Math.min(1, WIDTH / words.width));
    }
    if (counts) this.number = part.text(0, high / 2 - 42, 0, 74);
    part.box.setSize(WIDTH, high);
    this.card = new TaskCard(stage, [part.box], { place: 'right' });
  }

  marked(count: number) {
    this.number?.setText(String(count));
  }

  complete() {
    this.card.complete();
  }
}
