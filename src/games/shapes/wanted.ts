// The card at the upper right that shows what is looked for, and how many there are: a place for each, filled as they are
// marked. A child who cannot read sees from it what to do.
import type { Stage, Thing } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';

const WIDTH = 146;
/** So many places stand side by side. */
const IN_ROW = 5;

export class Wanted {
  private readonly card: TaskCard;
  private readonly places: readonly {
    setFillStyle(fill: number): { setStrokeStyle(width: number, rim: number): void };
  }[];

  /** The sign is drawn round its middle, at most 130 wide. Without a number it stands there alone. */
  constructor(stage: Stage, sign: Thing, count = 0, name?: string) {
    const part = stage.part();
    const rows = Math.ceil(count / IN_ROW);
    const words = name ? part.text(0, 0, name, 26) : undefined;
    words?.setScale(Math.min(1, WIDTH / words.width));
    const high = 140 + (name ? 40 : 0) + rows * 38;
    part.add(sign).setPosition(0, 70 - high / 2);
    words?.setY(160 - high / 2);
    this.places = Array.from({ length: count }, (_, i) => {
      const row = Math.floor(i / IN_ROW);
      const inRow = Math.min(IN_ROW, count - IN_ROW * row);
      const x = (i - IN_ROW * row - (inRow - 1) / 2) * 30;
      return part.disc(x, high / 2 - (rows - row - 0.5) * 38, 11, 0xffffff);
    });
    part.box.setSize(WIDTH, high);
    this.card = new TaskCard(stage, [part.box], { place: 'right' });
    this.marked(0);
  }

  marked(count: number) {
    for (const [i, place] of this.places.entries()) {
      const isFull = i < count;
      place.setFillStyle(isFull ? 0xffc83d : 0xffffff).setStrokeStyle(4, isFull ? 0xe39a12 : 0x93a6ba);
    }
  }

  complete() {
    this.card.complete();
  }
}
